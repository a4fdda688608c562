/**
 * Holds the Vietnamese wording for the Singapore check of whether a customer knows enough to trade
 * specified investment products (SIP). The questions cover qualifications, online education,
 * investment experience and work experience. oaCarTips explains that meeting at least one of four
 * parts is enough, and oaCarErrorTips gives the matching message when nothing has been chosen. The
 * strings contain no %s slots, so they are shown as written, and thresholds in the questions are
 * text that must agree with how the answers are judged.
 */
export default {
  // Singapore review of specified investment products
  absElearningModule:
    'Học phần trực tuyến của ABS (quỹ tín thác đơn vị và hợp đồng bảo hiểm liên kết đầu tư)',
  absElearningModuleInquiry:
    'Có phải bạn đã đích thân học và vượt qua học phần trực tuyến của ABS không?',
  certifiedAccountants: 'Kế toán viên được cấp chứng chỉ',
  cmfasExam:
    'Kỳ thi Thị trường vốn và Dịch vụ tài chính (CMFAS) Học phần 6 VÀ Học phần 7 (hoặc Học phần 6A)',
  cmfasExam6a8a9a: 'Kỳ thi Thị trường vốn và Dịch vụ tài chính (CMFAS) Học phần 6A/8A/9A',
  refusedSipTrade:
    'Trước đây, bạn có từng bị tổ chức tài chính nào từ chối mở tài khoản giao dịch SIP chưa niêm yết không?',
  refusedSipTradeListing:
    'Trước đây, bạn có từng bị tổ chức tài chính nào từ chối mở tài khoản giao dịch SIP không?',
  sgxLearningModuleAssessment: 'Học phần và bài đánh giá của SGX',
  tradeSipCompleteEducation:
    'Nếu bạn không có kiến thức hoặc kinh nghiệm liên quan nhưng vẫn muốn giao dịch SIP niêm yết và chưa niêm yết, vui lòng hoàn thành chương trình đào tạo trực tuyến sau đây.',

  // Singapore customer account review
  oaCarA2Title:
    'Bạn có thực hiện tối thiểu 6 giao dịch SIP chưa niêm yết trong 3 năm vừa qua không?',
  oaCarCstQua: 'Trình độ của khách hàng',
  oaCarCstQuaInputA: 'Vui lòng nêu rõ trường đã học',
  oaCarCstQuaInputB: 'Vui lòng nêu rõ năm đạt chứng chỉ/bằng cấp',
  oaCarCstQuaItem1A: 'Kế toán',
  oaCarCstQuaItem2A: 'Định phí bảo hiểm',
  oaCarCstQuaItem3A: 'Kinh doanh/quản trị kinh doanh/quản lý kinh doanh/nghiên cứu kinh doanh',
  oaCarCstQuaItem4A: 'Thương mại',
  oaCarCstQuaItem5A: 'Thị trường vốn',
  oaCarCstQuaItem6A: 'Tài chính/kỹ thuật tài chính/hoạch định tài chính',
  oaCarCstQuaItem7A: 'Kinh tế học',
  oaCarCstQuaItem8A: 'Tài chính tính toán',
  oaCarCstQuaItem9A: 'Bảo hiểm',
  oaCarCstQuaItem1B: 'Viện Chứng khoán & Đầu tư (CISI)',
  oaCarCstQuaItem2B: 'Chuyên viên phân tích đầu tư thay thế được cấp chứng chỉ (CAIA)',
  oaCarCstQuaItem3B: 'Chuyên viên kỹ thuật tài chính được cấp chứng chỉ (CFTe)',
  oaCarCstQuaItem4B: 'Nhà quản lý rủi ro tài chính (FRM)',
  oaCarCstQuaItem5B: 'Chuyên gia tư vấn tài chính được cấp chứng chỉ (ChFC)',
  oaCarCstQuaItem6B: 'Chuyên viên hoạch định tài chính sơ cấp (AFP)',
  oaCarCstQuaItem7B: 'Chuyên viên hoạch định gia sản sơ cấp (AWP)',
  oaCarCstQuaItem8B: 'Chuyên viên hoạch định tài chính được cấp chứng chỉ (CFP)',
  oaCarCstQuaItem9B: 'Kế toán viên công chứng (CPA/ACCA)',
  oaCarCstQuaItem10B: 'Chuyên viên phân tích tài chính được cấp chứng chỉ (CFA)',
  oaCarCstQuaTipsA:
    'Bạn có bằng cao đẳng (diploma) hoặc bằng cấp cao hơn trong một trong các lĩnh vực sau không?',
  oaCarCstQuaTipsB: 'Bạn có chứng chỉ chuyên môn nào liên quan đến tài chính không?',
  oaCarEduBrokerName: 'Vui lòng nêu tên công ty môi giới',
  oaCarEduPro: 'Chương trình đào tạo trực tuyến',
  oaCarEduProNotPassTips:
    'Người đăng ký cần vượt qua chương trình đào tạo trực tuyến của SGX để được giao dịch SIP',
  oaCarEduProScoreInputAll: 'Vui lòng nêu điểm của tất cả các bài đánh giá',
  oaCarEduProScoreInputImg: 'Vui lòng tải lên ảnh chụp màn hình kết quả bài kiểm tra',
  oaCarEduProTips:
    'Có phải bạn đã đích thân học và vượt qua chương trình đào tạo trực tuyến của SGX về SIP không?',
  oaCarErrorTips: 'Bạn cần chọn ít nhất một mục để mở quyền giao dịch',
  oaCarInvestExpItem1: 'Quỹ/chứng chỉ nợ giao dịch trên sàn (ETF/ETN)',
  oaCarInvestExpItem2: 'Quyền chọn niêm yết (quyền chọn cổ phiếu đơn lẻ)',
  oaCarInvestExpItem3: 'Hợp đồng tương lai hoặc quyền chọn trên hợp đồng tương lai',
  oaCarInvestExpItem4: 'Hợp đồng gia hạn thanh toán',
  oaCarInvestExpItem5: 'Chứng quyền cấu trúc',
  oaCarInvestExpItem6: 'Hợp đồng tăng/giảm giá có thể thu hồi (CBBC)',
  oaCarInvestExpTips:
    'Bạn có giao dịch sản phẩm đầu tư được chỉ định (SIP) niêm yết nào sau đây ít nhất 6 lần trong 3 năm vừa qua không?',
  oaCarTips:
    'Đơn đăng ký mở tài khoản của bạn có thể bị QVSPL xác định rằng bạn có kiến thức hoặc kinh nghiệm liên quan để hiểu rủi ro của SIP hay không, dựa trên câu trả lời của bạn trong bốn phần này, trước khi được chấp thuận. Bạn cần đáp ứng ít nhất một trong bốn phần để được coi là đủ điều kiện. Vui lòng trả lời tất cả các câu hỏi sau đây một cách chính xác nhất có thể. Việc cung cấp thông tin không chính xác có thể ảnh hưởng đến kết quả của đánh giá này.',
  oaCarTitle: 'XEM XÉT TÀI KHOẢN KHÁCH HÀNG (CAR)/ĐÁNH GIÁ KIẾN THỨC KHÁCH HÀNG (CKA)',
  oaCarWorkExp: 'Kinh nghiệm làm việc',
  oaCarWorkInput: 'Vui lòng nêu rõ tên công ty',
  oaCarWorkItem1: 'Phát triển/thiết kế cấu trúc sản phẩm đầu tư',
  oaCarWorkItem2: 'Quản lý sản phẩm đầu tư',
  oaCarWorkItem3: 'Bán/giao dịch sản phẩm đầu tư',
  oaCarWorkItem4: 'Đào tạo về sản phẩm đầu tư',
  oaCarWorkItem5: 'Nghiên cứu hoặc phân tích sản phẩm đầu tư',
  oaCarWorkItem6:
    'Kinh nghiệm làm việc về kế toán, định phí bảo hiểm, quản lý ngân quỹ và/hoặc quản lý rủi ro tài chính',
  oaCarWorkItem7: 'Tư vấn pháp lý trong bất kỳ lĩnh vực nào đã nêu',
  oaCarWorkTips:
    'Trong 10 năm vừa qua, bạn có tối thiểu 3 năm liên tục làm việc trong một trong các lĩnh vực sau không?',
};
