/**
 * Holds the English words for the Australian entity's steps on assets, background and experience,
 * loaded as the area "qvau". None of them has a marker, so t returns them as they stand, apart
 * from the brand name, which it shortens while shortBrandName is on. That works on the exact two
 * words with one space or no-break space between them, and the "(AU)" behind them stays.
 */
export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips:
    'I confirm the information provided in the tax forms are true and accurate.',
  oaAssetInfoCrsTips:
    'The CRS seeks to establish the tax residency of customers. Under the CRS, financial institutions such as Corvan Brokers (AU) must identify customers who appear to be tax residents of a country other than the one where they hold their accounts and products, and report certain information to local tax authorities.',
  oaAssetInfoW8Tips:
    'If you want to trade US stocks, you will need a validated W-8BEN form, to make sure you receive the correct dividend payment and adjustment.',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: 'Source of Funds',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: 'What is your Annual Income (in US dollars)',
  oaBackgroundInfoEmploymentStatusTitle: 'Your Job Information',
  oaBackgroundInfoExpectedDepositTitle: 'How much do you expect to deposit?',
  oaBackgroundInfoFundTitle: 'How might you fund your trading',
  oaBackgroundInfoPurposeTitle: 'What is your purpose for opening an account',
  oaBackgroundInfoTaxTitle: 'Tell us your Australia tax details',
  oaBackgroundInformationTitle: 'Background Information',

  // Experience
  oaExpTradeKnowledgeLimitedTips:
    'Please ensure you understand the financial product and the inherent risk before you undertake any transactions',
};
