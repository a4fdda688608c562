/**
 * Holds the Vietnamese wording for the general account-opening pages: navigation and form
 * messages, the country questions and the drawn signature. The object is plain data with no logic,
 * so a screen picks a string by key, and renaming a key breaks whoever reads it. Strings with %s
 * are templates that need the name of a field before they are shown.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'Mở tài khoản',
  oaNavTitleNew: 'Mở tài khoản trong 5 phút',
  labelCustomerService: 'Dịch vụ khách hàng',
  labelHelp: 'Giải thích',
  oaContinue: 'Tiếp tục',
  oaRetry: 'Thử lại',
  oaIKnow: 'Tôi đã hiểu',
  oaPleaseSelect: 'Vui lòng chọn %s',
  oaPleaseInput: 'Vui lòng nhập %s',
  oaInvalidError: 'Vui lòng điền %s đúng và chính xác',
  oaTooLongTips: 'Nội dung vượt quá độ dài cho phép, vui lòng nhập lại',
  oaChooseCountryRegion: 'Chọn quốc gia/khu vực',
  oaRecommend: 'Phổ biến',

  // Country step
  oaSelectCountry: 'Thông tin quốc gia',
  oaSelectCountryDescription: 'Giải thích về thông tin quốc gia',
  oaCountry: 'Quốc tịch',
  oaCountryDescription:
    ': Tư cách pháp lý của một người là người có quốc tịch hoặc công dân của một quốc gia. Giấy tờ tùy thân bạn cung cấp khi mở tài khoản phải khớp với quốc tịch của bạn. Ví dụ: nếu bạn có quốc tịch Trung Quốc, vui lòng cung cấp chứng minh nhân dân Trung Quốc của bạn.',
  oaBornCountry: 'Quốc gia/khu vực nơi sinh',
  oaLiveCountry: 'Quốc gia/khu vực cư trú hiện tại',
  oaLiveCountryDescription:
    ': Quốc gia/khu vực pháp lý mà bạn hiện đang cư trú khi mở tài khoản với Corvan Brokers.',
  oaTaxCountry: 'Quốc gia/khu vực cư trú thuế',
  oaTaxCountryDescription:
    ': Quốc gia thường trú và quốc gia cư trú thuế trong hầu hết trường hợp là một. Đây là quốc gia nơi bạn sinh sống và nộp thuế.',
  oaTaxCountryMustSameLive: 'Quốc gia cư trú thuế phải trùng với quốc gia cư trú',
  oaTelCodeExplainTitle:
    'Vui lòng giải thích vì sao quốc gia/khu vực của số điện thoại di động khác với quốc gia/khu vực cư trú của bạn',
  oaTelCodeExplainErrorMessage: 'Vui lòng nhập chi tiết',
  accountOpenBlock: 'Không thể mở tài khoản ở khu vực hiện tại của bạn.',
  hkAccountOpenBlock:
    'Không thể mở tài khoản ở khu vực hiện tại của bạn. Nếu vẫn muốn mở tài khoản, bạn có thể dùng thử Corvan Trade hoặc tải xuống từ một cửa hàng ứng dụng ở nước ngoài.',

  // Drawn signatures
  ipoSignatureTitle: 'Tài khoản IPO',
  oaFinish: 'Hoàn tất',
  oaHandSigTips: 'Ký tên của bạn vào khoảng trống này',
  oaPleaseInputSignName: 'Vui lòng ký tên',
  oaRewrite: 'Ký lại',
  oaYouSign: 'Chữ ký của bạn',
};
