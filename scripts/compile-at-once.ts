import type { Plugin } from 'vite';

/**
 * Browsers read a script's functions twice, the second time in the midst of the first screen. This hint has
 * them compiled while the file arrives, beside the page's own work; who doesn't know it sees a comment.
 */
const HINT = '//# allFunctionsCalledOnLoad\n';

/** For the code of the start and of each feature's screens. Of the steps only a few are ever opened. */
export const compileAtOnce = (): Plugin => ({
  name: 'compile-at-once',
  apply: 'build',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const file of Object.values(bundle))
        if (
          file.type === 'chunk' &&
          file.moduleIds.some(id => /\/(app|screens)\/\w+\.tsx$/.test(id))
        )
          file.code = HINT + file.code;
    },
  },
});
