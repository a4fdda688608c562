import { signal } from '@preact/signals';
import type { HostValue } from '../../src/platform/codec.ts';
import type { Change } from '../host/changes.ts';
import { calls, change, changes, methods } from './phone.tsx';
import { parsed, plain } from './plain.ts';

const edited = signal({ method: '', text: '' });

/** What the host answered last. */
const lastAnswer = (method: string) =>
  calls.value.filter(call => call.method === method && call.answer !== undefined).at(-1)?.answer;

/** Begins with what the host answers now. */
export function editAnswer(method: string) {
  const change = changes.value[method];
  const answer = typeof change === 'object' ? change.value : lastAnswer(method);
  edited.value = { method, text: JSON.stringify(plain(answer), null, 2) ?? '' };
  document.getElementById('answer')?.focus();
}

/** Lets the host answer otherwise, refuse or stay silent, from now on and in the next openings, too. */
export function AnswerEditor() {
  const { method, text } = edited.value;
  const value = parsed(text);
  const choose = (to: Change) => {
    change(method, to);
    edited.value = { method: '', text: '' };
  };
  const answer = () => {
    // some answers are texts that hold JSON
    const isText = typeof lastAnswer(method) === 'string' && typeof value === 'object' && value;
    choose({ value: isText ? JSON.stringify(value) : (value as HostValue) });
  };
  return (
    <>
      <select
        aria-label="Call"
        value={method}
        onChange={event => editAnswer(event.currentTarget.value)}
      >
        <option value="">Change an answer …</option>
        {methods.value.map(name => (
          <option key={name}>{name}</option>
        ))}
      </select>
      {method && (
        <div class="editor">
          <textarea
            id="answer"
            aria-label="Answer as JSON"
            rows={Math.min(12, text.split('\n').length + 1)}
            value={text}
            onInput={event => {
              edited.value = { method, text: event.currentTarget.value };
            }}
          />
          <div class="choices">
            <button type="button" disabled={value === undefined} onClick={answer}>
              {value === undefined ? 'This is no JSON yet' : 'Answer this'}
            </button>
            <button type="button" onClick={() => choose('refused')}>
              Refuse
            </button>
            <button type="button" onClick={() => choose('silent')}>
              Stay silent
            </button>
          </div>
        </div>
      )}
      {Object.entries(changes.value).map(([name, to]) => (
        <p key={name} class="change">
          <b>{name}</b> <code>{typeof to === 'object' ? JSON.stringify(plain(to.value)) : to}</code>
          <button type="button" onClick={() => change(name)}>
            As usual
          </button>
        </p>
      ))}
    </>
  );
}
