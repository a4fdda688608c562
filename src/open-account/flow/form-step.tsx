import { computed, effect, type Signal, signal, untracked } from '@preact/signals';
import type { ComponentChild } from 'preact';
import { t } from '../../strings/text.ts';
import { dismissToast } from '../../ui/toast.ts';
import { createForm, type Form, type FormItems } from '../form/form.ts';
import { type BottomButton, FormBottomButton } from '../form/form-bottom-button.tsx';
import { FormView } from '../form/form-view.tsx';
import type { AnswerKey } from '../model/answers.ts';
import { nameCountries } from '../model/loaded/country-model.ts';
import { confirmPresumed, presume, takenOver } from '../model/oa-model.ts';
import { saveSoon } from '../model/saved-application.ts';
import { trackEvent } from '../model/track.ts';
import type { StackEntry } from './stack.ts';
import type { StepDefinition } from './step.ts';
import { trackWithTime } from './track-with-time.ts';
import { progressOf } from './ways.ts';
import { whereabouts } from './whereabouts.ts';

/** Changes once the texts of another language are loaded. */
const language = computed(() => t('oaContinue'));

export interface FormStepState<S> {
  form: Form;
  /** The first loads have ended and the items are made. */
  isReady: Signal<boolean>;
  own: S;
}

export type FormStepEntry<S = undefined> = StackEntry<FormStepState<S>>;

/**
 * A step that is a form. It loads what it needs, then shows its items; "next" checks all answers, and is
 * tracked with the time on the page.
 */
export interface FormStep<S>
  extends Omit<StepDefinition<FormStepState<S>>, 'state' | 'enter' | 'View'> {
  /** The step's own state, beside the answers. */
  own?: (step: StackEntry<unknown>) => S;
  /** Runs before the items are made. */
  loads?: (step: FormStepEntry<S>) => void | Promise<void>;
  /** Writes defaults into the store, just before the items are made. */
  prepare?: (step: FormStepEntry<S>) => void;
  /** Makes the items from the store; only reads. */
  form: (step: FormStepEntry<S>) => FormItems;
  /** The items are made anew when one of these answers changes. */
  refreshOn?: readonly AnswerKey[];
  onChange?: (key: AnswerKey | undefined, step: FormStepEntry<S>) => void;
  /** Runs once all answers are valid, before "next" is tracked. False stays on the step. */
  check?: (step: FormStepEntry<S>) => boolean | Promise<boolean>;
  /** Opens the next step. Without it there is no button. */
  next?: (step: FormStepEntry<S>) => void | Promise<void>;
  nextText?: () => string;
  /** False hides the button. True by default. */
  hasNext?: () => boolean;
  /** A smaller button before "next". */
  before?: (step: FormStepEntry<S>) => BottomButton | undefined;
  /** Drawn below the button. */
  below?: (step: FormStepEntry<S>) => ComponentChild;
  /** The event of "next"; "点击下一步" by default. */
  nextEvent?: string;
  /** The event of a "next" that a wrong answer stops; none by default. */
  wrongEvent?: string;
  /** Replaces the usual events of "next". */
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
}: FormStep<S>): StepDefinition<FormStepState<S>> {
  /** Steps whose "next" is still running: another tap does nothing. */
  const goingOn = new WeakSet<FormStepEntry<S>>();

  async function finish(step: FormStepEntry<S>) {
    if (step.cover.peek() || goingOn.has(step)) return;
    // the message of the last attempt
    dismissToast();
    if (!step.state.form.check()) {
      if (wrongEvent && common.section) trackEvent(common.section, wrongEvent);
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
        prepare: () =>
          presume(() => {
            nameCountries();
            prepare?.(step);
          }),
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
      // coming back draws new fields, which start from the items' values
      if (isReady.peek()) form.refresh();
      await loads?.(step);
      if (!step.isOnTop()) return;
      // runs at once, and again when the saved application or the host's language arrives late
      const stop = effect(() => {
        takenOver.value;
        language.value;
        untracked(form.refresh);
      });
      isReady.value = true;
      return stop;
    },
    View({ step }) {
      if (!step.state.isReady.value) return null;
      const lowest = below?.(step);
      return (
        <>
          <FormView form={step.state.form} progress={progressOf(step.page)} place={whereabouts()} />
          {next && hasNext() && (
            <FormBottomButton
              safeArea={!lowest}
              before={before?.(step)}
              {...(nextText && { text: nextText() })}
              onTap={() => finish(step)}
            />
          )}
          {lowest}
        </>
      );
    },
  };
}
