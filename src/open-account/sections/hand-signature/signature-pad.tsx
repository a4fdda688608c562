import { batch, effect } from '@preact/signals';
import { useEffect, useRef, useState } from 'preact/hooks';
import { t } from '../../../strings/text.ts';
import { isFilledIn } from '../../../ui/screens.ts';
import { createPen } from './pen.ts';
import { fitted, type Point, paint, type Signature } from './signature.ts';
import styles from './signature-sheet.module.css';

/** A canvas that a finger signs on. */
export function SignaturePad({ signature }: { signature: Signature }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [{ down, move, up, cancel }] = useState(() => createPen(signature));
  useEffect(() => show(signature, canvas.current!), [signature]);
  return (
    <canvas
      ref={canvas}
      class={styles.canvas}
      role="img"
      aria-label={t('oaHandSigTips')}
      // otherwise a quick last stroke counts as a fling, which swallows the next tap
      onTouchStart={event => event.preventDefault()}
      onPointerDown={event => {
        isFilledIn.value = true;
        event.currentTarget.setPointerCapture(event.pointerId);
        down(event);
      }}
      onPointerMove={event => {
        // all events that a busy phone has gathered since the last frame
        const gathered = event.getCoalescedEvents?.() ?? [];
        for (const each of gathered.length ? gathered : [event]) move(each);
      }}
      onPointerUp={up}
      onPointerCancel={cancel}
    />
  );
}

/** Keeps the canvas as large as its element and draws each new point. Returns the clean-up. */
function show({ points, size }: Signature, canvas: HTMLCanvasElement) {
  const context = canvas.getContext('2d')!;
  let shownSize: object | undefined;
  let shown: readonly Point[] = [];

  const stopDrawing = effect(() => {
    const { width, height } = size.value;
    const isLonger = shown.length > 0 && points.value[shown.length - 1] === shown.at(-1);
    if (shownSize !== size.value || !isLonger) {
      // a new size also clears a canvas
      canvas.width = Math.round(width * devicePixelRatio);
      canvas.height = Math.round(height * devicePixelRatio);
      context.scale(devicePixelRatio, devicePixelRatio);
      shown = [];
    }
    paint(context, points.value, shown.length - 1);
    shownSize = size.value;
    shown = points.value;
  });
  const observer = new ResizeObserver(([place]) => {
    const { width, height } = place!.contentRect;
    if (!width || !height) return;
    batch(() => {
      size.value = { width, height };
      points.value = fitted(points.peek(), size.peek());
    });
  });
  observer.observe(canvas);
  return () => {
    observer.disconnect();
    stopDrawing();
  };
}
