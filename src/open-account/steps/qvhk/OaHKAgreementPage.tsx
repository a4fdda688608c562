import { configuration } from '../../../common/common-model.ts';
import { type TextKey, t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { formStep } from '../../flow/form-step.tsx';
import { singleCheckBox, title } from '../../form/builders.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { accountCapability, isMargin } from '../../model/account-capability.ts';
import { consentTo, isAccepted } from '../../model/consents.ts';
import { getFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { agreementItems, loadAgreements } from '../../sections/agreements.ts';
import { correctApplication } from '../../sending/correct.ts';
import { finishApplication } from '../../sending/submit.ts';
import { postStreamPublicMessageSwitchSettings } from '../../service/application-operations.ts';

const text = getRegularTextStyle('B2', 14);
const DECLARED = 'HK_AGREEMENT_CHECK1';
/** What the first box accepts: its text depends on the account, and it names the agreements above. */
const declared = () => `${accountCapability()} ${getFormField('agreement_ids')}`;

/** The agreements and declarations. Sends the application, or the corrections of a submitted one. */
export default formStep({
  section: '协议与披露',
  loads: loadAgreements,

  form: () => ({
    title: title(t('oaAgreementTitle')),
    main: agreementItems('0 15px'),
    items: [
      singleCheckBox(DECLARED, declarations(), {
        titleTextStyle: text,
        ...consentTo(DECLARED, declared()),
      }),
      // aligned with the texts of the boxes
      title(t('oaHkAgreementCheck2Top'), { textStyle: text, padding: '10px 20px 0 46px' }),
      singleCheckBox('HK_AGREEMENT_CHECK2', t('oaHkAgreementCheck2'), { titleTextStyle: text }),
      singleCheckBox('HK_AGREEMENT_CHECK3', t('oaHkAgreementCheck3'), { titleTextStyle: text }),
    ],
  }),

  nextText: () => t('oaAgreementButtonText'),
  nextEvent: '同意并继续',
  next(step) {
    if (!isAccepted(DECLARED, declared()) || !getFormField('HK_AGREEMENT_CHECK3'))
      return showToast(t('oaHkRiskDisclosureToast'));
    if (!getFormField('HK_AGREEMENT_CHECK2'))
      postStreamPublicMessageSwitchSettings({ uuid: configuration.peek()?.uuid ?? '' });
    return session.isContinueStatus ? correctApplication(step) : finishApplication(step);
  },
});

/** The text beside the first box. It is longer for margin accounts, which need a wider authorisation. */
function declarations(): string {
  const keys: TextKey[] = [
    'infromationTureAccurate',
    'providedRiskDisclosure',
    'providedFatcaSrs',
    'relevantAgreementFullyExplained',
    'agreeInformationClientAgreement',
    'securitiesFutures94Part2',
  ];
  if (isMargin()) keys.push('securitiesFuturesSection5Part3');
  return keys.map(key => t(key)).join('\n');
}
