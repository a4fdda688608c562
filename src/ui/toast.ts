import { signal } from '@preact/signals';
import { onAnnouncement } from '../common/announce.ts';

interface Message {
  id: number;
  text: string;
  /** A quarter turn, for screens that are held sideways. */
  turned: boolean;
  /** The length of a count-down, which blocks the screen; null for a plain message. */
  seconds: number | null;
}

/** One message at a time; each takes the place of the one before. */
export const message = signal<Message | null>(null);
let lastId = 0;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Longer texts stay longer. Without a text nothing happens, and what is shown stays. */
export function showToast(text: string | null | undefined, { turned = false } = {}) {
  if (!text) return;
  const seconds = text.length < 10 ? 2 : text.length < 20 ? 3 : 4;
  show({ text, turned, seconds: null }, seconds);
}

/** A count-down over the whole screen; ended early, it never calls back. */
export function showCountdown(
  text: string | null | undefined,
  seconds: number,
  onEnd?: () => void,
) {
  if (text) show({ text, turned: false, seconds }, seconds, onEnd);
}

onAnnouncement(showToast);

/** Ends a count-down early. Any other message stays. */
export function endCountdown() {
  if (message.peek()?.seconds != null) dismissToast();
}

export function dismissToast() {
  clearTimeout(timer);
  message.value = null;
}

function show(next: Omit<Message, 'id'>, seconds: number, onEnd?: () => void) {
  dismissToast();
  message.value = { id: ++lastId, ...next };
  timer = setTimeout(() => {
    dismissToast();
    onEnd?.();
  }, seconds * 1000);
}
