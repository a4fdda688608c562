/*
 * Builds the Traditional Chinese wording for the account-opening steps, from the location check to
 * the W-8BEN form, as one object. It starts from the entries of saidInEnglish and lays the Chinese
 * ones over them, so a key present in both ends up Chinese and a key found just in saidInEnglish
 * keeps its value from there. Contact details from the shared settings are written into a few
 * sentences while the module loads. What comes out is a lookup table with no logic: filling %s
 * marks and joining split sentences is left to the code that displays them.
 */
import { contacts } from '../../../platform/settings.ts';
import { saidInEnglish } from '../../said-in-english.ts';

/**
 * The spread has to stay first. In an object literal a later property replaces an earlier one of
 * the same name, so with ...saidInEnglish at the end its values would cover the Chinese ones. For
 * the same reason, deleting a Chinese entry whose key also exists in saidInEnglish leaves no gap:
 * the value from there shows up instead, which is easy to overlook. The spread copies the entries
 * once, when the module is evaluated, so later changes to saidInEnglish do not reach this object.
 */
export default {
  ...saidInEnglish,

  // Names of controls without a visible text
  labelClear: '清除',
  labelUploaded: '已上傳',
  labelDate: '日期',
  labelYear: '年',
  labelMonth: '月',
  labelDay: '日',

  // Location check and mainland-China entry and exit records
  accountopenOtherDocument: '使用其他證件開戶',
  accountopenRequire: '開戶要求',
  cDetail1:
    '您提交的開戶申請已經收到，非常抱歉，因當地監管原因，目前不支持中國大陸境內居民的開戶申請，如果您身處香港境內或海外地區，請提供您當前在該地區的逗留證明（如入境標籤、出入境證明或者香港逗留簽注等），以繼續完成您的開戶。',
  cDetail2:
    '打開 微信小程序【移民局】> 點擊右下角【我的】 > 進行身份驗證  > 點擊查詢 【出入境記錄】> 點擊下載',
  cEntryandexit: '您可以提供出入境記錄',
  cEntryandexitrecords: '出入境記錄',
  cFollowingsteps: '請參考以下步驟：',
  cIdcard: '您持有有效的中國身份證',
  cLocationAllow: '允許',
  cLocationNotallowed: '不允許',
  cLocationUpload: '請上傳文件',
  cOverseas: '您當前處於非中國大陸地區以外的境外地區',
  cPdf: '將下載的記錄以PDF或JPG格式上傳至此處',
  cPhonenumber: `如有其他問題，歡迎致電青鸾國際客服熱線：${contacts.hotline}。`,
  cSorry: '非常抱歉，目前無法為中國境內投資者提供開戶服務。',
  failLocation: '獲取定位失敗，請檢查您的APP定位權限是否開啓',
  getLocation: '您當前位於：',
  locationAcquire: '獲取定位',
  locationAllow: '請允許%s獲取您的定位資料，以便您繼續使用開戶服務。',
  locationSettings: '請在手機設定中開啟定位服務，並允許%s使用您的位置，然後返回此頁面。',

  // Personal information, identity documents and address
  addressSameAsVoterId: '地址與選民證上一致',
  canadaAddress: '加拿大詳細地址',
  canadaPof: '12個月以內的的地址證明文件',
  chnPassport: '中國護照號碼',
  collectDetails4accountOpen: '為了開立您的賬戶，我們需要依法收集您的一些詳細資料',
  correctFormatDrivingLicence: '請輸入正確的駕照號碼格式（2個字母+6個數字）',
  descOpenAccountBaseInfoTips:
    '我同意授權青鸾證券使用並轉達我的個人資料給第三方信貸與資訊認證機構，符合反洗錢法與青鸾個人隱私條約要求電子認證我個人資料。',
  descOpenAccountBaseInfoTipsCn:
    '我同意授權Corvan Brokers使用我的個人基礎資料，並將其提供給第三方篩選或資料驗證機構，以滿足《反洗錢法》中客戶盡職調查和資料驗證的要求，以及《客戶服務協議》和《披露》中允許的其他要求。',
  descOpenAccountBaseInfoTipsHelp: '幫助中心',
  descOpenAccountBaseInfoTipsNzl1: '如果您不持有以上證件，請前往',
  descOpenAccountBaseInfoTipsNzl2: '了解如何開戶，或致電',
  descOpenAccountBaseInfoTipsNzl3: '。',
  descOpenAccountCompanyDisclosure: `青鸾證券的底層清算商Interactive Brokers（納斯達克：IBKR）成立於1977年，受美國證券交易委員會（SEC）和美國商品期貨交易委員會（CFTC）監管，是美國證券業自律組織美國金融業監管局（FINRA）的會員。Interactive Brokers及其關聯公司的股權資本總額超過50億美元，日均交易量達63.3萬筆。Interactive Brokers為青鸾證券提供交易執行和清算服務。\nInteractive Brokers不推薦、不認可、亦不監督由其清算交易的任何經紀商（包括青鸾證券），且不對其服務或陳述承擔責任。如需進一步了解Interactive Brokers，請訪問${contacts.clearingSite}或${contacts.clearingSiteHk}。`,
  doubleDocument1: '您需要同時提供中國身份證號碼及護照號碼',
  doubleDocument2: '推薦您使用新西蘭駕照或者護照來完成開戶',
  drivingLicenceVerNumber: '請輸入正確的駕照版本號（3個數字）',
  idFirstName: '請輸入您的名，須與證件上完全一致',
  idLastName: '請輸入您的姓，須與證件上完全一致',
  infroConsistentUploadedDoc: '請確保填寫的資料與您上傳的證件一致。',
  middleName: '中間名',
  residenceAddressIdn: '現居住地址',
  streetType: '街道類型',
  tuvoFile: '檔案號',
  uploadAddressCertification: '上傳地址證明文件',

  // Document recognition and the edit confirmation
  determineChange: '確定修改',
  editButtonCancel: '取消',
  editButtonUnderstand: '確定',
  nameEditButton: '請確保填寫的%s與您上傳的證件上的%s一致。',
  notificationEditButton: '通知',
  ocrAdditionalInformation: '補充資料',
  ocrDocumentInformation: '證件資料',
  ocrDocumentType: '您選擇的證件類型與實際上傳的不同，您需要改變證件類型為“%s”後繼續下一步。',
  ocrDocumentTypeNon: '您上傳是無效證件， 請您確認後重新上傳。',
  ocrEdit: '編輯',
  ocrEditToast: '請您點擊編輯之後再進行修改',
  ocrSave: '儲存',

  // Completion page of the Australian entity
  auReview12: '其他賬戶類型',
  auReview2: '聯名賬戶',
  auReview3: '公司賬戶',
  auReview4: '信託賬戶',
  auReview5: '自管退休金（SMSF）賬戶',
  auReview7: '想要了解更多詳情嗎？請點擊下方鏈接，了解每種賬戶的特點及如何申請：',
  auReview8: '了解更多',
  auReview9: `如有任何疑問，請聯繫我們的客服團隊（${contacts.supportEmail}或${contacts.phoneAu}）。`,

  // Tax, regulatory items and the QVLX combined page
  auTax1: '我有稅號',
  auTax2: '我沒有稅號',
  auTax3: '您是否有稅號？',
  auTax4: '請告訴我們您的稅號',
  auTax5: '稅號',

  // Investment experience and options trading
  bond: '債券',
  daily: '每天',
  tuvoInvestmentExperience10: '您有多少投資經驗？',
  tuvoInvestmentExperience11: '我們依法需要收集此資料',
  tuvoInvestmentExperience12: '條款與條件及相關披露（請務必理解並同意這些內容）',
  tuvoInvestmentExperience13: '跳過',
  tuvoInvestmentExperience3: '0-1年投資經驗',
  tuvoInvestmentExperience4: '2-4年投資經驗',
  tuvoInvestmentExperience5: '5年以上投資經驗',
  tuvoInvestmentExperience6: '沒有投資經驗',
  tuvoInvestmentExperience7: '期權交易',
  tuvoInvestmentExperience8: '您是否希望為賬戶開通期權交易權限？',
  tuvoInvestmentExperience9: '請閱讀',

  // Compliance inquiries
  businessTrip: '出差',
  currentlyChinaReasonUsNumber: '2.如果您實際居住地在中國，請說明您使用美國手機號碼的原因。',
  currentlyUsSpent180Days:
    '3.如果您實際居住地在美國，請問您目前在美國的连续居住時間是否超過180天？',
  currentlyUsTaxNumber:
    '4.如果您實際居住地在美國，請說明您是否為美國稅務居民，並提供您的美國稅號。',
  familyVisit: '探親',
  moreDetails: '更多詳情',
  otherReasonSpecify: '其他：請具體說明',
  plsFillTaxNumber: '請填寫美國稅號',
  plsSelectReason: '請選擇原因',
  residingUsCurrentAddress: '1.您提供的手機號顯示您所在地為美國，請問您目前實際居住地址在哪裏?',
  sameAddressIdCard: '地址與身份證一致',
  studyAbroad: '留學',
  travel: '旅遊',

  // W-8BEN form
  agreeContiuneOepnAccount: '您必須同意此項之後才可以繼續開戶',
  capacityToSign: '本人確認，本人有權代表本表格第1行填寫的人士簽字。',

  // Hong Kong pages
  area: '地區',

  // Asset titles and notes
  oaAssetInfoTitle: '資產資料',
  oaAssetInfoTitleQpnz: '財務背景',
  oaAssetInfoTitleTips:
    '為了使我們遵守新西蘭的反洗錢要求，我們需要了解您在我們這裏投資的性質和目的。',
  oaAssetInfoTitleTipsCn: '收集資產資料，旨在了解您的投資目的並履行券商的客戶盡職調查義務。',

  // Resource option lists
  oaAnnualIncome2: '$25,001 ~ $50,000',
  oaAnnualIncome3: '$50,001 ~ $100,000',
  oaAnnualIncome4: '$100,000以上',
  oaCareerEmployedHk0: '東主/公司董事',
  oaCareerEmployedHk1: '高級管理人員',
  oaCareerEmployedHk2: '中級管理人員/部門主管',
  oaCareerEmployedHk3: '助理經理',
  oaCareerEmployedHk4: '普通職員或其他非管理人員',
  oaCareerSelfEmployedHk0: '獨資經營者/企業家',
  oaCareerSelfEmployedHk1: '自由職業者/零工',
  oaEmpStatus4: '家庭主婦（夫）',
  oaEmpStatus5: '在家交易者（無其他職業）',

  // Annual income
  oaAssetInfoNetAnnualIncome: '年收入（美元）',
  oaAssetInfoNetAnnualIncome0: '0萬 - 4萬美元',
  oaAssetInfoNetAnnualIncome1: '4萬 - 4.5萬美元',
  oaAssetInfoNetAnnualIncome2: '4.5萬 - 5萬美元',
  oaAssetInfoNetAnnualIncome3: '5萬 - 10萬美元',
  oaAssetInfoNetAnnualIncome4: '10萬 - 15萬美元',
  oaAssetInfoNetAnnualIncome5: '15萬 - 25萬美元',
  oaAssetInfoNetAnnualIncome7: '50萬 — 100萬美元',
  oaAssetInfoNetAnnualIncome8: '大於100萬美元',
  oaAssetInfoNetAnnualIncomeTuvo: '年淨收入（新西蘭元）',
  oaAssetInfoNetAnnualIncomeStudent: '開通賬戶要求您的年收入區間應在“%s”',

  // Net assets
  oaAssetInfoNetAsset: '淨資產（美元）',
  oaAssetInfoNetAsset10: '2500萬 — 3000萬美元',
  oaAssetInfoNetAsset11: '3000萬 — 5000萬美元',
  oaAssetInfoNetAssetTuvo: '淨資產（新西蘭元）',
  oaAssetInfoNetAssetLessNetCurrent: '您的淨流動資產不能大於淨資產',

  // Total assets
  oaAssetInfoTotalAsset: '總資產（美元）',
  oaAssetInfoTotalAsset0: '0萬 — 2萬美元',
  oaAssetInfoTotalAsset1: '2萬 — 5萬美元',
  oaAssetInfoTotalAsset2: '5萬 — 7.5萬美元',
  oaAssetInfoTotalAsset3: '7.5萬 — 10萬美元',
  oaAssetInfoTotalAsset4: '10萬 — 25萬美元',
  oaAssetInfoTotalAsset7: '100萬 — 500萬美元',
  oaAssetInfoTotalAsset8: '500萬 — 1000萬美元',
  oaAssetInfoTotalAsset9: '1000萬 — 2500萬美元',
  oaAssetInfoTotalAsset10: '2500萬 — 5000萬美元',
  oaAssetInfoTotalAsset11: '大於5000萬美元',
  oaAssetInfoTotalAssetLessNet: '您的淨資產不能大於總資產',

  // Liquid net worth
  oaAssetInfoNetCurrentAsset: '流動淨資產（美元）',
  oaAssetInfoNetCurrentAsset0: '0萬 — 2萬美元',
  oaAssetInfoNetCurrentAsset8: '大於500萬美元',
  oaAssetInfoNetCurrentAssetLeast: '開通期權或者期貨交易權限要求您的流動淨資產區間至少應在“%s”',
  oaAssetInfoNetCurrentAssetLeast2: '開通賬戶要求您的流動淨資產區間至少應在“%s”',

  // Expected deposit
  oaAssetInfoExpectedDeposit: '您預期入金多少美元？',
  oaAssetInfoExpectedDeposit6: '25萬 — 50萬美元',
  oaAssetInfoExpectedDepositFreq: '預期入金頻率',
  oaAssetInfoExpectedDepositFreq0: '偶爾',
  oaAssetInfoExpectedDepositFreq1: '每週',
  oaAssetInfoExpectedDepositFreq2: '每月',
  oaAssetInfoExpectedDepositFreq3: '每天或每天多次',
  oaAssetInfoExpectedDepositTuvo: '預期入金金額（新西蘭元）',
  oaAssetInfoExpectedDepositLessNet: '預期入金金額不能大於淨資產',

  // Investment objective
  oaAssetInfoInvestTarget: '投資目標',
  oaAssetInfoInvestTarget0: '投機',
  oaAssetInfoInvestTarget1: '交易利潤',
  oaAssetInfoInvestTarget2: '長期投資',
  oaAssetInfoInvestTarget3: '對沖',
  oaAssetInfoInvestTarget4: '股息',
  oaAssetInfoInvestTarget5: '保本',
  oaAssetInfoInvestTargetQpnz0: '短期投機',
  oaAssetInfoInvestTargetQpnz1: '交易利潤',
  oaAssetInfoInvestTargetQpnz2: '長期增值',
  oaAssetInfoInvestTargetQpnz3: '對沖',
  oaAssetInfoInvestTargetQpnz4: '股息收入',
  oaAssetInfoInvestTargetQpnz5: '資本保值',

  // Purpose of the account
  oaAssetInfoOpenAccountPurpose: '開戶目的',
  oaAssetInfoOpenAccountPurpose0: '股票交易',
  oaAssetInfoOpenAccountPurpose1: '參與不同類型的交易',
  oaAssetInfoOpenAccountPurpose2: '股票轉倉',
  oaAssetInfoOpenAccountPurpose4: '算法交易',
  oaAssetInfoOpenAccountPurpose5: '參與員工持股計劃或通過該計劃獲得股票',
  oaAssetInfoOpenAccountPurpose6: '其他（請說明）',
  oaAssetInfoOpenAccountPurpose10: '如外匯、期貨和期權交易',
  oaAssetInfoOpenAccountPurposeTuvo1: '建立投資組合',
  oaAssetInfoOpenAccountPurposeTuvo2: '為退休儲蓄',
  oaAssetInfoOpenAccountPurposeTuvo3: '投資多種資產，分散整體投資組合',
  oaAssetInfoOpenAccountPurposeTuvo4: '通過衍生品及其他資產類別控制投資風險',
  oaAssetInfoOpenAccountPurposeTuvo5: '通過投機獲取短期利潤',
  oaAssetInfoOpenAccountPurposeQpnz0: '股票交易',
  oaAssetInfoOpenAccountPurposeQpnz1: '期權/期貨交易',
  oaAssetInfoOpenAccountPurposeQpnz2: '股票轉倉',
  oaAssetInfoOpenAccountPurposeQpnz3: '參與新股認購',
  oaAssetInfoOpenAccountPurposeQpnz4: '算法交易',
  oaAssetInfoOpenAccountPurposeQpnz5: '通過員工持股計劃獲得股票',
  oaAssetInfoOpenAccountPurposeQpnz6: '其他，請說明_____',
  oaAssetInfoOpenAccountPurposeTitle: '開戶目的',

  // Sources of funds and wealth
  oaAssetInfoFundTradeItem1: '全部',
  oaAssetInfoFundTradeItem3: '財產繼承',
  oaAssetInfoFundTradeItem4: '儲蓄與投資',
  oaAssetInfoSgSourceWealth0: '工資',
  oaAssetInfoSgSourceWealth1: '存款',
  oaAssetInfoSgSourceWealth2: '租金',
  oaAssetInfoSgSourceWealth3: '經營所得',
  oaAssetInfoSgSourceWealth4: '投資',
  oaAssetInfoSgSourceWealth5: '遺產繼承',
  oaAssetInfoSgSourceWealth6: '退休金',
  oaAssetInfoSgSourceWealth7: '其他',
  oaAssetInfoSourceWealth: '資金來源',
  oaAssetInfoSourceWealth0: '退休金/退休福利（政府）',
  oaAssetInfoSourceWealth1: '工資收入',
  oaAssetInfoSourceWealth2: '殘障/離職/失業補助',
  oaAssetInfoSourceWealth4: '津貼/配偶',
  oaAssetInfoSourceWealth5: '利息/股息',
  oaAssetInfoSourceWealth6: '遺產繼承/贈與',
  oaAssetInfoSourceWealth7: '市場交易利潤',
  oaAssetInfoSourceWealthDetailTips: '請輸入詳細財富來源',
  oaAssetInfoSourceWealthTips: '請選擇財富來源',

  // Agreements and consent
  oaAgree: '同意',
  oaAgreeBack: '同意並返回',
  oaAgreementButtonText: '同意並繼續',
  oaAgreementConfirmAu1:
    '我已閱讀並同意所有協議，我聲明我所提供的資料是真實和準確的，如果有任何變化，我將通知Corvan Brokers（AU）。',
  oaAgreementConfirmAu21: '我確認我是',
  oaAgreementConfirmAu22: '非專業用戶',
  oaAgreementConfirmAu23: '使用市場數據，並且如果我是專業用戶，我將立即聯繫Corvan Brokers（AU）。',
  oaAgreementConfirmTips: '您需要同意以上文件',
  oaAgreementTipsCn:
    '本人已閱讀並同意遵守以上所有協議、聲明與披露；本人承諾本人提供的開戶資料真實準確，如有任何更改，本人同意通過電話或電子郵件的方式通知Corvan Brokers。',
  oaAgreementTipsNew:
    '我聲明我提供的開戶資料真實準確，並同意通過電話或電子郵件通知Corvan Brokers如有任何更改。',
  oaAgreementTitle: '協議與披露',
  oaBackContinue: '返回繼續開戶',

  // Personal data, documents and addresses
  oaAddress: '地址',
  oaAgeMoreThan120: '暫不支持年齡高於120歲開立賬戶',
  oaAgeUnder18: '年齡不得小於18歲',
  oaBaseInfoClick: '點此修改',
  oaBaseInfoErrorTips: '如果資料識別有誤，請點此修改',
  oaBaseInfoPhoneTips: '手機號碼用於接收證券業務的短信驗證碼，請您確保所填寫手機號碼真實有效',
  oaBasicInformation: '個人資料',
  oaBasicInformationTips:
    '在你可以交易全球市場之前，我們需要核實你的詳細資料，並詢問一些問題，以遵守反洗錢法。',
  oaBirthday: '出生日期',
  oaChineseAddressOcrFailed:
    '身份證地址解析失敗，請重新上傳更清晰的照片或者選擇不使用身份證上的地址',
  oaCity: '市',
  oaConfirmOverseaIdLongTimeValid: '長期有效',
  oaDate: '日期',
  oaDetailAddress: '詳細地址',
  oaDocumentNumber: '證件號碼',
  oaDocumentNumberDriver: '駕照號碼',
  oaDocumentNumberPassport: '護照號碼',
  oaDrivingNumber: '駕照卡號',
  oaDrivingState: '駕照簽發州',

  // Singapore customer account review
  oaCarCstQuaYear: '取得資質的年份',
  oaCarInvestExp: '投資經驗',

  // Occupation and employer
  oaBankIndustry: '銀行業',
  oaCompanyAddress: '公司地址',
  oaCompanyAddressDetail: '公司詳細地址',
  oaCompanyAddressDetailHint: '請填寫單位完整地址，例如10 Napier St',
  oaCompanyCountry: '公司所在國家/地區',
  oaCompanyName: '公司全稱',
  oaCompanyNameHint: '單位全稱，例如甲乙丙有限公司',
  oaConfirmEmployerRelationship1:
    '我和我的直系親屬不是註冊證券經紀人，也不是任何證券交易所、新西蘭交易所相關公司、監管機構、證券/期貨經紀公司或其附屬機構或相關方的從業人員。',
  oaConfirmEmployerRelationship2: '本人不是一家上市公司的董事、持有10%及以上股權的股東或決策人。',
  oaConfirmEmployerRelationship3:
    '本人及本人的任何直系親屬都沒有受僱於NZX市場參與公司，不被認為是關聯人士。',
  oaConfirmEmployerSgRelationship1:
    '賬戶持有人或其直系親屬1是不註冊證券經紀人，或者證券或商品經紀公司、銀行、對沖基金、其他金融服務公司或上市公司的員工、董事或所有人',
  oaConfirmEmployerSgRelationship2:
    '賬戶持有人或其直系親屬不是上市公司的董事、持股比例等於或超過5%的股東或決策人',
  oaConfirmEmployerSgRelationship3:
    '賬戶持有人沒有被任何經紀商、交易所或金融監管機構調查或提起訴訟過',
  oaConfirmEmployerSgRelationship4:
    '賬戶持有人或其直系親屬1曾經不是政治公眾人物2，或現在不是政治公眾人物2，或無計劃成為政治公眾人物2',
  oaConfirmEmployerSgRelationship5:
    '賬戶持有人或其直系親屬沒有涉及或從事以下活動：貨幣兌換，匯款代理，典當或為基於互聯網的儲值工具持有人',

  // Account type
  oaCanOnlyChooseAccount: '對不起，當前只能選擇',
  oaCashAccount: '現金賬戶',
  oaCashCanNot: '現金賬戶不支持開通%s與%s業務',

  // Proof of address
  oaCredProofAddressNoSameTips: '如果你關閉這個選項, 則無需上傳地址證明',
  oaCredProofTips: '6個月內並註明全名和居住地址的證明文件（戶口本除外）',
  oaCredProofType: '地址證明類型',
  oaCredProofType0: '戶口本（首頁和本人頁）',
  oaCredProofType1: '水、電、煤氣賬單原件',
  oaCredProofType2: '銀行月結單',
  oaCredProofType3: '其他文件',

  // CRS self-certification
  oaCrsAgree1:
    '我確認此表格中的上述資料真實有效。如果我的以上資料發生任何變更(包括任何可以影響本人稅收居民身份認定的因素發生變更之情況)後，本人將及時通知青鸾，並向青鸾提供額外的資料或者新的自我認證表格(即“CRS表格”)。\n',
  oaCrsAgree2:
    '我授權青鸾根據相關條款，可以將本人視為賬戶所有人，並處理此表格中的本人資料。 我已閱讀、知悉相關CRS 報告要求，並確認以下條款: \n',
  oaCrsAgree3:
    '1. 我同意並授權，基於以上相關條款約定之 CRS 報告目的，青鸾可以向本人或者其他能夠提供本人相關資料的人士收集本人資料。 \n',
  oaCrsAgree4:
    '2. 我同意並授權，為了享受更好的服務，當青鸾和/或其起第三方供應商在收集本人資料時，青鸾可以向其第三方服務供應商披露本人資料。 \n',
  oaCrsAgree5:
    '3. 我同意並授權，青鸾可以將本人提供的自我證明表格及賬戶所載資料報告給新西蘭稅務局，新西蘭稅務局可以與本人所屬的稅收管轄國之稅務機關交換相關資料。\n\n',
  oaCrsAgree6: '我承諾，本人為唯一的賬戶所有人，或經授權可以代表賬戶所有人簽署以上聲明。\n\n',
  oaCrsAgree7:
    '輸入本人簽名並通過網絡發送即代表本人確認表格內資料準確無誤且同意數字簽名等同於書面簽名；本人自願受其約束；本人同意使用電子記錄作為本人協議的證明。\n\n',
  oaCrsForm: 'CRS自我認證表',
  oaCrsRule1:
    '為了遵循經濟合作與發展組織(簡稱“OECD“)規則及新西蘭法律規定之 CRS 共同申報準則，青鸾有義務識別非新西蘭稅務居民的投資者，每個國家對於自己的稅務居民有着不同的認定標準。關於稅務居民的更多資料，請諮詢專業稅務意見，或查閱以下網站：\n',
  oaCrsRule2:
    '\n如果您是非新西蘭稅務居民，青鸾有法定義務向新西蘭稅務局報告您在青鸾的賬戶資料以及您的個人資料，新西蘭稅務局將會與您所屬國家的稅務當局交換此資料。 請您根據以下表格提供相應的資料，並確保資料的準確性及實時性，我們將視您提供的此資料為唯一有效資料。\n',
  oaCrsRule3: '如果您的以下資料發生變更，請及時通知我們並提供相應的證明：',
  oaCrsSgpDeclarationSign:
    '聲明和簽名\n1. 本人理解並同意，本表格所載資料受賬戶持有人與QVSPL之間的條款與條件約束，該等條款與條件載明QVSPL為遵守適用法律法規可如何使用和共享該等資料。\n2. 本人同意QVSPL收集、使用和披露本表格所載資料，包括向新加坡或其他地區的政府機構披露。\n3. 本人聲明，本表格所載資料真實、準確且完整。如有任何變更，本人將在30天內通知QVSPL，並在需要時提供證明文件。\n4. 如本人以賬戶持有人的父母、監護人、受託人或授權代表的身份簽署，本人保證有權代表賬戶持有人簽署本表格，且賬戶持有人已同意QVSPL處理其個人資料。\n\n',
  oaCrsSgpId: 'NRIC/護照號碼',
  oaCrsSgpNote:
    '請注意：\n1. 如果您是個人賬戶持有人、個體經營者或獨資經營者，請填寫本表格。如為聯名賬戶，每位賬戶持有人須分別填寫一份表格。\n2. 如果您代表他人簽署，請註明您的簽署身份以及您的NRIC或護照號碼。如果您根據授權書簽署，請附上經核證的授權書副本。\n3. 如果您的稅務居民身份發生任何變更，請在30天內向Corvan Brokers（Singapore）Pte Ltd（“ QVSPL”）提交更新後的表格。\n4. QVSPL不提供稅務建議。如有任何疑問，請諮詢專業稅務顧問，或參閱OECD和IRAS網站。\n\n',
  oaCrsSgpPlaceBirth: '出生地',
  oaCrsSgpPostalCode: '郵政編碼',

  // Completion and flow
  oaClickBack: '返回',
  oaClickReadyFund: '入金準備',
  oaCompleteTips:
    '您的賬戶申請已經成功提交，我們會在3小時內反饋結果。如果需要額外的資料或文件，我們將與您聯繫。',
  oaDatePickerDone: '確定',

  // Employment status
  oaEmpStatusHk0: '受僱',
  oaEmpStatusHk1: '自主創業',
  oaEmpStatusHk2: '自僱-個體戶',
  oaEmpStatusHk3: '學生',
  oaEmpStatusHk4: '退休',
  oaEmpStatusHk5: '家庭主婦（夫）',
  oaEmpStatusHk6: '待業/失業',
  oaEmpStatusLx0: '受僱',
  oaEmpStatusLx1: '自僱',
  oaEmpStatusLx2: '無業',
  oaEmpStatusSgp1: '創業',
  oaEmpStatusSgp2: '學生/實習生',
  oaEmpStatusSgp4: '家庭主婦',
  oaEmpStatusSgp5: '在家交易者（無業）',
  oaEmpStatusSgp6: '自僱（個體戶）',
  oaEmpStatusQvnz1: '創業',

  // Employer and employment
  oaEmployerCompanyCode: '相關上市公司代碼',
  oaEmployerCompanyName: '相關公司名稱(或直系親屬資料)',
  oaEmployerConfirm: '開立證券賬戶需要僱主確認，稍後會以郵件的形式與您確認',
  oaEmploymentBusiness: '行業',
  oaEmploymentCareer: '職業',
  oaEmploymentStatus: '就業狀況',
  oaHasNo: '無',

  // Experience
  oaExpKnowledgeLevel: '知識水平',
  oaExpKnowledgeLevel0: '受限',
  oaExpKnowledgeLevel2: '豐富',
  oaExpTradeKnowledgeTooLow: '開通%s要求您的投資經驗為良好或者豐富',
  oaExpTradeKnowledgeTooLowTuvo: '你至少要有良好的知識才能開啓這個交易功能',
  oaExpTradeTimes: '交易次數',
  oaExpTradeTimes0: '小於100次',
  oaExpTradeTimes1: '大於100次',
  oaExpTradeTimes2: '0-5',
  oaExpTradeTimes3: '6-15次/年',
  oaExpTradeTimes4: '16-50',
  oaExpTradeTimes5: '50-100',
  oaExpTradeTimes6: '大於100',
  oaExpTradeTimes7: '小於30',
  oaExpTradeTimes8: '大於30',
  oaExpTradeTimesTooLow: '開通%s交易權限要求您的年交易次數在100次以上',
  oaExpTradeTimesTooLowSgp: '開通%s交易權限要求您的%s交易次數大於6次',
  oaExpTradeYears: '交易年限',
  oaExpTradeYears0: '0 年',
  oaExpTradeYears1: '1 年',
  oaExpTradeYears2: '2 年',
  oaExpTradeYears3: '3 年',
  oaExpTradeYears4: '4 年',
  oaExpTradeYears5: '5 年',
  oaExpTradeYears6: '6-10年',
  oaExpTradeYears7: '大於10年',
  oaExpTradeYears8: '0-1年',
  oaExpTradeYears9: '2-4年',
  oaExpTradeYears10: '大於5年',
  oaExpTradeYearsTooHigh: '投資年限與您的年齡不符',
  oaExpTradeYearsTooLow: '如要開通%s交易權限，您需要有至少%s年的相關交易經驗',
  oaExpTradeYearsTooLowTuvo: '你需要有至少2年的交易經驗才能開啓這個交易功能',
  oaFutures: '期貨',

  // Family, names and gender
  oaFamilyMember: '家庭成員個數',
  oaFamilyMember0: '0個',
  oaFamilyMember1: '1個',
  oaFamilyMember2: '2個',
  oaFamilyMember3: '3個',
  oaFamilyMember4: '4個',
  oaFamilyMember5: '5個',
  oaFirstName: '名',
  oaGivenName: '姓',
  oaGender: '性別',
  oaGender0: '男性',
  oaGender1: '女性',

  // Hong Kong basic information and completion
  oaDateOfBirthDayFirst: '出生日期',
  oaHkBasicInfoDateOfBirth: '出生日期',
  oaHkBasicInfoGivenName: '名（身份證上的拼音/英文）',
  oaHkBasicInfoSurname: '姓（身份證上的拼音/英文）',

  // Frame and forms
  oaGetVerifyCode: '獲取驗證碼',
  oaForm: '表格。\n',

  // Income sources
  oaIncomeSource: '收入來源',
  oaIncomeSourceAdd: '添加收入來源',
  oaIncomeSourceDelete: '刪除',
  oaIncomeSourceDescription: '請填寫詳情',
  oaIncomeSourceNotSame: '收入來源不能相同',
  oaIncomeSourcePercent100: '各項收入來源之和應該為100%',
  oaIncomeSourceProportion: '收入佔比',

  // Investment
  oaInvestExp2: '豐富',
  oaInvestExpQpnz: '交易品種',
  oaInvestInfo: '投資資料',
  oaInvestInfoTipsCn:
    '收集投資資料，旨在了解您的投資經驗和意向投資的金融產品或服務類別，並履行券商適當性職責。請您在了解對應產品或服務風險的前提下獨立做出投資決策。',
  oaInvestObj0: '投機與交易利潤',
  oaInvestObj1: '增值與對沖',
  oaInvestObj2: '收入及保本',
  oaInvestTargetError: '保證金賬戶僅可選擇投機與交易利潤',
  oaKnowledgeLv0: '有限',
  oaKnowledgeLv1: '良好',
  oaLiquidNetWorth3: '$100,001 ~ $500,000',
  oaLiquidNetWorth4: '$500,000以上',
  oaNetWorth1: '$25,000以下',
  oaNetWorth2: '$25,001 ~ $100,000',
  oaMarginAccount: '保證金賬戶',
  oaOptions: '期權',
  oaOpenEnhanceTips:
    '股票收益增強計劃，是指青鸾作為客戶的對手方，將客戶賬戶中的多頭股票持倉借給市場上願意沽空並支付沽空利息的投資者後，向客戶支付部分沽空利息作為收益的計劃。',

  // Personal data and address
  oaIdNumber: '證件號碼',
  oaNoIdTypes: '暫不支持該國家/地區的證件，請選擇其他簽發國家/地區或聯絡客服。',
  oaIdTypes: '證件類型',
  oaIdValidDate: '證件有效期',
  oaIdVersion: '證件版本號',
  oaIssueCountry: '簽發地',
  oaLiveAddress: '居住地址',
  oaMaritalStatus: '婚姻狀況',
  oaMaritalStatus0: '單身',
  oaMaritalStatus1: '已婚',
  oaMaritalStatus2: '離異',
  oaMaritalStatus3: '喪偶',
  oaMiddleNameIfApplicable: '中間名（如適用）',
  oaMyInfoAddressNullTips: '無法獲取居住地址，請填寫居住地址，並在最後的步驟中上傳地址證明',
  oaMyInfoCountryWrong: '國家資料不一致，請返回重新填寫',
  oaName: '姓名',
  oaNameType1: '全名',
  oaNameType2: '名/姓',
  oaNeedUploadAddressProofLater: '需在後續步驟中上傳地址證明文件',
  oaInputPostcodeErrorTips: '請輸入準確的郵政編碼',
  oaIncorrectEmailTips: '郵箱地址格式錯誤',
  oaUnitNo: '單元號',
  oaUsPhoneReason: '請輸入您持有+1手機號的原因，如出差等',
  oaUsPhoneReasonTips: '請輸入您持有+1手機號的原因',
  oaUserBaseInfo: '基本資料',
  oaUserChineseCheckNameTips: '您的姓名拼音需要和姓名匹配',
  oaUserChineseFirstName: '姓的拼音',
  oaUserChineseHomeAddress: '居住地址（省/市/區）',
  oaUserChineseHomeAddressDetail: '詳細地址',
  oaUserChineseHomeAddressSameId: '地址與身份證上不一致',
  oaUserChineseIdCard: '身份證號碼',
  oaUserChineseName: '姓名',
  oaUserChineseSecondName: '名的拼音',
  oaUserEmail: '電郵',
  oaUserGenderFemale: '女',
  oaUserGenderMale: '男',
  oaUserPhone: '手機號碼',

  // Occupation notes
  oaJobInfo: '職業資料',
  oaOccupationTips: '該資料用以確保我們沒有為證券經紀相關從業人員開設交易賬戶。',
  oaOccupationTipsCn: '收集職業資料，旨在判斷您可開立的賬戶類型，並履行券商的客戶盡職調查義務。',
  oaOtherBusiness: '行業類型',
  oaOtherCareer: '職業類型',
  oaNonProfessionalForm: '非專業用戶自我身份確認問卷表',

  // Document recognition
  oaHkUploadFile: '上傳文件',
  oaOcrButtonShoot: '拍照',
  oaOcrButtonUpload: '上傳',
  oaOcrNoAccess: '無法打開相機、相簿或文件，請檢查APP的權限',
  oaOcrToast: '未能識別出身份證號，請上傳正確的身份證照片',
  oaOcrToast1: '識別失敗，請拍攝完整的身份證原件，確保四角齊全，清晰無反光',

  // Tax and declarations
  oaNoTaxReason0: '本地未分配納稅識別號',
  oaNoTaxReason1: '本地法規定⽆無需提供納稅識別號',
  oaNoTaxReason2: '其他原因，需說明',
  oaNoTaxReason2Description: '其他原因說明',
  oaNoTaxReasonTuvo: '國家不需要提供稅號或者等同物',
  oaNotLegallyRequired: '法律上無需提供',
  oaNoNeedToFill: '不適用（無需填寫）',
  oaOecdRules: 'OECD規則',
  oaNo: '否',
  oaNotAgree: '不同意',
  oaNoneProUser: '非專業用戶',
  oaNoneProUserDef: '非專業用戶的定義',
  oaNoneProQuestionnaire: '非專業用戶自我認證表',
  oaNoneProQuestionnaireAgree1:
    '如果您不符合上述任何一條標準，且僅將行情數據用於個人非商業投資，則您是非專業用戶。',
  oaNoneProQuestionnaireAgree2: '根據上述資料，我確認已準確地回答了上述所有問題，我確認自己為',
  oaNoneProQuestionnaireAgree3:
    '我確認上述資料及我所提供的所有其它資料均真實無誤，若這些資料有重大變更應書面告知青鸾證券。我授權青鸾證券 在其認為必要時核查資料的準確性。',
  oaNoneProQuestionnaireQuestion1:
    '1.您目前是否登記或認證為任何券商、商品或期貨合約市場、國家或州交易所、監管機構、專業協會或其它公認的專業機構的證券交易員或期貨交易員?',
  oaNoneProQuestionnaireQuestion2:
    '2.您目前是否擔任投資顧問，或者擔任證券、商品或期貨類資產管理人?',
  oaNoneProQuestionnaireQuestion3:
    '3.您目前是否任職於銀行、投資公司或其關聯公司，並從事證券或商品期貨投資或交易相關的工作?',
  oaNoneProQuestionnaireQuestion4:
    '4.您目前是否為了公司、企業、合作夥伴、信託、協會或其它商業活動而使用行情數據，不是為了您自己的個人 投資而使用行情數據?',
  oaNoneProQuestionnaireQuestion5: '5.您是否使用其他個人或公司的資金進行交易?',
  oaNoneProQuestionnaireQuestion6: '6.您是否簽訂過涉及分享交易利潤或因交易而獲得報酬的相關協議?',
  oaNoneProQuestionnaireQuestion7:
    '7.您是否以任何方式向第三方分發、再分發、發佈、提供或以其它方式提供行情數據?',
  oaNoneProQuestionnaireSubtitle:
    '許多交易所會將接收行情數據的客戶分類為“非專業用戶”和“專業用戶”，並採用雙層行情數據定價結構為兩種用戶制定不同的收費標準。如果您的身份被確認為“專業用戶”，您訂閱行情數據的費用將會顯著提高，同時，您的賬戶名稱、位置資料等詳細情況亦將上報給交易所。',
  oaNoneProQuestionnaireSubtitle1:
    '非專業用戶是指只為管理其個人或家庭投資而訪問行情數據的個人用戶，同時還須滿足以下全部條件:\n',
  oaNoneProQuestionnaireSubtitle2:
    '•目前沒有登記為或認證為任何國家交易所、州際交易所、國際交易所、自律組織或金融監管機構的專業證券交易 員或期貨交易員;\n',
  oaNoneProQuestionnaireSubtitle3:
    '•目前不以任何身份擔任投資顧問; •不會將行情數據用於任何商業目的;\n',
  oaNoneProQuestionnaireSubtitle4:
    '•不以任何方式將接收到的行情數據分發、重新發佈或以其它方式提供給他人。\n\n',
  oaNoneProQuestionnaireSubtitle5:
    '行情數據訂閱協議要求您遵守此處的條款，確認您的身份為“非專業用戶”或“專業用戶”。同時，青鸾證券亦有權根據實 際情況酌情決定您的身份，以便在為您提供行情數據服務時收取相應的費用。請您認真確認如下問題的答案。',

  // Frame
  oaIbNotAllowUsTips: '環球帳戶無法使用區號為 +1 的手機號，請更換手機號或返回重新選擇帳戶類型',

  // Residential address and consent
  oaAddressIsInParts: '如需修改地址，請在地址下方的各欄中修改',
  oaOverseaAddressCheckboxHint: '請勾選下方的選擇框',
  oaOverseaAddressCheckboxTextLink: '青鸾國際的隱私政策',
  oaOverseaAddressCheckboxTextPrefix: '我同意按照',
  oaOverseaAddressCheckboxTextSuffix:
    '收集、使用和披露我的個人資料，包括通過第三方驗證系統向信用報告機構、文件發行者和官方記錄持有者披露，以便按照相關法律法規的要求核實我的身份。',
  oaOverseaAddressNeedToUpload: '請上傳地址證明',
  oaOverseaAddressNeedToUploadAfter: '需要在後續步驟中上傳地址證明文件',
  oaOverseaAddressSameAsIdCard: '地址與身份證上一致',
  oaPermanentAddress: '永久地址',
  oaPostAddress: '郵寄地址（如與上述地址不同）',
  oaPostcode: '郵政編碼',
  oaProvince: '省',
  oaState: '州',
  oaStreetName: '街道名稱',
  oaStreetNo: '街道號',
  oaStreetType: '街道類型',
  oaSuburb: '區',

  // Prompts
  oaPleaseChooseIncomeSource: '請選擇收入來源',
  oaPleaseDrivingNumberTips: '請輸入您的駕照卡號，',
  oaPleaseInputCity: '請輸入市',
  oaPleaseInputDetail: '请阐述詳情',
  oaPleaseInputDetailAddress: '請輸入詳細地址',
  oaPleaseInputDocumentNumber: '請填寫證件號',
  oaPleaseInputDrivingNumber: '請填寫卡號',
  oaPleaseInputEmail: '請輸入郵箱',
  oaPleaseInputGivenName: '請輸入姓',
  oaPleaseInputIdVersion: '請填寫證件版本號',
  oaPleaseInputLiveAddress: '請填寫%s的居住地址',
  oaPleaseInputName: '請輸入姓名',
  oaPleaseInputPhone: '請輸入手機號',
  oaPleaseInputPostcode: '請輸入郵政編碼',
  oaPleaseInputProvince: '請輸入省',
  oaPleaseInputSignNameTips: '您填寫的用戶姓名不正確',
  oaPleaseInputState: '請輸入州',
  oaPleaseInputStreetName: '請輸入街道名稱',
  oaPleaseInputStreetNo: '請輸入街道號',
  oaPleaseInputStreetType: '請輸入街道類型',
  oaPleaseInputSuburb: '請輸入區',
  oaPleaseInputTaxCode: '請輸入稅號資料',
  oaPleaseInputTaxNumber: '請輸入稅號',
  oaPleaseInputTaxNumberAus: '請輸入稅號',
  oaPleaseInputTaxNumberMys: 'ID number；SG+11/12位數字；OG+11/12位數字',
  oaPleaseInputTaxNumberSgp: '請提供個人有效稅號（如 NRIC/FIN number）',
  oaPleaseInputVerifyCode: '請輸入驗證碼',
  oaPleaseSelectAgree: '請確認資料的真實性並勾選同意',

  // Relationship to the account holder
  oaRelationshipAccHolder0: '戶主 (自己)',
  oaRelationshipAccHolder1: '母親',
  oaRelationshipAccHolder2: '父親',
  oaRelationshipAccHolder4: '女兒',
  oaRelationshipAccHolder5: '兒子',
  oaRelationshipAccHolder6: '姐妹',
  oaRelationshipAccHolder7: '兄弟',
  oaRelationshipAccHolder8: '姨媽',
  oaRelationshipAccHolder9: '侄女',
  oaRelationshipAccHolder10: '外甥',
  oaRelationshipAccHolder11: '表姐',
  oaRelationshipAccHolder12: '祖母',
  oaRelationshipAccHolder13: '祖父',
  oaRelationshipAccHolder14: '孫女',
  oaRelationshipAccHolder15: '孫子',
  oaRelationshipAccHolder16: '繼姐妹',
  oaRelationshipAccHolder17: '繼兄弟',
  oaRelationshipAccHolder18: '繼母',
  oaRelationshipAccHolder19: '繼父',
  oaRelationshipAccHolder20: '繼女',
  oaRelationshipAccHolder21: '繼子',
  oaRelationshipAccHolder22: '嫂子',
  oaRelationshipAccHolder23: '姐夫',
  oaRelationshipAccHolder24: '岳母',
  oaRelationshipAccHolder25: '岳父',
  oaRelationshipAccHolder26: '兒媳婦',
  oaRelationshipAccHolder27: '女婿',

  // Sources of income
  oaSourceIncomeQpnz0: '諮詢費',
  oaSourceIncomeQpnz1: '殘障補助',
  oaSourceIncomeQpnz2: '遺產繼承',
  oaSourceIncomeQpnz3: '利息',
  oaSourceIncomeQpnz4: '房地產',
  oaSourceIncomeQpnz6: '離職金',
  oaSourceIncomeQpnz7: '配偶',
  oaSourceIncomeQpnz8: '交易與投資',
  oaSourceIncomeQpnz9: '失業補助',
  oaSourceIncomeQpnz13: '個體經營所得',
  oaSourceIncomeSgp4: '房地產',
  oaSourceIncomeSgp10: '其他',
  oaSourceIncomeSgp11: '退休金',
  oaSourceIncomeSgp12: '工資',
  oaSourceIncomeSgp13: '存款',

  // Entry steps
  oaSelectMyInfoMethod1New: '通過MyInfo申請',
  oaSelectMyInfoMethod2New: '手動填寫申請',
  oaSelectMyInfoTipsNew:
    '小貼士：通過登入SingPass-MyInfo申請，可以加快開戶步驟。在經您同意後，您提交的青鸾帳戶申請將從您的MyInfo資料中檢索個人基本資訊並填入申請表，並為您跳過一些手動操作步驟，如上傳身份證明和臉部驗證。\n',
  oaSelectMyInfoTitle: '選擇開戶方式',
  oaSelectOpenAccountType: '賬戶類型',
  oaSelectSuggest: '推薦',
  oaSuggestOpenBs00: '0門檻入金',
  oaSuggestOpenBs01: '資金快速到賬，支持多種銀行卡',
  oaSuggestOpenBs10: '極速開戶',
  oaSuggestOpenBs11: '一個工作日完成審核',
  oaSuggestOpenBs20: 'T+0交易無次數限制',
  oaSuggestOpenBs21: '美、港股及衍生品無日內交易次數限制',
  oaSuggestOpenBs31: '同時支持美股、港股、A股通、期權、期貨',
  oaSuggestOpenBs40: '證券支持孖展交易',
  oaSuggestOpenBs41: '最高可支持4倍槓桿，利率低至5%',
  oaSuggestOpenIb00: '一個賬戶完成全球資產配置',
  oaSuggestOpenIb01: '同時支持美股/港股/英股/A股（滬港通&深港通）',
  oaSuggestOpenIb10: '支持孖展沽空交易',
  oaSuggestOpenIb11: '最高4倍槓桿，利率低至5%',
  oaSuggestOpenIb20: '雙向操作',
  oaSuggestOpenIb21: '支持融券沽空，買漲沽空',
  oaSuggestOpenIb30: '交易品種豐富',
  oaSuggestOpenIb31: '支持美股期權/港股窩輪牛熊證等衍生品',

  // Tax and regulatory
  oaOverseaTaxId: '外國稅務識別號',
  oaProUser: '專業用戶',
  oaQuestionnaire: '問卷',
  oaRegulatorySgTips:
    '1 直系親屬-配偶，子女，（外）孫（女），兄弟姐妹，兄弟姐妹的子女、父母或（外）祖父母。 \n\n2政治公眾人物（PEP）-政治公眾人物包括：（a）在新加坡或海外擔任突出公共職務的人；（b）a中所述人士的直系親屬；（c）與a中所述人士有密切聯繫的人。突出公共職務包括：國家元首，政府部長，高級公務員，高級司法或軍事官員，國有企業高級管理人員和高級政黨官員。',
  oaSelectNoTaxReason: '沒有稅號的原因',
  oaSelectNoTaxReasonAus: '沒有稅號的原因',
  oaSelfEmpBusinessDetail: '行業詳情',
  oaSelfEmpDetail: '詳情',
  oaSelfEmpDetailTips: '請簡要描述業務性質',

  // Documents and signatures
  oaPassExpiryDateWrong: '您的Employment Pass已過期，請使用有效的證件開戶。',
  oaSgUploadDocumentInProcess: '正在處理中',
  oaSgUploadDocumentPassportTitle: '護照資料頁',
  oaSgUploadDocumentSkip: '跳過上傳',
  oaSgUploadDocumentSkipTips: '如果證件不在身邊，你可以跳過上傳，先填寫其他資料，然後再添加證件',
  oaSgUploadDocumentSubtitle:
    '1) 請確保證件完整、清晰、無反光。\n2) 請確保證件沒有過期，姓名與賬戶持有人一致。\n3) 請使用證件原件進行拍照。本公司將對您的身份資料進行加密，僅用於開戶和了解客戶的目的。\n4) 如果你點擊上傳時沒有反應，請檢查你是否授予了相機的權限。',
  oaSgUploadDocumentTitle: '請上傳您的證件原件',
  oaSgUploadDocumentTypeMismatch:
    '你選擇的證件類型與實際上傳的不同。你可以回到上一步，改變證件類型並再次上傳。',
  oaSignName: '填寫簽名',
  oaSignatureAgreement: '請確保您的手寫簽名與開戶本人姓名保持一致。',
  oaSignedByAccountHolder: '由賬戶持有人電子簽名',

  // Flow, verification and products
  oaProcessAuditing: '開戶審核中',
  oaRefreshing: '重新整理',
  oaResentVerifyCode: '%s後重新獲取',
  oaStock: '股票',

  // Tax
  oaTaxAddress: '納稅居住地',
  oaTaxInformation: '稅務資料',
  oaTaxNumber: '稅號',
  oaTaxNumberTips: '請輸入正確的納稅號',
  oaUsTaxNo: '美國稅收識別號碼（SSN或ITIN）',

  // Country step and common answers
  oaTextOthers: '其他',
  oaYes: '是',

  // Trading frequency, years and account types
  oaTotalTrades0: '每年0-10次交易',
  oaTotalTrades1: '每年11-25次交易',
  oaTotalTrades2: '每年26-50次交易',
  oaTotalTrades3: '每年51-100次交易',
  oaTotalTrades4: '每年>100次交易',
  oaTradeTypes: '交易類型',
  oaTradeTypesTips:
    '保證金賬戶\n1.支持孖展沽空，日內最高4倍槓桿，隔日2倍槓桿\n2.支持期權和期貨交易\n3.T+0交易次數不受限制\n4.支持美股盤前盤後交易\n\n現金賬戶\n1.不支持開通期權、期貨業務\n2.不支持孖展、沽空沽空功能\n3.只能使用現金買賣股票\n4.T+0交易次數不受限制\n5.支持美股盤前盤後交易\n\n',
  oaTradeTypesTipsAus:
    '現金賬戶\n現金賬戶是最基本的賬戶類型，只能使用現金買賣股票，T+0交易次數不受限制，不能沽空股票、也不支持孖展功能。',
  oaTradeTypesTipsHk:
    '保證金賬戶：\n-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-支持孖展槓桿，日內最高4倍槓桿，隔日2倍槓桿\n-支持融券沽空美股\n\n現金賬戶：\n-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-不支持孖展、融券沽空功能\n-只能使用現金買賣股',
  oaTradeTypesTipsMargin:
    '保證金賬戶\n1.支持孖展沽空，日內最高4倍槓桿，隔日2倍槓桿\n2.支持期權交易\n3.T+0交易次數不受限制\n4.支持美股盤前盤後交易',
  oaTradeTypesTipsTuvoCash:
    '-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-不支持開通期權、期貨業務\n-不支持孖展、沽空功能\n-只能使用現金買賣股票',
  oaTradeTypesTipsTuvoMargin:
    '-支持美股盤前盤後交易\n-T+0交易次數不受限制\n-支持期權和期貨交易\n-支持孖展槓桿，日內最高4倍槓桿，隔日2倍槓桿\n-支持沽空美股和港股',
  oaYearsTrade0: '0-1',
  oaYearsTrade1: '2',
  oaYearsTrade2: '3',
  oaYearsTrade3: '4',
  oaYearsTrade4: '5',
  oaYearsTrade5: '6–10',
  oaYearsTrade6: '超過10年',

  // Documents and upload
  oaUploadJump: '跳過上傳',
  oaUploadJumpTips: '身份證不在身邊，可跳過證件上傳，先填寫其他資料，後續再補充證件。',
  oaUploadPicAddressText1: '地址證明',
  oaUploadPicAddressToast: '請上傳地址證明',
  oaUploadPicDocumentBackText2: '上傳證件反面',
  oaUploadPicDocumentFrontText2: '上傳證件正面',
  oaUploadPicDrivingBackText2: '上傳駕照背面',
  oaUploadPicDrivingBackToast: '請上傳駕照反面',
  oaUploadPicDrivingFrontText2: '上傳駕照正面',
  oaUploadPicDrivingFrontToast: '請上傳駕照正面',
  oaUploadPicIdCardBackText2: '上傳身份證國徽面',
  oaUploadPicIdCardBackToast: '請上傳身份證國徽面',
  oaUploadPicIdCardFrontText2: '上傳身份證頭像面',
  oaUploadPicIdCardFrontToast: '請上傳身份證頭像面',
  oaUploadPicMethodAlbum: '從相簿選擇',
  oaUploadPicMethodCapture: '拍照掃描',
  oaUploadPicMethodSubtitle:
    '請上傳有效期內的身份證件，確保邊框完整、文字清晰、無反光。資料僅用於身份識別，Corvan Brokers會對其進行加密存儲。',
  oaUploadPicMethodTitle: '請上傳您的身份證原件',
  oaUploadPicNationalIdBackText2: '上傳證件反面',
  oaUploadPicNationalIdBackToast: '請上傳證件反面',
  oaUploadPicNationalIdFrontText2: '上傳證件正面',
  oaUploadPicNationalIdFrontToast: '請上傳證件正面',
  oaUploadPicPageSuggestion:
    '1.請確保身份證的邊框完整、文字清晰、無反光\n2.請使用身份證原件拍攝，確保未過期、與本人資料一致\n3.您的身份資料僅用於身份識別，青鸾證券會對其進行加密存儲',
  oaUploadPicPageTitle: '上傳身份證明',
  oaUploadPicPassportFrontText2: '上傳護照首頁',
  oaUploadPicPassportFrontToast: '請上傳護照首頁',
  oaUploadQuit: '退出開戶',
  oaUploadQuitTips:
    '如果您身份證不在身邊，可以選擇跳過證件上傳，繼續開戶；如果您暫不開戶，可以選擇退出開戶。',
  oaViewExample: '查看範例',

  // Verification and completion
  oaVerifyBankCardErrorTips: '請填寫您本人的中國內地開立的銀聯卡卡號',
  oaVerifyBankCardHint: '請輸入您的銀行卡號',
  oaVerifyBankCardId: '卡號',
  oaVerifyBankCardTips:
    '請您填寫在中國內地開立的同名的銀聯卡卡號，僅用於實名身份驗證，不會用於青鸾賬戶的資金進出。',
  oaVerifyBankCardTipsCn:
    '請您填寫在中國內地開立的同名的銀聯卡卡號，僅用於實名身份驗證，不會用於Corvan Brokers賬戶的資金進出。',
  oaVerifyBankCardTitle: '銀行卡驗證',
  oaVerifyBankCardUnread: '未能從圖片中識別出卡號，請手動填寫',
  oaVerifyCode: '驗證碼',
  oaVerifyCodeSuccess: '驗證碼發送成功',
  oaVerifyFinish: '完成驗證',
  oaVerifyPhone: '驗證您的手機號碼',
  oaVerifyTips:
    '您的申請資料已提交，預計3小時內開通或給您反饋！為提升您的賬戶安全性，不影響賬戶後續的使用體驗，請您完成個人資料校驗。',
  oaWaitForReviewToast: '資料審核中，請您等待約20秒鐘',

  // W-8BEN form and signature
  oaW8Agree1:
    '該表格第1行填寫的人士是表格所列條約國（如果有的話）的居民，屬於美國與該國間所得稅協定下定義的居民範圍之內，及對於經紀交易或易貨交易，受益所有人是說明中定義的豁免外籍人士。\n\n',
  oaW8Agree2:
    '此外，本人授權將此表格提供給對本人為受益所有人之收入有控制、收取或保管權之預扣稅代理，或可為該收入進行發放或支付之預扣稅代理。 \n本人同意，如果此表格內的證明資料不再準確，本人會在30天內提交一份新的表格。',
  oaW8Agree4:
    '本人同意所有稅務表格均透過電子形式而非紙質形式收集和發送，包括通過賬戶管理門戶平台收集和發送。',
  oaW8Agree6:
    '本人聲明，本人提供的所有開戶資料均真實準確，並同意在內容有任何變化時，以電話或郵件的形式通知青鸾證券，必要時，本人授權青鸾證券對本人所提供資料的準確性進行確認。\n\n',
  oaW8Confirm: '本人確認，受益所有人在美國與受益所有人所屬國的所得稅協定下，符合',
  oaW8Confirm1:
    '根據偽證罪處罰條例，本人聲明本人已審查本表格中的資料，據本人所知及所信，表格中資料真實、準確且完整。根據偽證罪處罰條款，本人進一步證明:\n\n',
  oaW8Confirm2:
    '本人是本表格相關所有收入的受益所有人（或被授權為受益所有人簽字），或出於美國《國內稅收法典》第四章的目的規定，使用本表格記錄自己的收入，\n\n',
  oaW8Confirm3: '表格第一行內填寫的人士並非美國人士，\n\n',
  oaW8Confirm4: '本表格相關收入係指:\n',
  oaW8ConfirmA: '(a)與在美的貿易或商業活動無實際關聯，\n',
  oaW8ConfirmB: '(b)雖為實際關聯收入，但根據所得稅協定不需要交納稅費，或者\n',
  oaW8ConfirmC: '(c)合夥人在合夥企業中所佔實際關聯收入的份額，\n\n',
  oaW8CountryRegion: '國籍',
  oaW8DateOfBirth: '出生日期',
  oaW8ErrorTips: '美國居民請通過青鸾美國Dealora繼續開戶',
  oaW8Form: 'W8表格',
  oaW8IAgree: '本人同意',
  oaW8INotAgree: '本人不同意',
  oaW8NotUsTax: '我不是美國的收入稅務居民',
  oaW8Part1: '第一部分: 受益方身份',
  oaW8Part2: '第二部分: 稅務條約優惠待遇聲明',
  oaW8Part3: '第三部分：證明',
  oaW8RefCode: '參考編碼',
  oaW8ResidenceDef: '的居民定義。',
  oaW8Subtitle1: '*W8表格供個人使用。實體須使用',
  oaW8Subtitle2:
    '此表格有中文、英語兩種語言版本。若中英文版本有任何不一致，請以英文版本W-8BEN表格為準。\n有關W-8BEN表格的資料及其說明指示請見\n',
  oaW8Subtitle3: '請將此表格交給預扣稅代理或納稅方。請勿發送至美國國稅局。\n\n',
  oaW8Subtitle4: '如果屬於以下情況，請勿使用此表格，而使用其他表格：\n',
  oaW8Tips1: '1.非個人，請使用W-8BEN-E表格\n',
  oaW8Tips2: '2.美國公民或其他美國人士，包括外籍在美居住者，請使用W-9表格\n',
  oaW8Tips3:
    '3.宣稱收入與在美國的貿易或業務行為有實際關聯的受益所有人（個人服務除外），請使用W-8ECI表格\n',
  oaW8Tips4: '4.因在美國提供個人服務而獲取補償的受益所有人，請使用8233或者W-4表格\n',
  oaW8Tips5: '5.擔任中介的人，請使用W-8IMY表格',
  oaW8Title: 'W-8BEN Substitute在美預扣稅和報稅受益人外籍身份證明（個人）',
};
