import { type ComponentChildren, render } from 'preact';
import type { HostValue } from '../../src/platform/codec.ts';
import look from './native-screens.css?inline';

// the module's own page knows nothing of this file and so links no styles for it
document.head.append(Object.assign(document.createElement('style'), { textContent: look }));

type Leave<T> = (answer: T) => void;

/** The ways back from the native screens that are open, the top one last. */
const waysBack: (() => void)[] = [];

/** Goes back from the top native screen; false when none is open. */
export function leaveNativeScreen(): boolean {
  const back = waysBack.at(-1);
  back?.();
  return !!back;
}

/**
 * Covers the web view, as a host's own screen does, until it is left with an answer or, going back, with
 * null. Meanwhile phones may end the web view.
 */
export const show = <T,>(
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
        {canGoBack && <Answer text="End the web view" onClick={() => location.reload()} />}
      </>,
      element,
    );
  });

export const Answer = ({ text, onClick }: { text: string; onClick: () => void }) => (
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

export const FACE_SHOWN = 'VERIFY_COMPLETE';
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
        <Answer text="Complete" onClick={() => leave(FACE_SHOWN)} />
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

/** The module has closed itself, or the phone's "back" has: the host app goes on, perhaps with a web page. */
export function moduleClosed(jumpUrl?: string | null, onFaceShown?: () => Promise<unknown>) {
  show(
    'Back in the host app',
    () => (
      <>
        {jumpUrl && <code>{jumpUrl}</code>}
        {onFaceShown && (
          <Answer
            text="Complete the face check, then open the module"
            onClick={() => onFaceShown().then(() => location.reload())}
          />
        )}
        <Answer text="Open the module again" onClick={() => location.reload()} />
      </>
    ),
    { canGoBack: false },
  );
}
