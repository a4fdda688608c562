/*
 * Drives the identity document step with upload, recognition and the list of types mocked, and
 * checks which data win when the applicant goes on, comes back, skips the pictures or changes the
 * type. photograph() opens the step and puts a picture into its first slot; goOn() presses a
 * button and waits for a second entry on the stack. Popping that entry brings the tested step back
 * on top, so it is met again with the state it had.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { FormStepEntry } from '../../flow/form-step.tsx';
import { stack, topStep } from '../../flow/stack.ts';
import type { FormItemPicker } from '../../form/items.ts';
import { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { OverseaIdTypeModel } from '../../model/option-values.ts';
import { session } from '../../model/session.ts';
import type { PictureSlot } from '../../pictures/slot.ts';
import { uploadPicWithData } from '../../service/application-operations.ts';
import { getOCRResult } from '../../service/identity-operations.ts';
import { getAvailableCertificateTypes } from '../../service/reference-operations.ts';
import { openStep } from '../../testing/open-step.ts';
import OaHKDocumentOCRPage from './OaHKDocumentOCRPage.tsx';

// Vitest hoists these calls above the imports, so the step gets the mocks as well.
vi.mock('../../service/application-operations.ts');
vi.mock('../../service/identity-operations.ts');
vi.mock('../../service/reference-operations.ts');

const card = OverseaIdTypeModel({ id_type: 'national_ids', name: 'Card', sides: 1 });
const permit = OverseaIdTypeModel({ id_type: 'residence_permit_ids', name: 'Permit', sides: 1 });
const answer = <T>(data: T) => ({ isSuccess: true as const, data });
const read = answer(
  OCRUserInfo({ id_type: 'national_ids', issue_country_code: 'HKG', id_no: 'A123456(7)' }),
);

beforeEach(() => {
  vi.mocked(uploadPicWithData).mockResolvedValue(answer({ url: '/1' }));
  vi.mocked(getOCRResult).mockResolvedValue(read);
  // The step reads the types from the session and not from the reply, so the mock has to store
  // them there, too.
  vi.mocked(getAvailableCertificateTypes).mockImplementation(async () => {
    session.idTypes = [card, permit];
    return answer(session.idTypes);
  });
});

async function photograph() {
  const step = await openStep(OaHKDocumentOCRPage, {
    license: 'QVHK',
    oversea1_issue_country: { country_code: 'HKG' },
  });
  const entry = topStep() as unknown as FormStepEntry<{ slots: PictureSlot[] }>;
  await entry.state.own.slots[0]!.take(new Uint8Array([0xff, 0xd8, 0xff]));
  return step;
}
async function goOn(step: Awaited<ReturnType<typeof photograph>>, button = 'Continue') {
  await step.next(button);
  // The step sends and uploads before it moves, so the length is polled: the tested entry and the
  // next one make 2.
  await expect.poll(() => stack.value.length).toBe(2);
}

test('what is read after the applicant went on changes nothing, also once they are back', async () => {
  let finish = (_: typeof read) => {};
  vi.mocked(getOCRResult).mockReturnValue(
    new Promise(resolve => {
      // The reading stays pending until finish(read) is called, which is after the applicant went
      // on and came back.
      finish = resolve;
    }),
  );
  const step = await photograph();
  await goOn(step);
  saveFormField('oversea1_id_number', 'B765432(1)');
  topStep()!.pop();
  // The late answer carries A123456(7); the number typed in the meantime has to stand.
  finish(read);
  await goOn(step);
  expect(getFormField('oversea1_id_number')).toBe('B765432(1)');
});

test('who puts the document off types what stands on it, and keeps that', async () => {
  const step = await photograph();
  await goOn(step, 'Skip for now');
  saveFormField('oversea1_id_number', 'B765432(1)');
  topStep()!.pop();
  await goOn(step);
  expect(getFormField('oversea1_id_number')).toBe('B765432(1)');
});

test('the pictures of a recognised document outlast another type, and so does what stands on them', async () => {
  const step = await photograph();
  await goOn(step);
  topStep()!.pop();
  const picker = step.item('oversea1_id_type_model') as FormItemPicker;
  step.answer('oversea1_id_type_model', permit);
  // The answer is stored first, then the picker is told, so that its reaction to the new type has
  // run before the expectations.
  picker.onChanged?.(permit);
  expect(getFormField('OCR_UPLOAD_DOCUMENT_URL1')).toBe('/1');
  expect(getFormField('oversea1_id_number')).toBe('A123456(7)');
});
