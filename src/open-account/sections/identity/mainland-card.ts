/*
 * Builds the questions about a mainland identity card and its addresses, and the link that opens
 * them for correction. session.enableModified ties these together: while it is false the card's
 * address is disabled and the link is offered, and a tap on the link sets it and refreshes the
 * form. chineseInCanada reuses the number and the link without the mainland addresses.
 */
import { t } from '../../../strings/text.ts';
import { asked } from '../../form/asked.ts';
import { hint, warning, withLink } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { isLocked } from '../../model/identity-rules.ts';
import { getFormField, getTempDataField } from '../../model/oa-model.ts';
import { isAsked } from '../../model/questions.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { mainlandAddress, notOnCard } from '../address/mainland.ts';
import type { SectionStep } from '../section-step.ts';
import { mainlandNumber, numberItem } from './number.ts';

/**
 * Turns autoValidate on, against numberItem's default, and leaves the field required as numberItem
 * sets it.
 */
export const cardNumber = () =>
  numberItem('id_number', t('oaUserChineseIdCard'), {
    keyboardType: 'visiblePassword',
    enabled: !isLocked('id_number'),
    autoValidate: true,
    validators: [mainlandNumber(t('oaUserChineseIdCard'))],
  });

/**
 * The mainland identity card: its number and address, and the home address if that is another. Those who
 * live abroad give their address on a separate page.
 */
export function mainlandCard(step: SectionStep): FormItem[] {
  const { enableModified } = session;
  const livesElsewhere = isAsked('chinese_home_address1');
  // Any stored answer counts, a false one too, so the question stays visible with its answer while
  // the address is still disabled.
  const isTold = getFormField('chinese_home_address_no_same_id_card') !== null;
  return [
    cardNumber(),
    ...asked(
      ...mainlandAddress('chinese_home_address', 'chinese_home_address_detail', {
        enabled: enableModified,
        ...(getTempDataField('upload_pic_id_card_front') !== null && {
          required: t('oaChineseAddressOcrFailed'),
        }),
      }),
    ),
    ...shown(
      [enableModified || isTold, () => asked(notOnCard(livesElsewhere))],
      [!enableModified, () => correction(step)],
      [livesElsewhere, () => warning(t('oaNeedUploadAddressProofLater'))],
    ),
    ...asked(...mainlandAddress('chinese_home_address1', 'chinese_home_address_detail1')),
  ];
}

/** Unlocks what was read from the card. */
export const correction = ({ state }: SectionStep): FormItem =>
  hint(t('oaBaseInfoErrorTips'), {
    richTextSpans: withLink(
      t('oaBaseInfoErrorTips'),
      t('oaBaseInfoClick'),
      () => {
        trackEvent('基础信息', '点此修改');
        // The item builders read this flag when they run, so it has to be set before the refresh.
        session.enableModified = true;
        state.form.refresh();
      },
      getRegularTextStyle('B3', 14),
    ),
  });
