import { getFormField } from '../oa-model.ts';
import type { HkgAddressInfo } from '../option-values.ts';
import { sharedState } from '../shared-state.ts';

/** The areas of Hong Kong, for addresses. */
export const hkAreas = sharedState(() => ({ list: [] as HkgAddressInfo[] }));

export function setHkAreas(list: HkgAddressInfo[]) {
  hkAreas.list = list;
}

/** The area where the applicant lives. Of a submitted application only its code is known. */
export const homeArea = (): HkgAddressInfo | null =>
  hkAreas.list.find(({ abbr }) => abbr === getFormField('home_district')?.abbr) ?? null;
