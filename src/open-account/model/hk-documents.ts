import { customerInfo } from './loaded/customer-info-model.ts';
import { getFormField } from './oa-model.ts';
import { isIdType } from './option-values.ts';
import { session } from './session.ts';

/** The applicant has put off these documents until after the submission. */
export const needUploadIdDocumentAfterSubmit = () =>
  getFormField('HK_SKIP_UPLOAD_ID_DOCUMENT') === true;
/** Who puts off the identity document puts off the travel document, too. */
export const needUploadTravelDocumentAfterSubmit = () =>
  needUploadIdDocumentAfterSubmit() || getFormField('HK_SKIP_UPLOAD_TRAVEL_DOCUMENT') === true;

export const isResidencePermit = (idType: string | null | undefined) =>
  isIdType(idType, 'residence_permit_ids');

/**
 * Whether a new application asks for the data of the travel document that goes with a residence permit.
 * After the submission its own step asks for them.
 */
export const isTravelDocumentAsked = () =>
  !session.isContinueStatus &&
  isResidencePermit(getFormField('oversea1_id_type_model')?.id_type) &&
  !needUploadTravelDocumentAfterSubmit() &&
  getFormField('OCR_UPLOAD_TRAVEL_DOCUMENT_URL1') !== null;

/** The number of documents that are asked for after the submission. */
export function offsetStepAfterSubmit(): number {
  const idType = getFormField('oversea1_id_type_model')?.id_type;
  if (!session.isFirstTimeEntry) return isResidencePermit(idType ?? customerInfo.idType) ? 2 : 1;
  const travel = isResidencePermit(idType) && needUploadTravelDocumentAfterSubmit();
  return Number(needUploadIdDocumentAfterSubmit()) + Number(travel);
}
