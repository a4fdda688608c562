export default {
  // Shared buttons, states and messages
  baseCancel: '取消',
  baseConfirm: '確定',
  confirm: '確認',
  iKnow: '我知道了',
  networkErrorPleaseCheck: '網絡連接失敗，請檢查網絡設定',
  noData: '暫無數據',
  retry: '重試',
  cancel: '取消',

  // Names of controls without a visible text
  labelBack: '返回',
  labelBanner: '活動',
  labelClose: '關閉',
  labelLoading: '載入中',
};
