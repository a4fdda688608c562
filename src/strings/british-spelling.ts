const spelling: Record<string, string> = {
  authorize: 'authorise',
  authorized: 'authorised',
  center: 'centre',
  Dependents: 'dependants',
  fulfill: 'fulfil',
  License: 'Licence',
  license: 'licence',
  Licensed: 'Licenced',
  licensed: 'licenced',
  organization: 'organisation',
  organizations: 'organisations',
  Program: 'Programme',
};

/** The texts of these keys in the spelling of Australia and New Zealand. */
export const britishSpelling = <K extends string>(english: Record<K, string>, keys: readonly K[]) =>
  Object.fromEntries(
    keys.map(key => [key, english[key].replace(/\w+/g, word => spelling[word] ?? word)]),
  );
