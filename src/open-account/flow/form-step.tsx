import { type Signal, signal } from '@preact/signals';
import { createForm, type Form, type FormItems } from '../form/form.ts';
import { FormBottomButton } from '../form/form-bottom-button.tsx';
import { FormView } from '../form/form-view.tsx';
import { session } from '../model/session.ts';
import { getCurrentStep } from '../model/step-numbers.ts';
import { addTrack, addTrackLengthOfTime } from '../model/track.ts';
import type { StackEntry } from './stack.ts';
import type { Step } from './step.ts';
import { getFromNowSeconds } from './time-on-page.ts';

export interface FormStepState<S> {
  form: Form;
  /** The first loads have ended and the items are made. */
  isReady: Signal<boolean>;
  own: S;
}

export type FormStepEntry<S = undefined> = StackEntry<FormStepState<S>>;

type Common = Pick<
  Step,
  'section' | 'canPop' | 'title' | 'closeButton' | 'customerService' | 'tracksBack'
>;

/**
 * A step that is a form. What every one of them does is written here: exposure, loads before the first
 * items, one check of all answers, the events of "next" with the time on the page.
 */
export interface FormStep<S> extends Common {
  back?: (step: FormStepEntry<S>) => void;
  /** State of the step beside the answers, as signals. */
  own?: (argument: never) => S;
  /** What must have come before the items are made. */
  loads?: (step: FormStepEntry<S>) => void | Promise<void>;
  /** Writes defaults into the store, just before the items are made. */
  prepare?: (step: FormStepEntry<S>) => void;
  /** Makes the items from the store; only reads. */
  form: (step: FormStepEntry<S>) => FormItems;
  /** Answers that the items depend on. */
  refreshOn?: readonly string[];
  onChange?: (key: string, step: FormStepEntry<S>) => void;
  /** Every answer is right: stores results and moves on. */
  next?: (step: FormStepEntry<S>) => void | Promise<void>;
  nextText?: () => string;
  /** False where the page is only read. */
  hasNext?: () => boolean;
  /** False where the step records its end itself. */
  tracksNext?: boolean;
}

export function formStep<S = undefined>(definition: FormStep<S>): Step<FormStepState<S>> {
  const { own, loads, prepare, form, refreshOn, onChange, next, nextText, hasNext, ...common } =
    definition;
  const { tracksNext = true, ...rest } = common;
  const entries = new WeakMap<Form, FormStepEntry<S>>();

  return {
    ...rest,
    state(argument) {
      const made: Form = createForm({
        prepare: () => prepare?.(entries.get(made)!),
        form: () => form(entries.get(made)!),
        ...(refreshOn && { refreshOn }),
        onChange: key => onChange?.(key, entries.get(made)!),
      });
      return { form: made, isReady: signal(false), own: own?.(argument) as S };
    },
    async enter(step) {
      entries.set(step.state.form, step);
      // Who comes back finds new fields, which begin with what the items say.
      if (step.state.isReady.peek()) step.state.form.refresh();
      await loads?.(step);
      if (!step.isOnTop()) return;
      step.state.form.refresh();
      step.state.isReady.value = true;
    },
    View({ step }) {
      const { form: shown, isReady } = step.state;
      if (!isReady.value) return null;
      return (
        <>
          <FormView form={shown} step={getCurrentStep(step.page)} />
          {next && (hasNext?.() ?? true) && (
            <FormBottomButton
              safeArea
              {...(nextText && { text: nextText() })}
              onTap={() => finish(step)}
            />
          )}
        </>
      );
    },
  };

  function finish(step: FormStepEntry<S>) {
    if (step.loading.peek() || !step.state.form.check()) return;
    if (tracksNext && definition.section) trackNext(definition.section);
    return next?.(step);
  }
}

/** "Next" was tapped and led on. */
export function trackNext(section: string, event = '点击下一步') {
  addTrack(`开户-${section}`, `${section}-${event}`);
  addTrackLengthOfTime(`开户-${section}`, getFromNowSeconds(session.pageStartTime));
}
