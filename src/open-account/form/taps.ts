/** Whether the tap began on a text that can be edited. */
let beganOnText = false;

/**
 * For elements that hold fields and buttons. A field that loses the focus may show a message or lose it,
 * which moves the tapped element away from the finger. A text takes the focus as soon as it is touched, so
 * it has it even then. For everything else the focus stays until the tap is complete; then the keyboard is
 * closed, before anything acts on the tap.
 */
export const taps = {
  onMouseDown(event: MouseEvent) {
    beganOnText = isText(event.target);
    if (!beganOnText) event.preventDefault();
  },
  onClickCapture(event: MouseEvent) {
    const target = event.target as Element;
    // a label's click is followed by one on its text
    if (beganOnText || isText(target) || target.closest('label, [data-keeps-focus]')) return;
    const focused = document.activeElement;
    if (isText(focused)) focused.blur();
  },
};

const isText = (target: unknown): target is HTMLElement =>
  target instanceof Element && target.matches('input, textarea:not([readonly])');
