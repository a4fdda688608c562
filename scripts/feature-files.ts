import type { Rolldown } from 'vite';

/** Features whose screens lead to each other all the time. */
const WHOLE = /\/src\/(score-mall|membership)\//;

/**
 * One file for a whole feature, so that its first screen needs no other and the next ones are there
 * already. What nothing else uses comes with it.
 */
export const featureFiles: Rolldown.CodeSplittingGroup = {
  name: (module, graph) => featureOf(module, graph),
  debugName: 'features',
};

/** The only feature from which a module is reached, if there is one. */
function featureOf(module: string, graph: Rolldown.ChunkingContext): string | null {
  const features = new Set<string | null>();
  const users = new Set([module]);
  for (const user of users) {
    const [, feature] = WHOLE.exec(user) ?? [];
    const next = feature ? [] : (graph.getModuleInfo(user)?.importers ?? []);
    if (!next.length) features.add(feature ?? null);
    for (const each of next) users.add(each);
  }
  return features.size === 1 ? [...features][0]! : null;
}
