import { signal } from '@preact/signals';

/** In pixels: only a keyboard makes the page lower by more. */
const LEAST_HEIGHT = 120;

export const isKeyboardOpen = signal(false);

/**
 * Follows the keyboard. Some devices make the page smaller for it, on others it lies over the page: there
 * `--keyboard` tells its height to everything that has to stay above it.
 */
export function watchKeyboard(): () => void {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let width = 0;
  let tallest = 0;
  let told = 0;
  const measure = () => {
    if (viewport.scale > 1.01) return;
    if (innerWidth !== width) tallest = 0;
    width = innerWidth;
    tallest = Math.max(tallest, viewport.height);
    isKeyboardOpen.value = tallest - viewport.height > LEAST_HEIGHT;
    const covered = Math.max(0, Math.round(innerHeight - viewport.height - viewport.offsetTop));
    // setting it restyles the whole page, even to the same value
    if (covered === told) return;
    told = covered;
    document.documentElement.style.setProperty('--keyboard', `${covered}px`);
  };
  // In a page that became smaller, what is typed into may be out of sight.
  const resized = () => {
    measure();
    if (isKeyboardOpen.peek()) document.activeElement?.scrollIntoView({ block: 'nearest' });
  };
  measure();
  viewport.addEventListener('resize', resized);
  viewport.addEventListener('scroll', measure);
  return () => {
    viewport.removeEventListener('resize', resized);
    viewport.removeEventListener('scroll', measure);
  };
}
