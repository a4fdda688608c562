/*
 * Derives the Australian English account-opening texts from the English ones, so no second copy of
 * the sentences has to be kept. For each listed key the English sentence is taken, its words are
 * swapped through a small table of American to British spellings, and the pairs are gathered into
 * a new object. The work is done once, when the module loads. The result holds the listed keys
 * alone, so a text that is not listed has to come from somewhere else.
 */
import english from '../en/open-account.ts';

// Australia and New Zealand read these texts with British spelling
const keys = [
  'descOpenAccountBaseInfoTipsCn',
  'descOpenAccountCompanyDisclosure',
  'oaAssetInfoTitleTipsCn',
  'oaCarTips',
  'oaConfirmEmployerRelationship1',
  'oaConfirmEmployerSgRelationship3',
  'oaCrsAgree2',
  'oaCrsAgree4',
  'oaCrsAgree6',
  'oaDrivingNumber',
  'oaDrivingState',
  'oaFamilyMember',
  'oaHkRiskDisclosureNumber',
  'oaHkRiskDisclosureText1',
  'oaNoneProQuestionnaireAgree3',
  'oaOccupationTipsCn',
  'oaOcrDialogTips',
  'oaOcrSubtitle',
  'oaOcrTipsText',
  'oaOpenEnhanceTips',
  'oaPleaseDrivingNumberTips',
  'oaUploadPicDrivingBackText2',
  'oaUploadPicDrivingBackToast',
  'oaUploadPicDrivingFrontText2',
  'oaUploadPicDrivingFrontToast',
  'oaW8Agree2',
  'oaW8Agree6',
  'oaW8Confirm2',
] as const;

/**
 * Lookups are exact, so case and word ending matter: "license" and "License" have separate
 * entries, as do "organization" and "organizations", while "Authorize" with a capital would pass
 * through unchanged. When a new key brings in another American form, that exact form has to be
 * added here, or the sentence keeps its American spelling without any error.
 */
const spelling: Record<string, string> = {
  authorize: 'authorise',
  authorized: 'authorised',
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

/**
 * The pattern \w+ hands over whole words, so punctuation and spaces stay in place and a word
 * inside a longer one is not touched: "authorized," becomes "authorised,", but "unauthorized"
 * stays as it is. In a placeholder such as %s only the "s" is looked up, and as it has no entry
 * the placeholder survives. The "as const" on the key list lets the compiler check each key
 * against the English texts; a key without a text would make replace throw while the module loads.
 */
export default Object.fromEntries(
  keys.map(key => [key, english[key].replace(/\w+/g, word => spelling[word] ?? word)]),
);
