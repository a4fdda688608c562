/*
 * Drives the Hong Kong document steps through their forms and checks which pictures, type and
 * number survive when the applicant goes on, comes back, skips or changes the type. Services and
 * dialogs are mocked, so the tests decide what the server lists and what it reads from a picture.
 * A test usually photographs the front, goes on to the next step, and pops that one off the stack
 * to return to the same document step with its state kept. The type lists live in the session, so
 * other lists have to be mocked before the step opens.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { showBaseDialog } from '../../../ui/dialog.tsx';
import type { FormStepEntry } from '../../flow/form-step.tsx';
import { stack, topStep } from '../../flow/stack.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { customerInfo } from '../../model/loaded/customer-info-model.ts';
import { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { OverseaIdTypeModel } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import type { PictureSlot } from '../../pictures/slot.ts';
import {
  getCustomerInfo,
  modifyProfile,
  uploadPicWithData,
} from '../../service/application-operations.ts';
import { getOCRResult } from '../../service/identity-operations.ts';
import { getAvailableCertificateTypes } from '../../service/reference-operations.ts';
import { openStep } from '../../testing/open-step.ts';
import OaHKDocumentOCRPage from './OaHKDocumentOCRPage.tsx';
import OaHKTravelDocumentPage from './OaHKTravelDocumentPage.tsx';

vi.mock('../../../ui/dialog.tsx');
vi.mock('../../service/application-operations.ts');
vi.mock('../../service/customer-file.ts');
vi.mock('../../service/identity-operations.ts');
vi.mock('../../service/reference-operations.ts');

const card = OverseaIdTypeModel({ id_type: 'national_ids', name: 'Card', sides: 1 });
const permit = OverseaIdTypeModel({ id_type: 'residence_permit_ids', name: 'Permit', sides: 1 });
/**
 * Two sides on purpose: the travel document test would fail if this number decided how many
 * pictures are asked for.
 */
const passport = OverseaIdTypeModel({ id_type: 'passport_ids', name: 'Passport', sides: 2 });
const answer = <T>(data: T) => ({ isSuccess: true as const, data });
const read = answer(
  OCRUserInfo({ id_type: 'national_ids', issue_country_code: 'HKG', id_no: 'A123456(7)' }),
);

beforeEach(() => {
  vi.mocked(getCustomerInfo).mockResolvedValue(answer({}));
  vi.mocked(uploadPicWithData).mockResolvedValue(answer({ url: '/1' }));
  vi.mocked(getOCRResult).mockResolvedValue(read);
  // Fills the session's lists besides answering, since the identity and the travel document draw
  // on separate ones. The reply is a copy, so it shares no array with the session.
  vi.mocked(getAvailableCertificateTypes).mockImplementation(async () => {
    session.idTypes = [card, permit];
    session.secondIdTypes = [passport];
    return answer([...session.idTypes]);
  });
});

const picture = new Uint8Array([0xff, 0xd8, 0xff]);
/**
 * Reads the state of whichever step is on top, so it works only while the document step is there,
 * not after `goOn`.
 */
const slots = () =>
  (topStep() as unknown as FormStepEntry<{ slots: PictureSlot[] }>).state.own.slots;

async function photograph() {
  const step = await openStep(OaHKDocumentOCRPage, {
    license: 'QVHK',
    oversea1_issue_country: { country_code: 'HKG' },
  });
  await slots()[0]!.take(picture);
  return step;
}
/**
 * Two entries mean that the next step was opened on top of the document step. A test that goes on
 * again has to pop that entry first, or the poll would succeed at once.
 */
async function goOn(step: Awaited<ReturnType<typeof photograph>>, button = 'Continue') {
  await step.next(button);
  await expect.poll(() => stack.value.length).toBe(2);
}

test('what is read after the applicant went on changes nothing, also once they are back', async () => {
  let finish = (_: typeof read) => {};
  vi.mocked(getOCRResult).mockReturnValue(
    new Promise(resolve => {
      // The executor runs as soon as the promise is created, so `finish` already resolves the
      // reading when the picture is taken.
      finish = resolve;
    }),
  );
  // The fake clock also moves along with real time, so timers awaited while the step opens don't
  // hang.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const step = await photograph();
  // nobody waits for longer than the count-down
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  await goOn(step);
  saveFormField('oversea1_id_number', 'B765432(1)');
  topStep()!.pop();
  // The reading began with `departures` at 0 and going on made it 1, so this reply no longer
  // matches and is dropped. Otherwise the second "Continue" would save A123456(7) over the typed
  // number.
  finish(read);
  await goOn(step);
  expect(getFormField('oversea1_id_number')).toBe('B765432(1)');
});

test('who puts the document off types what stands on it, and keeps that', async () => {
  const step = await photograph();
  await goOn(step, 'Skip for now');
  saveFormField('oversea1_id_number', 'B765432(1)');
  topStep()!.pop();
  // Skipping cleared `own.read`, so this "Continue" finds nothing to take over and the typed
  // number stays.
  await goOn(step);
  expect(getFormField('oversea1_id_number')).toBe('B765432(1)');
});

test('the pictures of a recognised document outlast another type, and so does what stands on them', async () => {
  const step = await photograph();
  await goOn(step);
  topStep()!.pop();
  // The item has to be fetched before the answer changes. It remembers the type stored when it was
  // built, and one built afterwards would take the permit for the old type and report no change.
  const picker = step.item('oversea1_id_type_model') as FormItemPicker;
  step.answer('oversea1_id_type_model', permit);
  picker.onChanged?.(permit);
  expect(getFormField('OCR_UPLOAD_DOCUMENT_URL1')).toBe('/1');
  expect(getFormField('oversea1_id_number')).toBe('A123456(7)');
});

test('a new front never goes out with the back of the document before', async () => {
  await photograph();
  // Written straight into the answers, as if left by an earlier document; only the new front taken
  // next can empty it.
  saveFormField('OCR_UPLOAD_DOCUMENT_URL2', '/back');
  await slots()[0]!.take(picture);
  expect(getFormField('OCR_UPLOAD_DOCUMENT_URL2')).toBeNull();
});

test('pictures of any listed type lead to that type', async () => {
  const other = OverseaIdTypeModel({ id_type: 'other_ids', name: 'Other card', sides: 1 });
  vi.mocked(getAvailableCertificateTypes).mockImplementation(async () => {
    session.idTypes = [card, other, permit];
    return answer([...session.idTypes]);
  });
  const data = { ...read.data, id_type: 'other_ids' };
  vi.mocked(getOCRResult).mockResolvedValue(answer(data));
  vi.mocked(showBaseDialog).mockResolvedValue(true);
  const step = await photograph();
  // Not `goOn`, because this first "Continue" stays on the step: the type read is listed but isn't
  // the chosen one, so the dialog offers it. Accepting saves the type and sets the verdict to
  // "fits", which lets the second "Continue" through.
  await step.next('Continue');
  await expect.poll(() => getFormField('oversea1_id_type_model')).toEqual(other);
  const content = expect.stringContaining('Other card');
  expect(showBaseDialog).toHaveBeenCalledWith(expect.objectContaining({ content }));
  await goOn(step);
  expect(getFormField('oversea1_id_number')).toBe('A123456(7)');
});

test('a passport has one side, whatever the list says', async () => {
  const step = await openStep(OaHKTravelDocumentPage, { license: 'QVHK' });
  expect(step.keys()).toContain('OCR_UPLOAD_TRAVEL_DOCUMENT_URL1');
  expect(step.keys()).not.toContain('OCR_UPLOAD_TRAVEL_DOCUMENT_URL2');
});

test.each([
  ['national_ids', false],
  ['no_longer_offered', true],
])('a submitted document of type %s may get another one: %s', async (idType, isOpen) => {
  // The reset also drops the calls of the previous row, as the last line compares the whole list
  // of calls.
  vi.mocked(modifyProfile).mockReset().mockResolvedValue(answer(null));
  const answers = { oversea1_id_type_model: { id_type: idType }, OCR_UPLOAD_DOCUMENT_URL1: '/1' };
  const step = await openStep(OaHKDocumentOCRPage, { license: 'QVHK', ...answers }, () => {
    session.isContinueStatus = true;
    customerInfo.idType = idType;
  });
  // A fixed type is shown by a picker without `onPick`. That is the case for a type still on the
  // list, while one that is gone may be replaced.
  const { onPick } = step.item('oversea1_id_type_model') as FormItemPicker;
  expect(!!onPick).toBe(isOpen);
  if (isOpen) step.answer('oversea1_id_type_model', card);
  await goOn(step);
  expect(vi.mocked(modifyProfile).mock.calls).toEqual(isOpen ? [[{ id_type: card.id_type }]] : []);
});

test('a submitted document needs its front, though the server lists no types', async () => {
  vi.mocked(getAvailableCertificateTypes).mockResolvedValue(answer([]));
  const answers = { oversea1_id_type_model: { id_type: 'national_ids' } };
  const step = await openStep(OaHKDocumentOCRPage, { license: 'QVHK', ...answers }, () => {
    session.isContinueStatus = true;
  });
  expect(step.keys()).toContain('OCR_UPLOAD_DOCUMENT_URL1');
});
