import { type TextKey, t } from '../../../strings/text.ts';
import { showBaseDialog, showBaseExplainDialog } from '../../../ui/dialog.tsx';
import documentFront from '../../../ui/pictures/ic_upload_document_first.svg?raw';
import documentBack from '../../../ui/pictures/ic_upload_document_second.svg?raw';
import passportFront from '../../../ui/pictures/ic_upload_passport_first.svg?raw';
import { showToast } from '../../../ui/toast.ts';
import { type FormStep, type FormStepEntry, formStep } from '../../flow/form-step.tsx';
import type { StackEntry } from '../../flow/stack.ts';
import { hint, title, warning } from '../../form/builders.ts';
import { FormBottomButton } from '../../form/form-bottom-button.tsx';
import { type FormItem, FormPadding } from '../../form/items.ts';
import { shown } from '../../form/shown.ts';
import type { AnswerKey } from '../../model/answers.ts';
import type { OCRUserInfo } from '../../model/loaded/server-records.ts';
import { getFormField, saveFormField } from '../../model/oa-model.ts';
import { display, isPassport, type OverseaIdTypeModel } from '../../model/option-values.ts';
import type { ServerPicture } from '../../model/pictures.ts';
import { isAsked } from '../../model/questions.ts';
import { forgetReading, recallReading } from '../../model/recognised-identity.ts';
import { session } from '../../model/session.ts';
import type { PictureAddress } from '../../model/stored-pictures.ts';
import { addTrack } from '../../model/track.ts';
import { pictureItems } from '../../pictures/picture-tile.tsx';
import { readDocument, untilRead } from '../../pictures/read-document.ts';
import { deliverPictures, dropHidden, type PictureSlot, pictureSlot } from '../../pictures/slot.ts';
import { uploadPicWithData } from '../../service/application-operations.ts';
import { documentTypeItem } from './document-type.ts';

type Side = readonly [key: PictureAddress, registerAs: ServerPicture];

/** A document that Hong Kong's applicants photograph before the submission or put off until after it. */
interface HkDocument extends Pick<FormStep<Own>, 'canPop' | 'before'> {
  /** The section in tracking events. */
  section: string;
  title: TextKey;
  /** The document's name in the advice about pictures. */
  noun: TextKey;

  type: 'oversea1_id_type_model' | 'HK_TRAVEL_DOCUMENT_TYPE';
  types: () => readonly OverseaIdTypeModel[];
  /** The type can't be changed. False by default. */
  isTypeFixed?: () => boolean;
  /** Loads the types and chooses one. */
  loads: (step: DocumentStep) => Promise<void>;

  pictures: readonly [front: Side, back: Side];
  /** True if the pictures are put off. */
  isPutOff: 'HK_SKIP_UPLOAD_ID_DOCUMENT' | 'HK_SKIP_UPLOAD_TRAVEL_DOCUMENT';
  /** The answer that marks the pictures as missing in the submitted application. */
  isMissing: 'MISSING_PICTURE_ID' | 'MISSING_PICTURE_ID2';

  reading: 'identity' | 'travel';
  /** The country that has to have issued the document. */
  issuer: () => string | null;
  /** False accepts documents of every issuer and type. */
  isJudged: () => boolean;
  /** Saves what was read. */
  save: (read: OCRUserInfo) => void;
  /** The message for a wrong document. */
  invalid: TextKey;
  /**
   * Keeps what was read until "next", which asks about a wrong document once. Otherwise it fills the form
   * at once, and a wrong document has to be replaced. False by default.
   */
  waitsForNext?: boolean;

  /** Items above the type, and below it. */
  above?: (step: DocumentStep) => FormItem[];
  details?: () => FormItem[];
  subtitle?: () => FormItem;
  /** Sends further data to the submitted application. Returns false if they were refused. */
  send?: (step: DocumentStep) => Promise<boolean>;
}

/** A type: the pictures show that listed type, not the chosen one. */
type Verdict = 'fits' | 'invalid' | OverseaIdTypeModel;

interface Own {
  slots: readonly PictureSlot[];
  reading: Promise<void> | null;
  /** What was read but isn't saved yet. */
  read: OCRUserInfo | null;
  verdict: Verdict;
  /** The pictures show a document of the issuer: they stay when its type changes. */
  isRecognised: boolean;
  /** Counts how often the applicant went on: earlier readings no longer count. */
  departures: number;
}
export type DocumentStep = FormStepEntry<Own>;

const track = (event: string) => addTrack('开户-证件上传', event);

export function documentStep(document: HkDocument) {
  const { section, type, types, isPutOff, pictures } = document;
  const chosen = () => getFormField(type);

  function own(step: StackEntry): Own {
    const side = ([key, registerAs]: Side, place: number) =>
      pictureSlot({
        key,
        registerAs,
        signal: step.signal,
        send: uploadPicWithData,
        ...(place === 0 ? front : back)(chosen),
        isAsked: () => isAsked(key),
        hasBack: () => place === 0 && isAsked(pictures[1][0]),
        onAccepted() {
          const { own } = (step as DocumentStep).state;
          dropHidden(own.slots);
          own.reading = untilRead(read(step as DocumentStep));
        },
      });
    return {
      slots: pictures.map(side),
      reading: null,
      read: null,
      verdict: 'fits',
      isRecognised: false,
      departures: 0,
    };
  }

  /** Not after the submission, when the identity is known. */
  const isRead = () => !document.waitsForNext || !session.isContinueStatus;

  async function read(step: DocumentStep) {
    const { own, form } = step.state;
    own.read = null;
    own.verdict = 'fits';
    if (!isRead()) return;
    const { departures } = own;
    const reply = await readDocument({
      slots: own.slots,
      idType: chosen()?.id_type ?? null,
      issueCountry: document.issuer(),
    });
    if (!reply || departures !== own.departures) return;
    if (document.waitsForNext) session.isOCR = reply.isSuccess;
    own.read = reply.data ?? null;
    own.isRecognised = !!reply.data && reply.data.issue_country_code === document.issuer();
    // the last pictures may have been another person's
    if (!own.read) forgetReading(document.reading);
    else if (!document.waitsForNext) takeOver(own);
    form.refresh();
  }

  function takeOver(own: Own) {
    if (!own.read) return;
    own.verdict = judge(own.read);
    if (own.verdict === 'invalid') forgetReading(document.reading);
    else document.save(own.read);
    own.read = null;
  }

  function judge({ id_type, issue_country_code }: OCRUserInfo): Verdict {
    if (!document.isJudged() || !id_type || !issue_country_code) return 'fits';
    const shown = types().find(type => type.id_type === id_type);
    if (issue_country_code !== document.issuer() || !shown) return 'invalid';
    return id_type === chosen()?.id_type ? 'fits' : shown;
  }

  /** Returns false if the applicant has to do something about the document. */
  async function acceptReading(step: DocumentStep): Promise<boolean> {
    const { own } = step.state;
    takeOver(own);
    const { verdict } = own;
    if (document.waitsForNext) own.verdict = 'fits';
    if (verdict === 'fits') return true;
    if (verdict === 'invalid') await showBaseExplainDialog({ content: t(document.invalid) });
    else await offerType(verdict, step);
    return false;
  }

  async function offerType(shown: OverseaIdTypeModel, step: DocumentStep) {
    const isChanged = await showBaseDialog({
      content: t('documentDiffersFromActualUpload', display(shown)),
      rightButton: t('determineChange'),
    });
    if (!isChanged) return;
    saveFormField(type, shown);
    step.state.own.verdict = 'fits';
    keepReading(step);
  }

  /** The pictures stay, so what was read from them is restored. */
  function keepReading({ state }: DocumentStep) {
    recallReading(document.reading);
    state.form.refresh();
  }

  function typeChanged(step: DocumentStep) {
    const { own } = step.state;
    if (document.waitsForNext && own.isRecognised) return keepReading(step);
    own.read = null;
    for (const slot of own.slots) slot.clear();
  }

  const typeItem = (step: DocumentStep) =>
    documentTypeItem(type, {
      types: types(),
      isFixed: document.isTypeFixed?.() ?? false,
      onOther: () => typeChanged(step),
    });

  function goOn(step: DocumentStep, { isLater }: { isLater: boolean }) {
    const { own } = step.state;
    own.departures++;
    own.read = null;
    saveFormField(isPutOff, isLater);
    return step.next();
  }

  function skip(step: DocumentStep) {
    if (step.cover.peek() || !step.state.form.check() || !hasType()) return;
    track(`${section}-点击跳过`);
    goOn(step, { isLater: true });
  }

  function hasType() {
    if (!chosen()) showToast(t('oaNoIdTypes'));
    return !!chosen();
  }

  return formStep<Own>({
    ...(document.canPop && { canPop: document.canPop }),
    ...(document.before && { before: document.before }),
    own,
    async loads(step) {
      track(`${section}-页面曝光`);
      await document.loads(step);
    },
    form: step => ({
      title: title(t(document.title)),
      main: shown(
        [true, () => document.above?.(step) ?? []],
        [!types().length && !chosen(), () => warning(t('oaNoIdTypes'))],
        [types().length > 0 && hasChoice(document), () => typeItem(step)],
        [true, () => document.details?.().map(inCard) ?? []],
      ),
      items: shown(
        [!!document.subtitle, () => document.subtitle!()],
        [!!chosen(), () => pictureItems(step.state.own.slots)],
        [true, () => advice(t(document.noun))],
      ),
    }),
    refreshOn: [type, 'oversea1_id_long_time_valid'],
    check: hasType,
    trackNext: () => track(`${section}-点击下一步`),
    async next(step) {
      if (!(await deliverPictures(step.state.own.slots))) return;
      await step.state.own.reading;
      if (!step.isOnTop()) return;
      if (!session.isContinueStatus) {
        if (await acceptReading(step)) await goOn(step, { isLater: false });
        return;
      }
      if (document.send && !(await document.send(step))) return;
      saveFormField(document.isMissing as AnswerKey, null);
      await step.next();
    },
    below: step =>
      !session.isContinueStatus && (
        <FormBottomButton
          safeArea
          padding="0 20px 10px"
          outlined
          text={t('oaHkUploadDocumentSkip')}
          onTap={() => skip(step)}
        />
      ),
  });
}

const inCard = (item: FormItem): FormItem => ({ ...item, padding: FormPadding.cardItem });

/** A travel document of a single type needs no choice. */
const hasChoice = ({ reading, types }: HkDocument) => reading === 'identity' || types().length > 1;

type ChosenType = () => OverseaIdTypeModel | null;
const front = (chosen: ChosenType) => ({
  title() {
    const name = display(chosen());
    if (isPassport(chosen()?.id_type)) return t('oaUploadPicPassportFrontText2');
    return name ? t('oaHkUploadDocumentFront', name) : t('oaUploadPicDocumentFrontText2');
  },
  hint: () => (isPassport(chosen()?.id_type) ? passportFront : documentFront),
  missing: () => t('oaUploadPicDocumentFrontText2'),
});
const back = (chosen: ChosenType) => ({
  title: () => t('oaHkUploadDocumentBack', display(chosen())),
  hint: () => documentBack,
  missing: () => t('oaUploadPicDocumentBackText2'),
});

const advice = (noun: string) => hint(t('oaHkUploadDocumentTips', noun, noun, noun));
