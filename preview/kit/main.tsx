import '../host/start.ts';
import '../../src/ui/theme.css';
import { effect } from '@preact/signals';
import { render } from 'preact';
import { initCommonConfiguration } from '../../src/common/common-model.ts';
import { loadTexts } from '../../src/strings/text.ts';
import { loadFont } from '../../src/ui/font.ts';
import { watchKeyboard } from '../../src/ui/keyboard.ts';
import { Layers } from '../../src/ui/layers.tsx';
import { watchSystemBack } from '../../src/ui/system-back.ts';
import { theme } from '../../src/ui/theme.ts';
import { showKit } from './kit.tsx';

/** Every part that screens are made of, in every state, with the phone's own settings in the address. */
effect(() => {
  document.documentElement.dataset.theme = theme.value;
});
render(<Layers />, document.getElementById('app')!);
watchSystemBack();
loadFont();
watchKeyboard();
await initCommonConfiguration();
await loadTexts('common', 'score-mall', 'open-account', 'steps');
showKit('white');
