import type { Rolldown } from 'vite';

const FEATURE = /\/src\/(score-mall|membership|open-account)\//;

/**
 * Few files instead of one for each set of screens that share something: every request costs a slow phone
 * more than the bytes that it saves. The screens of the points mall and the membership lead to each other
 * all the time, so each of the two is a file with all that only it uses; so is what features have in common.
 */
export const featureFiles: Rolldown.CodeSplittingGroup = {
  name(module, graph) {
    const [feature = null, ...others] = featuresWith(module, graph);
    if (others.length) return 'features';
    return feature === 'open-account' ? null : feature;
  },
  debugName: 'features',
};

/** The features that need a module; none for what the app's start needs, or what is loaded by itself. */
function featuresWith(module: string, graph: Rolldown.ChunkingContext): string[] {
  const features = new Set<string>();
  const users = new Set([module]);
  for (const user of users) {
    const [, feature] = FEATURE.exec(user) ?? [];
    const next = feature ? [] : (graph.getModuleInfo(user)?.importers ?? []);
    if (feature) features.add(feature);
    else if (!next.length) return [];
    for (const each of next) users.add(each);
  }
  return [...features];
}
