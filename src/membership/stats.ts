import { addAppBehaviorJson } from '../platform/corvan-trade-plugin.ts';

/** Adds an entry to the host's behaviour statistics. */
const stat =
  (type: string) =>
  (name: string, extra: Record<string, string> = {}) =>
    addAppBehaviorJson({ model: '会员', type, name, ...extra });

export const addHomeStat = stat('会员主页');
export const addLevelStat = stat('会员名片');
