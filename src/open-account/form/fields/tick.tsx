import type { ComponentChildren } from 'preact';
import { named } from './field-frame.tsx';

interface TickProps {
  role: 'checkbox' | 'radio' | 'switch';
  checked: boolean;
  id: string;
  /** Form key and state, as the host's tools look for them. */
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
 * Everything that can be ticked or switched. A button, since the answer changes only when the page lets
 * it: a box of the browser would have changed by then.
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
