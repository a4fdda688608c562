import type { Read, Reader } from '../platform/record.ts';
import { queryText } from './query-text.ts';
import { send } from './transport.ts';

interface Question<R> {
  /** From the settings, like the key. Without them nothing is asked. */
  host: string;
  path: string;
  query: Record<string, string> & { key: string };
  read: R;
}

const LIMITS = { total: 10_000 };

/**
 * Asks a web service that isn't the broker's. The request carries no token, and isn't logged because its address
 * contains the service's key. Returns null if anything fails.
 */
export async function lookUp<R extends Reader<unknown>>({
  host,
  path,
  query,
  read,
}: Question<R>): Promise<Read<R> | null> {
  if (!host || !query.key) return null;
  try {
    const { status, bytes } = await send({
      method: 'GET',
      url: new URL(`${host}${path}?${queryText(Object.entries(query))}`, location.href).href,
      limits: LIMITS,
    });
    return status === 200 ? (read(JSON.parse(new TextDecoder().decode(bytes))) as Read<R>) : null;
  } catch {
    return null;
  }
}
