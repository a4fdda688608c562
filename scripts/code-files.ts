import type { Rolldown } from 'vite';

type Context = { getModuleInfo: (id: string) => Rolldown.ModuleInfo | null };

const START = 'start';
const STEPS = 'steps';

/**
 * The parts of the module that cannot begin without a file: the start-up, each feature with its screens, and
 * the steps that an account opening comes to later.
 */
function partsThatNeed(id: string, context: Context): string[] {
  const parts = new Set<string>();
  const seen = new Set<string>();
  const follow = (each: string) => {
    if (seen.has(each)) return;
    seen.add(each);
    const importers = context.getModuleInfo(each)?.importers ?? [];
    const feature = each.match(/src.([\w-]+).screens.\w+\.tsx$/)?.[1];
    if (feature) parts.add(feature);
    if (/src.app.main\.ts$/.test(each)) parts.add(START);
    if (!importers.length && /src.open-account.steps./.test(each)) parts.add(STEPS);
    importers.forEach(follow);
  };
  follow(id);
  // a feature's first screen brings what its later ones need as well
  if (parts.has('open-account')) parts.delete(STEPS);
  return [...parts];
}

/**
 * Few files instead of many: every request costs a slow phone more than the bytes that it saves. What the
 * start-up or several features need is one, what all first screens of a feature need another. What several
 * later steps share is put together by who needs it, in files worth a request.
 */
export const codeFiles: Rolldown.CodeSplittingGroup[] = [
  {
    name(id, context) {
      const parts = partsThatNeed(id, context);
      return parts.length > 1 || parts[0] === START ? START : null;
    },
    priority: 2,
  },
  {
    name(id, context) {
      const [part] = partsThatNeed(id, context);
      return part && part !== STEPS ? part : null;
    },
    priority: 1,
  },
  {
    name: (id, context) => (partsThatNeed(id, context)[0] === STEPS ? STEPS : null),
    minShareCount: 2,
    entriesAware: true,
    entriesAwareMergeThreshold: 20_000,
  },
];
