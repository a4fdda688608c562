export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    '我聲明我提供的開戶資料真實準確，如有任何更改，同意通過電話或電子郵件通知Corvan。點擊“下一步”按鈕，即表示您同意簽訂並遵守相關的協議與披露。',
  investmentAssetInformation: '投資與資產資料',
  npwpNumbersIdn: 'NPWP號碼（15位數字）或其他',
  panNumbersInd: 'PAN號碼（如AFZPK7190K）或其他',

  // Tax and regulatory
  oaSelectWhetherTax: '是否有稅號',
};
