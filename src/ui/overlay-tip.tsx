import { type Signal, signal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { isKeyboardOpen } from './keyboard.ts';
import styles from './overlay-tip.module.css';
import { placeTip } from './place-tip.ts';

const DELAY_MS = 1000;

/** Hiding one tip hides all. */
const dismissals = signal(0);
const dismissAllTips = () => {
  dismissals.value += 1;
};

interface OverlayTipProps {
  /** The tip is shown a second after it turns true, and hidden when it turns false. */
  visible: Signal<boolean>;
  tip: ComponentChildren;
  /** The field that the tip points to. */
  children: ComponentChildren;
}

/**
 * A speech bubble at a field. A touch anywhere hides it without telling its owner; it closes together
 * with the keyboard.
 */
export function OverlayTip({ visible, tip, children }: OverlayTipProps) {
  const target = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let offered = false;
    const show = () => {
      offered = true;
      setShown(true);
    };
    const stops = [
      visible.subscribe(wanted => {
        clearTimeout(timer);
        offered = false;
        if (wanted) timer = setTimeout(show, DELAY_MS);
        else dismissAllTips();
      }),
      dismissals.subscribe(() => setShown(false)),
      isKeyboardOpen.subscribe(open => {
        if (offered && !open) visible.value = false;
      }),
      () => clearTimeout(timer),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [visible]);

  return (
    <div ref={target}>
      {children}
      <div role="status">
        {shown && (
          <Bubble target={target} hide={() => setShown(false)}>
            {tip}
          </Bubble>
        )}
      </div>
    </div>
  );
}

interface BubbleProps {
  target: { current: HTMLElement | null };
  hide: () => void;
  children: ComponentChildren;
}

function Bubble({ target, hide, children }: BubbleProps) {
  const bubble = useRef<HTMLDivElement>(null);
  const [place, setPlace] = useState<ReturnType<typeof placeTip>>();

  useLayoutEffect(() => {
    const { left, top, height } = target.current!.getBoundingClientRect();
    const { offsetTop, offsetWidth, offsetHeight } = bubble.current!;
    const size = { width: offsetWidth, height: offsetHeight };
    const screen = {
      // it is first drawn just below the status bar
      top: offsetTop,
      width: innerWidth,
      height: window.visualViewport?.height ?? innerHeight,
    };
    setPlace(placeTip({ x: left, y: top + height / 2 }, size, screen));
  }, [target]);

  // A touch on the bubble itself ends with its click, so that it never reaches what lies below.
  useEffect(() => {
    const onTouch = ({ target: touched }: Event) => {
      if (!bubble.current?.contains(touched as Node)) hide();
    };
    document.addEventListener('pointerdown', onTouch, true);
    document.addEventListener('click', hide);
    return () => {
      document.removeEventListener('pointerdown', onTouch, true);
      document.removeEventListener('click', hide);
    };
  }, [hide]);

  return (
    <div
      ref={bubble}
      data-theme="white"
      class={`${styles.bubble} ${place?.below ? styles.below : ''}`}
      style={place && { top: `${place.top}px`, left: `${place.left}px` }}
    >
      <div class={styles.message}>{children}</div>
      <svg class={styles.arrow} viewBox="0 0 90 20" aria-hidden="true">
        <path d="M37 0a16 16 0 0 1 12.8 6.4c10.9 14.5 9.5 14.5 20.4 0A16 16 0 0 1 83 0z" />
      </svg>
    </div>
  );
}
