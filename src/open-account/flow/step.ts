import type { ComponentChild } from 'preact';
import type { TextKey } from '../../strings/text.ts';
import type { StackEntry } from './stack.ts';

export type CleanUp = () => void;

/** What the flow knows of a step, beside what the step draws. Each is a file of `steps/`. */
// Methods, so that any step fits where a step of any state is taken.
export interface Step<S = undefined> {
  /** The Chinese name in tracking events: "开户-" + section, section + "-页面曝光". */
  section?: string;
  /** Whether "back" leads to the step below; as a rule whenever there is one. */
  canPop?: () => boolean;
  /** Takes the place of the pop where "back" means something of its own. */
  back?(step: StackEntry<S>): void;
  /** Stands in the bar in place of the flow's own title. */
  title?: TextKey;
  /** The step starts below the top bar instead of behind it. */
  belowBar?: boolean;
  closeButton?: false;
  /** False hides the button; the texts name the section in its event, the event's beginning, and the
   * source that one entity's customer service is told. */
  customerService?: false | { section?: string; event?: string; source?: string };
  /** The tap on the bar's arrow is recorded. */
  tracksBack?: boolean;
  /** Made with the step's entry; lives as long as that is on the stack, covered or not. */
  state?(step: StackEntry<S>): S;
  /**
   * Runs each time the step comes to the top, after the exposure event: its loads. What it returns runs as
   * soon as the step is covered or left, for timers and watches.
   */
  enter?(step: StackEntry<S>): undefined | CleanUp | Promise<undefined | CleanUp>;
  View(props: { step: StackEntry<S> }): ComponentChild;
}

export const defineStep = <S = undefined>(step: Step<S>): Step<S> => step;
