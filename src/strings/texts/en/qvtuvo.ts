export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: 'Please read and agree to the terms & disclosures',
  irdNumber: 'IRD Number',
  irdNumberFaster: 'The account opening process will be faster if you provide an IRD Number',
  regulatoryInformation: 'Regulatory Information',
  taxDisclosuresTerms:
    'I have read, understood, and agreed to all the DISCLOSURES and TERMS & CONDITIONS, confirm that the information I provided is true, complete and accurate, and agree to promptly notify Corvan Brokers if there are any changes to the information I provided.',
  taxDisclosuresTermsConditionsLink: 'DISCLOSURES and TERMS & CONDITIONS',
  taxResifencyInformation: 'Please provide information about your tax residency',

  // Investment experience and options trading
  understandBackgroundInvesting: 'Good Job! You are almost there.',
  understandBackgroundInvestingBehaviour:
    'Corvan Brokers is required by law to understand your background and investing behaviour. Don’t worry, an estimation is all we need.',

  // Agreements and consent
  oaAgreementButtonTextTuvo: 'Submit application',

  // Employer and employment
  oaEmployerNzxMembers: 'Please state details',
  oaEmployerNzxMembersTips:
    'An employee; or the immediate family of an employee; a family company or family trust of a person referred to above of an NZX Market Participant.',

  // Document recognition
  oaOcrDialogManually: 'Enter manually',
  oaOcrDialogTips: "Please scan your own New Zealand driver's license or passport",
  oaOcrDialogTitle: 'The document image does not meet the requirements',
  oaOcrExample: 'Example:',
  oaOcrSubtitle: "Please upload your New Zealand driver's license or passport",
  oaOcrTips: 'Tips:',
  oaOcrTipsText:
    "1、Please lay your driver's license or passport flat when taking the photo\n2、Make sure that the border of the driver's license or passport is complete and the text is clearly visible\n3、If nothing happens when you tap upload, please check first whether the camera permission is on",
  oaOcrTitle: 'Automatic filling',
  oaOcrToastTooManyTimes: 'Can not identify the document information, you can fill in manually',

  // Prompts
  oaPleaseInputTaxNumberTuvo: 'Please input IRD Number',

  // Tax
  oaTaxInformationCheckWrong: 'Your tax number is wrong, please check and fill in again',
  oaTaxInformationTitle: 'Tax and Regulatory Information',
};
