import { failure, type Result, success } from '../../common/result.ts';
import { t } from '../../strings/text.ts';
import { showBaseExplainDialog } from '../../ui/dialog.tsx';
import backDrawing from '../../ui/pictures/ic_upload_id_card_back.svg?raw';
import frontDrawing from '../../ui/pictures/ic_upload_id_card_front.svg?raw';
import type { OCRUserInfo } from '../model/loaded/server-records.ts';
import { forgetReading, saveRecognisedCard } from '../model/recognised-identity.ts';
import { session } from '../model/session.ts';
import { uploadPicWithPhoto } from '../service/application-operations.ts';
import { getOCRBaseInfo } from '../service/identity-operations.ts';
import type { PictureOptions } from './slot.ts';

type Card = Partial<OCRUserInfo>;
type CardSide = Required<
  Pick<
    PictureOptions<Card>,
    'send' | 'refuse' | 'onAccepted' | 'tell' | 'title' | 'missing' | 'hint'
  >
>;

/** After this many failed readings pictures pass unread: whoever reviews the application reads them. */
const MOST_FAILURES = 3;

const explain = (content: string) => void showBaseExplainDialog({ content });

/**
 * The slot options for the two sides of a mainland identity card. Before the submission the front fills
 * the form; after it unread pictures are uploaded.
 */
export function cardPictures({ isSubmitted }: { isSubmitted: boolean }): {
  front: CardSide;
  back: CardSide;
  /** Counts failed readings from 0 again. */
  restart(): void;
} {
  let failures = 0;

  const sendUnread = (picture: Uint8Array): Promise<Result<Card>> =>
    isSubmitted ? uploadPicWithPhoto(picture) : Promise.resolve(success());

  async function read(picture: Uint8Array): Promise<Result<Card>> {
    if (!isSubmitted && failures >= MOST_FAILURES) return sendUnread(picture);
    session.isTempIdCard = false;
    const reply = await getOCRBaseInfo(picture, { allow_expired: false });
    if (reply.data) return reply;
    failures += 1;
    if (reply.isSuccess) return failure(t('oaOcrToast'));
    return { ...reply, message: reply.detail || reply.message };
  }

  const isUnread = ({ side }: Card) => side === undefined;
  const noteReading = () => {
    failures = 0;
    if (!isSubmitted) session.isOCR = true;
  };

  return {
    restart() {
      failures = 0;
    },
    front: {
      title: () => t('oaUploadPicIdCardFrontText2'),
      missing: () => t('oaUploadPicIdCardFrontToast'),
      hint: () => frontDrawing,
      tell: explain,
      send: read,
      refuse(card) {
        if (isUnread(card)) return null;
        if (card.side !== 0) return t('oaOcrToast1');
        return card.id_no ? null : t('oaOcrToast');
      },
      onAccepted(card) {
        if (isSubmitted) return;
        // what was read before may be another person's
        if (!card || isUnread(card)) return forgetReading();
        noteReading();
        saveRecognisedCard(card as OCRUserInfo);
      },
    },
    back: {
      title: () => t('oaUploadPicIdCardBackText2'),
      missing: () => t('oaUploadPicIdCardBackToast'),
      hint: () => backDrawing,
      tell: explain,
      // the back of a temporary card can't be read
      send: picture => (session.isTempIdCard ? sendUnread(picture) : read(picture)),
      refuse: card => (isUnread(card) || card.side === 1 ? null : t('oaOcrToast1')),
      onAccepted(card) {
        if (!card || isUnread(card)) return;
        noteReading();
        session.isTempIdCard = card.temp_id_card === true;
      },
    },
  };
}
