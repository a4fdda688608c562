/**
 * Supplies the Traditional Chinese wording for questions on income, employment, deposits and tax,
 * with short notes on CRS and the W-8BEN form. The strings hold no %s marks or line breaks, so
 * each can be shown as it stands.
 */
export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips: '我確認稅表中提供的資料是真實和準確的。',
  oaAssetInfoCrsTips:
    'CRS旨在確定客戶的稅收居民身份。根據CRS，青鸾環球（AU）需要識別那些非本地稅收居民的客戶，並向當地稅務機關報告這些資料。',
  oaAssetInfoW8Tips:
    '如果你想交易美國股票，你將需要一份有效的W-8BEN表格，以確保你收到正確的股息支付和調整。',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: '交易資金來源',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: '您的年收入是多少（美元）',
  oaBackgroundInfoEmploymentStatusTitle: '您的職業資料',
  oaBackgroundInfoExpectedDepositTitle: '您預期入金多少？',
  oaBackgroundInfoFundTitle: '您的交易資金來自哪裏',
  oaBackgroundInfoPurposeTitle: '您的開戶目的是甚麼',
  oaBackgroundInfoTaxTitle: '請告訴我們您的澳大利亞稅務資料',
  oaBackgroundInformationTitle: '背景資料',

  // Experience
  oaExpTradeKnowledgeLimitedTips: '在你進行此類交易之前，請確保你了解該金融產品和內在風險。',
};
