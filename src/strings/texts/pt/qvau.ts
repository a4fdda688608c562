export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips:
    'Confirmo que as informações fornecidas nos formulários fiscais são verdadeiras e exatas.',
  oaAssetInfoCrsTips:
    'As normas comuns de informação financeira (CRS) visam estabelecer a residência fiscal dos clientes. De acordo com as CRS, as instituições financeiras, como a Corvan Brokers (AU), têm de identificar os clientes que pareçam ser residentes fiscais num país diferente daquele em que têm as suas contas e produtos, e de comunicar determinadas informações às autoridades fiscais locais.',
  oaAssetInfoW8Tips:
    'Se quiser negociar ações dos EUA, precisa de um formulário W-8BEN validado, para garantir que recebe o pagamento de dividendos e o ajustamento corretos.',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: 'Fonte dos fundos',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: 'Qual é o seu rendimento anual (em USD)',
  oaBackgroundInfoEmploymentStatusTitle: 'As suas informações profissionais',
  oaBackgroundInfoExpectedDepositTitle: 'Quanto prevê depositar?',
  oaBackgroundInfoFundTitle: 'Como poderá financiar a sua negociação?',
  oaBackgroundInfoPurposeTitle: 'Qual é a sua finalidade ao abrir conta?',
  oaBackgroundInfoTaxTitle: 'Indique-nos os seus dados fiscais na Austrália',
  oaBackgroundInformationTitle: 'Informações gerais',

  // Experience
  oaExpTradeKnowledgeLimitedTips:
    'Certifique-se de que compreende o produto financeiro e o risco inerente antes de realizar qualquer transação',
};
