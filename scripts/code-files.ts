import type { Rolldown } from 'vite';

type Context = { getModuleInfo: (id: string) => Rolldown.ModuleInfo | null };

/** The start-up and the features: those of them that cannot begin without a module. */
function partsThatNeed(id: string, context: Context): string[] {
  const parts = new Set<string>();
  const seen = new Set<string>();
  const follow = (each: string) => {
    if (seen.has(each)) return;
    seen.add(each);
    const feature = each.match(/src.([\w-]+).screens.\w+\.tsx$/)?.[1];
    if (feature) parts.add(feature);
    if (/src.app.main\.ts$/.test(each)) parts.add('start');
    context.getModuleInfo(each)?.importers.forEach(follow);
  };
  follow(id);
  return [...parts];
}

/**
 * Few files instead of many: every request costs a slow phone more than the bytes that it saves. What the
 * start-up or several features need is one, what all first screens of a feature need another.
 */
export const codeFiles: Rolldown.CodeSplittingGroup[] = [
  {
    name: (id, context) => {
      const parts = partsThatNeed(id, context);
      return parts.length > 1 || parts[0] === 'start' ? 'start' : null;
    },
    priority: 1,
  },
  { name: (id, context) => partsThatNeed(id, context)[0] ?? null },
];
