/**
 * Holds the English words for Singapore's questions about a customer's knowledge and experience
 * with specified investment products. The options for work and trading end in their number, so
 * numberedText can build their keys: oaCarWorkItem with 3 gives "Sale / Trading of investment
 * products". The qualifications carry a letter behind the number, A for fields of study and B for
 * professional titles, so their keys have to be put together in another way. Figures such as 6
 * transactions in 3 years are part of the wording, and the tests compare them with each whole
 * translation, so a changed figure has to change there too.
 */
export default {
  // Singapore review of specified investment products
  absElearningModule: 'ABS E-learning Module (Unit Trust and Investment-Linked Insurance Policies)',
  absElearningModuleInquiry: 'Have you personally undergone and passed the ABS E-learning Module?',
  certifiedAccountants: 'Certified Accountants',
  cmfasExam:
    'Capital Markets and Financial Services (CMFAS) Exam Module 6 AND Module 7 (or Module 6A)',
  cmfasExam6a8a9a: 'Capital Markets and Financial Services (CMFAS) Exam Module 6A/8A/9A',
  refusedSipTrade:
    'Have you previously been refused by any financial institution to open an account to trade in unlisted SIPs?',
  refusedSipTradeListing:
    'Have you previously been refused by any financial institution to open account to trade in SIPs?',
  sgxLearningModuleAssessment: 'SGX Learning Module and assessment',
  tradeSipCompleteEducation:
    'If you do not have the relevant knowledge or experience, but still wish to transact in Listed and unlisted SIPs, please complete the following online education programme.',

  // Singapore customer account review
  oaCarA2Title:
    'Have you traded a minimum of 6 transactions in Unlisted SIPs in the preceding 3 years?',
  oaCarCstQua: 'Customer Qualification',
  oaCarCstQuaInputA: 'Please specify College of Study',
  oaCarCstQuaInputB: 'Please specify Year of Qualification',
  oaCarCstQuaItem1A: 'Accountancy',
  oaCarCstQuaItem2A: 'Actuarial Science',
  oaCarCstQuaItem3A: 'Business/business administration/business management/business studies',
  oaCarCstQuaItem4A: 'Commerce',
  oaCarCstQuaItem5A: 'Capital markets',
  oaCarCstQuaItem6A: 'Finance/Financial engineering/planning',
  oaCarCstQuaItem7A: 'Economics',
  oaCarCstQuaItem8A: 'Computational finance',
  oaCarCstQuaItem9A: 'Insurance',
  oaCarCstQuaItem1B: 'Chartered Institute of Securities & Investment (CISI)',
  oaCarCstQuaItem2B: 'Chartered Alternative Investment Analyst (CAIA)',
  oaCarCstQuaItem3B: 'Certified Financial Technician (CFTe)',
  oaCarCstQuaItem4B: 'Financial Risk Manager (FRM)',
  oaCarCstQuaItem5B: 'Chartered Financial Consultant (ChFC)',
  oaCarCstQuaItem6B: 'Associate Financial Planner (AFP)',
  oaCarCstQuaItem7B: 'Associate Wealth Planner (AWP)',
  oaCarCstQuaItem8B: 'Certified Financial Planner (CFP)',
  oaCarCstQuaItem9B: 'Certified Public Account (CPA/ACCA)',
  oaCarCstQuaItem10B: 'Chartered Financial Analyst (CFA)',
  oaCarCstQuaTipsA:
    'Do you have a diploma or higher qualifications in either of the following field?',
  oaCarCstQuaTipsB: 'Do you have any professional finance-related qualification?',
  oaCarEduBrokerName: 'Please indicate the name of the broker',
  oaCarEduPro: 'Online Education Programm',
  oaCarEduProNotPassTips:
    'Applicants will need to pass SGX Online Education Programme in order to trade in SIPs',
  oaCarEduProScoreInputAll: 'Please state the scores of all the assessments',
  oaCarEduProScoreInputImg:
    'Please upload a screenshot of the test result Screenshot of the test result',
  oaCarEduProTips: 'Have you personally undergone and passed in the SGX Online Education on SIPs?',
  oaCarErrorTips: 'You should choose any of the options to open the access',
  oaCarInvestExpItem1: 'Exchange Traded Funds/Notes (ETFs/ETNs)',
  oaCarInvestExpItem2: 'Listed Options (Single Stock Options)',
  oaCarInvestExpItem3: 'Futures or Options on Futures',
  oaCarInvestExpItem4: 'Extended Settlement Contracts',
  oaCarInvestExpItem5: 'Structured Warrants',
  oaCarInvestExpItem6: 'Callable Bull/Bear Contract',
  oaCarInvestExpTips:
    'Have you traded any of the following list Specified investment products(SIPs) at least 6 times during the past 3 years?',
  oaCarTips:
    'Your application to open an account may be subjected to QVSPL having established that you possess the relevant knowledge or experience to understand the risks of SIPs by responding to these four sections. You need to at least fulfill one of the four sections to be deemed as qualified. Please answer all the following questions as accurately as possible. Providing inaccurate information may affect the outcome of this assessment.',
  oaCarTitle: 'CUSTOMER ACCOUNT  REVIEW(CAR)/CUSTOMER KNOWLEDGE ASSESSMENT (CKA)',
  oaCarWorkExp: 'Work Experience',
  oaCarWorkInput: 'Please specify Name of Company',
  oaCarWorkItem1: 'Development / Structuring of investment products',
  oaCarWorkItem2: 'Management of investment products',
  oaCarWorkItem3: 'Sale / Trading of investment products',
  oaCarWorkItem4: 'Provision of training in investment products',
  oaCarWorkItem5: 'Research on or analysis of investment products',
  oaCarWorkItem6:
    'Work experience in accountancy, actuarial science, treasury and/or financial risk management activities',
  oaCarWorkItem7: 'Provision of legal advice in any of the listed areas',
  oaCarWorkTips:
    'Do you have minimum of 3 consecutive years of working experience in the past 10 years in either of the following field?',
};
