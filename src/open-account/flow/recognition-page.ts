import { getFormField } from '../model/oa-model.ts';
import { session } from '../model/session.ts';

/** Documents are read first, unless the applicant chose to go on without. */
export function recognitionPage(): string {
  if (getFormField('skip_ocr') !== true) return 'OaUploadPicMethodPage';
  session.enableModified = true;
  return 'OaBaseInfoPage';
}
