/**
 * Supplies the Traditional Chinese wording for opening an account in Hong Kong, covering the
 * address, the employer's consent letter, document upload, assets, compliance questions,
 * investment experience and risk disclosure. The entries are constants, and no logic here checks
 * an answer or picks a string. Some are complete only once shown: a %s takes a value, a \n starts
 * a new line, and a few sentences are cut into pieces that must be joined in a fixed order. Those
 * marks and cuts have to survive a rewording.
 */
export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    '您選擇的證件類型與實際上傳的不同， 您需要改變證件類型為“%s”後繼續下一步。',
  documentInvalid: '您上傳的證件無效',

  // Hong Kong pages
  aPersonalInformation: 'a. 您的個人資料',
  accountCheck: '請檢查後繼續開戶。',
  addressBlock: '%s座',
  addressBuilding: '大廈名稱/屋苑名稱',
  addressFlat: '%s室',
  addressFloor: '%s樓',
  addressProofPhotoScannedDigital: '3. 地址證明可以是照片、掃描本或電子版；',
  addressTips: '請填寫完整地址，包括樓層、大廈和街道。',
  agreeInformationClientAgreement:
    '本人已閱讀、明白和確認及同意所提供數據、客戶協議書及有關與青鸾證券(香港)環球有限公司申請開立的有關類別賬戶之一切有關條款，並同意接受其約束。',
  authorisingEmployerObtainStatements:
    '如果您的僱主需要獲取您的賬戶結單，信中還應註明您對此的授權。',
  bCompanyInformation: 'b. 公司資料',
  blockOptional: '座（選填）',
  cDecisionAccountOpened: 'c. 公司是否同意開立賬戶的決定',
  companyDetailaddress: '公司詳細地址',
  companyFullname: '公司全稱',
  consentLetterTips1: '如果您任職於持牌或註冊金融機構，開立本賬戶須取得僱主的書面同意。',
  dCompanySealLetterhead: 'd. 公司印章或公司信頭',
  dependingFundSourceCannotOver600k: '根據您的資金來源，您無法選擇年收入超過600k',
  documentFullNameAddress: '2. 文件須包含您的全名和地址；',
  documentIssued3months: '1. 發出日期在三個月以內；',
  downloadTemplate: '下載範本',
  eDate: 'e. 日期',
  employerConsentLetterForm: '僱主確認信應包含以下內容：',
  employerConsentLetterNeed:
    '您當前的行業需要收集相關公司資料和僱主確認信，如果您未提交，您需要在後續補充額外的資料。',
  finalStepDeposit: '最後一步去入金',
  flatOptional: '室（選填）',
  floorOptional: '樓（選填）',
  infromationTureAccurate: '本人確認所提供的資料完整、真實及準確。',
  investmentExperienceNotCorrespondAge: '您的投資經驗與年齡不符，請修改。',
  noComputerPhotosByPhone: '請勿上傳手機拍攝的電腦螢幕照片。',
  nomore3SourcesFunding: '資金來源最多可選擇3項',
  occupationNotCorrespondAge: '您當前選擇的職業與年齡不符，請您確認職業狀況。',
  plsEnterCorrectIdNumber: '請輸入正確的身份證號碼，例如X123456(A)',
  pofValidtime: '居住證明有效期應在3個月內，日期需要在%s之後。',
  providedFatcaSrs:
    '本人確認已獲提供本人所選擇語言的FATCA及CRS相關資料，並已獲邀閱讀該等資料、提出問題及按本人意願徵求獨立意見。',
  providedRiskDisclosure:
    '本人確認已獲提供本人所選擇語言的風險披露聲明，並已獲邀閱讀該聲明、提出問題及按本人意願徵求獨立意見。',
  relevantAgreementFullyExplained: '本人確認客戶協議書已以本人明白的語言向本人作出充分解釋。',
  salaryPastIncome: '工資（包括過往及現時收入）',
  securitiesFutures94Part2:
    '本人僅此同意、承認及確定本人已授予貴司常設授權以處置客戶的款項，並且就客戶協議第二部分9.4的證券及期貨（客戶款項）規則下的常設授權的內容已獲得解釋，及本人明白及同意其內容。',
  securitiesFuturesSection5Part3:
    '本人僅此同意、承認及確定本人已授予貴司常設授權以處置客戶的證券抵押品，並且就客戶協議第三部分附表A第5項的證券及期貨（客戶證券）規則下的常設授權的內容已獲得解釋，及本人明白及同意其內容。',
  stampTaxStampRental: '4.若是租房合同需要帶上印花稅章;',
  streetRoadName: '街道/道路號碼及名稱',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: '現居住國家/地區',
  oaHkAddressInfoTitle: '地址資料',
  oaHkAgreementCheck2: '本人同意使用個人資料於擬作出的直接促銷。',
  oaHkAgreementCheck2Top:
    '根據客戶協議第五部分私隱政策第8條，青鸾證券(香港)環球有限公司擬使用閣下個人資料用於直接促銷。',
  oaHkAgreementCheck3:
    '我知曉並同意第五部分私隱政策中的第九條相關內容，即作為香港投資者標識符制度及場外證券交易匯報制度下的個人資料收集聲明。',
  oaHkAssetInfoAddTaxCountry: '添加納稅國家/地區',
  oaHkAssetInfoAnnualIncome: '年收入（港元）',
  oaHkAssetInfoAssetItem: '資產項目',
  oaHkAssetInfoAssetItem1: '房產',
  oaHkAssetInfoAssetItem2: '存款',
  oaHkAssetInfoAssetItem3: '證券',
  oaHkAssetInfoAssetItem4: '債券/基金',
  oaHkAssetInfoFillInTaxInfo: '請您填寫完整的稅務資料',
  oaHkAssetInfoTaxCountryTitle: '納稅國家/地區',
  oaHkAssetInfoTotalNetAsset: '總資產淨值（港元）',
  oaHkAssetInfoTotalNetAssetMoreThan: '%s以上',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: '%s號碼',
  oaHkBasicInfoName: '身份證上的姓名',
  oaHkBasicInfoTitle: '基本資料',
  oaHkBasicInfoTravelDocumentExpiredDate: '旅行證件有效期',
  oaHkBasicInfoTravelDocumentNumber: '旅行證件號碼',
  oaHkCompleteIdentityVerificationByDeposit: '通過入金進行身份核驗',
  oaHkCompleteIdentityVerificationByDepositDetail:
    '根據香港證監會指引，您需要存入單筆金額等值不少於10,000港幣以完成身份核驗。若您已經匯款，則請您耐心等待通知。',
  oaHkCompleteSubtitle: '開戶資料審核中\n預計1-2個工作日開通賬戶，屆時會有郵件和APP系統消息告訴您',
  oaHkCompleteTitle: '資料已提交',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: '合規披露',
  oaHkComplianceDisclosure1: '1.賬戶所有人本人是否為本證券賬戶的最終及唯一受益擁有人？',
  oaHkComplianceDisclosure2:
    '2.賬戶所有人本人及其直系親屬是否為登記的證券經紀人，證券交易所、監管組織、證券或商品經紀公司的員工、關聯人員、利害關係人？',
  oaHkComplianceDisclosure3:
    '3.賬戶所有人本人及其直系親屬是否在任何上市公司擔任董事／主要股東 /決策人員？',
  oaHkComplianceDisclosure4: '4.賬戶所有人本人及其直系親屬是否擔任，曾經擔任或即將擔任重要公職？',
  oaHkComplianceDisclosure5:
    '5.賬戶持有人本人及其直系親屬是否參與/從事/受僱於/僱主的下列活動：貨幣兌換商；匯款代理人；典當商；互聯網儲值設施持有人？',
  oaHkComplianceDisclosure6:
    '6.賬戶所有人本人是否為Corvan Brokers（HK）Global Limited及其關聯公司的員工，或與Corvan Brokers（HK）Global Limited及其關聯公司的員工有任何親屬關係？',
  oaHkComplianceDisclosure7:
    '7.賬戶所有人本人是否美國公民或就稅務目的而言的居民或跟美國有甚麼關係 (如: 在美國出生,擁有美國地址/通訊地址)?',
  oaHkComplianceDisclosure8:
    '8.賬戶所有人的配偶是否在Corvan Brokers（HK）Global Limited開立保證金賬戶？',
  oaHkComplianceDisclosure9:
    '9.賬戶所有人本人或與您的配偶是否共同控制Corvan Brokers（HK）Global Limited的其他保證金賬戶的35%或以上的股權？',
  oaHkComplianceDisclosure1IdNo: '受益人證件號碼',
  oaHkComplianceDisclosure1Name: '受益人姓名',
  oaHkComplianceDisclosure4PepDetails: '重要公職詳情',
  oaHkComplianceDisclosure7YesToast: '您暫時無法開戶',
  oaHkComplianceDisclosureAccountName: '賬戶名稱',
  oaHkComplianceDisclosureAccountNumber: '賬戶號碼',
  oaHkComplianceDisclosureConsentLetter: '僱主確認信',
  oaHkComplianceDisclosurePosition: '職位',
  oaHkComplianceDisclosureRelationship: '與賬戶持有人的關係',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives: '請選擇您的衍生產品相關經驗',
  oaHkInvestmentInfoDerivativesExpNo: '本人沒有衍生產品相關經驗',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: '《衍生產品風險聲明》',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    '本人沒有衍生產品相關經驗，但已細閱、同意及明白所有關於',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    '，本人明白買賣有關衍生產品前必須先具備足夠的認識，並願意接受一切有關的風險。',
  oaHkInvestmentInfoDerivativesExpYes: '本人有至少一項衍生產品相關經驗',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1.曾接受過衍生產品培訓或修讀過相關教程。\n2.現在或過去擁有衍生產品相關的工作經驗。\n3.於過去3年有5次或以上有關衍生產品交易。',
  oaHkInvestmentInfoHorizon: '投資期限',
  oaHkInvestmentInfoHorizonLong: '長線投資',
  oaHkInvestmentInfoHorizonMedium: '中線投資',
  oaHkInvestmentInfoHorizonShort: '短線投資',
  oaHkInvestmentInfoObjective: '投資目標',
  oaHkInvestmentInfoObjective2: '資本增值',
  oaHkInvestmentInfoObjective4: '股息收入',
  oaHkJobInfoBusiness: '行業',
  oaHkJobInfoBusiness2: '僱主所屬行業',
  oaHkJobInfoCompanyName: '公司名稱',
  oaHkJobInfoEducationLevel1: '小學或以下',
  oaHkJobInfoEducationLevel2: '中學',
  oaHkJobInfoEducationLevel3: '大專或預科',
  oaHkJobInfoEducationLevel4: '大學或本科',
  oaHkJobInfoEducationLevel5: '碩士或以上',
  oaHkJobInfoEducationLevelTitle: '教育程度',
  oaHkJobInfoEmploymentStatus: '就業狀況',
  oaHkJobInfoPosition: '職位',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: '上傳地址證明',
  oaHkResidenceUploadTitle: '地址證明',
  oaHkRiskDisclosure: '風險披露',
  oaHkRiskDisclosureHost: '持牌人：%s',
  oaHkRiskDisclosureNumber: '持牌號：%s',
  oaHkRiskDisclosureText1: '青鸾證券持牌人員請您仔細閱讀風險披露',
  oaHkRiskDisclosureText2: '本人已經詳細了解、清楚明白、完全接受並同意遵守以上披露內容',
  oaHkRiskDisclosureTime: '大約%s',
  oaHkRiskDisclosureToast: '您需要勾選頁面相關條款',
  oaHkTradeYears1: '1年以下',
  oaHkTradeYears2: '1-3年',
  oaHkTradeYears3: '3-5年',
  oaHkTradeYears4: '5-10年',
  oaHkTradeYears5: '10年以上',
  oaHkTravelDocumentTitle: '上傳補充證件',
  oaHkUploadDocumentBack: '上傳%s背面',
  oaHkUploadDocumentClickHere: '這裏',
  oaHkUploadDocumentFront: '上傳%s正面',
  oaHkUploadDocumentIdCard: '身份證',
  oaHkUploadDocumentJumpCountryPage: '如果您沒有居住在香港，沒有香港證件，請點擊',
  oaHkUploadDocumentPrevious: '上一步',
  oaHkUploadDocumentSkip: '暫時跳過',
  oaHkUploadDocumentSubtitle: '請上傳您的證件照片',
  oaHkUploadDocumentTips:
    '1.請確保%s的邊框完整，文字清晰，無反光。\n2.請確保%s沒有過期，與開戶人一致。\n3.請使用%s原件進行拍照，青鸾證券將對您的身份資料進行加密，只用於開戶。\n4.若點擊上傳無反應，請先確認是否開啓相機權限。',
  oaHkUploadDocumentTitle: '上傳身份證件',
  oaHkUploadDocumentTravelDocument: '旅行證件',

  // Prompts
  oaPleaseUpload: '請上傳%s',

  // The recording's button, for screen readers
  labelPause: '暫停',
  labelPlay: '播放',
};
