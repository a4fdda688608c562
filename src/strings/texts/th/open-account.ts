/**
 * Supplies the Thai wording for an account-opening flow: form prompts, the country step and drawn
 * signatures. The select, input and invalid-value prompts each hold one %s for a field name, so a
 * caller has to substitute it or the raw marker shows; with สัญชาติ the select prompt becomes
 * "โปรดเลือก สัญชาติ". The nationality, residence and tax-country descriptions begin with a colon
 * and a space because they read on from a label placed before them, and dropping that prefix would
 * run the two together. The retry and acknowledge texts repeat wording in the common Thai texts,
 * so a change of phrase has to be made in both.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'การเปิดบัญชี',
  oaNavTitleNew: 'เปิดบัญชีใน 5 นาที',
  labelCustomerService: 'ฝ่ายบริการลูกค้า',
  labelHelp: 'คำอธิบาย',
  oaContinue: 'ดำเนินการต่อ',
  oaRetry: 'ลองอีกครั้ง',
  oaIKnow: 'รับทราบ',
  oaPleaseSelect: 'โปรดเลือก %s',
  oaPleaseInput: 'โปรดป้อน %s',
  oaInvalidError: 'โปรดป้อนข้อมูล %s ที่ถูกต้องและเป็นจริง',
  oaTooLongTips: 'ข้อความยาวเกินกำหนด โปรดป้อนใหม่',
  oaChooseCountryRegion: 'เลือกประเทศ/ภูมิภาค',
  oaRecommend: 'ยอดนิยม',

  // Country step
  oaSelectCountry: 'ข้อมูลประเทศ',
  oaSelectCountryDescription: 'คำอธิบายข้อมูลประเทศ',
  oaCountry: 'สัญชาติ',
  oaCountryDescription:
    ': สถานะทางกฎหมายของการเป็นคนชาติหรือพลเมืองของประเทศหนึ่ง เอกสารแสดงตัวตนที่คุณใช้เปิดบัญชีต้องตรงกับสัญชาติของคุณ เช่น หากคุณมีสัญชาติจีน โปรดใช้บัตรประจำตัวประชาชนจีน',
  oaBornCountry: 'ประเทศ/ภูมิภาคที่เกิด',
  oaLiveCountry: 'ประเทศ/ภูมิภาคที่อาศัยอยู่ปัจจุบัน',
  oaLiveCountryDescription: ': ประเทศ / เขตอำนาจศาลที่คุณอาศัยอยู่เมื่อคุณเปิดบัญชีกับ Corvan Brokers',
  oaTaxCountry: 'ประเทศ/ภูมิภาคถิ่นที่อยู่ทางภาษี',
  oaTaxCountryDescription:
    ': โดยส่วนใหญ่ ประเทศที่มีถิ่นที่อยู่ถาวรกับประเทศที่มีถิ่นที่อยู่ทางภาษีเป็นประเทศเดียวกัน หมายถึงประเทศที่คุณอาศัยอยู่และเสียภาษี',
  oaTaxCountryMustSameLive: 'ประเทศถิ่นที่อยู่ทางภาษีต้องตรงกับประเทศที่อาศัยอยู่',
  oaTelCodeExplainTitle:
    'โปรดอธิบายว่าเหตุใดประเทศ/ภูมิภาคของหมายเลขโทรศัพท์มือถือของคุณจึงต่างจากประเทศ/ภูมิภาคที่คุณอาศัยอยู่',
  oaTelCodeExplainErrorMessage: 'โปรดป้อนรายละเอียด',
  accountOpenBlock: 'ไม่สามารถเปิดบัญชีในภูมิภาคปัจจุบันของคุณ',
  hkAccountOpenBlock:
    'ไม่สามารถเปิดบัญชีในภูมิภาคปัจจุบันของคุณ หากคุณยังคงต้องการเปิดบัญชี คุณสามารถลองใช้ Corvan Trade หรือดาวน์โหลดได้จากร้านค้าแอปในต่างประเทศ',

  // Drawn signatures
  ipoSignatureTitle: 'บัญชี IPO',
  oaFinish: 'เสร็จสิ้น',
  oaHandSigTips: 'เซ็นชื่อของคุณในช่องว่างนี้',
  oaPleaseInputSignName: 'โปรดลงชื่อ',
  oaRewrite: 'เขียนใหม่',
  oaYouSign: 'ลายเซ็นของคุณ',
};
