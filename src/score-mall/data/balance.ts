import { bool, int, list, optional, type Read, record, text } from '../../platform/record.ts';

/** The user's coins and how many days in a row they have checked in. */
export const UserSignInfo = record({
  today: optional(text()),
  todaySign: bool(false),
  /** Spelt as the server spells it. */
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

/** Before the first answer. */
export const noSignInfo: UserSignInfo = {
  today: '--',
  todaySign: false,
  dration: -1,
  userScore: -1,
  signDaysScores: [],
};

export const numberOrDashes = (value: number) => (value < 0 ? '--' : String(value));

/** Coins that are about to expire, and where the rules are. */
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

/** Local calendar days from today to the day on which the coins expire, at least one. */
export function expireDuration({ expire_ts }: ScoreExpire): number {
  const day = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  return Math.max(1, (day(new Date(expire_ts)) - day(new Date())) / 86_400_000);
}

/** The answer to a check-in: the seven days of the current cycle. */
export const ScoreSignIn = record({
  total_score: optional(int()),
  date: optional(text()),
  has_sign_in: optional(bool()),
  can_sign_in: optional(bool()),
  sign_in_records: list(record({ date: optional(text()), score: optional(int()) }), []),
  /** Whether the day's check-in had been made before this one was asked for. */
  before_has_sign_in: optional(bool()),
});
export type ScoreSignIn = Read<typeof ScoreSignIn>;

/** The position of today among the records, -1 when it is not there. */
export const todayIndex = ({ date, sign_in_records }: ScoreSignIn) =>
  sign_in_records.findIndex(day => day.date === date);

/** Whether there is a whole cycle to show, with today in it. */
export const showSignIn = (answer: ScoreSignIn) =>
  answer.can_sign_in === true && answer.sign_in_records.length === 7 && todayIndex(answer) >= 0;
