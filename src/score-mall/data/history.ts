/*
 * Describes a page of the coin history and writes an amount with its sign.
 */
import { int, list, optional, type Read, record, text } from '../../platform/record.ts';

/**
 * `score` alone has no fallback: one record without it fails the read of the whole page, whereas
 * missing `records` give an empty list.
 */
export const ScoreHistoryItem = record({
  reason: optional(text()),
  desc: optional(text()),
  score: int(),
  /** In seconds. */
  ts: int(0),
});
export type ScoreHistoryItem = Read<typeof ScoreHistoryItem>;

export const ScoreHistory = record({
  total_num: optional(int()),
  records: list(ScoreHistoryItem, []),
  total_score: int(0),
  will_expire_score: int(0),
  /** In seconds. */
  will_expire_ts: int(0),
  page_num: optional(int()),
  page_size: optional(int()),
});
export type ScoreHistory = Read<typeof ScoreHistory>;

/** Such as "+5", "-3" or "+0". */
export const signed = (score: number) => (score < 0 ? String(score) : `+${score}`);
