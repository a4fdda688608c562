/**
 * For answers that may come out of order. The returned function takes the time of a request and accepts its answer,
 * unless it has accepted that of a later request before.
 */
export function newestAnswer(): (askedAt: number) => boolean {
  let newest = 0;
  return askedAt => {
    if (askedAt < newest) return false;
    newest = askedAt;
    return true;
  };
}
