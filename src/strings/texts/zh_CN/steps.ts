/*
 * Builds one table of Simplified Chinese texts from three sources: entries spread in from
 * saidInEnglish, literals written here, and contact details read from contacts. The contact
 * details go into template strings, which are evaluated once when the module loads, so
 * cPhonenumber, auReview9 and descOpenAccountCompanyDisclosure keep the values present at that
 * moment and do not follow a later change to contacts. The remaining texts are static, and those
 * with %s still have to be filled in by whoever displays them.
 */
import { contacts } from '../../../platform/settings.ts';
import { saidInEnglish } from '../../said-in-english.ts';

/**
 * The spread comes first so that a key written below replaces the same key from saidInEnglish;
 * moved to the end, it would override the Chinese text instead. Slots are filled by position: 期权
 * then 2 in oaExpTradeYearsTooLow reads 如要开通期权交易权限，您需要有至少2年的相关交易经验, and swapping them breaks the
 * sentence. Some sentences are split, such as oaAgreementConfirmAu21, 22 and 23, and must be
 * reworded together. Number suffixes identify an option and are not continuous here:
 * oaAssetInfoNetAnnualIncome goes from 5 to 7, so renumbering would attach a different range to an
 * existing key.
 */
export default {
  ...saidInEnglish,

  // Names of controls without a visible text
  labelClear: '清除',
  labelUploaded: '已上传',
  labelDate: '日期',
  labelYear: '年',
  labelMonth: '月',
  labelDay: '日',

  // Location check and mainland-China entry and exit records
  accountopenOtherDocument: '使用其他证件开户',
  accountopenRequire: '开户要求',
  cDetail1:
    '您提交的开户申请已经收到，非常抱歉，因当地监管原因，目前不支持中国大陆境内居民的开户申请，如果您身处香港境内或海外地区，请提供您当前在该地区的逗留证明（如入境标签、出入境证明或者香港逗留签注等），以继续完成您的开户。',
  cDetail2:
    '打开 微信小程序【移民局】> 点击右下角【我的】 > 进行身份验证  > 点击查询 【出入境记录】> 点击下载',
  cEntryandexit: '您可以提供出入境记录',
  cEntryandexitrecords: '出入境记录',
  cFollowingsteps: '请参考以下步骤：',
  cIdcard: '您持有有效的中国身份证',
  cLocationAllow: '允许',
  cLocationNotallowed: '不允许',
  cLocationUpload: '请上传文件',
  cOverseas: '您当前处于非中国大陆地区以外的境外地区',
  cPdf: '将下载的记录以PDF或JPG格式上传至此处',
  cPhonenumber: `如有其他问题，欢迎致电青鸾国际客服热线：${contacts.hotline}。`,
  cSorry: '非常抱歉，目前无法为中国境内投资者提供开户服务。',
  failLocation: '获取定位失败，请检查您的APP定位权限是否开启',
  getLocation: '您当前位于：',
  locationAcquire: '获取定位',
  locationAllow: '请允许%s获取您的定位信息，以便您继续使用开户服务。',
  locationSettings: '请在手机设置中开启定位服务，并允许%s使用您的位置，然后返回此页面。',

  // Personal information, identity documents and address
  addressSameAsVoterId: '地址与选民证上一致',
  canadaAddress: '加拿大详细地址',
  canadaPof: '12个月以内的的地址证明文件',
  chnPassport: '中国护照号码',
  collectDetails4accountOpen: '为了开立您的账户，我们需要依法收集您的一些详细信息',
  correctFormatDrivingLicence: '请输入正确的驾照号码格式（2个字母+6个数字）',
  descOpenAccountBaseInfoTips:
    '我同意授权青鸾证券使用并转达我的个人信息给第三方信贷与资讯认证机构，符合反洗钱法与青鸾个人隐私条约要求电子认证我个人信息。',
  descOpenAccountBaseInfoTipsCn:
    '我同意授权Corvan Brokers使用我的个人基础信息，并将其提供给第三方筛选或信息验证机构，以满足《反洗钱法》中客户尽职调查和信息验证的要求，以及《客户服务协议》和《披露》中允许的其他要求。',
  descOpenAccountBaseInfoTipsHelp: '帮助中心',
  descOpenAccountBaseInfoTipsNzl1: '如果您不持有以上证件，请前往',
  descOpenAccountBaseInfoTipsNzl2: '了解如何开户，或致电',
  descOpenAccountBaseInfoTipsNzl3: '。',
  descOpenAccountCompanyDisclosure: `青鸾证券的底层清算商Interactive Brokers（纳斯达克：IBKR）成立于1977年，受美国证券交易委员会（SEC）和美国商品期货交易委员会（CFTC）监管，是美国证券业自律组织美国金融业监管局（FINRA）的会员。Interactive Brokers及其关联公司的股权资本总额超过50亿美元，日均交易量达63.3万笔。Interactive Brokers为青鸾证券提供交易执行和清算服务。\nInteractive Brokers不推荐、不认可、亦不监督由其清算交易的任何经纪商（包括青鸾证券），且不对其服务或陈述承担责任。如需进一步了解Interactive Brokers，请访问${contacts.clearingSite}或${contacts.clearingSiteHk}。`,
  doubleDocument1: '您需要同时提供中国身份证号码及护照号码',
  doubleDocument2: '推荐您使用新西兰驾照或者护照来完成开户',
  drivingLicenceVerNumber: '请输入正确的驾照版本号（3个数字）',
  idFirstName: '请输入您的名，须与证件上完全一致',
  idLastName: '请输入您的姓，须与证件上完全一致',
  infroConsistentUploadedDoc: '请确保填写的信息与您上传的证件一致。',
  middleName: '中间名',
  residenceAddressIdn: '现居住地址',
  streetType: '街道类型',
  tuvoFile: '档案号',
  uploadAddressCertification: '上传地址证明文件',

  // Document recognition and the edit confirmation
  determineChange: '确定修改',
  editButtonCancel: '取消',
  editButtonUnderstand: '确定',
  nameEditButton: '请确保填写的%s与您上传的证件上的%s一致。',
  notificationEditButton: '通知',
  ocrAdditionalInformation: '补充信息',
  ocrDocumentInformation: '证件信息',
  ocrDocumentType: '您选择的证件类型与实际上传的不同，您需要改变证件类型为“%s”后继续下一步。',
  ocrDocumentTypeNon: '您上传是无效证件， 请您确认后重新上传。',
  ocrEdit: '编辑',
  ocrEditToast: '请您点击编辑之后再进行修改',
  ocrSave: '保存',

  // Completion page of the Australian entity
  auReview12: '其他账户类型',
  auReview2: '联名账户',
  auReview3: '公司账户',
  auReview4: '信托账户',
  auReview5: '自管养老金（SMSF）账户',
  auReview7: '想要了解更多详情吗？请点击下方链接，了解每种账户的特点及如何申请：',
  auReview8: '了解更多',
  auReview9: `如有任何疑问，请联系我们的客服团队（${contacts.supportEmail}或${contacts.phoneAu}）。`,

  // Tax, regulatory items and the QVLX combined page
  auTax1: '我有税号',
  auTax2: '我没有税号',
  auTax3: '您是否有税号？',
  auTax4: '请告诉我们您的税号',
  auTax5: '税号',

  // Investment experience and options trading
  bond: '债券',
  daily: '每天',
  tuvoInvestmentExperience10: '您有多少投资经验？',
  tuvoInvestmentExperience11: '我们依法需要收集此信息',
  tuvoInvestmentExperience12: '条款与条件及相关披露（请务必理解并同意这些内容）',
  tuvoInvestmentExperience13: '跳过',
  tuvoInvestmentExperience3: '0-1年投资经验',
  tuvoInvestmentExperience4: '2-4年投资经验',
  tuvoInvestmentExperience5: '5年以上投资经验',
  tuvoInvestmentExperience6: '没有投资经验',
  tuvoInvestmentExperience7: '期权交易',
  tuvoInvestmentExperience8: '您是否希望为账户开通期权交易权限？',
  tuvoInvestmentExperience9: '请阅读',

  // Compliance inquiries
  businessTrip: '出差',
  currentlyChinaReasonUsNumber: '2.如果您实际居住地在中国，请说明您使用美国手机号的原因。',
  currentlyUsSpent180Days: '3.如果您实际居住地在美国，请问您目前在美国的居住时间是否超过180天？',
  currentlyUsTaxNumber:
    '4.如果您实际居住地在美国，请说明您是否为美国税务居民，并提供您的美国税号。',
  familyVisit: '探亲',
  moreDetails: '更多详情',
  otherReasonSpecify: '其他：请具体说明',
  plsFillTaxNumber: '请填写美国税号',
  plsSelectReason: '请选择原因',
  residingUsCurrentAddress: '1.您提供的手机号显示您所在地为美国，请问您目前实际居住地址在哪里?',
  sameAddressIdCard: '地址与身份证一致',
  studyAbroad: '留学',
  travel: '旅游',

  // W-8BEN form
  agreeContiuneOepnAccount: '您必须同意此项之后才可以继续开户',
  capacityToSign: '本人确认，本人有权代表本表格第1行填写的人士签字。',

  // Hong Kong pages
  area: '地区',

  // Asset titles and notes
  oaAssetInfoTitle: '资产信息',
  oaAssetInfoTitleQpnz: '财务背景',
  oaAssetInfoTitleTips:
    '为了使我们遵守新西兰的反洗钱要求，我们需要了解您在我们这里投资的性质和目的。',
  oaAssetInfoTitleTipsCn: '收集资产信息，旨在了解您的投资目的并履行券商的客户尽职调查义务。',

  // Resource option lists
  oaAnnualIncome2: '$25,001 ~ $50,000',
  oaAnnualIncome3: '$50,001 ~ $100,000',
  oaAnnualIncome4: '$100,000以上',
  oaCareerEmployedHk0: '东主/公司董事',
  oaCareerEmployedHk1: '高级管理人员',
  oaCareerEmployedHk2: '中级管理人员/部门主管',
  oaCareerEmployedHk3: '助理经理',
  oaCareerEmployedHk4: '普通职员或其他非管理人员',
  oaCareerSelfEmployedHk0: '独资经营者/企业家',
  oaCareerSelfEmployedHk1: '自由职业者/零工',
  oaEmpStatus4: '家庭主妇（夫）',
  oaEmpStatus5: '在家交易者（无其他职业）',

  // Annual income
  oaAssetInfoNetAnnualIncome: '年收入（美元）',
  oaAssetInfoNetAnnualIncome0: '0万 — 4万美元',
  oaAssetInfoNetAnnualIncome1: '4万 — 4.5万美元',
  oaAssetInfoNetAnnualIncome2: '4.5万 — 5万美元',
  oaAssetInfoNetAnnualIncome3: '5万 — 10万美元',
  oaAssetInfoNetAnnualIncome4: '10万 — 15万美元',
  oaAssetInfoNetAnnualIncome5: '15万 — 25万美元',
  oaAssetInfoNetAnnualIncome7: '50万 — 100万美元',
  oaAssetInfoNetAnnualIncome8: '大于100万美元',
  oaAssetInfoNetAnnualIncomeTuvo: '年净收入（新西兰元）',
  oaAssetInfoNetAnnualIncomeStudent: '开通账户要求您的年收入区间应在“%s”',

  // Net assets
  oaAssetInfoNetAsset: '净资产（美元）',
  oaAssetInfoNetAsset10: '2500万 — 3000万美元',
  oaAssetInfoNetAsset11: '3000万 — 5000万美元',
  oaAssetInfoNetAssetTuvo: '净资产（新西兰元）',
  oaAssetInfoNetAssetLessNetCurrent: '您的净流动资产不能大于净资产',

  // Total assets
  oaAssetInfoTotalAsset: '总资产（美元）',
  oaAssetInfoTotalAsset0: '0万 — 2万美元',
  oaAssetInfoTotalAsset1: '2万 — 5万美元',
  oaAssetInfoTotalAsset2: '5万 — 7.5万美元',
  oaAssetInfoTotalAsset3: '7.5万 — 10万美元',
  oaAssetInfoTotalAsset4: '10万 — 25万美元',
  oaAssetInfoTotalAsset7: '100万 — 500万美元',
  oaAssetInfoTotalAsset8: '500万 — 1000万美元',
  oaAssetInfoTotalAsset9: '1000万 — 2500万美元',
  oaAssetInfoTotalAsset10: '2500万 — 5000万美元',
  oaAssetInfoTotalAsset11: '大于5000万美元',
  oaAssetInfoTotalAssetLessNet: '您的净资产不能大于总资产',

  // Liquid net worth
  oaAssetInfoNetCurrentAsset: '流动净资产（美元）',
  oaAssetInfoNetCurrentAsset0: '0万 - 2万美元',
  oaAssetInfoNetCurrentAsset8: '大于500万美元',
  oaAssetInfoNetCurrentAssetLeast: '开通期权或者期货交易权限要求您的流动净资产区间至少应在"%s"',
  oaAssetInfoNetCurrentAssetLeast2: '开通账户要求您的流动净资产区间至少应在“%s”',

  // Expected deposit
  oaAssetInfoExpectedDeposit: '您预期入金多少美元？',
  oaAssetInfoExpectedDeposit6: '25万 — 50万美元',
  oaAssetInfoExpectedDepositFreq: '预期入金频率',
  oaAssetInfoExpectedDepositFreq0: '偶尔',
  oaAssetInfoExpectedDepositFreq1: '每周',
  oaAssetInfoExpectedDepositFreq2: '每月',
  oaAssetInfoExpectedDepositFreq3: '每天或每天多次',
  oaAssetInfoExpectedDepositTuvo: '预期入金金额（新西兰元）',
  oaAssetInfoExpectedDepositLessNet: '预期入金金额不能大于净资产',

  // Investment objective
  oaAssetInfoInvestTarget: '投资目标',
  oaAssetInfoInvestTarget0: '投机',
  oaAssetInfoInvestTarget1: '交易利润',
  oaAssetInfoInvestTarget2: '长期投资',
  oaAssetInfoInvestTarget3: '对冲',
  oaAssetInfoInvestTarget4: '股息',
  oaAssetInfoInvestTarget5: '保本',
  oaAssetInfoInvestTargetQpnz0: '短期投机',
  oaAssetInfoInvestTargetQpnz1: '交易利润',
  oaAssetInfoInvestTargetQpnz2: '长期增值',
  oaAssetInfoInvestTargetQpnz3: '对冲',
  oaAssetInfoInvestTargetQpnz4: '股息收入',
  oaAssetInfoInvestTargetQpnz5: '资本保值',

  // Purpose of the account
  oaAssetInfoOpenAccountPurpose: '开户目的',
  oaAssetInfoOpenAccountPurpose0: '股票交易',
  oaAssetInfoOpenAccountPurpose1: '参与不同类型的交易',
  oaAssetInfoOpenAccountPurpose2: '股票转仓',
  oaAssetInfoOpenAccountPurpose4: '算法交易',
  oaAssetInfoOpenAccountPurpose5: '参与员工持股计划或通过该计划获得股票',
  oaAssetInfoOpenAccountPurpose6: '其他（请说明）',
  oaAssetInfoOpenAccountPurpose10: '如外汇、期货和期权交易',
  oaAssetInfoOpenAccountPurposeTuvo1: '建立投资组合',
  oaAssetInfoOpenAccountPurposeTuvo2: '为退休储蓄',
  oaAssetInfoOpenAccountPurposeTuvo3: '投资多种资产，分散整体投资组合',
  oaAssetInfoOpenAccountPurposeTuvo4: '通过衍生品及其他资产类别控制投资风险',
  oaAssetInfoOpenAccountPurposeTuvo5: '通过投机获取短期利润',
  oaAssetInfoOpenAccountPurposeQpnz0: '股票交易',
  oaAssetInfoOpenAccountPurposeQpnz1: '期权/期货交易',
  oaAssetInfoOpenAccountPurposeQpnz2: '股票转仓',
  oaAssetInfoOpenAccountPurposeQpnz3: '参与新股认购',
  oaAssetInfoOpenAccountPurposeQpnz4: '算法交易',
  oaAssetInfoOpenAccountPurposeQpnz5: '通过员工持股计划获得股票',
  oaAssetInfoOpenAccountPurposeQpnz6: '其他，请说明_____',
  oaAssetInfoOpenAccountPurposeTitle: '开户目的',

  // Sources of funds and wealth
  oaAssetInfoFundTradeItem1: '全部',
  oaAssetInfoFundTradeItem3: '财产继承',
  oaAssetInfoFundTradeItem4: '储蓄与投资',
  oaAssetInfoSgSourceWealth0: '工资',
  oaAssetInfoSgSourceWealth1: '存款',
  oaAssetInfoSgSourceWealth2: '租金',
  oaAssetInfoSgSourceWealth3: '经营所得',
  oaAssetInfoSgSourceWealth4: '投资',
  oaAssetInfoSgSourceWealth5: '遗产继承',
  oaAssetInfoSgSourceWealth6: '退休金',
  oaAssetInfoSgSourceWealth7: '其他',
  oaAssetInfoSourceWealth: '资金来源',
  oaAssetInfoSourceWealth0: '退休金/退休福利（政府）',
  oaAssetInfoSourceWealth1: '工资收入',
  oaAssetInfoSourceWealth2: '残障/离职/失业补助',
  oaAssetInfoSourceWealth4: '津贴/配偶',
  oaAssetInfoSourceWealth5: '利息/股息',
  oaAssetInfoSourceWealth6: '遗产继承/赠与',
  oaAssetInfoSourceWealth7: '市场交易利润',
  oaAssetInfoSourceWealthDetailTips: '请输入详细财富来源',
  oaAssetInfoSourceWealthTips: '请选择财富来源',

  // Agreements and consent
  oaAgree: '同意',
  oaAgreeBack: '同意并返回',
  oaAgreementButtonText: '同意并继续',
  oaAgreementConfirmAu1:
    '我已阅读并同意所有协议，我声明我所提供的信息是真实和准确的，如果有任何变化，我将通知Corvan Brokers（AU）。',
  oaAgreementConfirmAu21: '我确认我是',
  oaAgreementConfirmAu22: '非专业用户',
  oaAgreementConfirmAu23: '使用市场数据，并且如果我是专业用户，我将立即联系Corvan Brokers（AU）。',
  oaAgreementConfirmTips: '您需要同意以上文件',
  oaAgreementTipsCn:
    '本人已阅读并同意遵守以上所有协议、声明与披露；本人承诺本人提供的开户信息真实准确，如有任何更改，本人同意通过电话或电子邮件的方式通知Corvan Brokers。',
  oaAgreementTipsNew:
    '我声明我提供的开户信息真实准确，并同意通过电话或电子邮件通知Corvan Brokers如有任何更改。',
  oaAgreementTitle: '协议与披露',
  oaBackContinue: '返回继续开户',

  // Personal data, documents and addresses
  oaAddress: '地址',
  oaAgeMoreThan120: '暂不支持年龄高于120岁开立账户',
  oaAgeUnder18: '年龄不得小于18岁',
  oaBaseInfoClick: '点此修改',
  oaBaseInfoErrorTips: '如果信息识别有误，请点此修改',
  oaBaseInfoPhoneTips: '手机号码用于接收证券业务的短信验证码，请您确保所填写手机号码真实有效',
  oaBasicInformation: '个人信息',
  oaBasicInformationTips:
    '在你可以交易全球市场之前，我们需要核实你的详细资料，并询问一些问题，以遵守反洗钱法。',
  oaBirthday: '出生日期',
  oaChineseAddressOcrFailed:
    '身份证地址解析失败，请重新上传更清晰的照片或者选择不使用身份证上的地址',
  oaCity: '市',
  oaConfirmOverseaIdLongTimeValid: '长期有效',
  oaDate: '日期',
  oaDetailAddress: '详细地址',
  oaDocumentNumber: '证件号码',
  oaDocumentNumberDriver: '驾照号码',
  oaDocumentNumberPassport: '护照号码',
  oaDrivingNumber: '驾照卡号',
  oaDrivingState: '驾照签发州',

  // Singapore customer account review
  oaCarCstQuaYear: '取得资质的年份',
  oaCarInvestExp: '投资经验',

  // Occupation and employer
  oaBankIndustry: '银行业',
  oaCompanyAddress: '公司地址',
  oaCompanyAddressDetail: '公司详细地址',
  oaCompanyAddressDetailHint: '请填写单位完整地址，例如10 Napier St',
  oaCompanyCountry: '公司所在国家/地区',
  oaCompanyName: '公司全称',
  oaCompanyNameHint: '单位全称，例如甲乙丙有限公司',
  oaConfirmEmployerRelationship1:
    '我和我的直系亲属不是注册证券经纪人，也不是任何证券交易所、新西兰交易所相关公司、监管机构、证券/期货经纪公司或其附属机构或相关方的从业人员。',
  oaConfirmEmployerRelationship2: '本人不是一家上市公司的董事、持有10%及以上股权的股东或决策人。',
  oaConfirmEmployerRelationship3:
    '本人及本人的任何直系亲属都没有受雇于NZX市场参与公司，不被认为是关联人士。',
  oaConfirmEmployerSgRelationship1:
    '账户持有人或其直系亲属1是不注册证券经纪人，或者证券或商品经纪公司、银行、对冲基金、其他金融服务公司或上市公司的员工、董事或所有人',
  oaConfirmEmployerSgRelationship2:
    '账户持有人或其直系亲属不是上市公司的董事、持股比例等于或超过5%的股东或决策人',
  oaConfirmEmployerSgRelationship3:
    '账户持有人没有被任何经纪商、交易所或金融监管机构调查或提起诉讼过',
  oaConfirmEmployerSgRelationship4:
    '账户持有人或其直系亲属1曾经不是政治公众人物2，或现在不是政治公众人物2，或无计划成为政治公众人物2',
  oaConfirmEmployerSgRelationship5:
    '账户持有人或其直系亲属没有涉及或从事以下活动：货币兑换，汇款代理，典当或为基于互联网的储值工具持有人',

  // Account type
  oaCanOnlyChooseAccount: '对不起，当前只能选择',
  oaCashAccount: '现金账户',
  oaCashCanNot: '现金账户不支持开通%s与%s业务',

  // Proof of address
  oaCredProofAddressNoSameTips: '如果你关闭这个选项, 则无需上传地址证明',
  oaCredProofTips: '6个月内并注明全名和居住地址的证明文件（户口本除外）',
  oaCredProofType: '地址证明类型',
  oaCredProofType0: '户口本（首页和本人页）',
  oaCredProofType1: '水、电、燃气账单原件',
  oaCredProofType2: '银行对账单',
  oaCredProofType3: '其他文件',

  // CRS self-certification
  oaCrsAgree1:
    '我确认此表格中的上述信息真实有效。如果我的以上信息发生任何变更(包括任何可以影响本人税收居民身份认定的因素发生变更之情况)后，本人将及时通知青鸾，并向青鸾提供额外的信息或者新的自我认证表格(即“CRS 表格”)。\n',
  oaCrsAgree2:
    '我授权青鸾根据相关条款，可以将本人视为账户所有人，并处理此表格中的本人信息。 我已阅读、知悉相关CRS 报告要求，并确认以下条款: \n',
  oaCrsAgree3:
    '1. 我同意并授权，基于以上相关条款约定之 CRS 报告目的，青鸾可以向本人或者其他能够提供本人相关信息的人士收集本人信息。 \n',
  oaCrsAgree4:
    '2. 我同意并授权，为了享受更好的服务，当青鸾和/或其起第三方供应商在收集本人信息时，青鸾可以向其第三方服务供应商披露本人信息。 \n',
  oaCrsAgree5:
    '3. 我同意并授权，青鸾可以将本人提供的自我证明表格及账户所载信息报告给新西兰税务局，新西兰税务局可以与本人所属的税收管辖国之税务机关交换相关信息。\n\n',
  oaCrsAgree6: '我承诺，本人为唯一的账户所有人，或经授权可以代表账户所有人签署以上声明。\n\n',
  oaCrsAgree7:
    '输入本人签名并通过网络发送即代表本人确认表格内信息准确无误且同意数字签名等同于书面签名；本人自愿受其约束；本人同意使用电子记录作为本人协议的证明。\n\n',
  oaCrsForm: 'CRS自我认证表',
  oaCrsRule1:
    '为了遵循经济合作与发展组织(简称“OECD“)规则及新西兰法律规定之 CRS 共同申报准则，青鸾有义务识别非新西兰税务居民的投资者，每个国家对于自己的税务居民有着不同的认定标准。关于税务居民的更多信息，请咨询专业税务意见，或查阅以下网站：\n',
  oaCrsRule2:
    '\n如果您是非新西兰税务居民，青鸾有法定义务向新西兰税务局报告您在青鸾的账户信息以及您的个人信息，新西兰税务局将会与您所属国家的税务当局交换此信息。 请您根据以下表格提供相应的信息，并确保信息的准确性及实时性，我们将视您提供的此信息为唯一有效信息。\n',
  oaCrsRule3: '如果您的以下信息发生变更，请及时通知我们并提供相应的证明：',
  oaCrsSgpDeclarationSign:
    '声明和签名\n1. 本人理解并同意，本表格所载信息受账户持有人与QVSPL之间的条款与条件约束，该等条款与条件载明QVSPL为遵守适用法律法规可如何使用和共享该等信息。\n2. 本人同意QVSPL收集、使用和披露本表格所载信息，包括向新加坡或其他地区的政府机构披露。\n3. 本人声明，本表格所载信息真实、准确且完整。如有任何变更，本人将在30天内通知QVSPL，并在需要时提供证明文件。\n4. 如本人以账户持有人的父母、监护人、受托人或授权代表的身份签署，本人保证有权代表账户持有人签署本表格，且账户持有人已同意QVSPL处理其个人资料。\n\n',
  oaCrsSgpId: 'NRIC/护照号码',
  oaCrsSgpNote:
    '请注意：\n1. 如果您是个人账户持有人、个体经营者或独资经营者，请填写本表格。如为联名账户，每位账户持有人须分别填写一份表格。\n2. 如果您代表他人签署，请注明您的签署身份以及您的NRIC或护照号码。如果您根据授权书签署，请附上经核证的授权书副本。\n3. 如果您的税务居民身份发生任何变更，请在30天内向Corvan Brokers（Singapore）Pte Ltd（“ QVSPL”）提交更新后的表格。\n4. QVSPL不提供税务建议。如有任何疑问，请咨询专业税务顾问，或参阅OECD和IRAS网站。\n\n',
  oaCrsSgpPlaceBirth: '出生地',
  oaCrsSgpPostalCode: '邮政编码',

  // Completion and flow
  oaClickBack: '返回',
  oaClickReadyFund: '入金准备',
  oaCompleteTips:
    '您的账户申请已经成功提交，我们会在3小时内反馈结果。如果需要额外的信息或文件，我们将与您联系。',
  oaDatePickerDone: '确定',

  // Employment status
  oaEmpStatusHk0: '受雇',
  oaEmpStatusHk1: '自主创业',
  oaEmpStatusHk2: '自雇-个体户',
  oaEmpStatusHk3: '学生',
  oaEmpStatusHk4: '退休',
  oaEmpStatusHk5: '家庭主妇（夫）',
  oaEmpStatusHk6: '待业/失业',
  oaEmpStatusLx0: '受雇',
  oaEmpStatusLx1: '自雇',
  oaEmpStatusLx2: '无业',
  oaEmpStatusSgp1: '创业',
  oaEmpStatusSgp2: '学生/实习生',
  oaEmpStatusSgp4: '家庭主妇',
  oaEmpStatusSgp5: '在家交易者（无业）',
  oaEmpStatusSgp6: '自雇（个体户）',
  oaEmpStatusQvnz1: '创业',

  // Employer and employment
  oaEmployerCompanyCode: '相关上市公司代码',
  oaEmployerCompanyName: '相关公司名称(或直系亲属信息)',
  oaEmployerConfirm: '开立证券账户需要雇主确认，稍后会以邮件的形式与您确认',
  oaEmploymentBusiness: '行业',
  oaEmploymentCareer: '职业',
  oaEmploymentStatus: '就业状况',
  oaHasNo: '无',

  // Experience
  oaExpKnowledgeLevel: '知识水平',
  oaExpKnowledgeLevel0: '受限',
  oaExpKnowledgeLevel2: '丰富',
  oaExpTradeKnowledgeTooLow: '开通%s要求您的投资经验为良好或者丰富',
  oaExpTradeKnowledgeTooLowTuvo: '你至少要有良好的知识才能开启这个交易功能',
  oaExpTradeTimes: '交易次数',
  oaExpTradeTimes0: '小于100次',
  oaExpTradeTimes1: '大于100次',
  oaExpTradeTimes2: '0-5次/年',
  oaExpTradeTimes3: '6-15次/年',
  oaExpTradeTimes4: '16-50次/年',
  oaExpTradeTimes5: '50-100次/年',
  oaExpTradeTimes6: '大于100次/年',
  oaExpTradeTimes7: '小于30次',
  oaExpTradeTimes8: '大于30次',
  oaExpTradeTimesTooLow: '开通%s交易权限要求您的年交易次数在100次以上',
  oaExpTradeTimesTooLowSgp: '开通%s交易权限要求您的%s交易次数大于6次',
  oaExpTradeYears: '交易年限',
  oaExpTradeYears0: '0 年',
  oaExpTradeYears1: '1 年',
  oaExpTradeYears2: '2 年',
  oaExpTradeYears3: '3 年',
  oaExpTradeYears4: '4 年',
  oaExpTradeYears5: '5 年',
  oaExpTradeYears6: '6-10年',
  oaExpTradeYears7: '大于10年',
  oaExpTradeYears8: '0-1年',
  oaExpTradeYears9: '2-4年',
  oaExpTradeYears10: '大于5年',
  oaExpTradeYearsTooHigh: '投资年限与您的年龄不符',
  oaExpTradeYearsTooLow: '如要开通%s交易权限，您需要有至少%s年的相关交易经验',
  oaExpTradeYearsTooLowTuvo: '你需要有至少2年的交易经验才能开启这个交易功能',
  oaFutures: '期货',

  // Family, names and gender
  oaFamilyMember: '家庭成员个数',
  oaFamilyMember0: '0个',
  oaFamilyMember1: '1个',
  oaFamilyMember2: '2个',
  oaFamilyMember3: '3个',
  oaFamilyMember4: '4个',
  oaFamilyMember5: '5个',
  oaFirstName: '名',
  oaGivenName: '姓',
  oaGender: '性别',
  oaGender0: '男性',
  oaGender1: '女性',

  // Hong Kong basic information and completion
  oaDateOfBirthDayFirst: '出生日期',
  oaHkBasicInfoDateOfBirth: '出生日期',
  oaHkBasicInfoGivenName: '名（身份证上的拼音/英文）',
  oaHkBasicInfoSurname: '姓（身份证上的拼音/英文）',

  // Frame and forms
  oaGetVerifyCode: '获取验证码',
  oaForm: '表格。\n',

  // Income sources
  oaIncomeSource: '收入来源',
  oaIncomeSourceAdd: '添加收入来源',
  oaIncomeSourceDelete: '删除',
  oaIncomeSourceDescription: '请填写详情',
  oaIncomeSourceNotSame: '收入来源不能相同',
  oaIncomeSourcePercent100: '各项收入来源之和应该为100%',
  oaIncomeSourceProportion: '收入占比',

  // Investment
  oaInvestExp2: '丰富',
  oaInvestExpQpnz: '交易品种',
  oaInvestInfo: '投资信息',
  oaInvestInfoTipsCn:
    '收集投资信息，旨在了解您的投资经验和意向投资的金融产品或服务类别，并履行券商适当性职责。请您在了解对应产品或服务风险的前提下独立做出投资决策。',
  oaInvestObj0: '投机与交易利润',
  oaInvestObj1: '增值与对冲',
  oaInvestObj2: '收入及保本',
  oaInvestTargetError: '保证金账户仅可选择投机与交易利润',
  oaKnowledgeLv0: '有限',
  oaKnowledgeLv1: '良好',
  oaLiquidNetWorth3: '$100,001 ~ $500,000',
  oaLiquidNetWorth4: '$500,000以上',
  oaNetWorth1: '$25,000以下',
  oaNetWorth2: '$25,001 ~ $100,000',
  oaMarginAccount: '保证金账户',
  oaOptions: '期权',
  oaOpenEnhanceTips:
    '股票收益增强计划，是指青鸾作为客户的对手方，将客户账户中的多头股票持仓借给市场上愿意做空并支付融券利息的投资者后，向客户支付部分融券利息作为收益的计划。',

  // Personal data and address
  oaIdNumber: '证件号码',
  oaNoIdTypes: '暂不支持该国家/地区的证件，请选择其他签发国家/地区或联系客服。',
  oaIdTypes: '证件类型',
  oaIdValidDate: '证件有效期',
  oaIdVersion: '证件版本号',
  oaIssueCountry: '签发地',
  oaLiveAddress: '居住地址',
  oaMaritalStatus: '婚姻状况',
  oaMaritalStatus0: '单身',
  oaMaritalStatus1: '已婚',
  oaMaritalStatus2: '离异',
  oaMaritalStatus3: '丧偶',
  oaMiddleNameIfApplicable: '中间名（如适用）',
  oaMyInfoAddressNullTips: '无法获取居住地址，请填写居住地址，并在最后的步骤中上传地址证明',
  oaMyInfoCountryWrong: '国家信息不一致，请返回重新填写',
  oaName: '姓名',
  oaNameType1: '全名',
  oaNameType2: '名/姓',
  oaNeedUploadAddressProofLater: '需在后续步骤中上传地址证明文件',
  oaInputPostcodeErrorTips: '请输入准确的邮政编码',
  oaIncorrectEmailTips: '邮箱地址格式错误',
  oaUnitNo: '单元号',
  oaUsPhoneReason: '请输入您持有+1手机号的原因，如出差等',
  oaUsPhoneReasonTips: '请输入您持有+1手机号的原因',
  oaUserBaseInfo: '基本信息',
  oaUserChineseCheckNameTips: '您的姓名拼音需要和姓名匹配',
  oaUserChineseFirstName: '姓的拼音',
  oaUserChineseHomeAddress: '居住地址（省/市/区）',
  oaUserChineseHomeAddressDetail: '详细地址',
  oaUserChineseHomeAddressSameId: '地址与身份证上不一致',
  oaUserChineseIdCard: '身份证号码',
  oaUserChineseName: '姓名',
  oaUserChineseSecondName: '名的拼音',
  oaUserEmail: '邮箱',
  oaUserGenderFemale: '女',
  oaUserGenderMale: '男',
  oaUserPhone: '手机号码',

  // Occupation notes
  oaJobInfo: '职业信息',
  oaOccupationTips: '该信息用以确保我们没有为证券经纪相关从业人员开设交易账户。',
  oaOccupationTipsCn: '收集职业信息，旨在判断您可开立的账户类型，并履行券商的客户尽职调查义务。',
  oaOtherBusiness: '行业类型',
  oaOtherCareer: '职业类型',
  oaNonProfessionalForm: '非专业用户自我身份确认问卷表',

  // Document recognition
  oaHkUploadFile: '上传文件',
  oaOcrButtonShoot: '拍照',
  oaOcrButtonUpload: '上传',
  oaOcrNoAccess: '无法打开相机、相册或文件，请检查APP的权限',
  oaOcrToast: '未能识别出身份证号，请上传正确的身份证照片',
  oaOcrToast1: '识别失败，请拍摄完整的身份证原件，确保四角齐全，清晰无反光',

  // Tax and declarations
  oaNoTaxReason0: '本地未分配纳税识别号',
  oaNoTaxReason1: '本地法规定⽆需提供纳税识别号',
  oaNoTaxReason2: '其他原因，需说明',
  oaNoTaxReason2Description: '其他原因说明',
  oaNoTaxReasonTuvo: '国家不需要提供税号或者等同物',
  oaNotLegallyRequired: '法律上无需提供',
  oaNoNeedToFill: '不适用（无需填写）',
  oaOecdRules: 'OECD规则',
  oaNo: '否',
  oaNotAgree: '不同意',
  oaNoneProUser: '非专业用户',
  oaNoneProUserDef: '非专业用户的定义',
  oaNoneProQuestionnaire: '非专业用户自我认证表',
  oaNoneProQuestionnaireAgree1:
    '如果您不符合上述任何一条标准，且仅将行情数据用于个人非商业投资，则您是非专业用户。',
  oaNoneProQuestionnaireAgree2: '根据上述信息，我确认已准确地回答了上述所有问题，我确认自己为',
  oaNoneProQuestionnaireAgree3:
    '我确认上述信息及我所提供的所有其它信息均真实无误，若这些信息有重大变更应书面告知青鸾证券。我授权青鸾证券 在其认为必要时核查信息的准确性。',
  oaNoneProQuestionnaireQuestion1:
    '1.您目前是否登记或认证为任何券商、商品或期货合约市场、国家或州交易所、监管机构、专业协会或其它公认的专业机构的证券交易员或期货交易员?',
  oaNoneProQuestionnaireQuestion2:
    '2.您目前是否担任投资顾问，或者担任证券、商品或期货类资产管理人?',
  oaNoneProQuestionnaireQuestion3:
    '3.您目前是否任职于银行、投资公司或其关联公司，并从事证券或商品期货投资或交易相关的工作?',
  oaNoneProQuestionnaireQuestion4:
    '4.您目前是否为了公司、企业、合作伙伴、信托、协会或其它商业活动而使用行情数据，不是为了您自己的个人 投资而使用行情数据?',
  oaNoneProQuestionnaireQuestion5: '5.您是否使用其他个人或公司的资金进行交易?',
  oaNoneProQuestionnaireQuestion6: '6.您是否签订过涉及分享交易利润或因交易而获得报酬的相关协议?',
  oaNoneProQuestionnaireQuestion7:
    '7.您是否以任何方式向第三方分发、再分发、发布、提供或以其它方式提供行情数据?',
  oaNoneProQuestionnaireSubtitle:
    '许多交易所会将接收行情数据的客户分类为“非专业用户”和“专业用户”，并采用双层行情数据定价结构为两种用户制定不同的收费标准。如果您的身份被确认为“专业用户”，您订阅行情数据的费用将会显著提高，同时，您的账户名称、位置信息等详细情况亦将上报给交易所。',
  oaNoneProQuestionnaireSubtitle1:
    '非专业用户是指只为管理其个人或家庭投资而访问行情数据的个人用户，同时还须满足以下全部条件:\n',
  oaNoneProQuestionnaireSubtitle2:
    '•目前没有登记为或认证为任何国家交易所、州际交易所、国际交易所、自律组织或金融监管机构的专业证券交易 员或期货交易员;\n',
  oaNoneProQuestionnaireSubtitle3:
    '•目前不以任何身份担任投资顾问; •不会将行情数据用于任何商业目的;\n',
  oaNoneProQuestionnaireSubtitle4:
    '•不以任何方式将接收到的行情数据分发、重新发布或以其它方式提供给他人。\n\n',
  oaNoneProQuestionnaireSubtitle5:
    '行情数据订阅协议要求您遵守此处的条款，确认您的身份为“非专业用户”或“专业用户”。同时，青鸾证券亦有权根据实 际情况酌情决定您的身份，以便在为您提供行情数据服务时收取相应的费用。请您认真确认如下问题的答案。',

  // Frame
  oaIbNotAllowUsTips: '环球账户无法使用+1手机号，请更换手机号或返回重新选择账户类型',

  // Residential address and consent
  oaAddressIsInParts: '如需修改地址，请在地址下方的各栏中修改',
  oaOverseaAddressCheckboxHint: '请勾选下方的选择框',
  oaOverseaAddressCheckboxTextLink: '青鸾国际的隐私政策',
  oaOverseaAddressCheckboxTextPrefix: '我同意按照',
  oaOverseaAddressCheckboxTextSuffix:
    '收集、使用和披露我的个人信息，包括通过第三方验证系统向信用报告机构、文件发行者和官方记录持有者披露，以便按照相关法律法规的要求核实我的身份。',
  oaOverseaAddressNeedToUpload: '请上传地址证明',
  oaOverseaAddressNeedToUploadAfter: '需要在后续步骤中上传地址证明文件',
  oaOverseaAddressSameAsIdCard: '地址与身份证上一致',
  oaPermanentAddress: '永久地址',
  oaPostAddress: '邮寄地址（如与上述地址不同）',
  oaPostcode: '邮政编码',
  oaProvince: '省',
  oaState: '州',
  oaStreetName: '街道名称',
  oaStreetNo: '街道号',
  oaStreetType: '街道类型',
  oaSuburb: '区',

  // Prompts
  oaPleaseChooseIncomeSource: '请选择收入来源',
  oaPleaseDrivingNumberTips: '请输入您的驾照卡号，',
  oaPleaseInputCity: '请输入市',
  oaPleaseInputDetail: '请阐述详情',
  oaPleaseInputDetailAddress: '请输入详细地址',
  oaPleaseInputDocumentNumber: '请填写证件号',
  oaPleaseInputDrivingNumber: '请填写卡号',
  oaPleaseInputEmail: '请输入邮箱',
  oaPleaseInputGivenName: '请输入姓',
  oaPleaseInputIdVersion: '请填写证件版本号',
  oaPleaseInputLiveAddress: '请填写%s的居住地址',
  oaPleaseInputName: '请输入姓名',
  oaPleaseInputPhone: '请输入手机号',
  oaPleaseInputPostcode: '请输入邮政编码',
  oaPleaseInputProvince: '请输入省',
  oaPleaseInputSignNameTips: '您填写的用户姓名不正确',
  oaPleaseInputState: '请输入州',
  oaPleaseInputStreetName: '请输入街道名称',
  oaPleaseInputStreetNo: '请输入街道号',
  oaPleaseInputStreetType: '请输入街道类型',
  oaPleaseInputSuburb: '请输入区',
  oaPleaseInputTaxCode: '请输入税号信息',
  oaPleaseInputTaxNumber: '请输入税号',
  oaPleaseInputTaxNumberAus: '请输入税号',
  oaPleaseInputTaxNumberMys: 'ID number；SG+11/12位数字；OG+11/12位数字',
  oaPleaseInputTaxNumberSgp: '请提供个人有效税号（如 NRIC/FIN number）',
  oaPleaseInputVerifyCode: '请输入验证码',
  oaPleaseSelectAgree: '请确认信息的真实性并勾选同意',

  // Relationship to the account holder
  oaRelationshipAccHolder0: '户主 (自己)',
  oaRelationshipAccHolder1: '母亲',
  oaRelationshipAccHolder2: '父亲',
  oaRelationshipAccHolder4: '女儿',
  oaRelationshipAccHolder5: '儿子',
  oaRelationshipAccHolder6: '姐妹',
  oaRelationshipAccHolder7: '兄弟',
  oaRelationshipAccHolder8: '姨妈',
  oaRelationshipAccHolder9: '侄女',
  oaRelationshipAccHolder10: '外甥',
  oaRelationshipAccHolder11: '表姐',
  oaRelationshipAccHolder12: '祖母',
  oaRelationshipAccHolder13: '祖父',
  oaRelationshipAccHolder14: '孙女',
  oaRelationshipAccHolder15: '孙子',
  oaRelationshipAccHolder16: '继姐妹',
  oaRelationshipAccHolder17: '继兄弟',
  oaRelationshipAccHolder18: '继母',
  oaRelationshipAccHolder19: '继父',
  oaRelationshipAccHolder20: '继女',
  oaRelationshipAccHolder21: '继子',
  oaRelationshipAccHolder22: '嫂子',
  oaRelationshipAccHolder23: '姐夫',
  oaRelationshipAccHolder24: '岳母',
  oaRelationshipAccHolder25: '岳父',
  oaRelationshipAccHolder26: '儿媳妇',
  oaRelationshipAccHolder27: '女婿',

  // Sources of income
  oaSourceIncomeQpnz0: '咨询费',
  oaSourceIncomeQpnz1: '残障补助',
  oaSourceIncomeQpnz2: '遗产继承',
  oaSourceIncomeQpnz3: '利息',
  oaSourceIncomeQpnz4: '房地产',
  oaSourceIncomeQpnz6: '离职金',
  oaSourceIncomeQpnz7: '配偶',
  oaSourceIncomeQpnz8: '交易与投资',
  oaSourceIncomeQpnz9: '失业补助',
  oaSourceIncomeQpnz13: '个体经营所得',
  oaSourceIncomeSgp4: '房地产',
  oaSourceIncomeSgp10: '其他',
  oaSourceIncomeSgp11: '退休金',
  oaSourceIncomeSgp12: '工资',
  oaSourceIncomeSgp13: '存款',

  // Entry steps
  oaSelectMyInfoMethod1New: '通过MyInfo申请',
  oaSelectMyInfoMethod2New: '手动填写申请',
  oaSelectMyInfoTipsNew:
    '小贴士：通过登录SingPass-MyInfo申请，可以加快开户步骤。在经您同意后，您提交的青鸾账户申请将从您的MyInfo资料中检索个人基本信息并填入申请表，并为您跳过一些手动操作步骤，如上传身份证明和脸部验证。\n',
  oaSelectMyInfoTitle: '选择开户方式',
  oaSelectOpenAccountType: '账户类型',
  oaSelectSuggest: '推荐',
  oaSuggestOpenBs00: '0门槛入金',
  oaSuggestOpenBs01: '资金快速到账，支持多种银行卡',
  oaSuggestOpenBs10: '极速开户',
  oaSuggestOpenBs11: '一个工作日完成审核',
  oaSuggestOpenBs20: 'T+0交易无次数限制',
  oaSuggestOpenBs21: '美、港股及衍生品无日内交易次数限制',
  oaSuggestOpenBs31: '同时支持美股、港股、A股通、期权、期货',
  oaSuggestOpenBs40: '证券支持融资交易',
  oaSuggestOpenBs41: '最高可支持4倍杠杆，利率低至5%',
  oaSuggestOpenIb00: '一个账户完成全球资产配置',
  oaSuggestOpenIb01: '同时支持美股/港股/英股/A股（沪港通&深港通）',
  oaSuggestOpenIb10: '支持融资融券交易',
  oaSuggestOpenIb11: '最高4倍杠杆，利率低至5%',
  oaSuggestOpenIb20: '双向操作',
  oaSuggestOpenIb21: '支持融券做空，买涨卖空',
  oaSuggestOpenIb30: '交易品种丰富',
  oaSuggestOpenIb31: '支持美股期权/港股窝轮牛熊证等衍生品',

  // Tax and regulatory
  oaOverseaTaxId: '外国税务识别号',
  oaProUser: '专业用户',
  oaQuestionnaire: '问卷',
  oaRegulatorySgTips:
    '1 直系亲属-配偶，子女，（外）孙（女），兄弟姐妹，兄弟姐妹的子女、父母或（外）祖父母。\n\n2政治公众人物（PEP）-政治公众人物包括：（a）在新加坡或海外担任突出公共职务的人；（b）a中所述人士的直系亲属；（c）与a中所述人士有密切联系的人。突出公共职务包括：国家元首，政府部长，高级公务员，高级司法或军事官员，国有企业高级管理人员和高级政党官员。',
  oaSelectNoTaxReason: '没有税号的原因',
  oaSelectNoTaxReasonAus: '没有税号的原因',
  oaSelfEmpBusinessDetail: '行业详情',
  oaSelfEmpDetail: '详情',
  oaSelfEmpDetailTips: '请简要描述业务性质',

  // Documents and signatures
  oaPassExpiryDateWrong: '您的Employment Pass已过期，请使用有效的证件开户。',
  oaSgUploadDocumentInProcess: '正在处理中',
  oaSgUploadDocumentPassportTitle: '护照资料页',
  oaSgUploadDocumentSkip: '跳过上传',
  oaSgUploadDocumentSkipTips: '如果证件不在身边，你可以跳过上传，先填写其他信息，然后再添加证件',
  oaSgUploadDocumentSubtitle:
    '1) 请确保证件完整、清晰、无反光。\n2) 请确保证件没有过期，姓名与账户持有人一致。\n3) 请使用证件原件进行拍照。本公司将对您的身份信息进行加密，仅用于开户和了解客户的目的。\n4) 如果你点击上传时没有反应，请检查你是否授予了相机的权限。',
  oaSgUploadDocumentTitle: '请上传您的证件原件',
  oaSgUploadDocumentTypeMismatch:
    '你选择的证件类型与实际上传的不同。你可以回到上一步，改变证件类型并再次上传。',
  oaSignName: '填写签名',
  oaSignatureAgreement: '请确保您的手写签名与开户本人姓名保持一致。',
  oaSignedByAccountHolder: '由账户持有人电子签名',

  // Flow, verification and products
  oaProcessAuditing: '开户审核中',
  oaRefreshing: '刷新',
  oaResentVerifyCode: '%s后重新获取',
  oaStock: '股票',

  // Tax
  oaTaxAddress: '纳税居住地',
  oaTaxInformation: '税务信息',
  oaTaxNumber: '税号',
  oaTaxNumberTips: '请输入正确的税号',
  oaUsTaxNo: '美国税收识别号码（SSN或ITIN）',

  // Country step and common answers
  oaTextOthers: '其他',
  oaYes: '是',

  // Trading frequency, years and account types
  oaTotalTrades0: '每年0-10次交易',
  oaTotalTrades1: '每年11-25次交易',
  oaTotalTrades2: '每年26-50次交易',
  oaTotalTrades3: '每年51-100次交易',
  oaTotalTrades4: '每年>100次交易',
  oaTradeTypes: '交易类型',
  oaTradeTypesTips:
    '保证金账户\n1.支持融资融券，日内最高4倍杠杆，隔日2倍杠杆\n2.支持期权和期货交易\n3.T+0交易次数不受限制\n4.支持美股盘前盘后交易\n\n现金账户\n1.不支持开通期权、期货业务\n2.不支持融资、融券卖空功能\n3.只能使用现金买卖股票\n4.T+0交易次数不受限制\n5.支持美股盘前盘后交易\n\n',
  oaTradeTypesTipsAus:
    '现金账户\n现金账户是最基本的账户类型，只能使用现金买卖股票，T+0交易次数不受限制，不能融券卖空股票、也不支持融资功能。',
  oaTradeTypesTipsHk:
    '保证金账户：\n-支持美股盘前盘后交易\n-T+0交易次数不受限制\n-支持融资杠杆，日内最高4倍杠杆，隔日2倍杠杆\n-支持融券做空美股\n\n现金账户：\n-支持美股盘前盘后交易\n-T+0交易次数不受限制\n-不支持融资、融券卖空功能\n-只能使用现金买卖股票',
  oaTradeTypesTipsMargin:
    '保证金账户\n1.支持融资融券，日内最高4倍杠杆，隔日2倍杠杆\n2.支持期权交易\n3.T+0交易次数不受限制\n4.支持美股盘前盘后交易',
  oaTradeTypesTipsTuvoCash:
    '-支持美股盘前盘后交易\n-T+0交易次数不受限制\n-不支持开通期权、期货业务\n-不支持融资、融券卖空功能\n-只能使用现金买卖股票',
  oaTradeTypesTipsTuvoMargin:
    '-支持美股盘前盘后交易\n-T+0交易次数不受限制\n-支持期权和期货交易\n-支持融资杠杆，日内最高4倍杠杆，隔日2倍杠杆\n-支持融券做空美股和港股',
  oaYearsTrade0: '0-1',
  oaYearsTrade1: '2',
  oaYearsTrade2: '3',
  oaYearsTrade3: '4',
  oaYearsTrade4: '5',
  oaYearsTrade5: '6–10',
  oaYearsTrade6: '超过10年',

  // Documents and upload
  oaUploadJump: '跳过上传',
  oaUploadJumpTips: '身份证不在身边，可跳过证件上传，先填写其他资料，后续再补充证件。',
  oaUploadPicAddressText1: '地址证明',
  oaUploadPicAddressToast: '请上传地址证明',
  oaUploadPicDocumentBackText2: '上传证件反面',
  oaUploadPicDocumentFrontText2: '上传证件正面',
  oaUploadPicDrivingBackText2: '上传驾照背面',
  oaUploadPicDrivingBackToast: '请上传驾照反面',
  oaUploadPicDrivingFrontText2: '上传驾照正面',
  oaUploadPicDrivingFrontToast: '请上传驾照正面',
  oaUploadPicIdCardBackText2: '上传身份证国徽面',
  oaUploadPicIdCardBackToast: '请上传身份证国徽面',
  oaUploadPicIdCardFrontText2: '上传身份证头像面',
  oaUploadPicIdCardFrontToast: '请上传身份证头像面',
  oaUploadPicMethodAlbum: '从相册选择',
  oaUploadPicMethodCapture: '拍照扫描',
  oaUploadPicMethodSubtitle:
    '请上传有效期内的身份证件，确保边框完整、文字清晰、无反光。信息仅用于身份识别，Corvan Brokers会对其进行加密存储。',
  oaUploadPicMethodTitle: '请上传您的身份证原件',
  oaUploadPicNationalIdBackText2: '上传证件反面',
  oaUploadPicNationalIdBackToast: '请上传证件反面',
  oaUploadPicNationalIdFrontText2: '上传证件正面',
  oaUploadPicNationalIdFrontToast: '请上传证件正面',
  oaUploadPicPageSuggestion:
    '1.请确保身份证的边框完整、文字清晰、无反光\n2.请使用身份证原件拍摄，确保未过期、与本人信息一致 \n3.您的身份信息仅用于身份识别，青鸾证券会对其进行加密存储',
  oaUploadPicPageTitle: '上传身份证明',
  oaUploadPicPassportFrontText2: '上传护照首页',
  oaUploadPicPassportFrontToast: '请上传护照首页',
  oaUploadQuit: '退出开户',
  oaUploadQuitTips:
    '如果您身份证不在身边，可以选择跳过证件上传，继续开户；如果您暂不开户，可以选择退出开户。',
  oaViewExample: '查看示例',

  // Verification and completion
  oaVerifyBankCardErrorTips: '请填写您本人的中国内地开立的银联卡卡号',
  oaVerifyBankCardHint: '请输入您的银行卡号',
  oaVerifyBankCardId: '卡号',
  oaVerifyBankCardTips:
    '请您填写在中国内地开立的同名的银联卡卡号，仅用于实名身份验证，不会用于青鸾账户的资金进出。',
  oaVerifyBankCardTipsCn:
    '请您填写在中国内地开立的同名的银联卡卡号，仅用于实名身份验证，不会用于Corvan Brokers账户的资金进出。',
  oaVerifyBankCardTitle: '银行卡验证',
  oaVerifyBankCardUnread: '未能从图片中识别出卡号，请手动填写',
  oaVerifyCode: '验证码',
  oaVerifyCodeSuccess: '验证码发送成功',
  oaVerifyFinish: '完成验证',
  oaVerifyPhone: '验证您的手机号',
  oaVerifyTips:
    '您的申请资料已提交，预计3小时内开通或给您反馈！ 为提升您的账户安全性，不影响账户后续的使用体验，请您完成个人信息校验。',
  oaWaitForReviewToast: '资料审核中，请您等待约20秒钟',

  // W-8BEN form and signature
  oaW8Agree1:
    '该表格第1行填写的人士是表格所列条约国（如果有的话）的居民，属于美国与该国间所得税协定下定义的居民范围之内，及对于经纪交易或易货交易，受益所有人是说明中定义的豁免外籍人士。\n\n',
  oaW8Agree2:
    '此外，本人授权将此表格提供给对本人为受益所有人之收入有控制、收取或保管权之预扣税代理，或可为该收入进行发放或支付之预扣税代理。\n本人同意，如果此表格内的证明信息不再准确，本人会在30天内提交一份新的表格。',
  oaW8Agree4:
    '本人同意所有税务表格均透过电子形式而非纸质形式收集和发送，包括通过账户管理门户平台收集和发送。',
  oaW8Agree6:
    '本人声明，本人提供的所有开户资料均真实准确，并同意在内容有任何变化时，以电话或邮件的形式通知青鸾证券，必要时，本人授权青鸾证券对本人所提供资料的准确性进行确认。\n\n',
  oaW8Confirm: '本人确认，受益所有人在美国与受益所有人所属国的所得税协定下，符合',
  oaW8Confirm1:
    '根据伪证罪处罚条例，本人声明本人已审查本表格中的信息，据本人所知及所信，表格中资料真实、准确且完整。根据伪证罪处罚条款，本人进一步证明:\n\n',
  oaW8Confirm2:
    '本人是本表格相关所有收入的受益所有人（或被授权为受益所有人签字），或出于美国《国内税收法典》第四章的目的规定，使用本表格记录自己的收入，\n\n',
  oaW8Confirm3: '表格第一行内填写的人士并非美国人士，\n\n',
  oaW8Confirm4: '本表格相关收入系指:\n',
  oaW8ConfirmA: '(a)与在美的贸易或商业活动无实际关联，\n',
  oaW8ConfirmB: '(b)虽为实际关联收入，但根据所得税协定不需要交纳税费，或者\n',
  oaW8ConfirmC: '(c)合伙人在合伙企业中所占实际关联收入的份额，\n\n',
  oaW8CountryRegion: '国籍',
  oaW8DateOfBirth: '出生日期',
  oaW8ErrorTips: '美国居民请通过青鸾美国Dealora继续开户',
  oaW8Form: 'W8表格',
  oaW8IAgree: '本人同意',
  oaW8INotAgree: '本人不同意',
  oaW8NotUsTax: '我不是美国的收入税务居民',
  oaW8Part1: '第一部分: 受益所有人',
  oaW8Part2: '第二部分: 税务条约优惠待遇声明',
  oaW8Part3: '第三部分: 证明',
  oaW8RefCode: '参考编码',
  oaW8ResidenceDef: '的居民定义。',
  oaW8Subtitle1: '*W8表格供个人使用。实体须使用',
  oaW8Subtitle2:
    '此表格有中文、英语两种语言版本。若中英文版本有任何不一致，请以英文版本W-8BEN表格为准。\n有关W-8BEN表格的信息及其说明指示请见\n',
  oaW8Subtitle3: '请将此表格交给预扣税代理或纳税方。请勿发送至美国国税局。\n\n',
  oaW8Subtitle4: '如果属于以下情况，请勿使用此表格，而使用其他表格：\n',
  oaW8Tips1: '1.非个人，请使用W-8BEN-E表格\n',
  oaW8Tips2: '2.美国公民或其他美国人士，包括外籍在美居住者，请使用W-9表格\n',
  oaW8Tips3:
    '3.宣称收入与在美国的贸易或业务行为有实际关联的受益所有人（个人服务除外），请使用W-8ECI表格\n',
  oaW8Tips4: '4.因在美国提供个人服务而获取补偿的受益所有人，请使用8233或者W-4表格\n',
  oaW8Tips5: '5.担任中介的人，请使用W-8IMY表格',
  oaW8Title: 'W-8BEN Substitute在美预扣税和报税受益所有人外籍身份证明（个人）',
};
