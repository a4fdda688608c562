import { getFormField } from '../oa-model.ts';
import type { HkgAddressInfo } from '../option-values.ts';
import { sharedState } from '../shared-state.ts';

/** The areas of Hong Kong, for addresses. */
export const hkAreas = sharedState(() => ({ list: [] as HkgAddressInfo[] }));

export function setHkAreas(list: HkgAddressInfo[]) {
  hkAreas.list = list;
}

/** The area where the applicant lives, as the list names it; null if the server no longer lists it. */
export function homeArea(): HkgAddressInfo | null {
  const stored = getFormField('home_district');
  if (!hkAreas.list.length) return stored;
  return hkAreas.list.find(({ abbr }) => abbr === stored?.abbr) ?? null;
}
