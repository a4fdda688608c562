/**
 * Holds the Vietnamese wording for the Australian account-opening pages: tax declarations,
 * funding, background questions and a product-risk notice. These are finished sentences without %s
 * slots, so they can be shown as they stand. The annual income title states its unit, US dollars,
 * inside the text, so the amounts offered under it must use that currency or the title has to
 * change with them. CRS and W-8BEN are names of a standard and a form and stay untranslated.
 */
export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips:
    'Tôi xác nhận rằng thông tin được cung cấp trong các biểu mẫu thuế là đúng sự thật và chính xác.',
  oaAssetInfoCrsTips:
    'CRS muốn thiết lập nơi cư trú thuế của khách hàng. Theo CRS, các tổ chức tài chính như Corvan Brokers (AU) phải xác định những khách hàng có vẻ là đối tượng cư trú thuế của một quốc gia khác với quốc gia nơi họ nắm giữ tài khoản và sản phẩm, và báo cáo một số thông tin nhất định cho cơ quan thuế địa phương.',
  oaAssetInfoW8Tips:
    'Nếu muốn giao dịch cổ phiếu Mỹ, bạn sẽ cần Mẫu W-8BEN hợp lệ để đảm bảo bạn nhận đúng khoản thanh toán và điều chỉnh cổ tức.',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: 'Nguồn vốn',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: 'Thu nhập hàng năm của bạn là bao nhiêu (bằng đô la Mỹ)',
  oaBackgroundInfoEmploymentStatusTitle: 'Thông tin công việc của bạn',
  oaBackgroundInfoExpectedDepositTitle: 'Bạn dự kiến nạp bao nhiêu tiền?',
  oaBackgroundInfoFundTitle: 'Bạn sẽ lấy vốn giao dịch từ đâu?',
  oaBackgroundInfoPurposeTitle: 'Mục đích mở tài khoản của bạn là gì?',
  oaBackgroundInfoTaxTitle: 'Cho chúng tôi biết thông tin thuế của bạn tại Úc',
  oaBackgroundInformationTitle: 'Thông tin lý lịch',

  // Experience
  oaExpTradeKnowledgeLimitedTips:
    'Vui lòng đảm bảo bạn hiểu sản phẩm tài chính và rủi ro vốn có của sản phẩm trước khi thực hiện bất kỳ giao dịch nào',
};
