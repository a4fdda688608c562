import { effect, signal } from '@preact/signals';
import { render } from 'preact';
import { phoneAddress } from '../host/settings.ts';
import { Calls } from './calls.tsx';
import { Phone } from './phone.tsx';
import { Settings, settings } from './settings.tsx';
import './panel.css';

const openings = signal(0);
const isBackEndFound = signal(true);

effect(() => {
  history.replaceState(null, '', `#${phoneAddress(settings.value).split('?')[1]}`);
});
fetch(`http://control.localhost:${location.port}`).catch(() => {
  isBackEndFound.value = false;
});

/** Who has nothing saved, neither on the phone nor in the back end. */
const beAnother = () => {
  settings.value = { ...settings.value, session: Date.now().toString(36) };
};

function Preview() {
  const address = phoneAddress(settings.value);
  return (
    <>
      <Phone key={`${address} ${openings.value}`} address={address} />
      <main>
        <header>
          <h1>Corvan Trade module</h1>
          <div class="choices">
            <button type="button" onClick={beAnother}>
              Be another person
            </button>
            <button type="button" onClick={() => openings.value++}>
              ↻ Open again
            </button>
          </div>
        </header>
        {!isBackEndFound.value && (
          <p role="alert">
            This browser does not find the simulated back end, since it looks for names below
            “localhost” elsewhere. Chromium and Firefox find it.
          </p>
        )}
        <Settings />
        <Calls />
      </main>
    </>
  );
}

render(<Preview />, document.getElementById('panel')!);
