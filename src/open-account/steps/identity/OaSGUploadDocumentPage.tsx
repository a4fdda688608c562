/*
 * Builds the optional step where the applicant photographs or uploads the identity document.
 * Loading brings the document types for the issuing country, and the picture slots appear once a
 * type is chosen; changing type or issuer clears the pictures taken so far. Going on delivers the
 * pictures, waits until they have been read and stops if they show a different document from the
 * one chosen. SG_SKIP_UPLOAD_DOCUMENT records the outcome: null while open, false after the
 * pictures went through, true after skipping.
 */
import { signal } from '@preact/signals';
import { t } from '../../../strings/text.ts';
import { showBaseDialog, showBaseExplainDialog } from '../../../ui/dialog.tsx';
import { showToast } from '../../../ui/toast.ts';
import { type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import { hint, title } from '../../form/builders.ts';
import { shown } from '../../form/shown.ts';
import { initIssueCountry, loadDocumentTypes } from '../../identity/document-types.ts';
import { codeOf } from '../../model/country-rules.ts';
import { documentType } from '../../model/identity-rules.ts';
import { getIssueCountryList } from '../../model/loaded/country-model.ts';
import { saveFormField } from '../../model/oa-model.ts';
import { session } from '../../model/session.ts';
import { addTrack, trackEvent } from '../../model/track.ts';
import { pictureItems } from '../../pictures/picture-tile.tsx';
import { deliverPictures } from '../../pictures/slot.ts';
import {
  checkDocumentType,
  documentTypeItem,
  issueCountry,
} from '../../sections/identity/issuer.ts';
import { SkipRow } from '../../sections/skip-row.tsx';
import { findExample, viewExample } from '../../sections/view-example.ts';
import { getIdTypeExampleUrl } from '../../service/web-site.ts';
import { followPictures, uploadedDocument } from './uploaded-document.ts';

const SECTION = 'OCR选择';
const track = (event: string) => trackEvent(SECTION, event);
const trackUpload = (event: string) => addTrack('开户-证件上传', `证件上传${event}`);

/**
 * The signal of the stack entry is handed on as end, which ties the uploaded document to this
 * step.
 */
const own = ({ signal: end }: StackEntry) => ({
  document: uploadedDocument({
    signal: end,
    beforePick() {
      track('点击上传证件');
      track('浮层曝光');
      return true;
    },
    onPicked: source => track(source === 'camera' ? '浮层点击拍照' : '浮层点击上传'),
  }),
  hasExample: signal(false),
});
type Step = FormStepEntry<ReturnType<typeof own>>;

/**
 * Pictures of the identity document, which fill in the applicant's identity, for QVSG and QVLX. Can be skipped.
 */
export default formStep({
  section: SECTION,
  customerService: { section: '证件上传', event: '证件上传-', source: 'document_uploading' },
  own,

  async loads(step: Step) {
    // unanswered until the applicant goes on or skips the step
    saveFormField('SG_SKIP_UPLOAD_DOCUMENT', null);
    initIssueCountry();
    await loadTypes(step);
  },
  prepare() {
    // An earlier choice is kept; without one the first offered type is preselected, so that the
    // picture slots can appear.
    if (!documentType()) saveFormField('oversea1_id_type_model', session.idTypes[0]);
  },
  // The issuing country is worth a row when there is more than one to choose from.
  form: ({ state: { own } }) => ({
    title: title(t('oaSgUploadDocumentTitle')),
    main: shown(
      [getIssueCountryList().length > 1, issueCountry],
      [true, () => documentTypeItem(trackType)],
    ),
    items: shown(
      [documentType() !== null, () => pictureItems(own.document.slots)],
      [own.hasExample.value, () => viewExample(exampleUrl)],
      [true, () => hint(t('oaSgUploadDocumentSubtitle'))],
    ),
  }),
  refreshOn: ['oversea1_id_type_model'],
  async onChange(key, step) {
    const isOtherIssuer = key === 'oversea1_issue_country';
    if (!isOtherIssuer && key !== 'oversea1_id_type_model') return;
    // The pictures belong to the former type or issuer, so they are dropped before anything new is
    // loaded.
    step.state.own.document.clear();
    if (!isOtherIssuer) return findExampleOfType(step);
    await loadTypes(step);
    // Needed here because refreshOn lists just the document type, and it has to wait until the new
    // types are there.
    step.state.form.refresh();
  },

  check: checkDocumentType,
  trackNext: () => track('点击下一步'),
  async next(step) {
    const { document } = step.state.own;
    if (!(await deliverPictures(document.slots))) return;
    // The mismatch is known once the reading has finished, so looking at it earlier could miss a
    // wrong document.
    await document.reading;
    // The applicant may have left during the wait; without this check a dialog or the next page
    // would open over another step.
    if (!step.isOnTop()) return;
    const { mismatch } = document;
    // Cleared before it is handled, so an applicant who cancels the dialog can tap again and go on
    // with the type they chose, unless a mismatch is set anew.
    document.mismatch = null;
    if (mismatch === 'not offered') return showToast(t('ocrDocumentTypeNon'));
    if (mismatch) return askWhichDocument(mismatch, step);
    saveFormField('SG_SKIP_UPLOAD_DOCUMENT', false);
    trackUpload('成功');
    await step.next();
  },
  below: step => (
    <SkipRow
      text={t('oaSgUploadDocumentSkip')}
      onSkip={() => skip(step)}
      onExplain={explainSkipping}
    />
  ),
});

function trackType(name: string) {
  track('选择证件类型');
  addTrack(`开户-${SECTION}`, `ocr页-选择${name}`);
}

async function loadTypes(step: Step) {
  await loadDocumentTypes(step);
  findExampleOfType(step);
}

/**
 * Falls back from the chosen type to the first offered one, and to null when there are no types at
 * all.
 */
const findExampleOfType = (step: Step) =>
  findExample(step, documentType()?.id_type ?? session.idTypes[0]?.id_type ?? null);

/**
 * Handed over as a function, so the address is worked out from the answers at the time of the
 * call.
 */
const exampleUrl = () =>
  getIdTypeExampleUrl(
    documentType()?.id_type ?? null,
    codeOf('oversea1_issue_country'),
    codeOf('live_country'),
  );

/**
 * Cancelling leaves type and pictures as they are, and confirming switches to the type that was
 * read. Either way the applicant stays on this step and has to tap next again.
 */
async function askWhichDocument(shown: Parameters<typeof followPictures>[0], step: Step) {
  trackUpload('-弹窗组件曝光');
  const isChanged = await showBaseDialog({
    content: t('ocrDocumentType', shown.type.name ?? ''),
    rightButton: t('determineChange'),
  });
  trackUpload(isChanged ? '-弹窗组件点击Modify' : '-弹窗组件点击Cancel');
  if (!isChanged) return;
  followPictures(shown);
  step.state.form.refresh();
}

async function skip(step: Step) {
  track('点击跳过');
  saveFormField('SG_SKIP_UPLOAD_DOCUMENT', true);
  // Both session fields are reset before moving on, so that the following steps find OCR off; the
  // base info page, for one, then doesn't look for its short variant.
  session.isOCR = false;
  session.ocrValidator = null;
  await step.next();
}

function explainSkipping() {
  trackUpload('-点击跳过问号');
  showBaseExplainDialog({
    title: t('oaSgUploadDocumentSkip'),
    content: t('oaSgUploadDocumentSkipTips'),
  });
}
