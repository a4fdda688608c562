import { createContext } from 'preact';
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import styles from './layers.module.css';
import { type Entry, entries, guardBack } from './navigator.ts';
import { ignoreSecondTap, useSettling } from './settling.ts';
import { message } from './toast.ts';
import { ToastView } from './toast-view.tsx';

const EntryContext = createContext<Entry | null>(null);

/** How long a removed entry is still drawn, for its animation. */
const LEAVING_MS = 250;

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
      <ToastView theme={top?.theme} />
    </>
  );
}

/** Removed entries during their animation; none when the whole list was replaced. */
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
    const timer = setTimeout(() => {
      leaving.current = leaving.current.filter(entry => !going.includes(entry));
      drawAgain(count => count + 1);
    }, LEAVING_MS);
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
  // the first screen replaces nothing, so it takes taps at once
  useSettling(element, reachable && entry, entries.peek()[0]);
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
      data-theme={entry.theme}
      data-leaving={leaving || undefined}
      aria-hidden={leaving || undefined}
      inert={!reachable}
      tabIndex={-1}
      onMouseDownCapture={ignoreSecondTap}
      onClickCapture={ignoreSecondTap}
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
