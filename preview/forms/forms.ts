import {
  checkBoxes,
  choice,
  confirm,
  hint,
  singleCheckBox,
  textItem,
  title,
  yesNo,
} from '../../src/open-account/form/builders.ts';
import { digitsOnly } from '../../src/open-account/form/fields/typing.ts';
import { createForm } from '../../src/open-account/form/form.ts';
import { FormPadding } from '../../src/open-account/form/items.ts';
import { getMediumTextStyle } from '../../src/open-account/form/text-styles.ts';
import { arrayOf } from '../../src/open-account/model/array-resource.ts';
import { saveFormField } from '../../src/open-account/model/oa-model.ts';
import { option } from '../../src/open-account/model/option-values.ts';
import { t } from '../../src/strings/text.ts';

const long =
  'A question whose text is so long that it takes several lines on a phone of the smallest size that people still use';
const years = () => arrayOf('oa_years_trade').map(option);
const padding = FormPadding.cardItem;

const texts = () =>
  createForm({
    prepare: () => {
      saveFormField('filled', 'Johanna');
      saveFormField('locked', 'From your document');
      saveFormField('long', `${long}.`);
    },
    form: () => ({
      title: title('Texts\nin every state', { subtitle: t('oaBasicInformationTips') }),
      main: [
        textItem('first_name', t('oaFirstName'), { required: true, genuine: true, padding }),
        textItem('filled', t('oaGivenName'), { required: true, padding }),
        textItem('letters', 'Upper case', { upperCase: true, max: 5, padding }),
      ],
      items: [
        textItem('digits', 'Digits only', {
          inputFormatters: [digitsOnly],
          keyboardType: 'number',
        }),
        textItem('long', long, { keyboardType: 'multiline' }),
        textItem('hinted', 'With a title always', { alwaysShowTitle: true, hintText: 'A hint' }),
        textItem('explained', 'Explained', {
          value: 'Something',
          hasQuestionMark: true,
          onClickFormField: () => {},
        }),
        textItem('locked', 'Locked', { enable: false }),
        textItem('locked', 'Locked with a line', { enable: false, showDisableDivider: true }),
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

const choices = () =>
  createForm({
    form: () => ({
      title: title('Choices'),
      main: [
        choice('years', 'Years of trading', years(), { padding }),
        choice('years2', long, years(), { padding, value: years()[2]! }),
      ],
      items: [
        checkBoxes('many', 'Several of these', arrayOf('oa_marital_status'), {
          disableValue: [3],
          value: [1],
        }),
        checkBoxes('one', 'One of these', arrayOf('oa_gender'), {
          isMultiple: false,
          itemHasLine: true,
          imageAtRight: true,
        }),
        yesNo('yes_no', t('auTax3')),
        yesNo('yes_no_locked', 'Locked', { enabled: false, value: 1 }),
        singleCheckBox('same', long, { hintText: 'You will have to upload a proof later' }),
        confirm('agree', long, { message: t('oaPleaseSelectAgree') }),
        { kind: 'radioField', key: 'switch', title: 'A switch', value: true },
        {
          kind: 'radioField',
          key: 'switch2',
          title: 'A locked switch',
          value: true,
          enabled: false,
        },
        { kind: 'textDesc', title: 'A heading', desc: t('ocrEdit') },
      ],
    }),
  });

export const forms = { texts, choices };
