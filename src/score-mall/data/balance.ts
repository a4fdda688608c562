import { bool, int, list, optional, type Read, record, text } from '../../platform/record.ts';

/** The user's coins and how many days in a row they have checked in. */
export const UserSignInfo = record({
  today: optional(text()),
  todaySign: bool(false),
  /** Days in a row with a check-in, as the server spells "duration". */
  dration: int(0),
  userScore: int(0),
  signDaysScores: list(
    record({
      day: optional(text()),
      score: optional(int()),
      sign: optional(bool()),
      surprise: optional(bool()),
    }),
  ),
});
export type UserSignInfo = Read<typeof UserSignInfo>;

/** Shown until the first answer. */
export const noSignInfo: UserSignInfo = {
  today: '--',
  todaySign: false,
  dration: -1,
  userScore: -1,
  signDaysScores: [],
};

export const numberOrDashes = (value: number) => (value < 0 ? '--' : String(value));

/** The coins that expire soon, and the address of the rules. */
export const ScoreExpire = record({
  show_toast: bool(false),
  will_expire_score: int(0),
  total_score: optional(int()),
  /** In milliseconds. */
  expire_ts: int(0),
  userUUID: int(0),
  rule_url: text(''),
});
export type ScoreExpire = Read<typeof ScoreExpire>;

/** Local calendar days until the day on which the coins expire, at least one. */
export function expireDuration({ expire_ts }: ScoreExpire, now: number): number {
  const day = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  return Math.max(1, (day(new Date(expire_ts)) - day(new Date(now))) / 86_400_000);
}

/** The answer to a check-in: the seven days of the current cycle. */
export const ScoreSignIn = record({
  total_score: optional(int()),
  date: optional(text()),
  has_sign_in: optional(bool()),
  can_sign_in: optional(bool()),
  sign_in_records: list(record({ date: optional(text()), score: optional(int()) }), []),
  /** Whether today's check-in had already been made. */
  before_has_sign_in: optional(bool()),
});
export type ScoreSignIn = Read<typeof ScoreSignIn>;

/** The index of today's record, or -1. */
export const todayIndex = ({ date, sign_in_records }: ScoreSignIn) =>
  sign_in_records.findIndex(day => day.date === date);

/** Whether the answer has all seven days, today among them. */
export const showSignIn = (answer: ScoreSignIn) =>
  answer.can_sign_in === true && answer.sign_in_records.length === 7 && todayIndex(answer) >= 0;
