/**
 * Supplies Thai wording for a Hong Kong account application, from document upload to completion.
 * Some entries are fragments: the derivatives prefix, link and suffix form one sentence in that
 * order, and the country-page hint ends in โปรด so that the click-here text completes it. List
 * markers sit inside the values, so the proof-of-address rules 1 to 4 and consent-letter items a
 * to e follow those markers, not key order. Entries with %s need substitution: "Flat %s" with 12
 * gives "Flat 12", and the upload tips need the document name in three places. Embedded \n
 * separates lines, so the display must keep line breaks.
 */
export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    'ประเภทของเอกสารที่คุณเลือกแตกต่างจากการอัปโหลดจริง คุณต้องเปลี่ยนประเภทเอกสารเป็น "%s" เพื่อดำเนินการต่อ',
  documentInvalid: 'เอกสารที่อัปโหลดใช้ไม่ได้',

  // Hong Kong pages
  aPersonalInformation: 'a. ข้อมูลส่วนบุคคลของคุณ',
  accountCheck: 'โปรดตรวจสอบแล้วเปิดบัญชีต่อ',
  addressBlock: 'Block %s',
  addressBuilding: 'ชื่ออาคาร/ชื่อโครงการที่พักอาศัย',
  addressFlat: 'Flat %s',
  addressFloor: 'Floor %s',
  addressProofPhotoScannedDigital: '3. คุณสามารถอัปโหลดหลักฐานแสดงที่อยู่เป็นรูปถ่าย สำเนาสแกน หรือไฟล์ดิจิทัล',
  addressTips: 'โปรดป้อนที่อยู่ให้ครบถ้วน รวมถึงชั้น อาคาร และถนน',
  agreeInformationClientAgreement:
    'ข้าพเจ้าได้อ่าน ทำความเข้าใจ ยืนยัน และยอมรับในข้อมูลที่ให้ไว้ ข้อตกลงของลูกค้า และข้อกำหนดและเงื่อนไขที่เกี่ยวข้องทั้งหมด เกี่ยวกับบัญชีและบริการที่สมัครโดย Corvan Brokers (HK) Global Limited และตกลงที่จะผูกพันตามนั้น',
  authorisingEmployerObtainStatements:
    'หากนายจ้างของคุณต้องได้รับรายการเดินบัญชีของคุณ หนังสือควรระบุด้วยว่าคุณอนุญาตเรื่องนี้',
  bCompanyInformation: 'b. ข้อมูลของบริษัท',
  blockOptional: 'บล็อก (ไม่บังคับ)',
  cDecisionAccountOpened: 'c. การตัดสินใจของบริษัทว่าอนุญาตให้เปิดบัญชีหรือไม่',
  companyDetailaddress: 'ที่อยู่บริษัทโดยละเอียด',
  companyFullname: 'ชื่อเต็มของบริษัท',
  consentLetterTips1:
    'หากคุณทำงานให้สถาบันการเงินที่ได้รับใบอนุญาตหรือจดทะเบียน นายจ้างของคุณต้องยินยอมเป็นลายลักษณ์อักษรให้เปิดบัญชีนี้',
  dCompanySealLetterhead: 'd. ตราประทับหรือหัวจดหมายของบริษัท',
  dependingFundSourceCannotOver600k: 'ขึ้นอยู่กับแหล่งเงินทุน รายได้ต่อปีของคุณต้องไม่เกิน 600,000',
  documentFullNameAddress: '2. เอกสารต้องมีชื่อเต็มและที่อยู่ของคุณ',
  documentIssued3months: '1. เอกสารต้องออกภายในสามเดือน',
  downloadTemplate: 'ดาวน์โหลดแบบหนังสือ',
  eDate: 'e. วันที่',
  employerConsentLetterForm: 'หนังสือยินยอมจากนายจ้างควรระบุ:',
  employerConsentLetterNeed:
    'เราจำเป็นต้องเก็บรวบรวมข้อมูลบริษัทของคุณและหนังสือยินยอมจากนายจ้าง ทั้งนี้ขึ้นอยู่กับอุตสาหกรรมของคุณ หากคุณไม่ส่งข้อมูลนี้ คุณจะต้องเพิ่มข้อมูลในภายหลัง',
  finalStepDeposit: 'ขั้นตอนสุดท้าย: ฝากเงิน',
  flatOptional: 'ห้อง (ไม่บังคับ)',
  floorOptional: 'ชั้น (ไม่บังคับ)',
  infromationTureAccurate: 'ข้าพเจ้ายืนยันว่าข้อมูลที่ข้าพเจ้าให้ไว้ครบถ้วน เป็นความจริง และถูกต้อง',
  investmentExperienceNotCorrespondAge: 'ประสบการณ์การลงทุนของคุณไม่สอดคล้องกับอายุ โปรดแก้ไข',
  noComputerPhotosByPhone: 'อย่าอัปโหลดภาพหน้าจอคอมพิวเตอร์ที่ถ่ายด้วยโทรศัพท์มือถือ',
  nomore3SourcesFunding: 'เลือกแหล่งเงินทุนได้ไม่เกิน 3 แหล่ง',
  occupationNotCorrespondAge: 'อาชีพที่คุณเลือกไม่สอดคล้องกับอายุของคุณ โปรดตรวจสอบสถานะการจ้างงานของคุณ',
  plsEnterCorrectIdNumber: 'โปรดป้อนหมายเลขบัตรประจำตัวที่ถูกต้อง เช่น X123456(A)',
  pofValidtime: 'ควรออกหลักฐานแสดงที่อยู่ภายใน 3 เดือน วันที่ต้องอยู่หลัง %s',
  providedFatcaSrs:
    'ข้าพเจ้ายืนยันว่าได้รับข้อมูลเกี่ยวกับ FATCA และ CRS ในภาษาที่ข้าพเจ้าเลือก และได้รับเชิญให้อ่านข้อมูลนั้น ถามคำถาม และขอคำแนะนำที่เป็นอิสระหากข้าพเจ้าต้องการ',
  providedRiskDisclosure:
    'ข้าพเจ้ายืนยันว่าได้รับเอกสารการเปิดเผยความเสี่ยงในภาษาที่ข้าพเจ้าเลือก และได้รับเชิญให้อ่านเอกสารนั้น ถามคำถาม และขอคำแนะนำที่เป็นอิสระหากข้าพเจ้าต้องการ',
  relevantAgreementFullyExplained:
    'ข้าพเจ้ายืนยันว่าได้รับการอธิบายข้อตกลงของลูกค้าอย่างครบถ้วนในภาษาที่ข้าพเจ้าเข้าใจ',
  salaryPastIncome: 'เงินเดือน (รวมรายได้ในอดีตและปัจจุบัน)',
  securitiesFutures94Part2:
    'ข้าพเจ้าขอตกลง รับทราบ และยืนยันว่า ข้าพเจ้าได้มอบอำนาจแบบต่อเนื่อง (standing authority) แก่ Corvan Brokers (HK) Global Limited ในการจัดการเงินของลูกค้า ข้าพเจ้าได้รับคำอธิบายเกี่ยวกับอำนาจแบบต่อเนื่องตามกฎหลักทรัพย์และฟิวเจอร์ส (เงินของลูกค้า) ในข้อ 9.4 ของส่วนที่ II ของข้อตกลงของลูกค้าแล้ว และข้าพเจ้าเข้าใจและยอมรับเนื้อหานั้น',
  securitiesFuturesSection5Part3:
    'ข้าพเจ้าขอตกลง รับทราบ และยืนยันว่า ข้าพเจ้าได้มอบอำนาจแบบต่อเนื่อง (standing authority) แก่ Corvan Brokers (HK) Global Limited ในการจัดการหลักประกันที่เป็นหลักทรัพย์ของลูกค้า ข้าพเจ้าได้รับคำอธิบายเกี่ยวกับอำนาจแบบต่อเนื่องตามกฎหลักทรัพย์และฟิวเจอร์ส (หลักทรัพย์ของลูกค้า) ในข้อ 5 ของส่วนที่ III ภาคผนวก A ของข้อตกลงของลูกค้าแล้ว และข้าพเจ้าเข้าใจและยอมรับเนื้อหานั้น',
  stampTaxStampRental: '4. สัญญาเช่าต้องมีตราประทับอากรแสตมป์',
  streetRoadName: 'เลขที่และชื่อถนน',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: 'ประเทศ/ภูมิภาคที่อาศัยอยู่ปัจจุบัน',
  oaHkAddressInfoTitle: 'ข้อมูลที่อยู่',
  oaHkAgreementCheck2: 'ข้าพเจ้าตกลงให้ใช้ข้อมูลส่วนบุคคลของข้าพเจ้าในการตลาดโดยตรงตามที่เสนอ',
  oaHkAgreementCheck2Top:
    'ตามมาตรา 8 ส่วนที่ V นโยบายความเป็นส่วนตัวข้อมูลของข้อตกลงลูกค้า Corvan Brokers (Hong Kong) Global Limited ตั้งใจที่จะใช้ข้อมูลส่วนบุคคลของคุณในการตลาดโดยตรง',
  oaHkAgreementCheck3:
    'ข้าพเจ้ารับทราบและยอมรับมาตรา 9 ส่วนที่ V (นโยบายความเป็นส่วนตัวของข้อมูล) ของข้อตกลงของลูกค้า ว่าเป็นคำชี้แจงการเก็บรวบรวมข้อมูลส่วนบุคคลตามระบบระบุตัวตนผู้ลงทุนของฮ่องกง (HKIDR) และระบบการรายงานธุรกรรมหลักทรัพย์นอกตลาดหลักทรัพย์ (OTCR)',
  oaHkAssetInfoAddTaxCountry: 'เพิ่มประเทศ/ภูมิภาคถิ่นที่อยู่ทางภาษี',
  oaHkAssetInfoAnnualIncome: 'รายได้ต่อปี (สกุลเงิน HKD)',
  oaHkAssetInfoAssetItem: 'รายการสินทรัพย์',
  oaHkAssetInfoAssetItem1: 'อสังหาริมทรัพย์',
  oaHkAssetInfoAssetItem2: 'เงินฝาก',
  oaHkAssetInfoAssetItem3: 'หลักทรัพย์',
  oaHkAssetInfoAssetItem4: 'ตราสารหนี้/กองทุน',
  oaHkAssetInfoFillInTaxInfo: 'โปรดป้อนข้อมูลภาษีของคุณให้ครบถ้วน',
  oaHkAssetInfoTaxCountryTitle: 'ประเทศ/ภูมิภาคถิ่นที่อยู่ทางภาษี',
  oaHkAssetInfoTotalNetAsset: 'สินทรัพย์สุทธิรวม (เป็น HKD)',
  oaHkAssetInfoTotalNetAssetMoreThan: 'มากกว่า %s',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: 'หมายเลข %s',
  oaHkBasicInfoName: 'ชื่อ-นามสกุลตามบัตรประจำตัว',
  oaHkBasicInfoTitle: 'ข้อมูลพื้นฐาน',
  oaHkBasicInfoTravelDocumentExpiredDate: 'วันหมดอายุของเอกสารเดินทาง',
  oaHkBasicInfoTravelDocumentNumber: 'หมายเลขเอกสารเดินทาง',
  oaHkCompleteIdentityVerificationByDeposit: 'การยืนยันตัวตนด้วยการฝากเงิน',
  oaHkCompleteIdentityVerificationByDepositDetail:
    'ตามแนวทางของคณะกรรมการกำกับหลักทรัพย์และฟิวเจอร์สฮ่องกง คุณต้องฝากเงินในครั้งเดียวเป็นจำนวนเทียบเท่าอย่างน้อย HK$10,000 เพื่อให้การยืนยันตัวตนเสร็จสมบูรณ์\nหากคุณส่งเงินแล้ว โปรดรอการแจ้งเตือน',
  oaHkCompleteSubtitle:
    'กำลังตรวจสอบข้อมูลการเปิดบัญชี\nการเปิดบัญชีใช้เวลา 1-2 วันทำการ เราจะแจ้งให้คุณทราบทางอีเมลและข้อความระบบในแอป',
  oaHkCompleteTitle: 'ส่งข้อมูลแล้ว',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: 'การเปิดเผยข้อมูลตามกฎเกณฑ์',
  oaHkComplianceDisclosure1:
    '1. เจ้าของบัญชีเป็นเจ้าของผลประโยชน์ในทอดสุดท้ายแต่เพียงผู้เดียวของบัญชีหลักทรัพย์นี้ใช่หรือไม่',
  oaHkComplianceDisclosure2:
    '2. เจ้าของบัญชีหรือสมาชิกในครอบครัวโดยตรงคนใดจดทะเบียนเป็นนายหน้าซื้อขายหลักทรัพย์ หรือเป็นพนักงาน กรรมการ หรือเจ้าของบริษัทนายหน้าซื้อขายหลักทรัพย์หรือสินค้าโภคภัณฑ์ ธนาคาร เฮดจ์ฟันด์ บริษัทบริการทางการเงินอื่น หรือบริษัทจดทะเบียนหรือไม่',
  oaHkComplianceDisclosure3:
    '3. เจ้าของบัญชีหรือสมาชิกในครอบครัวโดยตรงคนใดเป็นกรรมการ ผู้ถือหุ้นรายใหญ่ หรือเจ้าหน้าที่ผู้กำหนดนโยบายของบริษัทจดทะเบียนใด ๆ หรือไม่',
  oaHkComplianceDisclosure4:
    '4. เจ้าของบัญชีหรือสมาชิกในครอบครัวโดยตรงคนใดเป็น มีแผนที่จะเป็น หรือเคยเป็นบุคคลที่มีสถานภาพทางการเมือง (PEP) หรือไม่',
  oaHkComplianceDisclosure5:
    '5. เจ้าของบัญชีหรือสมาชิกในครอบครัวโดยตรงคนใดเกี่ยวข้องกับ ประกอบธุรกิจ เป็นลูกจ้าง หรือเป็นนายจ้างในกิจการต่อไปนี้หรือไม่: ผู้รับแลกเปลี่ยนเงินตรา ตัวแทนโอนเงิน โรงรับจำนำ ผู้ให้บริการเก็บมูลค่าเงินทางอินเทอร์เน็ต (stored value facility)',
  oaHkComplianceDisclosure6:
    '6. เจ้าของบัญชีเป็นพนักงานของ Corvan Brokers (HK) Global Limited หรือบริษัทในเครือ หรือมีความสัมพันธ์ทางครอบครัวกับพนักงานของ Corvan Brokers (HK) Global Limited หรือบริษัทในเครือหรือไม่',
  oaHkComplianceDisclosure7:
    '7. เจ้าของบัญชีเป็นพลเมืองสหรัฐฯ หรือผู้มีถิ่นที่อยู่ทางภาษีของสหรัฐฯ หรือมีความเกี่ยวข้องใด ๆ กับสหรัฐฯ (เช่น เกิดในสหรัฐฯ มีที่อยู่อาศัย/ที่อยู่สำหรับติดต่อในสหรัฐฯ) หรือไม่',
  oaHkComplianceDisclosure8:
    '8. คู่สมรสของเจ้าของบัญชีมีบัญชีมาร์จินกับ Corvan Brokers (HK) Global Limited หรือไม่',
  oaHkComplianceDisclosure9:
    '9. เจ้าของบัญชีหรือร่วมกับคู่สมรสมีอำนาจควบคุม 35% ขึ้นไปของสิทธิผู้ถือหุ้นของบัญชีมาร์จินอื่น ๆ ของ Corvan Brokers (HK) Global Limited หรือไม่',
  oaHkComplianceDisclosure1IdNo: 'หมายเลขเอกสารประจำตัวของเจ้าของผลประโยชน์',
  oaHkComplianceDisclosure1Name: 'ชื่อ-นามสกุลของเจ้าของผลประโยชน์',
  oaHkComplianceDisclosure4PepDetails: 'รายละเอียดของบุคคลที่มีสถานภาพทางการเมือง (PEP)',
  oaHkComplianceDisclosure7YesToast: 'คุณไม่สามารถเปิดบัญชีต่อได้',
  oaHkComplianceDisclosureAccountName: 'ชื่อบัญชี',
  oaHkComplianceDisclosureAccountNumber: 'หมายเลขบัญชี',
  oaHkComplianceDisclosureConsentLetter: 'หนังสือยินยอมจากนายจ้าง',
  oaHkComplianceDisclosurePosition: 'ตำแหน่งงาน',
  oaHkComplianceDisclosureRelationship: 'ความสัมพันธ์กับเจ้าของบัญชี',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives: 'โปรดเลือกประสบการณ์การลงทุนในอนุพันธ์ของคุณ',
  oaHkInvestmentInfoDerivativesExpNo: 'ข้าพเจ้าไม่มีประสบการณ์การซื้อขายในการลงทุนอนุพันธ์',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: 'คำแถลงความเสี่ยงของผลิตภัณฑ์อนุพันธ์',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    'ข้าพเจ้าไม่มีประสบการณ์การซื้อขายอนุพันธ์ แต่ได้อ่าน ยอมรับ และเข้าใจ',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    'ที่เกี่ยวข้องทั้งหมดแล้ว ข้าพเจ้าเข้าใจว่าต้องมีความรู้เพียงพอและเต็มใจยอมรับความเสี่ยงที่เกี่ยวข้องทั้งหมดก่อนซื้อขายอนุพันธ์',
  oaHkInvestmentInfoDerivativesExpYes: 'ข้าพเจ้ามีประสบการณ์การซื้อขายผลิตภัณฑ์อนุพันธ์อย่างน้อยหนึ่งประเภท',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1. ข้าพเจ้าเคยได้รับการฝึกอบรมด้านอนุพันธ์หรือเรียนหลักสูตรที่เกี่ยวข้องจบแล้ว\n2. ข้าพเจ้ามีประสบการณ์การทำงานที่เกี่ยวข้องกับอนุพันธ์\n3. ข้าพเจ้าทำธุรกรรมที่เกี่ยวข้องกับอนุพันธ์อย่างน้อย 5 ครั้งในช่วง 3 ปีที่ผ่านมา',
  oaHkInvestmentInfoHorizon: 'ระยะเวลาการลงทุน',
  oaHkInvestmentInfoHorizonLong: 'การลงทุนระยะยาว',
  oaHkInvestmentInfoHorizonMedium: 'การลงทุนระยะกลาง',
  oaHkInvestmentInfoHorizonShort: 'การลงทุนระยะสั้น',
  oaHkInvestmentInfoObjective: 'วัตถุประสงค์การลงทุน',
  oaHkInvestmentInfoObjective2: 'กำไรจากส่วนต่างราคาและการเติบโตของเงินทุน',
  oaHkInvestmentInfoObjective4: 'รายได้จากเงินปันผล',
  oaHkJobInfoBusiness: 'อุตสาหกรรมหรือลักษณะของธุรกิจ',
  oaHkJobInfoBusiness2: 'อุตสาหกรรมของนายจ้าง',
  oaHkJobInfoCompanyName: 'ชื่อบริษัท',
  oaHkJobInfoEducationLevel1: 'ประถมศึกษาหรือต่ำกว่า',
  oaHkJobInfoEducationLevel2: 'มัธยมศึกษา',
  oaHkJobInfoEducationLevel3: 'อนุปริญญาหรือหลักสูตรเตรียมเข้ามหาวิทยาลัย',
  oaHkJobInfoEducationLevel4: 'ระดับปริญญาตรี',
  oaHkJobInfoEducationLevel5: 'ปริญญาโทหรือสูงกว่า',
  oaHkJobInfoEducationLevelTitle: 'ระดับการศึกษา',
  oaHkJobInfoEmploymentStatus: 'สถานะการจ้างงาน',
  oaHkJobInfoPosition: 'ตำแหน่งงาน',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: 'อัปโหลดหลักฐานแสดงที่อยู่',
  oaHkResidenceUploadTitle: 'หลักฐานแสดงที่อยู่',
  oaHkRiskDisclosure: 'การเปิดเผยความเสี่ยง',
  oaHkRiskDisclosureHost: 'บรรยายโดย %s',
  oaHkRiskDisclosureNumber: 'หมายเลขใบอนุญาต: %s',
  oaHkRiskDisclosureText1: 'ตัวแทนที่ได้รับอนุญาตของ Corvan Brokers ขอให้คุณอ่านการเปิดเผยความเสี่ยงอย่างละเอียด',
  oaHkRiskDisclosureText2:
    'ข้าพเจ้าได้ศึกษาโดยละเอียด เข้าใจอย่างชัดเจน ยอมรับโดยสมบูรณ์ และตกลงที่จะปฏิบัติตามการเปิดเผยข้อมูลข้างต้น',
  oaHkRiskDisclosureTime: 'ราว %s นาที',
  oaHkRiskDisclosureToast: 'คุณต้องทำเครื่องหมายที่ข้อกำหนดที่เกี่ยวข้องในหน้านี้',
  oaHkTradeYears1: 'น้อยกว่า 1 ปี',
  oaHkTradeYears2: '1 – 3 ปี',
  oaHkTradeYears3: '3 – 5 ปี',
  oaHkTradeYears4: '5 – 10 ปี',
  oaHkTradeYears5: 'มากกว่า 10 ปี',
  oaHkTravelDocumentTitle: 'อัปโหลดเอกสารเพิ่มเติม',
  oaHkUploadDocumentBack: 'อัปโหลดด้านหลังของ %s',
  oaHkUploadDocumentClickHere: 'คลิกที่นี่',
  oaHkUploadDocumentFront: 'อัปโหลดด้านหน้าของ %s',
  oaHkUploadDocumentIdCard: 'บัตรประจำตัว',
  oaHkUploadDocumentJumpCountryPage: 'หากคุณไม่ได้อาศัยอยู่ในฮ่องกงและไม่มีเอกสารของฮ่องกง โปรด',
  oaHkUploadDocumentPrevious: 'ก่อนหน้า',
  oaHkUploadDocumentSkip: 'ข้ามไปก่อน',
  oaHkUploadDocumentSubtitle: 'โปรดอัปโหลดรูปถ่ายเอกสารประจำตัวของคุณ',
  oaHkUploadDocumentTips:
    '1. โปรดตรวจสอบว่า %s มีกรอบที่สมบูรณ์ ข้อความชัดเจน และไม่มีแสงสะท้อน\n2. โปรดตรวจสอบว่า %s ยังไม่หมดอายุและข้อมูลสอดคล้องกับเจ้าของบัญชี\n3. โปรดใช้ %s ต้นฉบับในการถ่ายภาพ Corvan Brokers จะเข้ารหัสข้อมูลประจำตัวของคุณและใช้สำหรับเปิดบัญชีเท่านั้น\n4. หากไม่มีการตอบสนองเมื่อคุณคลิกอัปโหลด โปรดยืนยันว่าจะเปิดสิทธิ์ใช้กล้องก่อนหรือไม่',
  oaHkUploadDocumentTitle: 'อัปโหลดเอกสารแสดงตัวตน',
  oaHkUploadDocumentTravelDocument: 'เอกสารเดินทาง',

  // Prompts
  oaPleaseUpload: 'โปรดอัปโหลด %s',

  // The recording's button, for screen readers
  labelPause: 'หยุดชั่วคราว',
  labelPlay: 'เล่น',
};
