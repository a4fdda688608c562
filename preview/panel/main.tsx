import { effect, signal } from '@preact/signals';
import { render } from 'preact';
import {
  defaults,
  type PhoneSettings,
  phoneAddress,
  readSettings,
  routes,
} from '../host/settings.ts';
import { Calls } from './calls.tsx';
import './panel.css';

const settings = signal(readSettings(location.hash.slice(1)));
const openings = signal(0);

effect(() => {
  history.replaceState(null, '', `#${phoneAddress(settings.value).split('?')[1]}`);
});

const languages = {
  en_US: 'English',
  zh_CN: '简体中文',
  zh_HK: '繁體中文（香港）',
  zh_TW: '繁體中文（台灣）',
  en_AU: 'English (Australia)',
  en_NZ: 'English (New Zealand)',
  id_ID: 'Bahasa Indonesia',
  vi_VN: 'Tiếng Việt',
  th_TH: 'ไทย',
  es_ES: 'Español',
  pt_PT: 'Português',
};

const choices: Partial<Record<keyof PhoneSettings, Record<string, string>>> = {
  route: Object.fromEntries(routes.map(name => [name, name])),
  lang: languages,
  colorMode: { 2: 'White', 1: 'Blue', 0: 'Dark' },
  platform: { android: 'Android', ios: 'iOS', other: 'Neither' },
};

const labels: Partial<Record<keyof PhoneSettings, string>> = {
  route: 'Route',
  params: 'Parameters (JSON)',
  lang: 'Language',
  colorMode: 'Theme',
  platform: 'Platform',
  config: 'More configuration (JSON)',
};

function Setting({ name }: { name: keyof PhoneSettings }) {
  const options = choices[name];
  const change = (event: { currentTarget: { value: string } }) => {
    settings.value = { ...settings.value, [name]: event.currentTarget.value };
  };
  return (
    <label>
      {labels[name]}
      {options ? (
        <select value={settings.value[name]} onChange={change}>
          {Object.entries(options).map(([value, text]) => (
            <option key={value} value={value}>
              {text}
            </option>
          ))}
        </select>
      ) : (
        <input
          value={settings.value[name]}
          placeholder={defaults[name] || '{}'}
          onChange={change}
        />
      )}
    </label>
  );
}

function Preview() {
  const address = phoneAddress(settings.value);
  return (
    <>
      <div class="phone">
        <iframe key={`${address} ${openings.value}`} id="phone" title="Phone" src={address} />
      </div>
      <div class="panel">
        <h1>Host app</h1>
        <form onSubmit={event => event.preventDefault()}>
          {(Object.keys(labels) as (keyof PhoneSettings)[]).map(name => (
            <Setting key={name} name={name} />
          ))}
          <button type="button" onClick={() => openings.value++}>
            Open again
          </button>
        </form>
        <Calls key={`${address} ${openings.value}`} />
      </div>
    </>
  );
}

render(<Preview />, document.getElementById('panel')!);
