import { type Signal, signal } from '@preact/signals';
import type { ComponentChild } from 'preact';
import { createForm, type Form, type FormItems } from '../form/form.ts';
import { type BottomButton, FormBottomButton } from '../form/form-bottom-button.tsx';
import { FormView } from '../form/form-view.tsx';
import type { AnswerKey } from '../model/answers.ts';
import { confirmPresumed, presume, saveSoon, takenOver } from '../model/oa-model.ts';
import { addTrack } from '../model/track.ts';
import type { StackEntry } from './stack.ts';
import type { Step } from './step.ts';
import { trackWithTime } from './track-with-time.ts';
import { progressOf } from './ways.ts';
import { whereabouts } from './whereabouts.ts';

export interface FormStepState<S> {
  form: Form;
  /** The first loads have ended and the items are made. */
  isReady: Signal<boolean>;
  own: S;
}

export type FormStepEntry<S = undefined> = StackEntry<FormStepState<S>>;

/**
 * A step that is a form. What every one of them does is written here: exposure, loads before the first
 * items, one check of all answers, the events of "next" with the time on the page.
 */
export interface FormStep<S> extends Omit<Step<FormStepState<S>>, 'state' | 'enter' | 'View'> {
  /** State of the step beside the answers, as signals. */
  own?: (step: StackEntry<unknown>) => S;
  /** What must have come before the items are made. */
  loads?: (step: FormStepEntry<S>) => void | Promise<void>;
  /** Writes defaults into the store, just before the items are made. */
  prepare?: (step: FormStepEntry<S>) => void;
  /** Makes the items from the store; only reads. */
  form: (step: FormStepEntry<S>) => FormItems;
  /** Answers that the items depend on. */
  refreshOn?: readonly AnswerKey[];
  onChange?: (key: AnswerKey | undefined, step: FormStepEntry<S>) => void;
  /** Runs once every answer is right, before the event of "next"; false stays on the step. */
  check?: (step: FormStepEntry<S>) => boolean | Promise<boolean>;
  /** Stores results and moves on. */
  next?: (step: FormStepEntry<S>) => void | Promise<void>;
  nextText?: () => string;
  /** False where the page is only read. */
  hasNext?: () => boolean;
  /** A smaller button before it. */
  before?: (step: FormStepEntry<S>) => BottomButton | undefined;
  /** Stands below the button. */
  below?: (step: FormStepEntry<S>) => ComponentChild;
  /** Names the event of "next"; "点击下一步" by default. */
  nextEvent?: string;
  /** Names the event of a "next" that a wrong answer stops, where there is one. */
  wrongEvent?: string;
  /** Records "next" where its events are others than everywhere. */
  trackNext?: () => void;
}

export function formStep<S = undefined>({
  own,
  loads,
  prepare,
  form: items,
  refreshOn = [],
  onChange,
  next,
  nextText,
  hasNext = () => true,
  check,
  nextEvent,
  wrongEvent,
  trackNext = () => common.section && trackWithTime(common.section, nextEvent),
  before,
  below,
  ...common
}: FormStep<S>): Step<FormStepState<S>> {
  /** What a tap on "next" has begun ends before another tap counts. */
  const goingOn = new WeakSet<FormStepEntry<S>>();

  async function finish(step: FormStepEntry<S>) {
    if (step.cover.peek() || goingOn.has(step)) return;
    if (!step.state.form.check()) {
      if (wrongEvent) addTrack(`开户-${common.section}`, `${common.section}-${wrongEvent}`);
      return;
    }
    goingOn.add(step);
    try {
      if (check && !(await check(step))) return;
      confirmPresumed();
      trackNext();
      await next?.(step);
    } finally {
      goingOn.delete(step);
    }
  }

  return {
    ...common,
    state: step => ({
      form: createForm({
        prepare: () => presume(() => prepare?.(step)),
        form: () => items(step),
        refreshOn,
        onChange(key) {
          saveSoon();
          onChange?.(key, step);
        },
      }),
      isReady: signal(false),
      own: own?.(step) as S,
    }),
    async enter(step) {
      const { form, isReady } = step.state;
      // Who comes back finds new fields, which begin with what the items say.
      if (isReady.peek()) form.refresh();
      await loads?.(step);
      if (!step.isOnTop()) return;
      // at once, and again when the saved application comes late
      const stop = takenOver.subscribe(() => form.refresh());
      isReady.value = true;
      return stop;
    },
    View({ step }) {
      if (!step.state.isReady.value) return null;
      return (
        <>
          <FormView form={step.state.form} progress={progressOf(step.page)} place={whereabouts()} />
          {next && hasNext() && (
            <FormBottomButton
              safeArea={!below}
              before={before?.(step)}
              {...(nextText && { text: nextText() })}
              onTap={() => finish(step)}
            />
          )}
          {below?.(step)}
        </>
      );
    },
  };
}
