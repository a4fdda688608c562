import type { StackEntry } from '../flow/stack.ts';
import type { Form } from '../form/form.ts';

/** What a section needs of the step in whose form it stands. */
export type SectionStep = Pick<StackEntry, 'load' | 'push' | 'isOnTop'> & {
  readonly state: { form: Form };
};
