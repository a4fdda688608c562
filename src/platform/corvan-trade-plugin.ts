import type { HostValue } from './codec.ts';
import { isAndroid, isIOS } from './device.ts';
import { CommonConfiguration, type FlutterRoute } from './host-records.ts';
import { inTime } from './in-time.ts';
import { flushLogLines } from './log-lines.ts';
import { StreamPopupMaterial } from './materials.ts';
import { invokeMethod, refuseCalls } from './method-channel.ts';
import {
  bool,
  bytes,
  json,
  jsonText,
  list,
  object,
  optional,
  type Read,
  type Reader,
  record,
  text,
} from './record.ts';
import { redact } from './redact.ts';
import { servicePhone } from './settings.ts';

const CHANNEL = 'corvantrade_plugin';
refuseCalls(CHANNEL);

/** The user may have to solve a captcha. */
const CAPTCHA_MS = 60_000;
const DEEP_LINK_MS = 5000;

type Arguments<A extends unknown[]> = (...args: A) => HostValue;
const none = () => null;

/** Sends and forgets: neither answer nor failure reaches the caller. */
const tell =
  <A extends unknown[]>(method: string, args: Arguments<A>) =>
  (...given: A): void => {
    invokeMethod(CHANNEL, method, args(...given)).catch(() => {});
  };

/** Waits for the answer as long as it takes; a failure reaches the caller. `inTime` limits the wait. */
const ask =
  <A extends unknown[], T>(method: string, args: Arguments<A>, answer: Reader<T>) =>
  async (...given: A): Promise<T> =>
    answer(await invokeMethod(CHANNEL, method, args(...given)), method);

/** Never fails: a failure, or no answer within `limit` milliseconds, gives the fallback. */
const attempt =
  <A extends unknown[], T>(
    method: string,
    args: Arguments<A>,
    answer: Reader<T>,
    fallback: T,
    limit?: number,
  ) =>
  (...given: A): Promise<T> => {
    const asked = ask(method, args, answer)(...given);
    return (limit ? inTime(asked, limit) : asked).catch(() => fallback);
  };

// -- settings and names of the host

export const getCommonConfiguration = ask(
  'getCommonConfiguration',
  none,
  jsonText(CommonConfiguration),
);
/** Values by key, such as "server.timeStamp"; null when the host has none. */
export const getSpecialConfig = ask(
  'getSpecialConfig',
  (keys: string[]) => keys,
  optional(jsonText(object())),
);
export const getHostNameByKey = attempt(
  'getHostNameByKey',
  (key: string) => key,
  optional(text()),
  null,
);
export const getCaptchaToken = attempt(
  'getCaptchaToken',
  () => ({ action: 'bind_phone' }),
  optional(text()),
  null,
  CAPTCHA_MS,
);

// -- reports

export const updateAccountInfo = tell('updateAccountInfo', none);
export const trackCommonEvent = tell('trackCommonEvent', (event: string, properties: object) => ({
  event,
  properties: JSON.stringify(properties),
}));
export const addAppBehaviorJson = (properties: object) =>
  trackCommonEvent('appBehavior', properties);
const AppBehaviorStat = record({
  model: optional(text()),
  type: optional(text()),
  name: optional(text()),
  param1: optional(text()),
  param2: optional(text()),
  /** Seconds spent on a page. */
  lengthOfTime: optional(text()),
});
export function addAppBehaviorStat(stat: Partial<Read<typeof AppBehaviorStat>>) {
  const given = Object.entries(AppBehaviorStat(stat)).filter(([, value]) => value !== null);
  addAppBehaviorJson(Object.fromEntries(given));
}
export const updateAccountProcess = ask(
  'updateAccountProcess',
  (customerId: string, license: string) => ({ customerId, license }),
  optional(bool()),
);
const sendNetworkEvent = attempt(
  'reportNetworkEvent',
  (host: string, type: string, durationMs: number, message?: string | null) => ({
    host,
    type,
    durationMs,
    message,
  }),
  optional(bool()),
  false,
);
/** Only Android hosts take network figures. */
export const reportNetworkEvent: typeof sendNetworkEvent = (...event) =>
  isAndroid() ? sendNetworkEvent(...event) : Promise.resolve(false);
export const postException = tell('postException', (error: unknown, stack?: string | null) => ({
  crash_message: redact(String(error)),
  crash_detail: redact(stack ?? (error instanceof Error ? error.stack : null) ?? ''),
}));

// -- native screens

type RouteToHost = Pick<FlutterRoute, 'name'> & { params?: { [key: string]: HostValue } | null };
const routeText = ({ name, params = null }: RouteToHost) => ({
  route: JSON.stringify({ name, params, colorMode: 1 }),
});

export const openNativePage = ask('openNativePage', routeText, optional(text()));
export async function openWebPage(url: string) {
  if (!isWebAddress(url)) throw new TypeError(`no web address: ${url}`);
  return openNativePage({ name: 'WebViewPage', params: { url: url.trim() } });
}
export function openWebPageWithHtmlText(htmlText: string) {
  openNativePage({ name: 'WebViewPage', params: { htmlText } }).catch(() => {});
}
const MyInfoCode = record({
  code: optional(text()),
  code_challenge: optional(text()),
  redirect_url: optional(text()),
});
const askMyInfo = ask('openNativePage', routeText, optional(MyInfoCode));
export const openMyInfoPage = () => askMyInfo({ name: 'MyInfoPage' });
const showCustomerService = tell(
  'openNativeCustomerService',
  (license: string | null, source: string, otherInfo: HostValue) => ({
    license,
    source,
    otherInfo,
  }),
);
export const openNativeCustomerService = (
  license: string | null,
  { source = 'Account_Opening_Page', otherInfo = null as HostValue } = {},
) => showCustomerService(license, source, otherInfo);
const showPdf = tell('openPdf', (url: string) => ({ title: null, url }));
export function openPdf(url: string) {
  if (isWebAddress(url)) showPdf(url);
}
export const callPhone = tell('callPhone', () => ({ phone: servicePhone }));
/** `dryRun` only asks whether the link can be opened. */
export const openDeepLink = attempt(
  'openDeepLink',
  (url: string, dryRun: boolean) => ({ appName: 'whatsapp', url, dryRun }),
  optional(bool()),
  false,
  DEEP_LINK_MS,
);

/** Opens an address in the system's browser: the host hands it every new-window request. */
export function openInBrowser(url: string) {
  if (isWebAddress(url)) window.open(url, '_blank', 'noopener');
}
/** Most addresses come from servers: only web pages may reach the host or its browser. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url.trim());

// -- pictures and files; null when the person went back without one

const askPicture = ask(
  'openNativeUploadPicProcess',
  (onlyChoose: boolean, onlyShoot: boolean) => ({ onlyChoose, onlyShoot }),
  optional(bytes()),
);
export const openNativeUploadPicProcess = ({ onlyChoose = false, onlyShoot = false } = {}) =>
  askPicture(onlyChoose, onlyShoot);
/** The two sides of a recognised document, under "front" and "back". */
export const openNativeDetectPicProcess = ask(
  'openNativeDetectPicProcess',
  none,
  optional(record({ front: optional(bytes()), back: optional(bytes()) })),
);
export const openNativeUploadPdfFile = ask('openNativeUploadPdfFile', none, optional(bytes()));

// -- banner materials

const decodedText: Reader<unknown> = value => (value == null ? null : jsonText(json)(value));
const askMaterials = ask('getMaterials', (groupType: string) => ({ groupType }), decodedText);
export async function getMaterials(groupType: string): Promise<StreamPopupMaterial[] | null> {
  const answer = await askMaterials(groupType);
  return Array.isArray(answer) ? list(StreamPopupMaterial)(answer) : null;
}
const materialText = (groupType: string, material: StreamPopupMaterial) => ({
  groupType,
  materialJson: JSON.stringify(material),
});
export const clickMaterial = ask('clickMaterial', materialText, optional(bool()));
export const deleteMaterial = ask('deleteMaterial', materialText, optional(bool()));
export const markMaterial = ask(
  'markMaterial',
  (material: StreamPopupMaterial) => materialText('membershipBanner', material),
  optional(bool()),
);

// -- leaving

const tellRootPage = ask(
  'isRootPage',
  (canPop: boolean) => ({ isRootPage: !canPop }),
  optional(bool()),
);
/** Only iOS hosts need to know whether the back gesture is theirs. */
export const isRootPage: typeof tellRootPage = canPop =>
  isIOS() ? tellRootPage(canPop) : Promise.resolve(false);

const CloseValues = record({
  customerId: optional(text()),
  license: optional(text()),
  ipoSignatureUrl: optional(text()),
  jumpUrl: optional(text()),
});
type CloseValues = Partial<Read<typeof CloseValues>>;
const close = ask(
  'closeFlutterPage',
  (values: CloseValues) => CloseValues(values),
  optional(bool()),
);

/** A module that is still open after this time asks again. */
const CLOSING_MS = 5000;
let closing: { since: number; answer: Promise<boolean | null> } | undefined;

/**
 * Closes the module. The host may close one screen for each call, so calls at the same time are sent as one. On
 * Android the module opens `jumpUrl` itself, elsewhere the host does.
 */
export function closeFlutterPage(values: CloseValues = {}): Promise<boolean | null> {
  if (closing && Date.now() - closing.since < CLOSING_MS) return closing.answer;
  const jumpUrl = isWebAddress(values.jumpUrl ?? '') ? values.jumpUrl! : null;
  if (jumpUrl && isAndroid()) openWebPage(jumpUrl).catch(() => {});
  flushLogLines();
  const answer = close({ ...values, jumpUrl });
  closing = { since: Date.now(), answer };
  answer.catch(() => {
    closing = undefined;
  });
  return answer;
}

/** An error that nobody handled: one console line and one report. */
export function reportError(error: unknown, stack?: string) {
  console.error(`Caught error: ${redact(String(error))}`);
  postException(error, stack);
}
