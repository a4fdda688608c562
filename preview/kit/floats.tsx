/*
 * Offers a button for each kind of dialog, sheet and toast, and writes below them what the last
 * one to finish gave back. A press calls the entry in floats, waits for its promise and stores the
 * result as text. The entries share nothing, so one more needs only a name and a function.
 */
import { useState } from 'preact/hooks';
import { Button } from '../../src/ui/button.tsx';
import {
  showBaseDialog,
  showBaseExplainDialog,
  showMessageDialog,
  showQuestionDialog,
} from '../../src/ui/dialog.tsx';
import { openSheet } from '../../src/ui/sheet.tsx';
import { showCountdown, showToast } from '../../src/ui/toast.ts';
import { Section } from './section.tsx';

const html = 'Read the <a href="https://example.com/rules">rules</a>, <b>then</b> go on.';
/**
 * 32 characters taken 30 times make 960, and the sheet repeats that three times, 2880 in all, to
 * have more text than a phone shows at once.
 */
const long = 'What you tell us stays with us. '.repeat(30);

/**
 * The key is the button's label, its Preact key and the start of the answer line, so it must be
 * unique.
 */
const floats: Record<string, () => Promise<unknown> | undefined> = {
  Message: () => showMessageDialog(html, { title: 'You have a new badge' }),
  Question: () =>
    showQuestionDialog('Use 300 coins for this gift?', { content: html, negativeText: 'Cancel' }),
  'Two buttons': () =>
    showBaseDialog({
      title: 'Leave without saving?',
      content: 'What you typed on this page is lost.',
      outsideDismiss: true,
    }),
  'Must answer': () => showBaseDialog({ title: 'Long text', content: long }),
  Explanation: () =>
    showBaseExplainDialog({ title: 'Tax number', content: 'It stands on your tax return.' }),
  Sheet: () =>
    openSheet<string>(
      close => (
        <div style={{ padding: '0 20px 20px' }}>
          <p style={{ lineHeight: 1.5, marginBottom: '20px' }}>{long.repeat(3)}</p>
          <Button onTap={() => close('done')}>Done</Button>
        </div>
      ),
      { title: 'Choose one', handle: true },
    ),
  'Short sheet': () =>
    openSheet<string>(
      close => (
        <div style={{ padding: '20px' }}>
          <Button onTap={() => close('done')}>Done</Button>
        </div>
      ),
      { label: 'One button', handle: true },
    ),
  // void drops whatever the toast function returns, so the answer line reads "Toast: undefined"
  // straight away.
  Toast: () => void showToast('Please fill in your name first'),
  'Turned toast': () => void showToast('Please sign first', { turned: true }),
  'Count-down': () => void showCountdown('Reading your document', 5),
};

export function Floats() {
  // Changes only once the float's promise resolves; until then the earlier answer stays. An answer
  // of "done" from the sheet would read "Sheet: done".
  const [answer, setAnswer] = useState('none yet');
  return (
    <Section title="What floats">
      {Object.entries(floats).map(([name, show]) => (
        <Button key={name} kind="outline" onTap={async () => setAnswer(`${name}: ${await show()}`)}>
          {name}
        </Button>
      ))}
      <output aria-label="Answer">{answer}</output>
    </Section>
  );
}
