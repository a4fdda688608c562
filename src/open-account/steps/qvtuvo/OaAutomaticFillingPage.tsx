/*
 * Lets the applicant photograph or choose a picture of their document, uploads it and has the
 * server read it. A New Zealand document is written into the shared model and the page closes,
 * back to the step below. Other results count as failures: the first four offer another try or
 * typing by hand, and from the fifth on the page closes by itself after a delay. A new attempt
 * cancels that delay.
 */
import { acceptRefusal } from '../../../common/result.ts';
import { t } from '../../../strings/text.ts';
import { Button } from '../../../ui/button.tsx';
import { showBaseDialog } from '../../../ui/dialog.tsx';
import { Picture } from '../../../ui/picture.tsx';
import licence from '../../../ui/pictures/ic_oa_ocr_placeholder1.svg?raw';
import passport from '../../../ui/pictures/ic_oa_ocr_placeholder2.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import type { StackEntry } from '../../flow/stack.ts';
import { defineStep } from '../../flow/step.ts';
import { loadDocumentTypes } from '../../identity/document-types.ts';
import { codeOf } from '../../model/country-rules.ts';
import { getIssueCountryList } from '../../model/loaded/country-model.ts';
import type { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { isPassport } from '../../model/option-values.ts';
import { saveRecognisedDocument } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import { trackEvent } from '../../model/track.ts';
import { pickFile } from '../../pictures/pick-file.ts';
import { redrawn } from '../../pictures/redraw.ts';
import { uploadPicWithData } from '../../service/application-operations.ts';
import { getOCRResult } from '../../service/identity-operations.ts';
import styles from './automatic-filling.module.css';

interface State {
  /**
   * True only while the picker is open, so that a second tap doesn't open another.
   */
  isPicking: boolean;
  /** The number of pictures that couldn't be used. */
  failures: number;
  /**
   * The pending timer that closes the page, kept so that a new attempt can cancel it.
   */
  leaving?: ReturnType<typeof setTimeout>;
}
type Step = StackEntry<State>;

const track = (event: string) => trackEvent('基础信息', `证件扫描${event}`);

/** Fills in the applicant's identity from a picture of a New Zealand document. Opens over that step. */
export default defineStep<State>({
  title: 'oaOcrTitle',
  belowBar: true,
  customerService: false,
  // A function, so each opening of the page starts with its own count of zero.
  state: () => ({ isPicking: false, failures: 0 }),
  View: ({ step }) => (
    <>
      <div class={styles.page}>
        <h2>{t('oaOcrSubtitle')}</h2>
        <p class={styles.example}>{t('oaOcrExample')}</p>
        <div class={styles.pictures}>
          <Picture svg={licence} />
          <Picture svg={passport} />
        </div>
        <h3>{t('oaOcrTips')}</h3>
        <p class={styles.tips}>{t('oaOcrTipsText')}</p>
      </div>
      <div class={styles.buttons}>
        <Button onTap={() => fillFrom('camera', step)}>{t('oaOcrButtonShoot')}</Button>
        <Button kind="outline" onTap={() => fillFrom('album', step)}>
          {t('oaOcrButtonUpload')}
        </Button>
      </div>
    </>
  ),
});

async function fillFrom(source: 'camera' | 'album', step: Step) {
  const { state } = step;
  if (state.isPicking) return;
  // Otherwise the page could close in the middle of the new attempt. Cancelling the picker doesn't
  // start the timer again, so the page then stays.
  clearTimeout(state.leaving);
  state.isPicking = true;
  const picture = await pickFile(source);
  state.isPicking = false;
  // Picking can take long, and the applicant may have left meanwhile. A cancelled pick isn't a
  // failure.
  if (!picture || !step.isOnTop()) return;
  const url = await upload(picture, step);
  // A failed upload says nothing about the document, so it doesn't count towards the limit either.
  if (!url) return;
  const document = await read(url, step);
  // An unreadable picture gives null here and is refused just like a readable document from
  // another country. The code is compared in upper case, so "nzl" passes.
  if (document?.issue_country_code?.toUpperCase() !== 'NZL') return refuse(step);
  // The answers have to be stored before the page closes, since the step below shows them.
  await takeOver(document, step);
  track('成功');
  step.pop();
}

async function upload(picture: Uint8Array, { load }: Step): Promise<string | null> {
  // The picture is redrawn within the load, so the waiting covers both that and the upload.
  const { data } = await load(async () => uploadPicWithData(await redrawn(picture)), 'toast');
  return data?.url ?? null;
}

/** Null if the server can't read the picture. Without an answer it is asked again. */
async function read(url: string, { load }: Step): Promise<OCRUserInfo | null> {
  const license = getFormField('license');
  // acceptRefusal works on the reply before load sees it, which keeps a refusal from being treated
  // as a missing answer.
  const { data } = await load(() => getOCRResult(url, license).then(acceptRefusal), 'retry');
  return data ?? null;
}

/** The issuer and the type come first: a change of them clears the document's data. */
async function takeOver(document: OCRUserInfo, step: Step) {
  const issuer = getIssueCountryList().find(({ country_code }) => country_code === 'NZL');
  // An issuer that is already NZL is left alone, which spares the other answers and a reload of
  // the types.
  if (issuer && codeOf('oversea1_issue_country') !== 'NZL') {
    saveFormField('oversea1_issue_country', issuer);
    // Has to finish first, because session.idTypes is searched below.
    await loadDocumentTypes(step);
  }
  // Matches a type such as "Driver Licence" in any case. Everything else, including a missing
  // type, is treated as a passport.
  const isLicence = /driv/i.test(document.document_type ?? '');
  // For a licence this keeps the types that aren't passports, otherwise the passports, and takes
  // the last one. If none fits, the type chosen before stays.
  const type = session.idTypes.filter(({ id_type }) => isPassport(id_type) !== isLicence).at(-1);
  if (type) saveFormField('oversea1_id_type_model', type);
  saveRecognisedDocument(document);
}

const MOST_FAILURES = 5;
const LEAVING_MS = 5000;

async function refuse(step: Step) {
  track('失败');
  const { state } = step;
  // The count isn't reset, so a sixth failure also skips the dialog and starts the delay anew.
  if (++state.failures >= MOST_FAILURES) {
    showToast(t('oaOcrToastTooManyTimes'));
    state.leaving = setTimeout(() => step.pop(), LEAVING_MS);
    return;
  }
  const isTyping = await showBaseDialog({
    title: t('oaOcrDialogTitle'),
    content: t('oaOcrDialogTips'),
    leftButton: t('oaOcrDialogRetry'),
    rightButton: t('oaOcrDialogManually'),
  });
  // The right button means typing by hand. After the left one the page stays for the next attempt.
  if (isTyping) step.pop();
}
