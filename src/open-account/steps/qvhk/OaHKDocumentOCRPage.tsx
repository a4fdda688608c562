/*
 * Asks for the identity document on top of the shared documentStep, which gets its pictures, keys
 * and rules from here. The session decides the shape: a new application without the country page
 * starts here, so the step can't be popped and also asks for the nationality. Going on sends the
 * type of document only if it differs from the one customerInfo holds.
 */
import { openWeb } from '../../../common/open-web.ts';
import { t } from '../../../strings/text.ts';
import { country, hint, withLink } from '../../form/builders.ts';
import { FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import { codeOf } from '../../model/country-rules.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { getFormField } from '../../model/oa-model.ts';
import { saveHkDocument } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { getCustomerInfo, modifyProfile } from '../../service/application-operations.ts';
import { getIdTypeExampleUrl } from '../../service/web-site.ts';
import { type DocumentStep, documentStep } from './document-step.tsx';
import { loadIdentityTypes } from './document-type.ts';

/**
 * Read anew at each call; null stands for no type chosen yet.
 */
const idType = () => getFormField('oversea1_id_type_model')?.id_type ?? null;

/** The host has fixed the country: this is the first step, and asks for the nationality. */
const isFirst = () => session.noSelectCountryPage && !session.isContinueStatus;

/** The identity document. Its pictures fill in the applicant's identity. */
export default documentStep({
  section: '身份证件上传',
  title: 'oaHkUploadDocumentTitle',
  noun: 'oaHkUploadDocumentIdCard',
  canPop: () => !isFirst(),
  // Not simply the reverse of isFirst(): a continued application without the country page can be
  // popped, yet gets no button for it.
  before: step =>
    session.noSelectCountryPage || session.isContinueStatus
      ? undefined
      : { text: t('oaHkUploadDocumentPrevious'), onTap: () => step.pop() },

  type: 'oversea1_id_type_model',
  types: () => session.idTypes,
  // A submitted type is fixed only while the list still has it; otherwise the applicant must be
  // able to choose another.
  isTypeFixed: () => session.isContinueStatus && isSubmittedTypeListed(),
  loads: loadIdentityTypes,

  pictures: [
    ['OCR_UPLOAD_DOCUMENT_URL1', 'pic_id_card'],
    ['OCR_UPLOAD_DOCUMENT_URL2', 'pic_id_other'],
  ],
  isPutOff: 'HK_SKIP_UPLOAD_ID_DOCUMENT',
  isMissing: 'MISSING_PICTURE_ID',

  reading: 'identity',
  issuer: () => codeOf('oversea1_issue_country'),
  isJudged: () => true,
  save: saveHkDocument,
  invalid: 'invalidDocumentReupload',
  waitsForNext: true,

  above: step =>
    shown(
      [isFirst(), () => country('country', t('oaCountry'), nationality)],
      [isFirst(), () => otherCountries(step)],
    ),
  // The link is also the end of the whole text, so withLink gets a part that really occurs in it.
  subtitle() {
    const link = t('oaViewExample');
    const text = `${t('oaHkUploadDocumentSubtitle')} ${link}`;
    return hint(text, { richTextSpans: withLink(text, link, showExample) });
  },
  async send({ load }) {
    if (idType() === customerInfo.idType) return true;
    const reply = await load(() => modifyProfile({ id_type: idType() }), 'toast');
    // The result of this reload is ignored: the type is already saved, and success depends on
    // modifyProfile alone.
    if (reply.isSuccess) await load(getCustomerInfo, 'silent');
    return reply.isSuccess;
  },
});

const isSubmittedTypeListed = () =>
  session.idTypes.some(({ id_type }) => id_type === customerInfo.idType);

/**
 * Read only inside the callback of "above". Used directly in the object passed to documentStep, it
 * would not be initialised yet.
 */
const nationality = { autoValidate: true, padding: FormPadding.cardItem };

/** Leads applicants who don't live in Hong Kong to the choice of countries. */
function otherCountries({ push }: DocumentStep) {
  const link = t('oaHkUploadDocumentClickHere');
  const text = `${t('oaHkUploadDocumentJumpCountryPage')} ${link}`;
  const open = () => {
    // Cleared before the push: isFirst() turns false with it, so on return the step can be popped
    // and no longer asks for the nationality.
    session.noSelectCountryPage = false;
    push('OaSelectCountryPage');
  };
  return hint(text, { richTextSpans: withLink(text, link, open), padding: '0 15px' });
}

const showExample = () => openWeb(getIdTypeExampleUrl(idType(), 'HKG', 'HKG'));
