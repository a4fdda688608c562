import { failure, type Result } from '../../common/result.ts';
import { isObject, type Reader } from '../../platform/record.ts';

/** Reads `{ is_succ, data }`. A `bare` answer may be the data itself. Throws for anything else. */
export const envelope =
  (bare: boolean): Reader<Result<unknown>> =>
  body => {
    const answer: unknown = typeof body === 'string' ? JSON.parse(body) : body;
    const isEnvelope = isObject(answer) && 'is_succ' in answer;
    if (!isEnvelope && !bare) throw new Error('the answer is no result');
    if (!isEnvelope) return { isSuccess: true, data: answer };
    return answer.is_succ === true ? { isSuccess: true, data: answer.data } : refusal(answer.data);
  };

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Reads the error object of a refusal, which may be missing or broken. */
function refusal(data: unknown): Result<never> {
  if (!isObject(data)) return failure();
  const { error_code, error_message, error_description } = data;
  return failure(
    textOf(error_description),
    Number.isInteger(error_code) ? Number(error_code) : -1,
    textOf(error_message),
  );
}
