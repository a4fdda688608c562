const steps: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

/** For the element around radios: arrow keys choose, as in the browser's own groups. */
export const radioKeys = {
  role: 'radiogroup',
  onKeyDown(event: KeyboardEvent) {
    const step = steps[event.key];
    const group = event.currentTarget as HTMLElement;
    const radios = [...group.querySelectorAll<HTMLElement>('[role=radio]:not(:disabled)')];
    const place = radios.indexOf(event.target as HTMLElement);
    if (!step || place < 0) return;
    event.preventDefault();
    const next = radios[(place + step + radios.length) % radios.length]!;
    next.focus();
    if (next.getAttribute('aria-checked') !== 'true') next.click();
  },
} as const;
