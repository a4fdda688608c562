/**
 * Holds the Spanish texts for the frame of the account-opening form, its country step and the
 * drawn signature. A %s takes a field name, which has to bring its own article: "Introduzca %s"
 * with "la dirección" gives "Introduzca la dirección". The text of oaInvalidError ends in "veraz y
 * rigurosa", so it reads correctly only with a feminine singular name. The country explanations
 * start with a colon because they read on from the term they explain; shown alone, they would open
 * with stray punctuation. Keys are the contract with the callers, so only the values may be
 * reworded freely.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'Apertura de cuenta',
  oaNavTitleNew: 'Abra su cuenta en 5 minutos',
  labelCustomerService: 'Atención al cliente',
  labelHelp: 'Explicación',
  oaContinue: 'Continuar',
  oaRetry: 'Reintentar',
  oaIKnow: 'Entendido',
  oaPleaseSelect: 'Seleccione %s',
  oaPleaseInput: 'Introduzca %s',
  oaInvalidError: 'Introd. %s veraz y rigurosa',
  oaTooLongTips: 'El texto supera la longitud permitida. Vuelva a introducirlo',
  oaChooseCountryRegion: 'Elija el país o la región',
  oaRecommend: 'Más habituales',

  // Country step
  oaSelectCountry: 'Información del país',
  oaSelectCountryDescription: 'Explicación de la información del país',
  oaCountry: 'Nacionalidad',
  oaCountryDescription:
    ': Condición jurídica de pertenecer a un país como nacional o ciudadano. Los documentos de identidad que presente al abrir la cuenta deben coincidir con su nacionalidad. Por ejemplo, si tiene nacionalidad china, presente su documento de identidad chino.',
  oaBornCountry: 'País o región de nacimiento',
  oaLiveCountry: 'País o región de residencia actual',
  oaLiveCountryDescription:
    ': País/jurisdicción donde reside en el momento de abrir una cuenta con Corvan Brokers.',
  oaTaxCountry: 'País o región de residencia fiscal',
  oaTaxCountryDescription:
    ': El país de residencia permanente y el de residencia fiscal suelen ser el mismo. Se refiere al país donde vive y paga impuestos.',
  oaTaxCountryMustSameLive: 'El país de residencia fiscal debe coincidir con el país de residencia',
  oaTelCodeExplainTitle:
    'Explique por qué el país o la región de su número de móvil es distinto de su país o región de residencia',
  oaTelCodeExplainErrorMessage: 'Introduzca los detalles',
  accountOpenBlock: 'No es posible abrir una cuenta en su región actual.',
  hkAccountOpenBlock:
    'No es posible abrir una cuenta en la región actual. Si desea abrir una cuenta, pruebe Corvan Trade o descárguelo desde una ubicación en otro país.',

  // Drawn signatures
  ipoSignatureTitle: 'Cuenta para IPO',
  oaFinish: 'Finalizar',
  oaHandSigTips: 'Firme con su nombre en este espacio en blanco',
  oaPleaseInputSignName: 'Firme con su nombre',
  oaRewrite: 'Firmar de nuevo',
  oaYouSign: 'Su firma',
};
