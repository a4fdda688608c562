import type { AnswerKey } from './answers.ts';
import { picturesFor } from './pictures.ts';
import { taxFields } from './tax-fields.ts';

const { country: taxCountry, ...taxAnswers } = taxFields(0);
const { country: taxCountry1, ...taxAnswers1 } = taxFields(1);
const { country: taxCountry2, ...taxAnswers2 } = taxFields(2);

/** What stands on the identity document. */
const onDocument = [
  'oversea1_id_number',
  'oversea1_id_version',
  'oversea1_id_driving_number',
  'oversea1_id_issue_state',
  'oversea1_id_valid_date',
  'oversea1_id_long_time_valid',
] as const satisfies AnswerKey[];

/** What stands on the travel document that goes with a Hong Kong residence permit. */
const onTravelDocument = [
  'travel_document_number',
  'travel_document_expired_date',
] as const satisfies AnswerKey[];

/** Type and issuer of the document that was photographed. */
const onPictures = [
  'SG_UPLOAD_DOCUMENT_TYPE',
  'SG_UPLOAD_DOCUMENT_ISSUE_COUNTRY_CODE',
] as const satisfies AnswerKey[];

/**
 * Answers that depend on another one. When the first answer of a row changes, those behind it are
 * cleared: they were given for the old one. Save related answers in this order, too: the document's type
 * before its number.
 */
export const dependents: { readonly [K in AnswerKey]?: readonly AnswerKey[] } = {
  license: [
    'agreement_ids',
    'OA_FORM_REGULATORY_NZ_CHECKED',
    ...onPictures,
    ...picturesFor('license'),
    // not every entity offers both kinds of account
    'account_capability',
    // in most entities' "ib" accounts speculation is ticked from the start
    'invest_target_enum_values',
    // each entity numbers these choices in its own way
    'employment_income_source',
    'stk_trade_year',
    'opt_trade_year',
    'fut_trade_year',
    'treasury_trade_year',
  ],

  live_country: [
    'oversea2_sg_address_same_as_id_card',
    'oversea2_address_detail',
    'oversea2_city',
    'oversea2_state',
    'oversea2_zip_code',
    // presumed from the country of residence
    'employment_cpy_country',
  ],
  [taxCountry]: Object.values(taxAnswers),
  [taxCountry1]: Object.values(taxAnswers1),
  [taxCountry2]: Object.values(taxAnswers2),

  oversea1_issue_country: [
    'oversea1_id_type_model',
    ...onDocument,
    ...onPictures,
    ...picturesFor('oversea1_issue_country'),
  ],
  oversea1_id_type_model: onDocument,
  // the country of the nationality issues the travel document
  country: ['HK_TRAVEL_DOCUMENT_TYPE', ...onTravelDocument, ...picturesFor('country')],
  HK_TRAVEL_DOCUMENT_TYPE: [...onTravelDocument, 'oversea1_id_long_time_valid'],

  employment_business: ['employment_career'],
  open_account_purpose_enum_values: ['invest_target_enum_values'],
};

/** When one of them changes, data that were read from a document no longer count. */
export const recognisedFor: readonly AnswerKey[] = [
  'license',
  'oversea1_issue_country',
  'oversea1_id_type_model',
];
