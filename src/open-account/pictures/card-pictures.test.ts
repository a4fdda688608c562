import { beforeEach, expect, test, vi } from 'vitest';
import { failure } from '../../common/result.ts';
import { OCRUserInfo } from '../model/loaded/server-records.ts';
import { forgetForm, getFormField, getTempDataField, saveFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';
import { getOCRBaseInfo } from '../service/identity-operations.ts';
import { cardPictures } from './card-pictures.ts';
import { pictureSlot } from './slot.ts';

vi.mock('../../ui/dialog.tsx');
vi.mock('../../ui/toast.ts');
vi.mock('../service/identity-operations.ts');
const read = vi.mocked(getOCRBaseInfo);
const reading = (card: object) =>
  read.mockResolvedValueOnce({ isSuccess: true, data: OCRUserInfo(card) });
const picture = new Uint8Array([0xff, 0xd8, 0xff]);

function slots() {
  const { signal } = new AbortController();
  const { front, back, restart } = cardPictures({ isSubmitted: false });
  return {
    restart,
    front: pictureSlot({ key: 'upload_pic_id_card_front', signal, ...front }),
    back: pictureSlot({ key: 'upload_pic_id_card_back', signal, ...back }),
  };
}

beforeEach(() => {
  forgetForm();
  read.mockReset();
});

test('only a front with its number, in the slot of the front, fills the form', async () => {
  const { front, back } = slots();
  const card = { side: 0, id_no: '1', real_name: '李雷', first_name: 'Lei', pinyin_first: 'Li' };
  reading(card);
  expect(await back.take(picture)).toBe(false);
  reading({ ...card, id_no: null });
  expect(await front.take(picture)).toBe(false);
  expect([getFormField('chinese_name'), session.isOCR]).toEqual([null, false]);

  reading(card);
  expect(await front.take(picture)).toBe(true);
  const names = ['id_number', 'chinese_name', 'chinese_last_name', 'chinese_first_name'] as const;
  expect(names.map(getFormField)).toEqual(['1', '李雷', 'Lei', 'Li']);
  expect(getTempDataField('upload_pic_id_card_front')).toEqual(picture);

  reading({ side: 1 });
  expect(await front.take(picture)).toBe(false);
  expect(front.state.value).toBe('delivered');
  read.mockResolvedValueOnce({ isSuccess: true, data: null });
  expect(await front.take(picture)).toBe(false);

  // another card, whose pinyin can't be read; that of the surname was typed
  saveFormField('chinese_first_name', 'Han');
  reading({ side: 0, id_no: '3', real_name: '韩梅梅' });
  await front.take(picture);
  expect(names.map(getFormField)).toEqual(['3', '韩梅梅', null, 'Han']);
});

test('pictures pass unread after three failed readings, and the back of a temporary card', async () => {
  const { front, back, restart } = slots();
  reading({ side: 0, id_no: '1', real_name: '李雷' });
  await front.take(picture);
  reading({ side: 1, temp_id_card: true });
  await back.take(picture);
  expect(await back.take(picture)).toBe(true);
  expect(read).toHaveBeenCalledTimes(2);

  read.mockResolvedValue(failure('unreadable', 14000));
  for (let time = 0; time < 3; time++) expect(await front.take(picture)).toBe(false);
  expect(await front.take(picture)).toBe(true);
  expect(read).toHaveBeenCalledTimes(5);
  // it may show somebody else's card
  expect(getFormField('chinese_name')).toBeNull();
  restart();
  expect(await front.take(picture)).toBe(false);
});
