/*
 * Collects both sides of the card from the album and delivers them before the next step. `own`
 * creates the slots and the restart function, which stay in the step's state for `loads`, `form`
 * and `check` to share. The slots use the same two keys under which the scanning page saves its
 * pictures, so either way leaves them in the same place.
 */
import { t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import { trackWithTime } from '../../flow/track-with-time.ts';
import { hint, title } from '../../form/builders.ts';
import { getFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { addTrack, trackEvent } from '../../model/track.ts';
import { cardPictures } from '../../pictures/card-pictures.ts';
import { pictureItems } from '../../pictures/picture-tile.tsx';
import { deliverPictures, pictureSlot } from '../../pictures/slot.ts';

const SECTION = '证件上传';

/**
 * Front, back and `restart` must come from one `cardPictures` call, as they belong together. Both
 * slots get the signal of the stack entry and so share its lifetime.
 */
function own({ signal }: StackEntry) {
  const { front, back, restart } = cardPictures({ isSubmitted: false });
  const slots = [
    pictureSlot({ ...front, key: 'upload_pic_id_card_front', signal, source: 'album' }),
    pictureSlot({ ...back, key: 'upload_pic_id_card_back', signal, source: 'album' }),
  ];
  return { slots, restart };
}

/** Both sides of a mainland identity card, from the album. */
export default formStep({
  customerService: { section: SECTION, event: `${SECTION}--` },
  own,

  loads: ({ state }) => state.own.restart(),
  form: ({ state }) => ({
    title: title(t('oaUploadPicPageTitle')),
    main: pictureItems(state.own.slots, { padding: '10px 25px' }),
    items: [hint(t('oaUploadPicPageSuggestion'))],
  }),

  check: ({ state }) => deliverPictures(state.own.slots),
  trackNext() {
    addTrack(`开户-${SECTION}`, `${SECTION}成功`);
    trackEvent(SECTION, '从相册上传完成');
    trackWithTime(SECTION);
  },
  // A missing `document_readings`, a missing identity and an empty number are treated alike. If a
  // number was read, `enableModified` keeps the value it had.
  next(step) {
    // unread pictures fill in nothing: everything has to be typed
    if (!getFormField('document_readings')?.identity?.id_number) session.enableModified = true;
    return step.next();
  },
});
