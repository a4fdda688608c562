import type { ComponentChildren } from 'preact';
import { named } from './field-frame.tsx';

interface TickProps {
  role: 'checkbox' | 'radio' | 'switch';
  checked: boolean;
  id: string;
  /** The form key and the state, by which the host's tools find it. */
  name: string;
  /** The element with its text. */
  text: string;
  describedBy?: string | undefined;
  disabled?: boolean | undefined;
  /** Of a radio group the Tab key reaches only one. */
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
