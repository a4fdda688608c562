import { type TextKey, t } from '../../strings/text.ts';
import { confirm, hint, textItem } from '../form/builders.ts';
import type { FormItem } from '../form/items.ts';
import type { KeyOf } from '../model/answers.ts';
import { isQVLX, isQVNZ, isQVSG } from '../model/license.ts';
import { getFormField } from '../model/oa-model.ts';
import { addTrack } from '../model/track.ts';

/** A statement that is true until it is unticked; then the applicant explains. */
interface Declaration {
  key: KeyOf<boolean>;
  statement: TextKey;
  details: KeyOf<string>;
  /** Opening the account then takes the employer's word. */
  concernsEmployer?: boolean;
  /** The label of the details, where it is not the common one. */
  label?: TextKey;
}

const newZealand: Declaration[] = [
  {
    key: 'regulatory_members',
    statement: 'oaConfirmEmployerRelationship1',
    details: 'regulatory_members_name',
    label: 'oaEmployerCompanyName',
    concernsEmployer: true,
  },
  {
    key: 'regulatory_stk_holder',
    statement: 'oaConfirmEmployerRelationship2',
    details: 'regulatory_stk_holder_symbol',
    label: 'oaEmployerCompanyCode',
  },
];

const singapore: Declaration[] = [
  {
    key: 'regulatory_members_sg',
    statement: 'oaConfirmEmployerSgRelationship1',
    details: 'regulatory_members_name_sg',
    concernsEmployer: true,
  },
  {
    key: 'regulatory_stk_holder_sg',
    statement: 'oaConfirmEmployerSgRelationship2',
    details: 'regulatory_stk_holder_symbol_sg',
  },
  {
    key: 'regulatory_litigation_sg',
    statement: 'oaConfirmEmployerSgRelationship3',
    details: 'regulatory_litigation_detail_sg',
  },
  {
    key: 'regulatory_pep_sg',
    statement: 'oaConfirmEmployerSgRelationship4',
    details: 'regulatory_pep_detail_sg',
  },
  {
    key: 'regulatory_high_risk_sg',
    statement: 'oaConfirmEmployerSgRelationship5',
    details: 'regulatory_high_risk_detail_sg',
  },
];

export const regulatoryKeys = [...newZealand, ...singapore].map(({ key }) => key);

const isDeclared = ({ key }: Declaration) => getFormField(key) !== false;
const ofNewZealand = () => isQVNZ();

/** What some entities ask about the applicant's own part in the markets. */
export function regulatoryItems(): FormItem[] {
  if (ofNewZealand()) return newZealand.flatMap(declarationItems);
  if (!isQVSG() && !isQVLX()) return [];
  return [...singapore.flatMap(declarationItems), hint(t('oaRegulatorySgTips'))];
}

function declarationItems(declaration: Declaration): FormItem[] {
  const { key, statement, details, label = 'oaPleaseInputDetail', concernsEmployer } = declaration;
  const isTrue = isDeclared(declaration);
  const box = confirm(key, t(statement), { value: isTrue });
  if (isTrue) return [box];
  // The common label asks by itself.
  const message = label === 'oaPleaseInputDetail' ? t(label) : t('oaPleaseInput', t(label));
  return [
    box,
    textItem(details, t(label), { required: message }),
    ...(concernsEmployer ? [hint(t('oaEmployerConfirm'))] : []),
  ];
}

/** Told whenever the page is made anew while a box of New Zealand is unticked. */
export function trackUntickedBoxes() {
  if (!ofNewZealand()) return;
  newZealand.forEach((declaration, index) => {
    if (!isDeclared(declaration))
      addTrack('开户-职业信息', `职业信息-选项按钮${index + 1}取消勾选`);
  });
}
