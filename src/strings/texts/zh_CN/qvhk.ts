/**
 * Holds the Simplified Chinese wording for the Hong Kong pages, from address proof to risk
 * disclosure. Texts with %s need a value: 身份证 in oaHkUploadDocumentFront gives 上传身份证正面, while
 * oaHkUploadDocumentTips has three slots, so replacing just the first would leave two raw markers.
 * The derivatives declaration is cut into prefix, link and suffix; joined in that order they form
 * one sentence, and the suffix brings its own leading comma. The compliance questions carry their
 * number in the text as well as in the key, so reordering them means changing both.
 */
export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    '您选择的证件类型与实际上传的不同， 您需要改变证件类型为“%s”后继续下一步。',
  documentInvalid: '您上传的证件无效',

  // Hong Kong pages
  aPersonalInformation: 'a. 您的个人信息',
  accountCheck: '请检查后继续开户。',
  addressBlock: '%s座',
  addressBuilding: '大厦名称/屋苑名称',
  addressFlat: '%s室',
  addressFloor: '%s楼',
  addressProofPhotoScannedDigital: '3. 地址证明可以是照片、扫描件或电子版；',
  addressTips: '请填写完整地址，包括楼层、大厦和街道。',
  agreeInformationClientAgreement:
    '本人已阅读、明白和确认及同意所提供数据、客户协议书及有关与青鸾证券(香港)环球有限公司申请开立的有关类别账户之一切有关条款，并同意接受其约束。',
  authorisingEmployerObtainStatements:
    '如果您的雇主需要获取您的账户结单，信中还应注明您对此的授权。',
  bCompanyInformation: 'b. 公司信息',
  blockOptional: '座（选填）',
  cDecisionAccountOpened: 'c. 公司是否同意开立账户的决定',
  companyDetailaddress: '公司详细地址',
  companyFullname: '公司全称',
  consentLetterTips1: '如果您任职于持牌或注册金融机构，开立本账户须取得雇主的书面同意。',
  dCompanySealLetterhead: 'd. 公司印章或公司信头',
  dependingFundSourceCannotOver600k: '根据您的资金来源，您无法选择年收入超过600k',
  documentFullNameAddress: '2. 文件须包含您的全名和地址；',
  documentIssued3months: '1. 发出日期在三个月以内；',
  downloadTemplate: '下载模板',
  eDate: 'e. 日期',
  employerConsentLetterForm: '雇主确认信应包含以下内容：',
  employerConsentLetterNeed:
    '您当前的行业需要收集相关公司信息和雇主确认信，如果您未提交，您需要在后续补充额外的资料。',
  finalStepDeposit: '最后一步去入金',
  flatOptional: '室（选填）',
  floorOptional: '楼（选填）',
  infromationTureAccurate: '本人确认所提供的资料完整、真实及准确。',
  investmentExperienceNotCorrespondAge: '您的投资经验与年龄不符，请修改。',
  noComputerPhotosByPhone: '请勿上传手机拍摄的电脑屏幕照片。',
  nomore3SourcesFunding: '资金来源最多可选择3项',
  occupationNotCorrespondAge: '您当前选择的职业与年龄不符，请您确认职业状况。',
  plsEnterCorrectIdNumber: '请输入正确的身份证号码，例如X123456(A)',
  pofValidtime: '居住证明有效期应在3个月内，日期需要在%s之后。',
  providedFatcaSrs:
    '本人确认已获提供本人所选择语言的FATCA及CRS相关资料，并已获邀阅读该等资料、提出问题及按本人意愿征求独立意见。',
  providedRiskDisclosure:
    '本人确认已获提供本人所选择语言的风险披露声明，并已获邀阅读该声明、提出问题及按本人意愿征求独立意见。',
  relevantAgreementFullyExplained: '本人确认客户协议书已以本人明白的语言向本人作出充分解释。',
  salaryPastIncome: '工资（包括过往及现时收入）',
  securitiesFutures94Part2:
    '本人仅此同意、承认及确定本人已授予贵司常设授权以处置客户的款项，并且就客户协议第二部分9.4的证券及期货（客户款项）规则下的常设授权的内容已获得解释，及本人明白及同意其内容。',
  securitiesFuturesSection5Part3:
    '本人仅此同意、承认及确定本人已授予贵司常设授权以处置客户的证券抵押品，并且就客户协议第三部分附表A第5项的证券及期货（客户证券）规则下的常设授权的内容已获得解释，及本人明白及同意其内容。',
  stampTaxStampRental: '4.若是租房合同需要带上印花税章;',
  streetRoadName: '街道/道路号码及名称',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: '现居住国家/地区',
  oaHkAddressInfoTitle: '地址信息',
  oaHkAgreementCheck2: '本人同意使用个人资料于拟作出的直接促销。',
  oaHkAgreementCheck2Top:
    '根据客户协议第五部分私隐政策第8条，青鸾证券(香港)环球有限公司拟使用阁下个人资料用于直接促销。',
  oaHkAgreementCheck3:
    '我知晓并同意第五部分私隐政策中的第九条相关内容，即作为香港投资者标识符制度及场外证券交易汇报制度下的个人资料收集声明。',
  oaHkAssetInfoAddTaxCountry: '添加纳税国家/地区',
  oaHkAssetInfoAnnualIncome: '年收入（港元）',
  oaHkAssetInfoAssetItem: '资产项目',
  oaHkAssetInfoAssetItem1: '房产',
  oaHkAssetInfoAssetItem2: '存款',
  oaHkAssetInfoAssetItem3: '证券',
  oaHkAssetInfoAssetItem4: '债券/基金',
  oaHkAssetInfoFillInTaxInfo: '请您填写完整的税务信息',
  oaHkAssetInfoTaxCountryTitle: '纳税国家/地区',
  oaHkAssetInfoTotalNetAsset: '总资产净值（港元）',
  oaHkAssetInfoTotalNetAssetMoreThan: '%s以上',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: '%s号码',
  oaHkBasicInfoName: '身份证上的姓名',
  oaHkBasicInfoTitle: '基本信息',
  oaHkBasicInfoTravelDocumentExpiredDate: '旅行证件有效期',
  oaHkBasicInfoTravelDocumentNumber: '旅行证件号码',
  oaHkCompleteIdentityVerificationByDeposit: '通过入金进行身份核验',
  oaHkCompleteIdentityVerificationByDepositDetail:
    '根据香港证监会指引，您需要存入单笔金额等值不少于10,000港币以完成身份核验。若您已经汇款，则请您耐心等待通知。',
  oaHkCompleteSubtitle: '开户资料审核中\n预计1-2个工作日开通账户，届时会有邮件和APP系统消息告诉您',
  oaHkCompleteTitle: '资料已提交',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: '合规披露',
  oaHkComplianceDisclosure1: '1.账户所有人本人是否为本证券账户的最终及唯一受益拥有人？',
  oaHkComplianceDisclosure2:
    '2.账户所有人本人及其直系亲属是否为登记的证券经纪人，证券交易所、监管组织、证券或商品经纪公司的员工、关联人员、利害关系人？',
  oaHkComplianceDisclosure3:
    '3.账户所有人本人及其直系亲属是否在任何上市公司担任董事／主要股东 /决策人员？',
  oaHkComplianceDisclosure4: '4.账户所有人本人及其直系亲属是否担任，曾经担任或即将担任重要公职？',
  oaHkComplianceDisclosure5:
    '5.账户持有人本人及其直系亲属是否参与/从事/受雇于/雇主的下列活动：货币兑换商；汇款代理人；典当商；互联网储值设施持有人？',
  oaHkComplianceDisclosure6:
    '6.账户所有人本人是否为Corvan Brokers（HK）Global Limited及其关联公司的员工，或与Corvan Brokers（HK）Global Limited及其关联公司的员工有任何亲属关系？',
  oaHkComplianceDisclosure7:
    '7.账户所有人本人是否美国公民或就税务目的而言的居民或跟美国有什么关系 (如: 在美国出生，拥有美国地址/通讯地址)?',
  oaHkComplianceDisclosure8:
    '8.账户所有人的配偶是否在Corvan Brokers（HK）Global Limited开立保证金账户？',
  oaHkComplianceDisclosure9:
    '9.账户所有人本人或与您的配偶是否共同控制Corvan Brokers（HK）Global Limited的其他保证金账户的35%或以上的股权？',
  oaHkComplianceDisclosure1IdNo: '受益人证件号码',
  oaHkComplianceDisclosure1Name: '受益人姓名',
  oaHkComplianceDisclosure4PepDetails: '重要公职详情',
  oaHkComplianceDisclosure7YesToast: '您暂时无法开户',
  oaHkComplianceDisclosureAccountName: '账户名称',
  oaHkComplianceDisclosureAccountNumber: '账户号码',
  oaHkComplianceDisclosureConsentLetter: '雇主确认信',
  oaHkComplianceDisclosurePosition: '职位',
  oaHkComplianceDisclosureRelationship: '与账户持有人的关系',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives: '请选择您的衍生产品相关经验',
  oaHkInvestmentInfoDerivativesExpNo: '本人没有衍生产品相关经验',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: '《衍生产品风险声明》',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    '本人没有衍生产品相关经验，但已细阅、同意及明白所有关于',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    '，本人明白买卖有关衍生产品前必须先具备足够的认识，并愿意接受一切有关的风险。',
  oaHkInvestmentInfoDerivativesExpYes: '本人有至少一项衍生产品相关经验',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1.曾接受过衍生产品培训或修读过相关教程。\n2.现在或过去拥有衍生产品相关的工作经验。\n3.于过去3年有5次或以上有关衍生产品交易。',
  oaHkInvestmentInfoHorizon: '投资期限',
  oaHkInvestmentInfoHorizonLong: '长线投资',
  oaHkInvestmentInfoHorizonMedium: '中线投资',
  oaHkInvestmentInfoHorizonShort: '短线投资',
  oaHkInvestmentInfoObjective: '投资目标',
  oaHkInvestmentInfoObjective2: '资本增值',
  oaHkInvestmentInfoObjective4: '股息收入',
  oaHkJobInfoBusiness: '行业',
  oaHkJobInfoBusiness2: '雇主所属行业',
  oaHkJobInfoCompanyName: '公司名称',
  oaHkJobInfoEducationLevel1: '小学或以下',
  oaHkJobInfoEducationLevel2: '中学',
  oaHkJobInfoEducationLevel3: '大专或预科',
  oaHkJobInfoEducationLevel4: '大学或本科',
  oaHkJobInfoEducationLevel5: '硕士或以上',
  oaHkJobInfoEducationLevelTitle: '教育程度',
  oaHkJobInfoEmploymentStatus: '就业状况',
  oaHkJobInfoPosition: '职位',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: '上传地址证明',
  oaHkResidenceUploadTitle: '地址证明',
  oaHkRiskDisclosure: '风险披露',
  oaHkRiskDisclosureHost: '持牌人：%s',
  oaHkRiskDisclosureNumber: '持牌号：%s',
  oaHkRiskDisclosureText1: '青鸾证券持牌人员请您仔细阅读风险披露',
  oaHkRiskDisclosureText2: '本人已经详细了解、清楚明白、完全接受并同意遵守以上披露内容',
  oaHkRiskDisclosureTime: '大约%s',
  oaHkRiskDisclosureToast: '您需要勾选页面相关条款',
  oaHkTradeYears1: '1年以下',
  oaHkTradeYears2: '1-3年',
  oaHkTradeYears3: '3-5年',
  oaHkTradeYears4: '5-10年',
  oaHkTradeYears5: '10年以上',
  oaHkTravelDocumentTitle: '上传补充证件',
  oaHkUploadDocumentBack: '上传%s背面',
  oaHkUploadDocumentClickHere: '这里',
  oaHkUploadDocumentFront: '上传%s正面',
  oaHkUploadDocumentIdCard: '身份证',
  oaHkUploadDocumentJumpCountryPage: '如果您没有居住在香港，没有香港证件，请点击',
  oaHkUploadDocumentPrevious: '上一步',
  oaHkUploadDocumentSkip: '暂时跳过',
  oaHkUploadDocumentSubtitle: '请上传您的证件照片',
  oaHkUploadDocumentTips:
    '1.请确保%s的边框完整，文字清晰，无反光。\n2.请确保%s没有过期，与开户人一致。\n3.请使用%s原件进行拍照，青鸾证券将对您的身份信息进行加密，只用于开户。\n4.若点击上传无反应，请先确认是否开启相机权限。',
  oaHkUploadDocumentTitle: '上传身份证件',
  oaHkUploadDocumentTravelDocument: '旅行证件',

  // Prompts
  oaPleaseUpload: '请上传%s',

  // The recording's button, for screen readers
  labelPause: '暂停',
  labelPlay: '播放',
};
