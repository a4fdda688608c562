/*
 * Lets the applicant scan the mainland identity card, go to the album page or put the card off.
 * `scan` saves the recognised data and both pictures, while `skip` empties the pictures and notes
 * the choice in `skip_ocr`. `loads` looks at that note to set up the session and to decide whether
 * the page stays. The dialog shown on going back leads to `skip` as well, or closes the whole
 * flow.
 */
import { acceptRefusal } from '../../../common/result.ts';
import { closeFlutterPage, reportError } from '../../../platform/corvan-trade-plugin.ts';
import { t } from '../../../strings/text.ts';
import { showBaseDialog, showBaseExplainDialog } from '../../../ui/dialog.tsx';
import logo from '../../../ui/pictures/ic_upload_id_card_logo.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import { trackTime, trackWithTime } from '../../flow/track-with-time.ts';
import { hint, title } from '../../form/builders.ts';
import { FormBottomButton } from '../../form/form-bottom-button.tsx';
import { FormPadding } from '../../form/items.ts';
import { getFormField, saveFormField, saveTempDataField } from '../../model/oa-model.ts';
import { saveRecognisedCard } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { scanDocument } from '../../pictures/pick-file.ts';
import { redrawn } from '../../pictures/redraw.ts';
import { SkipRow } from '../../sections/skip-row.tsx';
import { getOCRBaseInfo } from '../../service/identity-operations.ts';
import { CoverImage } from './cover-image.tsx';

const SECTION = '证件上传';

/** The mainland identity card: scanned, chosen from the album, or put off. */
export default formStep({
  section: SECTION,
  customerService: { section: SECTION, event: `${SECTION}-` },

  // No reading counts until a scan has succeeded, so `isOCR` starts as false. If the card was
  // skipped before, typing stays enabled and the page removes itself.
  loads(step) {
    const isSkipped = getFormField('skip_ocr') === true;
    session.isOCR = false;
    session.enableModified = isSkipped;
    if (isSkipped) step.pop();
  },

  form: () => ({
    title: title(t('oaUploadPicMethodTitle')),
    main: [
      {
        kind: 'customContent',
        padding: '0 12px',
        content: <CoverImage image={logo} ratio={319 / 336} />,
      },
      hint(t('oaUploadPicMethodSubtitle'), { padding: FormPadding.cardItem }),
    ],
  }),

  nextText: () => t('oaUploadPicMethodCapture'),
  nextEvent: '点击开始扫描',
  next: scan,

  below: step => (
    <>
      <FormBottomButton
        outlined
        padding={FormPadding.noTopAndBottom}
        text={t('oaUploadPicMethodAlbum')}
        onTap={() => {
          trackWithTime(SECTION, '点击从相册上传');
          step.push('OaUploadPicPage');
        }}
      />
      <SkipRow
        text={t('oaUploadJump')}
        onSkip={() => {
          trackWithTime(SECTION, '点击跳过上传');
          skip(step);
        }}
        onExplain={explainSkipping}
      />
    </>
  ),

  // Only the right button gives a truthy answer and skips. Tapping outside the dialog just stays
  // on the page, and the left button does its work in `onLeft`.
  async back(step) {
    const skips = await showBaseDialog({
      title: t('oaUploadQuit'),
      content: t('oaUploadQuitTips'),
      leftButton: t('oaUploadQuit'),
      rightButton: t('oaUploadJump'),
      // Nothing waits for the closing, so a failure is reported here instead of becoming an
      // unhandled rejection.
      onLeft: () => closeFlutterPage().catch(reportError),
      outsideDismiss: true,
    });
    if (!skips) return;
    trackTime(SECTION);
    skip(step);
  },
});

/** Scans both sides and reads the front. The pictures are kept only if it could be read. */
async function scan(step: FormStepEntry) {
  // An abandoned scan returns nothing and leaves the page as it is.
  const sides = await scanDocument();
  if (!sides) return;
  // Redrawing starts outside `read`, so a retry repeats only the request and uses the same
  // finished pictures.
  const pictures = Promise.all([redrawn(sides.front), redrawn(sides.back)]);
  const read = async () => getOCRBaseInfo((await pictures)[0]).then(acceptRefusal);
  const { data } = await step.load(read, 'retry');
  // The applicant may have left during the request; a late result must not fill the form or move
  // on from another page.
  if (!step.isOnTop()) return;
  // The card number decides whether the card counts as read. Without it neither data nor pictures
  // are saved.
  if (!data?.id_no) return showToast(t('oaOcrToast'));
  session.isOCR = true;
  saveRecognisedCard(data);
  // `read` has already waited for this promise, so there is no further delay.
  const [front, back] = await pictures;
  saveTempDataField('upload_pic_id_card_front', front);
  saveTempDataField('upload_pic_id_card_back', back);
  await step.next();
}

/** Drops the pictures: what is typed now needn't match them. */
function skip(step: FormStepEntry) {
  // Both sides are emptied together, and `skip_ocr` is set before moving on so that `loads` finds
  // it if the page is loaded again.
  saveTempDataField('upload_pic_id_card_front', null);
  saveTempDataField('upload_pic_id_card_back', null);
  saveFormField('skip_ocr', true);
  session.enableModified = true;
  return step.next();
}

/**
 * Only explains; the applicant still has to choose skipping separately.
 */
function explainSkipping() {
  trackEvent(SECTION, '点击跳过问号');
  showBaseExplainDialog({
    title: t('oaUploadJump'),
    content: t('oaUploadJumpTips'),
    buttonText: t('oaIKnow'),
  });
}
