import { options } from 'preact';

/** A page that is out of sight gets no frames, but its work goes on. */
const HIDDEN_MS = 300;

/** Runs once the next frame is to be seen. */
export function afterPaint(run: () => void) {
  const timer = setTimeout(() => {
    cancelAnimationFrame(frame);
    run();
  }, HIDDEN_MS);
  const frame = requestAnimationFrame(() => {
    clearTimeout(timer);
    setTimeout(run);
  });
}

// Effects wait for the frame also on a slow phone, where it comes later than the library expects.
options.requestAnimationFrame = afterPaint;
