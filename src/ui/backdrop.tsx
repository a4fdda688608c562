import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import styles from './backdrop.module.css';

/**
 * A tap so soon after the screen has changed is the second of two quick taps, meant for what was there before.
 * What counts is when the finger tapped: a busy phone reports it later.
 */
export const SECOND_TAP_MS = 400;

interface BackdropProps {
  /** A tap beside what floats; the keyboard's way out is Escape, which means "back". */
  onTap?: (() => void) | undefined;
  /** Whether a tap on what floats counts as well, unless a control takes it. */
  everywhere?: boolean;
  class?: string | undefined;
  children: ComponentChildren;
}

/** Dims the screen behind what floats over it. Until a second tap is over, no tap counts in it. */
export function Backdrop({ onTap, everywhere = false, class: place, children }: BackdropProps) {
  const openedAt = useRef(performance.now()).current;
  const dropSecondTap = (event: MouseEvent) => {
    // a click from the keyboard has no detail
    if (!event.detail || event.timeStamp - openedAt > SECOND_TAP_MS) return;
    event.stopImmediatePropagation();
    event.preventDefault();
  };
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
      onClickCapture={dropSecondTap}
      onClick={onClick}
    >
      {children}
    </div>
  );
}
