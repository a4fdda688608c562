/**
 * Holds the Vietnamese wording for the Hong Kong account-opening pages, from identity documents
 * and address through assets, compliance questions, investment experience and risk disclosure to
 * the final deposit. It is static data, but many entries are not complete on their own: some are
 * templates with %s, some are pieces of one sentence, and some are numbered items of a list. Those
 * groups have to be translated and edited together. Several entries also state limits or cite
 * clauses, so their wording must stay in step with the rules and the agreement they describe.
 */
export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    'Loại tài liệu bạn đã chọn khác với loại tài liệu tải lên thực tế. Bạn cần thay đổi loại tài liệu thành "%s" để tiếp tục.',
  documentInvalid: 'Giấy tờ đã tải lên không hợp lệ',

  // Hong Kong pages
  aPersonalInformation: 'a. Thông tin cá nhân của bạn',
  accountCheck: 'Vui lòng kiểm tra rồi tiếp tục mở tài khoản.',
  addressBlock: 'Block %s',
  addressBuilding: 'Tên tòa nhà/khu nhà',
  addressFlat: 'Flat %s',
  addressFloor: 'Floor %s',
  addressProofPhotoScannedDigital:
    '3. Bạn có thể tải lên bằng chứng cư trú dưới dạng ảnh chụp, bản quét hoặc bản điện tử.',
  addressTips: 'Vui lòng cung cấp địa chỉ đầy đủ, bao gồm tầng, tòa nhà và đường.',
  agreeInformationClientAgreement:
    'Tôi đã đọc, hiểu, xác nhận và đồng ý với thông tin được cung cấp, Thỏa thuận Khách hàng và tất cả các điều khoản và điều kiện liên quan của tài khoản và dịch vụ đã đăng ký với Corvan Brokers (HK) Global Limited, và tôi đồng ý chịu sự ràng buộc của các nội dung đó.',
  authorisingEmployerObtainStatements:
    'Nếu chủ lao động của bạn cần nhận sao kê tài khoản của bạn, thư cũng cần nêu rõ rằng bạn cho phép điều này.',
  bCompanyInformation: 'b. Thông tin của công ty',
  blockOptional: 'Tòa (không bắt buộc)',
  cDecisionAccountOpened: 'c. Quyết định của công ty về việc có cho phép mở tài khoản hay không',
  companyDetailaddress: 'Địa chỉ công ty',
  companyFullname: 'Tên đầy đủ của công ty',
  consentLetterTips1:
    'Nếu bạn làm việc cho một tổ chức tài chính được cấp phép hoặc đã đăng ký, chủ lao động của bạn phải chấp thuận bằng văn bản đối với tài khoản này.',
  dCompanySealLetterhead: 'd. Con dấu hoặc tiêu đề thư của công ty',
  dependingFundSourceCannotOver600k:
    'Tùy thuộc vào nguồn vốn của bạn, thu nhập hàng năm của bạn không thể vượt quá 600k',
  documentFullNameAddress: '2. Tài liệu phải có họ tên đầy đủ và địa chỉ của bạn.',
  documentIssued3months: '1. Tài liệu phải được cấp trong vòng ba tháng gần đây.',
  downloadTemplate: 'Tải mẫu xuống',
  eDate: 'e. Ngày tháng',
  employerConsentLetterForm: 'Thư chấp thuận của chủ lao động cần có:',
  employerConsentLetterNeed:
    'Tùy theo ngành nghề của bạn, chúng tôi sẽ cần thu thập thông tin công ty và thư chấp thuận của chủ lao động. Nếu chưa nộp, bạn sẽ cần bổ sung thông tin sau này.',
  finalStepDeposit: 'Bước cuối: nạp tiền',
  flatOptional: 'Căn hộ (không bắt buộc)',
  floorOptional: 'Tầng (không bắt buộc)',
  infromationTureAccurate:
    'Tôi xác nhận rằng thông tin tôi đã cung cấp là đầy đủ, đúng sự thật và chính xác.',
  investmentExperienceNotCorrespondAge:
    'Kinh nghiệm đầu tư không phù hợp với độ tuổi của bạn, vui lòng sửa lại.',
  noComputerPhotosByPhone: 'Không tải lên ảnh màn hình máy tính chụp bằng điện thoại di động.',
  nomore3SourcesFunding: 'Không quá 3 nguồn vốn',
  occupationNotCorrespondAge:
    'Nghề nghiệp bạn đang chọn không phù hợp với độ tuổi của bạn, vui lòng kiểm tra lại tình trạng nghề nghiệp.',
  plsEnterCorrectIdNumber: 'Vui lòng nhập đúng số chứng minh nhân dân. Ví dụ: X123456(A)',
  pofValidtime: 'Bằng chứng cư trú phải được cấp trong vòng 3 tháng. Ngày cần phải sau %s',
  providedFatcaSrs:
    'Tôi xác nhận rằng tôi đã được cung cấp thông tin về FATCA và CRS bằng ngôn ngữ do tôi chọn, và đã được mời đọc thông tin đó, đặt câu hỏi và tìm kiếm tư vấn độc lập nếu tôi muốn.',
  providedRiskDisclosure:
    'Tôi xác nhận rằng tôi đã được cung cấp Thông báo tiết lộ rủi ro bằng ngôn ngữ do tôi chọn, và đã được mời đọc thông báo đó, đặt câu hỏi và tìm kiếm tư vấn độc lập nếu tôi muốn.',
  relevantAgreementFullyExplained:
    'Tôi xác nhận rằng Thỏa thuận Khách hàng đã được giải thích đầy đủ cho tôi bằng ngôn ngữ mà tôi hiểu.',
  salaryPastIncome: 'Tiền lương (bao gồm thu nhập trước đây và hiện tại)',
  securitiesFutures94Part2:
    'Bằng văn bản này, tôi đồng ý, thừa nhận và xác nhận rằng tôi đã trao cho Corvan Brokers (HK) Global Limited ủy quyền thường trực để xử lý tiền của khách hàng, rằng ủy quyền thường trực theo Quy tắc Chứng khoán và Hợp đồng tương lai (Tiền của khách hàng) tại Mục 9.4 Phần II của Thỏa thuận Khách hàng đã được giải thích cho tôi, và rằng tôi hiểu và đồng ý với nội dung của ủy quyền đó.',
  securitiesFuturesSection5Part3:
    'Bằng văn bản này, tôi đồng ý, thừa nhận và xác nhận rằng tôi đã trao cho Corvan Brokers (HK) Global Limited ủy quyền thường trực để xử lý chứng khoán thế chấp của khách hàng, rằng ủy quyền thường trực theo Quy tắc Chứng khoán và Hợp đồng tương lai (Chứng khoán của khách hàng) tại Mục 5 Phụ lục A Phần III của Thỏa thuận Khách hàng đã được giải thích cho tôi, và rằng tôi hiểu và đồng ý với nội dung của ủy quyền đó.',
  stampTaxStampRental: '4. Hợp đồng thuê nhà phải có dấu thuế tem (stamp duty).',
  streetRoadName: 'Số nhà và tên đường/phố',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: 'Quốc gia/khu vực cư trú hiện tại',
  oaHkAddressInfoTitle: 'Thông tin địa chỉ',
  oaHkAgreementCheck2:
    'Bằng văn bản này, tôi đồng ý với việc dự định sử dụng dữ liệu cá nhân của tôi trong tiếp thị trực tiếp.',
  oaHkAgreementCheck2Top:
    'Theo Điều 8 Phần V Chính sách bảo mật dữ liệu của Thỏa thuận Khách hàng, Corvan Brokers (Hong Kong) Global Limited dự định sử dụng dữ liệu cá nhân của bạn trong tiếp thị trực tiếp.',
  oaHkAgreementCheck3:
    'Tôi thừa nhận và đồng ý với Điều 9, Phần V (Chính sách bảo mật dữ liệu) của Thỏa thuận Khách hàng là Tuyên bố Thu thập Thông tin Cá nhân theo Chế độ Nhận dạng Nhà đầu tư Hồng Kông (HKIDR) và Chế độ Báo cáo Giao dịch Chứng khoán Phi tập trung (OTCR).',
  oaHkAssetInfoAddTaxCountry: 'Thêm quốc gia/khu vực cư trú thuế',
  oaHkAssetInfoAnnualIncome: 'Thu nhập hàng năm (bằng HKD)',
  oaHkAssetInfoAssetItem: 'Các khoản tài sản',
  oaHkAssetInfoAssetItem1: 'Bất động sản',
  oaHkAssetInfoAssetItem2: 'Tiền gửi',
  oaHkAssetInfoAssetItem3: 'Chứng khoán',
  oaHkAssetInfoAssetItem4: 'Trái phiếu/quỹ',
  oaHkAssetInfoFillInTaxInfo: 'Vui lòng điền đầy đủ thông tin thuế của bạn',
  oaHkAssetInfoTaxCountryTitle: 'Quốc gia/khu vực cư trú thuế',
  oaHkAssetInfoTotalNetAsset: 'Tổng tài sản ròng (bằng HKD)',
  oaHkAssetInfoTotalNetAssetMoreThan: 'Trên %s',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: 'Số %s',
  oaHkBasicInfoName: 'Họ tên trên chứng minh nhân dân',
  oaHkBasicInfoTitle: 'Thông tin cơ bản',
  oaHkBasicInfoTravelDocumentExpiredDate: 'Ngày hết hạn của giấy tờ thông hành',
  oaHkBasicInfoTravelDocumentNumber: 'Số giấy tờ thông hành',
  oaHkCompleteIdentityVerificationByDeposit: 'Xác minh danh tính bằng cách nạp tiền',
  oaHkCompleteIdentityVerificationByDepositDetail:
    'Theo hướng dẫn của Ủy ban Chứng khoán và Hợp đồng tương lai Hồng Kông, bạn phải nạp một khoản duy nhất tương đương ít nhất 10.000 HKD để hoàn tất việc xác minh danh tính.\nNếu bạn đã gửi tiền, vui lòng kiên nhẫn chờ thông báo.',
  oaHkCompleteSubtitle:
    'Thông tin mở tài khoản đang được xem xét\nViệc mở tài khoản sẽ mất 1-2 ngày làm việc; bạn sẽ được thông báo qua email và tin nhắn hệ thống của ứng dụng.',
  oaHkCompleteTitle: 'Thông tin đã được gửi',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: 'Tiết lộ thông tin tuân thủ',
  oaHkComplianceDisclosure1:
    '1. Chủ tài khoản có phải là chủ sở hữu thụ hưởng duy nhất và cuối cùng của tài khoản chứng khoán này không?',
  oaHkComplianceDisclosure2:
    '2. Chủ tài khoản hoặc bất kỳ thành viên gia đình trực hệ nào có đăng ký là đại lý môi giới, hoặc có phải là nhân viên, giám đốc (thành viên hội đồng quản trị) hay chủ sở hữu của công ty môi giới chứng khoán hoặc hàng hóa, ngân hàng, quỹ phòng hộ, công ty dịch vụ tài chính khác hoặc công ty niêm yết không?',
  oaHkComplianceDisclosure3:
    '3. Chủ tài khoản hoặc bất kỳ thành viên gia đình trực hệ nào có phải là giám đốc (thành viên hội đồng quản trị), cổ đông lớn hoặc người hoạch định chính sách của bất kỳ công ty niêm yết nào không?',
  oaHkComplianceDisclosure4:
    '4. Chủ tài khoản hoặc bất kỳ thành viên gia đình trực hệ nào có đang là, dự định trở thành hoặc từng là người có ảnh hưởng chính trị (PEP) không?',
  oaHkComplianceDisclosure5:
    '5. Chủ tài khoản hoặc bất kỳ thành viên gia đình trực hệ nào có tham gia, kinh doanh, làm thuê hoặc thuê người làm trong bất kỳ hoạt động nào sau đây không: đổi tiền; đại lý chuyển tiền; cầm đồ; cung cấp phương tiện lưu trữ giá trị trên Internet (như ví điện tử)?',
  oaHkComplianceDisclosure6:
    '6. Chủ tài khoản có phải là nhân viên của Corvan Brokers(HK) Global Limited hoặc các công ty liên kết của công ty này, hoặc có quan hệ gia đình với nhân viên của Corvan Brokers(HK) Global Limited hoặc các công ty liên kết của công ty này không?',
  oaHkComplianceDisclosure7:
    '7. Chủ tài khoản có phải là công dân Hoa Kỳ, đối tượng cư trú thuế của Hoa Kỳ hoặc có bất kỳ mối liên hệ nào với Hoa Kỳ (ví dụ: sinh tại Hoa Kỳ, có địa chỉ cư trú/địa chỉ liên lạc tại Hoa Kỳ) không?',
  oaHkComplianceDisclosure8:
    '8. Vợ/chồng của chủ tài khoản có tài khoản ký quỹ với Corvan Brokers (HK) Global Limited không?',
  oaHkComplianceDisclosure9:
    '9. Chủ tài khoản hoặc cùng với vợ/chồng có kiểm soát 35% hoặc nhiều hơn quyền cổ đông của (các) tài khoản ký quỹ khác của Corvan Brokers(HK) Global Limited không?',
  oaHkComplianceDisclosure1IdNo: 'Số giấy tờ tùy thân của chủ sở hữu thụ hưởng',
  oaHkComplianceDisclosure1Name: 'Họ tên của chủ sở hữu thụ hưởng',
  oaHkComplianceDisclosure4PepDetails: 'Thông tin chi tiết về PEP',
  oaHkComplianceDisclosure7YesToast: 'Bạn không thể tiếp tục mở tài khoản',
  oaHkComplianceDisclosureAccountName: 'Tên tài khoản',
  oaHkComplianceDisclosureAccountNumber: 'Số tài khoản',
  oaHkComplianceDisclosureConsentLetter: 'Thư chấp thuận của chủ lao động',
  oaHkComplianceDisclosurePosition: 'Chức vụ',
  oaHkComplianceDisclosureRelationship: 'Mối quan hệ với chủ tài khoản',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives: 'Vui lòng chọn kinh nghiệm đầu tư phái sinh của bạn',
  oaHkInvestmentInfoDerivativesExpNo: 'Tôi không có kinh nghiệm giao dịch phái sinh',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: 'Tuyên bố Rủi ro Sản phẩm Phái sinh',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    'Tôi không có kinh nghiệm giao dịch phái sinh, nhưng tôi đã đọc, đồng ý và hiểu toàn bộ nội dung liên quan trong',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    ', và tôi hiểu rằng tôi phải có đủ kiến thức và sẵn sàng chấp nhận mọi rủi ro liên quan trước khi giao dịch phái sinh.',
  oaHkInvestmentInfoDerivativesExpYes:
    'Tôi có kinh nghiệm giao dịch ít nhất một sản phẩm phái sinh',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1. Tôi đã được đào tạo về phái sinh hoặc đã hoàn thành các khóa học liên quan.\n2. Tôi có kinh nghiệm làm việc liên quan đến phái sinh.\n3. Tôi đã thực hiện ít nhất 5 giao dịch liên quan đến phái sinh trong 3 năm vừa qua.',
  oaHkInvestmentInfoHorizon: 'Thời hạn đầu tư',
  oaHkInvestmentInfoHorizonLong: 'Đầu tư dài hạn',
  oaHkInvestmentInfoHorizonMedium: 'Đầu tư trung hạn',
  oaHkInvestmentInfoHorizonShort: 'Đầu tư ngắn hạn',
  oaHkInvestmentInfoObjective: 'Mục tiêu đầu tư',
  oaHkInvestmentInfoObjective2: 'Lãi vốn và tăng trưởng vốn',
  oaHkInvestmentInfoObjective4: 'Thu nhập từ cổ tức',
  oaHkJobInfoBusiness: 'Ngành nghề hoặc tính chất kinh doanh',
  oaHkJobInfoBusiness2: 'Ngành nghề của chủ lao động',
  oaHkJobInfoCompanyName: 'Tên công ty',
  oaHkJobInfoEducationLevel1: 'Tiểu học trở xuống',
  oaHkJobInfoEducationLevel2: 'Trung học',
  oaHkJobInfoEducationLevel3: 'Cao đẳng hoặc dự bị đại học',
  oaHkJobInfoEducationLevel4: 'Cử nhân hoặc bậc đại học',
  oaHkJobInfoEducationLevel5: 'Thạc sĩ trở lên',
  oaHkJobInfoEducationLevelTitle: 'Trình độ học vấn',
  oaHkJobInfoEmploymentStatus: 'Tình trạng việc làm',
  oaHkJobInfoPosition: 'Chức vụ',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: 'Tải lên bằng chứng cư trú',
  oaHkResidenceUploadTitle: 'Bằng chứng cư trú',
  oaHkRiskDisclosure: 'Thông báo tiết lộ rủi ro',
  oaHkRiskDisclosureHost: 'Người đọc: %s',
  oaHkRiskDisclosureNumber: 'Số được cấp phép:%s',
  oaHkRiskDisclosureText1:
    'Đại diện được cấp phép của Corvan Brokers yêu cầu bạn đọc kỹ phần thông báo tiết lộ rủi ro',
  oaHkRiskDisclosureText2:
    'Tôi đã tìm hiểu chi tiết, hiểu rõ, hoàn toàn chấp nhận và đồng ý tuân thủ nội dung tiết lộ nêu trên',
  oaHkRiskDisclosureTime: '~%s phút',
  oaHkRiskDisclosureToast: 'Bạn cần đánh dấu vào các điều khoản liên quan trên trang',
  oaHkTradeYears1: 'Dưới 1 năm',
  oaHkTradeYears2: '1 - 3 năm',
  oaHkTradeYears3: '3 - 5 năm',
  oaHkTradeYears4: '5 - 10 năm',
  oaHkTradeYears5: 'Trên 10 năm',
  oaHkTravelDocumentTitle: 'Tải lên giấy tờ bổ sung',
  oaHkUploadDocumentBack: 'Tải lên mặt sau của %s',
  oaHkUploadDocumentClickHere: 'nhấn vào đây',
  oaHkUploadDocumentFront: 'Tải lên mặt trước của %s',
  oaHkUploadDocumentIdCard: 'chứng minh nhân dân',
  oaHkUploadDocumentJumpCountryPage:
    'Nếu bạn không sống ở Hồng Kông và không có giấy tờ Hồng Kông, vui lòng',
  oaHkUploadDocumentPrevious: 'Bước trước',
  oaHkUploadDocumentSkip: 'Tạm thời bỏ qua',
  oaHkUploadDocumentSubtitle: 'Vui lòng tải lên ảnh giấy tờ tùy thân của bạn',
  oaHkUploadDocumentTips:
    '1. Vui lòng đảm bảo rằng %s có khung hình hoàn chỉnh, văn bản rõ ràng và không bị phản chiếu.\n2.Vui lòng đảm bảo rằng %s chưa hết hạn và phù hợp với chủ tài khoản.\n3. Vui lòng sử dụng %s gốc để chụp ảnh. Corvan Brokers sẽ mã hóa thông tin nhận dạng của bạn và chỉ sử dụng thông tin đó để mở tài khoản.\n4. Nếu không có phản hồi khi bạn nhấp vào tải lên, trước tiên vui lòng xác nhận xem bạn có đang mở quyền truy cập vào camera hay không.',
  oaHkUploadDocumentTitle: 'Tải lên giấy tờ tùy thân',
  oaHkUploadDocumentTravelDocument: 'giấy tờ thông hành',

  // Prompts
  oaPleaseUpload: 'Vui lòng tải lên %s',

  // The recording's button, for screen readers
  labelPause: 'Tạm dừng',
  labelPlay: 'Phát',
};
