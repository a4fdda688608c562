import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import styles from './backdrop.module.css';

/**
 * A tap so soon after the screen has changed is the second of two quick taps, meant for what was there before.
 * What counts is when the finger tapped: a busy phone reports it later.
 */
export const SECOND_TAP_MS = 400;

/** Stops a tap's click if the finger tapped before the given time. Returns whether it was stopped. */
export function dropTap(event: MouseEvent, before: number): boolean {
  // a click from the keyboard has no detail
  if (!event.detail || event.timeStamp > before) return false;
  event.stopImmediatePropagation();
  event.preventDefault();
  return true;
}

interface BackdropProps {
  /** Called for a tap beside the dialog or sheet. Keyboards leave with Escape, which means "back". */
  onTap?: (() => void) | undefined;
  /** Whether taps on the dialog itself count, too, except on its controls. */
  everywhere?: boolean;
  class?: string | undefined;
  children: ComponentChildren;
}

/** Dims the screen behind a dialog or sheet. In both, the second of two quick taps does nothing. */
export function Backdrop({ onTap, everywhere = false, class: place, children }: BackdropProps) {
  const openedAt = useRef(performance.now()).current;
  const onClick = ({ target, currentTarget }: MouseEvent) => {
    const beside = everywhere
      ? !(target as Element).closest('a, button, input')
      : target === currentTarget;
    if (beside) onTap?.();
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: who has no pointer leaves with Escape
    <div
      role="presentation"
      class={`${styles.backdrop} ${place ?? ''}`}
      style={{ '--second-tap': `${SECOND_TAP_MS}ms` }}
      onClickCapture={event => void dropTap(event, openedAt + SECOND_TAP_MS)}
      onClick={onClick}
    >
      {children}
    </div>
  );
}
