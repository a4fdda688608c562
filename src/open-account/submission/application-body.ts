import { codeOf, isCountryChinaLiveCanada, isQPNZChina } from '../model/country-rules.ts';
import { isQVHK, isQVLX, isQVSG } from '../model/license.ts';
import { location } from '../model/loaded/location-model.ts';
import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { pictureFields } from '../model/stored-pictures.ts';
import { when } from './applicant.ts';
import { createFormItems } from './create-form-items.ts';
import { hkSubmitData } from './hk-submission.ts';

/** Name and address came from MyInfo: no proof is needed. */
export const hasMyInfoAddress = () =>
  getFormField('use_my_info') === 0 && !session.isNullMyInfoAddress && !session.isEpMyInfo;

/** Hong Kong residents' applications can be corrected after the submission. */
export const isHkApplication = () => isQVHK() && getFormField('home_address_type') === 'HKG';

/** The whole body of a submission. Throws if a Hong Kong application lacks an answer. */
export function applicationBody(): Record<string, unknown> {
  const { latitude, longitude } = location;
  return {
    ...(isHkApplication()
      ? hkSubmitData()
      : { ...createFormItems(), ...secondDocument(), ...documentPictures() }),
    ...when(latitude !== null && longitude !== null, () => ({
      latitude: String(latitude),
      longitude: String(longitude),
    })),
  };
}

/** The second document has the issuer of the first. */
function secondDocument() {
  const type = getFormField('oversea1_id_type_model2');
  return when(type && (isQPNZChina() || isCountryChinaLiveCanada()), () => ({
    id_no2: getFormField('oversea1_id_number2'),
    id_type2: type?.id_type ?? null,
    issue_country2: codeOf('oversea1_issue_country'),
  }));
}

function documentPictures() {
  const isAsked = isQVSG() ? !hasMyInfoAddress() : isQVLX();
  return when(isAsked && getFormField('SG_SKIP_UPLOAD_DOCUMENT') === false, () =>
    pictureFields('identity'),
  );
}
