import type { ComponentChild } from 'preact';
import type { TextKey } from '../../strings/text.ts';
import type { StackEntry } from './stack.ts';

export type CleanUp = () => void;

/** The definition of a step. Each is a file in `steps/`, named for its page. */
// Methods, whose parameters are bivariant: a step of any state fits where one is taken.
export interface StepDefinition<S = undefined> {
  /** The Chinese name in tracking events: "开户-" + section, section + "-页面曝光". */
  section?: string;
  /** False: "back" closes the flow instead of leading to the step below. True by default. */
  canPop?: () => boolean;
  /** Runs instead of the pop on "back". */
  back?(step: StackEntry<S>): void;
  /** The bar's title; the flow's own by default. */
  title?: TextKey;
  /** The step starts below the top bar instead of behind it. */
  belowBar?: boolean;
  closeButton?: false;
  /**
   * False hides the button of customer service. `section` and `event` name its tracking event, `source`
   * goes to QVLX's support.
   */
  customerService?: false | { section?: string; event?: string; source?: string };
  /** Tracks taps on the bar's arrow. False by default. */
  tracksBack?: boolean;
  /** Made when the step is opened; kept while it is on the stack, covered or not. */
  state?(step: StackEntry<S>): S;
  /**
   * Runs each time the step comes to the top, after the exposure event. The clean-up that it returns runs
   * as soon as the step is covered or left.
   */
  enter?(step: StackEntry<S>): undefined | CleanUp | Promise<undefined | CleanUp>;
  View(props: { step: StackEntry<S> }): ComponentChild;
}

export const defineStep = <S = undefined>(step: StepDefinition<S>): StepDefinition<S> => step;
