import type { RefObject } from 'preact';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import type { Suggestion } from '../../service/address-finder.ts';
import text from '../text.module.css';
import styles from './suggestions.module.css';
import { type SuggestionType, useSuggestions } from './use-suggestions.ts';

interface SuggestionsProps {
  type: SuggestionType;
  /** The input to complete. */
  input: RefObject<HTMLTextAreaElement | null>;
  pick(suggestion: Suggestion): void;
}

/**
 * The completions below an input, shown while it has the focus. E-mail addresses push the page down,
 * places lie over it.
 */
export function Suggestions({ type, input, pick }: SuggestionsProps) {
  const { list, follow, clear } = useSuggestions(type);
  const rows = useRef<HTMLDivElement>(null);
  const floats = type !== 'email';

  const left = ({ relatedTarget }: FocusEvent) => {
    const next = relatedTarget as Node | null;
    if (next && (next === input.current || rows.current?.contains(next))) return;
    clear();
  };

  // a layout effect, so that nobody types before it
  useLayoutEffect(() => {
    const element = input.current;
    if (!element) return;
    // text that an input method still composes doesn't count
    const ask = (event: Event) => {
      if (!element.readOnly && !(event as InputEvent).isComposing) follow(element.value);
    };
    element.addEventListener('input', ask);
    element.addEventListener('compositionend', ask);
    element.addEventListener('focus', ask);
    element.addEventListener('blur', left);
    return () => {
      element.removeEventListener('input', ask);
      element.removeEventListener('compositionend', ask);
      element.removeEventListener('focus', ask);
      element.removeEventListener('blur', left);
    };
  }, [input]);

  const count = useRef(0);
  useEffect(() => {
    if (list.length > count.current)
      rows.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
    count.current = list.length;
  }, [list]);

  if (!list.length) return null;
  return (
    <div
      ref={rows}
      data-keeps-focus
      class={`${styles.list} ${floats ? styles.floating : ''}`}
      onFocusOut={left}
    >
      {list.map(suggestion => (
        <button
          key={suggestion.value}
          type="button"
          class={text.value}
          onClick={() => {
            clear();
            pick(suggestion);
          }}
        >
          {suggestion.text}
        </button>
      ))}
    </div>
  );
}
