/**
 * Answers may come in another order than they were asked for. The returned function takes the time at which
 * one was asked for, and tells whether none that was asked for later has been taken before.
 */
export function newestAnswer(): (askedAt: number) => boolean {
  let newest = 0;
  return askedAt => {
    if (askedAt < newest) return false;
    newest = askedAt;
    return true;
  };
}
