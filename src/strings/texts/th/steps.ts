/*
 * Builds the Thai text table for the account-opening steps, from location check and personal data
 * through tax, trading experience and agreements to document upload and the W-8BEN form. Most
 * entries are fixed strings, while a few template literals insert phone numbers, an email address
 * or site addresses from contacts. Those are filled once, when the module is first evaluated, so
 * contacts must already hold its values by then, and a later change to it does not reach these
 * strings. Entries with %s work differently: they leave here unfilled and need a value substituted
 * before display.
 */
import { contacts } from '../../../platform/settings.ts';

/**
 * Placeholders are positional: oaExpTradeYearsTooLow takes the product first and the years second,
 * so options and 2 ask for at least 2 years of options trading, and swapping the %s marks swaps
 * the meaning. Some sentences are split over keys: descOpenAccountBaseInfoTipsNzl2 ends with an
 * opening bracket that descOpenAccountBaseInfoTipsNzl3 closes, so edit such pieces together.
 * Trailing \n in the oaCrs and oaW8 pieces supplies the spacing when they are joined. Number
 * suffixes belong to the key and are not array positions: oaAssetInfoNetAnnualIncome goes from 5
 * to 7, so a counting loop reads undefined at 6.
 */
export default {
  whatsappOpeningAccount: 'สวัสดี',
  tradeTypesMissing: 'ข้อมูลประเภทการซื้อขายไม่ถูกต้อง โปรดติดต่อฝ่ายบริการลูกค้าของเรา',
  oaCrsRule1Au:
    'Corvan Brokers (AU) Pty Limited, “QVAU” จำเป็นต้องระบุว่า คุณในฐานะบุคคลธรรมดาหรือดำเนินการในฐานะเจ้าของกิจการคนเดียว เป็น “ผู้มีถิ่นที่อยู่ทางภาษี” ของประเทศอื่นใดนอกเหนือจากออสเตรเลียหรือไม่ ตามมาตรฐานการแลกเปลี่ยนข้อมูลบัญชีทางการเงิน (“CRS”) ของ OECD แต่ละประเทศมีกฎของตนเองในการกำหนดถิ่นที่อยู่ทางภาษี หากต้องการข้อมูลเพิ่มเติมเกี่ยวกับถิ่นที่อยู่ทางภาษี โปรดปรึกษาที่ปรึกษาภาษีของคุณ หรืออ่านข้อมูลที่',
  oaCrsRule2Au:
    '\nหากคุณเป็นผู้มีถิ่นที่อยู่ภาษีในประเทศอื่นใด QVAU อาจมีหน้าที่ตามกฎหมายที่ต้องรายงานข้อมูลของคุณ รวมทั้งบัญชีที่คุณมีกับ QVAU ต่อสำนักงานภาษีออสเตรเลีย ซึ่งอาจแบ่งปันหรือแลกเปลี่ยนข้อมูลดังกล่าวกับประเทศที่เกี่ยวข้อง',
  oaCrsRule3Au:
    '\nข้อมูลที่คุณให้ช่วยให้เราเก็บบันทึกถิ่นที่อยู่ทางภาษีของคุณได้อย่างถูกต้อง ข้อมูลนี้มีผลใช้ได้จนกว่าจะมีการเปลี่ยนแปลงของสถานการณ์ที่ทำให้ข้อมูลไม่ถูกต้องหรือไม่ครบถ้วน ซึ่งในกรณีนั้นคุณต้องแจ้งให้เราทราบและส่งการรับรองตนเองฉบับปรับปรุง',
  oaNotLegallyRequiredExplain:
    'บรรทัด 6b คุณสามารถทำเครื่องหมายในช่องบนบรรทัด 6b นี้ได้ หากกฎหมายไม่ได้กำหนดให้คุณต้องขอเลขประจำตัวผู้เสียภาษีต่างประเทศ (FTIN) จากเขตอำนาจที่คุณมีถิ่นที่อยู่ รวมถึงกรณีที่เขตอำนาจนั้นไม่ออก FTIN เมื่อคุณทำเครื่องหมายในช่องนี้ จะถือว่าคุณได้ให้คำอธิบายแล้วว่าเหตุใดจึงไม่ระบุ FTIN ในบรรทัด 6a หากคุณต้องการให้คำอธิบายเพิ่มเติม คุณสามารถเขียนไว้ที่ขอบของแบบฟอร์มหรือในเอกสารแยกต่างหากที่แนบกับแบบฟอร์ม',

  // Names of controls without a visible text
  labelClear: 'ล้าง',
  labelUploaded: 'อัปโหลดแล้ว',
  labelDate: 'วันที่',
  labelYear: 'ปี',
  labelMonth: 'เดือน',
  labelDay: 'วัน',

  // Location check and mainland-China entry and exit records
  accountopenOtherDocument: 'เปิดบัญชีด้วยเอกสารอื่น',
  accountopenRequire: 'ข้อกำหนดในการเปิดบัญชี',
  cDetail1:
    'เราได้รับใบสมัครเปิดบัญชีของคุณแล้ว ขออภัย ด้วยเหตุผลด้านกฎระเบียบในท้องถิ่น ขณะนี้เราไม่สามารถเปิดบัญชีให้ผู้ที่อาศัยอยู่ในจีนแผ่นดินใหญ่ได้ หากคุณอยู่ในฮ่องกงหรือต่างประเทศ โปรดยื่นหลักฐานการพำนักในปัจจุบันของคุณที่นั่น (เช่น ตราประทับเข้าประเทศ ใบรับรองการเข้าและออกประเทศ หรือวีซ่าพำนักในฮ่องกง) เพื่อดำเนินการสมัครต่อ',
  cDetail2:
    'เปิดมินิโปรแกรม [สำนักงานตรวจคนเข้าเมือง] ใน WeChat > คลิก [ของฉัน] ที่มุมล่างขวา > ยืนยันตัวตน > คลิกเพื่อค้นหา [บันทึกการเข้าและออกประเทศ] > คลิกเพื่อดาวน์โหลด',
  cEntryandexit: 'คุณสามารถยื่นบันทึกการเข้าและออกประเทศได้',
  cEntryandexitrecords: 'บันทึกการเข้าและออกประเทศ',
  cFollowingsteps: 'โปรดทำตามขั้นตอนต่อไปนี้:',
  cIdcard: 'คุณมีบัตรประจำตัวประชาชนจีนที่ยังใช้ได้',
  cLocationAllow: 'อนุญาต',
  cLocationNotallowed: 'ไม่อนุญาต',
  cLocationUpload: 'โปรดอัปโหลดเอกสาร',
  cOverseas: 'ขณะนี้คุณอยู่ในภูมิภาคต่างประเทศที่ไม่ใช่จีนแผ่นดินใหญ่',
  cPdf: 'อัปโหลดบันทึกที่ดาวน์โหลดไว้ที่นี่เป็นไฟล์ PDF หรือ JPG',
  cPhonenumber: `หากคุณมีคำถามเพิ่มเติม โปรดติดต่อฝ่ายบริการลูกค้าของ Corvan ที่หมายเลข ${contacts.hotline}`,
  cSorry: 'ขออภัย ขณะนี้เราไม่สามารถให้บริการเปิดบัญชีแก่ผู้ลงทุนในจีนแผ่นดินใหญ่ได้',
  failLocation: 'ระบุตำแหน่งไม่สำเร็จ โปรดตรวจสอบว่าได้เปิดสิทธิ์เข้าถึงตำแหน่งของแอปแล้ว',
  getLocation: 'คุณอยู่ที่:',
  locationAcquire: 'ระบุตำแหน่งของคุณ',
  locationAllow: 'โปรดอนุญาตให้ %s เข้าถึงข้อมูลที่ตั้งของคุณ เพื่อที่คุณสามารถใช้บริการเปิดบัญชีต่อไปได้',
  locationSettings: 'โปรดเปิดบริการระบุตำแหน่งในการตั้งค่าโทรศัพท์ของคุณ และอนุญาตให้ %s ใช้ตำแหน่ง แล้วกลับมาที่นี่',

  // Personal information, identity documents and address
  addressSameAsVoterId: 'ที่อยู่เหมือนกับในบัตรผู้มีสิทธิเลือกตั้ง',
  canadaAddress: 'ที่อยู่โดยละเอียดในแคนาดา',
  canadaPof: 'หลักฐานแสดงที่อยู่ที่ออกภายใน 12 เดือน',
  chnPassport: 'หมายเลขหนังสือเดินทางจีน',
  collectDetails4accountOpen: 'ในการเปิดบัญชีของคุณ กฎหมายกำหนดให้เราต้องเก็บรวบรวมข้อมูลบางอย่างเกี่ยวกับคุณ',
  correctFormatDrivingLicence: 'โปรดป้อนหมายเลขใบขับขี่ในรูปแบบที่ถูกต้อง (ตัวอักษร 2 ตัว + ตัวเลข 6 ตัว)',
  descOpenAccountBaseInfoTips:
    'ข้าพเจ้ายินยอมให้รวบรวม ใช้ และเปิดเผยข้อมูลส่วนบุคคลของข้าพเจ้าตามนโยบายความเป็นส่วนตัวของ Corvan Brokers และยินยอมให้ตรวจสอบตัวตนของข้าพเจ้ากับหน่วยงานรายงานข้อมูลเครดิต หรือกับผู้ออกเอกสารหรือผู้เก็บรักษาบันทึกทางการของเอกสารของข้าพเจ้า ผ่านระบบของบุคคลอื่น ตามที่กฎหมาย AML/CTF กำหนด',
  descOpenAccountBaseInfoTipsCn:
    'ข้าพเจ้ายินยอมให้สิทธิ์แก่ Corvan Brokers ในการใช้ข้อมูลส่วนบุคคลพื้นฐานของข้าพเจ้า และส่งต่อข้อมูลนั้นให้องค์กรภายนอกที่ทำหน้าที่คัดกรองหรือตรวจสอบข้อมูล เพื่อให้เป็นไปตามข้อกำหนดด้านการตรวจสอบสถานะลูกค้าและการตรวจสอบข้อมูลของกฎหมายป้องกันการฟอกเงิน และข้อกำหนดอื่น ๆ ที่ข้อตกลงการให้บริการลูกค้าและการเปิดเผยข้อมูลอนุญาตไว้',
  descOpenAccountBaseInfoTipsHelp: 'ศูนย์ช่วยเหลือ',
  descOpenAccountBaseInfoTipsNzl1:
    'คุณยังเปิดบัญชีกับเราได้หากถือหนังสือเดินทางที่ไม่ใช่ของนิวซีแลนด์ เพียงทำตามคำแนะนำใน',
  descOpenAccountBaseInfoTipsNzl2: 'หากคุณต้องการความช่วยเหลือเพิ่มเติม ทีมบริการลูกค้าของเรา (',
  descOpenAccountBaseInfoTipsNzl3: ') พร้อมช่วยเหลือคุณ',
  descOpenAccountCompanyDisclosure: `โบรกเกอร์ผู้ชำระราคาที่ให้บริการแก่ Corvan Brokers คือ Interactive Brokers (NASDAQ: IBKR) ซึ่งก่อตั้งขึ้นในปี ค.ศ. 1977 อยู่ภายใต้การกำกับดูแลของคณะกรรมการกำกับหลักทรัพย์และตลาดหลักทรัพย์ของสหรัฐฯ (SEC) และคณะกรรมการกำกับการซื้อขายสินค้าโภคภัณฑ์ล่วงหน้า (CFTC) และเป็นสมาชิกของหน่วยงานกำกับดูแลอุตสาหกรรมการเงิน (FINRA) ซึ่งเป็นองค์กรกำกับดูแลตนเองของอุตสาหกรรมหลักทรัพย์สหรัฐฯ Interactive Brokers และบริษัทในเครือมีเงินทุนส่วนของผู้ถือหุ้นรวมมากกว่า 5 พันล้านดอลลาร์สหรัฐ และมีธุรกรรมเฉลี่ยวันละ 633,000 รายการ Interactive Brokers ให้บริการส่งคำสั่งซื้อขายและชำระราคาแก่ Corvan Securities\nInteractive Brokers ไม่ได้แนะนำ รับรอง หรือกำกับดูแลโบรกเกอร์รายใดที่ตนชำระราคาธุรกรรมให้ รวมถึง Corvan Securities และไม่รับผิดชอบต่อบริการหรือคำแถลงของโบรกเกอร์เหล่านั้น หากต้องการข้อมูลเพิ่มเติมเกี่ยวกับ Interactive Brokers โปรดไปที่ ${contacts.clearingSite} หรือ ${contacts.clearingSiteHk}`,
  doubleDocument1: 'คุณต้องให้ทั้งหมายเลขหนังสือเดินทางและหมายเลขบัตรประจำตัวประชาชนจีน',
  doubleDocument2: 'เราแนะนำให้คุณใช้ใบขับขี่นิวซีแลนด์หรือหนังสือเดินทางนิวซีแลนด์ในการเปิดบัญชี',
  drivingLicenceVerNumber: 'โปรดป้อนหมายเลขเวอร์ชันของใบขับขี่ที่ถูกต้อง (ตัวเลข 3 หลัก)',
  idFirstName: 'โปรดป้อนชื่อของคุณให้ตรงกับในเอกสารประจำตัวทุกประการ',
  idLastName: 'โปรดป้อนนามสกุลของคุณให้ตรงกับในเอกสารประจำตัวทุกประการ',
  infroConsistentUploadedDoc: 'โปรดตรวจสอบให้แน่ใจว่าข้อมูลตรงกับเอกสารที่คุณอัปโหลด',
  middleName: 'ชื่อกลาง',
  residenceAddressIdn: 'ที่อยู่อาศัยปัจจุบัน',
  streetType: 'ประเภทถนน',
  tuvoFile: 'หมายเลขแฟ้ม',
  uploadAddressCertification: 'อัปโหลดเอกสารรับรองที่อยู่',

  // Document recognition and the edit confirmation
  determineChange: 'เปลี่ยน',
  editButtonCancel: 'ยกเลิก',
  editButtonUnderstand: 'เข้าใจแล้ว',
  nameEditButton: 'โปรดตรวจสอบให้แน่ใจว่า %s ที่คุณป้อนนั้นเหมือนกับ %s ในเอกสารที่คุณอัปโหลดไว้',
  notificationEditButton: 'แจ้งให้ทราบ',
  ocrAdditionalInformation: 'ข้อมูลเพิ่มเติม',
  ocrDocumentInformation: 'ข้อมูลเอกสาร',
  ocrDocumentType:
    'ประเภทของเอกสารที่คุณเลือกแตกต่างจากเอกสารที่อัปโหลดจริง คุณต้องเปลี่ยนประเภทเอกสารเป็น “%s” เพื่อดำเนินการต่อ',
  ocrDocumentTypeNon: 'คุณอัปโหลดเอกสารที่ใช้ไม่ได้ โปรดตรวจสอบและอัปโหลดใหม่',
  ocrEdit: 'แก้ไข',
  ocrEditToast: 'โปรดคลิก “แก้ไข” ก่อนเปลี่ยนแปลงข้อมูล',
  ocrSave: 'บันทึก',

  // Completion page of the Australian entity
  auReview12: 'บัญชีประเภทอื่น',
  auReview2: 'บัญชีร่วม',
  auReview3: 'บัญชีบริษัท',
  auReview4: 'บัญชีทรัสต์',
  auReview5: 'บัญชีกองทุนเกษียณที่บริหารเอง (SMSF)',
  auReview7: 'ต้องการทราบข้อมูลเพิ่มเติมหรือไม่ โปรดคลิกลิงก์ด้านล่างเพื่อดูคุณสมบัติของบัญชีแต่ละประเภทและวิธีสมัคร:',
  auReview8: 'ดูข้อมูลเพิ่มเติม',
  auReview9: `หากคุณมีคำถาม โปรดติดต่อทีมบริการลูกค้าของเรา (${contacts.supportEmail} หรือ ${contacts.phoneAu})`,

  // Tax, regulatory items and the QVLX combined page
  auTax1: 'มีเลขประจำตัวผู้เสียภาษี',
  auTax2: 'ไม่มีเลขประจำตัวผู้เสียภาษี',
  auTax3: 'คุณมีเลขประจำตัวผู้เสียภาษีหรือไม่',
  auTax4: 'โปรดแจ้งเลขประจำตัวผู้เสียภาษีของคุณ',
  auTax5: 'หมายเลขแฟ้มภาษี (TFN)',

  // Investment experience and options trading
  bond: 'ตราสารหนี้',
  daily: 'ทุกวัน',
  tuvoInvestmentExperience10: 'คุณมีประสบการณ์การลงทุนมากน้อยเพียงใด',
  tuvoInvestmentExperience11: 'กฎหมายกำหนดให้เราต้องเก็บรวบรวมข้อมูลนี้',
  tuvoInvestmentExperience12:
    'ข้อกำหนดและเงื่อนไข และการเปิดเผยข้อมูลที่เกี่ยวข้อง (คุณต้องเข้าใจและยอมรับสิ่งเหล่านี้)',
  tuvoInvestmentExperience13: 'ข้าม',
  tuvoInvestmentExperience3: 'ประสบการณ์การลงทุน 0-1 ปี',
  tuvoInvestmentExperience4: 'ประสบการณ์การลงทุน 2-4 ปี',
  tuvoInvestmentExperience5: 'ประสบการณ์การลงทุน 5 ปีขึ้นไป',
  tuvoInvestmentExperience6: 'ไม่มีประสบการณ์การลงทุน',
  tuvoInvestmentExperience7: 'การซื้อขายออปชัน',
  tuvoInvestmentExperience8: 'คุณต้องการเปิดสิทธิ์การซื้อขายออปชันให้บัญชีของคุณหรือไม่',
  tuvoInvestmentExperience9: 'โปรดอ่าน',

  // Compliance inquiries
  businessTrip: 'เดินทางเพื่อธุรกิจ',
  currentlyChinaReasonUsNumber: '2. หากปัจจุบันคุณอาศัยอยู่ในจีน โปรดชี้แจงเหตุผลที่ใช้หมายเลขโทรศัพท์มือถือของสหรัฐฯ',
  currentlyUsSpent180Days:
    '3. หากปัจจุบันคุณอาศัยอยู่ในสหรัฐอเมริกา โปรดยืนยันว่าคุณอยู่ในสหรัฐอเมริกาติดต่อกันครบ 180 วันแล้วหรือไม่',
  currentlyUsTaxNumber:
    '4. หากปัจจุบันคุณอาศัยอยู่ในสหรัฐอเมริกา โปรดแจ้งว่าคุณเป็นผู้มีถิ่นที่อยู่ทางภาษีของสหรัฐอเมริกาหรือไม่ และเลขประจำตัวผู้เสียภาษีของคุณคืออะไร',
  familyVisit: 'เยี่ยมครอบครัว',
  moreDetails: 'รายละเอียดเพิ่มเติม',
  otherReasonSpecify: 'อื่น ๆ: โปรดระบุเหตุผล',
  plsFillTaxNumber: 'โปรดป้อนเลขประจำตัวผู้เสียภาษีของคุณ',
  plsSelectReason: 'โปรดเลือกเหตุผล',
  residingUsCurrentAddress:
    '1. หมายเลขโทรศัพท์ที่คุณให้ไว้แสดงว่าปัจจุบันคุณอาศัยอยู่ในสหรัฐอเมริกา โปรดแจ้งที่อยู่อาศัยปัจจุบันของคุณ',
  sameAddressIdCard: 'ที่อยู่เหมือนกับในบัตรประจำตัว',
  studyAbroad: 'ศึกษาต่อต่างประเทศ',
  travel: 'ท่องเที่ยว',

  // W-8BEN form
  agreeContiuneOepnAccount: 'คุณต้องยอมรับข้อนี้ก่อนจึงจะเปิดบัญชีต่อได้',
  capacityToSign: 'ข้าพเจ้าขอรับรองว่าข้าพเจ้ามีอำนาจลงนามแทนบุคคลที่ระบุไว้ในบรรทัดที่ 1 ของแบบฟอร์มนี้',

  // Hong Kong pages
  area: 'เขต',

  // Asset titles and notes
  oaAssetInfoTitle: 'ข้อมูลสินทรัพย์',
  oaAssetInfoTitleQpnz: 'ภูมิหลังทางการเงิน',
  oaAssetInfoTitleTips:
    'เพื่อปฏิบัติตามข้อกำหนดด้านการป้องกันการฟอกเงินของนิวซีแลนด์ เราจำเป็นต้องเข้าใจลักษณะและวัตถุประสงค์ของการลงทุนของคุณกับเรา',
  oaAssetInfoTitleTipsCn:
    'วัตถุประสงค์ในการรวบรวมข้อมูลสินทรัพย์ คือทำความเข้าใจวัตถุประสงค์การลงทุนของคุณ และปฏิบัติตามข้อผูกพันในการตรวจสอบสถานะลูกค้าของ Corvan Brokers',

  // Resource option lists
  oaAnnualIncome2: '$25,001 ~ $50,000',
  oaAnnualIncome3: '$50,001 ~ $100,000',
  oaAnnualIncome4: 'มากกว่า $100,000',
  oaCareerEmployedHk0: 'เจ้าของกิจการ / กรรมการบริษัท',
  oaCareerEmployedHk1: 'ผู้บริหารระดับสูง',
  oaCareerEmployedHk2: 'ผู้บริหารระดับกลาง / หัวหน้าแผนก',
  oaCareerEmployedHk3: 'ผู้ช่วยผู้จัดการ',
  oaCareerEmployedHk4: 'พนักงานทั่วไปหรือบุคลากรอื่นที่ไม่ใช่ระดับบริหาร',
  oaCareerSelfEmployedHk0: 'เจ้าของกิจการคนเดียว/ผู้ประกอบการ',
  oaCareerSelfEmployedHk1: 'ฟรีแลนซ์/ผู้รับงานเป็นครั้งคราว',
  oaEmpStatus4: 'พ่อบ้าน/แม่บ้าน',
  oaEmpStatus5: 'ซื้อขายหลักทรัพย์ที่บ้าน (ไม่มีอาชีพอื่น)',

  // Annual income
  oaAssetInfoNetAnnualIncome: 'รายได้ต่อปี (เป็นดอลลาร์สหรัฐ)',
  oaAssetInfoNetAnnualIncome0: '0 – 40K',
  oaAssetInfoNetAnnualIncome1: '40K - 45K',
  oaAssetInfoNetAnnualIncome2: '45K - 50K',
  oaAssetInfoNetAnnualIncome3: '50K - 100K',
  oaAssetInfoNetAnnualIncome4: '100K - 150K',
  oaAssetInfoNetAnnualIncome5: '150K - 250K',
  oaAssetInfoNetAnnualIncome7: '500K - 1M',
  oaAssetInfoNetAnnualIncome8: 'มากกว่า 1M',
  oaAssetInfoNetAnnualIncomeTuvo: 'รายได้สุทธิต่อปี (เป็น NZD)',
  oaAssetInfoNetAnnualIncomeStudent: 'รายได้สุทธิต่อปีของคุณควรอยู่ระหว่าง %s เพื่อเปิดบัญชี',

  // Net assets
  oaAssetInfoNetAsset: 'สินทรัพย์สุทธิ (ในสกุลเงินดอลลาร์สหรัฐฯ)',
  oaAssetInfoNetAsset10: '25M - 30M',
  oaAssetInfoNetAsset11: '30M - 50M',
  oaAssetInfoNetAssetTuvo: 'สินทรัพย์สุทธิ (เป็น NZD)',
  oaAssetInfoNetAssetLessNetCurrent: 'สินทรัพย์สภาพคล่องของคุณต้องไม่มากกว่าสินทรัพย์สุทธิ',

  // Total assets
  oaAssetInfoTotalAsset: 'สินทรัพย์รวม (เป็น USD)',
  oaAssetInfoTotalAsset0: '0 – 20K',
  oaAssetInfoTotalAsset1: '20K - 50K',
  oaAssetInfoTotalAsset2: '50K - 75K',
  oaAssetInfoTotalAsset3: '75K - 100K',
  oaAssetInfoTotalAsset4: '100K - 250K',
  oaAssetInfoTotalAsset7: '1M - 5M',
  oaAssetInfoTotalAsset8: '5M - 10M',
  oaAssetInfoTotalAsset9: '10M - 25M',
  oaAssetInfoTotalAsset10: '25M - 50M',
  oaAssetInfoTotalAsset11: 'มากกว่า 50M',
  oaAssetInfoTotalAssetLessNet: 'สินทรัพย์สุทธิของคุณต้องไม่มากกว่าสินทรัพย์รวม',

  // Liquid net worth
  oaAssetInfoNetCurrentAsset: 'มูลค่าสภาพคล่องสุทธิ (USD)',
  oaAssetInfoNetCurrentAsset0: '0 – 20K',
  oaAssetInfoNetCurrentAsset8: 'มากกว่า 5M',
  oaAssetInfoNetCurrentAssetLeast:
    'สินทรัพย์สภาพคล่องของคุณควรมีค่าอย่างน้อย %s เพื่อเปิดออปชันหรือการอนุญาตซื้อขายฟิวเจอร์ส',
  oaAssetInfoNetCurrentAssetLeast2: 'สินทรัพย์สภาพคล่องของคุณควรมีอย่างน้อย %s เพื่อเปิดบัญชีซื้อขาย',

  // Expected deposit
  oaAssetInfoExpectedDeposit: 'ในสกุลเงินดอลลาร์สหรัฐ คุณคาดหวังที่จะฝากเงินเท่าใด',
  oaAssetInfoExpectedDeposit6: '250K - 500K',
  oaAssetInfoExpectedDepositFreq: 'ความถี่ในการฝากเงินที่คาดไว้',
  oaAssetInfoExpectedDepositFreq0: 'เป็นครั้งคราว',
  oaAssetInfoExpectedDepositFreq1: 'ทุกสัปดาห์',
  oaAssetInfoExpectedDepositFreq2: 'ทุกเดือน',
  oaAssetInfoExpectedDepositFreq3: 'ทุกวันหรือวันละหลายครั้ง',
  oaAssetInfoExpectedDepositTuvo: 'จำนวนเงินฝากที่คาดหวัง (เป็น NZD)',
  oaAssetInfoExpectedDepositLessNet: 'จำนวนเงินฝากที่คาดไว้ต้องไม่มากกว่าสินทรัพย์สุทธิ',

  // Investment objective
  oaAssetInfoInvestTarget: 'วัตถุประสงค์การลงทุน',
  oaAssetInfoInvestTarget0: 'การเก็งกำไร',
  oaAssetInfoInvestTarget1: 'กำไรจากการซื้อขาย',
  oaAssetInfoInvestTarget2: 'การลงทุนระยะยาว',
  oaAssetInfoInvestTarget3: 'การป้องกันความเสี่ยง',
  oaAssetInfoInvestTarget4: 'เงินปันผล',
  oaAssetInfoInvestTarget5: 'การรักษาเงินต้น',
  oaAssetInfoInvestTargetQpnz0: 'การเก็งกำไรระยะสั้น',
  oaAssetInfoInvestTargetQpnz1: 'กำไรจากการซื้อขาย',
  oaAssetInfoInvestTargetQpnz2: 'การเติบโตระยะยาว',
  oaAssetInfoInvestTargetQpnz3: 'การป้องกันความเสี่ยง',
  oaAssetInfoInvestTargetQpnz4: 'รายได้จากเงินปันผล',
  oaAssetInfoInvestTargetQpnz5: 'การรักษาเงินต้น',

  // Purpose of the account
  oaAssetInfoOpenAccountPurpose: 'วัตถุประสงค์ในการเปิดบัญชี',
  oaAssetInfoOpenAccountPurpose0: 'การซื้อขายหุ้น',
  oaAssetInfoOpenAccountPurpose1: 'เพื่อเข้าถึงการซื้อขายประเภทต่าง ๆ',
  oaAssetInfoOpenAccountPurpose2: 'การโอนหุ้น',
  oaAssetInfoOpenAccountPurpose4: 'การซื้อขายด้วยอัลกอริทึม',
  oaAssetInfoOpenAccountPurpose5: 'เพื่อเข้าร่วมหรือรับหุ้นตามโครงการให้สิทธิซื้อหุ้นแก่พนักงาน',
  oaAssetInfoOpenAccountPurpose6: 'อื่น ๆ (โปรดระบุ)',
  oaAssetInfoOpenAccountPurpose10: 'เช่น การซื้อขายฟอเร็กซ์ ฟิวเจอร์ส และออปชัน',
  oaAssetInfoOpenAccountPurposeTuvo1: 'สร้างพอร์ตการลงทุน',
  oaAssetInfoOpenAccountPurposeTuvo2: 'ออมเพื่อการเกษียณ',
  oaAssetInfoOpenAccountPurposeTuvo3: 'ลงทุนในสินทรัพย์หลายประเภทเพื่อกระจายพอร์ตโดยรวม',
  oaAssetInfoOpenAccountPurposeTuvo4: 'จำกัดความเสี่ยงจากการลงทุนด้วยอนุพันธ์และสินทรัพย์ประเภทอื่น',
  oaAssetInfoOpenAccountPurposeTuvo5: 'แสวงหากำไรระยะสั้นจากการเก็งกำไร',
  oaAssetInfoOpenAccountPurposeQpnz0: 'การซื้อขายหุ้น',
  oaAssetInfoOpenAccountPurposeQpnz1: 'การซื้อขายออปชัน/ฟิวเจอร์ส',
  oaAssetInfoOpenAccountPurposeQpnz2: 'การโอนหุ้น',
  oaAssetInfoOpenAccountPurposeQpnz3: 'การจองซื้อหุ้น IPO',
  oaAssetInfoOpenAccountPurposeQpnz4: 'การซื้อขายด้วยอัลกอริทึม',
  oaAssetInfoOpenAccountPurposeQpnz5: 'เพื่อรับหุ้นตามโครงการให้สิทธิซื้อหุ้นแก่พนักงาน',
  oaAssetInfoOpenAccountPurposeQpnz6: 'อื่น ๆ โปรดระบุ_____',
  oaAssetInfoOpenAccountPurposeTitle:
    'จุดประสงค์ของการเปิดบัญชีกับ Corvan Brokers คืออะไร (คลิกทุกข้อที่เกี่ยวข้อง)',

  // Sources of funds and wealth
  oaAssetInfoFundTradeItem1: 'ทุกแหล่งต่อไปนี้',
  oaAssetInfoFundTradeItem3: 'มรดก',
  oaAssetInfoFundTradeItem4: 'เงินออมและการลงทุน',
  oaAssetInfoSgSourceWealth0: 'เงินเดือน',
  oaAssetInfoSgSourceWealth1: 'เงินออม',
  oaAssetInfoSgSourceWealth2: 'ค่าเช่า',
  oaAssetInfoSgSourceWealth3: 'รายได้จากธุรกิจ',
  oaAssetInfoSgSourceWealth4: 'การลงทุน',
  oaAssetInfoSgSourceWealth5: 'มรดก',
  oaAssetInfoSgSourceWealth6: 'เงินบำนาญ',
  oaAssetInfoSgSourceWealth7: 'อื่น ๆ',
  oaAssetInfoSourceWealth: 'แหล่งเงินทุน',
  oaAssetInfoSourceWealth0: 'เงินบำนาญ/สวัสดิการเกษียณ (ภาครัฐ)',
  oaAssetInfoSourceWealth1: 'รายได้จากการจ้างงาน',
  oaAssetInfoSourceWealth2: 'เงินช่วยเหลือกรณีทุพพลภาพ/ออกจากงาน/ว่างงาน',
  oaAssetInfoSourceWealth4: 'เงินอุดหนุน/คู่สมรส',
  oaAssetInfoSourceWealth5: 'ดอกเบี้ย/เงินปันผล',
  oaAssetInfoSourceWealth6: 'มรดก/ของขวัญ',
  oaAssetInfoSourceWealth7: 'กำไรจากการซื้อขายในตลาด',
  oaAssetInfoSourceWealthDetailTips: 'โปรดป้อนรายละเอียดแหล่งที่มาของทรัพย์สิน',
  oaAssetInfoSourceWealthTips: 'โปรดเลือกแหล่งที่มาของทรัพย์สิน',

  // Agreements and consent
  oaAgree: 'ยอมรับ',
  oaAgreeBack: 'ดำเนินการต่อ',
  oaAgreementButtonText: 'ยอมรับและดำเนินการต่อ',
  oaAgreementConfirmAu1:
    'ข้าพเจ้าได้อ่านและยอมรับตามข้อตกลงทั้งหมด ข้าพเจ้าขอประกาศ ตามความรู้ที่ดีที่สุดว่า ข้อมูลที่ให้เป็นความจริงและถูกต้อง และข้าพเจ้าจะแจ้งให้ Corvan Brokers (AU) ทราบหากมีการเปลี่ยนแปลงใด ๆ',
  oaAgreementConfirmAu21: 'ข้าพเจ้ายืนยันว่าข้าพเจ้าเป็น',
  oaAgreementConfirmAu22: 'ผู้ใช้ที่ไม่ใช่มืออาชีพ',
  oaAgreementConfirmAu23:
    'ในการใช้ข้อมูลตลาด หรือหากข้าพเจ้าเป็นผู้ใช้มืออาชีพ ข้าพเจ้ายืนยันว่าจะติดต่อ Corvan Brokers (AU) ทันที',
  oaAgreementConfirmTips: 'คุณต้องยอมรับเอกสารข้างต้น',
  oaAgreementTipsCn:
    'ข้าพเจ้าอ่านและตกลงที่จะปฏิบัติตามข้อตกลง คำแถลง และการเปิดเผยข้อมูลทั้งหมดข้างต้น ข้าพเจ้าสัญญาว่าข้อมูลการเปิดบัญชีที่ข้าพเจ้าให้ไว้เป็นความจริงและถูกต้อง และข้าพเจ้าตกลงที่จะแจ้งให้ Corvan Brokers ทราบทางโทรศัพท์หรืออีเมลหากมีการเปลี่ยนแปลงใด ๆ',
  oaAgreementTipsNew:
    'ข้าพเจ้าประกาศว่าข้อมูลการเปิดบัญชีที่ข้าพเจ้าให้ไว้เป็นความจริงและถูกต้อง และตกลงที่จะแจ้งให้ Corvan Brokers ทราบทางโทรศัพท์หรืออีเมล หากมีการเปลี่ยนแปลงใด ๆ',
  oaAgreementTitle: 'ข้อตกลงทั่วไปและการเปิดเผยข้อมูล',
  oaBackContinue: 'ดำเนินการต่อ',

  // Personal data, documents and addresses
  oaAddress: 'ที่อยู่',
  oaAgeMoreThan120: 'ไม่รองรับการเปิดบัญชีสำหรับผู้ที่มีอายุเกิน 120 ปี',
  oaAgeUnder18: 'อายุต้องไม่ต่ำกว่า 18 ปี',
  oaBaseInfoClick: 'คลิกที่นี่',
  oaBaseInfoErrorTips: 'หากข้อมูลที่อ่านได้ไม่ถูกต้อง โปรดคลิกที่นี่เพื่อแก้ไข',
  oaBaseInfoPhoneTips:
    'หมายเลขโทรศัพท์มือถือใช้สำหรับรับรหัสยืนยันทาง SMS ในการทำธุรกรรมหลักทรัพย์ โปรดตรวจสอบให้แน่ใจว่าหมายเลขที่คุณป้อนเป็นหมายเลขจริงและใช้งานได้',
  oaBasicInformation: 'ข้อมูลส่วนบุคคล',
  oaBasicInformationTips:
    'ก่อนที่เราจะพาคุณเข้าสู่ตลาดโลก เราต้องตรวจสอบข้อมูลของคุณและถามคำถามบางข้อเพื่อปฏิบัติตามกฎหมายป้องกันการฟอกเงิน',
  oaBirthday: 'วันเดือนปีเกิด',
  oaChineseAddressOcrFailed:
    'อ่านที่อยู่ในบัตรประจำตัวไม่สำเร็จ โปรดอัปโหลดรูปถ่ายที่ชัดขึ้น หรือเลือกไม่ใช้ที่อยู่ในบัตรประจำตัว',
  oaCity: 'เมือง',
  oaConfirmOverseaIdLongTimeValid: 'ไม่มีวันหมดอายุ',
  oaDate: 'วันที่',
  oaDetailAddress: 'ที่อยู่โดยละเอียด',
  oaDocumentNumber: 'หมายเลขเอกสาร',
  oaDocumentNumberDriver: 'หมายเลขใบขับขี่',
  oaDocumentNumberPassport: 'หมายเลขหนังสือเดินทาง',
  oaDrivingNumber: 'หมายเลขบัตรใบขับขี่',
  oaDrivingState: 'รัฐที่ออกใบขับขี่',

  // Singapore customer account review
  oaCarCstQuaYear: 'ปีที่ได้รับคุณวุฒิ',
  oaCarInvestExp: 'ประสบการณ์การลงทุน',

  // Occupation and employer
  oaBankIndustry: 'อุตสาหกรรมธนาคาร',
  oaCompanyAddress: 'ที่อยู่บริษัท',
  oaCompanyAddressDetail: 'ที่อยู่บริษัทโดยละเอียด',
  oaCompanyAddressDetailHint: 'โปรดป้อนที่อยู่ของบริษัทคุณให้ครบถ้วน เช่น 10 Napier St',
  oaCompanyCountry: 'ประเทศ/ภูมิภาคที่ตั้งบริษัท',
  oaCompanyName: 'ชื่อเต็มของบริษัท',
  oaCompanyNameHint: 'โปรดป้อนชื่อเต็มของบริษัทคุณ เช่น Corvan Brokers',
  oaConfirmEmployerRelationship1:
    'ข้าพเจ้าและสมาชิกในครอบครัวโดยตรงของข้าพเจ้าไม่มีผู้ใดเป็นนายหน้าซื้อขายหลักทรัพย์ที่จดทะเบียน หรือเป็นพนักงานของตลาดหลักทรัพย์ บริษัทผู้เข้าร่วมตลาด NZX องค์กรกำกับดูแล บริษัทนายหน้าซื้อขายหลักทรัพย์หรือฟิวเจอร์ส หรือของบริษัทในเครือหรือผู้มีส่วนได้เสียขององค์กรเหล่านี้',
  oaConfirmEmployerRelationship2:
    'ข้าพเจ้าไม่ได้เป็นกรรมการของบริษัทจดทะเบียน และไม่ได้เป็นผู้ถือหุ้นหรือผู้มีอำนาจตัดสินใจที่ถือหุ้นของบริษัทจดทะเบียนตั้งแต่ 10% ขึ้นไป',
  oaConfirmEmployerRelationship3:
    'ข้าพเจ้าและสมาชิกในครอบครัวโดยตรงของข้าพเจ้าไม่มีผู้ใดเป็นลูกจ้างของบริษัท NZX และไม่มีผู้ใดถือเป็นบุคคลที่กำหนด (Prescribed Person)',
  oaConfirmEmployerSgRelationship1:
    'เจ้าของบัญชีและสมาชิกในครอบครัวโดยตรงไม่มีผู้ใดจดทะเบียนเป็นนายหน้าซื้อขายหลักทรัพย์ หรือเป็นพนักงาน กรรมการ หรือเจ้าของบริษัทนายหน้าซื้อขายหลักทรัพย์หรือสินค้าโภคภัณฑ์ ธนาคาร เฮดจ์ฟันด์ บริษัทบริการทางการเงินอื่น หรือบริษัทจดทะเบียน',
  oaConfirmEmployerSgRelationship2:
    'เจ้าของบัญชีและสมาชิกในครอบครัวโดยตรงไม่มีผู้ใดเป็นกรรมการที่ควบคุมหุ้นของบริษัทจดทะเบียนมากกว่า 5% หรือเป็นเจ้าหน้าที่บริหารของบริษัท',
  oaConfirmEmployerSgRelationship3:
    'เจ้าของบัญชีไม่เคยถูกนายหน้าซื้อขายหลักทรัพย์ ตลาดหลักทรัพย์ หรือหน่วยงานกำกับดูแลทางการเงินใด ๆ สอบสวนหรือดำเนินคดี',
  oaConfirmEmployerSgRelationship4:
    'เจ้าของบัญชีและสมาชิกในครอบครัวโดยตรงไม่มีผู้ใดเป็น มีแผนที่จะเป็น หรือเคยเป็นบุคคลที่มีสถานภาพทางการเมือง (PEP)',
  oaConfirmEmployerSgRelationship5:
    'เจ้าของบัญชีและสมาชิกในครอบครัวโดยตรงไม่มีผู้ใดเกี่ยวข้องกับ ประกอบธุรกิจ เป็นลูกจ้าง หรือเป็นนายจ้างในกิจการต่อไปนี้: ผู้รับแลกเปลี่ยนเงินตรา ตัวแทนโอนเงิน โรงรับจำนำ ผู้ให้บริการเก็บมูลค่าเงินทางอินเทอร์เน็ต (stored value facility)',

  // Account type
  oaCanOnlyChooseAccount: 'ขออภัย คุณเลือกได้เฉพาะ',
  oaCashAccount: 'บัญชีเงินสด',
  oaCashCanNot: 'บัญชีเงินสดไม่รองรับการซื้อขาย %s และ %s',

  // Proof of address
  oaCredProofAddressNoSameTips: 'หากคุณปิดตัวเลือกนี้ คุณไม่ต้องอัปโหลดหลักฐานแสดงที่อยู่',
  oaCredProofTips: 'หลักฐานแสดงที่อยู่ที่ออกภายใน 6 เดือน ซึ่งมีชื่อเต็มและที่อยู่ (ยกเว้นทะเบียนบ้าน)',
  oaCredProofType: 'ประเภทหลักฐานแสดงที่อยู่',
  oaCredProofType0: 'ทะเบียนบ้าน (หน้าแรกและหน้าที่มีชื่อของคุณ)',
  oaCredProofType1: 'ใบแจ้งหนี้ค่าน้ำ ค่าไฟฟ้า และค่าแก๊สฉบับจริง',
  oaCredProofType2: 'รายการเดินบัญชีธนาคาร',
  oaCredProofType3: 'เอกสารอื่น ๆ',

  // CRS self-certification
  oaCrsAgree1:
    'ข้าพเจ้าขอยืนยันว่าข้อมูลในใบรับรองนี้เป็นความจริงและถูกต้องทุกประการ ข้าพเจ้าจะแจ้งให้ Corvan ทราบทันทีหากข้อมูลนี้มีการเปลี่ยนแปลงใด ๆ รวมถึงการเปลี่ยนแปลงของสถานการณ์ที่ส่งผลต่อสถานะถิ่นที่อยู่ทางภาษีของบุคคลที่ระบุในใบรับรองนี้ และจะส่งข้อมูลเพิ่มเติมหรือการรับรองตนเองที่ปรับปรุงอย่างเหมาะสมให้ Corvan โดยเร็ว\n\n',
  oaCrsAgree2: `ข้าพเจ้ายังอนุญาตให้ Corvan จัดการข้อมูลส่วนบุคคลในใบรับรองนี้ตามข้อกำหนดและเงื่อนไขทั่วไปของ Corvan (เสมือนว่าข้าพเจ้าเป็นเจ้าของบัญชีหรือลูกค้าของ Corvan) ซึ่งดูได้ทางออนไลน์ที่ ${contacts.termsSite}\nข้าพเจ้าได้อ่านและเข้าใจข้อกำหนดและเงื่อนไขเหล่านั้นแล้ว และโดยเฉพาะอย่างยิ่ง ข้าพเจ้ารับทราบว่า:\n\n`,
  oaCrsAgree3:
    '1. Corvan สามารถรวบรวมข้อมูลส่วนบุคคลเกี่ยวกับข้าพเจ้าเพื่อวัตถุประสงค์ที่อธิบายไว้ในข้อกำหนดและเงื่อนไขเหล่านั้น จากบุคคลใดก็ตามที่สามารถให้ข้อมูลนั้นแก่ Corvan\n\n',
  oaCrsAgree4:
    '2. เมื่อ Corvan และ/หรือซัพพลายเออร์ที่เป็นบุคคลที่สามรวบรวมข้อมูลส่วนบุคคลเกี่ยวกับข้าพเจ้า ข้าพเจ้าอนุญาตให้เปิดเผยข้อมูลนั้นระหว่าง Corvan กับซัพพลายเออร์เหล่านั้น เพื่อช่วยให้ Corvan จัดหาและบริหารบริการของ Corvan\n\n',
  oaCrsAgree5:
    '3. ข้อมูลในใบรับรองนี้และข้อมูลเกี่ยวกับบัญชีที่ข้าพเจ้ามีอยู่ อาจถูกรายงานต่อกรมสรรพากรของนิวซีแลนด์ (“IRD”) ซึ่งอาจแลกเปลี่ยนข้อมูลนั้นกับหน่วยงานภาษีของประเทศหรือเขตอำนาจที่ข้าพเจ้าอาจเป็นผู้มีถิ่นที่อยู่ทางภาษี ตามข้อตกลงแลกเปลี่ยนข้อมูลบัญชีทางการเงิน\n\n',
  oaCrsAgree6:
    'ข้าพเจ้าขอรับรองว่าข้าพเจ้าเป็นเจ้าของบัญชีแต่เพียงผู้เดียว หรือได้รับมอบอำนาจให้ลงนามแทนเจ้าของบัญชี ของบัญชีทั้งหมดที่เกี่ยวข้องกับใบรับรองนี้\n\n',
  oaCrsAgree7:
    'เมื่อข้าพเจ้าป้อนลายเซ็นและส่งทางอินเทอร์เน็ต ข้าพเจ้ายืนยันว่าข้อมูลในแบบฟอร์มนี้ถูกต้อง และลายเซ็นดิจิทัลของข้าพเจ้ามีผลเทียบเท่ากับลายเซ็นที่เขียนด้วยมือ ข้าพเจ้าตกลงที่จะผูกพันตามแบบฟอร์มนี้ และตกลงให้ใช้บันทึกอิเล็กทรอนิกส์เป็นหลักฐานแสดงความตกลงของข้าพเจ้า\n\n',
  oaCrsForm: 'แบบฟอร์มการรับรองตนเอง CRS',
  oaCrsRule1:
    'Corvan จำเป็นต้องระบุว่าคุณในฐานะบุคคลธรรมดาหรือดำเนินการในฐานะผู้ซื้อขายรายเดียว (เจ้าของกิจการคนเดียว) เป็นผู้มีถิ่นที่อยู่ทางภาษีของประเทศอื่นใดนอกเหนือจากนิวซีแลนด์ (“NZ”) หรือไม่ ตามมาตรฐานการแลกเปลี่ยนข้อมูลบัญชีทางการเงิน (“CRS”) ของ OECD ซึ่งนำมาใช้เป็นกฎหมายของนิวซีแลนด์แล้ว แต่ละประเทศมีกฎของตนเองในการกำหนดถิ่นที่อยู่ทางภาษี หากต้องการข้อมูลเพิ่มเติมเกี่ยวกับถิ่นที่อยู่ทางภาษี โปรดปรึกษาที่ปรึกษาภาษีของคุณ หรืออ่านข้อมูลที่:\n',
  oaCrsRule2:
    '\nหากคุณเป็นผู้มีถิ่นที่อยู่ภาษีในประเทศอื่นใด Corvan อาจมีหน้าที่ตามกฎหมายที่ต้องรายงานข้อมูลของคุณและบัญชีที่คุณมีกับ Corvan ต่อกรมสรรพากร (“IRD”) ของนิวซีแลนด์ ซึ่งอาจแบ่งปันข้อมูลดังกล่าวกับหน่วยงานภาษีของประเทศที่เกี่ยวข้อง\n',
  oaCrsRule3: 'หากข้อมูลต่อไปนี้เปลี่ยนแปลง โปรดแจ้งให้เราทราบโดยเร็วและส่งเอกสารรับรองที่เกี่ยวข้อง:',
  oaCrsSgpDeclarationSign:
    'การประกาศและลายเซ็น\n\n1. ข้าพเจ้าเข้าใจและตกลงว่า ข้อมูลในแบบฟอร์มนี้อยู่ภายใต้ข้อกำหนดและเงื่อนไขระหว่างเจ้าของบัญชีกับ QVSPL ซึ่งกำหนดว่า QVSPL จะใช้และแบ่งปันข้อมูลนี้ได้อย่างไรเพื่อปฏิบัติตามกฎหมายและกฎระเบียบที่ใช้บังคับ\n\n2. ข้าพเจ้ายินยอมให้ QVSPL รวบรวม ใช้ และเปิดเผยข้อมูลในแบบฟอร์มนี้ รวมถึงการเปิดเผยต่อหน่วยงานของรัฐในสิงคโปร์หรือที่อื่น\n\n3. ข้าพเจ้าขอประกาศว่าข้อมูลในแบบฟอร์มนี้เป็นความจริง ถูกต้อง และครบถ้วน ข้าพเจ้าจะแจ้งให้ QVSPL ทราบถึงการเปลี่ยนแปลงใด ๆ ภายใน 30 วัน และยื่นเอกสารประกอบหากจำเป็น\n\n4. หากข้าพเจ้าลงนามในฐานะบิดามารดา ผู้ปกครอง ทรัสตี หรือผู้แทนที่ได้รับมอบอำนาจของเจ้าของบัญชี ข้าพเจ้ารับประกันว่าข้าพเจ้ามีสิทธิลงนามในแบบฟอร์มนี้แทนเจ้าของบัญชี และเจ้าของบัญชีได้ยินยอมให้ QVSPL ประมวลผลข้อมูลส่วนบุคคลของเจ้าของบัญชีแล้ว\n\n',
  oaCrsSgpId: 'หมายเลข NRIC/หนังสือเดินทาง',
  oaCrsSgpNote:
    'โปรดทราบ:\n1. โปรดป้อนแบบฟอร์มนี้หากคุณเป็นเจ้าของบัญชีแบบบุคคลธรรมดา ผู้ประกอบการรายเดียว หรือเจ้าของกิจการคนเดียว สำหรับบัญชีร่วม เจ้าของบัญชีแต่ละคนต้องกรอกแบบฟอร์มแยกกัน\n2. หากคุณลงนามแทนผู้อื่น โปรดระบุฐานะที่คุณลงนามและหมายเลข NRIC หรือหนังสือเดินทางของคุณ หากคุณลงนามตามหนังสือมอบอำนาจ โปรดแนบสำเนาหนังสือมอบอำนาจที่มีการรับรองแล้ว\n3. หากถิ่นที่อยู่ทางภาษีของคุณมีการเปลี่ยนแปลงใด ๆ โปรดแจ้ง Corvan Brokers (Singapore) Pte Ltd (“QVSPL”) ด้วยแบบฟอร์มฉบับปรับปรุงภายใน 30 วัน\n4. QVSPL ไม่ให้คำปรึกษาด้านภาษี หากคุณมีคำถาม โปรดปรึกษาที่ปรึกษาภาษีมืออาชีพ หรือดูเว็บไซต์ของ OECD และ IRAS\n\n',
  oaCrsSgpPlaceBirth: 'สถานที่เกิด',
  oaCrsSgpPostalCode: 'รหัสไปรษณีย์',

  // Completion and flow
  oaClickBack: 'ย้อนกลับ',
  oaClickReadyFund: 'เตรียมฝากเงิน',
  oaCompleteTips:
    'ส่งใบสมัครเปิดบัญชีของคุณสำเร็จแล้ว โดยทั่วไปจะได้รับอนุมัติภายใน 3 ชั่วโมง เราจะติดต่อคุณหากต้องการข้อมูลหรือเอกสารเพิ่มเติม',
  oaDatePickerDone: 'เสร็จสิ้น',

  // Employment status
  oaEmpStatusHk0: 'มีงานทำ (ลูกจ้างเต็มเวลา)',
  oaEmpStatusHk1: 'ประกอบอาชีพอิสระ (มีบริษัท)',
  oaEmpStatusHk2: 'ประกอบอาชีพอิสระ (ไม่มีบริษัท)',
  oaEmpStatusHk3: 'นักเรียน/นักศึกษา',
  oaEmpStatusHk4: 'เกษียณอายุ',
  oaEmpStatusHk5: 'แม่บ้าน (พ่อบ้าน)',
  oaEmpStatusHk6: 'ว่างงาน',
  oaEmpStatusLx0: 'มีงานทำ (ลูกจ้าง)',
  oaEmpStatusLx1: 'ประกอบอาชีพอิสระ',
  oaEmpStatusLx2: 'ว่างงาน',
  oaEmpStatusSgp2: 'นักเรียน/นักศึกษา/ผู้ฝึกงาน',
  oaEmpStatusSgp4: 'แม่บ้าน',
  oaEmpStatusSgp5: 'ซื้อขายหลักทรัพย์ที่บ้าน',
  oaEmpStatusSgp6: 'ประกอบอาชีพอิสระ (ไม่มีบริษัท)',
  oaEmpStatusQvnz1: 'ผู้ประกอบการ',

  // Employer and employment
  oaEmployerCompanyCode: 'สัญลักษณ์หุ้นของบริษัท',
  oaEmployerCompanyName: 'ชื่อบริษัทที่เกี่ยวข้องและความสัมพันธ์กับเจ้าของบัญชี',
  oaEmployerConfirm: 'การเปิดบัญชีหลักทรัพย์ต้องได้รับการยืนยันจากนายจ้าง ซึ่งจะมีการยืนยันทางอีเมลในภายหลัง',
  oaEmploymentBusiness: 'อุตสาหกรรม',
  oaEmploymentCareer: 'อาชีพ',
  oaEmploymentStatus: 'สถานะการจ้างงาน',
  oaHasNo: 'ไม่มี',

  // Experience
  oaExpKnowledgeLevel: 'ความรู้',
  oaExpKnowledgeLevel0: 'ความรู้น้อย',
  oaExpKnowledgeLevel2: 'ความรู้มาก',
  oaExpTradeKnowledgeTooLow: 'การเปิด %s ต้องมีประสบการณ์การลงทุนที่ดีหรือเชี่ยวชาญ',
  oaExpTradeKnowledgeTooLowTuvo: 'คุณต้องมีความรู้อย่างน้อยในระดับดีจึงจะเปิดฟังก์ชันการซื้อขายนี้ได้',
  oaExpTradeTimes: 'ซื้อขายต่อปี',
  oaExpTradeTimes0: 'น้อยกว่า 100 ครั้ง',
  oaExpTradeTimes1: 'มากกว่า 100 ครั้ง',
  oaExpTradeTimes2: '0-5',
  oaExpTradeTimes3: '6-15',
  oaExpTradeTimes4: '16-50',
  oaExpTradeTimes5: '50-100',
  oaExpTradeTimes6: 'มากกว่า 100',
  oaExpTradeTimes7: 'น้อยกว่า 30 ครั้ง',
  oaExpTradeTimes8: 'มากกว่า 30 ครั้ง',
  oaExpTradeTimesTooLow: 'การเปิดสิทธิ์การซื้อขาย %s ต้องมีธุรกรรมมากกว่า 100 ครั้งต่อปี',
  oaExpTradeTimesTooLowSgp: 'ต้องมีจำนวนครั้งที่ซื้อขายรวมมากกว่า 6 ครั้งจึงจะเปิดสิทธิ์การซื้อขาย %s ได้',
  oaExpTradeYears: 'จำนวนปีที่ซื้อขาย',
  oaExpTradeYears0: '0 ปี',
  oaExpTradeYears1: '1 ปี',
  oaExpTradeYears2: '2 ปี',
  oaExpTradeYears3: '3 ปี',
  oaExpTradeYears4: '4 ปี',
  oaExpTradeYears5: '5 ปี',
  oaExpTradeYears6: '6-10 ปี',
  oaExpTradeYears7: 'มากกว่า 10 ปี',
  oaExpTradeYears8: '0-1 ปี',
  oaExpTradeYears9: '2-4 ปี',
  oaExpTradeYears10: '5 ปีขึ้นไป',
  oaExpTradeYearsTooHigh: 'จำนวนปีที่ซื้อขายไม่สอดคล้องกับอายุของคุณ',
  oaExpTradeYearsTooLow:
    'เพื่อเปิดการเข้าถึงการซื้อขาย %s อย่างน้อย %s ปีของประสบการณ์การซื้อขายที่เกี่ยวข้องมีความจำเป็น',
  oaExpTradeYearsTooLowTuvo: 'คุณต้องมีประสบการณ์การซื้อขายอย่างน้อย 2 ปีจึงจะเปิดฟังก์ชันการซื้อขายนี้ได้',
  oaFutures: 'ฟิวเจอร์ส',

  // Family, names and gender
  oaFamilyMember: 'จำนวนผู้อยู่ในอุปการะ',
  oaFamilyMember0: '0',
  oaFamilyMember1: '1',
  oaFamilyMember2: '2',
  oaFamilyMember3: '3',
  oaFamilyMember4: '4',
  oaFamilyMember5: '5',
  oaFirstName: 'ชื่อ',
  oaGivenName: 'นามสกุล',
  oaGender: 'เพศ',
  oaGender0: 'ชาย',
  oaGender1: 'หญิง',

  // Hong Kong basic information and completion
  oaDateOfBirthDayFirst: 'วันเดือนปีเกิด (วว/ดด/ปปปป ค.ศ.)',
  oaHkBasicInfoDateOfBirth: 'วันเดือนปีเกิด',
  oaHkBasicInfoGivenName: 'ชื่อ (พินอิน/ภาษาอังกฤษตามบัตรประจำตัว)',
  oaHkBasicInfoSurname: 'นามสกุล (พินอิน/ภาษาอังกฤษตามบัตรประจำตัว)',

  // Frame and forms
  oaGetVerifyCode: 'ขอรหัส',
  oaForm: 'แบบฟอร์ม\n',

  // Income sources
  oaIncomeSource: 'แหล่งที่มาของรายได้',
  oaIncomeSourceAdd: 'เพิ่มแหล่งที่มาของรายได้',
  oaIncomeSourceDelete: 'ลบ',
  oaIncomeSourceDescription: 'โปรดป้อนรายละเอียด',
  oaIncomeSourceNotSame: 'แหล่งที่มาของรายได้ต้องไม่ซ้ำกัน',
  oaIncomeSourcePercent100: 'สัดส่วนของแหล่งที่มาของรายได้ทั้งหมดต้องรวมกันเป็น 100%',
  oaIncomeSourceProportion: 'สัดส่วนของรายได้',

  // Investment
  oaInvestExp2: 'ดีเยี่ยม',
  oaInvestExpQpnz: 'เลือกผลิตภัณฑ์ที่คุณต้องการซื้อขายพร้อมประสบการณ์การซื้อขายของคุณ',
  oaInvestInfo: 'ข้อมูลการลงทุน',
  oaInvestInfoTipsCn:
    'จุดประสงค์ของการรวบรวมข้อมูลการลงทุนคือเพื่อทำความเข้าใจประสบการณ์การลงทุนของคุณและประเภทของผลิตภัณฑ์หรือบริการทางการเงินที่คุณตั้งใจจะลงทุน และเพื่อปฏิบัติหน้าที่ด้านการพิจารณาความเหมาะสมของ Corvan Brokers โปรดตัดสินใจลงทุนด้วยตนเองหลังจากเข้าใจความเสี่ยงของผลิตภัณฑ์หรือบริการที่เกี่ยวข้องแล้ว',
  oaInvestObj0: 'การเก็งกำไร + กำไรจากการซื้อขาย',
  oaInvestObj1: 'การเพิ่มมูลค่าเงินทุน',
  oaInvestObj2: 'รายได้ + การรักษาเงินต้น',
  oaInvestTargetError: 'บัญชีมาร์จินเลือกได้เฉพาะการเก็งกำไรและกำไรจากการซื้อขาย',
  oaKnowledgeLv0: 'จำกัด',
  oaKnowledgeLv1: 'ดี',
  oaLiquidNetWorth3: '$100,001 ~ $500,000',
  oaLiquidNetWorth4: 'มากกว่า $500,000',
  oaNetWorth1: 'ต่ำกว่า $25,000',
  oaNetWorth2: '$25,001 ~ $100,000',
  oaMarginAccount: 'บัญชีมาร์จิน',
  oaOptions: 'ออปชัน',
  oaOpenEnhanceTips:
    'Stock Yield Enhancement Program (SYEP) คือโครงการที่ Corvan Brokers ในฐานะคู่สัญญาของลูกค้า นำหุ้นที่ลูกค้าถือครองในบัญชีออกให้ยืมแก่ผู้ลงทุนที่ต้องการขายชอร์ตและยินดีจ่ายดอกเบี้ยการยืมหลักทรัพย์ แล้ว Corvan Brokers จ่ายส่วนหนึ่งของดอกเบี้ยนั้นให้ลูกค้าเป็นรายได้',

  // Personal data and address
  oaIdNumber: 'หมายเลขเอกสารประจำตัว',
  oaNoIdTypes:
    'ไม่รับเอกสารประจำตัวของประเทศ/ภูมิภาคนี้ โปรดเลือกประเทศ/ภูมิภาคที่ออกเอกสารแห่งอื่น หรือติดต่อฝ่ายบริการลูกค้า',
  oaIdTypes: 'ประเภทเอกสาร',
  oaIdValidDate: 'วันหมดอายุ',
  oaIdVersion: 'หมายเลขเวอร์ชันของเอกสาร',
  oaIssueCountry: 'สถานที่ออกเอกสาร',
  oaLiveAddress: 'ที่อยู่อาศัย',
  oaMaritalStatus: 'สถานภาพสมรส',
  oaMaritalStatus0: 'โสด',
  oaMaritalStatus1: 'สมรส',
  oaMaritalStatus2: 'หย่า',
  oaMaritalStatus3: 'ม่าย (คู่สมรสเสียชีวิต)',
  oaMiddleNameIfApplicable: 'ชื่อกลาง (หากมี)',
  oaMyInfoAddressNullTips:
    'ไม่สามารถดึงข้อมูลที่อยู่อาศัยได้ โปรดป้อนที่อยู่อาศัยและอัปโหลดหลักฐานแสดงที่อยู่ในขั้นตอนสุดท้าย',
  oaMyInfoCountryWrong: 'ข้อมูลประเทศไม่ตรงกัน โปรดย้อนกลับไปป้อนใหม่',
  oaName: 'ชื่อ-นามสกุล',
  oaNameType1: 'ชื่อเต็ม',
  oaNameType2: 'ชื่อ/นามสกุล',
  oaNeedUploadAddressProofLater: 'ต้องอัปโหลดเอกสารหลักฐานแสดงที่อยู่ในขั้นตอนต่อ ๆ ไป',
  oaInputPostcodeErrorTips: 'โปรดป้อนรหัสไปรษณีย์ที่ถูกต้อง',
  oaIncorrectEmailTips: 'รูปแบบที่อยู่อีเมลไม่ถูกต้อง',
  oaUnitNo: 'เลขที่ห้อง',
  oaUsPhoneReason: 'โปรดป้อนเหตุผลที่คุณใช้หมายเลขโทรศัพท์มือถือ +1',
  oaUsPhoneReasonTips: 'โปรดป้อนเหตุผลที่คุณใช้หมายเลขโทรศัพท์มือถือ +1',
  oaUserBaseInfo: 'ข้อมูลพื้นฐาน',
  oaUserChineseCheckNameTips: 'นามสกุลและชื่อภาษาอังกฤษต้องตรงกับชื่อเต็มของคุณ',
  oaUserChineseFirstName: 'นามสกุล (ภาษาอังกฤษ)',
  oaUserChineseHomeAddress: 'ที่อยู่อาศัย (มณฑล/เมือง/เขต)',
  oaUserChineseHomeAddressDetail: 'ที่อยู่โดยละเอียด',
  oaUserChineseHomeAddressSameId: 'ที่อยู่ไม่ตรงกับที่อยู่ในบัตรประจำตัว',
  oaUserChineseIdCard: 'หมายเลขบัตรประจำตัว',
  oaUserChineseName: 'ชื่อเต็ม (ภาษาจีน)',
  oaUserChineseSecondName: 'ชื่อ (ภาษาอังกฤษ)',
  oaUserEmail: 'อีเมล',
  oaUserGenderFemale: 'หญิง',
  oaUserGenderMale: 'ชาย',
  oaUserPhone: 'หมายเลขโทรศัพท์',

  // Occupation notes
  oaJobInfo: 'ข้อมูลงาน',
  oaOccupationTips:
    'ข้อมูลนี้ใช้เพื่อยืนยันว่าเราไม่ได้ดูแลบัญชีของพนักงานของผู้เข้าร่วมตลาดรายอื่น และขอเพื่อการป้องกันการฟอกเงิน (AML) ด้วย',
  oaOccupationTipsCn:
    'จุดประสงค์ในการรวบรวมข้อมูลงาน คือเพื่อตัดสินว่าบัญชีประเภทใดที่คุณสามารถเปิดได้ และเพื่อปฏิบัติตามภาระหน้าที่ในการตรวจสอบสถานะลูกค้าของ Corvan Brokers',
  oaOtherBusiness: 'ประเภทอุตสาหกรรม',
  oaOtherCareer: 'ประเภทอาชีพ',
  oaNonProfessionalForm: 'แบบสอบถามรับรองตนเองของผู้ใช้ที่ไม่ใช่มืออาชีพ',

  // Document recognition
  oaHkUploadFile: 'อัปโหลดไฟล์',
  oaOcrButtonShoot: 'ถ่ายภาพ',
  oaOcrButtonUpload: 'อัปโหลด',
  oaOcrNoAccess: 'เปิดกล้อง รูปภาพ หรือไฟล์ไม่สำเร็จ โปรดตรวจสอบสิทธิ์ของแอป',
  oaOcrToast: 'ไม่สามารถอ่านหมายเลขบัตรประจำตัวได้ โปรดอัปโหลดรูปถ่ายบัตรประจำตัวที่ถูกต้อง',
  oaOcrToast1: 'โปรดวางบัตรประจำตัวให้ตรงกรอบ ให้เห็นครบทั้งสี่มุม และให้ภาพชัดเจนไม่มีแสงสะท้อน',

  // Tax and declarations
  oaNoTaxReason0: 'ประเทศนี้ไม่ได้ออกเลขประจำตัวผู้เสียภาษี (TIN) ให้ข้าพเจ้า',
  oaNoTaxReason1: 'กฎหมายภายในของประเทศนี้ไม่ได้กำหนดให้เก็บเลขประจำตัวผู้เสียภาษี (TIN)',
  oaNoTaxReason2: 'เหตุผลอื่น ๆ (ต้องอธิบาย)',
  oaNoTaxReason2Description: 'คำอธิบาย',
  oaNoTaxReasonTuvo: 'ประเทศนี้ไม่ได้กำหนดให้ต้องมีเลขประจำตัวผู้เสียภาษีหรือหมายเลขที่เทียบเท่า',
  oaNotLegallyRequired: 'กฎหมายไม่ได้กำหนดให้ต้องมี',
  oaNoNeedToFill: 'ไม่เกี่ยวข้อง (ไม่ต้องป้อน)',
  oaOecdRules: 'กฎของ OECD',
  oaNo: 'ไม่ใช่',
  oaNotAgree: 'ไม่ยอมรับ',
  oaNoneProUser: 'ผู้ใช้ที่ไม่ใช่มืออาชีพ',
  oaNoneProUserDef: 'คำนิยามของผู้ใช้ที่ไม่ใช่มืออาชีพ',
  oaNoneProQuestionnaire: 'แบบฟอร์มการรับรองตนเองของผู้ใช้ที่ไม่ใช่มืออาชีพ',
  oaNoneProQuestionnaireAgree1:
    'หากคุณไม่เข้าเกณฑ์ข้างต้นแม้แต่ข้อเดียว และใช้ข้อมูลตลาดเพื่อการลงทุนส่วนตัวที่ไม่ใช่ธุรกิจ คุณเป็นผู้ใช้ที่ไม่ใช่มืออาชีพ',
  oaNoneProQuestionnaireAgree2:
    'จากข้อมูลข้างต้น ข้าพเจ้ายืนยันว่าได้ตอบคำถามก่อนหน้านี้ทั้งหมดอย่างครบถ้วน และข้าพเจ้าเป็น',
  oaNoneProQuestionnaireAgree3:
    'ข้าพเจ้ายืนยันว่าข้อมูลข้างต้นและข้อมูลอื่น ๆ ทั้งหมดที่ข้าพเจ้าให้ไว้เป็นความจริงและถูกต้อง และข้าพเจ้าจะแจ้งให้ Corvan Brokers ทราบเป็นลายลักษณ์อักษรหากข้อมูลมีการเปลี่ยนแปลงที่สำคัญ ข้าพเจ้าอนุญาตให้ Corvan Brokers ตรวจสอบความถูกต้องของข้อมูลนี้ตามที่เห็นว่าจำเป็น',
  oaNoneProQuestionnaireQuestion1:
    '1. ปัจจุบันคุณจดทะเบียนหรือมีคุณสมบัติเป็นผู้ซื้อขายหลักทรัพย์หรือฟิวเจอร์สมืออาชีพกับหน่วยงานหลักทรัพย์ ตลาดสัญญาสินค้าโภคภัณฑ์หรือฟิวเจอร์ส ตลาดหลักทรัพย์ระดับประเทศหรือระดับรัฐ หน่วยงานกำกับดูแล สมาคมวิชาชีพ หรือองค์กรวิชาชีพที่ได้รับการยอมรับแห่งใดหรือไม่',
  oaNoneProQuestionnaireQuestion2:
    '2. ปัจจุบันคุณทำหน้าที่เป็นที่ปรึกษาการลงทุนไม่ว่าในฐานะใด หรือทำงานเป็นผู้จัดการสินทรัพย์ประเภทหลักทรัพย์ สินค้าโภคภัณฑ์ หรือฟิวเจอร์สหรือไม่',
  oaNoneProQuestionnaireQuestion3:
    '3. ปัจจุบันคุณเป็นลูกจ้างของธนาคาร บริษัทการลงทุน หรือบริษัทในเครือของทั้งสองประเภทนี้ เพื่อทำหน้าที่ที่เกี่ยวข้องกับการลงทุนหรือการซื้อขายหลักทรัพย์หรือฟิวเจอร์สสินค้าโภคภัณฑ์หรือไม่',
  oaNoneProQuestionnaireQuestion4:
    '4. ปัจจุบันคุณใช้ข้อมูลตลาดในนามของห้างร้าน บริษัท ห้างหุ้นส่วน ทรัสต์ หรือสมาคม หรือเพื่อกิจกรรมทางการค้าหรือธุรกิจอื่นใด แทนที่จะใช้เพื่อการลงทุนส่วนตัวของคุณเองหรือไม่',
  oaNoneProQuestionnaireQuestion5: '5. คุณซื้อขายด้วยเงินทุนของบุคคลอื่นหรือบริษัทอื่นหรือไม่',
  oaNoneProQuestionnaireQuestion6:
    '6. คุณได้ทำข้อตกลงใด ๆ ที่เกี่ยวข้องกับการแบ่งผลกำไรหรือการรับค่าตอบแทนจากการซื้อขายหรือไม่',
  oaNoneProQuestionnaireQuestion7:
    '7. คุณแจกจ่าย แจกจ่ายต่อ เผยแพร่ จัดหา หรือทำให้บุคคลที่สามเข้าถึงข้อมูลตลาดใด ๆ ไม่ว่าด้วยวิธีใดหรือไม่',
  oaNoneProQuestionnaireSubtitle:
    'ตลาดหลักทรัพย์หลายแห่งใช้โครงสร้างราคาข้อมูลตลาดแบบสองระดับ โดยขึ้นอยู่กับว่าผู้สมัครรับข้อมูลถูกจัดประเภทเป็น “ไม่ใช่มืออาชีพ” หรือ “มืออาชีพ” การจัดประเภทนี้เป็นตัวกำหนดหลักของค่าธรรมเนียมข้อมูลตลาดที่คุณต้องจ่าย นอกจากนี้ ต้องรายงานลูกค้ามืออาชีพต่อตลาดหลักทรัพย์ พร้อมรายละเอียดซึ่งรวมถึงชื่อบัญชีและที่ตั้ง',
  oaNoneProQuestionnaireSubtitle1:
    'ผู้สมัครรับข้อมูลที่ไม่ใช่มืออาชีพคือบุคคลธรรมดาที่ใช้ข้อมูลตลาดเพื่อจัดการการลงทุนส่วนตัวหรือของครอบครัวเท่านั้น และเป็นไปตามเงื่อนไขต่อไปนี้ทุกข้อ:\n',
  oaNoneProQuestionnaireSubtitle2:
    'ผู้สมัครรับข้อมูลไม่ได้จดทะเบียนและไม่มีคุณสมบัติเป็นผู้ซื้อขายหลักทรัพย์หรือฟิวเจอร์สมืออาชีพกับตลาดหลักทรัพย์ระดับประเทศ ระดับรัฐ หรือระหว่างประเทศ องค์กรกำกับดูแลตนเอง หรือหน่วยงานกำกับดูแลทางการเงินแห่งใด\n',
  oaNoneProQuestionnaireSubtitle3:
    'ปัจจุบันผู้สมัครรับข้อมูลไม่ได้ทำหน้าที่เป็นที่ปรึกษาการลงทุนไม่ว่าในฐานะใด ผู้สมัครรับข้อมูลไม่ได้ใช้ข้อมูลเพื่อวัตถุประสงค์ทางการค้า/ธุรกิจใด ๆ\n',
  oaNoneProQuestionnaireSubtitle4:
    'ผู้สมัครรับข้อมูลไม่แจกจ่าย เผยแพร่ซ้ำ หรือให้ข้อมูลใด ๆ จากบริการนี้แก่บุคคลอื่น ไม่ว่าด้วยวิธีใด\n\n',
  oaNoneProQuestionnaireSubtitle5:
    'ข้อตกลงผู้สมัครรับข้อมูลตลาดกำหนดให้คุณปฏิบัติตามข้อกำหนดและเงื่อนไขในที่นี้ และแจ้งสถานะผู้สมัครรับข้อมูลของคุณ (ไม่ใช่มืออาชีพหรือมืออาชีพ) Corvan จะตัดสินสถานะของคุณตามดุลยพินิจของตนแต่เพียงผู้เดียวโดยเด็ดขาด เพื่อให้ข้อมูลตลาดแก่คุณและเรียกเก็บค่าธรรมเนียมตามสถานะนั้น โปรดตอบคำถามต่อไปนี้แต่ละข้ออย่างรอบคอบ',

  // Frame
  oaIbNotAllowUsTips:
    'บัญชี Global ใช้หมายเลขโทรศัพท์ที่มีรหัสประเทศ “1” ไม่ได้ โปรดเปลี่ยนหมายเลขโทรศัพท์มือถือ หรือย้อนกลับไปเลือกประเภทบัญชีใหม่',

  // Residential address and consent
  oaAddressIsInParts: 'หากต้องการแก้ไขที่อยู่ โปรดใช้ช่องต่าง ๆ ด้านล่างที่อยู่นั้น',
  oaOverseaAddressCheckboxHint: 'โปรดทำเครื่องหมายในช่องด้านล่าง',
  oaOverseaAddressCheckboxTextLink: 'นโยบายความเป็นส่วนตัวของ Corvan Brokers',
  oaOverseaAddressCheckboxTextPrefix: 'ข้าพเจ้ายินยอมให้รวบรวม ใช้ และเปิดเผยข้อมูลส่วนบุคคลของข้าพเจ้าตาม',
  oaOverseaAddressCheckboxTextSuffix:
    'รวมถึงการเปิดเผยต่อหน่วยงานรายงานข้อมูลเครดิต ผู้ออกเอกสาร และผู้เก็บรักษาบันทึกทางการ ผ่านระบบที่มีความปลอดภัยของบุคคลที่สาม เพื่อตรวจสอบตัวตนของข้าพเจ้าตามที่กฎหมาย AML/CFT กำหนด',
  oaOverseaAddressNeedToUpload: 'ต้องอัปโหลดเอกสารเพิ่มเติม',
  oaOverseaAddressNeedToUploadAfter: 'ต้องอัปโหลดหลักฐานแสดงที่อยู่ในขั้นตอนต่อ ๆ ไป',
  oaOverseaAddressSameAsIdCard: 'ที่อยู่เหมือนกับในบัตรประจำตัว',
  oaPermanentAddress: 'ที่อยู่ถาวร',
  oaPostAddress: 'ที่อยู่ทางไปรษณีย์ (หากต่างจากข้างต้น)',
  oaPostcode: 'รหัสไปรษณีย์',
  oaProvince: 'จังหวัด',
  oaState: 'รัฐ',
  oaStreetName: 'ชื่อถนน',
  oaStreetNo: 'บ้านเลขที่',
  oaStreetType: 'ประเภทถนน',
  oaSuburb: 'ย่าน',

  // Prompts
  oaPleaseChooseIncomeSource: 'โปรดเลือกและป้อนแหล่งที่มาของรายได้',
  oaPleaseDrivingNumberTips: 'โปรดป้อนหมายเลขบัตรใบขับขี่ของคุณ',
  oaPleaseInputCity: 'โปรดป้อนเมือง',
  oaPleaseInputDetail: 'โปรดระบุรายละเอียด',
  oaPleaseInputDetailAddress: 'โปรดป้อนที่อยู่โดยละเอียด',
  oaPleaseInputDocumentNumber: 'โปรดป้อนหมายเลขเอกสาร',
  oaPleaseInputDrivingNumber: 'โปรดป้อนหมายเลขบัตร',
  oaPleaseInputEmail: 'โปรดป้อนอีเมล',
  oaPleaseInputGivenName: 'โปรดป้อนนามสกุล',
  oaPleaseInputIdVersion: 'โปรดป้อนหมายเลขเวอร์ชันของเอกสาร',
  oaPleaseInputLiveAddress: 'โปรดป้อนที่อยู่ของคุณใน %s',
  oaPleaseInputName: 'โปรดป้อนชื่อ-นามสกุล',
  oaPleaseInputPhone: 'โปรดป้อนหมายเลขโทรศัพท์',
  oaPleaseInputPostcode: 'โปรดป้อนรหัสไปรษณีย์',
  oaPleaseInputProvince: 'โปรดป้อนจังหวัด',
  oaPleaseInputSignNameTips: 'ชื่อที่คุณป้อนไม่ถูกต้อง',
  oaPleaseInputState: 'โปรดป้อนรัฐ',
  oaPleaseInputStreetName: 'โปรดป้อนชื่อถนน',
  oaPleaseInputStreetNo: 'โปรดป้อนบ้านเลขที่',
  oaPleaseInputStreetType: 'โปรดป้อนประเภทถนน',
  oaPleaseInputSuburb: 'โปรดป้อนย่าน',
  oaPleaseInputTaxCode: 'โปรดป้อนข้อมูลเลขประจำตัวผู้เสียภาษี',
  oaPleaseInputTaxNumber: 'โปรดป้อนเลขประจำตัวผู้เสียภาษี',
  oaPleaseInputTaxNumberAus: 'โปรดป้อนหมายเลขแฟ้มภาษี (TFN)',
  oaPleaseInputTaxNumberMys: 'หมายเลขประจำตัว; SG+ตัวเลข 11/12 หลัก; OG+ตัวเลข 11/12 หลัก',
  oaPleaseInputTaxNumberSgp: 'โปรดป้อนหมายเลข NRIC/FIN ของคุณ',
  oaPleaseInputVerifyCode: 'โปรดป้อนรหัสยืนยัน',
  oaPleaseSelectAgree: 'โปรดยืนยันว่าข้อมูลเป็นความจริงและเลือก “ยอมรับ”',

  // Relationship to the account holder
  oaRelationshipAccHolder0: 'เจ้าของบัญชี (ตนเอง)',
  oaRelationshipAccHolder1: 'มารดา',
  oaRelationshipAccHolder2: 'บิดา',
  oaRelationshipAccHolder4: 'บุตรสาว',
  oaRelationshipAccHolder5: 'บุตรชาย',
  oaRelationshipAccHolder6: 'พี่สาว/น้องสาว',
  oaRelationshipAccHolder7: 'พี่ชาย/น้องชาย',
  oaRelationshipAccHolder8: 'ป้า/น้าสาว/อาหญิง',
  oaRelationshipAccHolder9: 'หลานสาว (ลูกของพี่น้อง)',
  oaRelationshipAccHolder10: 'หลานชาย (ลูกของพี่น้อง)',
  oaRelationshipAccHolder11: 'ลูกพี่ลูกน้อง',
  oaRelationshipAccHolder12: 'ย่า/ยาย',
  oaRelationshipAccHolder13: 'ปู่/ตา',
  oaRelationshipAccHolder14: 'หลานสาว (ลูกของบุตร)',
  oaRelationshipAccHolder15: 'หลานชาย (ลูกของบุตร)',
  oaRelationshipAccHolder16: 'พี่สาว/น้องสาว (ลูกของพ่อเลี้ยงหรือแม่เลี้ยง)',
  oaRelationshipAccHolder17: 'พี่ชาย/น้องชาย (ลูกของพ่อเลี้ยงหรือแม่เลี้ยง)',
  oaRelationshipAccHolder18: 'แม่เลี้ยง',
  oaRelationshipAccHolder19: 'พ่อเลี้ยง',
  oaRelationshipAccHolder20: 'ลูกเลี้ยง (หญิง)',
  oaRelationshipAccHolder21: 'ลูกเลี้ยง (ชาย)',
  oaRelationshipAccHolder22: 'พี่สะใภ้/น้องสะใภ้ หรือพี่สาว/น้องสาวของคู่สมรส',
  oaRelationshipAccHolder23: 'พี่เขย/น้องเขย หรือพี่ชาย/น้องชายของคู่สมรส',
  oaRelationshipAccHolder24: 'แม่ยาย/แม่สามี',
  oaRelationshipAccHolder25: 'พ่อตา/พ่อสามี',
  oaRelationshipAccHolder26: 'ลูกสะใภ้',
  oaRelationshipAccHolder27: 'ลูกเขย',

  // Sources of income
  oaSourceIncomeQpnz0: 'งานที่ปรึกษา',
  oaSourceIncomeQpnz1: 'เงินช่วยเหลือกรณีทุพพลภาพ',
  oaSourceIncomeQpnz2: 'มรดก',
  oaSourceIncomeQpnz3: 'ดอกเบี้ย',
  oaSourceIncomeQpnz4: 'เงินจากการยอมความทางกฎหมาย',
  oaSourceIncomeQpnz6: 'เงินชดเชยการเลิกจ้าง',
  oaSourceIncomeQpnz7: 'คู่สมรส',
  oaSourceIncomeQpnz8: 'การซื้อขายและการลงทุน',
  oaSourceIncomeQpnz9: 'เงินช่วยเหลือกรณีว่างงาน',
  oaSourceIncomeQpnz13: 'รายได้จากการประกอบอาชีพอิสระ',
  oaSourceIncomeSgp4: 'อสังหาริมทรัพย์',
  oaSourceIncomeSgp10: 'อื่น ๆ',
  oaSourceIncomeSgp11: 'เงินบำนาญ',
  oaSourceIncomeSgp12: 'เงินเดือน/ค่าจ้าง',
  oaSourceIncomeSgp13: 'เงินออม',

  // Entry steps
  oaSelectMyInfoMethod1New: 'สมัครด้วย MyInfo',
  oaSelectMyInfoMethod2New: 'สมัครโดยป้อนข้อมูลเอง',
  oaSelectMyInfoTipsNew:
    'เคล็ดลับ: สมัครอย่างง่ายดายผ่าน MyInfo ด้วย Singpass เพื่อให้เปิดบัญชีได้เร็วขึ้น เมื่อคุณยินยอม ข้อมูลส่วนบุคคลพื้นฐานจากโปรไฟล์ MyInfo ของคุณจะถูกป้อนลงในใบสมัครบัญชี Corvan และจะข้ามขั้นตอนที่ต้องทำเอง เช่น การอัปโหลดหลักฐานแสดงตัวตนและการยืนยันใบหน้า\n',
  oaSelectMyInfoTitle: 'เลือกวิธีเปิดบัญชี',
  oaSelectOpenAccountType: 'ประเภทบัญชี',
  oaSelectSuggest: 'แนะนำ',
  oaSuggestOpenBs00: 'ไม่กำหนดเงินฝากเริ่มต้นขั้นต่ำ',
  oaSuggestOpenBs01: 'รองรับบัญชีธนาคารหลายประเภท',
  oaSuggestOpenBs10: 'เปิดบัญชีรวดเร็ว',
  oaSuggestOpenBs11: 'อนุมัติภายในหนึ่งวันทำการ',
  oaSuggestOpenBs20: 'การซื้อขายรายวัน (day trade)',
  oaSuggestOpenBs21: 'รองรับการซื้อขายรายวันสำหรับหุ้นสหรัฐฯ หุ้นฮ่องกง และอนุพันธ์ โดยไม่จำกัดจำนวนครั้ง',
  oaSuggestOpenBs31: 'บัญชีเดียวเพื่อซื้อขายหุ้น US, HK, ออปชัน, ฟิวเจอร์ส',
  oaSuggestOpenBs40: 'รองรับการซื้อขายหลักทรัพย์ด้วยมาร์จิน',
  oaSuggestOpenBs41: 'รองรับการซื้อขายด้วยมาร์จินที่เลเวอเรจ 4:1',
  oaSuggestOpenIb00: 'ซื้อขายสินทรัพย์หลายประเภทได้ในบัญชีเดียว',
  oaSuggestOpenIb01:
    'ซื้อขายหุ้นสหรัฐฯ หุ้นฮ่องกง และหุ้น A ของจีน (Shanghai-Hong Kong Stock Connect และ Shenzhen-Hong Kong Stock Connect) ได้ด้วยบัญชีเดียว',
  oaSuggestOpenIb10: 'รองรับการซื้อขายหลักทรัพย์ด้วยมาร์จิน',
  oaSuggestOpenIb11: 'รองรับการซื้อขายด้วยมาร์จินที่เลเวอเรจ 4:1',
  oaSuggestOpenIb20: 'สถานะซื้อ (long) และสถานะขาย (short)',
  oaSuggestOpenIb21: 'รองรับการขายชอร์ต เปิดได้ทั้งสถานะซื้อและสถานะขาย',
  oaSuggestOpenIb30: 'มีผลิตภัณฑ์การลงทุนหลากหลาย',
  oaSuggestOpenIb31: 'รวมถึงอนุพันธ์ เช่น ออปชันหุ้นสหรัฐฯ/วอร์แรนท์และ CBBC หุ้นฮ่องกง/ฟิวเจอร์ส',

  // Tax and regulatory
  oaOverseaTaxId: 'เลขประจำตัวผู้เสียภาษีต่างประเทศ',
  oaProUser: 'ผู้ใช้มืออาชีพ',
  oaQuestionnaire: 'แบบสอบถาม',
  oaRegulatorySgTips:
    '1. สมาชิกในครอบครัวโดยตรง: คู่สมรส บุตร หลานที่เป็นลูกของบุตร พี่น้อง บุตรของพี่น้อง บิดามารดา หรือปู่ย่าตายาย\n\n2. PEP: บุคคลที่มีสถานภาพทางการเมือง คือบุคคลที่ดำรงตำแหน่งสาธารณะที่สำคัญในสิงคโปร์หรือต่างประเทศ สมาชิกในครอบครัวโดยตรงของบุคคลดังกล่าว หรือผู้ใกล้ชิดกับบุคคลดังกล่าว ตำแหน่งสาธารณะที่สำคัญรวมถึงตำแหน่งของประมุขแห่งรัฐ รัฐมนตรี ข้าราชการระดับสูง เจ้าหน้าที่ตุลาการหรือทหารระดับสูง ผู้บริหารระดับสูงของรัฐวิสาหกิจ และเจ้าหน้าที่ระดับสูงของพรรคการเมือง',
  oaSelectNoTaxReason: 'เหตุผลที่ไม่มีเลขประจำตัวผู้เสียภาษี',
  oaSelectNoTaxReasonAus: 'เหตุผลที่ไม่มีหมายเลขแฟ้มภาษี (TFN)',
  oaSelfEmpBusinessDetail: 'รายละเอียดของอุตสาหกรรม',
  oaSelfEmpDetail: 'รายละเอียด',
  oaSelfEmpDetailTips: 'โปรดอธิบายลักษณะของธุรกิจโดยย่อ',

  // Documents and signatures
  oaPassExpiryDateWrong: 'Employment Pass ของคุณหมดอายุแล้ว โปรดใช้เอกสารประจำตัวที่ยังใช้ได้ในการเปิดบัญชี',
  oaSgUploadDocumentInProcess: 'กำลังดำเนินการ',
  oaSgUploadDocumentPassportTitle: 'หน้าข้อมูลในหนังสือเดินทาง',
  oaSgUploadDocumentSkip: 'ข้ามการอัปโหลด',
  oaSgUploadDocumentSkipTips:
    'หากไม่มีเอกสารอยู่กับตัว คุณสามารถข้ามการอัปโหลด ป้อนข้อมูลอื่นก่อน แล้วค่อยเพิ่มเอกสารภายหลังได้',
  oaSgUploadDocumentSubtitle:
    '1) โปรดตรวจสอบว่าเอกสารครบถ้วน ชัดเจน และไม่มีแสงสะท้อน\n2) โปรดตรวจสอบว่าเอกสารยังไม่หมดอายุและชื่อในเอกสารตรงกับเจ้าของบัญชี\n3) โปรดใช้เอกสารฉบับจริงในการถ่ายภาพ Corvan Brokers จะเข้ารหัสข้อมูลประจำตัวของคุณ และใช้เพื่อเปิดบัญชีและทำความรู้จักลูกค้าเท่านั้น\n4) หากคลิกอัปโหลดแล้วไม่มีอะไรเกิดขึ้น โปรดตรวจสอบว่าคุณได้ให้สิทธิ์ใช้กล้องแล้วหรือไม่',
  oaSgUploadDocumentTitle: 'โปรดอัปโหลดเอกสารฉบับจริงของคุณ',
  oaSgUploadDocumentTypeMismatch:
    'ประเภทของเอกสารที่คุณเลือกแตกต่างจากเอกสารที่อัปโหลดจริง คุณสามารถย้อนกลับไปขั้นตอนก่อนหน้าเพื่อเปลี่ยนประเภทเอกสารและอัปโหลดใหม่ได้',
  oaSignName: 'ลงชื่อ',
  oaSignatureAgreement:
    'ข้าพเจ้าเข้าใจว่าเมื่อข้าพเจ้ายอมรับการเปิดเผยข้อมูลนี้ ลายเซ็นอิเล็กทรอนิกส์ด้านล่างมีผลเช่นเดียวกับลายเซ็นที่ข้าพเจ้าเขียนด้วยมือ',
  oaSignedByAccountHolder: 'ลงลายเซ็นอิเล็กทรอนิกส์โดยเจ้าของบัญชี',

  // Flow, verification and products
  oaProcessAuditing: 'กำลังตรวจสอบการเปิดบัญชี',
  oaRefreshing: 'รีเฟรช',
  oaResentVerifyCode: 'ส่งใหม่ได้ใน %s',
  oaStock: 'หุ้น',

  // Tax
  oaTaxAddress: 'ถิ่นที่อยู่ทางภาษี',
  oaTaxInformation: 'ข้อมูลภาษี',
  oaTaxNumber: 'เลขประจำตัวผู้เสียภาษี',
  oaTaxNumberTips: 'โปรดป้อนเลขประจำตัวผู้เสียภาษีที่ถูกต้อง',
  oaUsTaxNo: 'เลขประจำตัวผู้เสียภาษีของสหรัฐฯ (SSN หรือ ITIN)',

  // Country step and common answers
  oaTextOthers: 'อื่น ๆ',
  oaYes: 'ใช่',

  // Trading frequency, years and account types
  oaTotalTrades0: '0-10 ครั้งต่อปี',
  oaTotalTrades1: '11-25 ครั้งต่อปี',
  oaTotalTrades2: '26-50 ครั้งต่อปี',
  oaTotalTrades3: '51-100 ครั้งต่อปี',
  oaTotalTrades4: 'การซื้อขาย > 100 ครั้งต่อปี',
  oaTradeTypes: 'ประเภทการซื้อขาย',
  oaTradeTypesTips:
    'บัญชีมาร์จิน\n1. ซื้อขายโดยใช้เงินที่กู้ยืมเพิ่มเติมจากเราได้\n2. รองรับการซื้อขายก่อนตลาดเปิดและหลังตลาดปิดสำหรับหุ้นและ ETF ของสหรัฐฯ\n3. ใช้เงินที่ยังไม่ได้ชำระราคาในการซื้อขายได้\n4. รองรับการซื้อขายหุ้นและ ETF ด้วยเลเวอเรจ\n5. รองรับการขายชอร์ตหุ้นสหรัฐฯ หุ้นฮ่องกง และ ETF\n6. รองรับออปชันและฟิวเจอร์ส\n\nบัญชีเงินสด\n1. ส่งคำสั่งซื้อขายได้ด้วยเงินสดในบัญชีของคุณเท่านั้น\n2. รองรับการซื้อขายก่อนตลาดเปิดและหลังตลาดปิดสำหรับหุ้นและ ETF ของสหรัฐฯ\n3. ใช้เงินที่ยังไม่ได้ชำระราคาในการซื้อขายได้\n4. ไม่รองรับออปชัน ฟิวเจอร์ส หรือการขายชอร์ต\n\n',
  oaTradeTypesTipsAus:
    'บัญชีเงินสด\nบัญชีเงินสดให้ซื้อขายหุ้นด้วยเงินสดเท่านั้น โดยไม่จำกัดจำนวนครั้งของการซื้อขายแบบ T+0 ห้ามขายชอร์ตหุ้นผ่านการซื้อขายหลักทรัพย์ด้วยมาร์จิน และไม่รองรับการกู้ยืมเงินเพื่อซื้อขาย',
  oaTradeTypesTipsHk:
    'บัญชีมาร์จิน\n- รองรับการซื้อขายก่อนตลาดเปิดและหลังตลาดปิดสำหรับหุ้นและ ETF ของสหรัฐฯ\n- ใช้เงินที่ยังไม่ได้ชำระราคาในการซื้อขายได้\n- รองรับการซื้อขายหุ้นและ ETF ด้วยเลเวอเรจ\n- รองรับการขายชอร์ตหุ้นสหรัฐฯ และ ETF\n\nบัญชีเงินสด\n- รองรับการซื้อขายก่อนตลาดเปิดและหลังตลาดปิดสำหรับหุ้นและ ETF ของสหรัฐฯ\n- ใช้เงินที่ยังไม่ได้ชำระราคาในการซื้อขายได้\n- ส่งคำสั่งซื้อขายได้ด้วยเงินสดในบัญชีของคุณเท่านั้น',
  oaTradeTypesTipsMargin:
    'บัญชีมาร์จิน\n1. ซื้อขายโดยใช้เงินที่กู้ยืมเพิ่มเติมจากเราได้\n2. รองรับการซื้อขายก่อนตลาดเปิดและหลังตลาดปิดสำหรับหุ้นและ ETF ของสหรัฐฯ\n3. ใช้เงินที่ยังไม่ได้ชำระราคาในการซื้อขายได้\n4. รองรับการซื้อขายหุ้นและ ETF ด้วยเลเวอเรจ\n5. รองรับการขายชอร์ตหุ้นสหรัฐฯ หุ้นฮ่องกง และ ETF\n6. รองรับออปชันและฟิวเจอร์ส',
  oaTradeTypesTipsTuvoCash:
    '· เหมาะสำหรับผู้ลงทุนมือใหม่\n· เข้าถึงตลาดหุ้นทั่วโลกและ ETF\n· ซื้อ/ขายหุ้นและ ETF ด้วยเงินสดที่มีอยู่\n· เลือกอัปเกรดเป็นบัญชีมาร์จินได้ในภายหลัง',
  oaTradeTypesTipsTuvoMargin:
    '· เหมาะสำหรับผู้ลงทุนที่มีประสบการณ์มากกว่า\n· เข้าถึงตลาดหุ้นทั่วโลกและ ETF\n· ซื้อขายอนุพันธ์ได้ ได้แก่ ออปชันและฟิวเจอร์ส\n· ซื้อ/ขายด้วยเงินสดที่มีอยู่หรือเงินที่กู้ยืมแบบมาร์จิน\n· เราอาจขอข้อมูลเพิ่มเติมเพื่อประเมินว่าคุณมีคุณสมบัติสำหรับบัญชีนี้หรือไม่',
  oaYearsTrade0: '0–1 ปี',
  oaYearsTrade1: '2 ปี',
  oaYearsTrade2: '3 ปี',
  oaYearsTrade3: '4 ปี',
  oaYearsTrade4: '5 ปี',
  oaYearsTrade5: '6-10 ปี',
  oaYearsTrade6: 'นานกว่า 10 ปี',

  // Documents and upload
  oaUploadJump: 'ข้ามการอัปโหลด',
  oaUploadJumpTips:
    'หากไม่มีบัตรประจำตัวอยู่กับตัว คุณสามารถข้ามการอัปโหลด ป้อนข้อมูลอื่นก่อน แล้วค่อยเพิ่มบัตรประจำตัวภายหลังได้',
  oaUploadPicAddressText1: 'หลักฐานแสดงที่อยู่',
  oaUploadPicAddressToast: 'โปรดอัปโหลดหลักฐานแสดงที่อยู่',
  oaUploadPicDocumentBackText2: 'อัปโหลดด้านหลังของเอกสาร',
  oaUploadPicDocumentFrontText2: 'อัปโหลดด้านหน้าของเอกสาร',
  oaUploadPicDrivingBackText2: 'อัปโหลดด้านหลังของใบขับขี่',
  oaUploadPicDrivingBackToast: 'โปรดอัปโหลดด้านหลังของใบขับขี่',
  oaUploadPicDrivingFrontText2: 'อัปโหลดด้านหน้าของใบขับขี่',
  oaUploadPicDrivingFrontToast: 'โปรดอัปโหลดด้านหน้าของใบขับขี่',
  oaUploadPicIdCardBackText2: 'อัปโหลดด้านหลังบัตรประจำตัว',
  oaUploadPicIdCardBackToast: 'โปรดอัปโหลดด้านหลังของบัตรประจำตัว',
  oaUploadPicIdCardFrontText2: 'อัปโหลดด้านหน้าบัตรประจำตัว',
  oaUploadPicIdCardFrontToast: 'โปรดอัปโหลดด้านหน้าของบัตรประจำตัว',
  oaUploadPicMethodAlbum: 'เลือกจากอัลบั้ม',
  oaUploadPicMethodCapture: 'สแกน',
  oaUploadPicMethodSubtitle:
    'โปรดอัปโหลด ID ที่ถูกต้อง โปรดตรวจสอบว่าทั้งสี่มุมถูกต้องสมบูรณ์ ภาพถ่ายชัดเจน ไม่มีแสงสะท้อน เราใช้ข้อมูลประจำตัวของคุณเพื่อระบุตัวตนเท่านั้น Corvan Brokers จะเข้ารหัสข้อมูลประจำตัวของคุณ',
  oaUploadPicMethodTitle: 'โปรดอัปโหลดบัตรประจำตัวฉบับจริง',
  oaUploadPicNationalIdBackText2: 'อัปโหลดด้านหลังบัตรประจำตัว',
  oaUploadPicNationalIdBackToast: 'โปรดอัปโหลดด้านหลังของบัตรประจำตัว',
  oaUploadPicNationalIdFrontText2: 'อัปโหลดด้านหน้าบัตรประจำตัว',
  oaUploadPicNationalIdFrontToast: 'โปรดอัปโหลดด้านหน้าของบัตรประจำตัว',
  oaUploadPicPageSuggestion:
    '1. โปรดตรวจสอบว่าบัตรประจำตัวมีกรอบที่สมบูรณ์ ข้อความชัดเจน และไม่มีแสงสะท้อน\n\n2. โปรดตรวจสอบว่าบัตรประจำตัวยังไม่หมดอายุและตรงกับเจ้าของบัญชี\n\n3. โปรดใช้บัตรประจำตัวฉบับจริงในการถ่ายภาพ Corvan Brokers จะเข้ารหัสข้อมูลประจำตัวของคุณและใช้เพื่อเปิดบัญชีของคุณเท่านั้น',
  oaUploadPicPageTitle: 'อัปโหลดหลักฐานแสดงตัวตน',
  oaUploadPicPassportFrontText2: 'อัปโหลดหน้าที่มีรูปถ่ายในหนังสือเดินทาง',
  oaUploadPicPassportFrontToast: 'โปรดอัปโหลดหนังสือเดินทาง',
  oaUploadQuit: 'ออกจากการเปิดบัญชี',
  oaUploadQuitTips:
    'หากไม่มีบัตรประจำตัวอยู่กับตัว คุณสามารถเลือกข้ามการอัปโหลดและเปิดบัญชีต่อได้ หากยังไม่ต้องการเปิดบัญชีในตอนนี้ คุณสามารถเลือกออกจากการเปิดบัญชีได้',
  oaViewExample: 'ดูตัวอย่าง',

  // Verification and completion
  oaVerifyBankCardErrorTips: 'โปรดป้อนหมายเลขบัตร UnionPay ของคุณที่ออกในจีนแผ่นดินใหญ่',
  oaVerifyBankCardHint: 'โปรดป้อนหมายเลขบัตรธนาคารของคุณ',
  oaVerifyBankCardId: 'หมายเลขบัตร',
  oaVerifyBankCardTips:
    'โปรดป้อนหมายเลขบัตร UnionPay ที่มีชื่อเดียวกันกับที่ออกในจีนแผ่นดินใหญ่ ใช้สำหรับการยืนยันชื่อจริงเท่านั้น และจะไม่ใช้สำหรับการฝากและถอนเงินในบัญชี Corvan',
  oaVerifyBankCardTipsCn:
    'โปรดป้อนหมายเลขบัตร UnionPay ที่มีชื่อเดียวกับเอกสารที่ออกในจีนแผ่นดินใหญ่ ใช้สำหรับการยืนยันตัวตนเท่านั้น และจะไม่ใช้สำหรับการฝากและถอนเงินของบัญชี Corvan Brokers',
  oaVerifyBankCardTitle: 'การยืนยันบัญชีธนาคาร',
  oaVerifyBankCardUnread: 'ไม่สามารถอ่านหมายเลขบัตรจากรูปภาพได้ โปรดป้อนหมายเลขบัตร',
  oaVerifyCode: 'รหัสยืนยัน',
  oaVerifyCodeSuccess: 'ส่งรหัสยืนยันแล้ว',
  oaVerifyFinish: 'เสร็จสิ้น',
  oaVerifyPhone: 'ยืนยันหมายเลขโทรศัพท์ของคุณ',
  oaVerifyTips:
    'ส่งใบสมัครของคุณแล้ว เราคาดว่าจะเปิดใช้บัญชีหรือแจ้งผลให้คุณทราบภายใน 3 ชั่วโมง! เพื่อเพิ่มความปลอดภัยของบัญชีโดยไม่กระทบต่อการใช้งานในภายหลัง โปรดยืนยันข้อมูลส่วนบุคคลของคุณให้เสร็จสมบูรณ์',
  oaWaitForReviewToast: 'กำลังตรวจสอบข้อมูลของคุณ โปรดรอประมาณ 20 วินาที',

  // W-8BEN form and signature
  oaW8Agree1:
    'บุคคลที่ระบุชื่อในบรรทัดที่ 1 ของแบบฟอร์มนี้เป็นผู้มีถิ่นที่อยู่ในประเทศคู่สัญญาที่ระบุในบรรทัดที่ 9 ของแบบฟอร์ม (หากมี) ตามความหมายของสัญญาภาษีเงินได้ระหว่างสหรัฐอเมริกากับประเทศนั้น และสำหรับธุรกรรมผ่านนายหน้าหรือการแลกเปลี่ยนแบบบาร์เตอร์ เจ้าของผลประโยชน์เป็นบุคคลต่างประเทศที่ได้รับยกเว้นตามที่นิยามไว้ในคำแนะนำ\n\n',
  oaW8Agree2:
    'นอกจากนี้ ข้าพเจ้าอนุญาตให้ส่งแบบฟอร์มนี้แก่ผู้มีหน้าที่หักภาษี ณ ที่จ่ายทุกรายที่ควบคุม รับ หรือดูแลรักษารายได้ที่ข้าพเจ้าเป็นเจ้าของผลประโยชน์ หรือผู้มีหน้าที่หักภาษี ณ ที่จ่ายทุกรายที่สามารถเบิกจ่ายหรือชำระรายได้ที่ข้าพเจ้าเป็นเจ้าของผลประโยชน์\nข้าพเจ้าตกลงว่าจะส่งแบบฟอร์มใหม่ภายใน 30 วัน หากคำรับรองใด ๆ ในแบบฟอร์มนี้ไม่ถูกต้องอีกต่อไป',
  oaW8Agree4:
    'ข้าพเจ้ายินยอมให้รวบรวมและจัดส่งแบบฟอร์มภาษีในรูปแบบอิเล็กทรอนิกส์แทนกระดาษ รวมถึงผ่านพอร์ทัลจัดการบัญชี',
  oaW8Agree6:
    'ข้าพเจ้าขอรับรองว่าข้อมูลการเปิดบัญชีทั้งหมดที่ข้าพเจ้าให้นั้นเป็นความจริงและถูกต้อง และข้าพเจ้าตกลงที่จะแจ้งให้ Corvan Trade ทราบทางโทรศัพท์หรืออีเมลหากมีการเปลี่ยนแปลงใด ๆ หากจำเป็น ข้าพเจ้าอนุญาตให้ Corvan Trade ตรวจสอบความถูกต้องของข้อมูลที่ข้าพเจ้าให้ไว้\n\n',
  oaW8Confirm: 'ข้าพเจ้าขอรับรองว่าเจ้าของผลประโยชน์เป็นผู้มีถิ่นที่อยู่ใน',
  oaW8Confirm1:
    'ภายใต้บทลงโทษฐานให้การเท็จ ข้าพเจ้าขอประกาศว่าข้าพเจ้าได้ตรวจสอบข้อมูลในแบบฟอร์มนี้แล้ว และเท่าที่ข้าพเจ้าทราบและเชื่อ ข้อมูลดังกล่าวเป็นความจริง ถูกต้อง และครบถ้วน ข้าพเจ้าขอรับรองเพิ่มเติมภายใต้บทลงโทษฐานให้การเท็จว่า:\n\n',
  oaW8Confirm2:
    'ข้าพเจ้าเป็นบุคคลธรรมดาซึ่งเป็นเจ้าของผลประโยชน์ (หรือได้รับมอบอำนาจให้ลงนามแทนบุคคลธรรมดาซึ่งเป็นเจ้าของผลประโยชน์) ของรายได้ทั้งหมดที่เกี่ยวข้องกับแบบฟอร์มนี้ หรือใช้แบบฟอร์มนี้เพื่อแสดงสถานะของตนเองตามวัตถุประสงค์ของบทที่ 4\n\n',
  oaW8Confirm3: 'บุคคลที่ระบุชื่อในบรรทัดที่ 1 ของแบบฟอร์มนี้ไม่ใช่บุคคลสหรัฐฯ (U.S. person)\n\n',
  oaW8Confirm4: 'รายได้ที่เกี่ยวข้องกับแบบฟอร์มนี้คือ:\n',
  oaW8ConfirmA:
    '(a) รายได้ที่ไม่เกี่ยวข้องในประการสำคัญ (effectively connected) กับการประกอบการค้าหรือธุรกิจในสหรัฐอเมริกา\n',
  oaW8ConfirmB: '(b) รายได้ที่เกี่ยวข้องในประการสำคัญ แต่ไม่ต้องเสียภาษีตามสัญญาภาษีเงินได้ที่ใช้บังคับ หรือ\n',
  oaW8ConfirmC: '(c) ส่วนแบ่งของหุ้นส่วนในรายได้ของห้างหุ้นส่วนที่เกี่ยวข้องในประการสำคัญ\n\n',
  oaW8CountryRegion: 'ประเทศที่เป็นพลเมือง',
  oaW8DateOfBirth: 'วันเดือนปีเกิด',
  oaW8ErrorTips: 'ผู้ที่อาศัยอยู่ในสหรัฐฯ สามารถดำเนินการสมัครบัญชีผ่าน Dealora ได้',
  oaW8Form: 'แบบฟอร์ม W8',
  oaW8IAgree: 'ข้าพเจ้ายอมรับ',
  oaW8INotAgree: 'ข้าพเจ้าไม่ยอมรับ',
  oaW8NotUsTax: 'ข้าพเจ้าไม่ใช่ผู้มีถิ่นที่อยู่ทางภาษีเงินได้ของสหรัฐอเมริกา',
  oaW8Part1: 'ส่วนที่ 1: การระบุเจ้าของผลประโยชน์',
  oaW8Part2: 'ส่วนที่ 2: การเรียกร้องสิทธิประโยชน์ตามสัญญาภาษี (สำหรับวัตถุประสงค์ในบทที่ 3 เท่านั้น) (ดูคำแนะนำ)',
  oaW8Part3: 'ส่วนที่ III: การรับรอง',
  oaW8RefCode: 'หมายเลขอ้างอิง',
  oaW8ResidenceDef: 'ตามความหมายของสัญญาภาษีเงินได้ระหว่างสหรัฐอเมริกากับประเทศนั้น',
  oaW8Subtitle1: '*แบบฟอร์มนี้ใช้สำหรับบุคคลธรรมดา ส่วนนิติบุคคลและองค์กรต้องใช้แบบฟอร์ม',
  oaW8Subtitle2: 'ข้อมูลเกี่ยวกับแบบฟอร์ม W-8BEN และคำแนะนำที่แยกไว้ต่างหากอยู่ที่\n',
  oaW8Subtitle3: 'ส่งแบบฟอร์มนี้ให้ผู้มีหน้าที่หักภาษี ณ ที่จ่ายหรือผู้จ่ายเงิน อย่าส่งให้ IRS\n\n',
  oaW8Subtitle4: 'ห้ามใช้แบบฟอร์มนี้หาก:\n',
  oaW8Tips1: '1. คุณไม่ใช่บุคคลธรรมดา โปรดใช้แบบฟอร์ม W-8BEN-E\n',
  oaW8Tips2:
    '2. คุณเป็นพลเมืองสหรัฐฯ หรือบุคคลสหรัฐฯ (U.S. person) อื่น รวมถึงคนต่างด้าวที่มีถิ่นที่อยู่ในสหรัฐฯ โปรดใช้แบบฟอร์ม W-9\n',
  oaW8Tips3:
    '3. คุณเป็นเจ้าของผลประโยชน์ที่อ้างว่ารายได้เกี่ยวข้องในประการสำคัญกับการประกอบการค้าหรือธุรกิจในสหรัฐฯ (นอกเหนือจากบริการส่วนบุคคล) โปรดใช้แบบฟอร์ม W-8ECI\n',
  oaW8Tips4:
    '4. คุณเป็นเจ้าของผลประโยชน์ที่ได้รับค่าตอบแทนจากบริการส่วนบุคคลที่ทำในสหรัฐอเมริกา โปรดใช้แบบฟอร์ม 8233 หรือแบบฟอร์ม W-4\n',
  oaW8Tips5: '5. บุคคลที่ทำหน้าที่เป็นตัวกลาง โปรดใช้แบบฟอร์ม W-8IMY',
  oaW8Title:
    'แบบทดแทน W-8BEN หนังสือรับรองสถานะความเป็นบุคคลต่างประเทศของเจ้าของผลประโยชน์ สำหรับการหักภาษี ณ ที่จ่ายและการรายงานภาษีของสหรัฐอเมริกา (บุคคลธรรมดา)',

  // Words of their own where other languages repeat another key
  oaExpKnowledgeLevel1: 'ความรู้ดี',
};
