import { signal } from '@preact/signals';
import { beforeEach, expect, test, vi } from 'vitest';
import { failure, type Result } from '../../common/result.ts';
import { showToast } from '../../ui/toast.ts';
import { handleMissingData } from '../model/missing-items.ts';
import { forgetForm, getFormField, saveFormField } from '../model/oa-model.ts';
import { updatePicUrlToServer } from '../service/application-operations.ts';
import { pickFile } from './pick-file.ts';
import { deliverPictures, type PictureOptions, pictureSlot } from './slot.ts';

vi.mock('../../ui/toast.ts');
vi.mock('../service/application-operations.ts');
vi.mock('./pick-file.ts');

const picture = (...bytes: number[]) => new Uint8Array([0xff, 0xd8, 0xff, ...bytes]);
const stored = (url: string | null): Result<{ url: string | null }> => ({
  isSuccess: true,
  data: { url },
});
const refused = failure('too dark', 14000);
const deadLine = failure('no connection');
const oldToken = failure('log in again', 10503);

const KEY = 'pic_residence';
const send = vi.fn<PictureOptions<{ url: string | null }>['send']>();
let end: AbortController;
const slotOf = (options: Partial<PictureOptions<{ url: string | null }>> = {}) =>
  pictureSlot({
    ...{ key: KEY, signal: end.signal, source: 'album', send, ...options },
    ...{ title: () => 'Proof', hint: () => '' },
  });

beforeEach(() => {
  forgetForm();
  vi.resetAllMocks();
  end = new AbortController();
  send.mockResolvedValue(stored('/1'));
});

test('a new picture drops the old address; a dead line keeps it for another try', async () => {
  const slot = slotOf();
  expect(await slot.take(picture(1))).toBe(true);
  expect([slot.state.value, getFormField(KEY)]).toEqual(['delivered', '/1']);

  send
    .mockResolvedValueOnce(deadLine)
    .mockResolvedValueOnce(oldToken)
    .mockResolvedValueOnce(stored(null));
  expect(await slot.take(picture(2))).toBe(false);
  expect([slot.state.value, getFormField(KEY)]).toEqual(['failed', null]);
  expect([await slot.deliver(), await slot.deliver()]).toEqual([false, false]);
  expect([slot.state.value, slot.picture.value]).toEqual(['failed', picture(2)]);
  expect(await deliverPictures([slot])).toBe(true);
  expect(send).toHaveBeenLastCalledWith(picture(2), { isPdf: false });
});

test('what the server refuses goes, with its words', async () => {
  const slot = slotOf({ refuse: ({ url }) => (url === '/back' ? 'wrong side' : null) });
  send.mockResolvedValueOnce(refused).mockResolvedValueOnce(stored('/back'));
  await slot.take(picture(1));
  await slot.take(picture(2));
  expect([slot.state.value, slot.picture.value, getFormField(KEY)]).toEqual(['empty', null, null]);
  expect(await deliverPictures([slot])).toBe(false);
  expect(vi.mocked(showToast).mock.calls.flat()).toEqual(['too dark', 'wrong side', 'Proof']);
});

test('late answers count neither for a replaced or deleted picture nor for a step that was left', async () => {
  const answers: ((reply: Result<{ url: string | null }>) => void)[] = [];
  send.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  const onAccepted = vi.fn();
  const slot = slotOf({ onAccepted });
  slot.take(picture(0));
  slot.take(picture(1));
  await expect.poll(() => answers.length).toBe(1);
  const next = slot.deliver();
  slot.take(picture(2));
  await expect.poll(() => answers.length).toBe(2);
  answers[0]!(stored('/old'));
  await Promise.resolve();
  expect([slot.state.value, getFormField(KEY)]).toEqual(['sending', null]);
  answers[1]!(stored('/new'));
  expect(await next).toBe(true);
  expect(getFormField(KEY)).toBe('/new');

  const deleted = slot.take(picture(3));
  await expect.poll(() => answers.length).toBe(3);
  slot.clear();
  answers[2]!(stored('/deleted'));
  expect(await deleted).toBe(false);
  expect([slot.state.value, getFormField(KEY)]).toEqual(['empty', null]);

  const last = slot.take(picture(4));
  await expect.poll(() => answers.length).toBe(4);
  end.abort();
  answers[3]!(stored('/late'));
  expect(await last).toBe(false);
  expect(getFormField(KEY)).toBeNull();
  expect(onAccepted.mock.calls).toEqual([[{ url: '/new' }]]);
});

test('two taps open one camera; without a picture nothing changes', async () => {
  const slot = slotOf();
  await slot.take(picture(1));
  vi.mocked(pickFile).mockResolvedValue(null);
  await Promise.all([slot.pick(), slot.pick(), slotOf({ key: 'pic_exemption' }).pick()]);
  expect(pickFile).toHaveBeenCalledTimes(1);
  expect([slot.state.value, getFormField(KEY)]).toEqual(['delivered', '/1']);
});

test('after the submission a picture counts once it is registered, with what is said of it', async () => {
  const register = vi.mocked(updatePicUrlToServer);
  register.mockResolvedValue({ isSuccess: true, data: null });
  let type = '101';
  const slot = slotOf({ registerAs: KEY, registerWith: () => ({ type }) });
  saveFormField(KEY, '/before');
  saveFormField('customer_id', '7');
  handleMissingData([{ type: 'PROOF_OF_ADDRESS' }]);
  expect(slot.state.value).toBe('waiting');
  expect(await slot.deliver()).toBe(true);
  expect(register).toHaveBeenLastCalledWith(KEY, '/before', { moreData: { type } });

  // uploaded once, registered at the second try
  register.mockResolvedValueOnce(deadLine);
  expect(await slot.take(picture(1))).toBe(false);
  expect([slot.state.value, getFormField(KEY)]).toEqual(['failed', null]);
  expect(await slot.deliver()).toBe(true);
  expect(send).toHaveBeenCalledTimes(1);

  type = '102';
  expect(await slotOf({ registerAs: KEY, registerWith: () => ({ type }) }).deliver()).toBe(true);
  expect(register).toHaveBeenLastCalledWith(KEY, '/1', { moreData: { type } });
});

test.each([
  ['the only side', false, ['pic_id_card'], 'empty'],
  ['both sides', true, ['pic_id_card', 'pic_id_other'], 'empty'],
  ['one side of two', true, ['pic_id_card'], 'delivered'],
] as const)(
  'asked again for a document of which it has %s, the server finds the front %s',
  async (_, hasBack, sides, state) => {
    vi.mocked(updatePicUrlToServer).mockResolvedValue({ isSuccess: true, data: null });
    saveFormField('customer_id', '7');
    handleMissingData([{ type: 'PICTURE_ID' }]);
    const slots = sides.map(key => slotOf({ key, registerAs: key, hasBack: () => hasBack }));
    for (const slot of slots) await slot.take(picture(1));
    // the applicant leaves without "next", and comes back after the review
    handleMissingData([{ type: 'PICTURE_ID' }]);
    expect(slots.map(slot => slot.state.value)).toEqual(sides.map(() => state));
  },
);

test('what is said of a picture may change while the server hears of it', async () => {
  const type = signal('101');
  const register = vi.mocked(updatePicUrlToServer);
  register.mockImplementation(async () => {
    type.value = '102';
    return { isSuccess: true, data: null };
  });
  saveFormField('customer_id', '7');
  handleMissingData([{ type: 'PROOF_OF_ADDRESS' }]);
  const slot = slotOf({ registerAs: KEY, registerWith: () => ({ type: type.value }) });
  slot.take(picture(1));
  expect(await slot.deliver()).toBe(true);
  expect(register).toHaveBeenLastCalledWith(KEY, '/1', { moreData: { type: '102' } });
});
