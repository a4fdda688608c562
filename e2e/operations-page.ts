/** Gives a test the operations of the account opening, in a page of their own. */
import { getFormField, saveFormField } from '../src/open-account/model/oa-model.ts';
import * as application from '../src/open-account/service/application-operations.ts';
import * as identity from '../src/open-account/service/identity-operations.ts';
import * as reference from '../src/open-account/service/reference-operations.ts';

const operations = { ...reference, ...identity, ...application, getFormField, saveFormField };

declare global {
  interface Window {
    operations: typeof operations;
  }
}
window.operations = operations;
