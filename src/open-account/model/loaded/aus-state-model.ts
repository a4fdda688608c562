import type { AusStatesInfo } from '../option-values.ts';
import { sharedState } from '../shared-state.ts';

/** The Australian states, for addresses and the issuers of licences. */
export const ausStates = sharedState(() => ({ list: [] as AusStatesInfo[] }));

export function setAusStates(list: AusStatesInfo[]) {
  ausStates.list = list;
}

export const fromShortName = (abbr: string): AusStatesInfo | null =>
  ausStates.list.find(state => state.abbr === abbr) ?? null;
