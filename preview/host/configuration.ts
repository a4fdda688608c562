import { paramsOf } from '../starts.ts';
import type { PhoneSettings } from './settings.ts';

/** The settings of a person who is logged in, as a host app gives them. */
export const configurationOf = ({ lang, colorMode, platform, config }: PhoneSettings) => ({
  accessToken: 'preview-access-token',
  tradeToken: 'preview-trade-token',
  isTest: true,
  colorMode: Number(colorMode),
  device: 'Preview phone',
  deviceId: 'preview-device',
  osVer: '14',
  appVer: '6.1.0',
  appName: 'CorvanTrade',
  vendor: 'preview',
  platform,
  lang,
  screenW: '360',
  screenH: '740',
  edition: 'full',
  region: 'NZL',
  location: 'NZL',
  license: '',
  accountId: '',
  uuid: 'preview-user',
  buildType: 1,
  enableCorvanEncryption: false,
  ...(config && JSON.parse(config)),
});

/** What the host opens, as it tells the module. */
export function initialRoute(settings: PhoneSettings): string {
  const { route, params, colorMode } = settings;
  if (params === 'none') return route;
  return JSON.stringify({
    name: route,
    params: params ? JSON.parse(params) : paramsOf(settings),
    colorMode: Number(colorMode),
    configuration: configurationOf(settings),
  });
}
