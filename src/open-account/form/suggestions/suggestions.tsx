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
  /** Keeps the list closed when the focus comes back to a picked text. */
  const isPicked = useRef(false);

  const left = ({ relatedTarget }: FocusEvent) => {
    const next = relatedTarget as Node | null;
    if (next && (next === input.current || rows.current?.contains(next))) return;
    clear();
  };

  // a layout effect, so that nobody types before it
  useLayoutEffect(() => {
    const element = input.current;
    if (!element) return;
    const ask = ({ type }: Event) => {
      if (type === 'input') isPicked.current = false;
      if (!element.readOnly && !isPicked.current) follow(element.value);
    };
    element.addEventListener('input', ask);
    element.addEventListener('focus', ask);
    element.addEventListener('blur', left);
    return () => {
      element.removeEventListener('input', ask);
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
          onClick={({ detail }) => {
            clear();
            // ends the word that an input method composes, which would overwrite the suggestion
            input.current?.blur();
            pick(suggestion);
            // clicks of keyboards and screen readers have no detail: they go on from the input
            if (detail) return;
            isPicked.current = true;
            input.current?.focus();
          }}
        >
          {suggestion.text}
        </button>
      ))}
    </div>
  );
}
