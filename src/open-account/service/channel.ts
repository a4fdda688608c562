import {
  accessToken,
  bearer,
  configuration,
  getCommonQueryParameters,
  loadCommonConfiguration,
  tradeToken,
} from '../../common/common-model.ts';
import {
  corvanHost,
  customerWithLicense,
  type HostEntry,
  hostAddress,
} from '../../common/corvan-host.ts';
import { request } from '../../common/http-client.ts';
// the first question waits for a signed request: the code for it comes along
import '../../common/sign-request.ts';
import type { HttpAnswer } from '../../common/http-error.ts';
import { inTime } from '../../platform/in-time.ts';
import { getFormField } from '../model/oa-model.ts';

export const LIMIT_MS = 15_000;

/** The back ends of the account opening. */
export type Host = 'customer' | 'common' | 'support' | 'oauth' | 'portal' | 'stream';

const licence = () => getFormField('license') || configuration.value?.license;

const entries: Record<Host, () => HostEntry> = {
  /** That of the application's entity. */
  customer: () => customerWithLicense(licence()),
  common: () => customerWithLicense('COMMON'),
  support: () => corvanHost('customerSupport'),
  oauth: () => corvanHost('oauth'),
  portal: () => corvanHost('iCorvan'),
  stream: () => corvanHost('biStream'),
};

/** The address of a back end, as the host app knows it now. */
export const baseUrl = (host: Host) => hostAddress(entries[host]());

export type Query = Record<string, string | number | null | undefined>;

export interface Call {
  method: 'GET' | 'POST' | 'PUT';
  host: Host;
  path: string;
  /** What has no value is not sent. */
  query?: Query | undefined;
  body?: unknown;
  encrypt?: boolean | undefined;
  /** For sending alone; connecting and the answer have their own limits. */
  sendLimit?: number | undefined;
  answerLimit?: number | undefined;
}

/** Sends one request with the tokens, the settings and the licence of this moment. */
export async function send(call: Call): Promise<HttpAnswer> {
  const { method, host, path, body, encrypt = false, sendLimit, answerLimit = LIMIT_MS } = call;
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
    headers: tokenHeaders(),
    body,
    encrypt,
    limits: { connect: LIMIT_MS, answer: answerLimit, ...(sendLimit && { send: sendLimit }) },
  });
}

const tokenHeaders = (): Record<string, string> => ({
  ...(accessToken.value && { Authorization: bearer(accessToken.value) }),
  ...(tradeToken.value && { TradeToken: tradeToken.value }),
});

/** Asks the host for a fresh token; true when it had one. */
export async function refreshToken(): Promise<boolean> {
  const before = accessToken.value ?? '';
  await inTime(loadCommonConfiguration()).catch(() => {});
  return (accessToken.value ?? '') !== before;
}
