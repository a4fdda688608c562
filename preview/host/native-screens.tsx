import { type ComponentChildren, render } from 'preact';
import type { HostValue } from '../../src/platform/codec.ts';
import look from './native-screens.css?inline';

// the module's own page knows nothing of this file and so links no styles for it
document.head.append(Object.assign(document.createElement('style'), { textContent: look }));

type Leave<T> = (answer: T) => void;

/** Covers the web view, as a host's own screen does, until it is left with an answer. */
function show<T>(title: string, draw: (leave: Leave<T>) => ComponentChildren): Promise<T> {
  return new Promise(resolve => {
    const element = document.createElement('section');
    element.className = 'native';
    element.setAttribute('aria-label', title);
    element.setAttribute('role', 'dialog');
    document.body.append(element);
    const leave: Leave<T> = answer => {
      render(null, element);
      element.remove();
      resolve(answer);
    };
    render(
      <>
        <h2>{title}</h2>
        {draw(leave)}
      </>,
      element,
    );
  });
}

const Answer = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <button type="button" onClick={onClick}>
    {text}
  </button>
);

export const notice = (title: string) =>
  show<null>(title, leave => <Answer text="Back" onClick={() => leave(null)} />);

export const web = (url?: string, html?: string) =>
  show<string | null>('Web page', leave => (
    <>
      <div>{url}</div>
      <iframe title="Content" sandbox="" src={html ? undefined : url} srcdoc={html} />
      <Answer text="Back" onClick={() => leave(null)} />
      <Answer text="Quit" onClick={() => leave('quitWebView')} />
    </>
  ));

interface NativeRoute {
  name: string;
  params: Record<string, string> | null;
}

/** The host's own screens that the module opens by name. */
export function page({ name, params }: NativeRoute): Promise<HostValue> {
  switch (name) {
    case 'WebViewPage':
      return web(params?.url, params?.htmlText);
    case 'MyInfoPage':
      return show<HostValue>('MyInfo', leave => (
        <>
          <Answer
            text="Agree"
            onClick={() =>
              leave({
                code: 'preview-code',
                code_challenge: 'preview-challenge',
                redirect_url: 'https://example.com/callback',
              })
            }
          />
          <Answer text="Back" onClick={() => leave(null)} />
        </>
      ));
    case 'faceVerify':
      return show<HostValue>('Face verification', leave => (
        <>
          <Answer text="Complete" onClick={() => leave('VERIFY_COMPLETE')} />
          <Answer text="Back" onClick={() => leave(null)} />
        </>
      ));
    case 'openSelectCountryCode':
      return show<HostValue>('Country code', leave => (
        <>
          {['64', '61', '65', '852', '86', '1'].map(code => (
            <Answer key={code} text={`+${code}`} onClick={() => leave(code)} />
          ))}
          <Answer text="Back" onClick={() => leave(null)} />
        </>
      ));
    default:
      return notice(name);
  }
}

type Chosen = Uint8Array | null;

function FileInput({
  label,
  accept,
  onFile,
}: {
  label: string;
  accept: string;
  onFile: (bytes: Uint8Array) => void;
}) {
  return (
    <label>
      {label}
      <input
        type="file"
        accept={accept}
        onChange={async event => {
          const chosen = event.currentTarget.files?.[0];
          if (chosen) onFile(new Uint8Array(await chosen.arrayBuffer()));
        }}
      />
    </label>
  );
}

export const file = (title: string, accept: string) =>
  show<Chosen>(title, leave => (
    <>
      <FileInput label="File" accept={accept} onFile={leave} />
      <Answer text="Back" onClick={() => leave(null)} />
    </>
  ));

export const twoSides = () => {
  const sides: Record<string, Uint8Array> = {};
  return show<HostValue>('Scan your document', leave => (
    <>
      <FileInput label="Front" accept="image/*" onFile={bytes => (sides.front = bytes)} />
      <FileInput label="Back side" accept="image/*" onFile={bytes => (sides.back = bytes)} />
      <Answer text="Done" onClick={() => leave(sides)} />
      <Answer text="Back" onClick={() => leave(null)} />
    </>
  ));
};

/** The module has closed itself: the host app goes on. */
export function closed() {
  show('Back in the host app', () => (
    <Answer text="Open the module again" onClick={() => location.reload()} />
  ));
  return true;
}
