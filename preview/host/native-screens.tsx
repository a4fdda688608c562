import { type ComponentChildren, render } from 'preact';
import type { HostValue } from '../../src/platform/codec.ts';
import look from './native-screens.css?inline';

// the module's own page knows nothing of this file and so links no styles for it
document.head.append(Object.assign(document.createElement('style'), { textContent: look }));

type Leave<T> = (answer: T) => void;

/** The ways back from the native screens that are open, the top one last. */
const waysBack: (() => void)[] = [];

/** What the phone's own "back" does first; false when no native screen is open. */
export function leaveNativeScreen(): boolean {
  const back = waysBack.at(-1);
  back?.();
  return !!back;
}

/** Covers the web view, as a host's own screen does, until it is left with an answer or, going back, with null. */
const show = <T,>(
  title: string,
  draw?: (leave: Leave<T>) => ComponentChildren,
  { canGoBack = true } = {},
) =>
  new Promise<T | null>(resolve => {
    const element = document.createElement('section');
    element.className = 'native';
    element.setAttribute('aria-label', title);
    element.setAttribute('role', 'dialog');
    document.body.append(element);
    const leave: Leave<T | null> = answer => {
      waysBack.splice(waysBack.indexOf(back), 1);
      render(null, element);
      element.remove();
      resolve(answer);
    };
    const back = () => canGoBack && leave(null);
    waysBack.push(back);
    render(
      <>
        <header>
          {canGoBack && <Answer text="‹ Back" onClick={back} />}
          <h2>{title}</h2>
        </header>
        <p>A native screen of the host app</p>
        {draw?.(leave)}
      </>,
      element,
    );
  });

const Answer = ({ text, onClick }: { text: string; onClick: () => void }) => (
  <button type="button" onClick={onClick}>
    {text}
  </button>
);

export const notice = (title: string) => show<null>(title);

export const web = (url?: string, html?: string) =>
  show<string>('Web page', leave => (
    <>
      {url && <code>{url}</code>}
      {html && <iframe title="Content" sandbox="" srcdoc={html} />}
      <Answer text="Leave the module from here" onClick={() => leave('quitWebView')} />
    </>
  ));

interface NativeRoute {
  name: string;
  params: Record<string, string> | null;
}

const myInfo = {
  code: 'preview-code',
  code_challenge: 'preview-challenge',
  redirect_url: 'https://example.com/callback',
};

/** The host's own screens that the module opens by name. */
export function page({ name, params }: NativeRoute): Promise<HostValue> {
  switch (name) {
    case 'WebViewPage':
      return web(params?.url, params?.htmlText);
    case 'MyInfoPage':
      return show<HostValue>('MyInfo', leave => (
        <Answer text="Agree" onClick={() => leave(myInfo)} />
      ));
    case 'faceVerify':
      return show<HostValue>('Face verification', leave => (
        <Answer text="Complete" onClick={() => leave('VERIFY_COMPLETE')} />
      ));
    case 'openSelectCountryCode':
      return show<HostValue>('Country code', leave =>
        ['64', '61', '65', '852', '86', '1'].map(code => (
          <Answer key={code} text={`+${code}`} onClick={() => leave(code)} />
        )),
      );
    default:
      return notice(name);
  }
}

const bytesOf = async (file: Blob) => new Uint8Array(await file.arrayBuffer());

/** For who has no document at hand. */
async function samplePicture(): Promise<Uint8Array> {
  const canvas = Object.assign(document.createElement('canvas'), { width: 856, height: 540 });
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#cfe0f5';
  context.fillRect(0, 0, 856, 540);
  context.fillStyle = '#2c3e50';
  context.font = '64px sans-serif';
  context.fillText('Sample document', 60, 120);
  return bytesOf(await new Promise<Blob>(resolve => canvas.toBlob(blob => resolve(blob!))));
}

interface FileInputProps {
  label: string;
  accept: string;
  onFile: (bytes: Uint8Array) => void;
}

const FileInput = ({ label, accept, onFile }: FileInputProps) => (
  <label>
    {label}
    <input
      type="file"
      accept={accept}
      onChange={async event => {
        const chosen = event.currentTarget.files?.[0];
        if (chosen) onFile(await bytesOf(chosen));
      }}
    />
  </label>
);

export const picture = () =>
  show<Uint8Array>('Choose a picture', leave => (
    <>
      <FileInput label="File" accept="image/*" onFile={leave} />
      <Answer text="Take a sample" onClick={async () => leave(await samplePicture())} />
    </>
  ));

export const pdf = () =>
  show<Uint8Array>('Choose a PDF file', leave => (
    <FileInput label="File" accept="application/pdf" onFile={leave} />
  ));

export const twoSides = () => {
  const sides: Record<string, Uint8Array> = {};
  return show<HostValue>('Scan your document', leave => (
    <>
      <FileInput label="Front" accept="image/*" onFile={bytes => (sides.front = bytes)} />
      <FileInput label="Back side" accept="image/*" onFile={bytes => (sides.back = bytes)} />
      <Answer text="Done" onClick={() => leave(sides)} />
      <Answer
        text="Take samples"
        onClick={async () => leave({ front: await samplePicture(), back: await samplePicture() })}
      />
    </>
  ));
};

/** The module has closed itself, or the phone's "back" has: the host app goes on. */
export function moduleClosed() {
  show(
    'Back in the host app',
    () => <Answer text="Open the module again" onClick={() => location.reload()} />,
    { canGoBack: false },
  );
  return true;
}
