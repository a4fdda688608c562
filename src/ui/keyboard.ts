/**
 * Where the keyboard lies over the page instead of making it smaller, `--keyboard` tells its height to
 * everything that has to stay above it.
 */
export function watchKeyboard(): () => void {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  const measure = () => {
    const zoomed = viewport.scale > 1.01;
    const hidden = zoomed ? 0 : innerHeight - viewport.height - viewport.offsetTop;
    document.documentElement.style.setProperty(
      '--keyboard',
      `${Math.max(0, Math.round(hidden))}px`,
    );
  };
  viewport.addEventListener('resize', measure);
  viewport.addEventListener('scroll', measure);
  return () => {
    viewport.removeEventListener('resize', measure);
    viewport.removeEventListener('scroll', measure);
  };
}
