/**
 * Holds the English words for tax numbers and a combined agreement page. The agreement quotes the
 * button "Continue", whose label is oaContinue in the area "open-account", so the two have to
 * change together.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    'I declare that the account opening information provided by me is true and accurate, and I agree to inform Corvan by phone or email if there are any changes. By clicking the "Continue" button, you agree to enter into and abide by the relevant agreements and disclosures.',
  investmentAssetInformation: 'Investment and Asset Information',
  npwpNumbersIdn: 'NPWP numbers (a 15-digit number) or other',
  panNumbersInd: 'PAN number (e.g. AFZPK7190K) or other',

  // Tax and regulatory
  oaSelectWhetherTax: 'Has tax ID',
};
