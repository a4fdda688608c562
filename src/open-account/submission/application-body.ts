import { isHkResident } from '../model/country-rules.ts';
import { location } from '../model/loaded/location-model.ts';
import { getAnswer } from '../model/questions.ts';
import { pictureFields } from '../model/stored-pictures.ts';
import { createFormItems } from './create-form-items.ts';
import { hkSubmitData } from './hk-submission.ts';
import type { ServerRecord } from './rows.ts';

/** The whole body of a submission. Throws if a Hong Kong application lacks an answer. */
export function applicationBody(): ServerRecord {
  const { latitude, longitude } = location;
  return {
    ...(isHkResident() ? hkSubmitData() : { ...createFormItems(), ...documentPictures() }),
    ...(latitude !== null &&
      longitude !== null && { latitude: String(latitude), longitude: String(longitude) }),
  };
}

const documentPictures = () =>
  getAnswer('SG_SKIP_UPLOAD_DOCUMENT') === false ? pictureFields('identity') : {};
