/** Gives a test the request client itself, in a page of its own. */
import { encrypt } from '../src/common/body-encryption.ts';
import { request } from '../src/common/http-client.ts';
import { httpService } from '../src/common/http-service.ts';
import { signatureHeaders } from '../src/common/sign-request.ts';
import { bool, json, optional, record, text } from '../src/platform/record.ts';
import { loadTexts } from '../src/strings/text.ts';

const envelope = record({ is_succ: bool(false), message: optional(text()), data: json });
const service = httpService(
  'membership',
  answer => {
    const { is_succ: isSuccess, ...rest } = envelope(answer);
    return { isSuccess, ...rest };
  },
  { tells: true },
);

const client = {
  request,
  encrypt,
  signatureHeaders,
  getName: service.read('/name', record({ name: text() })),
  setName: service.write('/name', json, (name: string) => ({ name })),
};

declare global {
  interface Window {
    client: typeof client;
  }
}
await loadTexts('common');
window.client = client;
