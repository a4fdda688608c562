import type { HostValue } from '../../src/platform/codec.ts';
import type { HostAnswer } from '../../src/platform/simulated-host.ts';

/** What the host answers instead of the usual. */
export type Change = { value: HostValue } | 'refused' | 'silent';
export type Changes = Readonly<Record<string, Change>>;

const KEY = 'preview-changes';

/** They outlive the page, since the module asks for much while it starts. */
export const readChanges = (): Changes => JSON.parse(sessionStorage.getItem(KEY) ?? '{}');
export const keepChanges = (changes: Changes) =>
  sessionStorage.setItem(KEY, JSON.stringify(changes));

export function changedAnswer(change: Change): HostAnswer {
  if (change === 'silent') return () => new Promise<never>(() => {});
  if (change === 'refused') return new Error('refused in the preview');
  return change.value;
}
