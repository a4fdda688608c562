/**
 * Holds Thai wording for an Australian account application, covering tax declarations, funding,
 * background questions and a product-risk reminder. The entries are complete sentences or titles
 * with no %s marker, so they can be shown without substitution. Units and jurisdictions are part
 * of the wording: the annual income question asks for US dollars while the tax question asks about
 * Australia, so changing either in the form means changing the text too.
 */
export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips: 'ข้าพเจ้ายืนยันว่าข้อมูลที่ให้ไว้ในแบบฟอร์มภาษีเป็นความจริงและถูกต้อง',
  oaAssetInfoCrsTips:
    'CRS พยายามจัดตั้งถิ่นที่อยู่ทางภาษีของลูกค้า กล่าวคือ ระบุว่าลูกค้ามีถิ่นที่อยู่ทางภาษีในประเทศใด ตาม CRS สถาบันการเงิน เช่น Corvan Brokers (AU) ต้องระบุลูกค้าที่น่าจะเป็นผู้มีถิ่นที่อยู่ทางภาษีของประเทศอื่นนอกเหนือจากประเทศที่ลูกค้ามีบัญชีและผลิตภัณฑ์อยู่ และรายงานข้อมูลบางอย่างต่อหน่วยงานภาษีในท้องถิ่น',
  oaAssetInfoW8Tips:
    'หากคุณต้องการซื้อขายหุ้นสหรัฐฯ คุณต้องมีแบบฟอร์ม W-8BEN ที่ผ่านการตรวจสอบแล้ว เพื่อให้แน่ใจว่าคุณได้รับเงินปันผลและการปรับปรุงที่ถูกต้อง',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: 'แหล่งเงินทุน',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: 'รายได้ต่อปีของคุณคือเท่าไร (เป็นดอลลาร์สหรัฐ)',
  oaBackgroundInfoEmploymentStatusTitle: 'ข้อมูลงานของคุณ',
  oaBackgroundInfoExpectedDepositTitle: 'คุณคาดว่าจะฝากเงินเท่าใด',
  oaBackgroundInfoFundTitle: 'คุณจะใช้เงินทุนจากแหล่งใดในการซื้อขาย',
  oaBackgroundInfoPurposeTitle: 'คุณมีวัตถุประสงค์อะไรในการเปิดบัญชี',
  oaBackgroundInfoTaxTitle: 'โปรดแจ้งข้อมูลภาษีในออสเตรเลียของคุณ',
  oaBackgroundInformationTitle: 'ข้อมูลภูมิหลัง',

  // Experience
  oaExpTradeKnowledgeLimitedTips:
    'โปรดตรวจสอบให้แน่ใจว่าคุณเข้าใจผลิตภัณฑ์ทางการเงินและความเสี่ยงที่มีอยู่ก่อนทำธุรกรรมใด ๆ',
};
