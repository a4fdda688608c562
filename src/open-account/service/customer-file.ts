import { accessToken, bearer } from '../../common/common-model.ts';
import { send } from '../../common/transport.ts';
import { baseUrl, LIMIT_MS } from './channel.ts';

/** Downloads a file of the customer; null if that fails. */
export async function getCustomerImageWithPath(
  path: string,
): Promise<Uint8Array<ArrayBuffer> | null> {
  const host = await baseUrl('customer');
  try {
    const { status, bytes } = await send({
      method: 'GET',
      // joined as text, so that no path can send the token to another host
      url: `${host}/file/api/v1/file/retrieve${path}`,
      headers: new Headers({ Authorization: bearer(accessToken.value ?? '') }),
      limits: { connect: LIMIT_MS, answer: LIMIT_MS },
    });
    return status === 200 ? bytes : null;
  } catch {
    return null;
  }
}
