/** Whole seconds since a moment in milliseconds, as text. */
export const getFromNowSeconds = (start: number) => String(Math.trunc((Date.now() - start) / 1000));
