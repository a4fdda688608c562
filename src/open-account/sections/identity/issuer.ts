import { t } from '../../../strings/text.ts';
import { showToast } from '../../../ui/toast.ts';
import { choiceList, picker, warning } from '../../form/builders.ts';
import type { FormItem } from '../../form/items.ts';
import { showSinglePickerDialog } from '../../form/pickers/single-choice.tsx';
import { shown } from '../../form/shown.ts';
import { isQPNZChina } from '../../model/country-rules.ts';
import { isQVLX } from '../../model/license.ts';
import { getIssueCountryList } from '../../model/loaded/country-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { type CountryInfo, type IdType, sameOption } from '../../model/option-values.ts';
import { getAnswer } from '../../model/questions.ts';
import { session } from '../../model/session.ts';
import { addTrack } from '../../model/track.ts';

/** The issuer and the type of the identity document. */
export const documentChoice = (): FormItem[] =>
  shown(
    [getIssueCountryList().length !== 1, issueCountry],
    [isTypeUploaded(), fixedDocumentType],
    [!isTypeUploaded() && !isQPNZChina(), documentTypeItem],
  );

/** Who issued the identity document. Read-only after an upload: the step with the pictures changes it. */
export const issueCountry = () =>
  picker('oversea1_issue_country', t('oaIssueCountry'), isUploaded() ? undefined : pickIssuer);

const isUploaded = () => getAnswer('SG_SKIP_UPLOAD_DOCUMENT') === false;
const isTypeUploaded = () =>
  isQVLX() && isUploaded() && getFormField('oversea1_id_type_model') !== null;

/** Picking the same issuer again is no change, so the pictures stay. */
async function pickIssuer(current: CountryInfo | null) {
  const picked = await showSinglePickerDialog(t('oaIssueCountry'), getIssueCountryList(), current);
  return sameOption(picked, current) ? undefined : picked;
}

/** Read-only: QVLX takes the type from the uploaded document. */
const fixedDocumentType = (): FormItem => ({
  kind: 'picker',
  name: 'qvlxIdType',
  title: t('oaIdTypes'),
  value: getFormField('oversea1_id_type_model'),
});

const trackNames: Record<string, string> = {
  national_ids: '国民身份证',
  passport_ids: '护照',
  residence_permit_ids: '居留许可证',
} satisfies { [K in IdType]?: string };

const trackOnForm = (name: string) => addTrack('开户-基本信息', `基本信息页-选择${name}`);

/** The types to choose from, or a warning if the issuer has none. */
export const documentTypeItem = (trackChoice = trackOnForm): FormItem =>
  session.idTypes.length ? documentTypes(trackChoice) : typeOrWarning();

const typeOrWarning = () =>
  getFormField('oversea1_id_type_model') ? fixedDocumentType() : warning(t('oaNoIdTypes'));

/** For "next": nobody can go on without a document type. Returns false after showing why. */
export function checkDocumentType(): boolean {
  const isChosen = getFormField('oversea1_id_type_model') !== null;
  if (!isChosen) showToast(t('oaNoIdTypes'));
  return isChosen;
}

const documentTypes = (trackChoice: (name: string) => void) =>
  choiceList('oversea1_id_type_model', t('oaIdTypes'), session.idTypes, {
    onChanged: ({ id_type }) => trackChoice(trackNames[id_type ?? ''] ?? '其他'),
  });
