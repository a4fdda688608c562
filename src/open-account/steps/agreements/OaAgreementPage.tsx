import { webSite } from '../../../common/corvan-host.ts';
import { openWeb } from '../../../common/open-web.ts';
import { openPdf } from '../../../platform/corvan-trade-plugin.ts';
import { mediaSite } from '../../../platform/settings.ts';
import { wordConnector } from '../../../strings/language.ts';
import { t } from '../../../strings/text.ts';
import { formStep } from '../../flow/form-step.tsx';
import { confirm, entry, hint, title } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { isQVNZCountryChina } from '../../model/country-rules.ts';
import { isQVAU, isTUVO } from '../../model/license.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import type { AgreementInfo } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import { chosenProducts } from '../../model/trade-products.ts';
import { loadTradeProducts } from '../../sections/trade-products.ts';
import { finishApplication } from '../../sending/submit.ts';
import { failure } from '../../service/auth-response.ts';
import { baseUrl } from '../../service/channel.ts';
import { getAgreementInfo } from '../../service/reference-operations.ts';

const SECTION = '协议与披露';
const license = () => getFormField('license');

/** The last page of most applications. One entity opens it only to be read, from its tax page. */
export default formStep({
  section: SECTION,
  customerService: { section: SECTION, event: `${SECTION}--` },
  canPop: () => !(isTUVO() && getFormField('customer_id')),

  async loads(step) {
    if (!isQVAU() && !session.tradeProducts.length) await loadTradeProducts(step);
    const { data } = await step.load(async () => {
      const reply = await getAgreementInfo(
        getFormField('open_account_type'),
        getFormField('account_capability'),
        isQVAU() ? '' : chosenProducts(),
        license(),
      );
      return reply.isSuccess && !reply.data ? { isSuccess: false, ...failure() } : reply;
    }, 'retry and toast');
    session.agreementInfo = data ?? [];
    saveFormField('agreement_ids', session.agreementInfo.map(({ id }) => id).join(','));
  },

  form: () => ({
    title: title(t('oaAgreementTitle')),
    main: session.agreementInfo.map(agreementRow),
    items: confirmations(),
  }),

  nextText: () => t('oaAgreementButtonText'),
  hasNext: () => !isTUVO(),
  nextEvent: '同意并继续',
  next: finishApplication,
});

/** A tap opens the text in the host's web page. */
const agreementRow = (agreement: AgreementInfo) =>
  entry(agreement.title ?? '', async () => openWeb(await addressOf(agreement)), {
    name: `agreementId:${agreement.id}`,
    textStyle: getRegularTextStyle('B2', 14, { height: 18 / 14 }),
  });

async function addressOf({ id, link_code }: AgreementInfo): Promise<string> {
  const isPublic = isQVNZCountryChina() && link_code === 'ALL-PrivacyPolicy-QV';
  return isPublic
    ? `${webSite()}/agreement/${encodeURIComponent(link_code)}`
    : `${await baseUrl('support')}/api/v1/agreement/${id}`;
}

function confirmations(): FormItem[] {
  if (isTUVO()) return [];
  if (!isQVAU())
    return [hint(t(isQVNZCountryChina() ? 'oaAgreementTipsCn' : 'oaAgreementTipsNew'))];
  const message = t('oaAgreementConfirmTips');
  const nonProfessional = `${mediaSite}/media/portal-open/Non-Professional-User-Description.pdf`;
  return [
    confirm(undefined, t('oaAgreementConfirmAu1'), { name: 'Au1', message, value: true }),
    confirm(undefined, '', {
      name: 'Au2',
      message,
      value: true,
      richTextSpans: [
        { text: t('oaAgreementConfirmAu21') + wordConnector.value },
        { text: t('oaAgreementConfirmAu22'), onTap: () => openPdf(nonProfessional) },
        { text: wordConnector.value + t('oaAgreementConfirmAu23') },
      ],
    }),
  ];
}
