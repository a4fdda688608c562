import { effect } from '@preact/signals';
import { isRootPage } from '../platform/corvan-trade-plugin.ts';
import { back, canGoBack, entries, isFloating } from './navigator.ts';

/** How many quick gestures the module catches while a slow phone is still busy with the first. */
const RUNGS = 5;

/**
 * The host goes back in the web view's history while it can, so the page stands on a ladder of entries as
 * long as "back" means something to the module: a gesture is one rung down, and the page climbs up again.
 * The rungs are made once: browsers pass over all entries of a page that makes one without being touched
 * since the last gesture. WebKit passes for ever over those that were made before the first touch: with it
 * the ladder gets new rungs on top.
 */
export function watchSystemBack(): () => void {
  let rung: number = history.state?.rung ?? 0;
  let top = rung;
  let target: number | null = null;

  const climb = () => {
    if (target !== null) return;
    const wanted = canGoBack.value ? top : 0;
    if (canGoBack.value && !top) {
      top = rung + RUNGS;
      while (rung < top) history.pushState({ rung: ++rung }, '');
    } else if (rung !== wanted) {
      target = wanted;
      history.go(wanted - rung);
    }
  };
  const onFirstTouch = () => {
    // after a reload the new ones may be there already
    if (top > RUNGS) return;
    top = 0;
    climb();
  };
  const onPop = () => {
    const before = rung;
    rung = history.state?.rung ?? 0;
    const isGesture = rung < before && rung !== target;
    target = null;
    if (isGesture) back();
    climb();
  };
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && isFloating()) back();
  };
  addEventListener('popstate', onPop);
  addEventListener('keydown', onKey);
  addEventListener('click', onFirstTouch, { capture: true, once: true });
  const stops = [
    effect(climb),
    // an iOS host asks who owns the gesture: it hears of every change
    effect(() => {
      if (entries.value.length) isRootPage(canGoBack.value).catch(() => {});
    }),
  ];
  return () => {
    for (const stop of stops) stop();
    removeEventListener('popstate', onPop);
    removeEventListener('keydown', onKey);
    removeEventListener('click', onFirstTouch, true);
  };
}
