import { addAppBehaviorStat } from '../platform/corvan-trade-plugin.ts';

/** Adds an entry to the host's behaviour statistics. */
export const addStat = (name: string, param1: string, param2?: string | null) =>
  addAppBehaviorStat({ model: '我的Tab', type: '积分商城', name, param1, param2: param2 ?? null });
