/*
 * Gives the Australian English variant of the texts for the account-opening steps, such as tax
 * declarations, employer questions and driving licence uploads, by naming the affected keys to the
 * shared spelling helper.
 */
import { britishSpelling } from '../../british-spelling.ts';
import english from '../en/steps.ts';

/**
 * These keys are repeated in open-account.ts of this locale, whose list also covers the keys named
 * in qvhk.ts, qvsg.ts and qvtuvo.ts. A key added, renamed or dropped here therefore usually needs
 * the same change there, or the two sets drift apart.
 */
export default britishSpelling(english, [
  'descOpenAccountBaseInfoTipsCn',
  'descOpenAccountCompanyDisclosure',
  'oaAssetInfoTitleTipsCn',
  'oaConfirmEmployerRelationship1',
  'oaConfirmEmployerSgRelationship3',
  'oaCrsAgree2',
  'oaCrsAgree4',
  'oaCrsAgree6',
  'oaDrivingNumber',
  'oaDrivingState',
  'oaFamilyMember',
  'oaNoneProQuestionnaireAgree3',
  'oaOccupationTipsCn',
  'oaOpenEnhanceTips',
  'oaPleaseDrivingNumberTips',
  'oaUploadPicDrivingBackText2',
  'oaUploadPicDrivingBackToast',
  'oaUploadPicDrivingFrontText2',
  'oaUploadPicDrivingFrontToast',
  'oaW8Agree2',
  'oaW8Agree6',
  'oaW8Confirm2',
]);
