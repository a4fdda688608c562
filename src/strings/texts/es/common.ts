export default {
  // Shared buttons, states and messages
  baseCancel: 'Cancelar',
  baseConfirm: 'Aceptar',
  confirm: 'Confirmar',
  iKnow: 'Entendido',
  networkErrorPleaseCheck: 'No se ha podido conectar a la red. Compruebe los ajustes de red',
  noData: 'Sin datos',
  retry: 'Reintentar',
  cancel: 'Cancelar',

  // Names of controls without a visible text
  labelBack: 'Atrás',
  labelBanner: 'Oferta especial',
  labelClose: 'Cerrar',
  labelLoading: 'Cargando',
};
