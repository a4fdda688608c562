import { bool, int, mapOf, object, optional, type Read, record, text } from './record.ts';

/** The settings that the host gives the module. */
export const CommonConfiguration = record({
  accessToken: optional(text()),
  tradeToken: optional(text()),
  isTest: optional(bool()),
  colorMode: optional(int()),
  device: optional(text()),
  deviceId: optional(text()),
  osVer: optional(text()),
  appVer: optional(text()),
  appName: optional(text()),
  vendor: optional(text()),
  platform: optional(text()),
  lang: optional(text()),
  screenW: optional(text()),
  screenH: optional(text()),
  edition: optional(text()),
  region: optional(text()),
  location: optional(text()),
  license: optional(text()),
  accountId: optional(text()),
  hostMap: optional(mapOf(text())),
  myInfoABTest: optional(text()),
  uuid: optional(text()),
  buildType: int(0),
  httpProxy: optional(text()),
  hasTradePermission: optional(bool()),
  enableCorvanEncryption: bool(false),
});
export type CommonConfiguration = Read<typeof CommonConfiguration>;

/** A screen of the module or of the host, with its parameters. */
export const FlutterRoute = record({
  name: optional(text()),
  params: optional(object()),
  colorMode: int(1),
});
export type FlutterRoute = Read<typeof FlutterRoute>;

export const FlutterInitRoute = record({
  name: optional(text()),
  params: optional(object()),
  colorMode: int(1),
  configuration: optional(CommonConfiguration),
});
export type FlutterInitRoute = Read<typeof FlutterInitRoute>;
