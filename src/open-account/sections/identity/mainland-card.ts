import { t } from '../../../strings/text.ts';
import { hint, textItem, warning, withLink } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { isFourCountryChina } from '../../model/country-rules.ts';
import { getFormField, getTempDataField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { mainlandAddress, notOnCard } from '../address/mainland.ts';
import type { SectionStep } from '../section-step.ts';

/** The number of the identity card, locked while it is as it was read. */
export const cardNumber = () =>
  textItem('id_number', t('oaUserChineseIdCard'), {
    keyboardType: 'visiblePassword',
    required: true,
    enabled: session.enableModified,
  });

const LIVES_ELSEWHERE = 'chinese_home_address_no_same_id_card';

/**
 * The mainland identity card: its number and address, and the home address if that is another. Those who
 * live abroad give their address on a separate page.
 */
export function mainlandCard(step: SectionStep): FormItem[] {
  if (!isFourCountryChina())
    return shown([true, cardNumber], [!session.enableModified, () => correction(step)]);
  const { enableModified } = session;
  const livesElsewhere = enableModified && getFormField(LIVES_ELSEWHERE) === true;
  return shown(
    [true, cardNumber],
    [
      !livesElsewhere,
      () =>
        mainlandAddress('chinese_home_address', 'chinese_home_address_detail', {
          enabled: enableModified,
          ...(getTempDataField('upload_pic_id_card_front') !== null && {
            required: t('oaChineseAddressOcrFailed'),
          }),
        }),
    ],
    [enableModified, () => notOnCard(getFormField(LIVES_ELSEWHERE) ?? false)],
    [!enableModified, () => correction(step)],
    [
      livesElsewhere,
      () => [
        warning(t('oaNeedUploadAddressProofLater')),
        ...mainlandAddress('chinese_home_address1', 'chinese_home_address_detail1'),
      ],
    ],
  );
}

/** Unlocks what was read from the card. */
export const correction = ({ state }: SectionStep): FormItem =>
  hint(t('oaBaseInfoErrorTips'), {
    richTextSpans: withLink(
      t('oaBaseInfoErrorTips'),
      t('oaBaseInfoClick'),
      () => {
        trackEvent('基础信息', '点此修改');
        session.enableModified = true;
        state.form.refresh();
      },
      getRegularTextStyle('B3', 14),
    ),
  });
