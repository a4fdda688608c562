import type { HostAnswer } from '../../src/platform/simulated-host.ts';
import { customerOf, missingTypes } from '../starts.ts';
import { backEndAddress, tellBackEnd } from './back-end.ts';
import { deleteMaterial, materials } from './banners.ts';
import * as camera from './camera.tsx';
import { configurationOf } from './configuration.ts';
import * as native from './native-screens.tsx';
import type { PhoneSettings } from './settings.ts';

const specialConfig: Record<string, unknown> = {
  'brokers_tips.open_account.enabled': true,
  'brokers_tips.open_account.content': 'Please have your identity document at hand.',
  'brokers_tips.open_account.html_content': '',
};

/** A friendly host's answer to every call. */
export function hostAnswers(settings: PhoneSettings): Record<string, HostAnswer> {
  const store = localStorage;
  // Begins as soon as the table is made and is kept as a promise. Without missing types it is a
  // falsy value, and waiting for that costs nothing.
  const told =
    settings.missing &&
    tellBackEnd(settings, 'missing', {
      types: missingTypes(settings),
      customer_id: customerOf(settings),
    });
  return {
    // reports
    loganWrite: null,
    updateAccountInfo: null,
    trackCommonEvent: null,
    postException: null,
    updateAccountProcess: true,
    reportNetworkEvent: true,
    isRootPage: true,

    // settings
    getCommonConfiguration: () => JSON.stringify(configurationOf(settings)),
    getHostNameByKey: async (key: string) => {
      // Holds back every address until the back end knows what is missing, so a request to such an
      // address cannot overtake the news.
      await told;
      return backEndAddress(key, settings.session);
    },
    getCaptchaToken: 'preview-captcha-token',
    // A key without a value is undefined and drops out of the JSON. The time is read anew on each
    // call.
    getSpecialConfig: (keys: string[]) =>
      JSON.stringify(
        Object.fromEntries(
          keys.map(key => [key, key === 'server.timeStamp' ? Date.now() : specialConfig[key]]),
        ),
      ),

    // native screens
    openNativePage: async ({ route }: { route: string }) => {
      const page = JSON.parse(route);
      const answer = await native.page(page);
      // The back end is told before the answer goes out, so the program finds the new state when
      // it asks.
      if (answer === native.FACE_SHOWN) await tellBackEnd(settings, 'face', page.params.customerId);
      return answer;
    },
    openNativeCustomerService: () => native.notice('Customer service'),
    openPdf: ({ url }: { url: string }) => native.web(url),
    callPhone: ({ phone }: { phone: string }) => native.notice(`Calling ${phone}`),
    openDeepLink: false,
    openNativeUploadPicProcess: camera.picture,
    openNativeUploadPdfFile: camera.pdf,
    openNativeDetectPicProcess: camera.twoSides,
    closeFlutterPage: ({ jumpUrl = '' }: { jumpUrl?: string | null }) => {
      // "/accounts/open/42/face" gives "42". The default covers a missing address only, so null
      // needs the ?? here.
      const customer = /\/accounts\/open\/(\w+)\/face/.exec(jumpUrl ?? '')?.[1];
      // An address of another form gives no callback, and the back end is told nothing.
      const onFaceShown = customer ? () => tellBackEnd(settings, 'face', customer) : undefined;
      native.moduleClosed(jumpUrl, onFaceShown);
      return true;
    },

    // banners
    getMaterials: ({ groupType }: { groupType: string }) =>
      JSON.stringify(materials[groupType] ?? []),
    clickMaterial: true,
    markMaterial: true,
    deleteMaterial: ({ groupType, materialJson }: { groupType: string; materialJson: string }) =>
      deleteMaterial(groupType, materialJson),

    // the key-value store of an iOS host
    getLong: ({ key, default: none }: { key: string; default: number }) =>
      Number(store.getItem(key) ?? none),
    // An empty stored text is returned as it is; the default stands in only for a key never set or
    // since removed.
    getString: ({ key, default: none }: { key: string; default: string }) =>
      store.getItem(key) ?? none,
    setLong: keep,
    setString: keep,
    removeByKey: ({ key }: { key: string }) => {
      store.removeItem(key);
      return true;
    },
  };

  // localStorage holds texts only, so 5 is stored as "5" and getLong turns it back into a number.
  function keep({ key, value }: { key: string; value: unknown }) {
    store.setItem(key, String(value));
    return true;
  }
}
