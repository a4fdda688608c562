import { useEffect, useState } from 'preact/hooks';
import type { HostCall } from '../../src/platform/simulated-host.ts';
import type { PreviewHost } from '../host/start.ts';

const phone = () =>
  document.querySelector<HTMLIFrameElement>('#phone')?.contentWindow?.previewHost as
    | PreviewHost
    | undefined;

/** Every call of the module with the host's answer, and what the host shall answer next time. */
export function Calls() {
  const [calls, setCalls] = useState<HostCall[]>([]);
  useEffect(() => {
    let listening: PreviewHost | undefined;
    const timer = setInterval(() => {
      const host = phone();
      if (!host || host === listening) return;
      listening = host;
      setCalls([...host.calls]);
      host.listen(() => setCalls([...host.calls]));
    }, 100);
    return () => clearInterval(timer);
  }, []);
  const methods = [...new Set(calls.map(call => call.method))].sort();
  return (
    <>
      <Answer methods={methods} />
      <ol class="calls">
        {[...calls].reverse().map((call, index) => (
          <li key={calls.length - index}>
            <b>{call.method}</b> <code>{shown(call.args)}</code>
            {call.answer !== undefined && <output>{shown(call.answer)}</output>}
          </li>
        ))}
      </ol>
    </>
  );
}

const shown = (value: unknown): string => {
  if (value instanceof Uint8Array) return `${value.length} bytes`;
  if (value instanceof Error) return `refused: ${value.message}`;
  const text = JSON.stringify(value, (_, item) =>
    item instanceof Uint8Array ? `${item.length} bytes` : item,
  );
  return text === 'null' ? '' : (text ?? '');
};

function Answer({ methods }: { methods: string[] }) {
  const [method, setMethod] = useState('');
  const [value, setValue] = useState('');
  const change = (answer: Parameters<PreviewHost['change']>[1]) => phone()?.change(method, answer);
  return (
    <fieldset>
      <legend>Change an answer</legend>
      <input
        list="methods"
        aria-label="Method"
        placeholder="method"
        value={method}
        onInput={event => setMethod(event.currentTarget.value)}
      />
      <datalist id="methods">
        {methods.map(name => (
          <option key={name} value={name} />
        ))}
      </datalist>
      <input
        aria-label="Answer as JSON"
        placeholder="answer as JSON"
        value={value}
        onInput={event => setValue(event.currentTarget.value)}
      />
      <button type="button" onClick={() => change(JSON.parse(value || 'null'))}>
        Answer this
      </button>
      <button type="button" onClick={() => change(new Error('refused by the preview'))}>
        Refuse
      </button>
      <button type="button" onClick={() => change('silence')}>
        Stay silent
      </button>
      <button type="button" onClick={() => change(undefined)}>
        As usual
      </button>
    </fieldset>
  );
}
