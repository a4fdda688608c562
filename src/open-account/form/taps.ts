/** Whether the tap began on a text that can be edited. */
let beganOnText = false;

/**
 * For elements that hold fields and buttons. When a field loses the focus, its message may appear or
 * vanish, which moves the page under the finger. A tapped text takes the focus before that can happen. A tap on
 * anything else leaves the focus where it is until the tap is complete, and then closes the keyboard.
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
