import type { ComponentChildren } from 'preact';
import styles from './backdrop.module.css';

interface BackdropProps {
  /** Called for a tap beside the dialog or sheet. Keyboards leave with Escape, which means "back". */
  onTap?: (() => void) | undefined;
  /** Whether taps on the dialog itself count, too, except on its controls. */
  everywhere?: boolean;
  class?: string | undefined;
  children: ComponentChildren;
}

/** Dims the screen behind a dialog or sheet. */
export function Backdrop({ onTap, everywhere = false, class: place, children }: BackdropProps) {
  const onClick = ({ target, currentTarget }: MouseEvent) => {
    const beside = everywhere
      ? !(target as Element).closest('a, button, input')
      : target === currentTarget;
    if (beside) onTap?.();
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: who has no pointer leaves with Escape
    <div role="presentation" class={`${styles.backdrop} ${place ?? ''}`} onClick={onClick}>
      {children}
    </div>
  );
}
