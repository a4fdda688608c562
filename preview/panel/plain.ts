/** A value as a person reads it: bytes counted, and texts that hold JSON opened up. */
export function plain(value: unknown): unknown {
  if (typeof value === 'string') return opened(value);
  if (ArrayBuffer.isView(value)) return `${value.byteLength} bytes`;
  if (Array.isArray(value)) return value.map(plain);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, plain(item)]));
}

function opened(text: string): unknown {
  if (!/^[[{]/.test(text)) return text;
  try {
    return plain(JSON.parse(text));
  } catch {
    return text;
  }
}

/** Undefined where a text is no JSON; an empty one is null. */
export function parsed(text: string): unknown {
  try {
    return JSON.parse(text.trim() || 'null');
  } catch {
    return undefined;
  }
}
