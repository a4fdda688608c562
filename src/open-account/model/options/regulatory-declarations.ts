import type { TextKey } from '../../../strings/text.ts';
import type { KeyOf } from '../answers.ts';
import { type Entity, ofEntity } from '../license.ts';

/** A statement that is true unless it is unticked. Then the applicant gives details. */
export interface Declaration {
  answer: KeyOf<boolean>;
  statement: TextKey;
  /** Explains the statement in a dialog. */
  explanation?: TextKey;
  details: KeyOf<string>;
  /** The server's key of the details. */
  server: string;
  /** The label of the details; `request` by default. */
  noun?: TextKey;
  /** Asks for the details; "oaPleaseInputDetail" by default. */
  request?: TextKey;
  /** Says that the employer has to agree. False by default. */
  concernsEmployer?: boolean;
  /** Stands below the statement. */
  note?: TextKey;
}

const newZealand: Declaration[] = [
  {
    answer: 'regulatory_members',
    statement: 'oaConfirmEmployerRelationship1',
    details: 'regulatory_members_name',
    server: 'regulatory_members',
    noun: 'oaEmployerCompanyName',
    concernsEmployer: true,
  },
  {
    answer: 'regulatory_stk_holder',
    statement: 'oaConfirmEmployerRelationship2',
    details: 'regulatory_stk_holder_symbol',
    server: 'regulatory_stockholder',
    noun: 'oaEmployerCompanyCode',
  },
];

const secondNewZealand: Declaration[] = [
  {
    answer: 'regulatory_nzx_members',
    statement: 'oaConfirmEmployerRelationship3',
    explanation: 'oaEmployerNzxMembersTips',
    details: 'regulatory_nzx_members_name',
    server: 'regulatory_prescribed',
    request: 'oaEmployerNzxMembers',
  },
];

const singapore: Declaration[] = [
  {
    answer: 'regulatory_members_sg',
    statement: 'oaConfirmEmployerSgRelationship1',
    details: 'regulatory_members_name_sg',
    server: 'regulatory_members',
    concernsEmployer: true,
  },
  {
    answer: 'regulatory_stk_holder_sg',
    statement: 'oaConfirmEmployerSgRelationship2',
    details: 'regulatory_stk_holder_symbol_sg',
    server: 'regulatory_stockholder',
  },
  {
    answer: 'regulatory_litigation_sg',
    statement: 'oaConfirmEmployerSgRelationship3',
    details: 'regulatory_litigation_detail_sg',
    server: 'regulatory_litigation',
  },
  {
    answer: 'regulatory_pep_sg',
    statement: 'oaConfirmEmployerSgRelationship4',
    details: 'regulatory_pep_detail_sg',
    server: 'regulatory_pep',
  },
  {
    answer: 'regulatory_high_risk_sg',
    statement: 'oaConfirmEmployerSgRelationship5',
    details: 'regulatory_high_risk_detail_sg',
    server: 'regulatory_high_risk',
    note: 'oaRegulatorySgTips',
  },
];

const declarations: Record<Entity, readonly Declaration[]> = {
  QVNZ: newZealand,
  QVTUVO: secondNewZealand,
  QVAU: [],
  QVSG: singapore,
  QVLX: singapore,
  QVHK: [],
};

/** The entity's declarations about the applicant's ties with the markets. */
export const regulatoryDeclarations = () => ofEntity(declarations);

export const regulatoryKeys = [...newZealand, ...secondNewZealand, ...singapore].map(
  ({ answer }) => answer,
);
