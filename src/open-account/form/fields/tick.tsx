import type { ComponentChildren } from 'preact';
import { named } from './field-frame.tsx';

interface TickProps {
  role: 'checkbox' | 'radio' | 'switch';
  checked: boolean;
  id: string;
  /** The form key and the state: the host's tools find the control by them. */
  name: string;
  /** The id of the element with its text. */
  text: string;
  describedBy?: string | undefined;
  disabled?: boolean | undefined;
  /** The Tab key reaches one radio of a group; the others have -1. */
  tabIndex?: number;
  class?: string | undefined;
  onTap?: () => void;
  children: ComponentChildren;
}

/**
 * A check box, radio or switch. It is a button because the page decides whether a tap changes it: a
 * native box would have changed already.
 */
export const Tick = ({ role, checked, id, name, text, describedBy, onTap, ...rest }: TickProps) => (
  // biome-ignore lint/a11y/useAriaPropsSupportedByRole: each of the roles knows it
  <button
    type="button"
    role={role}
    aria-checked={checked}
    {...named(id, name, text)}
    aria-describedby={describedBy}
    onClick={onTap}
    {...rest}
  />
);
