import { onResume } from '../platform/on-resume.ts';
import { configuration, renewConfiguration } from './common-model.ts';
import { needsNewToken, type Result } from './result.ts';

/** Equal reads share an answer if they are asked within this time. */
const MOMENT_MS = 1000;
const LONG_AGO = Number.NEGATIVE_INFINITY;

/** Sends the request of a read, and ends it when `end` is aborted. */
type Question<T> = (end: AbortSignal) => Promise<Result<T>>;

interface Read<T> {
  askedAt: number;
  readers: number;
  answer: Promise<Result<T>>;
  /** Asks again: all readers get the newer answer. */
  ask(): void;
  stop(): void;
}

/** Reads without an answer, by key. */
const open = new Map<string, Read<unknown>>();

const askAllAgain = () => {
  for (const read of open.values()) read.ask();
};
// the connection may have died in the background
onResume(askAllAgain);
// answers depend on the token and the language
configuration.subscribe(askAllAgain);

let until: AbortSignal | undefined;

/**
 * Calls `start`. The reads that it asks for before its first `await` end with `end`, the signal of a page or step: their
 * promises then never settle, so that nothing follows.
 */
export function readUntil<T>(end: AbortSignal | undefined, start: () => T): T {
  const before = until;
  until = end;
  try {
    return start();
  } finally {
    until = before;
  }
}

/**
 * Asks a question, identified by its key. If an older equal read is still open, it is ended and all its readers get
 * the new answer: browsers hold back a request while another one for the same address is open.
 */
export function read<T>(key: string, question: Question<T>): Promise<Result<T>> {
  const end = until;
  if (end?.aborted) return new Promise(() => {});
  const read = (open.get(key) as Read<T> | undefined) ?? createRead(key, question);
  if (performance.now() - read.askedAt > MOMENT_MS) read.ask();
  read.readers += 1;
  return new Promise(resolve => {
    read.answer.then(result => end?.aborted || resolve(result));
    end?.addEventListener('abort', () => {
      read.readers -= 1;
      if (!read.readers) read.stop();
    });
  });
}

/**
 * Sends something that changes the back end, and only once: it may have arrived although the answer is lost. With
 * `again` it is sent once more if its token was refused: the back end has done nothing then.
 */
export async function write<T>(
  send: () => Promise<Result<T>>,
  { again = false } = {},
): Promise<Result<T>> {
  let result = await send();
  if (needsNewToken(result)) {
    await renewConfiguration();
    if (again) result = await send();
  }
  // their answers may be older than this change
  for (const read of open.values()) read.askedAt = LONG_AGO;
  return result;
}

function createRead<T>(key: string, question: Question<T>): Read<T> {
  let request = new AbortController();
  let renewal: Promise<void> | undefined;
  let isRenewed = false;
  let settle: (result: Result<T>) => void;
  const read: Read<T> = {
    askedAt: LONG_AGO,
    readers: 0,
    answer: new Promise(resolve => {
      settle = resolve;
    }),
    async ask() {
      request.abort();
      request = new AbortController();
      const { signal } = request;
      read.askedAt = performance.now();
      const result = await question(signal);
      if (!signal.aborted && needsNewToken(result) && !isRenewed) {
        renewal ??= renewConfiguration().then(() => {
          isRenewed = true;
        });
        await renewal;
        // if the host had new settings, all reads have been asked again by now
        if (!signal.aborted) read.ask();
      }
      if (signal.aborted) return;
      read.stop();
      settle(result);
    },
    stop() {
      request.abort();
      if (open.get(key) === read) open.delete(key);
    },
  };
  open.set(key, read as Read<unknown>);
  return read;
}
