import type { Plugin } from 'vite';

/**
 * Browsers compile a function when it is first called, in the midst of drawing the first screen. This hint has all
 * of them compiled in the background while the file loads; browsers that don't know it see a comment.
 */
const HINT = '//# allFunctionsCalledOnLoad\n';

/** For the start-up and each feature's screens: an applicant opens only a few of the steps. */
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
