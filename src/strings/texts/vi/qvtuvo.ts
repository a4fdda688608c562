/**
 * Supplies the Vietnamese wording for an account-opening flow that asks for an IRD number and a
 * New Zealand driving licence or passport. It is a flat map from text key to finished string, with
 * no substitution slots, so a caller can show each value as it stands. The keys don't recur in
 * steps.ts, so merging the two maps in either order loses nothing.
 * taxDisclosuresTermsConditionsLink repeats, letter for letter, the capitalised phrase inside
 * taxDisclosuresTerms, so reword both together. oaOcrTipsText holds three numbered tips in one
 * string, parted by newline characters, and needs a display that keeps line breaks.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: 'Bạn cần kiểm tra các điều khoản có liên quan trên trang',
  irdNumber: 'Số IRD',
  irdNumberFaster: 'Quá trình mở tài khoản sẽ nhanh hơn nếu bạn cung cấp số IRD',
  regulatoryInformation: 'Thông tin theo quy định',
  taxDisclosuresTerms:
    'Tôi đã đọc, hiểu và đồng ý với tất cả các THÔNG BÁO TIẾT LỘ, ĐIỀU KHOẢN VÀ ĐIỀU KIỆN, xác nhận rằng thông tin tôi cung cấp là đúng sự thật, đầy đủ và chính xác, và đồng ý thông báo kịp thời cho Corvan Brokers nếu có bất kỳ thay đổi nào đối với thông tin tôi đã cung cấp.',
  taxDisclosuresTermsConditionsLink: 'THÔNG BÁO TIẾT LỘ, ĐIỀU KHOẢN VÀ ĐIỀU KIỆN',
  taxResifencyInformation: 'Vui lòng cung cấp thông tin về nơi cư trú thuế của bạn',

  // Investment experience and options trading
  understandBackgroundInvesting: 'Làm tốt lắm! Bạn sắp hoàn tất rồi.',
  understandBackgroundInvestingBehaviour:
    'Theo yêu cầu của pháp luật, Corvan Brokers cần phải hiểu về lý lịch và hành vi đầu tư của bạn. Đừng lo lắng, một ước tính là tất cả những gì chúng tôi cần.',

  // Agreements and consent
  oaAgreementButtonTextTuvo: 'Gửi đơn đăng ký',

  // Employer and employment
  oaEmployerNzxMembers: 'Vui lòng nêu chi tiết',
  oaEmployerNzxMembersTips:
    'Nhân viên của một công ty tham gia thị trường NZX; thành viên gia đình trực hệ của nhân viên đó; hoặc công ty gia đình hay quỹ tín thác gia đình của người nêu trên.',

  // Document recognition
  oaOcrDialogManually: 'Nhập thủ công',
  oaOcrDialogTips: 'Vui lòng quét giấy phép lái xe hoặc hộ chiếu New Zealand của chính bạn',
  oaOcrDialogTitle: 'Ảnh giấy tờ không đạt yêu cầu',
  oaOcrExample: 'Ví dụ:',
  oaOcrSubtitle: 'Vui lòng tải lên giấy phép lái xe hoặc hộ chiếu New Zealand của bạn',
  oaOcrTips: 'Mẹo:',
  oaOcrTipsText:
    '1. Vui lòng đặt giấy phép lái xe hoặc hộ chiếu nằm phẳng khi chụp ảnh\n2. Đảm bảo viền giấy phép lái xe hoặc hộ chiếu đầy đủ và chữ hiện rõ\n3. Nếu không có gì xảy ra khi bạn nhấn tải lên, trước tiên vui lòng kiểm tra xem quyền truy cập camera đã bật chưa',
  oaOcrTitle: 'Điền tự động',
  oaOcrToastTooManyTimes: 'Không nhận dạng được thông tin giấy tờ, bạn có thể điền thủ công',

  // Prompts
  oaPleaseInputTaxNumberTuvo: 'Vui lòng nhập số IRD',

  // Tax
  oaTaxInformationCheckWrong: 'Mã số thuế của bạn không đúng, vui lòng kiểm tra và điền lại',
  oaTaxInformationTitle: 'Thông tin thuế và thông tin theo quy định',
};
