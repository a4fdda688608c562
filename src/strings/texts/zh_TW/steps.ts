/**
 * Maps keys to Traditional Chinese texts for opening an account: prompts, reasons to choose from,
 * and descriptions of cash and margin accounts. The longer texts carry their own layout as \n,
 * list numbers and dashes, and plain HTML would collapse those line breaks unless the styling
 * keeps them. The same terms are repeated across the account descriptions: leverage of 4 times
 * intraday and 2 times overnight stands in four of them, so a change must reach each one.
 */
export default {
  auReview7: '想要了解更多詳情嗎？請點擊下方鏈接，瞭解每種賬戶的特點及如何申請：',
  auReview8: '瞭解更多',
  collectDetails4accountOpen: '爲了開立您的賬戶，我們需要依法收集您的一些詳細信息',
  failLocation: '獲取定位失敗，請檢查您的APP定位權限是否開啟',
  tuvoInvestmentExperience9: '請閱讀',
  oaAssetInfoOpenAccountPurposeTuvo2: '爲退休儲蓄',
  oaOpenEnhanceTips:
    '股票收益增強計劃，是指青鸾作為客戶的對手方，將客戶賬戶中的多頭股票持倉借給市場上願意做空並支付融券利息的投資者後，向客戶支付部分融券利息作為收益的計劃。',
  oaPleaseInputDetail: '请阐述详情',
  oaSelectMyInfoTipsNew:
    '小貼士：通過登錄SingPass-MyInfo申請，可以加快開戶步驟。在經您同意後，您提交的青鸾帳戶申請將從您的MyInfo資料中檢索個人基本資訊並填入申請表，並為您跳過一些手動操作步驟，如上傳身份證明和臉部驗證。\n',
  oaSuggestOpenBs40: '證券支持融資交易',
  oaSuggestOpenIb10: '支持融資融券交易',
  oaSuggestOpenIb21: '支持融券做空，買漲賣空',
  oaTradeTypesTips:
    '保證金賬戶\n1.支持融資融券，日內最高4倍槓桿，隔日2倍槓桿\n2.支持期權和期貨交易\n3.T+0交易次數不受限制\n4.支持美股盤前盤後交易\n\n現金賬戶\n1.不支持開通期權、期貨業務\n2.不支持融資、融券賣空功能\n3.只能使用現金買賣股票\n4.T+0交易次數不受限制\n5.支持美股盤前盤後交易\n\n',
  oaTradeTypesTipsAus:
    '現金賬戶\n現金賬戶是最基本的賬戶類型，只能使用現金買賣股票，T+0交易次數不受限制，不能融券賣空股票、也不支持融資功能。',
  oaTradeTypesTipsHk:
    '保證金賬戶：\n-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-支持融資槓桿，日內最高4倍槓桿，隔日2倍槓桿\n-支持融券做空美股\n\n現金賬戶：\n-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-不支持融資、融券賣空功能\n-只能使用現金買賣股票',
  oaTradeTypesTipsMargin:
    '保證金賬戶\n1.支持融資融券，日內最高4倍槓桿，隔日2倍槓桿\n2.支持期權交易\n3.T+0交易次數不受限制\n4.支持美股盤前盤後交易',
  oaTradeTypesTipsTuvoCash:
    '-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-不支持開通期權、期貨業務\n-不支持融資、融券賣空功能\n-只能使用現金買賣股票',
  oaTradeTypesTipsTuvoMargin:
    '-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-支持期權和期貨交易\n-支持融資槓桿，日內最高4倍槓桿，隔日2倍槓桿\n-支持融券做空美股和港股',
  otherReasonSpecify: '其他：请具体说明',
  residingUsCurrentAddress: '1.您提供的手機號顯示您所在地爲美國，請問您目前實際居住地址在哪裏?',
};
