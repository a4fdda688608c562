import { read } from '../../common/back-end.ts';
import { request } from '../../common/http-client.ts';
import { failure } from '../../common/result.ts';
import { baseUrl, LIMITS } from './channel.ts';

/** Downloads a file of the customer; null if that fails. */
export async function getCustomerImageWithPath(
  path: string,
): Promise<Uint8Array<ArrayBuffer> | null> {
  const { data } = await read(`customer file ${path}`, async end => {
    try {
      // joined as text, so that no path can send the token to another host
      const url = `${await baseUrl('customer')}/file/api/v1/file/retrieve${path}`;
      const { body } = await request({ method: 'GET', url, limits: LIMITS, end, isFile: true });
      return { isSuccess: true, data: body as Uint8Array<ArrayBuffer> };
    } catch {
      return failure();
    }
  });
  return data;
}
