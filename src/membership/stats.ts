import { addAppBehaviorJson } from '../platform/corvan-trade-plugin.ts';

/** Tells the host what the member did, on the home or on the page about the level. */
const stat =
  (type: string) =>
  (name: string, extra: Record<string, string> = {}) =>
    addAppBehaviorJson({ model: '会员', type, name, ...extra });

export const homeStat = stat('会员主页');
export const levelStat = stat('会员名片');
