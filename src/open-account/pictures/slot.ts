import { batch, computed, type ReadonlySignal, signal } from '@preact/signals';
import { failure, isRefusal, type Result, success } from '../../common/result.ts';
import { t } from '../../strings/text.ts';
import { showToast } from '../../ui/toast.ts';
import { topStep } from '../flow/stack.ts';
import {
  getFormField,
  getTempDataField,
  saveFormField,
  saveTempDataField,
  unsentKey,
} from '../model/oa-model.ts';
import type { ServerPicture } from '../model/pictures.ts';
import { saveSoon } from '../model/saved-application.ts';
import { isRegistered, type PictureAddress, saveRegistration } from '../model/stored-pictures.ts';
import { updatePicUrlToServer } from '../service/application-operations.ts';
import { getCustomerImageWithPath } from '../service/customer-file.ts';
import { askSource, type FileSource, pickFile } from './pick-file.ts';
import { isPdf, redrawn } from './redraw.ts';

/**
 * The pictures of a mainland identity card wait in memory until there is a customer id to store them
 * under.
 */
type HeldPicture = 'upload_pic_id_card_front' | 'upload_pic_id_card_back';

/** The server's reply: the picture's address, and what was read from it. */
interface Stored {
  url?: string | null;
}

export interface PictureOptions<R extends Stored> {
  /** The answer that stores the picture's address. */
  key: PictureAddress | HeldPicture;
  /** The step's signal. Nothing changes once it is aborted. */
  signal: AbortSignal;
  /** Uploads the picture or has it read. */
  send: (picture: Uint8Array, file: { isPdf: boolean }) => Promise<Result<R>>;
  /** Returns why a reading isn't accepted, or null. */
  refuse?: (reading: R) => string | null;
  /** Takes over an accepted reading. Runs only while the step is on top. */
  onAccepted?: (reading: R | null) => void;
  /** The field of the submitted application that gets the address. */
  registerAs?: ServerPicture;
  /** Sent with the address. When it changes, the picture is registered again. */
  registerWith?: () => Record<string, unknown>;
  /** For the front of a document: whether its back is asked for, too. False by default. */
  hasBack?: () => boolean;

  /** The title, and a drawing as the SVG text of a file in `ui/pictures/`. */
  title: () => string;
  hint: () => string;
  /** The message while the picture is missing; the title by default. */
  missing?: () => string;
  /** False if the document has no such side. True by default. */
  isAsked?: () => boolean;
  /** Asks for camera or album by default, with `allowsPdf` also for a PDF file. */
  source?: FileSource;
  allowsPdf?: boolean;
  /** Runs after a tap. False cancels it. */
  beforePick?: () => boolean | Promise<boolean>;
  /** For tracking events. */
  onPicked?: (source: FileSource) => void;
  /** Shows why a picture was refused; a toast by default. */
  tell?: (words: string) => void;
}

/**
 * "waiting": "next" will send the picture or register it with the submitted application. "failed": the
 * tile offers a retry.
 */
type PictureState = 'empty' | 'waiting' | 'sending' | 'failed' | 'delivered';

export interface PictureSlot
  extends Required<Pick<PictureOptions<Stored>, 'key' | 'title' | 'hint' | 'missing' | 'isAsked'>> {
  readonly state: ReadonlySignal<PictureState>;
  /** Null for a delivered picture that isn't loaded. */
  readonly picture: ReadonlySignal<Uint8Array | null>;
  readonly address: ReadonlySignal<string | null>;
  /** Opens camera or album and sends the result. */
  pick(): Promise<void>;
  /** Sends a picture. True once it is delivered. */
  take(picture: Uint8Array): Promise<boolean>;
  /** Sends what hasn't arrived yet. True once it is delivered. */
  deliver(): Promise<boolean>;
  clear(): void;
  /** Loads the picture of a stored address. */
  loadPreview(): Promise<void>;
}

/** The signals of steps that are picking a file. */
const picking = new WeakSet<AbortSignal>();

/**
 * One picture of a step, from the camera to the server:
 *
 *     own: ({ signal }) => ({
 *       proof: pictureSlot({
 *         key: 'pic_residence',
 *         signal,
 *         send: uploadPicWithPhoto,
 *         registerAs: 'pic_residence',
 *         title: () => t('oaHkResidenceUploadTitle'),
 *         hint: () => addressDrawing,
 *       }),
 *     }),
 *     form: step => ({ main: [pictureItem(step.state.own.proof)] }),
 *     next: async step => {
 *       if (await deliverPictures([step.state.own.proof])) await step.next();
 *     }
 *
 * A step that reads a document calls `readDocument` when a side was accepted; the sides of a mainland
 * identity card, each read by itself, come from `cardPictures`.
 */
export function pictureSlot<R extends Stored>(options: PictureOptions<R>): PictureSlot {
  const { key, signal: end, registerAs, registerWith = () => ({}), tell = showToast } = options;
  const { title, hint, missing = title, isAsked = () => true } = options;
  const activity = signal<'sending' | 'failed' | null>(null);
  /** The delivery of the newest picture. Older ones no longer count. */
  let delivery: Promise<boolean> | null = null;
  let turn = 0;
  let step = topStep();
  /** Stored but not registered yet: a retry needn't send it again. */
  let stored: { picture: Uint8Array; reading: R | null } | null = null;

  const unsent = () => getTempDataField<Uint8Array>(unsentKey(key));
  const held = () => getTempDataField<Uint8Array>(key);
  const addressKey = isHeldPicture(key) ? null : key;
  const address = () => (addressKey ? getFormField(addressKey) || null : null);
  const field = () => (registerAs && getFormField('customer_id') ? registerAs : null);

  const isDelivered = () => {
    if (unsent()) return false;
    if (!addressKey) return held() !== null;
    const registered = field();
    return !!address() && (!registered || isRegistered(addressKey, registered, registerWith()));
  };
  const state = computed<PictureState>(() => {
    if (activity.value === 'sending') return 'sending';
    if (isDelivered()) return 'delivered';
    if (!unsent() && !address()) return 'empty';
    return activity.value ?? 'waiting';
  });

  /** Starts a delivery, which makes the one before late. `work` asks `isLate` after every wait. */
  function start(work: (isLate: () => boolean) => Promise<boolean>) {
    const own = ++turn;
    step = topStep();
    const isLate = () => own !== turn || end.aborted;
    activity.value = 'sending';
    const run = work(isLate).finally(() => {
      if (own !== turn) return;
      delivery = null;
      if (activity.peek() === 'sending') activity.value = null;
    });
    delivery = run;
    return run;
  }

  function dropUnsent() {
    stored = null;
    saveTempDataField(unsentKey(key), null);
  }

  function dropAddress() {
    if (!addressKey) return;
    saveTempDataField(key, null);
    if (address()) saveFormField(addressKey, null);
    saveSoon();
  }

  /** A refused picture is dropped. After any other failure it stays for a retry. */
  function fail(reply: Result<unknown>) {
    if (!isRefusal(reply)) activity.value = 'failed';
    else if (unsent()) dropUnsent();
    else dropAddress();
    tell(reply.message || reply.detail || t('networkErrorPleaseCheck'));
    return false;
  }

  async function send(isLate: () => boolean): Promise<boolean> {
    const picture = unsent();
    if (picture && stored?.picture !== picture) {
      const reply = await options.send(picture, { isPdf: isPdf(picture) });
      if (isLate()) return false;
      if (!reply.isSuccess) return fail(reply);
      const words = (reply.data && options.refuse?.(reply.data)) ?? null;
      if (words !== null) {
        dropUnsent();
        tell(words);
        return false;
      }
      if (addressKey && !reply.data?.url) return fail(failure());
      stored = { picture, reading: reply.data };
    }

    const url = picture ? (stored?.reading?.url ?? null) : address();
    const registered = field();
    const details = registerWith();
    if (addressKey && registered) {
      const reply = await updatePicUrlToServer(registered, url, { moreData: details });
      if (isLate()) return false;
      if (!reply.isSuccess) return fail(reply);
    }

    const reading = stored?.reading ?? null;
    batch(() => {
      activity.value = null;
      if (picture) saveTempDataField(key, picture);
      dropUnsent();
      if (!addressKey) return;
      saveFormField(addressKey, url);
      if (registered && url)
        saveRegistration(addressKey, registered, url, { details, hasBack: options.hasBack?.() });
    });
    saveSoon();
    if (picture && topStep() === step) options.onAccepted?.(reading);
    return true;
  }

  const slot: PictureSlot = {
    key,
    title,
    hint,
    missing,
    isAsked,
    state,
    picture: computed(() => unsent() ?? held()),
    address: computed(address),

    async pick() {
      if (picking.has(end)) return;
      picking.add(end);
      try {
        if (options.beforePick && !(await options.beforePick())) return;
        const source = options.source ?? (await askSource({ pdf: options.allowsPdf ?? false }));
        const file = source && !end.aborted ? await pickFile(source) : null;
        if (!file || !source || end.aborted) return;
        options.onPicked?.(source);
        slot.take(file);
      } finally {
        picking.delete(end);
      }
    },

    take: picture =>
      start(async isLate => {
        batch(() => {
          dropUnsent();
          dropAddress();
        });
        const ready = await redrawn(picture);
        if (isLate()) return false;
        saveTempDataField(unsentKey(key), ready);
        return send(isLate);
      }),

    async deliver() {
      if (delivery) {
        const own = turn;
        const isDone = await delivery;
        // the picture or its details were changed during the delivery
        return isDone || own !== turn ? slot.deliver() : false;
      }
      if (state.peek() === 'empty') return false;
      return state.peek() === 'delivered' || start(send);
    },

    clear() {
      turn++;
      delivery = null;
      activity.value = null;
      batch(() => {
        dropUnsent();
        saveTempDataField(key, null);
        dropAddress();
      });
    },

    async loadPreview() {
      const path = address();
      if (!path || path.endsWith('pdf') || slot.picture.peek()) return;
      const picture = await getCustomerImageWithPath(path);
      if (picture && !end.aborted && path === address() && !slot.picture.peek())
        saveTempDataField(key, picture);
    },
  };
  return slot;
}

const isHeldPicture = (key: string): key is HeldPicture => key.startsWith('upload_pic_id_card_');

/** The sides that the document has. */
export const askedSlots = (slots: readonly PictureSlot[]) => slots.filter(slot => slot.isAsked());

/**
 * Clears the sides that the document doesn't have. Call it for each new picture: they show an earlier document, and
 * would be sent if its type were chosen again.
 */
export function dropHidden(slots: readonly PictureSlot[]) {
  for (const slot of slots) if (!slot.isAsked()) slot.clear();
}

export const areDelivered = (slots: readonly PictureSlot[]) =>
  askedSlots(slots).every(({ state }) => state.value === 'delivered');

/** For "next": shows which picture is missing, or delivers the rest while the step is covered. */
export async function deliverPictures(slots: readonly PictureSlot[]): Promise<boolean> {
  const empty = askedSlots(slots).find(({ state }) => state.peek() === 'empty');
  if (empty) {
    showToast(empty.missing());
    return false;
  }
  if (areDelivered(slots)) return true;
  let isDone = true;
  const deliverAll = async () => {
    // a failed delivery has shown why
    for (const slot of askedSlots(slots)) isDone &&= await slot.deliver();
    return success();
  };
  await (topStep()?.load(deliverAll, 'silent') ?? deliverAll());
  return isDone;
}
