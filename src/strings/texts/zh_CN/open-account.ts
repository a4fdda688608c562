/**
 * Maps text keys to Simplified Chinese wording for the form bar, the pickers, the country step and
 * drawn signatures. A %s marks where a field name goes: filling oaPleaseSelect with 国籍 gives
 * 请选择国籍, so the slot must survive any rewording. The country, residence and tax descriptions open
 * with a full-width colon, so they read on from a term placed before them, and they end in two
 * line breaks so that a following entry starts after a blank line.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'Corvan Trade 开户',
  oaNavTitleNew: '5分钟极速开户',
  labelCustomerService: '联系客服',
  labelHelp: '说明',
  oaContinue: '下一步',
  oaRetry: '重试',
  oaIKnow: '我知道了',
  oaPleaseSelect: '请选择%s',
  oaPleaseInput: '请填写%s',
  oaInvalidError: '请填写真实准确的%s',
  oaTooLongTips: '字数超限，请重新输入',
  oaChooseCountryRegion: '选择国家/地区',
  oaRecommend: '热门',

  // Country step
  oaSelectCountry: '国家信息',
  oaSelectCountryDescription: '国家信息说明',
  oaCountry: '国籍',
  oaCountryDescription:
    '：是指一个人属于某一个国家的国民或公民的法律资格，开户过程中提供的身份证明材料必须与国籍一致。比如国籍是中国，开户需要提供中国身份证。\n\n',
  oaBornCountry: '出生国家/地区',
  oaLiveCountry: '现居住国家/地区',
  oaLiveCountryDescription:
    '：现居住国（地区），在填写青鸾证券开户信息时，您所居住的国家或地区。\n\n',
  oaTaxCountry: '纳税国/地区',
  oaTaxCountryDescription:
    '：纳税居住地规则因国家/地区而异。您是否是某个特定国家/地区的纳税居民，通常（但并非总是）基于您在该国家/地区度过的时间，您的住所或工作地点而定。在美国，纳税居民也可能是拥有居留权公民身份的结果。如果您是多个国家的纳税居民，请罗列出所有相关国家。 美国居民请通过青鸾美国Dealora继续开户。\n\n',
  oaTaxCountryMustSameLive: '纳税居住地与长期居住国需一致',
  oaTelCodeExplainTitle: '请解释为什么您的手机号所属国家/地区和您的居住国家/地区不同',
  oaTelCodeExplainErrorMessage: '请描述原因',
  accountOpenBlock: '当前地区不支持开户。',
  hkAccountOpenBlock:
    '当前地区不支持在「青鸾国际」开户，如仍需开户，可尝试使用「Corvan Trade」或前往海外应用商店下载。',

  // Drawn signatures
  ipoSignatureTitle: '新股账户',
  oaFinish: '完成',
  oaHandSigTips: '请在此空白处签名',
  oaPleaseInputSignName: '请输入签名',
  oaRewrite: '重写',
  oaYouSign: '您的签名',
};
