/**
 * Supplies Thai texts for an account application that asks for an IRD number and a New Zealand
 * driving licence or passport. Each value is a fixed string with no placeholder or import, so the
 * only contract with callers is the key. The wording of taxDisclosuresTermsConditionsLink occurs
 * character for character inside taxDisclosuresTerms, so a change to one needs the same change in
 * the other if that match is to hold. oaOcrTipsText packs three numbered tips into one string
 * parted by \n; where line breaks are collapsed, as in ordinary HTML text, the tips run together.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: 'คุณต้องตรวจสอบข้อกำหนดที่เกี่ยวข้องในหน้านี้',
  irdNumber: 'หมายเลข IRD',
  irdNumberFaster: 'การเปิดบัญชีจะเร็วขึ้นหากคุณให้หมายเลข IRD',
  regulatoryInformation: 'ข้อมูลด้านการกำกับดูแล',
  taxDisclosuresTerms:
    'ข้าพเจ้าได้อ่าน ทำความเข้าใจ และยอมรับการเปิดเผยข้อมูล และข้อกำหนดและเงื่อนไขทั้งหมดแล้ว ยืนยันว่าข้อมูลที่ข้าพเจ้าให้ไว้เป็นความจริง ครบถ้วน และถูกต้อง และตกลงที่จะแจ้งให้ Corvan Brokers ทราบโดยเร็วหากข้อมูลที่ข้าพเจ้าให้ไว้มีการเปลี่ยนแปลงใด ๆ',
  taxDisclosuresTermsConditionsLink: 'การเปิดเผยข้อมูล และข้อกำหนดและเงื่อนไข',
  taxResifencyInformation: 'โปรดให้ข้อมูลเกี่ยวกับถิ่นที่อยู่ทางภาษีของคุณ',

  // Investment experience and options trading
  understandBackgroundInvesting: 'เยี่ยมมาก! ใกล้เสร็จแล้ว',
  understandBackgroundInvestingBehaviour:
    'กฎหมายกำหนดให้ Corvan Brokers ต้องเข้าใจภูมิหลังและพฤติกรรมการลงทุนของคุณ ไม่ต้องกังวล เราเพียงต้องใช้การประมาณค่า',

  // Agreements and consent
  oaAgreementButtonTextTuvo: 'ส่งใบสมัคร',

  // Employer and employment
  oaEmployerNzxMembers: 'โปรดระบุรายละเอียด',
  oaEmployerNzxMembersTips:
    'พนักงานของผู้เข้าร่วมตลาด NZX หรือสมาชิกในครอบครัวโดยตรงของพนักงาน หรือบริษัทของครอบครัวหรือทรัสต์ของครอบครัวของบุคคลดังกล่าวข้างต้น',

  // Document recognition
  oaOcrDialogManually: 'ป้อนข้อมูลเอง',
  oaOcrDialogTips: 'โปรดสแกนใบขับขี่นิวซีแลนด์หรือหนังสือเดินทางนิวซีแลนด์ของคุณเอง',
  oaOcrDialogTitle: 'ภาพเอกสารไม่เป็นไปตามข้อกำหนด',
  oaOcrExample: 'ตัวอย่าง:',
  oaOcrSubtitle: 'โปรดอัปโหลดใบขับขี่นิวซีแลนด์หรือหนังสือเดินทางนิวซีแลนด์ของคุณ',
  oaOcrTips: 'เคล็ดลับ:',
  oaOcrTipsText:
    '1. โปรดวางใบขับขี่หรือหนังสือเดินทางให้ราบเมื่อถ่ายภาพ\n2. ตรวจสอบให้แน่ใจว่าเห็นขอบของใบขับขี่หรือหนังสือเดินทางครบถ้วนและข้อความชัดเจน\n3. หากคลิกอัปโหลดแล้วไม่มีอะไรเกิดขึ้น โปรดตรวจสอบก่อนว่าเปิดสิทธิ์ใช้กล้องแล้วหรือไม่',
  oaOcrTitle: 'ป้อนข้อมูลอัตโนมัติ',
  oaOcrToastTooManyTimes: 'ไม่สามารถอ่านข้อมูลในเอกสารได้ คุณสามารถป้อนข้อมูลเองได้',

  // Prompts
  oaPleaseInputTaxNumberTuvo: 'โปรดป้อนหมายเลข IRD',

  // Tax
  oaTaxInformationCheckWrong: 'เลขประจำตัวผู้เสียภาษีของคุณไม่ถูกต้อง โปรดตรวจสอบและป้อนใหม่',
  oaTaxInformationTitle: 'ข้อมูลภาษีและการกำกับดูแล',
};
