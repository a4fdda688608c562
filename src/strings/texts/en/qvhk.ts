/**
 * Holds the English words for the Hong Kong entity's steps. Markers are filled by position, one
 * value each: oaHkUploadDocumentTips names the document three times and needs it passed three
 * times, or the later places stay empty. Keys ending in a number can be built by numberedText, so
 * oaHkTradeYears with 2 gives "1 - 3 years"; a number without a key throws in tests and is empty
 * elsewhere. The derivatives statement comes in prefix, link and suffix, with the opening
 * quotation mark in the prefix and the closing one in the suffix. Line breaks inside a text are
 * compared with those of whole translations.
 */
export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    'The type of document you selected differs from the actual upload. You need to change the document type to"%s" to continue.',
  documentInvalid: 'The uploaded document is invalid',

  // Hong Kong pages
  aPersonalInformation: 'a. Your personal information',
  accountCheck: 'Please check and continue to open an account.',
  addressBlock: 'Block %s',
  addressBuilding: 'Name of Building/Name of Estate',
  addressFlat: 'Flat %s',
  addressFloor: 'Floor %s',
  addressProofPhotoScannedDigital:
    '3. You can upload address proof in photo, scanned copy, digital copy.',
  addressTips: 'Please provide the complete address, including the floor, building and street.',
  agreeInformationClientAgreement:
    'I have read, understood, confirmed and agreed to the information provided, the Client Agreement and all relevant terms and conditions of the account and services applied for with Corvan Brokers (HK) Global Limited, and I agree to be bound by them.',
  authorisingEmployerObtainStatements:
    'If your employer needs to receive your account statements, the letter should also say that you authorise this.',
  bCompanyInformation: 'b. The company’s information',
  blockOptional: 'Block (Optional)',
  cDecisionAccountOpened: 'c. The company’s decision on whether the account may be opened',
  companyDetailaddress: 'Company Address',
  companyFullname: 'Full Name of Company',
  consentLetterTips1:
    'If you work for a licensed or registered financial institution, your employer has to consent in writing to this account.',
  dCompanySealLetterhead: 'd. The company’s seal or letterhead',
  dependingFundSourceCannotOver600k:
    'Depending on your source of funds, your annual income can not be over 600k',
  documentFullNameAddress: '2. The document should include your full name and address.',
  documentIssued3months: '1. The document should be issued within three months.',
  downloadTemplate: 'Download the template',
  eDate: 'e. The date',
  employerConsentLetterForm: 'The employer consent letter should include:',
  employerConsentLetterNeed:
    'We will need to collect your company information and employer consent letter depending on your industry. If you do not submit this, you will need to add additional information at a later date.',
  finalStepDeposit: 'Final step to deposit',
  flatOptional: 'Flat (Optional)',
  floorOptional: 'Floor (Optional)',
  infromationTureAccurate:
    'I confirm that the information I have provided is complete, true and accurate.',
  investmentExperienceNotCorrespondAge:
    'Your investment experience does not match your age, please change it.',
  noComputerPhotosByPhone: 'Do not upload computer screen photos taken by mobile phones.',
  nomore3SourcesFunding: 'No more than 3 sources of funding',
  occupationNotCorrespondAge:
    'Your currently selected occupation does not correspond to your age, please check your occupation status.',
  plsEnterCorrectIdNumber: 'Please enter the correct ID number.eg: X123456(A)',
  pofValidtime:
    'The proof of residence should be issued within 3 months. The date needs to be after %s',
  providedFatcaSrs:
    'I confirm that I have been provided with information about FATCA and CRS in a language of my choice, and have been invited to read it, to ask questions and to seek independent advice if I wish.',
  providedRiskDisclosure:
    'I confirm that I have been provided with a Risk Disclosure Statement in a language of my choice, and have been invited to read it, to ask questions and to seek independent advice if I wish.',
  relevantAgreementFullyExplained:
    'I confirm that the Client Agreement has been fully explained to me in a language that I understand.',
  salaryPastIncome: 'Salary（including past and current income）',
  securitiesFutures94Part2:
    'I hereby agree, acknowledge and confirm that I have granted Corvan Brokers (HK) Global Limited a standing authority to deal with client money, that the standing authority under the Securities and Futures (Client Money) Rules in Section 9.4 of Part II of the Client Agreement has been explained to me, and that I understand and agree to its contents.',
  securitiesFuturesSection5Part3:
    'I hereby agree, acknowledge and confirm that I have granted Corvan Brokers (HK) Global Limited a standing authority to deal with client securities collateral, that the standing authority under the Securities and Futures (Client Securities) Rules in Section 5 of Part III Schedule A of the Client Agreement has been explained to me, and that I understand and agree to its contents.',
  stampTaxStampRental: '4.Stamp tax stamp is required for rental contracts.',
  streetRoadName: 'Number and Name of Street/Road',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: 'Country/Region of Current Residence',
  oaHkAddressInfoTitle: 'Address Information',
  oaHkAgreementCheck2:
    'I hereby agree to the proposed use of my personal data in direct marketing.',
  oaHkAgreementCheck2Top:
    'According to Clause 8 Part V Data Privacy Policy of the Client Agreement, Corvan Brokers (Hong Kong) Global Limited intends to use your personal data in direct marketing.',
  oaHkAgreementCheck3:
    'I acknowledge and agree to Clause 9, Part V (Data Privacy Policy) of the Client Agreement as the Personal Information Collection Statement under the Hong Kong Investor Identification Regime (HKIDR) and the Over-the-counter Securities Transactions Reporting Regime (OTCR).',
  oaHkAssetInfoAddTaxCountry: 'Add Tax Country/Region',
  oaHkAssetInfoAnnualIncome: 'Annual Income (in HKD)',
  oaHkAssetInfoAssetItem: 'Asset Items',
  oaHkAssetInfoAssetItem1: 'Property',
  oaHkAssetInfoAssetItem2: 'Deposit',
  oaHkAssetInfoAssetItem3: 'Securities',
  oaHkAssetInfoAssetItem4: 'Bonds/Funds',
  oaHkAssetInfoFillInTaxInfo: 'Please fill in your complete tax information',
  oaHkAssetInfoTaxCountryTitle: 'Tax Country/Region',
  oaHkAssetInfoTotalNetAsset: 'Total Net Asset (in HKD)',
  oaHkAssetInfoTotalNetAssetMoreThan: 'More than %s',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: '%s Number',
  oaHkBasicInfoName: 'Name on ID card',
  oaHkBasicInfoTitle: 'Basic Information',
  oaHkBasicInfoTravelDocumentExpiredDate: 'Expired Date of The Travel Document',
  oaHkBasicInfoTravelDocumentNumber: 'Travel Document Number',
  oaHkCompleteIdentityVerificationByDeposit: 'Identity verification by deposit',
  oaHkCompleteIdentityVerificationByDepositDetail:
    'According to the Hong Kong Securities and Futures Commission guidelines, you are required to deposit a single amount equivalent to at least HK$10,000 to complete the identity verification.\nIf you have already sent money, please be patient and wait for notification.',
  oaHkCompleteSubtitle:
    'Account opening details under review\nIt will take 1-2 working days to open your account, you will be informed by email and APP system message.',
  oaHkCompleteTitle: 'The information has been submitted',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: 'Compliance Disclosure',
  oaHkComplianceDisclosure1:
    '1. Is the account holder the sole and ultimate beneficial owner in relation to this securities account?',
  oaHkComplianceDisclosure2:
    '2. Is/Are the account holder(s) or any immediate family member, registered as a broker-dealer or employee, director or owner of a securities or commodities brokerage firm, bank, hedge fund, other financial services company, or listed company?',
  oaHkComplianceDisclosure3:
    '3. Is/Are the account holder(s) or any immediate family a director, a substantial shareholder or a policy-making officer of any listed company?',
  oaHkComplianceDisclosure4:
    '4. Is/Are the account holder(s) or any immediate family member, currently, planning to or haven been a PEP？',
  oaHkComplianceDisclosure5:
    '5. Is/Are the account holder(s) or any immediate family member involved/ in the business of/ employed by/ employers of the following activities: Money Changers; Remittance Agents; Pawnbrokers; Internet-based stored value facility holders?',
  oaHkComplianceDisclosure6:
    '6. Is the account holder an employee of Corvan Brokers(HK) Global Limited or its associated companies, or has a family relationship with Corvan Brokers(HK) Global Limited employees or its associated companies?',
  oaHkComplianceDisclosure7:
    '7. Is the Account Holder the US citizen or resident in terms of tax or having any relationship with US (e.g.: born in US, having US residential address/correspondence address)?',
  oaHkComplianceDisclosure8:
    '8. Does the account holder’s spouse have a margin account with Corvan Brokers（HK）Global Limited?',
  oaHkComplianceDisclosure9:
    '9. Is the account holder or together with spouse control 35% or more of the shareholder rights of other margin accout(s) of Corvan Brokers（HK）Global Limited?',
  oaHkComplianceDisclosure1IdNo: 'ID Number of the Beneficial Owner',
  oaHkComplianceDisclosure1Name: 'Name of the Beneficial Owner',
  oaHkComplianceDisclosure4PepDetails: 'Details of the PEP',
  oaHkComplianceDisclosure7YesToast: 'You are unable to continue with your account',
  oaHkComplianceDisclosureAccountName: 'Account Name',
  oaHkComplianceDisclosureAccountNumber: 'Account Number',
  oaHkComplianceDisclosureConsentLetter: 'Employer Consent Letter',
  oaHkComplianceDisclosurePosition: 'Position',
  oaHkComplianceDisclosureRelationship: 'Relationship to Account Holder',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives: 'Please select your derivatives investment experience',
  oaHkInvestmentInfoDerivativesExpNo: 'I have no trading experience in derivatives investment',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: 'Derivative Product Risk Statement',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    'I have no trading experience in derivatives,but I have read, agreed and understood all the relevant "',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    '", I understand that I must have sufficient knowledge and be willing to accept all relevant risks before trading the derivatives.',
  oaHkInvestmentInfoDerivativesExpYes:
    'I have trading experience in at least one derivatives products',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1.I have received derivatives training or completed relevant tutorials.\n2.I have working experience related to derivatives.\n3.I made at least 5 derivatives related transactions in the preceding 3 years.',
  oaHkInvestmentInfoHorizon: 'Investment Horizon',
  oaHkInvestmentInfoHorizonLong: 'Long-term investment',
  oaHkInvestmentInfoHorizonMedium: 'Medium-term investment',
  oaHkInvestmentInfoHorizonShort: 'Short-term investment',
  oaHkInvestmentInfoObjective: 'Investment Objectives',
  oaHkInvestmentInfoObjective2: 'Capital gain and growth',
  oaHkInvestmentInfoObjective4: 'Dividend income',
  oaHkJobInfoBusiness: 'Industry',
  oaHkJobInfoBusiness2: 'Industry of Employer',
  oaHkJobInfoCompanyName: 'Company Name',
  oaHkJobInfoEducationLevel1: 'Primary School or below',
  oaHkJobInfoEducationLevel2: 'Secondary School',
  oaHkJobInfoEducationLevel3: 'College(Diploma) or Preparatory Course',
  oaHkJobInfoEducationLevel4: 'Bachelor or Undergraduate',
  oaHkJobInfoEducationLevel5: 'Master or above',
  oaHkJobInfoEducationLevelTitle: 'Education Level',
  oaHkJobInfoEmploymentStatus: 'Employment Status',
  oaHkJobInfoPosition: 'Position',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: 'Upload proof of residence',
  oaHkResidenceUploadTitle: 'Proof of residence',
  oaHkRiskDisclosure: 'Risk Disclosure',
  oaHkRiskDisclosureHost: 'Host:%s',
  oaHkRiskDisclosureNumber: 'Licensed number:%s',
  oaHkRiskDisclosureText1:
    'Corvan Brokers licensed representative asks you to read the risk disclosure carefully',
  oaHkRiskDisclosureText2:
    'I have understood in detail, clearly understood, fully accepted and agreed to comply with the above disclosure',
  oaHkRiskDisclosureTime: 'About %s',
  oaHkRiskDisclosureToast: 'You need to check the relevant terms on the page',
  oaHkTradeYears1: 'Less than 1 year',
  oaHkTradeYears2: '1 - 3 years',
  oaHkTradeYears3: '3 - 5 years',
  oaHkTradeYears4: '5 - 10 years',
  oaHkTradeYears5: 'More than 10 years',
  oaHkTravelDocumentTitle: 'Upload Additional Document',
  oaHkUploadDocumentBack: 'Upload back of %s',
  oaHkUploadDocumentClickHere: 'click here',
  oaHkUploadDocumentFront: 'Upload front of %s',
  oaHkUploadDocumentIdCard: 'ID card',
  oaHkUploadDocumentJumpCountryPage:
    'If you do not live in Hong Kong and do not have Hong Kong documents, please',
  oaHkUploadDocumentPrevious: 'Previous',
  oaHkUploadDocumentSkip: 'Skip for now',
  oaHkUploadDocumentSubtitle: 'Please upload your ID photo',
  oaHkUploadDocumentTips:
    '1.Please ensure that the %s has a complete frame,clear text and no reflection.\n2.Please ensure that the %s is not expired and is consistent with the account holder.\n3.Please use the original %s to take pictures. Corvan Brokers will encrypt your identity information and use it only for opening an account.\n4.If there is no response when you click upload, please confirm whether to open the camera permission first.',
  oaHkUploadDocumentTitle: 'Upload ID Document',
  oaHkUploadDocumentTravelDocument: 'Travel Document',

  // Prompts
  oaPleaseUpload: 'Please upload %s',

  // The recording's button, for screen readers
  labelPause: 'Pause',
  labelPlay: 'Play',
};
