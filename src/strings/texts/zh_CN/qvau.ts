/**
 * Supplies plain Simplified Chinese sentences for tax notes, background questions and a
 * trading-risk warning, with no %s slots to fill. The heading oaAssetInfoFundTradeTitle is here
 * while the oaAssetInfoFundTradeItem answers are in steps.ts, so rewording that question touches
 * both.
 */
export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips: '我确认税表中提供的信息是真实和准确的。',
  oaAssetInfoCrsTips:
    'CRS旨在确定客户的税收居民身份。根据CRS，青鸾环球（AU）需要识别那些非本地税收居民的客户，并向当地税务机关报告这些信息。',
  oaAssetInfoW8Tips:
    '如果你想交易美国股票，你将需要一份有效的W-8BEN表格，以确保你收到正确的股息支付和调整。',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: '交易资金来源',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: '您的年收入是多少（美元）',
  oaBackgroundInfoEmploymentStatusTitle: '您的职业信息',
  oaBackgroundInfoExpectedDepositTitle: '您预期入金多少？',
  oaBackgroundInfoFundTitle: '您的交易资金来自哪里',
  oaBackgroundInfoPurposeTitle: '您的开户目的是什么',
  oaBackgroundInfoTaxTitle: '请告诉我们您的澳大利亚税务信息',
  oaBackgroundInformationTitle: '背景信息',

  // Experience
  oaExpTradeKnowledgeLimitedTips: '在你进行此类交易之前，请确保你了解该金融产品和内在风险。',
};
