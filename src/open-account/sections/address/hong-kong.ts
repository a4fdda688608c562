import type { StackEntry } from '../../flow/stack.ts';
import { hkAreas } from '../../model/loaded/hk-areas.ts';
import { getHkDistrictList } from '../../service/reference-operations.ts';

/** Needed wherever a Hong Kong address is shown: a submitted application has only the area's code. */
export async function loadHkAreas({ load }: Pick<StackEntry, 'load'>) {
  if (!hkAreas.list.length) await load(getHkDistrictList, 'retry');
}
