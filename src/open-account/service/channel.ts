import { configuration, getCommonQueryParameters, tradeToken } from '../../common/common-model.ts';
import {
  corvanHost,
  customerWithLicense,
  type HostEntry,
  hostAddress,
} from '../../common/corvan-host.ts';
import { request } from '../../common/http-client.ts';
import type { HttpAnswer } from '../../common/http-error.ts';
// the first question waits for a signed request: the code for it comes along
import { signatureHeaders } from '../../common/sign-request.ts';
import { getFormField } from '../model/oa-model.ts';

export const LIMITS = { connect: 15_000, answer: 15_000 };

/** The back ends of the account opening. */
export type Host = 'customer' | 'common' | 'support' | 'oauth' | 'portal' | 'stream';

const entries: Record<Host, () => HostEntry> = {
  /** The back end of the application's entity. */
  customer: () => customerWithLicense(getFormField('license') || configuration.value?.license),
  common: () => customerWithLicense('COMMON'),
  support: () => corvanHost('customerSupport'),
  oauth: () => corvanHost('oauth'),
  portal: () => corvanHost('iCorvan'),
  stream: () => corvanHost('biStream'),
};

/** The current address of a back end. */
export const baseUrl = (host: Host) => hostAddress(entries[host]());

type Query = Record<string, string | number | null | undefined>;

export interface Call {
  method: 'GET' | 'POST' | 'PUT';
  host: Host;
  path: string;
  /** Null and undefined values are left out. */
  query?: Query | undefined;
  body?: unknown;
  encrypt?: boolean | undefined;
  /** In milliseconds, once everything is sent. */
  answerLimit?: number | undefined;
  end?: AbortSignal | undefined;
}

/** Sends a request with the current tokens, settings and license. */
export async function send(call: Call): Promise<HttpAnswer> {
  const { method, host, path, body, encrypt = false, answerLimit = LIMITS.answer, end } = call;
  const { edition, region } = configuration.value ?? {};
  const own = Object.entries({ edition: edition ?? '', region: region ?? '', ...call.query });
  const license = getFormField('license');
  return request({
    method,
    url: (await baseUrl(host)) + path,
    query: {
      ...Object.fromEntries(
        own.flatMap(([key, value]) => (value == null ? [] : [[key, `${value}`]])),
      ),
      ...getCommonQueryParameters({ isAddI18nParam: false }),
      ...(license && { license }),
    },
    ...(tradeToken.value && { headers: { TradeToken: tradeToken.value } }),
    sign: signatureHeaders,
    body,
    encrypt,
    limits: { ...LIMITS, answer: answerLimit },
    end,
  });
}
