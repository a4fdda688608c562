/**
 * Supplies the Traditional Chinese wording for New Zealand tax details, licence or passport
 * recognition and employer questions. taxDisclosuresTermsConditionsLink repeats, character for
 * character, the words 披露和條款與條件 found inside taxDisclosuresTerms, so reword the two together to
 * keep link and sentence in agreement. oaOcrTipsText packs three numbered tips into one string and
 * relies on a display that keeps its \n breaks.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: '請閱讀並同意條款和披露資料',
  irdNumber: 'IRD號碼',
  irdNumberFaster: '如果你提供一個IRD號碼，開戶過程會更快。',
  regulatoryInformation: '監管資料',
  taxDisclosuresTerms:
    '我已閱讀、理解並同意所有披露和條款與條件，確認我提供的資料是真實、完整和準確的，並同意在我提供的資料有任何變化時及時通知青鸾證券。',
  taxDisclosuresTermsConditionsLink: '披露和條款與條件',
  taxResifencyInformation: '請提供您的稅務居民資料',

  // Investment experience and options trading
  understandBackgroundInvesting: '太棒了！馬上就要完成了。',
  understandBackgroundInvestingBehaviour:
    '根據法律規定，青鸾證券需要了解你的背景和投資行為。放心，我們只需要評估一下就可以了。',

  // Agreements and consent
  oaAgreementButtonTextTuvo: '提交申請',

  // Employer and employment
  oaEmployerNzxMembers: '請說明詳情',
  oaEmployerNzxMembersTips: '僱員；或僱員的直系親屬；NZX市場參與者的上述人員的家族公司或家族信託。',

  // Document recognition
  oaOcrDialogManually: '手動填寫',
  oaOcrDialogTips: '請掃描您本人的新西蘭駕照或護照',
  oaOcrDialogTitle: '證件圖像不符合要求',
  oaOcrExample: '範例：',
  oaOcrSubtitle: '請上傳您的新西蘭駕照或護照',
  oaOcrTips: '提示：',
  oaOcrTipsText:
    '1、拍攝時請將證件平放\n2、確保身份證邊框完整，文字清晰可見\n3、若點擊上傳無反應，請先確認是否開啓相機權限',
  oaOcrTitle: '自動填寫',
  oaOcrToastTooManyTimes: '無法識別證件資料，您可以手動填寫',

  // Prompts
  oaPleaseInputTaxNumberTuvo: '請輸入稅號',

  // Tax
  oaTaxInformationCheckWrong: '您的稅號有誤，請您檢查之後重新填寫',
  oaTaxInformationTitle: '稅務與監管資料',
};
