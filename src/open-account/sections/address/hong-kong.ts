import type { StackEntry } from '../../flow/stack.ts';
import { hkAreas } from '../../model/hk-areas.ts';
import { getHkDistrictList } from '../../service/reference-operations.ts';

/** Wherever a Hong Kong address is shown: a held application names its area by a code. */
export async function loadHkAreas({ load }: Pick<StackEntry, 'load'>) {
  if (!hkAreas.list.length) await load(getHkDistrictList, 'retry');
}
