/**
 * Holds the Spanish texts for the New Zealand account pages: IRD number, tax and regulatory terms,
 * employer details and document recognition. The value of taxDisclosuresTermsConditionsLink occurs
 * word for word inside taxDisclosuresTerms, capitals included, so the two have to be reworded
 * together or the link phrase no longer matches the sentence. oaOcrTipsText is one string with
 * three numbered tips parted by line breaks, and runs together where breaks are not shown. When
 * recognition fails, oaOcrToastTooManyTimes points the customer to manual entry, the same way out
 * that oaOcrDialogManually labels.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: 'Lea y acepte los términos y las declaraciones',
  irdNumber: 'Número IRD',
  irdNumberFaster: 'El proceso de apertura de la cuenta será más rápido si indica un número IRD',
  regulatoryInformation: 'Información regulatoria',
  taxDisclosuresTerms:
    'He leído, comprendo y acepto todas las DECLARACIONES y TÉRMINOS Y CONDICIONES. Confirmo que la información proporcionada es fiel, precisa y completa, y acepto notificar puntualmente a Corvan Brokers cualquier cambio en la misma.',
  taxDisclosuresTermsConditionsLink: 'DECLARACIONES y TÉRMINOS Y CONDICIONES',
  taxResifencyInformation: 'Proporcione información sobre su residencia fiscal',

  // Investment experience and options trading
  understandBackgroundInvesting: '¡Buen trabajo! Ya casi ha terminado.',
  understandBackgroundInvestingBehaviour:
    'La ley exige a Corvan Brokers conocer su trasfondo y comportamiento de inv. Tan solo necesitamos una estimación.',

  // Agreements and consent
  oaAgreementButtonTextTuvo: 'Enviar la solicitud',

  // Employer and employment
  oaEmployerNzxMembers: 'Indique los detalles',
  oaEmployerNzxMembersTips:
    'Un empleado de un NZX Market Participant (participante en el mercado NZX), un familiar directo de un empleado, o una sociedad familiar o un fideicomiso familiar de cualquiera de las personas anteriores.',

  // Document recognition
  oaOcrDialogManually: 'Rellenar a mano',
  oaOcrDialogTips: 'Escanee su propio permiso de conducir o pasaporte de Nueva Zelanda',
  oaOcrDialogTitle: 'La imagen del documento no cumple los requisitos',
  oaOcrExample: 'Ejemplo:',
  oaOcrSubtitle: 'Cargue su permiso de conducir o su pasaporte de Nueva Zelanda',
  oaOcrTips: 'Consejos:',
  oaOcrTipsText:
    '1. Coloque el permiso de conducir o el pasaporte en horizontal sobre una superficie plana al hacer la foto\n2. Asegúrese de que se vea el borde completo del permiso de conducir o del pasaporte y de que el texto sea legible\n3. Si no ocurre nada al pulsar en cargar, compruebe primero si el permiso de la cámara está activado',
  oaOcrTitle: 'Rellenado automático',
  oaOcrToastTooManyTimes:
    'No se ha podido leer la información del documento. Puede rellenarla a mano',

  // Prompts
  oaPleaseInputTaxNumberTuvo: 'Introduzca el número IRD',

  // Tax
  oaTaxInformationCheckWrong:
    'Su número de identificación fiscal es incorrecto. Compruébelo e introdúzcalo de nuevo',
  oaTaxInformationTitle: 'Información fiscal y regulatoria',
};
