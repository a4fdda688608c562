/** Tokens, passwords and one-time codes, numbers of people's documents, cards, taxes and accounts. */
const SECRET = [
  'token\\w*',
  'password',
  'verify_code',
  '\\bcode(?:_challenge)?',
  '(?:id|document|card|driving|license|file|tax|identification|account)_(?:no|number)\\d?',
  'account_id',
  'id_version',
  // of a bank card, as recognition answers it, or of a house
  '\\bnumber',
].join('|');

/** Also inside a text that is JSON itself, where quotes have backslashes, and in one that was cut off. */
const PAIR = new RegExp(
  `(${SECRET})(\\\\*["']?\\s*[=:]\\s*)(\\\\+"[^"\\\\]*|"(?:[^"\\\\]|\\\\.)*|'[^']*|[^\\s&,;}\\])"'\\\\]+)`,
  'gi',
);
/** People's numbers stand in the sentences of tax forms, and in what they have answered to an inquiry. */
const DOCUMENT = /("data"\s*:\s*"\s*<)(?:[^"\\]|\\.)*/gs;
const INQUIRY = /("answers"\s*:\s*)\[.*?(?:\}\s*\]|$)/gs;
const BEARER = /\bBearer\s+[\w.~+/=-]+/gi;

function hide(pair: string, key: string, between: string, value: string) {
  const [, quote = '', text = ''] = value.match(/^(\\*["']?)(.*)$/s)!;
  const isOpen =
    !text ||
    (!quote && /^(null|true|false)$/.test(text)) ||
    // a number of its own is an error code
    (!quote && /^code$/i.test(key) && /^\d+$/.test(text)) ||
    (/^number$/i.test(key) && !/^[\d ]{12,}$/.test(text));
  return isOpen ? pair : `${key}${between}${quote}***`;
}

/** A log line, an address or an error without what nobody may read there. */
export const redact = (text: string): string =>
  text
    .replace(BEARER, 'Bearer ***')
    .replace(DOCUMENT, '$1***')
    .replace(INQUIRY, '$1***')
    .replace(PAIR, hide);
