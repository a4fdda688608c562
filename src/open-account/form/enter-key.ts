/** Whatever can be answered, in the order of the page. */
const questionsOf = (form: HTMLElement) => [
  ...form.querySelectorAll<HTMLElement>(
    'textarea:not([readonly]), input, [aria-haspopup], [aria-checked], [aria-pressed]',
  ),
];

const isTyped = (question: unknown) =>
  question instanceof HTMLTextAreaElement || question instanceof HTMLInputElement;

/** In a text of several lines the key begins a new one. */
const leadsOn = (question: unknown) => isTyped(question) && question.enterKeyHint !== 'enter';

/**
 * For the element around a form. The keyboard's Enter key leads to the next question where that is typed,
 * too; otherwise it closes the keyboard, so that the question can be seen.
 */
export const enterKey = {
  onKeyDown(event: KeyboardEvent) {
    const text = event.target as HTMLElement;
    if (event.key !== 'Enter' || event.isComposing || !leadsOn(text)) return;
    event.preventDefault();
    const questions = questionsOf(event.currentTarget as HTMLElement);
    const next = questions[questions.indexOf(text) + 1];
    if (isTyped(next)) next.focus();
    else text.blur();
  },
};

/** Tells the keyboard what to write on the key. */
export function nameEnterKeys(form: HTMLElement) {
  const questions = questionsOf(form);
  for (const [place, question] of questions.entries()) {
    if (leadsOn(question)) question.enterKeyHint = isTyped(questions[place + 1]) ? 'next' : 'done';
  }
}
