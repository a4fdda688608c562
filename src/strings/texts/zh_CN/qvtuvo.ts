/**
 * Provides fixed Simplified Chinese wording, without %s slots, for tax, regulatory, employer and
 * document-scan prompts. The text of taxDisclosuresTermsConditionsLink also occurs word for word
 * inside taxDisclosuresTerms, so a change to one needs the same change in the other if the link is
 * to match its sentence. The scan tips are one string whose three numbered lines are separated by
 * \n, so they need a display that keeps line breaks.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: '请阅读并同意条款和披露信息',
  irdNumber: 'IRD号码',
  irdNumberFaster: '如果你提供一个IRD号码，开户过程会更快。',
  regulatoryInformation: '监管信息',
  taxDisclosuresTerms:
    '我已阅读、理解并同意所有披露和条款与条件，确认我提供的信息是真实、完整和准确的，并同意在我提供的信息有任何变化时及时通知青鸾证券。',
  taxDisclosuresTermsConditionsLink: '披露和条款与条件',
  taxResifencyInformation: '请提供您的税务居民信息',

  // Investment experience and options trading
  understandBackgroundInvesting: '太棒了！马上就要完成了。',
  understandBackgroundInvestingBehaviour:
    '根据法律规定，青鸾证券需要了解你的背景和投资行为。放心，我们只需要评估一下就可以了。',

  // Agreements and consent
  oaAgreementButtonTextTuvo: '提交申请',

  // Employer and employment
  oaEmployerNzxMembers: '请说明详情',
  oaEmployerNzxMembersTips: '雇员；或雇员的直系亲属；NZX市场参与者的上述人员的家族公司或家族信托。',

  // Document recognition
  oaOcrDialogManually: '手动填写',
  oaOcrDialogTips: '请扫描您本人的新西兰驾照或护照',
  oaOcrDialogTitle: '证件图像不符合要求',
  oaOcrExample: '示例：',
  oaOcrSubtitle: '请上传您的新西兰驾照或护照',
  oaOcrTips: '提示：',
  oaOcrTipsText:
    '1、拍摄时请将证件平放\n2、确保身份证边框完整，文字清晰可见\n3、若点击上传无反应，请先确认是否开启相机权限',
  oaOcrTitle: '自动填写',
  oaOcrToastTooManyTimes: '无法识别证件信息，您可以手动填写',

  // Prompts
  oaPleaseInputTaxNumberTuvo: '请输入税号',

  // Tax
  oaTaxInformationCheckWrong: '您的税号有误，请您检查之后重新填写',
  oaTaxInformationTitle: '税务与监管信息',
};
