import { failure, type Result } from '../../common/result.ts';
import { isObject, type Reader } from '../../platform/record.ts';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Reads the error object of a refusal, which may be missing or broken. */
export function failureOf(data: unknown): Result<never> {
  if (!isObject(data)) return failure();
  const { error_code, error_message, error_description } = data;
  return failure(
    textOf(error_description),
    Number.isInteger(error_code) ? Number(error_code) : -1,
    textOf(error_message),
  );
}

const isEmptyList = (value: unknown) => Array.isArray(value) && !value.length;

/**
 * Reads `{ is_succ, data }`. An empty list counts as no data, also one without a known element. A `bare`
 * answer may be the data itself. Throws for anything else.
 */
export function resultOf<T>(body: unknown, read: Reader<T>, bare: boolean): Result<T> {
  const answer: unknown = typeof body === 'string' ? JSON.parse(body) : body;
  const isEnvelope = isObject(answer) && 'is_succ' in answer;
  if (!isEnvelope && !bare) throw new Error('the answer is no result');
  if (isEnvelope && answer.is_succ !== true) return failureOf(answer.data);
  const data = isEnvelope ? answer.data : answer;
  const value = data == null || isEmptyList(data) ? null : read(data, 'data');
  return { isSuccess: true, data: isEmptyList(value) ? null : value };
}
