import { useLayoutEffect, useRef } from 'preact/hooks';

// typed on full-width keyboards; servers don't accept them
const FULL_WIDTH = /[０-９ａ-ｚＡ-Ｚ．！＃￥％＆＋。]/g;
const withoutFullWidth = (text: string) => text.replace(FULL_WIDTH, '');

/** Joins the lines of a pasted text. */
export const inOneLine = (text: string) => text.replace(/\s*\n\s*/g, ' ');
export const upperCase = (text: string) => text.toUpperCase();
/** For Hong Kong's identity numbers: Chinese keyboards type full-width parentheses. */
export const plainParentheses = (text: string) => text.replace('（', '(').replace('）', ')');
export const lettersOnly = (text: string) => text.replace(/[^a-zA-Z]/g, '');
export const digitsOnly = (text: string) => text.replace(/\D/g, '');

interface Typing {
  /** The text to show. Waits while an input method composes. */
  text: string;
  formatters?: readonly ((text: string) => string)[] | undefined;
  maxLength?: number | undefined;
  typed(text: string): void;
}

/**
 * Handlers for an input whose text is filtered. While an input method composes, the filters change only the
 * reported text: changing the input would destroy the word.
 */
export function useTyping<E extends HTMLInputElement | HTMLTextAreaElement>({
  text,
  formatters = [],
  maxLength,
  typed,
}: Typing) {
  const input = useRef<E>(null);
  const composing = useRef(false);

  const clean = (raw: string) => {
    const text = formatters.reduce((text, format) => format(text), withoutFullWidth(raw));
    // `maxLength` counts characters, not UTF-16 units
    return maxLength && text.length > maxLength ? [...text].slice(0, maxLength).join('') : text;
  };
  const write = (text: string) => {
    const element = input.current;
    if (!element || composing.current || element.value === text) return;
    const caret = clean(element.value.slice(0, element.selectionStart ?? 0)).length;
    element.value = text;
    if (element === document.activeElement) element.setSelectionRange(caret, caret);
  };
  const read = () => {
    const text = clean(input.current?.value ?? '');
    write(text);
    typed(text);
  };
  useLayoutEffect(() => write(text), [text]);

  return {
    ref: input,
    onInput: read,
    onCompositionStart() {
      composing.current = true;
    },
    onCompositionEnd() {
      composing.current = false;
      read();
    },
  };
}
