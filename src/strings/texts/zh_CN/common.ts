export default {
  // Shared buttons, states and messages
  baseCancel: '取消',
  baseConfirm: '确定',
  confirm: '确认',
  iKnow: '我知道了',
  networkErrorPleaseCheck: '网络连接失败，请检查网络设置',
  noData: '暂无数据',
  retry: '重试',
  cancel: '取消',

  // Names of controls without a visible text
  labelBack: '返回',
  labelBanner: '活动',
  labelClose: '关闭',
  labelLoading: '加载中',
};
