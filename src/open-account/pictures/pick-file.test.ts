import { render } from 'preact';
import { expect, test, vi } from 'vitest';
import { simulatedHost } from '../../platform/simulated-host.ts';
import { currentLanguage } from '../../strings/language.ts';
import { loadTexts } from '../../strings/text.ts';
import { entries } from '../../ui/navigator.ts';
import { showToast } from '../../ui/toast.ts';
import { askSource, pickFile, scanDocument } from './pick-file.ts';

vi.mock('../../ui/toast.ts');

test.each([
  ['Take a photo', { onlyChoose: false, onlyShoot: true }],
  ['Upload', { onlyChoose: true, onlyShoot: false }],
])('"%s" asks the host for %j', async (name, wanted) => {
  currentLanguage.value = { language: 'en', country: 'US' };
  await loadTexts('common', 'steps');
  const host = simulatedHost({ openNativeUploadPicProcess: null });
  const asked = askSource();
  const root = document.createElement('div');
  render(entries.value.at(-1)!.draw(), root);
  [...root.querySelectorAll('button')].find(({ textContent }) => textContent === name)!.click();
  await pickFile((await asked)!);
  expect(host.sent('openNativeUploadPicProcess')).toEqual([wanted]);
});

test.each([
  ['openNativeUploadPicProcess', () => pickFile('camera')],
  ['openNativeDetectPicProcess', scanDocument],
])(
  'a host that refuses %s, or answers with no picture, leaves no tap without a word; who goes back hears none',
  async (method, pick) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    simulatedHost({ [method]: null });
    expect(await pick()).toBeNull();
    expect(showToast).not.toHaveBeenCalled();
    for (const failure of [new Error('no permission'), { front: 'no picture' }]) {
      simulatedHost({ [method]: failure });
      expect(await pick()).toBeNull();
      expect(showToast).toHaveBeenCalledOnce();
      vi.mocked(showToast).mockClear();
    }
  },
);
