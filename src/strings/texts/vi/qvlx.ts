/**
 * Holds Vietnamese wording for tax numbers and a combined agreement page. The agreement text
 * quotes the button label "Tiếp tục", which equals oaContinue in open-account.ts, so relabelling
 * the button means updating this sentence as well.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    'Tôi tuyên bố rằng thông tin mở tài khoản do tôi cung cấp là đúng sự thật và chính xác, và tôi đồng ý thông báo cho Corvan qua điện thoại hoặc email nếu có bất kỳ thay đổi nào. Khi nhấn nút "Tiếp tục", bạn đồng ý tham gia và tuân thủ các thỏa thuận và thông báo tiết lộ liên quan.',
  investmentAssetInformation: 'Thông tin đầu tư và tài sản',
  npwpNumbersIdn: 'Số NPWP (số có 15 chữ số) hoặc số khác',
  panNumbersInd: 'Số PAN (ví dụ: AFZPK7190K) hoặc số khác',

  // Tax and regulatory
  oaSelectWhetherTax: 'Có mã số thuế',
};
