import { effect } from '@preact/signals';
import { back, canGoBack, isFloating } from './navigator.ts';

/**
 * The host goes back in the web view's history while it can. One guard entry stands there as long as
 * "back" means something to the module; using it up is the gesture, after which it is set again.
 */
export function watchSystemBack(): () => void {
  let armed = history.state?.guard === true;
  let disarming = false;
  const arm = () => {
    if (canGoBack.value && !armed && !disarming) {
      history.pushState({ guard: true }, '');
      armed = true;
    }
  };
  const onPop = () => {
    const gesture = armed && !disarming;
    armed = history.state?.guard === true;
    disarming = false;
    if (gesture && !armed) back();
    arm();
  };
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && isFloating()) back();
  };
  addEventListener('popstate', onPop);
  addEventListener('keydown', onKey);
  const stop = effect(() => {
    if (canGoBack.value) arm();
    else if (armed && !disarming) {
      disarming = true;
      history.back();
    }
  });
  return () => {
    stop();
    removeEventListener('popstate', onPop);
    removeEventListener('keydown', onKey);
  };
}
