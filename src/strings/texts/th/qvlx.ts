/**
 * Supplies five Thai texts for agreeing to the disclosures, for investment and asset information
 * and for tax numbers, each a fixed string with no placeholder, so a caller can show it unchanged
 * once it has looked up the key.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    'ข้าพเจ้าประกาศว่าข้อมูลการเปิดบัญชีที่ข้าพเจ้าให้ไว้เป็นความจริงและถูกต้อง และข้าพเจ้าตกลงที่จะแจ้งให้ Corvan ทราบทางโทรศัพท์หรืออีเมลหากมีการเปลี่ยนแปลงใด ๆ เมื่อคลิกปุ่ม “ดำเนินการต่อ” คุณตกลงที่จะเข้าทำและปฏิบัติตามข้อตกลงและการเปิดเผยข้อมูลที่เกี่ยวข้อง',
  investmentAssetInformation: 'ข้อมูลการลงทุนและสินทรัพย์',
  npwpNumbersIdn: 'หมายเลข NPWP (ตัวเลข 15 หลัก) หรืออื่น ๆ',
  panNumbersInd: 'หมายเลข PAN (เช่น AFZPK7190K) หรืออื่น ๆ',

  // Tax and regulatory
  oaSelectWhetherTax: 'มีเลขประจำตัวผู้เสียภาษี',
};
