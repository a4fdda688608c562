import { signal } from '@preact/signals';
import type { LanguageAndCountry } from '../../src/strings/tables.ts';
import { features, type PhoneSettings, readSettings } from '../host/settings.ts';
import { missingTypes, starts } from '../starts.ts';
import { parsed } from './plain.ts';

type Name = keyof PhoneSettings;

export const settings = signal(readSettings(location.hash.slice(1)));
const choose = (name: Name, value: string) => {
  settings.value = { ...settings.value, [name]: value };
};

const languages: Record<LanguageAndCountry, string> = {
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

interface ChoiceProps {
  name: Name;
  title: string;
  texts: Record<string, string>;
}

/** A few choices side by side. */
const Choice = ({ name, title, texts }: ChoiceProps) => (
  <fieldset class="choices">
    <legend>{title}</legend>
    {Object.entries(texts).map(([value, text]) => (
      <button
        key={value}
        type="button"
        aria-pressed={settings.value[name] === value}
        onClick={() => choose(name, value)}
      >
        {text}
      </button>
    ))}
  </fieldset>
);

const missing = {
  PICTURE_ID: 'Identity document',
  PICTURE_ID2: 'Second document',
  PROOF_OF_ADDRESS: 'Proof of address',
  SIGNATURE: 'Signature',
  PROOF_OF_EXEMPTION: 'Entry and exit record',
};

/** For the account opening alone. */
const OpeningSettings = () => {
  const chosen = missingTypes(settings.value);
  const toggle = (type: string) =>
    `${chosen.includes(type) ? chosen.filter(each => each !== type) : [...chosen, type]}` || 'none';
  return (
    <>
      <label>
        Opened
        <select
          value={settings.value.start}
          onChange={event => choose('start', event.currentTarget.value)}
        >
          <option value="">From the start</option>
          {Object.entries(starts).map(([group, choices]) => (
            <optgroup key={group} label={group}>
              {choices.map(([start, title]) => (
                <option key={start} value={start}>
                  {title}
                </option>
              ))}
            </optgroup>
          ))}
        </select>
      </label>
      <Choice
        name="position"
        title="Position of the phone"
        texts={{
          hongKong: 'Hong Kong',
          mainland: 'Mainland China',
          refused: 'Refused',
          unknown: 'Not found',
        }}
      />
      <fieldset class="choices">
        <legend>Missing after the submission</legend>
        {Object.entries(missing).map(([type, text]) => (
          <button
            key={type}
            type="button"
            aria-pressed={chosen.includes(type)}
            onClick={() => choose('missing', toggle(type))}
          >
            {text}
          </button>
        ))}
      </fieldset>
    </>
  );
};

/** Taken over once it can be read. */
const JsonSetting = ({ name, title }: { name: Name; title: string }) => (
  <label>
    {title}
    <input
      value={settings.value[name]}
      placeholder="{}"
      onChange={({ currentTarget: input }) => {
        const isRead = parsed(input.value) !== undefined;
        input.setCustomValidity(isRead ? '' : 'This is no JSON yet');
        if (input.reportValidity()) choose(name, input.value);
      }}
    />
  </label>
);

/** How the host app opens the module. */
export const Settings = () => (
  <section class="settings">
    {Object.entries(features).map(([title, routes]) => (
      <Choice
        key={title}
        name="route"
        title={title}
        texts={Object.fromEntries(routes.map(route => [route, route]))}
      />
    ))}
    <Choice name="colorMode" title="Theme" texts={{ 2: 'White', 1: 'Blue', 0: 'Dark' }} />
    <Choice
      name="platform"
      title="Platform"
      texts={{ android: 'Android', ios: 'iOS', other: 'Neither' }}
    />
    <label>
      Language
      <select
        value={settings.value.lang}
        onChange={event => choose('lang', event.currentTarget.value)}
      >
        {Object.entries(languages).map(([value, text]) => (
          <option key={value} value={value}>
            {text}
          </option>
        ))}
      </select>
    </label>
    {settings.value.route === 'OaPage' && <OpeningSettings />}
    <JsonSetting name="params" title="Parameters of the route, as JSON" />
    <JsonSetting name="config" title="More configuration, as JSON" />
  </section>
);
