const SECRET = /token|^(verify_code|captcha_token|code|code_challenge|card_no|password)$/i;
const MASK = '***';
/** A bank card as recognition answers it; house numbers are shorter. */
const CARD_NUMBER = /("number"\s*:\s*")\d{12,}/g;
const isSecret = (key: string, text: string) =>
  SECRET.test(key) || (key === 'number' && /^\d{12,}$/.test(text));

/** A copy without the texts that nobody may read in a log; a numeric "code" is an error code and stays. */
export function redact(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(redact);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [
      key,
      typeof item === 'string' && item !== '' && isSecret(key, item) ? MASK : redact(item),
    ]),
  );
}

const SECRET_PAIR =
  /(["']?\b(?:\w*token\w*|verify_code|code|code_challenge|card_no|password)["']?\s*[=:]\s*)("(?:[^"\\]|\\.)*"?|'[^']*'|(?!\d+\b)[^\s&,;}\])"']+)/gi;
const BEARER = /\bBearer\s+[\w.~+/=-]+/gi;

/** The same for a text: JSON, an address or a sentence that holds such pairs. */
export function redactText(text: string): string {
  if (/^\s*[[{]/.test(text)) {
    try {
      return JSON.stringify(redact(JSON.parse(text)));
    } catch {
      // not JSON after all
    }
  }
  return text
    .replace(BEARER, `Bearer ${MASK}`)
    .replace(SECRET_PAIR, `$1${MASK}`)
    .replace(CARD_NUMBER, `$1${MASK}`);
}
