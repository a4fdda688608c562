export default {
  // Shared buttons, states and messages
  baseCancel: 'Cancelar',
  baseConfirm: 'OK',
  confirm: 'Confirmar',
  iKnow: 'Entendido',
  networkErrorPleaseCheck: 'Falha na ligação à rede. Verifique as definições de rede',
  noData: 'Sem dados',
  retry: 'Tentar novamente',
  cancel: 'Cancelar',

  // Names of controls without a visible text
  labelBack: 'Voltar',
  labelBanner: 'Oferta especial',
  labelClose: 'Fechar',
  labelLoading: 'A carregar',
};
