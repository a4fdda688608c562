import type { RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';

/** Pixels a millisecond from which a flick alone is enough. */
const FLICK = 0.5;

/**
 * Lets a panel follow a finger that pulls it down; calls `leave` when it was pulled far or fast enough. The panel
 * moves only when its content is scrolled to the top.
 */
export function useDragDown(panel: RefObject<HTMLElement | null>, leave: () => void) {
  const latest = useRef(leave);
  latest.current = leave;
  useEffect(() => {
    const element = panel.current;
    if (!element) return;
    let from: { x: number; y: number } | null = null;
    let pulled = 0;
    let speed = 0;
    let last = { y: 0, at: 0 };

    const place = (distance: number) => {
      pulled = distance;
      element.toggleAttribute('data-dragged', distance > 0);
      element.style.setProperty('--drag', `${distance}px`);
    };
    const onStart = ({ touches, target, timeStamp }: TouchEvent) => {
      const [touch] = touches;
      from =
        touch && touches.length === 1 && !isScrolled(target as Element, element)
          ? { x: touch.clientX, y: touch.clientY }
          : null;
      last = { y: touch?.clientY ?? 0, at: timeStamp };
    };
    const onMove = (event: TouchEvent) => {
      const [touch] = event.touches;
      if (!from || !touch) return;
      const down = touch.clientY - from.y;
      if (!pulled && down <= Math.abs(touch.clientX - from.x)) {
        if (down !== 0 || touch.clientX !== from.x) from = null;
        return;
      }
      if (event.cancelable) event.preventDefault();
      const { timeStamp: at } = event;
      speed = (touch.clientY - last.y) / Math.max(1, at - last.at);
      last = { y: touch.clientY, at };
      place(Math.max(0.1, down));
    };
    const onEnd = ({ type }: TouchEvent) => {
      const away = pulled > element.offsetHeight / 3 || (pulled > 24 && speed > FLICK);
      if (pulled && away && type === 'touchend') {
        element.removeAttribute('data-dragged');
        latest.current();
      } else if (pulled) place(0);
      from = null;
      pulled = 0;
    };
    element.addEventListener('touchstart', onStart, { passive: true });
    element.addEventListener('touchmove', onMove, { passive: false });
    element.addEventListener('touchend', onEnd);
    element.addEventListener('touchcancel', onEnd);
    return () => {
      element.removeEventListener('touchstart', onStart);
      element.removeEventListener('touchmove', onMove);
      element.removeEventListener('touchend', onEnd);
      element.removeEventListener('touchcancel', onEnd);
    };
  }, [panel]);
}

/** Whether something between the touched element and the panel is scrolled away from its top. */
function isScrolled(touched: Element, panel: Element): boolean {
  for (let at: Element | null = touched; at; at = at.parentElement) {
    if (at.scrollTop > 0) return true;
    if (at === panel) return false;
  }
  return false;
}
