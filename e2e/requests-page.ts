/** Gives a browser test the client itself, without a screen around it. */
import { updateCommonConfiguration } from '../src/common/common-model.ts';
import { request } from '../src/common/http-client.ts';

const client = { request, updateCommonConfiguration };

declare global {
  interface Window {
    client: typeof client;
  }
}
window.client = client;
