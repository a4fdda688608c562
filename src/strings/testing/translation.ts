/** Words that a language writes as English does, where they are a whole text. */
const sameWords: Record<string, readonly string[]> = {
  id: ['Day trading', 'Futures', 'Tips:', 'futures'],
  vi: ['OK'],
  th: [],
  es: ['Coin', 'Coins', 'No', 'Warrants'],
  pt: ['OK', 'Warrants'],
};

/** Parts of a Hong Kong address. They are English in every language, for the authorities that read it. */
const addressParts = ['Block %s', 'Flat %s', 'Floor %s'];

/** What stays as it is in every language. */
const names =
  /Corvan( Brokers| Trade| Velmora| Coins)?|Dealora|QV[A-Z]+|W-8BEN|CBBC|IPO|IRD|MyInfo|Singpass|SingPass|ETFs?|CFA|CFTe|ACCA|NZX|SGX/g;
/** Firms, whose names no translation may touch, add or leave out. */
const firms =
  /Corvan Brokers( ?\([A-Z]{2}\))?( Pty Limited| Global Limited)?|Dealora|QV[A-Z]{2,}|Interactive Brokers/g;
const markers = /%[sd]/g;
const breaks = /^\n*|\n*$|\n/g;

const all = (text: string, pattern: RegExp): string[] => text.match(pattern) ?? [];
/** "CorvanBrokers" and full-width brackets in English are slips. */
const firmsIn = (text: string) => {
  const plain = text.replaceAll('CorvanBrokers', 'Corvan Brokers').replace(/（(\w+)）/g, ' ($1) ');
  return [...new Set(all(plain, firms).map(each => each.replace(' (', '(')))].sort().join(', ');
};
/** "25,001", "25.001" and "25 001" are the same. */
const numbers = (text: string) => all(text.replace(/(\d)[.,\s](?=\d{3}(?!\d))/g, '$1'), /\d+/g);
const isAmount = (text: string) => /\d/.test(text) && text.length < 30;

/** What a translation has lost or changed on its way from English. */
export function faults(english: string, translation: string, language: string): string[] {
  if (!translation.trim()) return ['missing'];
  const ours = translation.replaceAll('\u00a0', ' ');
  const found: string[] = [];
  const compare = (what: string, before: string, after: string) => {
    if (before !== after) found.push(`${what}: "${after}" instead of "${before}"`);
  };

  compare('markers', `${all(english, markers)}`, `${all(ours, markers)}`);
  compare(
    'line breaks',
    `${all(english, breaks).map(each => each.length)}`,
    `${all(ours, breaks).map(each => each.length)}`,
  );
  compare('firms', firmsIn(english), firmsIn(ours));
  if (isAmount(english)) compare('numbers', `${numbers(english)}`, `${numbers(ours)}`);
  else {
    // 600k may read 600 000
    const isKept = (number: string) =>
      numbers(ours).some(each => each.replace(/0{3}$/, '') === number.replace(/0{3}$/, ''));
    const lost = numbers(english).filter(number => !isKept(number));
    if (lost.length) found.push(`lost numbers: ${lost}`);
  }
  if (/^ | $/.test(ours)) found.push('a blank at an end');
  const isUnchanged = ours === english && /[a-z]{2}/i.test(english.replace(names, ''));
  if (isUnchanged && ![...addressParts, ...(sameWords[language] ?? [])].includes(english))
    found.push('still English');
  return found;
}

/** Keys of numbered lists whose texts read alike, though their English texts differ. */
export function alike(english: Map<string, string>, translated: (key: string) => string): string[] {
  const seen = new Map<string, string>();
  return [...english].flatMap(([key, text]) => {
    const list = key.match(/^(.*\D)\d+$/)?.[1];
    if (!list) return [];
    const place = `${list} ${translated(key)}`;
    const other = seen.get(place);
    seen.set(place, key);
    return other && english.get(other) !== text ? [`${other} = ${key}`] : [];
  });
}
