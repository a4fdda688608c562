import { isObject, json, object, type Reader } from '../../platform/record.ts';
import { setCustomerInfo } from '../model/loaded/customer-info-model.ts';
import { location } from '../model/loaded/location-model.ts';
import { AccountProcess, UploadPicModel } from '../model/loaded/server-records.ts';
import { getFormField } from '../model/oa-model.ts';
import { send } from './channel.ts';
import { operation } from './operation.ts';
import { fileForm } from './upload.ts';

const customerId = () => getFormField('customer_id');

/** Stores a file before there is a customer. */
export const uploadPicWithData = operation({
  method: 'POST',
  host: 'customer',
  path: '/file/api/v1/file/upload/user-certificate',
  tag: '上传图片',
  body: (bytes: Uint8Array, { isPdf = false } = {}) => fileForm(bytes, {}, isPdf),
  read: UploadPicModel,
  needsData: true,
});

/** Stores a picture of the customer, after the submission. */
export const uploadPicWithPhoto = operation({
  method: 'POST',
  host: 'customer',
  path: '/file/api/v1/file/upload/customer-certificate',
  tag: '上传图片',
  body: (bytes: Uint8Array) => fileForm(bytes, { compose_id: customerId() }),
  read: UploadPicModel,
  needsData: true,
});

/** Changes the submitted application. */
export const modifyProfile = operation({
  method: 'PUT',
  host: 'customer',
  path: '/api/v2/individual/account/modify',
  tag: '修改开户资料',
  body: (changes: Record<string, unknown>) => ({ ...changes, customer_id: customerId() }),
  encrypt: true,
  read: json,
  bare: true,
});

export const updatePicUrlToServer = (
  key: string,
  url: string | null,
  { moreData = {} }: { moreData?: Record<string, unknown> } = {},
) => modifyProfile({ [key]: url, ...moreData });

/** Some entities send the id as a number, and a success may come without one. */
const newCustomer: Reader<{ customer_id: string | null }> = data => {
  const id = isObject(data) ? data.customer_id : null;
  return { customer_id: ['string', 'number'].includes(typeof id) ? String(id) : null };
};

/**
 * Submits the application exactly as built. Only the answer tells what became of it, so the time limit is
 * long.
 */
export const openAccount = operation({
  method: 'POST',
  host: 'customer',
  path: '/api/v1/individual/account/open',
  tag: '提交开户资料',
  body: (application: Record<string, unknown>) => application,
  encrypt: true,
  answerLimit: 60_000,
  read: newCustomer,
  bare: true,
});

export const getAccountProcess = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v3/individual/account/process',
  tag: '获取开户进度',
  query: (customer_id: string | null) => ({
    customer_id,
    latitude: location.latitude,
    longitude: location.longitude,
  }),
  read: AccountProcess,
});

/** The submitted application, as the server holds it. */
export const getCustomerInfo = operation({
  method: 'GET',
  host: 'customer',
  path: '/api/v1/individual/customer/info',
  tag: '获取开户资料',
  query: () => ({ customer_id: customerId() }),
  read: object(),
  bare: true,
  keep: data => data && setCustomerInfo(data),
});

/** Not awaited; a failure is ignored. */
export function postStreamPublicMessageSwitchSettings(settings: Record<string, unknown>) {
  const path = '/stream/public/v2/message/settings/app';
  send({ method: 'POST', host: 'stream', path, body: settings }).catch(() => {});
}
