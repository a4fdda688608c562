import { type TextKey, t } from '../../../strings/text.ts';
import { line } from '../../form/builders.ts';
import { type FormItem, FormPadding } from '../../form/items.ts';
import type { KeyOf } from '../../model/answers.ts';
import { isQVHK } from '../../model/license.ts';
import { getAnswer } from '../../model/questions.ts';
import { writtenAddress } from '../../submission/home-fields.ts';
import { nameType } from '../../submission/identity.ts';

const text = (key: KeyOf<string>) => getAnswer(key) ?? '';

/** The home address as it is sent: the street, below it the region if the address names one. */
export function addressLines(): FormItem[] {
  const [region, street] = writtenAddress();
  const below = { name: t('oaAddress'), padding: FormPadding.noTop };
  return [line(t('oaPermanentAddress'), street), ...(region ? [line('', region, below)] : [])];
}

interface Name {
  /** What the signature has to equal. */
  full: string;
  lines: [label: TextKey, value: string][];
}

const inOne = (full: string): Name => ({ full, lines: [['oaUserFullName', full]] });

/** The applicant's name, as the application sends it: in one piece or in parts. */
export function applicantName(): Name {
  switch (nameType()) {
    case 'SIMPLE':
      return inOne(text('my_info_name') || text('chinese_name'));
    case 'CHN':
      return nameOfChinese();
    case 'COMMON':
      return nameInParts();
  }
}

function nameOfChinese(): Name {
  const [surname, given] = [text('chinese_first_name'), text('chinese_last_name')];
  return {
    full: [surname, given].join(isQVHK() ? ' ' : ''),
    lines: [
      ['oaUserChineseFirstName', surname],
      ['oaUserChineseSecondName', given],
    ],
  };
}

function nameInParts(): Name {
  const middle = text('oversea1_middle_name');
  const [first, last] = [text('oversea1_first_name'), text('oversea1_last_name')];
  const full = [first, ...(middle ? [middle] : []), last].join(' ');
  return {
    full,
    lines: [
      ['oaUserFullName', full],
      ['oaFirstName', first],
      ...(middle ? [['oaMiddleNameIfApplicable', middle] as [TextKey, string]] : []),
      ['oaGivenName', last],
    ],
  };
}

export const nameItems = ({ lines }: Name): FormItem[] =>
  lines.map(([label, value]) => line(t(label), value));
