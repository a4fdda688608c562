/**
 * For elements that hold fields and buttons. A field that loses the focus may show a message, which
 * pushes the tapped element away from the finger. So the focus stays until the tap is complete; then the
 * keyboard is closed, before anything acts on the tap.
 */
export const taps = {
  onMouseDown(event: MouseEvent) {
    if (!isTextInput(event.target)) event.preventDefault();
  },
  onClickCapture(event: MouseEvent) {
    const target = event.target as Element;
    if (!isTextInput(target) && !target.closest('[data-keeps-focus]')) closeKeyboard();
  },
};

const isTextInput = (target: unknown) =>
  target instanceof Element && target.closest('input, textarea, label') !== null;

function closeKeyboard() {
  const focused = document.activeElement;
  if (isTextInput(focused)) (focused as HTMLElement).blur();
}
