/**
 * Provides a small set of Indonesian texts for tax numbers, investment headings and the combined
 * consent. The consent tells the customer to tap 'Lanjutkan', which is also the value of
 * oaContinue in the open-account texts, so a reworded button label has to be changed in both
 * places or the consent names a button the customer cannot find.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    'Saya menyatakan bahwa informasi pembukaan rekening yang saya berikan adalah benar dan akurat, dan saya setuju untuk memberi tahu Corvan melalui telepon atau email jika ada perubahan. Dengan mengetuk tombol "Lanjutkan", Anda setuju untuk mengadakan dan mematuhi perjanjian dan pengungkapan terkait.',
  investmentAssetInformation: 'Informasi investasi dan aset',
  npwpNumbersIdn: 'Nomor NPWP (15 digit) atau lainnya',
  panNumbersInd: 'Nomor PAN (misalnya AFZPK7190K) atau lainnya',

  // Tax and regulatory
  oaSelectWhetherTax: 'Memiliki nomor pajak',
};
