import { openPdf } from '../../../platform/corvan-trade-plugin.ts';
import { mediaSite } from '../../../platform/settings.ts';
import { t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { confirm, hint, sentence, title } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { isQVNZCountryChina } from '../../model/country-rules.ts';
import { type Entity, isTUVO, ofEntity } from '../../model/license.ts';
import { agreementItems, loadAgreements } from '../../sections/agreements.ts';
import { finishApplication } from '../../sending/submit.ts';

const SECTION = '协议与披露';

/** The agreements. "Next" submits the application; QVTUVO's applicants only read them here. */
export default formStep({
  section: SECTION,
  customerService: { section: SECTION, event: `${SECTION}--` },

  loads: loadAgreements,

  form: () => ({
    title: title(t('oaAgreementTitle')),
    main: agreementItems(),
    items: ofEntity(confirmations)(),
  }),

  nextText: () => t('oaAgreementButtonText'),
  hasNext: () => !isTUVO(),
  nextEvent: '同意并继续',
  next: finishApplication,
});

const note = () => [hint(t(isQVNZCountryChina() ? 'oaAgreementTipsCn' : 'oaAgreementTipsNew'))];

/** What the applicant confirms with "next". */
const confirmations: Record<Entity, () => FormItem[]> = {
  QVNZ: note,
  QVTUVO: () => [],
  QVAU: australianConfirmations,
  QVSG: note,
  QVLX: note,
  QVHK: note,
};

function australianConfirmations(): FormItem[] {
  const message = t('oaAgreementConfirmTips');
  const nonProfessional = `${mediaSite}/media/portal-open/Non-Professional-User-Description.pdf`;
  return [
    confirm(undefined, t('oaAgreementConfirmAu1'), { name: 'Au1', message, value: true }),
    confirm(undefined, '', {
      name: 'Au2',
      message,
      value: true,
      richTextSpans: sentence(
        { text: t('oaAgreementConfirmAu21') },
        { text: t('oaAgreementConfirmAu22'), onTap: () => openPdf(nonProfessional) },
        { text: t('oaAgreementConfirmAu23') },
      ),
    }),
  ];
}
