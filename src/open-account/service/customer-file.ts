import { read } from '../../common/back-end.ts';
import { request } from '../../common/http-client.ts';
import { resultOf } from '../../common/result.ts';
import { bytes } from '../../platform/record.ts';
import { baseUrl, LIMITS } from './channel.ts';
import { envelope } from './envelope.ts';

/** Downloads a file of the customer; null if that fails. */
export async function getCustomerImageWithPath(path: string) {
  const send = async (end: AbortSignal) => {
    // joined as text, so that no path can send the token to another host
    const url = `${await baseUrl('customer')}/file/api/v1/file/retrieve${path}`;
    return request({ method: 'GET', url, limits: LIMITS, end, isFile: true });
  };
  const reading = { envelope: envelope(true), read: bytes(), caller: 'getCustomerImageWithPath' };
  const { data } = await read(`customer file ${path}`, end => resultOf(() => send(end), reading));
  return data;
}
