/*
 * Checks the text lookup against the real tables, then the translation checks themselves against
 * small made-up samples. Before each test the language goes back to American English with all
 * areas loaded, so a test can read English first, switch the language, await the load and compare.
 * The language, the loaded areas and the brand switch are module state that all tests share, so
 * the order of reading and switching matters within a test. The long comparisons collect the odd
 * keys in a list and expect it empty, so a failure names the keys at once.
 */
import { effect } from '@preact/signals';
import { beforeEach, describe, expect, test } from 'vitest';
import { currentLanguage, parseLanguage } from './language.ts';
import { tables } from './tables.ts';
import { alike, faults } from './testing/translation.ts';
import { forgetTexts, loadTexts, shortBrandName, type TextArea, type TextKey, t } from './text.ts';
import everyLanguage, { sameAs } from './texts/every/steps.ts';

/**
 * Read straight from the files and not through t, because the keys are needed while the tests are
 * still being collected, before beforeEach has loaded a language. Vite resolves the pattern at
 * build time, so it has to stay a literal.
 */
const english = import.meta.glob<Record<string, string>>('./texts/en/*.ts', {
  import: 'default',
  eager: true,
});
/**
 * The pattern cuts at both ends, which is why it needs the g flag: "./texts/en/score-mall.ts"
 * loses its folders and then ".ts", leaving "score-mall". A new English file is thus loaded by the
 * tests without being listed here.
 */
const areas = Object.keys(english).map(path => path.replace(/^.*\/|\.ts$/g, '') as TextArea);

/**
 * Switches the language and returns a promise that resolves once the texts of all areas are there.
 * Await it before calling t, which goes on giving the old language until then.
 */
function speak(language: string) {
  currentLanguage.value = parseLanguage(language)!;
  // Setting the language has already started a load through the subscription in text.ts, but that
  // one swallows its errors and hands out no promise. This call gives one to await, and it rejects
  // when a table cannot be read.
  return loadTexts(...areas);
}

// The arrow returns the promise of speak, so vitest waits for it. After a test that called
// forgetTexts this loads every area again; when American English is still held, loadTexts returns
// early.
beforeEach(() => speak('en_US'));

describe('tables', () => {
  // Stays a list and not a set, since the first test below looks for keys that occur twice.
  const keys = [...Object.values(english), everyLanguage, sameAs].flatMap(Object.keys) as TextKey[];
  // Gives the markers in their order, "%s of %d" becoming ["%s", "%d"]. match returns null when
  // there is none, hence the empty list.
  const markers = (text: string) => text.match(/%[sd]/g) ?? [];
  // Tells whether a text begins and whether it ends with a line break: "Done\n" gives [false,
  // true].
  const ends = (text: string) => [text.startsWith('\n'), text.endsWith('\n')];

  // texts that the Chinese tables word with other markers or ends
  const otherMarkers = ['membershipLevelDownToast', 'oaExpTradeTimesTooLowSgp'];
  // Keys in this list skip only the comparison of ends; their markers are still compared. Both
  // lists count for every table in the test that uses them, while the stricter test for whole
  // translations does not look at them.
  const otherEnds = ['oaCountryDescription', 'oaLiveCountryDescription', 'oaTaxCountryDescription'];

  // text.ts merges all loaded areas into one object, so of two texts under the same key one would
  // silently replace the other. A key with a text of its own would also hide its entry in sameAs,
  // which t asks only when it finds no text.
  test('every key stands in one file', () => {
    // Keeps each occurrence after the first: in a, b, a the last one has index 2 while indexOf
    // gives 0, so "a" is reported.
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  });

  test.each(Object.keys(tables))('%s says all that English says', async name => {
    // Has to be filled before the switch below, because t reads whatever language is loaded at the
    // moment of the call.
    const english = new Map(keys.map(key => [key, t(key)]));
    await speak(name);
    const odd = keys.filter(key => {
      // In tests t throws on a key it finds no text for, so a key without any text fails here with
      // its name and never reaches the list.
      const [ours, theirs] = [t(key), english.get(key) ?? ''];
      // Two arrays are never === to each other, so they are compared as text, "%s,%d" against
      // "%s,%d". That makes the order count as well as the number of markers.
      const sameMarkers = otherMarkers.includes(key) || `${markers(ours)}` === `${markers(theirs)}`;
      const sameEnds = otherEnds.includes(key) || `${ends(ours)}` === `${ends(theirs)}`;
      // A text of nothing but spaces or line breaks counts as empty, in English as well as in the
      // translation.
      return !ours.trim() || !theirs.trim() || !sameMarkers || !sameEnds;
    });
    expect(odd).toEqual([]);
  });

  // a translation counts as whole once it no longer lies over English
  const whole = Object.keys(tables).filter(name => !/^(en|zh)/.test(tables[name]![0]!));
  // what a language says in words of its own, and what it may say as another key does
  const own = [...Object.values(english), everyLanguage].flatMap(Object.keys) as TextKey[];
  // Texts from the "every" table read the same in English, so they cannot be judged as
  // translations. A key in sameAs shows the text of the key it points to, which is checked under
  // that key.
  const same = new Set<string>([...Object.keys(everyLanguage), ...Object.keys(sameAs)]);

  test.each(whole)('%s says what English says, and nothing in English', async name => {
    // Taken while English is still loaded, as in the test above; after the switch both sides would
    // read the translation.
    const english = new Map(keys.map(key => [key, t(key)]));
    await speak(name);
    // The first table listed for the language tells faults which language it is judging, as "es"
    // does in the samples further down.
    const [folder = ''] = tables[name]!;
    // Each row is a key followed by what was found wrong with it, so a good text leaves a row with
    // the key alone, and the last filter drops it. In that filter faults is the rest of the row
    // and not the imported function.
    const found = own
      .filter(key => !same.has(key))
      .map(key => [key, ...faults(english.get(key)!, t(key), folder)])
      .filter(([, ...faults]) => faults.length);
    expect(found).toEqual([]);
    // alike reads the translations through the callback, so it has to run while this language is
    // still loaded. The map supplies the English side, by which pairs that already read the same
    // in English are let through.
    expect(alike(english, key => t(key as TextKey))).toEqual([]);
    // English in every language, since it is printed on tax forms
    expect(t('addressFlat', 3)).toBe('Flat 3');
  });
});

// Each row holds an English text, its translation and the faults expected. The first four show
// what is allowed: other separators and currency signs, a no-break space in the brand name, and a
// code such as W-8BEN left as it is. Swapped markers are a fault because t fills them by position:
// with the values "page" and 3, "%d de %s" would read "page de 3".
test.each([
  ['More than %s', 'Más de %s', []],
  ['$25,001 ~ $50,000', '25 001 ~ 50 000 USD', []],
  ['Opened by Corvan Brokers\n', 'Abierta por Corvan\u00a0Brokers\n', []],
  ['W-8BEN', 'W-8BEN', []],
  ['Cash Account', 'Cash Account', ['still English']],
  ['Cash Account', '', ['missing']],
  ['40K - 45K', '40 K - 54 K', ['numbers: "40,54" instead of "40,45"']],
  ['within 30 days, as the law says', 'en un plazo legal', ['lost numbers: 30']],
  ['%s of %d', '%d de %s', ['markers: "%d,%s" instead of "%s,%d"']],
  ['A\n\nB', 'A\nB', ['line breaks: "0,1,0" instead of "0,1,1,0"']],
  ['Ask Corvan Brokers', 'Pregunte a Corvan', ['firms: "" instead of "Corvan Brokers"']],
])('%j translated as %j', (english, translation, found) => {
  // All rows are judged as Spanish. toEqual compares the whole list, so a fault too many fails as
  // much as one too few.
  expect(faults(english, translation, 'es')).toEqual(found);
});

test('two options that read alike are found, unless English says the same twice', () => {
  const english = new Map([
    ['oaLevel0', 'Good'],
    ['oaLevel1', 'Fair'],
    ['oaLevel2', 'Fair'],
  ]);
  // Levels 1 and 2 both read "Regular", but both are "Fair" in English too, so nothing is
  // reported.
  expect(alike(english, key => (key === 'oaLevel0' ? 'Buena' : 'Regular'))).toEqual([]);
  // Now "Good" and "Fair" have become one word. One entry is expected although oaLevel2 reads
  // "Buena" as well.
  expect(alike(english, () => 'Buena')).toEqual(['oaLevel0 = oaLevel1']);
});

// The two keys are chosen to tell neighbours apart: the first differs between British and New
// Zealand spelling and between simplified and traditional characters, the second between Hong Kong
// and Taiwan. French is expected to show the same words as American English.
test.each([
  ['en_GB', 'Driver License Issue State', 'Learn More'],
  ['en_NZ', 'Driver Licence Issue State', 'Learn More'],
  ['zh_SG', '驾照签发州', '了解更多'],
  ['zh_HK', '駕照簽發州', '了解更多'],
  ['zh_TW', '駕照簽發州', '瞭解更多'],
  ['fr_FR', 'Driver License Issue State', 'Learn More'],
])('%s has its own words or those of its neighbour', async (language, state, more) => {
  await speak(language);
  expect([t('oaDrivingState'), t('auReview8')]).toEqual([state, more]);
});

// Outside English, t makes the first letter of a title small when the title goes into one of a few
// sentences. Only a capital followed by a small letter changes, so "Número IRD" becomes "número
// IRD" and the abbreviation inside stays.
test.each([
  ['en_US', 'Please input First Name', 'Please input IRD Number'],
  ['es_ES', 'Introduzca nombre', 'Introduzca número IRD'],
  ['pt_PT', 'Introduza nome próprio', 'Introduza número IRD'],
  ['vi_VN', 'Vui lòng nhập tên', 'Vui lòng nhập số IRD'],
])('in %s a title goes on in a sentence', async (language, name, number) => {
  await speak(language);
  // The inner t gives the title as it stands on its own; the outer one changes its first letter,
  // because the pattern in text.ts matches the key oaPleaseInput.
  expect([t('oaPleaseInput', t('oaFirstName')), t('oaPleaseInput', t('irdNumber'))]).toEqual([
    name,
    number,
  ]);
  // The N is followed by another capital, so an abbreviation at the start keeps its form.
  expect(t('oaPleaseSelect', 'NIF')).toContain('NIF');
  // This key only begins like oaPleaseInput. The pattern is anchored at its end and does not match
  // it, so the name of a country keeps its capital.
  expect(t('oaPleaseInputLiveAddress', 'New Zealand')).toContain('New Zealand');
});

// Changes the language twice without waiting. The load for zh_CN finds on its return that the
// language has moved on and starts over without storing what it read, so those texts never show.
test('texts on the screen follow the language, the last one chosen', async () => {
  const seen: string[] = [];
  // Runs once at once, which records "Confirm", and again when the signals that t has read change.
  const stop = effect(() => {
    seen.push(t('confirm'));
  });
  currentLanguage.value = parseLanguage('zh_CN')!;
  currentLanguage.value = parseLanguage('zh_HK')!;
  // The subscription is loading the same tables at this time. Whichever load comes second finds
  // the areas already held and writes nothing, so the effect sees one change and not two.
  await loadTexts('common');
  // Ends the effect, so that language changes in later tests no longer run it.
  stop();
  expect(seen).toEqual(['Confirm', '確認']);
});

// t tells two states apart: before anything is loaded a text is empty, as on a page that is just
// starting, but once some area is there a key without a text throws. The throw depends on the test
// mode; elsewhere the text stays empty.
test('tests fail on a text whose file has not been loaded', async () => {
  forgetTexts();
  expect(t('oaContinue')).toBe('');
  // Loads one area alone. oaContinue belongs to "open-account", so it is still without a text, and
  // the error has to name the key.
  await loadTexts('common');
  expect(() => t('oaContinue')).toThrow('oaContinue');
});

test('fills markers in order, drops what has no marker, and leaves a text without values alone', () => {
  expect(t('coinExpireTime', 5, '2024-01-02')).toBe('5 coins will expire at 2024-01-02');
  // A value is fetched only when a marker is met, so values beyond the last marker are never read
  // and cause no error.
  expect(t('oaExpTradeTimesTooLowSgp', 'futures', 'futures')).toContain('the futures trading');
  // Without values t returns before it looks for markers, so "%s" stays visible and is not
  // replaced by nothing.
  expect(t('oaPleaseInput')).toBe('Please input %s');
  // That early return also leaves "%%" as it is. A text used without values therefore has to hold
  // a single percent sign, while one with values may write "%%" for it.
  expect(t('oaIncomeSourcePercent100')).toMatch(/100%$/);
});

test('shortens the brand name only while asked to', () => {
  // Kept for the last line, which shows that the name is shortened on reading and the loaded text
  // is left unchanged: the full name comes back without another load.
  const full = t('understandBackgroundInvestingBehaviour');
  shortBrandName.value = true;
  expect(t('understandBackgroundInvestingBehaviour')).toMatch(/^Corvan is required/);
  // beforeEach resets the language but not this signal, so the test has to turn it off itself.
  shortBrandName.value = false;
  expect(t('understandBackgroundInvestingBehaviour')).toBe(full);
});
