import type * as Parts from './later-parts.ts';

/** Parts of forms that the first question lacks. */
export let later: typeof Parts | undefined;

/** Their code comes with the first step that may need it. */
export async function loadLaterParts(): Promise<void> {
  later ??= await import('./later-parts.ts');
}
