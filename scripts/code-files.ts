import type { Rolldown } from 'vite';

type Context = { getModuleInfo: (id: string) => Rolldown.ModuleInfo | null };

/** The parts of the module that can't start without a file. */
function partsThatNeed(id: string, context: Context) {
  /** The start-up, and features with their screens. */
  const features = new Set<string>();
  /** Steps that an account opening comes to after the first, and the folders in which they are. */
  const steps = new Set<string>();
  const folders = new Set<string>();
  const seen = new Set<string>();
  const follow = (each: string) => {
    if (seen.has(each)) return;
    seen.add(each);
    const importers = context.getModuleInfo(each)?.importers ?? [];
    importers.forEach(follow);
    // IpoHandSignature shares its code with the steps after the submission, not with the first question
    const signs = /IpoHandSignature\.tsx$/.test(each);
    const feature = each.match(/src.([\w-]+).screens.\w+\.tsx$/)?.[1];
    if (feature && !signs) features.add(feature);
    if (/src.app.main\.ts$/.test(each)) features.add('start');
    const folder = each.match(/open-account.(?:steps.([\w-]+)|form.later-parts)/);
    if ((!folder && !signs) || importers.length) return;
    steps.add(each);
    folders.add(signs ? 'after-submission' : (folder?.[1] ?? 'every step'));
  };
  follow(id);
  return { features: [...features], steps: [...steps], folders: [...folders] };
}

/** From the code that most parts need to that of a few: a file may only import from kinds before its own. */
const kinds = ['start', 'feature', 'steps', 'folder'] as const;

function fileOf(id: string, context: Context): [kind: (typeof kinds)[number], name: string] | null {
  const { features, steps, folders } = partsThatNeed(id, context);
  const [feature] = features;
  const isShared = features.length > 1 || (steps.length > 0 && feature !== 'open-account');
  if (feature === 'start' || (feature && isShared)) return ['start', 'start'];
  if (feature) return ['feature', feature];
  if (folders.length > 1 || folders[0] === 'every step') return ['steps', 'steps'];
  return steps.length > 1 ? ['folder', folders[0]!] : null;
}

/**
 * Few files instead of many: on a slow phone a request costs more than the bytes that it saves. One file has the
 * code that the start-up or several features need, and each feature has one for its first screens. The code that
 * steps of several folders share loads while the first question is answered: a step's own file is small then.
 */
export const codeFiles: Rolldown.CodeSplittingGroup[] = kinds.map((kind, index) => ({
  name(id, context) {
    const file = fileOf(id, context);
    return file?.[0] === kind ? file[1] : null;
  },
  priority: kinds.length - index,
}));
