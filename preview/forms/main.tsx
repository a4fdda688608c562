/*
 * Shows one sample form in the real screen frame, chosen by the address, and counts how often its
 * text fields are drawn. The host is started by the first import, ahead of the modules that
 * follow. Configuration, language and texts are then loaded in turn, because the forms read their
 * texts while they are built. Last, the layers are drawn and the form is pushed as a screen.
 */
import '../host/start.ts';
import '../../src/ui/theme.css';
import { options, render } from 'preact';
import { initCommonConfiguration } from '../../src/common/common-model.ts';
import { FormTextField } from '../../src/open-account/form/fields/text-field.tsx';
import { FormBottomButton } from '../../src/open-account/form/form-bottom-button.tsx';
import { FormView } from '../../src/open-account/form/form-view.tsx';
import { loadLaterParts } from '../../src/open-account/form/later.ts';
import { currentLanguage, parseLanguage } from '../../src/strings/language.ts';
import { loadTexts } from '../../src/strings/text.ts';
import { loadFont } from '../../src/ui/font.ts';
import { watchKeyboard } from '../../src/ui/keyboard.ts';
import { Layers } from '../../src/ui/layers.tsx';
import { pushScreen } from '../../src/ui/navigator.ts';
import { watchSystemBack } from '../../src/ui/system-back.ts';
import { forms } from './forms.ts';

declare global {
  interface Window {
    /** For the measurements. */
    drawnFields: number;
    keystrokes: number[];
  }
}
window.drawnFields = 0;
const { diffed } = options;
// Counts finished draws, not fields: one field drawn three times adds 3. The earlier hook is
// called on, so whoever set it still hears of each draw.
options.diffed = vnode => {
  if (vnode.type === FormTextField) window.drawnFields += 1;
  diffed?.(vnode);
};

/** Every kind of item in every state: "?form=texts", "?lang=zh_CN". */
const query = new URLSearchParams(location.search);
await initCommonConfiguration();
// Must precede loadTexts, which loads for the current language.
currentLanguage.value = parseLanguage(query.get('lang') ?? 'en_US')!;
await Promise.all([loadTexts('common', 'open-account', 'steps', 'qvhk'), loadLaterParts()]);

const name = (query.get('form') ?? 'texts') as keyof typeof forms;
const form = forms[name]();
form.refresh();
document.documentElement.dataset.theme = 'account';
render(<Layers />, document.getElementById('app')!);
watchSystemBack();
loadFont();
watchKeyboard();
pushScreen(
  () => (
    <div style={{ display: 'flex', flexDirection: 'column', height: '100%' }}>
      <main style={{ flex: 1, minHeight: 0 }}>
        <FormView form={form} progress={{ step: 3, total: 7, hasNumbers: false }} />
      </main>
      <FormBottomButton safeArea onTap={() => form.check()} />
    </div>
  ),
  { transition: 'none', theme: 'account' },
);
