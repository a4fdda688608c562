/*
 * Asks for the second document, the travel document, on top of the shared documentStep. loads
 * fetches the types for the issuing country and settles on one; in a submitted application it then
 * fills in number and expiry, which details shows as fields. Going on sends the document and
 * reloads customerInfo.
 */
import { t } from '../../../strings/text.ts';
import { codeOf } from '../../model/country-rules.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { asListed, option } from '../../model/option-values.ts';
import { saveTravelDocument } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { travelDocumentDates } from '../../sections/identity/document-dates.ts';
import { numberItem } from '../../sections/identity/number.ts';
import { getCustomerInfo, modifyProfile } from '../../service/application-operations.ts';
import { getAvailableCertificateTypes } from '../../service/reference-operations.ts';
import { travelDocument } from '../../submission/hk-submission.ts';
import { type DocumentStep, documentStep } from './document-step.tsx';

const TYPE = 'HK_TRAVEL_DOCUMENT_TYPE';
const NUMBER = 'travel_document_number';
const EXPIRES = 'travel_document_expired_date';
const NEVER_EXPIRES = 'oversea1_id_long_time_valid';

/** The country of the nationality. */
const issuer = () => codeOf('country') ?? customerInfo.country;

/**
 * The travel document that goes with a residence permit. After the submission its data are asked for
 * here, too.
 */
export default documentStep({
  section: '旅行证件上传',
  title: 'oaHkTravelDocumentTitle',
  noun: 'oaHkUploadDocumentTravelDocument',

  type: TYPE,
  types: () => session.secondIdTypes,
  async loads({ load }) {
    const question = { isSecondID: true, issueCountry: issuer() };
    await load(() => getAvailableCertificateTypes(question), 'retry');
    // The reply itself isn't used: the types are read from the session, and only once the request
    // is through.
    const types = session.secondIdTypes;
    const submitted = types.find(({ id_type }) => id_type === customerInfo.data.id_type2);
    // A current answer that is still listed wins, then the submitted type, then the first of the
    // list.
    saveFormField(TYPE, asListed(types, getFormField(TYPE)) ?? submitted ?? types[0]);
    // Has to follow the line above, since fillFromSubmitted compares the chosen type with the
    // submitted one.
    if (session.isContinueStatus) fillFromSubmitted();
  },

  pictures: [
    ['OCR_UPLOAD_TRAVEL_DOCUMENT_URL1', 'pic_id_card2'],
    ['OCR_UPLOAD_TRAVEL_DOCUMENT_URL2', 'pic_id_other2'],
  ],
  isPutOff: 'HK_SKIP_UPLOAD_TRAVEL_DOCUMENT',
  isMissing: 'MISSING_PICTURE_ID2',

  reading: 'travel',
  issuer,
  isJudged: () => codeOf('country') === 'CHN',
  save: saveTravelDocument,
  invalid: 'documentInvalid',

  details: () => (session.isContinueStatus ? [travelNumber(), ...travelDocumentDates()] : []),
  async send({ load }: DocumentStep) {
    // Both requests run under one load. The reload happens even if the change was refused, but the
    // answer to the change alone decides whether the step goes on.
    const reply = await load(async () => {
      const answer = await modifyProfile(travelDocument());
      await getCustomerInfo();
      return answer;
    }, 'toast');
    return reply.isSuccess;
  },
});

const travelNumber = () => numberItem(NUMBER, t('oaHkBasicInfoTravelDocumentNumber'));

/** Fills in the travel document of the submitted application, unless the applicant has answered since. */
function fillFromSubmitted() {
  const { id_type2, mask_id_no2: number, id_expire_date2: end } = customerInfo.data;
  // Only null means untouched; an emptied field is an answer and stays. The submitted number
  // belongs to the submitted type, so with another type nothing is filled in.
  if (getFormField(NUMBER) !== null || getFormField(TYPE)?.id_type !== id_type2) return;
  if (typeof number === 'string' && number) saveFormField(NUMBER, number);
  if (typeof end !== 'string' || !end) return;
  // "-1" stands for a document without an expiry: the flag is set and the date is null. Otherwise
  // "2031-05-09" is displayed as "2031/05/09" and keeps its dashes as the value.
  saveFormField(NEVER_EXPIRES, end === '-1');
  saveFormField(EXPIRES, end === '-1' ? null : option(end.replaceAll('-', '/'), end));
}
