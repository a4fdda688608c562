/**
 * Holds the Traditional Chinese wording for the account-opening form: its bar, pickers, country
 * step and signature pad. The entries are plain strings, and the %s in oaPleaseSelect,
 * oaPleaseInput and oaInvalidError stays literal until a field name replaces it, so 國籍 turns 請選擇%s
 * into 請選擇國籍. The explanations of nationality, residence and tax country begin with a full-width
 * colon because they read on from a label such as 國籍; dropping it would run label and explanation
 * together.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'Corvan Trade 開戶',
  oaNavTitleNew: '5分鐘極速開戶',
  labelCustomerService: '聯絡客服',
  labelHelp: '說明',
  oaContinue: '下一步',
  oaRetry: '重試',
  oaIKnow: '我知道了',
  oaPleaseSelect: '請選擇%s',
  oaPleaseInput: '請填寫%s',
  oaInvalidError: '請填寫真實準確的%s',
  oaTooLongTips: '字數超限，請重新輸入',
  oaChooseCountryRegion: '選擇國家/地區',
  oaRecommend: '熱門',

  // Country step
  oaSelectCountry: '國家資料',
  oaSelectCountryDescription: '國家資料說明',
  oaCountry: '國籍',
  oaCountryDescription:
    '：是指一個人屬於某一個國家的國民或公民的法律資格，開戶過程中提供的身份證明材料必須與國籍一致。比如國籍是中國，開戶需要提供中國身份證。',
  oaBornCountry: '出生國家/地區',
  oaLiveCountry: '現居住國家/地區',
  oaLiveCountryDescription: '：現居住國（地區），在填寫青鸾證券開戶資料時，您所居住的國家或地區。',
  oaTaxCountry: '納稅國/地區',
  oaTaxCountryDescription:
    '：納稅居住地規則因國家/地區而異。您是否是某個特定國家/地區的納稅居民，通常（但並非總是）基於您在該國家/地區度過的時間，您的住所或工作地點而定。在美國，納稅居民也可能是擁有居留權公民身份的結果。如果您是多個國家的納稅居民，請羅列出所有相關國家。美國居民請通過青鸾美國Dealora繼續開戶。',
  oaTaxCountryMustSameLive: '納稅國与长期居住國需一致',
  oaTelCodeExplainTitle: '請解釋為什麼您的手機號所屬國家/地區和您的居住國家/地區不同',
  oaTelCodeExplainErrorMessage: '請描述原因',
  accountOpenBlock: '當前地區不支持開戶。',
  hkAccountOpenBlock:
    '當前地區不支持在「青鸾國際」開戶，如仍需開戶，可嘗試使用「Corvan Trade」或前往海外應用商店下載。',

  // Drawn signatures
  ipoSignatureTitle: '新股賬戶',
  oaFinish: '完成',
  oaHandSigTips: '請在此空白處簽名',
  oaPleaseInputSignName: '請輸入簽名',
  oaRewrite: '重寫',
  oaYouSign: '您的簽名',
};
