import type * as Parts from './later-parts.ts';

/** Parts of forms that the first question doesn't need. */
export let later: typeof Parts | undefined;

/** Called with the first step that may need them. */
export async function loadLaterParts(): Promise<void> {
  later ??= await import('./later-parts.ts');
}
