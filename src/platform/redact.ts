/** Tokens, passwords and one-time codes, numbers of people's documents, cards, taxes and accounts. */
const SECRET = [
  'token\\w*',
  'password',
  'verify_code',
  '\\bcode(?:_challenge)?',
  '(?:id|document|card|driving|license|file|tax|identification|account)_(?:no|number)\\d?',
  'account_?id',
  'id_version',
  // a bank card's, in the answer of recognition; a house's is left readable below
  '\\bnumber',
].join('|');

/** Finds them in JSON inside JSON, too, where quotes have backslashes, and in a line that was cut. */
const PAIR = new RegExp(
  `(${SECRET})(\\\\*["']?\\s*[=:]\\s*)(\\\\+"[^"\\\\]*|"(?:[^"\\\\]|\\\\.)*|'[^']*|[^\\s&,;}\\])"'\\\\]+)`,
  'gi',
);
/** Tax forms and answers to an inquiry have people's numbers in their sentences: they are masked whole. */
const DOCUMENT = /("data"\s*:\s*"\s*<)(?:[^"\\]|\\.)*/gs;
const INQUIRY = /("answers"\s*:\s*)\[.*?(?:\}\s*\]|$)/gs;
const BEARER = /\bBearer\s+[\w.~+/=-]+/gi;

function hide(pair: string, key: string, between: string, value: string) {
  const [, quote = '', text = ''] = value.match(/^(\\*["']?)(.*)$/s)!;
  const isOpen =
    !text ||
    (!quote && /^(null|true|false)$/.test(text)) ||
    // without quotes it is an error code
    (!quote && /^code$/i.test(key) && /^\d+$/.test(text)) ||
    (/^number$/i.test(key) && !/^[\d ]{12,}$/.test(text));
  return isOpen ? pair : `${key}${between}${quote}***`;
}

/** Masks the secrets in a log line, an address or an error. */
export const redact = (text: string): string =>
  text
    .replace(BEARER, 'Bearer ***')
    .replace(DOCUMENT, '$1***')
    .replace(INQUIRY, '$1***')
    .replace(PAIR, hide);
