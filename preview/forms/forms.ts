/*
 * Builds six sample forms that show the items of the account-opening form in many of their states.
 * Each form is a function, so it and its picture slots are made on the call and not when the
 * module loads. Loading does set up what they share: the country list, the abort signal and the
 * helpers for options and keys. In some forms `prepare` stores answers under keys that `form` then
 * lays out, as a title, `main` items and further `items`. The page in preview/forms/main.tsx picks
 * one of the functions by its name in `forms`.
 */
import {
  checkBoxes,
  choice,
  choiceList,
  confirm,
  country,
  date,
  hint,
  linkRow,
  picker,
  singleCheckBox,
  textItem,
  title,
  yesNo,
} from '../../src/open-account/form/builders.ts';
import { digitsOnly } from '../../src/open-account/form/fields/typing.ts';
import { createForm } from '../../src/open-account/form/form.ts';
import { FormPadding } from '../../src/open-account/form/items.ts';
import { showCnAddressPickerDialog } from '../../src/open-account/form/pickers/chinese-address.tsx';
import { showInvestExperiencePickerDialog } from '../../src/open-account/form/pickers/invest-experience.tsx';
import { showSinglePickerDialog } from '../../src/open-account/form/pickers/single-choice.tsx';
import { getMediumTextStyle } from '../../src/open-account/form/text-styles.ts';
import { incomeSources } from '../../src/open-account/form/validators.ts';
import type { MadeKey } from '../../src/open-account/model/answers.ts';
import { countries } from '../../src/open-account/model/loaded/country-model.ts';
import { getFormField, saveFormField } from '../../src/open-account/model/oa-model.ts';
import {
  type CountryInfo,
  type FormDataString,
  option,
} from '../../src/open-account/model/option-values.ts';
import { arrayOf } from '../../src/open-account/model/options/array-resource.ts';
import { pictureItem } from '../../src/open-account/pictures/picture-tile.tsx';
import { pictureSlot } from '../../src/open-account/pictures/slot.ts';
import {
  uploadPicWithData,
  uploadPicWithPhoto,
} from '../../src/open-account/service/application-operations.ts';
import { t } from '../../src/strings/text.ts';
import uploadPicture from '../../src/ui/pictures/ic_oa_upload_picture.svg?raw';
import idCard from '../../src/ui/pictures/ic_upload_id_card_front.svg?raw';

/**
 * Serves as title and as value in several forms, to show how items wrap. Shortening it would take
 * away what those items are there to show.
 */
const long =
  'A question whose text is so long that it takes several lines on a phone of the smallest size that people still use';
/**
 * The code of an option is its position in the list, counted from 0, so the third text gets the
 * code 2. Reordering a list therefore changes the codes.
 */
const options = (key: Parameters<typeof arrayOf>[0]) =>
  arrayOf(key).map((text, code) => option(text, code));
/**
 * Given to the items under `main`; those under `items` go without it.
 */
const padding = FormPadding.cardItem;

/** Made up from the names that the browser knows. */
const names = new Intl.DisplayNames('en', { type: 'region' });
/**
 * The name falls back to the code, so `country` is never empty. There is no dialling code or tax
 * data here, and both are null.
 */
const countryOf = (code: string): CountryInfo => ({
  country: names.of(code) ?? code,
  country_code: code,
  pinyin: names.of(code) ?? code,
  tel_code: null,
  tax_incentives: null,
});
/**
 * Pairing the 26 letters gives 676 codes, from AA to ZZ. For a code it does not know,
 * Intl.DisplayNames hands back the code itself, so the filter keeps the pairs that have a name:
 * "AU" stays as "Australia". The list is in the order of the codes, not of the names.
 */
const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
// This fills the model's shared country list as the module loads, before a form is made, so a
// country item finds its choices without a request to a back end.
countries.list = letters
  .flatMap(first => letters.map(second => first + second))
  .filter(code => names.of(code) !== code)
  .map(countryOf);
// The recommended countries are new objects with the same content as those in the list, so compare
// them by `country_code` and not by identity.
countries.recommended = ['AU', 'NZ', 'SG'].map(countryOf);

/** The forms ask what no application does. */
const made = <V = FormDataString>(key: string) => key as MadeKey<V>;

/**
 * Goes through the text items: required, filled, limited, with a hint, explained and locked,
 * followed by two hints without a field.
 */
const texts = () =>
  createForm({
    // The keys must match those of the items in `form`, as "filled", "locked" and "long" do. The
    // stored text for "long" is the long question with a full stop, so title and value both take
    // several lines.
    prepare: () => {
      saveFormField(made<string>('filled'), 'Johanna');
      saveFormField(made<string>('locked'), 'From your document');
      saveFormField(made<string>('long'), `${long}.`);
    },
    // Two items share the key "locked" and so the same stored answer; they differ in the line
    // below the field. The "letters" item joins upper case with a limit of 5, to show both rules
    // at work on one field.
    form: () => ({
      title: title('Texts\nin every state', { subtitle: t('oaBasicInformationTips') }),
      main: [
        textItem(made('first_name'), t('oaFirstName'), { required: true, genuine: true, padding }),
        textItem(made('filled'), t('oaGivenName'), { required: true, padding }),
        textItem(made('letters'), 'Upper case', { upperCase: true, max: 5, padding }),
      ],
      items: [
        textItem(made('email'), t('oaUserEmail'), {
          keyboardType: 'email',
          suggestionType: 'email',
        }),
        textItem(made('address'), t('oaOverseaAddress'), { suggestionType: 'address' }),
        textItem(made('digits'), 'Digits only', {
          inputFormatters: [digitsOnly],
          keyboardType: 'number',
        }),
        textItem(made('long'), long, { keyboardType: 'multiline' }),
        textItem(made('hinted'), 'With a title always', {
          alwaysShowTitle: true,
          hintText: 'A hint',
        }),
        textItem(made('explained'), 'Explained', {
          value: 'Something',
          hasQuestionMark: true,
          // Does nothing when called. It is given so that the item has a handler to go with its
          // question mark.
          onClickFormField: () => {},
        }),
        textItem(made('locked'), 'Locked', { enabled: false }),
        textItem(made('locked'), 'Locked with a line', {
          enabled: false,
          showDisableDivider: true,
        }),
        hint('A hint that stands out', {
          highlight: true,
          titleStyle: getMediumTextStyle('warning', 13),
        }),
        hint('', {
          richTextSpans: [
            { text: 'A hint with ' },
            { text: 'a link', onTap: () => {} },
            { text: '.' },
          ],
        }),
      ],
    }),
  });

/**
 * Covers the items that are answered by a tap without opening a picker: single choice, several
 * choices, yes or no, confirmations and switches.
 */
const ticks = () =>
  createForm({
    // The single choice takes options with codes, while the check boxes take the bare texts and
    // speak of them by number: 1 is ticked from the start and 3 is disabled. Locked items carry a
    // value of their own, since nobody can set one by hand. The last switch has the long title, to
    // show its alignment when the text wraps.
    form: () => ({
      title: title('Ticks and switches', { onClickFormField: () => {} }),
      main: [choiceList(made('one'), 'One of these', options('oa_gender'), { padding })],
      items: [
        checkBoxes(made('many'), 'Several of these', arrayOf('oa_marital_status'), {
          disableValue: [3],
          value: [1],
        }),
        yesNo(made('yes_no'), t('auTax3')),
        yesNo(made('yes_no_locked'), 'Locked', { enabled: false, value: 1 }),
        singleCheckBox(made('same'), long, { hintText: 'You will have to upload a proof later' }),
        confirm(made('agree'), long, { message: t('oaPleaseSelectAgree') }),
        { kind: 'switch', key: made('switch'), title: 'A switch', value: true },
        {
          kind: 'switch',
          key: made('switch2'),
          title: 'A locked switch',
          value: true,
          enabled: false,
        },
        { kind: 'switch', key: made('switch3'), title: long, mainAxisAlignment: 'end' },
      ],
    }),
  });

/**
 * Covers the items whose answer comes from a dialog, with and without a value to begin with.
 */
const pickers = () =>
  createForm({
    // The read-only item spreads a finished choice and then sets `onPick` to undefined. The order
    // matters, as the spread would otherwise put the handler back. The expiry date begins
    // 86,400,000 milliseconds, or 24 hours, from now, so today is too early. The experience picker
    // hands over three lists of options together with the current answer, and the twins are two
    // separate choices with keys of their own.
    form: () => ({
      title: title('Pickers', { onClickFormField2: () => {} }),
      main: [
        choice(made('years'), 'Years of trading', options('oa_years_trade'), { padding }),
        choice(made('years2'), long, options('oa_years_trade'), {
          padding,
          value: option(long, 3),
        }),
        {
          ...choice(made('read_only'), 'Read only', [], {
            padding,
            value: option('From your document'),
          }),
          onPick: undefined,
        } as never,
      ],
      items: [
        country(made('country'), t('oaCountry')),
        date(made('birthday'), t('oaHkBasicInfoDateOfBirth'), { dateFormat: 'dd/MM/yyyy' }),
        date(made('expiry'), t('oaIdValidDate'), { minDate: new Date(Date.now() + 86_400_000) }),
        picker('stock_invest_exp', 'Experience', current =>
          showInvestExperiencePickerDialog(
            'Experience',
            [options('oa_years_trade'), options('oa_total_trades'), options('oa_knowledge_lv')],
            current,
          ),
        ),
        picker(made('cn_address'), t('oaUserChineseHomeAddress'), showCnAddressPickerDialog),
        {
          kind: 'twinsField',
          name: 'twins',
          first: choice(made('left'), 'Left', options('oa_gender')),
          second: choice(made('right'), 'Right', options('oa_gender'), {
            value: option('A value of two lines', 1),
          }),
        },
        linkRow('W-8BEN', () => {}),
      ],
    }),
  });

/**
 * Gathers the item kinds that the other forms leave out, such as account types, income sources and
 * foldable titles.
 */
const others = () =>
  createForm({
    // The account type appears three times: with two accounts, with the same two in the other
    // order and one chosen, and locked with a single account. The income sources begin with the
    // stored answer if there is one, else with two entries of 60 and 30 percent. `hasProportion`
    // is given to both the item and its validator, and the two must agree.
    form: () => ({
      title: title('Everything else'),
      main: [
        {
          kind: 'nameTypeField',
          textField: textItem(made('full_name'), t('oaUserFullName')),
          picker: {
            kind: 'nameTypePicker',
            key: 'name_type',
            value: option(t('oaNameType1'), 0),
            nameTypes: [option(t('oaNameType1'), 0), option(t('oaNameType2'), 1)],
          },
          padding,
        },
      ],
      items: [
        { kind: 'textDesc', title: 'A heading', desc: t('ocrEdit') },
        {
          kind: 'accountTypePicker',
          key: 'account_capability',
          accounts: ['MARGIN', 'CASH'],
          // An empty handler; the second account item has none, so both ways can be compared.
          onExplain: () => {},
        },
        {
          kind: 'accountTypePicker',
          key: made('tuvo'),
          accounts: ['CASH', 'MARGIN'],
          value: 'CASH',
        },
        {
          kind: 'accountTypePicker',
          key: made('au'),
          accounts: ['CASH'],
          enabled: false,
          onExplain: () => {},
        },
        {
          kind: 'incomeSourceField',
          key: 'employment_income_source',
          value: getFormField('employment_income_source') ?? [
            { name: 'Savings', index: 3, percent: 60, description: '' },
            { name: 'Other', index: 10, percent: 30, description: '' },
          ],
          hasProportion: true,
          maxCount: 3,
          validators: [incomeSources({ hasProportion: true })],
          // Turns the picked option into an income source. Closing the dialog without a choice
          // passes the empty result on, so no entry is made up. The option's text becomes the name
          // and its server value the index.
          onPick: async () => {
            const kind = await showSinglePickerDialog('Kind', options('oa_source_income'), null);
            return (
              kind && {
                name: kind.value ?? '',
                index: kind.server as number,
                percent: -1,
                description: '',
              }
            );
          },
        },
        {
          kind: 'foldableTitle',
          name: 'fold',
          title: 'A section that folds',
          folded: true,
          // Folding is reported here and ignored, since no other item depends on it.
          onFold: () => {},
        },
        { kind: 'text', title: 'A line of text', onClick: () => {} },
      ],
    }),
  });

/**
 * A long form for measuring, with plain fields so that their number is what counts.
 */
const sixty = () =>
  createForm({
    // One field in `main` and 59 in `items` make sixty. The keys run from field_0 to field_58 and
    // must stay distinct, or fields would share an answer.
    form: () => ({
      title: title('Sixty fields'),
      main: [textItem(made('first'), 'First', { padding })],
      items: Array.from({ length: 59 }, (_, place) =>
        textItem(made(`field_${place}`), `Field ${place}`, {
          required: true,
          genuine: true,
          max: 50,
        }),
      ),
    }),
  });

/**
 * The controller itself is not kept, so this signal never aborts. The three picture slots share
 * it.
 */
const { signal } = new AbortController();

/**
 * The slots are made before createForm and held by the closure, so another run of `form` draws the
 * same slots. Made inside `form`, they would be new on each run.
 */
const pictures = () => {
  // The spreads only group the settings and add up to one plain object. This slot sends its
  // picture with `uploadPicWithData` as it stands.
  const card = pictureSlot({
    ...{ key: 'OCR_UPLOAD_DOCUMENT_URL1', signal, send: uploadPicWithData },
    ...{ title: () => 'Front of the card', hint: () => idCard },
  });
  // This slot also takes a PDF, so its sender has to pass on which of the two it got.
  const letter = pictureSlot({
    ...{ key: 'HK_COMPLIANCE_DISCLOSURE2_CONSENT_LETTER_URL', signal, allowsPdf: true },
    // Takes `isPdf` alone out of the second argument and hands nothing else on.
    send: (file, { isPdf }) => uploadPicWithData(file, { isPdf }),
    ...{ title: () => 'Letter', hint: () => uploadPicture },
  });
  // This one goes through `uploadPicWithPhoto`, is registered under the same name as its key, and
  // allows either source.
  const proof = pictureSlot({
    ...{ key: 'pic_residence', signal, registerAs: 'pic_residence', source: 'either' },
    ...{ send: uploadPicWithPhoto, title: () => 'Proof', hint: () => uploadPicture },
  });
  return createForm({
    // Stores an answer that no item here shows, so there is already one before the first upload.
    prepare: () => saveFormField(made<string>('before'), 'Told before the pictures'),
    form: () => ({
      title: title('Pictures'),
      main: [pictureItem(card, { padding })],
      items: [
        pictureItem(letter, { size: 'tile', canDelete: true }),
        pictureItem(proof, { size: 'thumbnail' }),
      ],
    }),
  });
};

/**
 * These names are the values of "?form=", so renaming one changes the address of its page.
 */
export const forms = { sixty, texts, ticks, pickers, others, pictures };
