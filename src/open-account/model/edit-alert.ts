import { isQVLX } from './license.ts';
import { session } from './session.ts';

/** The marks of recognised values. Only QVLX's applicants are warned before they edit one. */
const marks = () => (isQVLX() ? session.ocrValidator : null);

export const shouldShowEditAlert = (key: string) => marks()?.[key] === 1;
export const isEditAlertClickedUnderstand = (key: string) => marks()?.[key] === -1;

export function recordEditAlertUnderstand(key: string) {
  if (marks()) session.ocrValidator = { ...marks(), [key]: -1 };
}

export function clearEditAlertStatus(key: string) {
  const { [key]: _, ...others } = marks() ?? {};
  if (marks()) session.ocrValidator = others;
}
