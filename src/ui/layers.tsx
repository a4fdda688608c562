import { createContext } from 'preact';
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { dropTap, SECOND_TAP_MS } from './backdrop.tsx';
import styles from './layers.module.css';
import { type Entry, entries, guardBack, themeOfEntry } from './navigator.ts';
import { message } from './toast.ts';
import { ToastView } from './toast-view.tsx';

const EntryContext = createContext<Entry | null>(null);

/** How long the animation of a removed entry takes. */
const LEAVING_MS = 250;

let tappedAt = Number.NEGATIVE_INFINITY;
/** A tap before this time was the second of two quick taps on the dialog or sheet that closed last. */
let shieldedUntil = 0;

/** Drops second taps that a busy phone reports so late that the shield over the page has gone. */
function onTap(event: MouseEvent) {
  if (!dropTap(event, shieldedUntil)) tappedAt = event.timeStamp;
}

/**
 * Draws the navigator's entries. Covered ones keep their state and can't be reached; removed ones leave the way
 * they came.
 */
export function Layers() {
  const all = entries.value;
  const leaving = useLeaving(all);
  const top = all.at(-1);
  const topScreen = all.reduce((last, entry, index) => (entry.kind === 'screen' ? index : last), 0);
  const blocked = message.value?.seconds != null;
  return (
    <>
      {[...all, ...leaving].map((entry, index) => (
        <Layer
          key={entry.id}
          entry={entry}
          reachable={index === all.length - 1 && !blocked}
          covered={index < topScreen}
          leaving={index >= all.length}
        />
      ))}
      {/* a dialog or sheet that has opened since ignores a second tap by itself, and its list can be scrolled */}
      {leaving.some(
        ({ kind, id }) => kind === 'float' && (top?.kind !== 'float' || top.id < id),
      ) && <div class={styles.shield} />}
      <ToastView theme={top && themeOfEntry(top)} />
    </>
  );
}

/**
 * Removed entries that are still drawn: until their animation has ended, and until the second of two quick taps can no
 * longer come. None when the whole list was replaced.
 */
function useLeaving(all: readonly Entry[]): readonly Entry[] {
  const before = useRef(all);
  const leaving = useRef<readonly Entry[]>([]);
  const [, drawAgain] = useState(0);
  if (before.current !== all) {
    const gone = before.current.filter(entry => !all.includes(entry));
    leaving.current = all[0] === before.current[0] ? [...leaving.current, ...gone] : [];
    before.current = all;
  }
  const going = leaving.current;
  useEffect(() => {
    if (!going.length) return;
    const now = performance.now();
    const end = Math.max(now + LEAVING_MS, tappedAt + SECOND_TAP_MS);
    if (going.some(({ kind }) => kind === 'float')) shieldedUntil = tappedAt + SECOND_TAP_MS;
    const timer = setTimeout(() => {
      leaving.current = leaving.current.filter(entry => !going.includes(entry));
      drawAgain(count => count + 1);
    }, end - now);
    return () => clearTimeout(timer);
  }, [going]);
  return going;
}

function Layer({
  entry,
  reachable,
  covered,
  leaving,
}: {
  entry: Entry;
  reachable: boolean;
  covered: boolean;
  leaving: boolean;
}) {
  const element = useRef<HTMLDivElement>(null);
  const hidden = useLater(covered, 250);
  useFocus(element, reachable);
  return (
    <div
      ref={element}
      class={[
        styles.layer,
        entry.kind === 'screen' && styles.screen,
        hidden && styles.covered,
        entry.transition !== 'none' && styles[entry.transition],
      ]
        .filter(Boolean)
        .join(' ')}
      data-theme={themeOfEntry(entry)}
      data-leaving={leaving || undefined}
      aria-hidden={leaving || undefined}
      inert={!reachable}
      tabIndex={-1}
      onClickCapture={onTap}
    >
      <EntryContext.Provider value={entry}>{entry.draw()}</EntryContext.Provider>
    </div>
  );
}

/** Turns true `ms` after `value`: a covered screen stays visible until the one above has arrived. */
function useLater(value: boolean, ms: number): boolean {
  const [later, setLater] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setLater(value), value ? ms : 0);
    return () => clearTimeout(timer);
  }, [value, ms]);
  return value && later;
}

/** Takes the focus when the layer comes to the top and gives it back to where it was in that layer. */
export function useFocus(element: { current: HTMLElement | null }, reachable: boolean) {
  const last = useRef<Element | null>(null);
  useLayoutEffect(() => {
    const layer = element.current;
    if (!reachable || !layer) return;
    // Before the first touch nothing has lost the focus, and asking for it would cost a layout.
    const isUsed = navigator.userActivation?.hasBeenActive ?? true;
    if (isUsed && !layer.contains(document.activeElement)) {
      const target = last.current?.isConnected ? last.current : layer;
      (target as HTMLElement).focus({ preventScroll: true });
    }
    const remember = (event: FocusEvent) => {
      if (event.target !== layer) last.current = event.target as Element;
    };
    // After the keyboard was closed, the end of a sheet must not open it again.
    const forget = (event: FocusEvent) => {
      if (!event.relatedTarget) last.current = null;
    };
    layer.addEventListener('focusin', remember);
    layer.addEventListener('focusout', forget);
    return () => {
      layer.removeEventListener('focusin', remember);
      layer.removeEventListener('focusout', forget);
    };
  }, [reachable]);
}

/** The navigator's entry that the component is drawn in. */
export const useEntry = () => useContext(EntryContext);

/** Lets the screen take "back" for itself. */
export function useBackGuard(guard: () => void) {
  const entry = useEntry();
  useLayoutEffect(() => (entry ? guardBack(entry.id, guard) : undefined), [entry, guard]);
}
