/*
 * Holds the Vietnamese wording for the account-opening steps, from location check and identity
 * documents to assets, trading experience, tax forms and completion. Contact details flow in from
 * the platform settings through template literals, while the other entries are plain constants.
 * Those templates run once, when the module loads, so replacing a value in contacts afterwards
 * leaves the strings built here unchanged. The remaining gaps are %s marks, which stay in the text
 * for the caller to fill at display time. Some sentences are split over several keys and need
 * joining in order around a link or contact detail.
 */
import { contacts } from '../../../platform/settings.ts';

/**
 * Keep the number and order of %s marks when rewording: oaExpTradeYearsTooLow takes the product
 * first and the years second, so oaOptions and 2 give "Để mở quyền truy cập giao dịch quyền chọn,
 * bạn cần có ít nhất 2 năm kinh nghiệm giao dịch liên quan". oaStock, oaOptions and oaFutures are
 * lower case to fit inside such sentences. Edge punctuation belongs to split sentences:
 * descOpenAccountBaseInfoTipsNzl2 opens with a full stop and ends with a bracket that Nzl3 closes.
 * Numbers in keys are identifiers, not positions: oaAssetInfoOpenAccountPurpose goes from 2 to 4,
 * so renumbering would break lookups by key.
 */
export default {
  whatsappOpeningAccount: 'Xin chào',
  tradeTypesMissing:
    'Dữ liệu về loại giao dịch bị lỗi, vui lòng liên hệ dịch vụ khách hàng của chúng tôi',
  oaCrsRule1Au:
    'Corvan Brokers (AU) Pty Limited, “QVAU”, được yêu cầu xác định xem bạn, với tư cách là một cá nhân hoặc cá nhân kinh doanh, có phải là ‘đối tượng cư trú thuế’ của bất kỳ quốc gia nào ngoài Úc theo Tiêu chuẩn Báo cáo Chung (“CRS”) của OECD hay không. Mỗi quốc gia có quy tắc riêng để xác định nơi cư trú thuế. Để biết thêm thông tin về nơi cư trú thuế, vui lòng tham khảo ý kiến cố vấn thuế của bạn hoặc đọc thông tin tại',
  oaCrsRule2Au:
    '\nNếu bạn là đối tượng nộp thuế thuế ở bất kỳ quốc gia nào khác, QVAU có thể có nghĩa vụ pháp lý phải báo cáo thông tin của bạn, cùng với các tài khoản bạn nắm giữ tại QVAU, cho Cơ quan Thuế Úc; cơ quan này có thể chia sẻ hoặc trao đổi thông tin đó với quốc gia liên quan.',
  oaCrsRule3Au:
    '\nThông tin bạn cung cấp giúp chúng tôi lưu giữ chính xác hồ sơ về nơi cư trú thuế của bạn. Thông tin này có hiệu lực cho đến khi có thay đổi về hoàn cảnh khiến thông tin không còn đúng hoặc không còn đầy đủ; khi đó, bạn phải thông báo cho chúng tôi và cung cấp bản tự chứng nhận cập nhật.',
  oaNotLegallyRequiredExplain:
    'Dòng 6b. Bạn có thể đánh dấu vào ô ở dòng 6b này nếu pháp luật không bắt buộc bạn phải có mã số thuế nước ngoài (FTIN) của khu vực pháp lý nơi bạn cư trú, kể cả khi khu vực pháp lý đó không cấp FTIN. Khi đánh dấu vào ô này, bạn được coi là đã giải thích lý do không cung cấp FTIN ở dòng 6a. Nếu muốn giải thích thêm, bạn có thể viết ở lề của biểu mẫu hoặc trên một bản giải trình riêng đính kèm biểu mẫu.',

  // Names of controls without a visible text
  labelClear: 'Xóa',
  labelUploaded: 'Đã tải lên',
  labelDate: 'Ngày tháng',
  labelYear: 'Năm',
  labelMonth: 'Tháng',
  labelDay: 'Ngày',

  // Location check and mainland-China entry and exit records
  accountopenOtherDocument: 'Mở tài khoản bằng giấy tờ khác',
  accountopenRequire: 'Điều kiện mở tài khoản',
  cDetail1:
    'Chúng tôi đã nhận được đơn đăng ký mở tài khoản của bạn. Rất tiếc, vì lý do quy định tại địa phương, hiện chúng tôi không thể mở tài khoản cho cư dân Trung Quốc Đại lục. Nếu bạn đang ở Hồng Kông hoặc nước ngoài, vui lòng cung cấp bằng chứng về việc lưu trú hiện tại của bạn ở đó (chẳng hạn như tem nhập cảnh, giấy chứng nhận xuất nhập cảnh hoặc thị thực lưu trú Hồng Kông) để tiếp tục đơn đăng ký.',
  cDetail2:
    'Mở chương trình nhỏ WeChat [Cục Di trú] > nhấn [Của tôi] ở góc dưới bên phải > xác minh danh tính > nhấn để tra cứu [hồ sơ xuất nhập cảnh] > nhấn để tải xuống',
  cEntryandexit: 'Bạn có thể cung cấp hồ sơ xuất nhập cảnh của mình',
  cEntryandexitrecords: 'Hồ sơ xuất nhập cảnh',
  cFollowingsteps: 'Vui lòng làm theo các bước sau:',
  cIdcard: 'Bạn có chứng minh nhân dân Trung Quốc còn hiệu lực',
  cLocationAllow: 'Cho phép',
  cLocationNotallowed: 'Không cho phép',
  cLocationUpload: 'Vui lòng tải lên tài liệu',
  cOverseas: 'Bạn hiện đang ở một khu vực bên ngoài Trung Quốc Đại lục',
  cPdf: 'Tải hồ sơ đã tải xuống lên đây dưới dạng tệp PDF hoặc JPG',
  cPhonenumber: `Nếu bạn có bất kỳ câu hỏi nào khác, vui lòng liên hệ với Dịch vụ khách hàng của Corvan theo số ${contacts.hotline}.`,
  cSorry:
    'Rất tiếc, hiện chúng tôi không thể cung cấp dịch vụ mở tài khoản cho nhà đầu tư tại Trung Quốc Đại lục',
  failLocation:
    'Không lấy được vị trí. Vui lòng kiểm tra xem quyền truy cập vị trí của ứng dụng đã được bật chưa.',
  getLocation: 'Bạn đang ở:',
  locationAcquire: 'Lấy vị trí của bạn',
  locationAllow:
    'Vui lòng cho phép %s truy cập thông tin vị trí của bạn để bạn có thể tiếp tục sử dụng dịch vụ mở tài khoản.',
  locationSettings:
    'Vui lòng bật vị trí trong phần cài đặt của điện thoại và cho phép %s sử dụng. Sau đó quay lại đây.',

  // Personal information, identity documents and address
  addressSameAsVoterId: 'Địa chỉ giống trên thẻ cử tri',
  canadaAddress: 'Địa chỉ chi tiết tại Canada',
  canadaPof: 'Bằng chứng cư trú trong vòng 12 tháng gần đây',
  chnPassport: 'Số hộ chiếu Trung Quốc',
  collectDetails4accountOpen:
    'Để mở tài khoản cho bạn, pháp luật yêu cầu chúng tôi thu thập một số thông tin về bạn',
  correctFormatDrivingLicence:
    'Vui lòng nhập số giấy phép lái xe đúng định dạng (2 chữ cái + 6 chữ số)',
  descOpenAccountBaseInfoTips:
    'Tôi đồng ý với việc thu thập, sử dụng và tiết lộ thông tin cá nhân của tôi theo Chính sách về Quyền riêng tư của Corvan Brokers, và đồng ý để danh tính của tôi được kiểm tra với cơ quan báo cáo tín dụng, hoặc với cơ quan cấp hay cơ quan lưu giữ hồ sơ chính thức của giấy tờ của tôi, thông qua hệ thống của các bên khác, theo yêu cầu của Đạo luật AML/CTF.',
  descOpenAccountBaseInfoTipsCn:
    'Tôi đồng ý cho phép Corvan Brokers sử dụng và chuyển thông tin cá nhân cơ bản của tôi cho các tổ chức sàng lọc hoặc xác minh thông tin bên thứ ba, nhằm đáp ứng các yêu cầu về thẩm định khách hàng và xác minh thông tin của Luật Chống rửa tiền, cùng các yêu cầu khác được Thỏa thuận Dịch vụ Khách hàng và các Thông báo tiết lộ cho phép.',
  descOpenAccountBaseInfoTipsHelp: 'Trung tâm trợ giúp',
  descOpenAccountBaseInfoTipsNzl1:
    'Bạn vẫn có thể tham gia cùng chúng tôi nếu có hộ chiếu không phải của New Zealand. Chỉ cần làm theo hướng dẫn của chúng tôi trong',
  descOpenAccountBaseInfoTipsNzl2:
    '. Nếu bạn cần hỗ trợ thêm, đội ngũ dịch vụ khách hàng của chúng tôi (',
  descOpenAccountBaseInfoTipsNzl3: ') luôn sẵn sàng giúp bạn.',
  descOpenAccountCompanyDisclosure: `Công ty môi giới thanh toán bù trừ cơ sở của Corvan Brokers là Interactive Brokers (NASDAQ: IBKR), được thành lập năm 1977. Công ty này chịu sự quản lý của Ủy ban Chứng khoán và Giao dịch Hoa Kỳ (SEC) và Ủy ban Giao dịch Hợp đồng Tương lai Hàng hóa (CFTC), đồng thời là thành viên của Cơ quan Quản lý Ngành Tài chính (FINRA), tổ chức tự quản của ngành chứng khoán Hoa Kỳ. Interactive Brokers và các công ty liên kết có tổng vốn chủ sở hữu trên 5 tỷ đô la Mỹ và trung bình 633.000 giao dịch mỗi ngày. Interactive Brokers cung cấp dịch vụ thực hiện lệnh và thanh toán bù trừ cho Corvan Securities.\nInteractive Brokers không khuyến nghị, bảo chứng hay giám sát bất kỳ công ty môi giới nào có giao dịch do mình thanh toán bù trừ, kể cả Corvan Securities, và không chịu trách nhiệm về dịch vụ hay tuyên bố của các công ty đó. Để biết thêm thông tin về Interactive Brokers, vui lòng truy cập ${contacts.clearingSite} hoặc ${contacts.clearingSiteHk}.`,
  doubleDocument1: 'Bạn cần cung cấp số hộ chiếu và số chứng minh nhân dân Trung Quốc',
  doubleDocument2:
    'Chúng tôi khuyên bạn nên dùng giấy phép lái xe New Zealand hoặc hộ chiếu New Zealand để mở tài khoản',
  drivingLicenceVerNumber: 'Vui lòng nhập đúng số phiên bản giấy phép lái xe (3 chữ số)',
  idFirstName: 'Nhập tên của bạn đúng như trên giấy tờ tùy thân',
  idLastName: 'Nhập họ của bạn đúng như trên giấy tờ tùy thân',
  infroConsistentUploadedDoc: 'Vui lòng đảm bảo thông tin khớp với giấy tờ bạn đã tải lên.',
  middleName: 'Tên đệm',
  residenceAddressIdn: 'Địa chỉ cư trú hiện tại',
  streetType: 'Loại đường',
  tuvoFile: 'Số hồ sơ',
  uploadAddressCertification: 'Tải lên bằng chứng cư trú',

  // Document recognition and the edit confirmation
  determineChange: 'Thay đổi',
  editButtonCancel: 'Hủy',
  editButtonUnderstand: 'Chắc chắn',
  nameEditButton: 'Vui lòng đảm bảo rằng %s bạn điền giống với %s trên tài liệu bạn đã tải lên.',
  notificationEditButton: 'Thông báo',
  ocrAdditionalInformation: 'Thông tin bổ sung',
  ocrDocumentInformation: 'Thông tin giấy tờ',
  ocrDocumentType:
    'Loại giấy tờ bạn đã chọn khác với loại giấy tờ thực tế đã tải lên. Bạn cần đổi loại giấy tờ thành "%s" để tiếp tục.',
  ocrDocumentTypeNon: 'Giấy tờ bạn đã tải lên không hợp lệ, vui lòng kiểm tra và tải lên lại.',
  ocrEdit: 'Chỉnh sửa',
  ocrEditToast: 'Vui lòng nhấn Chỉnh sửa trước khi thay đổi.',
  ocrSave: 'Lưu',

  // Completion page of the Australian entity
  auReview12: 'Các loại tài khoản khác',
  auReview2: 'tài khoản chung',
  auReview3: 'tài khoản công ty',
  auReview4: 'tài khoản tín thác',
  auReview5: 'tài khoản quỹ hưu trí tự quản (SMSF)',
  auReview7:
    'Bạn muốn tìm hiểu thêm? Vui lòng nhấn vào liên kết bên dưới để biết đặc điểm của từng loại tài khoản và cách đăng ký:',
  auReview8: 'Tìm hiểu thêm',
  auReview9: `Nếu có câu hỏi, vui lòng liên hệ đội ngũ hỗ trợ khách hàng của chúng tôi (${contacts.supportEmail} hoặc ${contacts.phoneAu}).`,

  // Tax, regulatory items and the QVLX combined page
  auTax1: 'Tôi có mã số thuế',
  auTax2: 'Tôi không có mã số thuế',
  auTax3: 'Bạn có mã số thuế không?',
  auTax4: 'Cho chúng tôi biết mã số thuế của bạn',
  auTax5: 'Mã số thuế Úc (TFN)',

  // Investment experience and options trading
  bond: 'Trái phiếu',
  daily: 'Hàng ngày',
  tuvoInvestmentExperience10: 'Bạn có bao nhiêu kinh nghiệm đầu tư?',
  tuvoInvestmentExperience11: 'Pháp luật yêu cầu chúng tôi thu thập thông tin này',
  tuvoInvestmentExperience12:
    'Điều khoản và điều kiện cùng các thông báo tiết lộ liên quan (điều quan trọng là bạn phải hiểu và đồng ý với các nội dung này)',
  tuvoInvestmentExperience13: 'Bỏ qua',
  tuvoInvestmentExperience3: '0-1 năm kinh nghiệm đầu tư',
  tuvoInvestmentExperience4: '2-4 năm kinh nghiệm đầu tư',
  tuvoInvestmentExperience5: 'Trên 5 năm kinh nghiệm đầu tư',
  tuvoInvestmentExperience6: 'Không có',
  tuvoInvestmentExperience7: 'Giao dịch quyền chọn',
  tuvoInvestmentExperience8:
    'Bạn có muốn mở quyền giao dịch quyền chọn cho tài khoản của mình không?',
  tuvoInvestmentExperience9: 'Vui lòng đọc',

  // Compliance inquiries
  businessTrip: 'Công tác',
  currentlyChinaReasonUsNumber:
    '2. Nếu bạn hiện sống ở Trung Quốc, vui lòng giải thích lý do sử dụng số điện thoại di động Hoa Kỳ.',
  currentlyUsSpent180Days:
    '3. Nếu bạn hiện sống ở Hoa Kỳ, vui lòng xác nhận có phải bạn đã ở Hoa Kỳ 180 ngày liên tục hay không.',
  currentlyUsTaxNumber:
    '4. Nếu bạn hiện sống ở Hoa Kỳ, vui lòng cho biết bạn có phải là đối tượng cư trú thuế của Hoa Kỳ hay không và mã số thuế (TIN) của bạn là gì.',
  familyVisit: 'Thăm gia đình',
  moreDetails: 'Thông tin chi tiết hơn',
  otherReasonSpecify: 'Khác: Vui lòng nêu rõ lý do',
  plsFillTaxNumber: 'Vui lòng điền mã số thuế (TIN) của bạn',
  plsSelectReason: 'Vui lòng chọn lý do',
  residingUsCurrentAddress:
    '1. Số điện thoại bạn cung cấp cho thấy bạn hiện đang cư trú tại Hoa Kỳ. Vui lòng cho biết địa chỉ cư trú hiện tại của bạn',
  sameAddressIdCard: 'Địa chỉ giống trên chứng minh nhân dân',
  studyAbroad: 'Du học',
  travel: 'Du lịch',

  // W-8BEN form
  agreeContiuneOepnAccount: 'Bạn phải đồng ý với nội dung này thì mới có thể tiếp tục mở tài khoản',
  capacityToSign:
    'Tôi chứng nhận rằng tôi có tư cách ký thay cho người được nêu ở dòng 1 của biểu mẫu này.',

  // Hong Kong pages
  area: 'Khu vực',

  // Asset titles and notes
  oaAssetInfoTitle: 'Thông tin tài sản',
  oaAssetInfoTitleQpnz: 'Tình hình tài chính',
  oaAssetInfoTitleTips:
    'Để tuân thủ các yêu cầu về chống rửa tiền của New Zealand, chúng tôi cần hiểu bản chất và mục đích khoản đầu tư của bạn với chúng tôi.',
  oaAssetInfoTitleTipsCn:
    'Mục đích của việc thu thập thông tin tài sản là để hiểu mục đích đầu tư của bạn và thực hiện nghĩa vụ thẩm định khách hàng của Corvan Brokers.',

  // Resource option lists
  oaAnnualIncome2: '25.001$ ~ 50.000$',
  oaAnnualIncome3: '50.001$ ~ 100.000$',
  oaAnnualIncome4: 'Trên 100.000$',
  oaCareerEmployedHk0: 'Chủ doanh nghiệp/thành viên hội đồng quản trị',
  oaCareerEmployedHk1: 'Quản lý cấp cao',
  oaCareerEmployedHk2: 'Quản lý cấp trung/trưởng phòng',
  oaCareerEmployedHk3: 'Trợ lý quản lý',
  oaCareerEmployedHk4: 'Nhân viên hoặc vị trí khác không thuộc cấp quản lý',
  oaCareerSelfEmployedHk0: 'Chủ doanh nghiệp tư nhân/doanh nhân',
  oaCareerSelfEmployedHk1: 'Người làm nghề tự do/lao động thời vụ',
  oaEmpStatus4: 'Nội trợ',
  oaEmpStatus5: 'Nhà giao dịch tại nhà (không có nghề khác)',

  // Annual income
  oaAssetInfoNetAnnualIncome: 'Thu nhập hàng năm (bằng đô la Mỹ)',
  oaAssetInfoNetAnnualIncome0: '0 - 40K',
  oaAssetInfoNetAnnualIncome1: '40K - 45K',
  oaAssetInfoNetAnnualIncome2: '45K - 50K',
  oaAssetInfoNetAnnualIncome3: '50K - 100K',
  oaAssetInfoNetAnnualIncome4: '100K - 150K',
  oaAssetInfoNetAnnualIncome5: '150K - 250K',
  oaAssetInfoNetAnnualIncome7: '500K - 1M',
  oaAssetInfoNetAnnualIncome8: 'Trên 1M',
  oaAssetInfoNetAnnualIncomeTuvo: 'Thu nhập ròng hàng năm (tính theo NZD)',
  oaAssetInfoNetAnnualIncomeStudent: 'Để mở tài khoản, thu nhập ròng hàng năm của bạn phải từ %s.',

  // Net assets
  oaAssetInfoNetAsset: 'Tài sản ròng (bằng đô la mỹ)',
  oaAssetInfoNetAsset10: '25M - 30M',
  oaAssetInfoNetAsset11: '30M - 50M',
  oaAssetInfoNetAssetTuvo: 'Tài sản ròng (tính bằng NZD)',
  oaAssetInfoNetAssetLessNetCurrent: 'Tài sản thanh khoản của bạn không được lớn hơn tài sản ròng.',

  // Total assets
  oaAssetInfoTotalAsset: 'Tổng tài sản (bằng đô la mỹ)',
  oaAssetInfoTotalAsset0: '0 - 20K',
  oaAssetInfoTotalAsset1: '20K - 50K',
  oaAssetInfoTotalAsset2: '50K - 75K',
  oaAssetInfoTotalAsset3: '75K - 100K',
  oaAssetInfoTotalAsset4: '100K-250K',
  oaAssetInfoTotalAsset7: '1M - 5M',
  oaAssetInfoTotalAsset8: '5M - 10M',
  oaAssetInfoTotalAsset9: '10M - 25M',
  oaAssetInfoTotalAsset10: '25M - 50M',
  oaAssetInfoTotalAsset11: 'Trên 50M',
  oaAssetInfoTotalAssetLessNet: 'Tài sản ròng của bạn không được lớn hơn tổng tài sản',

  // Liquid net worth
  oaAssetInfoNetCurrentAsset: 'Giá trị ròng thanh khoản (USD)',
  oaAssetInfoNetCurrentAsset0: '0 - 20K',
  oaAssetInfoNetCurrentAsset8: 'Trên 5M',
  oaAssetInfoNetCurrentAssetLeast:
    'Tài sản thanh khoản của bạn phải ít nhất là %s để mở quyền giao dịch quyền chọn hoặc hợp đồng tương lai.',
  oaAssetInfoNetCurrentAssetLeast2:
    'Tài sản thanh khoản của bạn ít nhất %s để mở tài khoản giao dịch',

  // Expected deposit
  oaAssetInfoExpectedDeposit: 'Tính theo đô la Mỹ, bạn muốn nạp bao nhiêu tiền?',
  oaAssetInfoExpectedDeposit6: '250K - 500K',
  oaAssetInfoExpectedDepositFreq: 'Tần suất nạp tiền dự kiến',
  oaAssetInfoExpectedDepositFreq0: 'Thỉnh thoảng',
  oaAssetInfoExpectedDepositFreq1: 'Hàng tuần',
  oaAssetInfoExpectedDepositFreq2: 'Hàng tháng',
  oaAssetInfoExpectedDepositFreq3: 'Hàng ngày hoặc nhiều lần mỗi ngày',
  oaAssetInfoExpectedDepositTuvo: 'Số tiền nạp dự kiến (tính theo NZD)',
  oaAssetInfoExpectedDepositLessNet: 'Số tiền nạp dự kiến không được lớn hơn tài sản ròng',

  // Investment objective
  oaAssetInfoInvestTarget: 'Mục tiêu đầu tư',
  oaAssetInfoInvestTarget0: 'Đầu cơ',
  oaAssetInfoInvestTarget1: 'Lợi nhuận giao dịch',
  oaAssetInfoInvestTarget2: 'Đầu tư dài hạn',
  oaAssetInfoInvestTarget3: 'Phòng ngừa rủi ro',
  oaAssetInfoInvestTarget4: 'Cổ tức',
  oaAssetInfoInvestTarget5: 'Bảo toàn vốn',
  oaAssetInfoInvestTargetQpnz0: 'Đầu cơ ngắn hạn',
  oaAssetInfoInvestTargetQpnz1: 'Lợi nhuận giao dịch',
  oaAssetInfoInvestTargetQpnz2: 'Tăng trưởng dài hạn',
  oaAssetInfoInvestTargetQpnz3: 'Phòng ngừa rủi ro',
  oaAssetInfoInvestTargetQpnz4: 'Thu nhập từ cổ tức',
  oaAssetInfoInvestTargetQpnz5: 'Bảo toàn vốn',

  // Purpose of the account
  oaAssetInfoOpenAccountPurpose: 'Mục đích mở tài khoản',
  oaAssetInfoOpenAccountPurpose0: 'Giao dịch cổ phiếu',
  oaAssetInfoOpenAccountPurpose1: 'Tham gia các loại hình giao dịch khác nhau',
  oaAssetInfoOpenAccountPurpose2: 'Chuyển cổ phiếu',
  oaAssetInfoOpenAccountPurpose4: 'Giao dịch bằng thuật toán',
  oaAssetInfoOpenAccountPurpose5:
    'Tham gia chương trình quyền chọn cổ phiếu dành cho nhân viên hoặc nhận cổ phiếu theo chương trình này',
  oaAssetInfoOpenAccountPurpose6: 'Khác (vui lòng nêu rõ)',
  oaAssetInfoOpenAccountPurpose10: 'như giao dịch ngoại hối, hợp đồng tương lai và quyền chọn',
  oaAssetInfoOpenAccountPurposeTuvo1: 'Xây dựng danh mục đầu tư',
  oaAssetInfoOpenAccountPurposeTuvo2: 'Tiết kiệm cho tuổi nghỉ hưu',
  oaAssetInfoOpenAccountPurposeTuvo3:
    'Đầu tư vào nhiều loại tài sản để đa dạng hóa toàn bộ danh mục đầu tư',
  oaAssetInfoOpenAccountPurposeTuvo4:
    'Hạn chế rủi ro đầu tư thông qua phái sinh và các loại tài sản khác',
  oaAssetInfoOpenAccountPurposeTuvo5: 'Tìm kiếm lợi nhuận ngắn hạn thông qua đầu cơ',
  oaAssetInfoOpenAccountPurposeQpnz0: 'Giao dịch cổ phiếu',
  oaAssetInfoOpenAccountPurposeQpnz1: 'Giao dịch quyền chọn/hợp đồng tương lai',
  oaAssetInfoOpenAccountPurposeQpnz2: 'Chuyển cổ phiếu',
  oaAssetInfoOpenAccountPurposeQpnz3: 'Tham gia IPO',
  oaAssetInfoOpenAccountPurposeQpnz4: 'Giao dịch bằng thuật toán',
  oaAssetInfoOpenAccountPurposeQpnz5:
    'Nhận cổ phiếu theo chương trình quyền chọn cổ phiếu dành cho nhân viên',
  oaAssetInfoOpenAccountPurposeQpnz6: 'Khác, vui lòng nêu rõ_____',
  oaAssetInfoOpenAccountPurposeTitle:
    'Mục đích mở tài khoản với Corvan Brokers là gì? (đánh dấu vào tất cả tùy chọn phù hợp)',

  // Sources of funds and wealth
  oaAssetInfoFundTradeItem1: 'Tất cả',
  oaAssetInfoFundTradeItem3: 'Thừa kế',
  oaAssetInfoFundTradeItem4: 'Tiền tiết kiệm và đầu tư',
  oaAssetInfoSgSourceWealth0: 'Tiền lương',
  oaAssetInfoSgSourceWealth1: 'Tiền tiết kiệm',
  oaAssetInfoSgSourceWealth2: 'Tiền cho thuê',
  oaAssetInfoSgSourceWealth3: 'Kinh doanh',
  oaAssetInfoSgSourceWealth4: 'Đầu tư',
  oaAssetInfoSgSourceWealth5: 'Thừa kế',
  oaAssetInfoSgSourceWealth6: 'Lương hưu',
  oaAssetInfoSgSourceWealth7: 'Khác',
  oaAssetInfoSourceWealth: 'Nguồn vốn',
  oaAssetInfoSourceWealth0: 'Lương hưu/phúc lợi hưu trí (chính phủ)',
  oaAssetInfoSourceWealth1: 'Thu nhập từ việc làm',
  oaAssetInfoSourceWealth2: 'Trợ cấp khuyết tật/thôi việc/thất nghiệp',
  oaAssetInfoSourceWealth4: 'Tiền chu cấp/từ vợ hoặc chồng',
  oaAssetInfoSourceWealth5: 'Tiền lãi/cổ tức',
  oaAssetInfoSourceWealth6: 'Thừa kế/quà tặng',
  oaAssetInfoSourceWealth7: 'Lợi nhuận giao dịch trên thị trường',
  oaAssetInfoSourceWealthDetailTips: 'Vui lòng nhập chi tiết nguồn gốc tài sản',
  oaAssetInfoSourceWealthTips: 'Vui lòng chọn nguồn gốc tài sản',

  // Agreements and consent
  oaAgree: 'Đồng ý',
  oaAgreeBack: 'Tiếp tục',
  oaAgreementButtonText: 'Đồng ý và tiếp tục',
  oaAgreementConfirmAu1:
    'Tôi đã đọc và đồng ý với tất cả các thỏa thuận. Tôi tuyên bố, theo hiểu biết tốt nhất của tôi, rằng thông tin được cung cấp là đúng sự thật và chính xác, và tôi sẽ thông báo cho Corvan Brokers (AU) nếu có bất kỳ thay đổi nào.',
  oaAgreementConfirmAu21: 'Tôi xác nhận rằng tôi là',
  oaAgreementConfirmAu22: 'người dùng không chuyên nghiệp',
  oaAgreementConfirmAu23:
    'đối với mục đích dữ liệu thị trường. Hoặc nếu tôi là người dùng chuyên nghiệp, tôi xác nhận rằng tôi sẽ liên hệ với Corvan Brokers (AU) ngay lập tức.',
  oaAgreementConfirmTips: 'Bạn cần đồng ý với tài liệu trên',
  oaAgreementTipsCn:
    'Tôi đã đọc và đồng ý tuân thủ tất cả các thỏa thuận, tuyên bố và tiết lộ nêu trên. Tôi cam kết rằng thông tin mở tài khoản do tôi cung cấp là đúng sự thật và chính xác, và tôi đồng ý thông báo cho Corvan Brokers qua điện thoại hoặc email nếu có bất kỳ thay đổi nào.',
  oaAgreementTipsNew:
    'Tôi tuyên bố rằng thông tin mở tài khoản do tôi cung cấp là đúng sự thật và chính xác và đồng ý thông báo cho Corvan Brokers qua điện thoại hoặc email nếu có bất kỳ thay đổi nào.',
  oaAgreementTitle: 'Thỏa thuận chung và thông báo tiết lộ',
  oaBackContinue: 'Tiếp tục',

  // Personal data, documents and addresses
  oaAddress: 'Địa chỉ',
  oaAgeMoreThan120: 'Không hỗ trợ mở tài khoản cho người trên 120 tuổi',
  oaAgeUnder18: 'Tuổi không được dưới 18',
  oaBaseInfoClick: 'nhấn vào đây',
  oaBaseInfoErrorTips: 'Nếu thông tin được nhận dạng không đúng, vui lòng nhấn vào đây để sửa',
  oaBaseInfoPhoneTips:
    'Số điện thoại di động được dùng để nhận mã xác minh qua SMS cho hoạt động chứng khoán. Vui lòng đảm bảo số điện thoại di động bạn điền là có thật và đang hoạt động',
  oaBasicInformation: 'Thông tin cá nhân',
  oaBasicInformationTips:
    'Trước khi đưa bạn đến với thị trường toàn cầu, chúng tôi cần xác minh thông tin của bạn và đặt một số câu hỏi để tuân thủ luật chống rửa tiền.',
  oaBirthday: 'Ngày sinh',
  oaChineseAddressOcrFailed:
    'Không đọc được địa chỉ trên chứng minh nhân dân, vui lòng tải lên lại ảnh rõ hơn hoặc chọn không dùng địa chỉ trên chứng minh nhân dân',
  oaCity: 'Thành phố',
  oaConfirmOverseaIdLongTimeValid: 'Không thời hạn',
  oaDate: 'Ngày',
  oaDetailAddress: 'Địa chỉ chi tiết',
  oaDocumentNumber: 'Số giấy tờ',
  oaDocumentNumberDriver: 'Số giấy phép lái xe',
  oaDocumentNumberPassport: 'Số hộ chiếu',
  oaDrivingNumber: 'Số thẻ giấy phép lái xe',
  oaDrivingState: 'Bang cấp giấy phép lái xe',

  // Singapore customer account review
  oaCarCstQuaYear: 'Năm đạt chứng chỉ/bằng cấp',
  oaCarInvestExp: 'Kinh nghiệm đầu tư',

  // Occupation and employer
  oaBankIndustry: 'Ngành ngân hàng',
  oaCompanyAddress: 'Địa chỉ công ty',
  oaCompanyAddressDetail: 'Địa chỉ công ty',
  oaCompanyAddressDetailHint:
    'Vui lòng điền địa chỉ đầy đủ của công ty bạn, chẳng hạn như 10 Napier St',
  oaCompanyCountry: 'Quốc gia/khu vực của công ty',
  oaCompanyName: 'Tên đầy đủ của công ty',
  oaCompanyNameHint: 'Vui lòng điền đầy đủ tên công ty của bạn, chẳng hạn như Corvan Brokers',
  oaConfirmEmployerRelationship1:
    'Tôi và các thành viên gia đình trực hệ của tôi đều không phải là người môi giới chứng khoán đã đăng ký, cũng không phải là nhân viên của bất kỳ sàn giao dịch chứng khoán, công ty tham gia thị trường NZX, tổ chức quản lý, công ty môi giới chứng khoán hoặc hợp đồng tương lai nào, hay của các công ty liên kết hoặc bên có lợi ích liên quan của các tổ chức đó.',
  oaConfirmEmployerRelationship2:
    'Tôi không phải là giám đốc của một công ty niêm yết, cổ đông hoặc người ra quyết định nắm giữ 10% cổ phần trở lên.',
  oaConfirmEmployerRelationship3:
    'Tôi và các thành viên gia đình trực hệ của tôi đều không làm việc cho công ty tham gia thị trường NZX và không bị coi là Người thuộc diện quy định (Prescribed Person).',
  oaConfirmEmployerSgRelationship1:
    'Chủ tài khoản và các thành viên gia đình trực hệ đều không đăng ký là đại lý môi giới, và không phải là nhân viên, giám đốc (thành viên hội đồng quản trị) hay chủ sở hữu của công ty môi giới chứng khoán hoặc hàng hóa, ngân hàng, quỹ phòng hộ, công ty dịch vụ tài chính khác hoặc công ty niêm yết',
  oaConfirmEmployerSgRelationship2:
    'Chủ tài khoản và các thành viên gia đình trực hệ đều không phải là giám đốc (thành viên hội đồng quản trị) kiểm soát trên 5% cổ phần của một công ty niêm yết, và không phải là người điều hành công ty niêm yết.',
  oaConfirmEmployerSgRelationship3:
    'Chủ tài khoản chưa từng bị bất kỳ đại lý môi giới, tổ chức sàn giao dịch hoặc cơ quan quản lý tài chính nào điều tra hoặc khởi kiện',
  oaConfirmEmployerSgRelationship4:
    'Hiện tại, chủ tài khoản và các thành viên gia đình trực hệ đều không phải là người có ảnh hưởng chính trị (PEP), không dự định trở thành PEP và chưa từng là PEP',
  oaConfirmEmployerSgRelationship5:
    'Chủ tài khoản và các thành viên gia đình trực hệ đều không tham gia, không kinh doanh, không làm thuê và không thuê người làm trong các hoạt động sau: đổi tiền; đại lý chuyển tiền; cầm đồ; cung cấp phương tiện lưu trữ giá trị trên Internet (như ví điện tử)',

  // Account type
  oaCanOnlyChooseAccount: 'Rất tiếc, bạn chỉ có thể chọn',
  oaCashAccount: 'Tài khoản tiền mặt',
  oaCashCanNot: 'Tài khoản tiền mặt không hỗ trợ giao dịch %s và %s',

  // Proof of address
  oaCredProofAddressNoSameTips: 'Nếu tắt tùy chọn này, bạn không cần tải lên bằng chứng cư trú',
  oaCredProofTips:
    'Bằng chứng cư trú trong vòng 6 tháng gần đây, có họ tên đầy đủ và địa chỉ (trừ sổ hộ khẩu)',
  oaCredProofType: 'Loại bằng chứng cư trú',
  oaCredProofType0: 'Sổ hộ khẩu (trang đầu và trang của tôi)',
  oaCredProofType1: 'Hóa đơn gốc tiền nước, điện và gas',
  oaCredProofType2: 'Sao kê ngân hàng',
  oaCredProofType3: 'Giấy tờ khác',

  // CRS self-certification
  oaCrsAgree1:
    'Tôi xác nhận rằng tất cả các thông tin trong chứng nhận này là đúng sự thật và chính xác. Tôi sẽ thông báo ngay cho Corvan về bất kỳ thay đổi nào đối với thông tin đó, kể cả mọi thay đổi về hoàn cảnh ảnh hưởng đến tình trạng cư trú thuế của người được nêu trong chứng nhận này, và sẽ nhanh chóng cung cấp cho Corvan mọi thông tin bổ sung hoặc bản tự chứng nhận được cập nhật phù hợp.\n\n',
  oaCrsAgree2: `Tôi cũng ủy quyền cho Corvan xử lý thông tin cá nhân trong chứng nhận này theo Điều khoản và Điều kiện Chung của Corvan (như thể tôi là chủ tài khoản hoặc khách hàng của Corvan), được đăng trực tuyến tại ${contacts.termsSite}.\nTôi đã đọc và hiểu các điều khoản và điều kiện đó và, đặc biệt, tôi thừa nhận rằng:\n\n`,
  oaCrsAgree3:
    '1. Corvan có thể thu thập thông tin cá nhân về tôi cho các mục đích được mô tả trong các điều khoản và điều kiện đó, từ bất kỳ người nào có thể cung cấp cho Corvan thông tin đó.\n\n',
  oaCrsAgree4:
    '2. Khi Corvan và/hoặc các nhà cung cấp bên thứ ba của Corvan thu thập thông tin cá nhân về tôi, tôi cho phép Corvan và các nhà cung cấp đó tiết lộ thông tin ấy cho nhau để giúp Corvan cung ứng và quản lý các dịch vụ của mình.\n\n',
  oaCrsAgree5:
    '3. Thông tin trong chứng nhận này và về (các) tài khoản tôi nắm giữ có thể được báo cáo cho Cơ quan Thuế New Zealand (Inland Revenue Department, “IRD”); cơ quan này có thể trao đổi thông tin đó với cơ quan thuế của các quốc gia hoặc khu vực pháp lý nơi tôi có thể là đối tượng cư trú thuế, theo các thỏa thuận trao đổi thông tin tài khoản tài chính.\n\n',
  oaCrsAgree6:
    'Tôi chứng nhận rằng, đối với tất cả (các) tài khoản liên quan đến chứng nhận này, tôi là Chủ tài khoản duy nhất hoặc được ủy quyền ký thay cho Chủ tài khoản.\n\n',
  oaCrsAgree7:
    'Khi nhập chữ ký của mình và gửi qua Internet, tôi xác nhận rằng thông tin trong biểu mẫu này là chính xác và chữ ký điện tử của tôi tương đương với chữ ký viết tay của tôi. Tôi đồng ý chịu sự ràng buộc của biểu mẫu này và đồng ý sử dụng hồ sơ điện tử làm bằng chứng về sự đồng ý của tôi.\n\n',
  oaCrsForm: 'Mẫu tự chứng nhận CRS',
  oaCrsRule1:
    'Corvan được yêu cầu xác định xem bạn, với tư cách là một cá nhân hoặc cá nhân kinh doanh, có phải là đối tượng cư trú thuế của bất kỳ quốc gia nào ngoài New Zealand (“NZ”) theo Tiêu chuẩn Báo cáo Chung (“CRS”) của OECD, đã được đưa vào pháp luật New Zealand, hay không. Mỗi quốc gia có quy tắc riêng để xác định nơi cư trú thuế. Để biết thêm thông tin về nơi cư trú thuế, vui lòng tham khảo ý kiến cố vấn thuế của bạn hoặc đọc thông tin tại:\n',
  oaCrsRule2:
    '\nNếu bạn là đối tượng nộp thuế ở bất kỳ quốc gia nào khác, Corvan có thể có nghĩa vụ pháp lý phải báo cáo thông tin của bạn và các tài khoản bạn nắm giữ tại Corvan cho Cơ quan Thuế New Zealand (Inland Revenue Department, “IRD”); cơ quan này có thể chia sẻ thông tin đó với cơ quan thuế của quốc gia liên quan.\n',
  oaCrsRule3:
    'Nếu thông tin sau đây thay đổi, vui lòng thông báo kịp thời cho chúng tôi và cung cấp giấy tờ chứng nhận tương ứng:',
  oaCrsSgpDeclarationSign:
    'Tuyên bố và Chữ ký\n\n1. Tôi hiểu và đồng ý rằng thông tin trong tài liệu này chịu sự điều chỉnh của các điều khoản và điều kiện giữa Chủ tài khoản và QVSPL, trong đó quy định cách QVSPL có thể sử dụng và chia sẻ thông tin này để tuân thủ luật và quy định hiện hành.\n\n2. Tôi đồng ý để QVSPL thu thập, sử dụng và tiết lộ thông tin trong biểu mẫu này, kể cả việc tiết lộ cho các cơ quan chính phủ tại Singapore hoặc nơi khác.\n\n3. Tôi tuyên bố rằng thông tin trong biểu mẫu này là đúng sự thật, chính xác và đầy đủ. Tôi sẽ thông báo cho QVSPL về mọi thay đổi trong vòng 30 ngày và cung cấp giấy tờ chứng minh nếu được yêu cầu.\n\n4. Nếu tôi ký với tư cách là cha mẹ, người giám hộ, người nhận tín thác hoặc đại diện được ủy quyền của Chủ tài khoản, tôi cam đoan rằng tôi có quyền ký biểu mẫu này thay cho Chủ tài khoản, và Chủ tài khoản đã đồng ý để QVSPL xử lý dữ liệu cá nhân của họ.\n\n',
  oaCrsSgpId: 'Số NRIC/hộ chiếu',
  oaCrsSgpNote:
    'Vui lòng lưu ý:\n1. Vui lòng điền vào biểu mẫu này nếu bạn là chủ tài khoản cá nhân, cá nhân kinh doanh hoặc chủ doanh nghiệp tư nhân. Đối với tài khoản chung, mỗi chủ tài khoản phải điền một biểu mẫu riêng.\n2. Nếu bạn ký thay cho người khác, vui lòng nêu rõ tư cách ký của bạn và số NRIC hoặc số hộ chiếu của bạn. Nếu bạn ký theo giấy ủy quyền, vui lòng đính kèm bản sao có chứng thực của giấy đó.\n3. Nếu nơi cư trú thuế của bạn có bất kỳ thay đổi nào, vui lòng thông báo cho Corvan Brokers (Singapore) Pte Ltd (“QVSPL”) bằng biểu mẫu cập nhật trong vòng 30 ngày.\n4. QVSPL không cung cấp tư vấn thuế. Nếu bạn có câu hỏi, vui lòng tham khảo ý kiến cố vấn thuế chuyên nghiệp hoặc xem trang web của OECD và IRAS.\n\n',
  oaCrsSgpPlaceBirth: 'Nơi sinh',
  oaCrsSgpPostalCode: 'Mã bưu chính',

  // Completion and flow
  oaClickBack: 'Quay lại',
  oaClickReadyFund: 'Chuẩn bị nạp tiền',
  oaCompleteTips:
    'Đơn đăng ký tài khoản của bạn đã được gửi thành công và thường được phê duyệt trong vòng 3 giờ. Chúng tôi sẽ liên hệ với bạn nếu cần thêm thông tin hoặc giấy tờ.',
  oaDatePickerDone: 'Xong',

  // Employment status
  oaEmpStatusHk0: 'Có việc làm (toàn thời gian)',
  oaEmpStatusHk1: 'Tự kinh doanh, có công ty',
  oaEmpStatusHk2: 'Tự kinh doanh, không có công ty',
  oaEmpStatusHk3: 'Học sinh/sinh viên',
  oaEmpStatusHk4: 'Đã nghỉ hưu',
  oaEmpStatusHk5: 'Nội trợ (vợ hoặc chồng)',
  oaEmpStatusHk6: 'Thất nghiệp',
  oaEmpStatusLx0: 'Có việc làm',
  oaEmpStatusLx1: 'Tự kinh doanh',
  oaEmpStatusLx2: 'Không có việc làm',
  oaEmpStatusSgp2: 'Sinh viên/thực tập sinh',
  oaEmpStatusSgp4: 'Nội trợ',
  oaEmpStatusSgp5: 'Nhà giao dịch tại nhà (không có nghề khác)',
  oaEmpStatusSgp6: 'Tự kinh doanh, không có công ty',
  oaEmpStatusQvnz1: 'Doanh nhân',

  // Employer and employment
  oaEmployerCompanyCode: 'mã cổ phiếu của công ty',
  oaEmployerCompanyName: 'Tên công ty và mối quan hệ với chủ tài khoản',
  oaEmployerConfirm:
    'Việc mở tài khoản chứng khoán cần có xác nhận của chủ lao động; việc xác nhận sẽ được thực hiện sau qua email',
  oaEmploymentBusiness: 'Ngành nghề',
  oaEmploymentCareer: 'Nghề nghiệp',
  oaEmploymentStatus: 'Tình trạng việc làm',
  oaHasNo: 'Không có',

  // Experience
  oaExpKnowledgeLevel: 'Mức kiến thức',
  oaExpKnowledgeLevel0: 'Hạn chế',
  oaExpKnowledgeLevel2: 'Phong phú',
  oaExpTradeKnowledgeTooLow:
    'Việc mở %s yêu cầu kinh nghiệm đầu tư của bạn phải tốt hoặc phong phú',
  oaExpTradeKnowledgeTooLowTuvo:
    'Bạn cần có ít nhất mức kiến thức tốt để mở chức năng giao dịch này',
  oaExpTradeTimes: 'Giao dịch mỗi năm',
  oaExpTradeTimes0: 'Dưới 100 lần',
  oaExpTradeTimes1: 'Trên 100 lần',
  oaExpTradeTimes2: '0-5',
  oaExpTradeTimes3: '6-15',
  oaExpTradeTimes4: '16-50',
  oaExpTradeTimes5: '50-100',
  oaExpTradeTimes6: 'Trên 100',
  oaExpTradeTimes7: 'Dưới 30 lần',
  oaExpTradeTimes8: 'Trên 30 lần',
  oaExpTradeTimesTooLow: 'Để mở quyền giao dịch %s, bạn cần có trên 100 giao dịch mỗi năm',
  oaExpTradeTimesTooLowSgp:
    'Tổng số lần giao dịch phải nhiều hơn 6 lần để mở quyền truy cập giao dịch %s',
  oaExpTradeYears: 'Số năm giao dịch',
  oaExpTradeYears0: '0 năm',
  oaExpTradeYears1: '1 năm',
  oaExpTradeYears2: '2 năm',
  oaExpTradeYears3: '3 năm',
  oaExpTradeYears4: '4 năm',
  oaExpTradeYears5: '5 năm',
  oaExpTradeYears6: '6-10 năm',
  oaExpTradeYears7: 'hơn 10 năm',
  oaExpTradeYears8: '0-1',
  oaExpTradeYears9: '2-4',
  oaExpTradeYears10: '5+',
  oaExpTradeYearsTooHigh: 'Số năm giao dịch không phù hợp với độ tuổi của bạn',
  oaExpTradeYearsTooLow:
    'Để mở quyền truy cập giao dịch %s, bạn cần có ít nhất %s năm kinh nghiệm giao dịch liên quan',
  oaExpTradeYearsTooLowTuvo:
    'Bạn cần có ít nhất 2 năm kinh nghiệm giao dịch để mở chức năng giao dịch này',
  oaFutures: 'hợp đồng tương lai',

  // Family, names and gender
  oaFamilyMember: 'Số người phụ thuộc',
  oaFamilyMember0: '0',
  oaFamilyMember1: '1',
  oaFamilyMember2: '2',
  oaFamilyMember3: '3',
  oaFamilyMember4: '4',
  oaFamilyMember5: '5',
  oaFirstName: 'Tên',
  oaGivenName: 'Họ',
  oaGender: 'Giới tính',
  oaGender0: 'Nam',
  oaGender1: 'Nữ',

  // Hong Kong basic information and completion
  oaDateOfBirthDayFirst: 'Ngày sinh (ngày/tháng/năm)',
  oaHkBasicInfoDateOfBirth: 'Ngày sinh',
  oaHkBasicInfoGivenName: 'Tên (bằng pinyin/tiếng Anh trên chứng minh nhân dân)',
  oaHkBasicInfoSurname: 'Họ (bằng pinyin/tiếng Anh trên chứng minh nhân dân)',

  // Frame and forms
  oaGetVerifyCode: 'Lấy mã',
  oaForm: 'Biểu mẫu\n',

  // Income sources
  oaIncomeSource: 'Nguồn thu nhập',
  oaIncomeSourceAdd: 'Thêm nguồn thu nhập',
  oaIncomeSourceDelete: 'Xóa',
  oaIncomeSourceDescription: 'Vui lòng điền chi tiết',
  oaIncomeSourceNotSame: 'Các nguồn thu nhập không được trùng nhau',
  oaIncomeSourcePercent100: 'Tổng tỷ lệ của các nguồn thu nhập khác nhau phải là 100%',
  oaIncomeSourceProportion: 'Tỷ lệ thu nhập',

  // Investment
  oaInvestExp2: 'Rất tốt',
  oaInvestExpQpnz: 'Chọn các sản phẩm bạn muốn giao dịch cùng với kinh nghiệm giao dịch của bạn',
  oaInvestInfo: 'Thông tin đầu tư',
  oaInvestInfoTipsCn:
    'Mục đích của việc thu thập thông tin đầu tư là để hiểu kinh nghiệm đầu tư của bạn và các loại sản phẩm hoặc dịch vụ tài chính mà bạn dự định đầu tư, đồng thời thực hiện nghĩa vụ đánh giá tính phù hợp của Corvan Brokers. Vui lòng tự mình đưa ra quyết định đầu tư sau khi hiểu rõ rủi ro của các sản phẩm hoặc dịch vụ liên quan.',
  oaInvestObj0: 'Đầu cơ + lợi nhuận giao dịch',
  oaInvestObj1: 'Tăng giá trị vốn',
  oaInvestObj2: 'Thu nhập + bảo toàn vốn',
  oaInvestTargetError: 'Tài khoản ký quỹ chỉ có thể chọn đầu cơ và lợi nhuận giao dịch',
  oaKnowledgeLv0: 'Hạn chế',
  oaKnowledgeLv1: 'Tốt',
  oaLiquidNetWorth3: '100.001$ ~ 500.000$',
  oaLiquidNetWorth4: 'Trên 500.000$',
  oaNetWorth1: 'Dưới 25.000$',
  oaNetWorth2: '25.001$ ~ 100.000$',
  oaMarginAccount: 'Tài khoản ký quỹ',
  oaOptions: 'quyền chọn',
  oaOpenEnhanceTips:
    'Chương trình Nâng cao Lợi suất Chứng khoán (SYEP) đề cập đến kế hoạch trong đó Corvan Brokers, với tư cách là đối tác giao dịch của khách hàng, đem các vị thế mua cổ phiếu trong tài khoản của khách hàng cho vay. Người vay là các nhà đầu tư muốn bán khống và trả lãi vay chứng khoán; Corvan Brokers trả một phần khoản lãi đó cho khách hàng dưới dạng thu nhập.',

  // Personal data and address
  oaIdNumber: 'Số giấy tờ tùy thân',
  oaNoIdTypes:
    'Không có giấy tờ tùy thân nào của quốc gia/khu vực này được chấp nhận. Vui lòng chọn quốc gia/khu vực cấp khác hoặc liên hệ dịch vụ khách hàng.',
  oaIdTypes: 'Loại giấy tờ',
  oaIdValidDate: 'Ngày hết hạn',
  oaIdVersion: 'Số phiên bản giấy tờ',
  oaIssueCountry: 'Nơi cấp',
  oaLiveAddress: 'Địa chỉ cư trú',
  oaMaritalStatus: 'Tình trạng hôn nhân',
  oaMaritalStatus0: 'Độc thân',
  oaMaritalStatus1: 'Đã kết hôn',
  oaMaritalStatus2: 'Ly hôn',
  oaMaritalStatus3: 'Góa',
  oaMiddleNameIfApplicable: 'Tên đệm (nếu có)',
  oaMyInfoAddressNullTips:
    'Không lấy được địa chỉ cư trú, vui lòng điền địa chỉ cư trú và tải lên bằng chứng cư trú ở bước cuối cùng',
  oaMyInfoCountryWrong: 'Thông tin quốc gia không khớp, vui lòng quay lại để điền lại',
  oaName: 'Họ tên',
  oaNameType1: 'Họ tên đầy đủ',
  oaNameType2: 'Họ/Tên',
  oaNeedUploadAddressProofLater: 'Cần tải lên bằng chứng cư trú ở các bước tiếp theo',
  oaInputPostcodeErrorTips: 'Vui lòng nhập đúng mã bưu chính',
  oaIncorrectEmailTips: 'Địa chỉ email không đúng định dạng',
  oaUnitNo: 'Số căn hộ',
  oaUsPhoneReason: 'Vui lòng nhập lý do bạn có số điện thoại di động +1',
  oaUsPhoneReasonTips: 'Vui lòng nhập lý do bạn có số điện thoại di động +1',
  oaUserBaseInfo: 'Thông tin cơ bản',
  oaUserChineseCheckNameTips: 'Họ và tên phiên âm Latinh cần khớp với họ tên của bạn',
  oaUserChineseFirstName: 'Họ (phiên âm Latinh)',
  oaUserChineseHomeAddress: 'Địa chỉ cư trú (tỉnh/thành phố/thị trấn)',
  oaUserChineseHomeAddressDetail: 'Địa chỉ chi tiết',
  oaUserChineseHomeAddressSameId: 'Địa chỉ không khớp với địa chỉ trên chứng minh nhân dân',
  oaUserChineseIdCard: 'Số chứng minh nhân dân',
  oaUserChineseName: 'Họ tên đầy đủ (bằng tiếng Trung)',
  oaUserChineseSecondName: 'Tên (phiên âm Latinh)',
  oaUserEmail: 'Địa chỉ email',
  oaUserGenderFemale: 'Nữ',
  oaUserGenderMale: 'Nam',
  oaUserPhone: 'Số điện thoại',

  // Occupation notes
  oaJobInfo: 'Thông tin công việc',
  oaOccupationTips:
    'Thông tin này nhằm xác nhận rằng chúng tôi không vận hành tài khoản cho nhân viên của các bên tham gia thị trường khác, đồng thời cũng được yêu cầu cho mục đích chống rửa tiền (AML).',
  oaOccupationTipsCn:
    'Mục đích của việc thu thập thông tin công việc là để đánh giá các loại tài khoản bạn có thể mở và để thực hiện nghĩa vụ thẩm định khách hàng của Corvan Brokers.',
  oaOtherBusiness: 'Loại ngành nghề',
  oaOtherCareer: 'Loại nghề nghiệp',
  oaNonProfessionalForm: 'Mẫu tự chứng nhận người dùng không chuyên nghiệp',

  // Document recognition
  oaHkUploadFile: 'Tải lên tệp',
  oaOcrButtonShoot: 'Chụp ảnh',
  oaOcrButtonUpload: 'Tải lên',
  oaOcrNoAccess: 'Không mở được camera, ảnh hoặc tệp. Vui lòng kiểm tra quyền của ứng dụng.',
  oaOcrToast:
    'Không nhận dạng được số chứng minh nhân dân, vui lòng tải lên đúng ảnh chứng minh nhân dân',
  oaOcrToast1:
    'Vui lòng đặt chứng minh nhân dân khớp với khung, đảm bảo đủ bốn góc, ảnh rõ và không bị phản chiếu.',

  // Tax and declarations
  oaNoTaxReason0: 'Quốc gia đó không cấp mã số thuế (TIN) cho tôi',
  oaNoTaxReason1: 'Luật trong nước của quốc gia đó không yêu cầu thu thập mã số thuế (TIN)',
  oaNoTaxReason2: 'Lý do khác, cần giải thích',
  oaNoTaxReason2Description: 'Mô tả lý do',
  oaNoTaxReasonTuvo: 'Quốc gia đó không yêu cầu mã số thuế hoặc số tương đương',
  oaNotLegallyRequired: 'Pháp luật không bắt buộc',
  oaNoNeedToFill: 'Không áp dụng (không cần điền)',
  oaOecdRules: 'Quy tắc của OECD',
  oaNo: 'Không',
  oaNotAgree: 'Không đồng ý',
  oaNoneProUser: 'Người dùng không chuyên nghiệp',
  oaNoneProUserDef: 'Định nghĩa người dùng không chuyên nghiệp',
  oaNoneProQuestionnaire: 'Mẫu tự chứng nhận người dùng không chuyên nghiệp',
  oaNoneProQuestionnaireAgree1:
    'Nếu bạn không thuộc bất kỳ trường hợp nào nêu trên và sử dụng dữ liệu thị trường cho các khoản đầu tư cá nhân, phi kinh doanh của riêng bạn, bạn là người dùng không chuyên nghiệp.',
  oaNoneProQuestionnaireAgree2:
    'Theo thông tin trên, tôi xác nhận đã trả lời đầy đủ tất cả các câu hỏi trước đó và tôi là',
  oaNoneProQuestionnaireAgree3:
    'Tôi xác nhận rằng thông tin trên và tất cả thông tin khác do tôi cung cấp là đúng sự thật và chính xác, và tôi sẽ thông báo bằng văn bản cho Corvan Brokers về bất kỳ thay đổi quan trọng nào đối với thông tin đó. Tôi ủy quyền cho Corvan Brokers xác minh tính chính xác của thông tin này khi Corvan Brokers thấy cần thiết.',
  oaNoneProQuestionnaireQuestion1:
    '1. Hiện tại, bạn có được đăng ký hoặc công nhận đủ tiêu chuẩn là nhà giao dịch chứng khoán hoặc hợp đồng tương lai chuyên nghiệp tại bất kỳ cơ quan chứng khoán, thị trường hợp đồng hàng hóa hoặc hợp đồng tương lai, sàn giao dịch quốc gia hoặc tiểu bang, cơ quan quản lý, hiệp hội nghề nghiệp hoặc tổ chức nghề nghiệp được công nhận nào không?',
  oaNoneProQuestionnaireQuestion2:
    '2. Hiện tại, bạn có làm cố vấn đầu tư với bất kỳ tư cách nào, hoặc được thuê làm người quản lý tài sản là chứng khoán, hàng hóa hoặc hợp đồng tương lai không?',
  oaNoneProQuestionnaireQuestion3:
    '3. Hiện tại, bạn có làm việc cho ngân hàng, công ty đầu tư hoặc công ty liên kết của một trong hai tổ chức này để thực hiện các công việc liên quan đến hoạt động đầu tư hoặc giao dịch chứng khoán hay hợp đồng tương lai hàng hóa không?',
  oaNoneProQuestionnaireQuestion4:
    '4. Hiện tại, bạn có sử dụng dữ liệu thị trường thay mặt cho một hãng, công ty, công ty hợp danh, quỹ tín thác hoặc hiệp hội, hoặc cho bất kỳ hoạt động thương mại hay kinh doanh nào khác, thay vì cho các khoản đầu tư cá nhân của chính bạn không?',
  oaNoneProQuestionnaireQuestion5:
    '5. Bạn có giao dịch bằng tiền của cá nhân hoặc công ty khác không?',
  oaNoneProQuestionnaireQuestion6:
    '6. Bạn có từng ký kết thỏa thuận nào liên quan đến việc chia sẻ lợi nhuận hoặc nhận thù lao cho việc giao dịch không?',
  oaNoneProQuestionnaireQuestion7:
    '7. Bạn có phân phối, phân phối lại, công bố, cung cấp hoặc bằng cách khác đưa bất kỳ dữ liệu thị trường nào cho bên thứ ba dưới bất kỳ hình thức nào không?',
  oaNoneProQuestionnaireSubtitle:
    'Nhiều sàn giao dịch áp dụng cơ cấu giá dữ liệu thị trường gồm hai bậc, tùy theo người đăng ký dữ liệu được phân loại là “không chuyên nghiệp” hay “chuyên nghiệp”. Việc phân loại chủ yếu quyết định mức phí bạn trả cho dữ liệu thị trường. Ngoài ra, khách hàng chuyên nghiệp phải được báo cáo cho sàn giao dịch, kèm theo các chi tiết bao gồm tên tài khoản và địa điểm.',
  oaNoneProQuestionnaireSubtitle1:
    'Người đăng ký dữ liệu không chuyên nghiệp là cá nhân chỉ sử dụng dữ liệu thị trường để quản lý các khoản đầu tư của cá nhân hoặc gia đình, và đáp ứng tất cả các điều kiện sau:\n',
  oaNoneProQuestionnaireSubtitle2:
    'Người đăng ký dữ liệu không được đăng ký hoặc công nhận đủ tiêu chuẩn là nhà giao dịch chứng khoán hoặc hợp đồng tương lai chuyên nghiệp tại bất kỳ sàn giao dịch quốc gia, tiểu bang hoặc quốc tế, tổ chức tự quản hay cơ quan quản lý tài chính nào.\n',
  oaNoneProQuestionnaireSubtitle3:
    'Người đăng ký dữ liệu hiện không làm cố vấn đầu tư với bất kỳ tư cách nào. Người đăng ký dữ liệu không sử dụng dữ liệu cho bất kỳ mục đích thương mại/kinh doanh nào.\n',
  oaNoneProQuestionnaireSubtitle4:
    'Người đăng ký dữ liệu không phân phối, công bố lại hoặc bằng cách khác cung cấp bất kỳ dữ liệu nào từ dịch vụ cho bất kỳ bên nào khác dưới bất kỳ hình thức nào.\n\n',
  oaNoneProQuestionnaireSubtitle5:
    'Thỏa thuận Người đăng ký Dữ liệu Thị trường yêu cầu bạn tuân thủ các điều khoản và điều kiện trong đó và khai báo tư cách người đăng ký dữ liệu của bạn (Không chuyên nghiệp hoặc Chuyên nghiệp). Corvan sẽ quyết định tư cách của bạn theo toàn quyền riêng và tuyệt đối của mình để cung cấp dữ liệu thị trường cho bạn và tính mức phí tương ứng. Vui lòng trả lời cẩn thận từng câu hỏi sau đây.',

  // Frame
  oaIbNotAllowUsTips:
    'Tài khoản Toàn cầu không thể dùng số điện thoại có mã vùng “1”, vui lòng đổi số điện thoại di động hoặc quay lại để chọn lại loại tài khoản',

  // Residential address and consent
  oaAddressIsInParts: 'Để thay đổi địa chỉ, vui lòng dùng các ô bên dưới địa chỉ đó',
  oaOverseaAddressCheckboxHint: 'Vui lòng đánh dấu vào ô bên dưới',
  oaOverseaAddressCheckboxTextLink: 'Chính sách về Quyền riêng tư của Corvan Brokers',
  oaOverseaAddressCheckboxTextPrefix:
    'Tôi đồng ý để thông tin cá nhân của tôi được thu thập, sử dụng và tiết lộ theo',
  oaOverseaAddressCheckboxTextSuffix:
    ', bao gồm cả việc tiết lộ cho các cơ quan báo cáo tín dụng, cơ quan cấp giấy tờ và cơ quan lưu giữ hồ sơ chính thức thông qua các hệ thống bảo mật của bên thứ ba, nhằm xác minh danh tính của tôi theo yêu cầu của Đạo luật AML/CFT.',
  oaOverseaAddressNeedToUpload: 'Cần tải lên giấy tờ bổ sung.',
  oaOverseaAddressNeedToUploadAfter: 'Cần tải lên bằng chứng cư trú ở các bước tiếp theo',
  oaOverseaAddressSameAsIdCard: 'Địa chỉ giống trên chứng minh nhân dân',
  oaPermanentAddress: 'Địa chỉ thường trú',
  oaPostAddress: 'Địa chỉ nhận thư (nếu khác địa chỉ trên)',
  oaPostcode: 'Mã bưu chính',
  oaProvince: 'Tỉnh',
  oaState: 'Bang',
  oaStreetName: 'Tên đường',
  oaStreetNo: 'Số nhà',
  oaStreetType: 'Loại đường',
  oaSuburb: 'Khu dân cư (suburb)',

  // Prompts
  oaPleaseChooseIncomeSource: 'Vui lòng chọn và điền nguồn thu nhập',
  oaPleaseDrivingNumberTips: 'Vui lòng nhập số thẻ giấy phép lái xe của bạn.',
  oaPleaseInputCity: 'Vui lòng nhập thành phố',
  oaPleaseInputDetail: 'Vui lòng nêu chi tiết',
  oaPleaseInputDetailAddress: 'Vui lòng nhập địa chỉ chi tiết',
  oaPleaseInputDocumentNumber: 'Vui lòng nhập số giấy tờ',
  oaPleaseInputDrivingNumber: 'Vui lòng nhập số thẻ',
  oaPleaseInputEmail: 'Vui lòng nhập địa chỉ email',
  oaPleaseInputGivenName: 'Vui lòng nhập họ',
  oaPleaseInputIdVersion: 'Vui lòng nhập số phiên bản giấy tờ',
  oaPleaseInputLiveAddress: 'Xin vui lòng điền vào địa chỉ cư trú của bạn trong %s',
  oaPleaseInputName: 'Vui lòng nhập họ tên',
  oaPleaseInputPhone: 'Vui lòng nhập số điện thoại',
  oaPleaseInputPostcode: 'Vui lòng nhập mã bưu chính',
  oaPleaseInputProvince: 'Vui lòng nhập tỉnh',
  oaPleaseInputSignNameTips: 'Họ tên bạn đã điền không đúng',
  oaPleaseInputState: 'Vui lòng nhập bang',
  oaPleaseInputStreetName: 'Vui lòng nhập tên đường',
  oaPleaseInputStreetNo: 'Vui lòng nhập số nhà',
  oaPleaseInputStreetType: 'Vui lòng nhập loại đường',
  oaPleaseInputSuburb: 'Vui lòng nhập khu dân cư (suburb)',
  oaPleaseInputTaxCode: 'Vui lòng nhập thông tin mã số thuế',
  oaPleaseInputTaxNumber: 'Vui lòng nhập mã số thuế',
  oaPleaseInputTaxNumberAus: 'Vui lòng nhập mã số thuế Úc (TFN)',
  oaPleaseInputTaxNumberMys: 'Số chứng minh nhân dân; SG+11/12 chữ số; OG+11/12 chữ số',
  oaPleaseInputTaxNumberSgp: 'Vui lòng cung cấp số NRIC/FIN của bạn',
  oaPleaseInputVerifyCode: 'Vui lòng nhập mã xác minh',
  oaPleaseSelectAgree: 'Vui lòng xác nhận thông tin là đúng sự thật và đánh dấu "Đồng ý"',

  // Relationship to the account holder
  oaRelationshipAccHolder0: 'Chủ tài khoản (bản thân tôi)',
  oaRelationshipAccHolder1: 'Mẹ',
  oaRelationshipAccHolder2: 'Cha',
  oaRelationshipAccHolder4: 'Con gái',
  oaRelationshipAccHolder5: 'Con trai',
  oaRelationshipAccHolder6: 'Chị/em gái',
  oaRelationshipAccHolder7: 'Anh/em trai',
  oaRelationshipAccHolder8: 'Cô/dì/bác gái',
  oaRelationshipAccHolder9: 'Cháu gái (con của anh/chị/em)',
  oaRelationshipAccHolder10: 'Cháu trai (con của anh/chị/em)',
  oaRelationshipAccHolder11: 'Anh/chị/em họ',
  oaRelationshipAccHolder12: 'Bà nội/bà ngoại',
  oaRelationshipAccHolder13: 'Ông nội/ông ngoại',
  oaRelationshipAccHolder14: 'Cháu gái nội/ngoại',
  oaRelationshipAccHolder15: 'Cháu trai nội/ngoại',
  oaRelationshipAccHolder16: 'Chị/em gái kế',
  oaRelationshipAccHolder17: 'Anh/em trai kế',
  oaRelationshipAccHolder18: 'Mẹ kế',
  oaRelationshipAccHolder19: 'Cha dượng',
  oaRelationshipAccHolder20: 'Con gái riêng của vợ/chồng',
  oaRelationshipAccHolder21: 'Con trai riêng của vợ/chồng',
  oaRelationshipAccHolder22: 'Chị/em dâu, chị/em gái của vợ/chồng',
  oaRelationshipAccHolder23: 'Anh/em rể, anh/em trai của vợ/chồng',
  oaRelationshipAccHolder24: 'Mẹ vợ/mẹ chồng',
  oaRelationshipAccHolder25: 'Cha vợ/cha chồng',
  oaRelationshipAccHolder26: 'Con dâu',
  oaRelationshipAccHolder27: 'Con rể',

  // Sources of income
  oaSourceIncomeQpnz0: 'Tư vấn',
  oaSourceIncomeQpnz1: 'Trợ cấp khuyết tật',
  oaSourceIncomeQpnz2: 'Thừa kế',
  oaSourceIncomeQpnz3: 'Tiền lãi',
  oaSourceIncomeQpnz4: 'Tiền dàn xếp pháp lý',
  oaSourceIncomeQpnz6: 'Trợ cấp thôi việc',
  oaSourceIncomeQpnz7: 'Vợ/chồng',
  oaSourceIncomeQpnz8: 'Giao dịch và đầu tư',
  oaSourceIncomeQpnz9: 'Trợ cấp thất nghiệp',
  oaSourceIncomeQpnz13: 'Thu nhập từ tự kinh doanh',
  oaSourceIncomeSgp4: 'Bất động sản',
  oaSourceIncomeSgp10: 'Khác',
  oaSourceIncomeSgp11: 'Lương hưu',
  oaSourceIncomeSgp12: 'Tiền lương',
  oaSourceIncomeSgp13: 'Tiền tiết kiệm',

  // Entry steps
  oaSelectMyInfoMethod1New: 'Đăng ký bằng MyInfo',
  oaSelectMyInfoMethod2New: 'Đăng ký bằng cách tự điền',
  oaSelectMyInfoTipsNew:
    'Lời khuyên: Đăng ký dễ dàng qua MyInfo với Singpass để đẩy nhanh quá trình mở tài khoản. Khi bạn đồng ý, đơn đăng ký tài khoản Corvan của bạn sẽ được điền sẵn dữ liệu cá nhân cơ bản từ hồ sơ MyInfo của bạn, và các bước thủ công như tải lên giấy tờ tùy thân và xác minh khuôn mặt sẽ được bỏ qua.\n',
  oaSelectMyInfoTitle: 'Chọn cách mở tài khoản',
  oaSelectOpenAccountType: 'Loại tài khoản',
  oaSelectSuggest: 'Đề xuất',
  oaSuggestOpenBs00: 'Không yêu cầu số tiền nạp ban đầu tối thiểu',
  oaSuggestOpenBs01: 'Hỗ trợ nhiều loại tài khoản ngân hàng',
  oaSuggestOpenBs10: 'Mở tài khoản nhanh chóng',
  oaSuggestOpenBs11: 'Được phê duyệt trong vòng một ngày làm việc',
  oaSuggestOpenBs20: 'Giao dịch trong ngày',
  oaSuggestOpenBs21:
    'Hỗ trợ giao dịch trong ngày cổ phiếu và phái sinh Mỹ, Hồng Kông không giới hạn số lần',
  oaSuggestOpenBs31:
    'Một tài khoản để giao dịch cổ phiếu Mỹ, cổ phiếu Hồng Kông, cổ phiếu A, quyền chọn, hợp đồng tương lai',
  oaSuggestOpenBs40: 'Hỗ trợ giao dịch ký quỹ chứng khoán',
  oaSuggestOpenBs41: 'Chúng tôi hỗ trợ giao dịch ký quỹ với đòn bẩy 4:1',
  oaSuggestOpenIb00: 'Giao dịch nhiều loại tài sản trong một tài khoản',
  oaSuggestOpenIb01:
    'Giao dịch cổ phiếu Mỹ, cổ phiếu Hồng Kông và cổ phiếu A Trung Quốc (Kết nối chứng khoán Thượng Hải - Hồng Kông và Thâm Quyến - Hồng Kông) bằng một tài khoản.',
  oaSuggestOpenIb10: 'Hỗ trợ giao dịch ký quỹ chứng khoán',
  oaSuggestOpenIb11: 'Chúng tôi hỗ trợ giao dịch ký quỹ với đòn bẩy 4:1',
  oaSuggestOpenIb20: 'Vị thế mua và vị thế bán',
  oaSuggestOpenIb21: 'Chúng tôi hỗ trợ bán khống: mua khi giá lên, bán khống khi giá xuống',
  oaSuggestOpenIb30: 'Có nhiều sản phẩm đầu tư',
  oaSuggestOpenIb31:
    'bao gồm các phái sinh như quyền chọn cổ phiếu Mỹ, chứng quyền và CBBC trên cổ phiếu Hồng Kông, hợp đồng tương lai',

  // Tax and regulatory
  oaOverseaTaxId: 'Mã số thuế nước ngoài',
  oaProUser: 'Người dùng chuyên nghiệp',
  oaQuestionnaire: 'Bảng câu hỏi',
  oaRegulatorySgTips:
    '1. Thành viên gia đình trực hệ: vợ/chồng, con, cháu nội/ngoại, anh chị em, con của anh chị em, cha mẹ hoặc ông bà.\n\n2. PEP: người có ảnh hưởng chính trị, tức là người giữ chức vụ công quan trọng tại Singapore hoặc nước ngoài, thành viên gia đình trực hệ của người đó, hoặc người có quan hệ thân cận với người đó. Chức vụ công quan trọng bao gồm chức vụ của nguyên thủ quốc gia, bộ trưởng chính phủ, công chức cấp cao, quan chức tư pháp hoặc quân đội cấp cao, lãnh đạo cấp cao của doanh nghiệp nhà nước và quan chức cấp cao của đảng phái chính trị.',
  oaSelectNoTaxReason: 'Lý do không có mã số thuế',
  oaSelectNoTaxReasonAus: 'Lý do không có mã số thuế Úc (TFN)',
  oaSelfEmpBusinessDetail: 'chi tiết ngành nghề',
  oaSelfEmpDetail: 'Chi tiết',
  oaSelfEmpDetailTips: 'Vui lòng mô tả ngắn gọn tính chất kinh doanh',

  // Documents and signatures
  oaPassExpiryDateWrong:
    'Employment Pass của bạn đã hết hạn, vui lòng cung cấp giấy tờ tùy thân còn hiệu lực để mở tài khoản.',
  oaSgUploadDocumentInProcess: 'Đang xử lý',
  oaSgUploadDocumentPassportTitle: 'Trang thông tin hộ chiếu',
  oaSgUploadDocumentSkip: 'Bỏ qua việc tải lên',
  oaSgUploadDocumentSkipTips:
    'Nếu không mang theo giấy tờ, bạn có thể bỏ qua việc tải lên, điền các thông tin khác trước rồi bổ sung giấy tờ sau',
  oaSgUploadDocumentSubtitle:
    '1) Vui lòng đảm bảo tài liệu đầy đủ, rõ ràng không bị phản chiếu.\n2) Vui lòng đảm bảo tài liệu chưa hết hạn và họ tên trên đó khớp với chủ tài khoản.\n3) Vui lòng dùng tài liệu gốc để chụp ảnh. Corvan Brokers sẽ mã hóa thông tin nhận dạng của bạn và chỉ sử dụng thông tin đó để mở tài khoản và nhận biết khách hàng.\n4) Nếu không có gì xảy ra khi bạn nhấn tải lên, vui lòng kiểm tra xem bạn đã cấp quyền truy cập camera chưa.',
  oaSgUploadDocumentTitle: 'Vui lòng tải lên bản gốc giấy tờ của bạn',
  oaSgUploadDocumentTypeMismatch:
    'Loại giấy tờ bạn đã chọn khác với loại giấy tờ thực tế đã tải lên. Bạn có thể quay lại bước trước để đổi loại giấy tờ và tải lên lại',
  oaSignName: 'Ký tên',
  oaSignatureAgreement:
    'Tôi hiểu rằng khi tôi chấp nhận thông báo tiết lộ này, chữ ký điện tử dưới đây có hiệu lực như chữ ký viết tay của tôi.',
  oaSignedByAccountHolder: 'Được chủ tài khoản ký điện tử',

  // Flow, verification and products
  oaProcessAuditing: 'Đang xét duyệt mở tài khoản',
  oaRefreshing: 'Làm mới',
  oaResentVerifyCode: 'Gửi lại sau %s',
  oaStock: 'cổ phiếu',

  // Tax
  oaTaxAddress: 'Nơi cư trú thuế',
  oaTaxInformation: 'Thông tin thuế',
  oaTaxNumber: 'Mã số thuế',
  oaTaxNumberTips: 'Vui lòng nhập đúng mã số thuế',
  oaUsTaxNo: 'Mã số thuế Hoa Kỳ (SSN hoặc ITIN)',

  // Country step and common answers
  oaTextOthers: 'Khác',
  oaYes: 'Có',

  // Trading frequency, years and account types
  oaTotalTrades0: '0-10 lần mỗi năm',
  oaTotalTrades1: '11-25 lần mỗi năm',
  oaTotalTrades2: '26-50 lần mỗi năm',
  oaTotalTrades3: '51-100 lần mỗi năm',
  oaTotalTrades4: '>100 giao dịch mỗi năm',
  oaTradeTypes: 'Loại giao dịch',
  oaTradeTypesTips:
    'Tài khoản ký quỹ\n1. Cho phép bạn giao dịch bằng tiền vay thêm từ chúng tôi\n2. Hỗ trợ giao dịch cổ phiếu và ETF Mỹ trước giờ và sau giờ giao dịch\n3. Có thể dùng tiền chưa thanh toán để giao dịch\n4. Hỗ trợ giao dịch đòn bẩy đối với cổ phiếu và ETF\n5. Hỗ trợ bán khống cổ phiếu và ETF Mỹ, Hồng Kông\n6. Hỗ trợ quyền chọn và hợp đồng tương lai\n\nTài khoản tiền mặt\n1. Chỉ có thể đặt lệnh bằng tiền mặt trong tài khoản của bạn\n2. Hỗ trợ giao dịch cổ phiếu và ETF Mỹ trước giờ và sau giờ giao dịch\n3. Có thể dùng tiền chưa thanh toán để giao dịch\n4. Không hỗ trợ quyền chọn, hợp đồng tương lai hoặc bán khống\n\n',
  oaTradeTypesTipsAus:
    'Tài khoản tiền mặt\nTài khoản tiền mặt chỉ cho phép giao dịch cổ phiếu bằng tiền mặt, không giới hạn số lần giao dịch T+0, không cho phép bán khống cổ phiếu thông qua vay chứng khoán và không hỗ trợ chức năng vay vốn.',
  oaTradeTypesTipsHk:
    'Tài khoản ký quỹ\n- Hỗ trợ giao dịch cổ phiếu và ETF Mỹ trước giờ và sau giờ giao dịch\n- Có thể dùng tiền chưa thanh toán để giao dịch\n- Hỗ trợ giao dịch đòn bẩy đối với cổ phiếu và ETF\n- Hỗ trợ bán khống cổ phiếu và ETF Mỹ\n\nTài khoản tiền mặt\n- Hỗ trợ giao dịch cổ phiếu và ETF Mỹ trước giờ và sau giờ giao dịch\n- Có thể dùng tiền chưa thanh toán để giao dịch\n- Chỉ có thể đặt lệnh bằng tiền mặt trong tài khoản của bạn',
  oaTradeTypesTipsMargin:
    'Tài khoản ký quỹ\n1. Cho phép bạn giao dịch bằng tiền vay thêm từ chúng tôi\n2. Hỗ trợ giao dịch cổ phiếu và ETF Mỹ trước giờ và sau giờ giao dịch\n3. Có thể dùng tiền chưa thanh toán để giao dịch\n4. Hỗ trợ giao dịch đòn bẩy đối với cổ phiếu và ETF\n5. Hỗ trợ bán khống cổ phiếu và ETF Mỹ, Hồng Kông\n6. Hỗ trợ quyền chọn và hợp đồng tương lai',
  oaTradeTypesTipsTuvoCash:
    '· Phù hợp với nhà đầu tư mới\n· Tiếp cận thị trường cổ phiếu và ETF toàn cầu\n· Mua/bán cổ phiếu và ETF bằng tiền mặt hiện có\n· Bạn có thể chọn nâng cấp lên tài khoản ký quỹ sau này',
  oaTradeTypesTipsTuvoMargin:
    '· Phù hợp với nhà đầu tư có nhiều kinh nghiệm hơn\n· Tiếp cận thị trường cổ phiếu và ETF toàn cầu\n· Cho phép giao dịch phái sinh - quyền chọn và hợp đồng tương lai\n· Mua/bán bằng tiền mặt hiện có hoặc tiền vay ký quỹ\n· Chúng tôi có thể yêu cầu thêm thông tin để đánh giá bạn có đủ điều kiện mở tài khoản này hay không',
  oaYearsTrade0: '0-1 năm',
  oaYearsTrade1: '2 năm',
  oaYearsTrade2: '3 năm',
  oaYearsTrade3: '4 năm',
  oaYearsTrade4: '5 năm',
  oaYearsTrade5: '6-10 năm',
  oaYearsTrade6: 'Hơn 10 năm',

  // Documents and upload
  oaUploadJump: 'Bỏ qua việc tải lên',
  oaUploadJumpTips:
    'Nếu không mang theo giấy tờ tùy thân, bạn có thể bỏ qua việc tải lên, điền các thông tin khác trước rồi bổ sung giấy tờ sau.',
  oaUploadPicAddressText1: 'Bằng chứng cư trú',
  oaUploadPicAddressToast: 'Vui lòng tải lên bằng chứng cư trú',
  oaUploadPicDocumentBackText2: 'Tải lên mặt sau giấy tờ của bạn',
  oaUploadPicDocumentFrontText2: 'Tải lên mặt trước giấy tờ của bạn',
  oaUploadPicDrivingBackText2: 'Tải lên mặt sau giấy phép lái xe',
  oaUploadPicDrivingBackToast: 'Vui lòng tải lên mặt sau giấy phép lái xe',
  oaUploadPicDrivingFrontText2: 'Tải lên mặt trước giấy phép lái xe',
  oaUploadPicDrivingFrontToast: 'Vui lòng tải lên mặt trước giấy phép lái xe',
  oaUploadPicIdCardBackText2: 'Tải lên mặt sau chứng minh nhân dân',
  oaUploadPicIdCardBackToast: 'Vui lòng tải lên mặt sau chứng minh nhân dân',
  oaUploadPicIdCardFrontText2: 'Tải lên mặt trước chứng minh nhân dân',
  oaUploadPicIdCardFrontToast: 'Vui lòng tải lên mặt trước chứng minh nhân dân',
  oaUploadPicMethodAlbum: 'Chọn từ album',
  oaUploadPicMethodCapture: 'Quét',
  oaUploadPicMethodSubtitle:
    'Vui lòng tải lên ID hợp lệ. Vui lòng đảm bảo rằng bốn góc hoàn chỉnh, ảnh rõ và không bị phản chiếu. Thông tin nhận dạng của bạn chỉ được dùng để xác minh danh tính và sẽ được Corvan Brokers mã hóa.',
  oaUploadPicMethodTitle: 'Vui lòng tải lên bản gốc chứng minh nhân dân của bạn',
  oaUploadPicNationalIdBackText2: 'Tải lên mặt sau chứng minh nhân dân',
  oaUploadPicNationalIdBackToast: 'Vui lòng tải lên mặt sau chứng minh nhân dân',
  oaUploadPicNationalIdFrontText2: 'Tải lên mặt trước chứng minh nhân dân',
  oaUploadPicNationalIdFrontToast: 'Vui lòng tải lên mặt trước chứng minh nhân dân',
  oaUploadPicPageSuggestion:
    '1. Vui lòng đảm bảo rằng chứng minh nhân dân có khung hoàn chỉnh, chữ rõ ràng và không bị phản chiếu.\n\n2. Vui lòng đảm bảo rằng chứng minh nhân dân chưa hết hạn và khớp với chủ tài khoản.\n\n3. Vui lòng dùng chứng minh nhân dân gốc để chụp ảnh. Corvan Brokers sẽ mã hóa thông tin nhận dạng của bạn và chỉ sử dụng thông tin đó để mở tài khoản cho bạn.',
  oaUploadPicPageTitle: 'Tải lên giấy tờ tùy thân',
  oaUploadPicPassportFrontText2: 'Tải lên trang có ảnh của hộ chiếu',
  oaUploadPicPassportFrontToast: 'Vui lòng tải lên hộ chiếu',
  oaUploadQuit: 'Thoát mở tài khoản',
  oaUploadQuitTips:
    'Nếu không mang theo giấy tờ tùy thân, bạn có thể chọn bỏ qua việc tải lên và tiếp tục mở tài khoản; nếu tạm thời chưa mở tài khoản, bạn có thể chọn thoát mở tài khoản.',
  oaViewExample: 'Xem ví dụ',

  // Verification and completion
  oaVerifyBankCardErrorTips:
    'Vui lòng điền số thẻ UnionPay của bạn được phát hành tại Trung Quốc Đại lục',
  oaVerifyBankCardHint: 'Vui lòng nhập số thẻ ngân hàng của bạn.',
  oaVerifyBankCardId: 'Số thẻ',
  oaVerifyBankCardTips:
    'Vui lòng điền số thẻ UnionPay có cùng tên được phát hành tại Trung Quốc Đại lục. Thông tin nay chỉ được sử dụng để xác thực tên thật và sẽ không được sử dụng để nạp và rút tiền từ Tài khoản Corvan.',
  oaVerifyBankCardTipsCn:
    'Vui lòng điền số thẻ UnionPay có cùng tên được phát hành ở Trung Quốc Đại lục. Số này chỉ được sử dụng để xác minh danh tính và sẽ không được sử dụng để nạp và rút tiền từ Tài khoản Corvan Brokers.',
  oaVerifyBankCardTitle: 'Xác minh tài khoản ngân hàng',
  oaVerifyBankCardUnread: 'Không đọc được số thẻ trong ảnh. Vui lòng nhập số thẻ.',
  oaVerifyCode: 'Mã xác minh',
  oaVerifyCodeSuccess: 'Đã gửi thành công',
  oaVerifyFinish: 'Hoàn tất',
  oaVerifyPhone: 'Xác minh số điện thoại của bạn',
  oaVerifyTips:
    'Đơn đăng ký của bạn đã được gửi. Chúng tôi dự kiến sẽ kích hoạt tài khoản hoặc phản hồi cho bạn trong vòng 3 giờ! Để tăng tính bảo mật cho tài khoản mà không ảnh hưởng đến việc sử dụng sau này, vui lòng hoàn tất việc xác minh thông tin cá nhân của bạn.',
  oaWaitForReviewToast: 'Vui lòng chờ khoảng 20 giây trong khi thông tin của bạn được xem xét.',

  // W-8BEN form and signature
  oaW8Agree1:
    'Người được nêu ở dòng 1 của biểu mẫu này là đối tượng cư trú của quốc gia có hiệp định được ghi ở dòng 9 của biểu mẫu (nếu có), theo định nghĩa trong hiệp định thuế thu nhập giữa Hoa Kỳ và quốc gia đó; và đối với các giao dịch môi giới hoặc trao đổi hàng đổi hàng, chủ sở hữu thụ hưởng là người nước ngoài được miễn trừ theo định nghĩa trong bản hướng dẫn.\n\n',
  oaW8Agree2:
    'Ngoài ra, tôi cho phép cung cấp biểu mẫu này cho bất kỳ đại lý khấu trừ thuế nào kiểm soát, nhận hoặc lưu giữ khoản thu nhập mà tôi là chủ sở hữu thụ hưởng, hoặc bất kỳ đại lý khấu trừ thuế nào có thể giải ngân hoặc thanh toán khoản thu nhập mà tôi là chủ sở hữu thụ hưởng.\nTôi đồng ý sẽ nộp biểu mẫu mới trong vòng 30 ngày nếu bất kỳ nội dung chứng nhận nào trong biểu mẫu này không còn đúng.',
  oaW8Agree4:
    'Tôi đồng ý để các biểu mẫu thuế được thu thập và phân phối dưới dạng điện tử thay cho bản giấy, kể cả thông qua cổng quản lý tài khoản.',
  oaW8Agree6:
    'Tôi tuyên bố rằng tất cả thông tin mở tài khoản do tôi cung cấp là đúng sự thật và chính xác, và tôi đồng ý thông báo cho Corvan Trade qua điện thoại hoặc email nếu có bất kỳ thay đổi nào. Nếu cần, tôi ủy quyền cho Corvan Trade xác thực thông tin do tôi cung cấp.\n\n',
  oaW8Confirm: 'Tôi chứng nhận rằng chủ sở hữu thụ hưởng là đối tượng cư trú của',
  oaW8Confirm1:
    'Chịu trách nhiệm hình sự về tội khai man, tôi tuyên bố rằng tôi đã kiểm tra thông tin trong biểu mẫu này và, theo hiểu biết và niềm tin tốt nhất của tôi, thông tin đó là đúng sự thật, chính xác và đầy đủ. Chịu trách nhiệm hình sự về tội khai man, tôi chứng nhận thêm rằng:\n\n',
  oaW8Confirm2:
    'Tôi là cá nhân chủ sở hữu thụ hưởng (hoặc được ủy quyền ký thay cho cá nhân chủ sở hữu thụ hưởng) của toàn bộ thu nhập liên quan đến biểu mẫu này, hoặc tôi đang sử dụng biểu mẫu này để chứng minh tình trạng của bản thân cho mục đích của chương 4,\n\n',
  oaW8Confirm3:
    'Người được nêu ở dòng 1 của biểu mẫu này không phải là đối tượng Hoa Kỳ (U.S. person),\n\n',
  oaW8Confirm4: 'Thu nhập liên quan đến biểu mẫu này là:\n',
  oaW8ConfirmA:
    '(a) thu nhập không có liên hệ thực tế với việc tiến hành hoạt động thương mại hoặc kinh doanh tại Hoa Kỳ,\n',
  oaW8ConfirmB:
    '(b) thu nhập có liên hệ thực tế nhưng không phải chịu thuế theo hiệp định thuế thu nhập được áp dụng, hoặc\n',
  oaW8ConfirmC:
    '(c) phần của thành viên hợp danh trong thu nhập có liên hệ thực tế của công ty hợp danh,\n\n',
  oaW8CountryRegion: 'Quốc gia mang quốc tịch',
  oaW8DateOfBirth: 'Ngày sinh',
  oaW8ErrorTips: 'Cư dân Hoa Kỳ có thể tiến hành đăng ký tài khoản thông qua Dealora.',
  oaW8Form: 'Mẫu W8',
  oaW8IAgree: 'Tôi đồng ý',
  oaW8INotAgree: 'Tôi không đồng ý',
  oaW8NotUsTax: 'Tôi không phải là đối tượng cư trú thuế thu nhập của Hoa Kỳ',
  oaW8Part1: 'Phần I: Nhận dạng chủ sở hữu thụ hưởng',
  oaW8Part2:
    'Phần II: Yêu cầu hưởng ưu đãi theo hiệp định thuế (chỉ cho mục đích của chương 3) (xem bản hướng dẫn)',
  oaW8Part3: 'Phần III: Chứng nhận',
  oaW8RefCode: '(Các) số tham chiếu',
  oaW8ResidenceDef: 'theo định nghĩa trong hiệp định thuế thu nhập giữa Hoa Kỳ và quốc gia đó.',
  oaW8Subtitle1: '*Dành cho cá nhân. Tổ chức phải dùng Mẫu',
  oaW8Subtitle2: 'Thông tin về Mẫu W-8BEN và bản hướng dẫn riêng của mẫu có tại\n',
  oaW8Subtitle3:
    'Nộp biểu mẫu này cho đại lý khấu trừ thuế hoặc bên chi trả. Không gửi cho IRS.\n\n',
  oaW8Subtitle4: 'KHÔNG dùng biểu mẫu này nếu:\n',
  oaW8Tips1: '1. Bạn KHÔNG phải là cá nhân; vui lòng dùng Mẫu W-8BEN-E.\n',
  oaW8Tips2:
    '2. Bạn là công dân Hoa Kỳ hoặc đối tượng Hoa Kỳ (U.S. person) khác, kể cả cá nhân người nước ngoài cư trú tại Hoa Kỳ; vui lòng dùng Mẫu W-9\n',
  oaW8Tips3:
    '3. Bạn là chủ sở hữu thụ hưởng khai rằng thu nhập có liên hệ thực tế với việc tiến hành hoạt động thương mại hoặc kinh doanh tại Hoa Kỳ (ngoài dịch vụ cá nhân); vui lòng dùng Mẫu W-8ECI.\n',
  oaW8Tips4:
    '4. Bạn là chủ sở hữu thụ hưởng nhận thù lao cho dịch vụ cá nhân thực hiện tại Hoa Kỳ; vui lòng dùng Mẫu 8233 hoặc Mẫu W-4.\n',
  oaW8Tips5: '5. Bạn là người đóng vai trò trung gian; vui lòng dùng Mẫu W-8IMY.',
  oaW8Title:
    'W-8BEN (bản thay thế): Giấy chứng nhận tình trạng người nước ngoài của chủ sở hữu thụ hưởng để khấu trừ và báo cáo thuế Hoa Kỳ (cá nhân)',
};
