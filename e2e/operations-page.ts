/** Gives a test the operations of the account opening, in a page of their own. */
import { samplePicture } from '../preview/host/sample-pictures.ts';
import { getFormField, saveFormField } from '../src/open-account/model/oa-model.ts';
import * as application from '../src/open-account/service/application-operations.ts';
import { getCustomerImageWithPath } from '../src/open-account/service/customer-file.ts';
import * as identity from '../src/open-account/service/identity-operations.ts';
import * as reference from '../src/open-account/service/reference-operations.ts';
import * as start from '../src/open-account/service/start-operations.ts';
import { restoreCustomer } from '../src/open-account/submission/restore-customer.ts';

const operations = { ...start, ...reference, ...identity, ...application, restoreCustomer };
const page = {
  operations,
  getFormField,
  saveFormField,
  getCustomerImageWithPath,
  samplePicture,
};

declare global {
  interface Window {
    openAccount: typeof page;
  }
}
window.openAccount = page;
