export default {
  // Shared buttons, states and messages
  baseCancel: 'Hủy',
  baseConfirm: 'OK',
  confirm: 'Xác nhận',
  iKnow: 'Đã hiểu',
  networkErrorPleaseCheck: 'Kết nối mạng thất bại, vui lòng kiểm tra cài đặt mạng',
  noData: 'Không có dữ liệu',
  retry: 'Thử lại',
  cancel: 'Hủy',

  // Names of controls without a visible text
  labelBack: 'Quay lại',
  labelBanner: 'Ưu đãi đặc biệt',
  labelClose: 'Đóng',
  labelLoading: 'Đang tải',
};
