import { signal } from '@preact/signals';
import type { HostCall } from '../../src/platform/simulated-host.ts';
import { AnswerEditor, editAnswer } from './answer-editor.tsx';
import { calls } from './phone.tsx';
import { plain } from './plain.ts';

/** Calls that the host only writes down. There are more of them than of all others. */
const reports = ['loganWrite', 'trackCommonEvent', 'reportNetworkEvent', 'postException'];
const isReport = ({ method }: HostCall) => reports.includes(method);
const onlyReports = signal(false);

/** Every call of the module, the newest first. */
export function Calls() {
  const all = calls.value.map((call, index) => ({ call, index }));
  const shown = all.filter(({ call }) => isReport(call) === onlyReports.value).reverse();
  const count = calls.value.filter(isReport).length;
  const Tab = ({ to, text }: { to: boolean; text: string }) => (
    <button
      type="button"
      aria-pressed={onlyReports.value === to}
      onClick={() => {
        onlyReports.value = to;
      }}
    >
      {text}
    </button>
  );
  return (
    <section>
      <h2>What the module asks of the host</h2>
      <div class="choices">
        <Tab to={false} text={`Calls ${calls.value.length - count}`} />
        <Tab to={true} text={`Logs and reports ${count}`} />
        <AnswerEditor />
      </div>
      <ol class="calls">
        {shown.map(({ call, index }) => (
          <Call key={index} call={call} />
        ))}
      </ol>
    </section>
  );
}

const line = (value: unknown) => JSON.stringify(plain(value)) ?? '';
const block = (value: unknown) =>
  (JSON.stringify(plain(value), null, 2) ?? '').replaceAll('\\n', '\n').replaceAll('\\"', '"');

function Call({ call: { method, args, answer } }: { call: HostCall }) {
  // an error of the phone's page is no Error of this one
  const isRefused = Object.prototype.toString.call(answer) === '[object Error]';
  const text = isRefused ? (answer as Error).message : line(answer);
  return (
    <li>
      <details>
        <summary>
          <b>{method}</b> {args != null && <code>{line(args)}</code>}
          {answer !== null && (
            <output class={isRefused ? 'refused' : undefined}>{text || 'no answer yet'}</output>
          )}
        </summary>
        <h3>Arguments</h3>
        <pre>{block(args)}</pre>
        <h3>Answer</h3>
        <pre>{isRefused ? text : block(answer)}</pre>
        <button type="button" onClick={() => editAnswer(method)}>
          Answer differently
        </button>
      </details>
    </li>
  );
}
