export default {
  // Shared buttons, states and messages
  baseCancel: 'Cancel',
  baseConfirm: 'OK',
  confirm: 'Confirm',
  iKnow: 'Got it',
  networkErrorPleaseCheck: 'Network connection failed, please check network settings',
  noData: 'No data',
  retry: 'Retry',
  cancel: 'Cancel',

  // Names of controls without a visible text
  labelBack: 'Back',
  labelBanner: 'Special offer',
  labelClose: 'Close',
  labelLoading: 'Loading',
};
