import { options } from 'preact';

/** Hidden pages get no frames: there `run` is called after this time. */
const HIDDEN_MS = 300;

/** Calls `run` after the next frame has been painted. */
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

// Preact itself waits 35 ms at most: on a slow phone its effects would delay the frame.
options.requestAnimationFrame = afterPaint;
