export type Platform = 'android' | 'ios' | 'other';

/** An iPad may call itself a Macintosh, but has touch points. */
export function platform(): Platform {
  const { userAgent, maxTouchPoints } = navigator;
  if (/Android/i.test(userAgent)) return 'android';
  if (/iPhone|iPad/.test(userAgent)) return 'ios';
  return /Macintosh/.test(userAgent) && maxTouchPoints > 0 ? 'ios' : 'other';
}

export const isAndroid = () => platform() === 'android';
export const isIOS = () => platform() === 'ios';
