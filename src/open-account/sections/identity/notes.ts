/*
 * Builds the notes that go with the identity questions, split by account type. For 'bs' accounts
 * consentNotes picks an entry by licence entity; for others accountNotes shows a disclosure. The
 * QVSG note about a different document doesn't depend on the account type.
 */
import { webSite } from '../../../common/corvan-host.ts';
import { openWeb } from '../../../common/open-web.ts';
import { callPhone } from '../../../platform/corvan-trade-plugin.ts';
import { t } from '../../../strings/text.ts';
import { hint, sentence } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { getRegularTextStyle } from '../../form/text-styles.ts';
import { codeOf, isQVNZCountryChina } from '../../model/country-rules.ts';
import { type Entity, isQVSG, ofEntity } from '../../model/license.ts';
import { getFormField } from '../../model/oa-model.ts';
import { getAnswer } from '../../model/questions.ts';

const isBs = () => getFormField('open_account_type') === 'bs';

/**
 * The Record type demands an entry for each Entity, so those without a note share this empty list.
 */
const none = () => [];
/** What applicants for a "bs" account agree to, or where there is help. */
const consents: Record<Entity, () => FormItem[]> = {
  // The entries are functions so that texts and the country test are evaluated when the notes are
  // built, not on import.
  QVNZ: () => [
    hint(t(isQVNZCountryChina() ? 'descOpenAccountBaseInfoTipsCn' : 'descOpenAccountBaseInfoTips')),
  ],
  QVTUVO: () => [help()],
  QVAU: none,
  QVSG: none,
  QVLX: none,
  QVHK: none,
};
export const consentNotes = (): FormItem[] => (isBs() ? ofEntity(consents)() : []);

export const accountNotes = (): FormItem[] =>
  shown(
    [!isBs(), () => hint(t('descOpenAccountCompanyDisclosure'))],
    [isQVSG() && isOtherDocument(), () => hint(t('oaSgUploadDocumentTypeMismatch'))],
  );

function help(): FormItem {
  const link = (text: string, onTap: () => void) => ({
    text,
    onTap,
    style: getRegularTextStyle('B5', 12),
  });
  // Texts and links alternate, so the five strings have to read as one sentence in this order.
  // webSite() is called inside the handler, so the address is put together at the tap.
  return hint(t('descOpenAccountBaseInfoTipsNzl1'), {
    richTextSpans: sentence(
      { text: t('descOpenAccountBaseInfoTipsNzl1') },
      link(t('descOpenAccountBaseInfoTipsHelp'), () => openWeb(`${webSite()}/help`)),
      { text: t('descOpenAccountBaseInfoTipsNzl2') },
      link(t('descOpenAccountBaseInfoTipsPhone'), callPhone),
      { text: t('descOpenAccountBaseInfoTipsNzl3') },
    ),
  });
}

/** The uploaded document isn't the one that the form asks about. */
function isOtherDocument(): boolean {
  // Only false means that a document was uploaded; an unset answer ends here just as true does.
  if (getAnswer('SG_SKIP_UPLOAD_DOCUMENT') !== false) return false;
  const uploaded = getFormField('SG_UPLOAD_DOCUMENT_TYPE');
  const chosen = getFormField('oversea1_id_type_model')?.id_type;
  // The types are compared only if both are known; otherwise the issuer decides.
  if (uploaded && chosen && uploaded !== chosen) return true;
  const issuer = getFormField('SG_UPLOAD_DOCUMENT_ISSUE_COUNTRY_CODE');
  // With country 'CHN' and live_country 'SGP', the issuer 'SGP' fits and 'MYS' brings up the note.
  // An unknown issuer doesn't.
  return !!issuer && ![codeOf('country'), codeOf('live_country')].includes(issuer);
}
