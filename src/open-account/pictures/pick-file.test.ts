import { expect, test, vi } from 'vitest';
import { simulatedHost } from '../../platform/simulated-host.ts';
import { showToast } from '../../ui/toast.ts';
import { pickFile, scanDocument } from './pick-file.ts';

vi.mock('../../ui/toast.ts');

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
