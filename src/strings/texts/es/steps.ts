/*
 * Supplies the Spanish wording for an account-opening flow, from personal details and document
 * upload to tax declarations, agreements and the closing messages. It is one flat object that maps
 * a key to a finished string, with no functions and no lookup logic of its own. Most entries are
 * plain literals, while a few are template literals that insert phone numbers, an email or site
 * addresses from the shared contacts. Those inserts are evaluated once, when the module loads, so
 * a later change to contacts does not reach strings already built. Entries containing %s are still
 * patterns here, and the code that reads them has to supply the values.
 */
import { contacts } from '../../../platform/settings.ts';

/**
 * Keep the number and order of %s marks when rewording: oaExpTradeYearsTooLow takes the kind of
 * trading first and the years second, so "opciones" and 2 filled left to right give "acceso neg.
 * opciones, se requieren ≥2 año(s)". Some sentences are split across keys and must still read as
 * one, such as oaAgreementConfirmAu21, 22 and 23, or the Nzl1 to Nzl3 pieces, where the second
 * starts with a full stop and ends on an open bracket that the third closes. Each \n is part of
 * the text. Numbered keys have gaps, as in oaAssetInfoNetAnnualIncome5 then 7, so renumbering
 * would change which text a key returns.
 */
export default {
  whatsappOpeningAccount: 'Hola',
  tradeTypesMissing:
    'Los datos de los tipos de negociación son erróneos. Contacte con nuestra atención al cliente',
  oaCrsRule1Au:
    'Corvan Brokers (AU) Pty Limited, "QVAU", debe identificar si usted, como particular o como comerciante autónomo, es "residente fiscal" de algún país distinto de Australia conforme al Estándar Común de Comunicación de Información de la OCDE (ECCI, "CRS" por sus siglas en inglés). Cada país tiene sus propias normas para definir la residencia fiscal. Para obtener más información sobre la residencia fiscal, consulte a su asesor fiscal o lea la información en',
  oaCrsRule2Au:
    '\nSi es residente fiscal de otro país, QVAU puede tener la obligación legal de comunicar su información, junto con las cuentas que mantiene en QVAU, a la administración tributaria de Australia (Australian Tax Office), que puede compartirla o intercambiarla con el país correspondiente.',
  oaCrsRule3Au:
    '\nLa información que usted proporciona nos ayuda a mantener correctos nuestros registros sobre su residencia fiscal. Sigue siendo válida hasta que un cambio de circunstancias la haga incorrecta o incompleta; en ese caso, debe notificárnoslo y proporcionar una autocertificación actualizada.',
  oaNotLegallyRequiredExplain:
    'Línea 6b. Puede marcar la casilla de esta línea 6b si la ley no le exige obtener un número de identificación fiscal extranjero (FTIN) de su jurisdicción de residencia, incluido el caso de que la jurisdicción no expida FTIN. Al marcar esta casilla, se considerará que ha explicado por qué no proporciona un FTIN en la línea 6a. Si desea dar una explicación más amplia, puede hacerlo en los márgenes del formulario o en una declaración aparte adjunta a él.',

  // Names of controls without a visible text
  labelClear: 'Borrar',
  labelUploaded: 'Cargado',
  labelDate: 'Fecha',
  labelYear: 'Año',
  labelMonth: 'Mes',
  labelDay: 'Día',

  // Location check and mainland-China entry and exit records
  accountopenOtherDocument: 'Abrir una cuenta con otros documentos',
  accountopenRequire: 'Requisitos para abrir una cuenta',
  cDetail1:
    'Hemos recibido su solicitud de apertura de cuenta. Lamentamos que, por motivos regulatorios locales, actualmente no podamos abrir cuentas a residentes en China continental. Si se encuentra en Hong Kong o en el extranjero, presente un justificante de su estancia actual allí (por ejemplo, una etiqueta de entrada, un certificado de entrada y salida o un visado de estancia en Hong Kong) para continuar con su solicitud.',
  cDetail2:
    'Abra el miniprograma de WeChat [Oficina de Inmigración] > haga clic en [Mi perfil], abajo a la derecha > verifique su identidad > haga clic para consultar el [registro de entradas y salidas] > haga clic para descargarlo',
  cEntryandexit: 'Puede presentar su registro de entradas y salidas del país',
  cEntryandexitrecords: 'Registro de entradas y salidas del país',
  cFollowingsteps: 'Siga estos pasos:',
  cIdcard: 'Tiene un documento de identidad chino válido',
  cLocationAllow: 'Permitir',
  cLocationNotallowed: 'No permitir',
  cLocationUpload: 'Cargue el documento',
  cOverseas: 'Actualmente se encuentra en el extranjero, en una región que no es China continental',
  cPdf: 'Cargue aquí el registro descargado como archivo PDF o JPG',
  cPhonenumber: `Si tiene alguna pregunta, contacte con el serv. de At. al cliente de Corvan en el ${contacts.hotline}.`,
  cSorry:
    'Lo sentimos, actualmente no podemos ofrecer servicios de apertura de cuenta a inversores de China continental',
  failLocation: 'Compruebe que el permiso de la app para acceder a la ubicación esté activado.',
  getLocation: 'Se encuentra en:',
  locationAcquire: 'Obtener su ubicación',
  locationAllow:
    'Para continuar usando el serv. de apertura de cuenta, conceda a %s acceso a su info de ubicación.',
  locationSettings:
    'Active la ubicación en los ajustes de su teléfono y permita que %s la utilice. Después, vuelva aquí.',

  // Personal information, identity documents and address
  addressSameAsVoterId: 'La dirección coincide con la de la tarjeta de elector',
  canadaAddress: 'Dirección completa en Canadá',
  canadaPof: 'Prueba de residencia de los últimos 12 meses',
  chnPassport: 'Número de pasaporte chino',
  collectDetails4accountOpen:
    'Para abrir su cuenta, la ley nos obliga a recopilar algunos datos sobre usted',
  correctFormatDrivingLicence:
    'Introduzca el número de su permiso de conducir con el formato correcto (2 letras + 6 números)',
  descOpenAccountBaseInfoTips:
    'Doy mi consentimiento para la recopilación, uso y divulgación de mi información personal de conformidad con la Política de privacidad de Corvan Brokers, y para que mi identidad se compruebe con una agencia de información crediticia, o con el emisor o el titular oficial del registro de mis documentos, a través de los sistemas de terceros, según exige la ley contra el blanqueo de capitales y la financiación del terrorismo (AML/CTF Act).',
  descOpenAccountBaseInfoTipsCn:
    'Autorizo a Corvan Brokers a utilizar y transferir mi información personal básica a organizaciones externas que realizan comprobaciones sobre personas o verifican información, con el fin de cumplir los requisitos de diligencia debida del cliente y de verificación de la información de la Ley contra el blanqueo de capitales, así como los demás requisitos permitidos por el Acuerdo de servicios al cliente y las Declaraciones.',
  descOpenAccountBaseInfoTipsHelp: 'Centro de ayuda',
  descOpenAccountBaseInfoTipsNzl1:
    'Si tiene un pasaporte que no es de Nueva Zelanda, también puede unirse a nosotros. Solo tiene que seguir las instrucciones del',
  descOpenAccountBaseInfoTipsNzl2:
    '. Si necesita más ayuda, nuestro equipo de atención al cliente (',
  descOpenAccountBaseInfoTipsNzl3: ') está a su disposición.',
  descOpenAccountCompanyDisclosure: `El bróker de compensación subyacente de Corvan Brokers, Interactive Brokers (NASDAQ: IBKR), se fundó en 1977. Está regulado por la Comisión de Bolsa y Valores de Estados Unidos (SEC) y la Comisión de Negociación de Futuros de Materias Primas (CFTC), y es miembro de la Autoridad Reguladora de la Industria Financiera (FINRA), la organización autorreguladora del sector de valores de Estados Unidos. Interactive Brokers y sus filiales tienen más de 5000 millones de dólares de capital propio total y una media diaria de 633 000 transacciones. Interactive Brokers presta servicios de ejecución y compensación a Corvan Securities.\nInteractive Brokers no recomienda, respalda ni supervisa a ninguno de los brókeres cuyas transacciones compensa, incluido Corvan Securities, y no se hace responsable de sus servicios ni de sus declaraciones. Para obtener más información sobre Interactive Brokers, visite ${contacts.clearingSite} o ${contacts.clearingSiteHk}.`,
  doubleDocument1:
    'Debe indicar el número de pasaporte y el número del documento de identidad chino',
  doubleDocument2:
    'Le recomendamos que utilice su permiso de conducir o su pasaporte de Nueva Zelanda para abrir la cuenta',
  drivingLicenceVerNumber:
    'Introduzca el número de versión correcto del permiso de conducir (3 dígitos)',
  idFirstName: 'Introduzca su nombre exactamente como figura en su documento de identidad',
  idLastName: 'Introduzca sus apellidos exactamente como figuran en su documento de identidad',
  infroConsistentUploadedDoc:
    'Asegúrese de que la información coincida con los documentos que ha cargado.',
  middleName: 'Segundo nombre',
  residenceAddressIdn: 'Domicilio actual',
  streetType: 'Tipo de vía',
  tuvoFile: 'Número de expediente',
  uploadAddressCertification: 'Cargue la prueba de residencia',

  // Document recognition and the edit confirmation
  determineChange: 'Cambiar',
  editButtonCancel: 'Cancelar',
  editButtonUnderstand: 'Entendido',
  nameEditButton: 'Asegúrese de que %s que proporcione coincida con %s del docu. cargado.',
  notificationEditButton: 'Aviso',
  ocrAdditionalInformation: 'Información adicional',
  ocrDocumentInformation: 'Datos del documento',
  ocrDocumentType:
    'El tipo de documento que ha seleccionado es distinto del que ha cargado. Para continuar, debe cambiar el tipo de documento a "%s".',
  ocrDocumentTypeNon: 'Ha cargado un documento no válido. Compruébelo y vuelva a cargarlo.',
  ocrEdit: 'Editar',
  ocrEditToast: 'Haga clic en Editar antes de realizar cambios.',
  ocrSave: 'Guardar',

  // Completion page of the Australian entity
  auReview12: 'Otros tipos de cuenta',
  auReview2: 'cuentas conjuntas',
  auReview3: 'cuentas de empresa',
  auReview4: 'cuentas de fideicomiso',
  auReview5: 'cuentas de pensiones autogestionadas (SMSF)',
  auReview7:
    '¿Desea obtener más información? Haga clic en el enlace siguiente para conocer las características de cada tipo de cuenta y cómo solicitarla:',
  auReview8: 'Más información',
  auReview9: `Si tiene alguna pregunta, contacte con nuestro equipo de atención al cliente (${contacts.supportEmail} o ${contacts.phoneAu}).`,

  // Tax, regulatory items and the QVLX combined page
  auTax1: 'Tengo NIF',
  auTax2: 'No tengo NIF',
  auTax3: '¿Tiene número de identificación fiscal?',
  auTax4: 'Indíquenos su número de identificación fiscal',
  auTax5: 'Número de expediente fiscal (TFN)',

  // Investment experience and options trading
  bond: 'Bonos',
  daily: 'A diario',
  tuvoInvestmentExperience10: '¿Cuánta experiencia de inversión tiene?',
  tuvoInvestmentExperience11: 'La ley nos obliga a recopilar esta información',
  tuvoInvestmentExperience12:
    'Términos y condiciones y declaraciones pertinentes (es importante que los comprenda y los acepte)',
  tuvoInvestmentExperience13: 'Omitir',
  tuvoInvestmentExperience3: '0-1 años de experiencia de inv.',
  tuvoInvestmentExperience4: '2-4 años de experiencia de inv.',
  tuvoInvestmentExperience5: '+5 años de experiencia de inv.',
  tuvoInvestmentExperience6: 'Ninguna',
  tuvoInvestmentExperience7: 'Negociación de opciones',
  tuvoInvestmentExperience8: '¿Desea habilitar la negociación de opciones en su cuenta?',
  tuvoInvestmentExperience9: 'Lea',

  // Compliance inquiries
  businessTrip: 'Viaje de negocios',
  currentlyChinaReasonUsNumber:
    '2. Si vive actualmente en China, explique por qué utiliza un número de móvil de Estados Unidos.',
  currentlyUsSpent180Days:
    '3. Si vive actualmente en Estados Unidos, confirme si ha pasado 180 días seguidos en Estados Unidos.',
  currentlyUsTaxNumber:
    '4. Si vive actualmente en Estados Unidos, indique si es residente fiscal de Estados Unidos y cuál es su número de identificación fiscal.',
  familyVisit: 'Visita familiar',
  moreDetails: 'Más detalles',
  otherReasonSpecify: 'Otro: especifique el motivo',
  plsFillTaxNumber: 'Introduzca su número de identificación fiscal',
  plsSelectReason: 'Seleccione un motivo',
  residingUsCurrentAddress:
    '1. El número de teléfono que ha proporcionado indica que reside actualmente en Estados Unidos. Indique su domicilio actual',
  sameAddressIdCard: 'Misma dirección que en el documento de identidad',
  studyAbroad: 'Estudios en el extranjero',
  travel: 'Turismo',

  // W-8BEN form
  agreeContiuneOepnAccount: 'Debe aceptar esto para poder continuar con la apertura de la cuenta',
  capacityToSign:
    'Certifico que tengo capacidad para firmar en nombre de la persona identificada en la línea 1 de este formulario.',

  // Hong Kong pages
  area: 'Zona',

  // Asset titles and notes
  oaAssetInfoTitle: 'Información sobre activos',
  oaAssetInfoTitleQpnz: 'Situación financiera',
  oaAssetInfoTitleTips:
    'Para cumplir los requisitos de Nueva Zelanda de lucha contra el blanqueo de capitales, debemos conocer la naturaleza y la finalidad de su inversión con nosotros.',
  oaAssetInfoTitleTipsCn:
    'La info. de activos se solic. para averiguar el propósito de sus inv. y cumplir con las obligaciones de diligencia debida del cliente de Corvan Brokers.',

  // Resource option lists
  oaAnnualIncome2: '25 001-50 000 USD',
  oaAnnualIncome3: '50 001-100 000 USD',
  oaAnnualIncome4: '>100 000 USD',
  oaCareerEmployedHk0: 'Propietario/a o consejero/a de la empresa',
  oaCareerEmployedHk1: 'Alta dirección',
  oaCareerEmployedHk2: 'Mando intermedio o jefe/a de departamento',
  oaCareerEmployedHk3: 'Adjunto/a a gerencia',
  oaCareerEmployedHk4: 'Empleado/a u otro personal sin funciones directivas',
  oaCareerSelfEmployedHk0: 'Empresario/a individual o emprendedor/a',
  oaCareerSelfEmployedHk1: 'Profesional independiente o trabajador/a por encargos',
  oaEmpStatus4: 'Amo/a de casa',
  oaEmpStatus5: 'Trader desde casa (sin otra ocupación)',

  // Annual income
  oaAssetInfoNetAnnualIncome: 'Ingr. anuales (USD)',
  oaAssetInfoNetAnnualIncome0: '0-40K',
  oaAssetInfoNetAnnualIncome1: '40K-45K',
  oaAssetInfoNetAnnualIncome2: '45K-50K',
  oaAssetInfoNetAnnualIncome3: '50-100K',
  oaAssetInfoNetAnnualIncome4: '100K-150K',
  oaAssetInfoNetAnnualIncome5: '150K-250K',
  oaAssetInfoNetAnnualIncome7: '500K-1M',
  oaAssetInfoNetAnnualIncome8: '>1M',
  oaAssetInfoNetAnnualIncomeTuvo: 'Ingr. anuales netos (NZD)',
  oaAssetInfoNetAnnualIncomeStudent: 'Para abrir una cuenta, sus ingr anuales netos deben ser %s.',

  // Net assets
  oaAssetInfoNetAsset: 'Activos netos (USD)',
  oaAssetInfoNetAsset10: '25M-30M',
  oaAssetInfoNetAsset11: '30M-50M',
  oaAssetInfoNetAssetTuvo: 'Activos netos (NZD)',
  oaAssetInfoNetAssetLessNetCurrent:
    'Sus activos líquidos no pueden ser superiores a los activos netos.',

  // Total assets
  oaAssetInfoTotalAsset: 'Activos totales (USD)',
  oaAssetInfoTotalAsset0: '0-20K',
  oaAssetInfoTotalAsset1: '20K-50K',
  oaAssetInfoTotalAsset2: '50K-75K',
  oaAssetInfoTotalAsset3: '75K-100K',
  oaAssetInfoTotalAsset4: '100K-250K',
  oaAssetInfoTotalAsset7: '1M-5M',
  oaAssetInfoTotalAsset8: '5M-10M',
  oaAssetInfoTotalAsset9: '10M-25M',
  oaAssetInfoTotalAsset10: '25-50M',
  oaAssetInfoTotalAsset11: '>50M',
  oaAssetInfoTotalAssetLessNet: 'Sus activos netos no pueden ser superiores a los activos totales',

  // Liquid net worth
  oaAssetInfoNetCurrentAsset: 'Patrim líq neto (USD)',
  oaAssetInfoNetCurrentAsset0: '0-20K',
  oaAssetInfoNetCurrentAsset8: '>5M',
  oaAssetInfoNetCurrentAssetLeast:
    'Sus activos líquidos deben ser de al menos %s para obtener el permiso de negociación de opciones o futuros.',
  oaAssetInfoNetCurrentAssetLeast2: 'Sus activos líq. deben ser ≥%s para abrir una cuenta de neg.',

  // Expected deposit
  oaAssetInfoExpectedDeposit: 'En USD, ¿cuánto tiene previsto depositar?',
  oaAssetInfoExpectedDeposit6: '250K-500K',
  oaAssetInfoExpectedDepositFreq: 'Frecuencia de depósito prevista',
  oaAssetInfoExpectedDepositFreq0: 'Ocasionalmente',
  oaAssetInfoExpectedDepositFreq1: 'Semanalmente',
  oaAssetInfoExpectedDepositFreq2: 'Mensualmente',
  oaAssetInfoExpectedDepositFreq3: 'A diario o varias veces al día',
  oaAssetInfoExpectedDepositTuvo: 'Cant. depós. esperada (en NZD)',
  oaAssetInfoExpectedDepositLessNet:
    'El importe de depósito previsto no puede ser superior a los activos netos',

  // Investment objective
  oaAssetInfoInvestTarget: 'Objetivo de inversión',
  oaAssetInfoInvestTarget0: 'Especulación',
  oaAssetInfoInvestTarget1: 'Beneficios de negociación',
  oaAssetInfoInvestTarget2: 'Largo plazo',
  oaAssetInfoInvestTarget3: 'Cobertura',
  oaAssetInfoInvestTarget4: 'Dividendos',
  oaAssetInfoInvestTarget5: 'Conservación del capital',
  oaAssetInfoInvestTargetQpnz0: 'Especulación a corto plazo',
  oaAssetInfoInvestTargetQpnz1: 'Beneficios de negociación',
  oaAssetInfoInvestTargetQpnz2: 'Crecimiento a largo plazo',
  oaAssetInfoInvestTargetQpnz3: 'Cobertura',
  oaAssetInfoInvestTargetQpnz4: 'Ingresos por dividendos',
  oaAssetInfoInvestTargetQpnz5: 'Conservación del capital',

  // Purpose of the account
  oaAssetInfoOpenAccountPurpose: 'Finalidad de la apertura de la cuenta',
  oaAssetInfoOpenAccountPurpose0: 'Negociar acciones',
  oaAssetInfoOpenAccountPurpose1: 'Acceder a distintos tipos de negociación',
  oaAssetInfoOpenAccountPurpose2: 'Transferir acciones',
  oaAssetInfoOpenAccountPurpose4: 'Negociar mediante algoritmos',
  oaAssetInfoOpenAccountPurpose5:
    'Participar en un plan de opciones sobre acciones para empleados, o recibir acciones a través de él',
  oaAssetInfoOpenAccountPurpose6: 'Otra (especifique)',
  oaAssetInfoOpenAccountPurpose10: 'como la negociación de divisas, futuros y opciones',
  oaAssetInfoOpenAccountPurposeTuvo1: 'Crear una cartera de inversión',
  oaAssetInfoOpenAccountPurposeTuvo2: 'Ahorrar para la jubilación',
  oaAssetInfoOpenAccountPurposeTuvo3:
    'Invertir en distintos activos para diversificar la cartera global',
  oaAssetInfoOpenAccountPurposeTuvo4:
    'Limitar el riesgo de inversión mediante derivados y otras clases de activos',
  oaAssetInfoOpenAccountPurposeTuvo5: 'Buscar beneficios a corto plazo mediante la especulación',
  oaAssetInfoOpenAccountPurposeQpnz0: 'Negociar acciones',
  oaAssetInfoOpenAccountPurposeQpnz1: 'Negociar opciones o futuros',
  oaAssetInfoOpenAccountPurposeQpnz2: 'Transferir acciones',
  oaAssetInfoOpenAccountPurposeQpnz3: 'Participar en salidas a bolsa (IPO)',
  oaAssetInfoOpenAccountPurposeQpnz4: 'Negociar mediante algoritmos',
  oaAssetInfoOpenAccountPurposeQpnz5:
    'Recibir acciones a través de un plan de opciones sobre acciones para empleados',
  oaAssetInfoOpenAccountPurposeQpnz6: 'Otra, especifique_____',
  oaAssetInfoOpenAccountPurposeTitle:
    '¿Cuál es el objetivo de abrir una cuenta en Corvan Brokers? (seleccione todas las opciones que correspondan)',

  // Sources of funds and wealth
  oaAssetInfoFundTradeItem1: 'Todos los siguientes',
  oaAssetInfoFundTradeItem3: 'Herencia',
  oaAssetInfoFundTradeItem4: 'Ahorros e inversiones',
  oaAssetInfoSgSourceWealth0: 'Salario',
  oaAssetInfoSgSourceWealth1: 'Ahorros',
  oaAssetInfoSgSourceWealth2: 'Alquileres',
  oaAssetInfoSgSourceWealth3: 'Actividad empresarial',
  oaAssetInfoSgSourceWealth4: 'Inversiones',
  oaAssetInfoSgSourceWealth5: 'Herencia',
  oaAssetInfoSgSourceWealth6: 'Pensión',
  oaAssetInfoSgSourceWealth7: 'Otros',
  oaAssetInfoSourceWealth: 'Origen de los fondos',
  oaAssetInfoSourceWealth0: 'Pensión o prestación de jubilación (pública)',
  oaAssetInfoSourceWealth1: 'Ingresos del trabajo',
  oaAssetInfoSourceWealth2: 'Prestación por discapacidad, cese o desempleo',
  oaAssetInfoSourceWealth4: 'Asignación económica o cónyuge',
  oaAssetInfoSourceWealth5: 'Intereses o dividendos',
  oaAssetInfoSourceWealth6: 'Herencia o donación',
  oaAssetInfoSourceWealth7: 'Beneficios de negociación en los mercados',
  oaAssetInfoSourceWealthDetailTips: 'Detalle el origen del patrimonio',
  oaAssetInfoSourceWealthTips: 'Seleccione el origen del patrimonio',

  // Agreements and consent
  oaAgree: 'Acepto',
  oaAgreeBack: 'Continuar',
  oaAgreementButtonText: 'Aceptar y continuar',
  oaAgreementConfirmAu1:
    'He leído y acepto todos los acuerdos. Declaro que, a mi leal saber y entender, la información proporcionada es fiel y precisa, e informaré a Corvan Brokers (AU) de cualquier cambio.',
  oaAgreementConfirmAu21: 'Confirmo que soy usuario',
  oaAgreementConfirmAu22: 'no profesional',
  oaAgreementConfirmAu23:
    'a efectos de los datos de mercado. En caso de ser usuario profesional, confirmo que me pondré en contacto con Corvan Brokers (AU) de inmediato.',
  oaAgreementConfirmTips: 'Debe aceptar el documento anterior',
  oaAgreementTipsCn:
    'He leído y acepto cumplir todos los acuerdos, manifestaciones y declaraciones anteriores. Declaro que la información de apertura de cuenta que he proporcionado es veraz y rigurosa, y acepto informar a Corvan Brokers por teléfono o correo electrónico de cualquier cambio.',
  oaAgreementTipsNew:
    'Declaro que la información de apertura de cuenta que he proporcionado es fiel y precisa, y acepto informar a Corvan Brokers por teléfono o correo electrónico de cualquier cambio.',
  oaAgreementTitle: 'Acuerdos y declaraciones generales',
  oaBackContinue: 'Continuar',

  // Personal data, documents and addresses
  oaAddress: 'Dirección',
  oaAgeMoreThan120: 'No se pueden abrir cuentas a mayores de 120 años',
  oaAgeUnder18: 'Debe tener al menos 18 años',
  oaBaseInfoClick: 'haga clic aquí',
  oaBaseInfoErrorTips:
    'Si los datos no se han reconocido correctamente, haga clic aquí para modificarlos',
  oaBaseInfoPhoneTips:
    'El número de móvil se utiliza para recibir por SMS el código de verificación de las operaciones con valores. Asegúrese de que el número que introduce es real y válido',
  oaBasicInformation: 'Información personal',
  oaBasicInformationTips:
    'Antes de darle acceso al mercado global, debemos verificar sus datos y hacerle algunas preguntas para cumplir las leyes contra el blanqueo de capitales.',
  oaBirthday: 'Fecha de nacimiento',
  oaChineseAddressOcrFailed:
    'No se ha podido interpretar la dirección del documento de identidad. Cargue una foto más nítida o elija no utilizar la dirección del documento',
  oaCity: 'Ciudad',
  oaConfirmOverseaIdLongTimeValid: 'Sin fecha de caducidad',
  oaDate: 'Fecha',
  oaDetailAddress: 'Dirección completa',
  oaDocumentNumber: 'Número de documento',
  oaDocumentNumberDriver: 'Número de permiso de conducir',
  oaDocumentNumberPassport: 'Número de pasaporte',
  oaDrivingNumber: 'Número de tarjeta del permiso de conducir',
  oaDrivingState: 'Estado que expidió el permiso de conducir',

  // Singapore customer account review
  oaCarCstQuaYear: 'Año de obtención del título',
  oaCarInvestExp: 'Experiencia de inversión',

  // Occupation and employer
  oaBankIndustry: 'Sector bancario',
  oaCompanyAddress: 'Dirección de la empresa',
  oaCompanyAddressDetail: 'Dirección completa de la empresa',
  oaCompanyAddressDetailHint:
    'Introduzca la dirección completa de su empresa, por ejemplo, 10 Napier St',
  oaCompanyCountry: 'Ubicación de la empresa',
  oaCompanyName: 'Nombre completo de la empresa',
  oaCompanyNameHint: 'Introduzca nom. compl. de la empresa (p. ej., Corvan Brokers)',
  oaConfirmEmployerRelationship1:
    'Ni yo ni ninguno de mis familiares directos somos agentes de valores registrados, ni empleados de ninguna bolsa, empresa participante en el mercado NZX (NZX Market Participant Firm), organismo regulador o sociedad de intermediación de valores o futuros, ni de sus filiales o partes interesadas.',
  oaConfirmEmployerRelationship2:
    'No soy consejero/a de una empresa cotizada, ni accionista o responsable de la toma de decisiones con el 10 % o más de las acciones.',
  oaConfirmEmployerRelationship3:
    'Ni yo ni ninguno de mis familiares directos trabajamos para una empresa NZX, y no se nos considera personas vinculadas (Prescribed Person).',
  oaConfirmEmployerSgRelationship1:
    'Ni el titular o los titulares de la cuenta ni ningún familiar directo están registrados como intermediarios de valores (broker-dealer), ni son empleados, consejeros o propietarios de una sociedad de intermediación de valores o materias primas, un banco, un fondo de cobertura, otra empresa de servicios financieros o una empresa cotizada',
  oaConfirmEmployerSgRelationship2:
    'Ni el titular o los titulares de la cuenta ni ningún familiar directo son consejeros con control de más del 5 % de las acciones de una empresa cotizada, ni son directivos de la misma.',
  oaConfirmEmployerSgRelationship3:
    'El titular o los titulares de la cuenta nunca han sido investigados ni demandados por ninguna sociedad de valores, bolsa o regulador financiero',
  oaConfirmEmployerSgRelationship4:
    'Ni el titular o los titulares de la cuenta ni ningún familiar directo son, tienen previsto ser ni han sido una persona expuesta políticamente',
  oaConfirmEmployerSgRelationship5:
    'Ni el titular o los titulares de la cuenta ni ningún familiar directo participan en las siguientes actividades, se dedican a ellas, trabajan para quienes las ejercen ni emplean a personas en ellas: cambio de divisas; agencias de envío de dinero; casas de empeño; titulares de sistemas de valor almacenado por internet',

  // Account type
  oaCanOnlyChooseAccount: 'Lo sentimos, solo puede elegir',
  oaCashAccount: 'Cuenta Cash',
  oaCashCanNot: 'La cuenta Cash no admite la negociación de %s ni de %s',

  // Proof of address
  oaCredProofAddressNoSameTips:
    'Si desactiva esta opción, no tendrá que cargar la prueba de residencia',
  oaCredProofTips:
    'Prueba de residencia de los últimos 6 meses con su nombre completo y dirección (excepto el libro de registro familiar)',
  oaCredProofType: 'Tipo de prueba de residencia',
  oaCredProofType0: 'Libro de registro familiar (primera página y página con sus datos)',
  oaCredProofType1: 'Facturas originales de agua, luz y gas',
  oaCredProofType2: 'Extractos bancarios',
  oaCredProofType3: 'Otros documentos',

  // CRS self-certification
  oaCrsAgree1:
    'Confirmo que toda la información de este certificado es veraz y rigurosa. Notificaré a Corvan de inmediato cualquier cambio en ella, incluido cualquier cambio de circunstancias que afecte a la condición de residente fiscal de la persona identificada en este certificado, y proporcionaré a Corvan sin demora cualquier información adicional o una autocertificación debidamente actualizada.\n\n',
  oaCrsAgree2: `Autorizo a Corvan a tratar la información personal de este certificado de conformidad con los Términos y condiciones generales de Corvan (como si fuera titular de una cuenta o cliente de Corvan), disponibles en línea en ${contacts.termsSite}.\nHe leído y comprendo esos términos y condiciones y, en particular, reconozco que:\n\n`,
  oaCrsAgree3:
    '1. Corvan puede recopilar información personal sobre mí, con los fines descritos en esos términos y condiciones, de cualquier persona que pueda proporcionársela.\n\n',
  oaCrsAgree4:
    '2. Cuando Corvan o sus proveedores externos recopilan información personal sobre mí, autorizo la divulgación de dicha información entre Corvan y esos proveedores para ayudar a Corvan a prestar y administrar sus servicios.\n\n',
  oaCrsAgree5:
    '3. La información de este certificado y la relativa a cualquier cuenta de la que sea titular puede comunicarse a la administración tributaria de Nueva Zelanda (Inland Revenue Department, "IRD"), que puede intercambiarla con las administraciones tributarias de los países o jurisdicciones donde yo pueda ser residente fiscal, en virtud de acuerdos de intercambio de información sobre cuentas financieras.\n\n',
  oaCrsAgree6:
    'Certifico que soy el único titular de todas las cuentas a las que se refiere este certificado, o que estoy autorizado/a a firmar en nombre de su titular.\n\n',
  oaCrsAgree7:
    'Al introducir mi firma y enviarla por internet, confirmo que la información de este formulario es exacta y que mi firma digital equivale a mi firma manuscrita. Acepto quedar vinculado/a por ella, así como el uso de registros electrónicos como prueba de mi consentimiento.\n\n',
  oaCrsForm: 'Formulario de autocertificación CRS',
  oaCrsRule1:
    'Corvan debe identificar si usted, individualmente o como comerciante autónomo, es residente fiscal de algún país distinto de Nueva Zelanda conforme al Estándar Común de Comunicación de Información de la OCDE (ECCI, "CRS" por sus siglas en inglés), incorporado a la legislación de Nueva Zelanda. Cada país tiene sus propias normas para definir la residencia fiscal. Para obtener más información sobre la residencia fiscal, consulte a su asesor fiscal o lea la información en:\n',
  oaCrsRule2:
    '\nSi es residente fiscal de otro país, Corvan puede tener la obligación legal de comunicar su información y las cuentas que mantiene en Corvan a la administración tributaria de Nueva Zelanda (Inland Revenue Department, "IRD"), que puede compartirla con las administraciones tributarias del país correspondiente.\n',
  oaCrsRule3:
    'Si cambia la información siguiente, infórmenos a tiempo y presente los certificados correspondientes:',
  oaCrsSgpDeclarationSign:
    'Declaraciones y firma\n\n1. Comprendo y acepto que la información de este formulario se rige por los términos y condiciones entre el titular de la cuenta y QVSPL, que establecen cómo QVSPL puede utilizarla y compartirla para cumplir las leyes y normativas aplicables.\n\n2. Consiento que QVSPL recopile, utilice y divulgue la información de este formulario, incluida su divulgación a autoridades públicas de Singapur o de otros lugares.\n\n3. Declaro que la información de este formulario es veraz, exacta y completa. Informaré a QVSPL de cualquier cambio en un plazo de 30 días y aportaré documentos justificativos si es necesario.\n\n4. Si firmo como progenitor, tutor, fideicomisario o representante autorizado del titular de la cuenta, garantizo que tengo derecho a firmar este formulario en nombre del titular de la cuenta y que este ha dado su consentimiento para que QVSPL trate sus datos personales.\n\n',
  oaCrsSgpId: 'Número de NRIC o de pasaporte',
  oaCrsSgpNote:
    'Nota:\n1. Si es un titular particular, comerciante autónomo o empresario individual, rellene este formulario. En una cuenta conjunta, cada titular debe rellenar un formulario distinto.\n2. Si firma en nombre de otra persona, indique en calidad de qué firma y su número de NRIC o de pasaporte. Si firma en virtud de un poder notarial, adjunte una copia certificada del mismo.\n3. Si cambia su residencia fiscal, notifíquelo a Corvan Brokers (Singapore) Pte Ltd ("QVSPL") mediante un formulario actualizado en un plazo de 30 días.\n4. QVSPL no ofrece asesoramiento fiscal. Si tiene alguna pregunta, consulte a un asesor fiscal profesional o los sitios web de la OCDE y de IRAS.\n\n',
  oaCrsSgpPlaceBirth: 'Lugar de nacimiento',
  oaCrsSgpPostalCode: 'Código postal',

  // Completion and flow
  oaClickBack: 'Volver',
  oaClickReadyFund: 'Preparar el depósito',
  oaCompleteTips:
    'Su solicitud de cuenta se ha enviado correctamente y suele aprobarse en un plazo de 3 horas. Contactaremos con usted si necesitamos más información o documentos.',
  oaDatePickerDone: 'Hecho',

  // Employment status
  oaEmpStatusHk0: 'Empleado/a (a tiempo completo)',
  oaEmpStatusHk1: 'Autónomo/a con empresa',
  oaEmpStatusHk2: 'Autónomo/a sin empresa',
  oaEmpStatusHk3: 'Estudiante',
  oaEmpStatusHk4: 'Jubilado/a',
  oaEmpStatusHk5: 'Amo/a de casa',
  oaEmpStatusHk6: 'Desempleado/a',
  oaEmpStatusLx0: 'Empleado/a',
  oaEmpStatusLx1: 'Autónomo/a',
  oaEmpStatusLx2: 'Desempleado/a',
  oaEmpStatusSgp2: 'Estudiante o en prácticas',
  oaEmpStatusSgp4: 'Amo/a de casa',
  oaEmpStatusSgp5: 'Trader desde casa',
  oaEmpStatusSgp6: 'Autónomo/a sin empresa',
  oaEmpStatusQvnz1: 'Emprendedor/a',

  // Employer and employment
  oaEmployerCompanyCode: 'símbolo(s) bursátil(es) de la empresa',
  oaEmployerCompanyName: 'Relación con el titular de la cuenta',
  oaEmployerConfirm:
    'La apertura de una cuenta de valores requiere la confirmación del empleador, que se solicitará más adelante por correo electrónico',
  oaEmploymentBusiness: 'Sector',
  oaEmploymentCareer: 'Profesión',
  oaEmploymentStatus: 'Situación laboral',
  oaHasNo: 'Ninguna',

  // Experience
  oaExpKnowledgeLevel: 'Nivel de conocimientos',
  oaExpKnowledgeLevel0: 'Limitado',
  oaExpKnowledgeLevel2: 'Amplio',
  oaExpTradeKnowledgeTooLow: 'La apertura de %s requiere una experiencia sólida en inversiones',
  oaExpTradeKnowledgeTooLowTuvo:
    'Necesita al menos un buen nivel de conocimientos para activar esta función de negociación',
  oaExpTradeTimes: 'Transacciones al año',
  oaExpTradeTimes0: 'Menos de 100 veces',
  oaExpTradeTimes1: 'Más de 100 veces',
  oaExpTradeTimes2: '0-5',
  oaExpTradeTimes3: '6-15',
  oaExpTradeTimes4: '16-50',
  oaExpTradeTimes5: '50-100',
  oaExpTradeTimes6: '>100',
  oaExpTradeTimes7: '<30X',
  oaExpTradeTimes8: '>30X',
  oaExpTradeTimesTooLow: 'Para acceder al permiso de neg. %s se requieren >100 transac. al año',
  oaExpTradeTimesTooLowSgp:
    'Deben haberse realizado más de 6 trans. para abrir el acceso de neg. de %s',
  oaExpTradeYears: 'Años de negociación',
  oaExpTradeYears0: '0 años',
  oaExpTradeYears1: '1 año',
  oaExpTradeYears2: '2 años',
  oaExpTradeYears3: '3 años',
  oaExpTradeYears4: '4 años',
  oaExpTradeYears5: '5 años',
  oaExpTradeYears6: '6-10 años',
  oaExpTradeYears7: 'Más de 10 años',
  oaExpTradeYears8: '0-1 años',
  oaExpTradeYears9: '2-4 años',
  oaExpTradeYears10: '5 años o más',
  oaExpTradeYearsTooHigh: 'Los años de negociación indicados no se corresponden con su edad',
  oaExpTradeYearsTooLow:
    'Para abrir acceso neg. %s, se requieren ≥%s año(s) de experiencia de neg. relac.',
  oaExpTradeYearsTooLowTuvo:
    'Necesita al menos 2 años de experiencia de negociación para activar esta función de negociación',
  oaFutures: 'futuros',

  // Family, names and gender
  oaFamilyMember: 'Personas a su cargo',
  oaFamilyMember0: '0',
  oaFamilyMember1: '1',
  oaFamilyMember2: '2',
  oaFamilyMember3: '3',
  oaFamilyMember4: '4',
  oaFamilyMember5: '5',
  oaFirstName: 'Nombre',
  oaGivenName: 'Apellidos',
  oaGender: 'Sexo',
  oaGender0: 'Hombre',
  oaGender1: 'Mujer',

  // Hong Kong basic information and completion
  oaDateOfBirthDayFirst: 'Fecha de nacimiento (DD/MM/AAAA)',
  oaHkBasicInfoDateOfBirth: 'Fecha de nacimiento',
  oaHkBasicInfoGivenName: 'Nombre (en pinyin o inglés, como en el documento de identidad)',
  oaHkBasicInfoSurname: 'Apellidos (en pinyin o inglés, como en el documento de identidad)',

  // Frame and forms
  oaGetVerifyCode: 'Obtener código',
  oaForm: 'Formulario\n',

  // Income sources
  oaIncomeSource: 'Fuente de ingresos',
  oaIncomeSourceAdd: 'Añadir fuente de ingresos',
  oaIncomeSourceDelete: 'Eliminar',
  oaIncomeSourceDescription: 'Introduzca los detalles',
  oaIncomeSourceNotSame: 'Las fuentes de ingresos no pueden repetirse',
  oaIncomeSourcePercent100: 'La suma de propor. de varias fuentes de ingr. debe ser 100 %',
  oaIncomeSourceProportion: 'Proporción de los ingresos',

  // Investment
  oaInvestExp2: 'Excelente',
  oaInvestExpQpnz:
    'Seleccione los productos que desea negociar e indique su experiencia de negociación',
  oaInvestInfo: 'Información de inversión',
  oaInvestInfoTipsCn:
    'El obj. de recopilar info. de inversión es averiguar su experiencia de inv. y los tipos de productos o servicios financieros en los que desea invertir, y cumplir con los deberes de evaluación de la idoneidad de Corvan Brokers. Tome sus decisiones de inversión de forma independiente, una vez que comprenda los riesgos de los productos o servicios correspondientes.',
  oaInvestObj0: 'Especulación y beneficios de negociación',
  oaInvestObj1: 'Revalorización del capital',
  oaInvestObj2: 'Ingresos y conservación del capital',
  oaInvestTargetError:
    'Con una cuenta Margin solo se puede elegir especulación y beneficios de negociación',
  oaKnowledgeLv0: 'Limitado',
  oaKnowledgeLv1: 'Bueno',
  oaLiquidNetWorth3: '100 001-500 000 USD',
  oaLiquidNetWorth4: '>500 000 USD',
  oaNetWorth1: '<25 000 USD',
  oaNetWorth2: '25 001-100 000 USD',
  oaMarginAccount: 'Cuenta Margin',
  oaOptions: 'opciones',
  oaOpenEnhanceTips:
    'El programa de mejora del rendimiento de las acciones (SYEP) es un plan en el que Corvan Brokers, como contraparte del cliente, presta las posiciones largas en acciones de la cuenta del cliente a inversores dispuestos a venderlas en corto y a pagar intereses por el préstamo de valores, y abona al cliente una parte de esos intereses como ingreso.',

  // Personal data and address
  oaIdNumber: 'Número del documento de identidad',
  oaNoIdTypes:
    'No se acepta ningún documento de identidad de este país o región. Elija otro país o región de expedición o contacte con atención al cliente.',
  oaIdTypes: 'Tipo de documento',
  oaIdValidDate: 'Fecha de caducidad',
  oaIdVersion: 'Número de versión del documento',
  oaIssueCountry: 'Lugar de expedición',
  oaLiveAddress: 'Domicilio',
  oaMaritalStatus: 'Estado civil',
  oaMaritalStatus0: 'Soltero/a',
  oaMaritalStatus1: 'Casado/a',
  oaMaritalStatus2: 'Divorciado/a',
  oaMaritalStatus3: 'Viudo/a',
  oaMiddleNameIfApplicable: 'Segundo nombre (si procede)',
  oaMyInfoAddressNullTips:
    'No se ha podido obtener el domicilio. Introdúzcalo y cargue la prueba de residencia en el último paso',
  oaMyInfoCountryWrong: 'La información del país no coincide. Vuelva atrás y rellénela de nuevo',
  oaName: 'Nombre y apellidos',
  oaNameType1: 'Nombre completo',
  oaNameType2: 'Nombre y apellidos por separado',
  oaNeedUploadAddressProofLater: 'Deberá cargar la prueba de residencia en los pasos siguientes',
  oaInputPostcodeErrorTips: 'Introduzca el código postal correcto',
  oaIncorrectEmailTips: 'El formato del correo electrónico no es correcto',
  oaUnitNo: 'Número de apartamento',
  oaUsPhoneReason: 'Indique por qué tiene un número de móvil con el prefijo +1',
  oaUsPhoneReasonTips: 'Indique por qué tiene un número de móvil con el prefijo +1',
  oaUserBaseInfo: 'Información básica',
  oaUserChineseCheckNameTips:
    'Los apellidos y el nombre en letras latinas deben corresponder a su nombre',
  oaUserChineseFirstName: 'Apellidos (en letras latinas)',
  oaUserChineseHomeAddress: 'Domicilio (provincia, ciudad y municipio)',
  oaUserChineseHomeAddressDetail: 'Dirección completa',
  oaUserChineseHomeAddressSameId: 'La dirección no coincide con la del documento de identidad',
  oaUserChineseIdCard: 'Número del documento de identidad',
  oaUserChineseName: 'Nombre completo (en chino)',
  oaUserChineseSecondName: 'Nombre (en letras latinas)',
  oaUserEmail: 'Correo electrónico',
  oaUserGenderFemale: 'Mujer',
  oaUserGenderMale: 'Hombre',
  oaUserPhone: 'Número de teléfono',

  // Occupation notes
  oaJobInfo: 'Información laboral',
  oaOccupationTips:
    'Esta información sirve para confirmar que no gestionamos cuentas de empleados de otros participantes en el mercado, y también se solicita a efectos de la lucha contra el blanqueo de capitales (LBC).',
  oaOccupationTipsCn:
    'La info. laboral se solic. para evaluar los tipos de cuentas que puede abrir y cumplir con las obligaciones de diligencia debida del cliente de Corvan Brokers.',
  oaOtherBusiness: 'Tipo de sector',
  oaOtherCareer: 'Tipo de profesión',
  oaNonProfessionalForm: 'Formulario de autocertificación de usuario no profesional',

  // Document recognition
  oaHkUploadFile: 'Cargar un archivo',
  oaOcrButtonShoot: 'Hacer una foto',
  oaOcrButtonUpload: 'Cargar',
  oaOcrNoAccess:
    'No se ha podido abrir la cámara, las fotos o los archivos. Compruebe los permisos de la app.',
  oaOcrToast:
    'No se ha podido leer el número del documento de identidad. Cargue la foto correcta del documento',
  oaOcrToast1:
    'Alinee su documento de identidad con el marco para que se vean las cuatro esquinas y la foto sea nítida y sin reflejos.',

  // Tax and declarations
  oaNoTaxReason0: 'El país no me ha expedido un NIF',
  oaNoTaxReason1: 'La legislación del país no exige recabar el NIF',
  oaNoTaxReason2: 'Otros motivos (explíquelos)',
  oaNoTaxReason2Description: 'Descripción',
  oaNoTaxReasonTuvo: 'El país no exige un número de identificación fiscal ni equivalente',
  oaNotLegallyRequired: 'No exigido por la ley',
  oaNoNeedToFill: 'No aplicable (no es necesario rellenarlo)',
  oaOecdRules: 'Normas de la OCDE',
  oaNo: 'No',
  oaNotAgree: 'No acepto',
  oaNoneProUser: 'Usuario no profesional',
  oaNoneProUserDef: 'Definición de usuario no profesional',
  oaNoneProQuestionnaire: 'Formulario de autocertificación de usuario no profesional',
  oaNoneProQuestionnaireAgree1:
    'Si no cumple ninguno de los criterios anteriores y utiliza los datos de mercado para sus propias inversiones personales, sin fines empresariales, es usuario no profesional.',
  oaNoneProQuestionnaireAgree2:
    'De acuerdo con la información anterior, confirmo que he respondido por completo a todas las preguntas precedentes y que soy',
  oaNoneProQuestionnaireAgree3:
    'Confirmo que la información anterior y toda la demás información que he proporcionado es veraz y rigurosa, y que informaré por escrito a Corvan Brokers de cualquier cambio sustancial en ella. Autorizo a Corvan Brokers a verificar la exactitud de esta información según lo considere necesario.',
  oaNoneProQuestionnaireQuestion1:
    '1. ¿Está actualmente registrado/a o cualificado/a como operador profesional de valores o futuros ante alguna agencia de valores, mercado de materias primas o de contratos de futuros, bolsa nacional o estatal, autoridad reguladora, asociación profesional u organismo profesional reconocido?',
  oaNoneProQuestionnaireQuestion2:
    '2. ¿Actúa actualmente, en cualquier calidad, como asesor de inversiones o ejerce como gestor de activos de valores, materias primas o futuros?',
  oaNoneProQuestionnaireQuestion3:
    '3. ¿Trabaja actualmente para un banco, una sociedad de inversión o una filial de cualquiera de ellos, con funciones relacionadas con la inversión o la negociación de valores o de futuros de materias primas?',
  oaNoneProQuestionnaireQuestion4:
    '4. ¿Utiliza actualmente los datos de mercado en nombre de una empresa, corporación, sociedad de personas, fideicomiso o asociación, o para cualquier otra actividad comercial o empresarial, en lugar de para sus propias inversiones personales?',
  oaNoneProQuestionnaireQuestion5: '5. ¿Negocia con fondos de otras personas o empresas?',
  oaNoneProQuestionnaireQuestion6:
    '6. ¿Ha celebrado algún acuerdo que implique compartir beneficios o recibir una remuneración por negociar?',
  oaNoneProQuestionnaireQuestion7:
    '7. ¿Distribuye, redistribuye, publica, proporciona o pone de cualquier otro modo datos de mercado a disposición de terceros?',
  oaNoneProQuestionnaireSubtitle:
    'Muchas bolsas aplican una estructura de precios de datos de mercado de dos niveles, según si el suscriptor se clasifica como "no profesional" o "profesional". La clasificación determina principalmente la tarifa que paga por los datos de mercado. Además, los clientes profesionales deben comunicarse a la bolsa, con detalles como el nombre y la ubicación de la cuenta.',
  oaNoneProQuestionnaireSubtitle1:
    'Un suscriptor no profesional es una persona física que utiliza los datos de mercado únicamente para gestionar inversiones personales o familiares y que cumple todas las condiciones siguientes:\n',
  oaNoneProQuestionnaireSubtitle2:
    'El suscriptor no está registrado ni cualificado como operador profesional de valores o futuros ante ninguna bolsa nacional, estatal o internacional, organización autorreguladora o regulador financiero.\n',
  oaNoneProQuestionnaireSubtitle3:
    'El suscriptor no actúa actualmente, en ninguna calidad, como asesor de inversiones. El suscriptor no utiliza los datos con fines comerciales o empresariales.\n',
  oaNoneProQuestionnaireSubtitle4:
    'El suscriptor no distribuye, vuelve a publicar ni proporciona de ningún otro modo datos del servicio a terceros.\n\n',
  oaNoneProQuestionnaireSubtitle5:
    'Conforme al Acuerdo de suscripción a datos de mercado, debe cumplir los términos y condiciones aquí recogidos y declarar su condición de suscriptor (no profesional o profesional). Corvan decidirá su condición a su entera y absoluta discreción para proporcionarle datos de mercado y cobrarle la tarifa correspondiente. Responda con atención a cada una de las preguntas siguientes.',

  // Frame
  oaIbNotAllowUsTips:
    'La cuenta Global no admite números de teléfono con el prefijo "1". Cambie el número de móvil o vuelva atrás para elegir otro tipo de cuenta',

  // Residential address and consent
  oaAddressIsInParts: 'Para cambiar su dirección, utilice los campos que están debajo de ella',
  oaOverseaAddressCheckboxHint: 'Marque la casilla siguiente',
  oaOverseaAddressCheckboxTextLink: 'Política de privacidad de Corvan Brokers',
  oaOverseaAddressCheckboxTextPrefix:
    'Consiento que mi información personal se recopile, use y divulgue de conformidad con la',
  oaOverseaAddressCheckboxTextSuffix:
    ', incluida su divulgación a agencias de información crediticia, emisores de documentos y titulares de registros oficiales a través de sistemas seguros de terceros, con el fin de verificar mi identidad según exige la ley contra el blanqueo de capitales y la financiación del terrorismo (AML/CFT Act).',
  oaOverseaAddressNeedToUpload: 'Debe cargar documentos adicionales.',
  oaOverseaAddressNeedToUploadAfter:
    'Deberá cargar la prueba de residencia en los pasos siguientes',
  oaOverseaAddressSameAsIdCard: 'La dirección coincide con la del documento de identidad',
  oaPermanentAddress: 'Dirección permanente',
  oaPostAddress: 'Dirección postal (si es distinta de la anterior)',
  oaPostcode: 'Código postal',
  oaProvince: 'Provincia',
  oaState: 'Estado',
  oaStreetName: 'Nombre de la vía',
  oaStreetNo: 'Número de la vía',
  oaStreetType: 'Tipo de vía',
  oaSuburb: 'Barrio',

  // Prompts
  oaPleaseChooseIncomeSource: 'Elija la fuente de ingresos y rellene sus datos',
  oaPleaseDrivingNumberTips: 'Introduzca el número de tarjeta de su permiso de conducir.',
  oaPleaseInputCity: 'Introduzca la ciudad',
  oaPleaseInputDetail: 'Indique los detalles',
  oaPleaseInputDetailAddress: 'Introduzca la dirección completa',
  oaPleaseInputDocumentNumber: 'Introduzca el número de documento',
  oaPleaseInputDrivingNumber: 'Introduzca el número de tarjeta',
  oaPleaseInputEmail: 'Introduzca el correo electrónico',
  oaPleaseInputGivenName: 'Introduzca los apellidos',
  oaPleaseInputIdVersion: 'Introduzca el número de versión del documento',
  oaPleaseInputLiveAddress: 'Introd. su domicilio en %s',
  oaPleaseInputName: 'Introduzca el nombre y los apellidos',
  oaPleaseInputPhone: 'Introduzca su teléfono',
  oaPleaseInputPostcode: 'Introduzca el código postal',
  oaPleaseInputProvince: 'Introduzca la provincia',
  oaPleaseInputSignNameTips: 'El nombre introducido no es correcto',
  oaPleaseInputState: 'Introduzca el estado',
  oaPleaseInputStreetName: 'Introduzca el nombre de la vía',
  oaPleaseInputStreetNo: 'Introduzca el número de la vía',
  oaPleaseInputStreetType: 'Introduzca el tipo de vía',
  oaPleaseInputSuburb: 'Introduzca el barrio',
  oaPleaseInputTaxCode: 'Introduzca los datos del número de identificación fiscal',
  oaPleaseInputTaxNumber: 'Introduzca el número de identificación fiscal',
  oaPleaseInputTaxNumberAus: 'Introduzca el número de expediente fiscal (TFN)',
  oaPleaseInputTaxNumberMys:
    'Número del documento de identidad; SG + 11 o 12 dígitos; OG + 11 o 12 dígitos',
  oaPleaseInputTaxNumberSgp: 'Indique su número NRIC/FIN',
  oaPleaseInputVerifyCode: 'Introduzca el código de verificación',
  oaPleaseSelectAgree: 'Confirme que la información es veraz y marque "Acepto"',

  // Relationship to the account holder
  oaRelationshipAccHolder0: 'Titular de la cuenta (yo)',
  oaRelationshipAccHolder1: 'Madre',
  oaRelationshipAccHolder2: 'Padre',
  oaRelationshipAccHolder4: 'Hija',
  oaRelationshipAccHolder5: 'Hijo',
  oaRelationshipAccHolder6: 'Hermana',
  oaRelationshipAccHolder7: 'Hermano',
  oaRelationshipAccHolder8: 'Tía',
  oaRelationshipAccHolder9: 'Sobrina',
  oaRelationshipAccHolder10: 'Sobrino',
  oaRelationshipAccHolder11: 'Primo/a',
  oaRelationshipAccHolder12: 'Abuela',
  oaRelationshipAccHolder13: 'Abuelo',
  oaRelationshipAccHolder14: 'Nieta',
  oaRelationshipAccHolder15: 'Nieto',
  oaRelationshipAccHolder16: 'Hermanastra',
  oaRelationshipAccHolder17: 'Hermanastro',
  oaRelationshipAccHolder18: 'Madrastra',
  oaRelationshipAccHolder19: 'Padrastro',
  oaRelationshipAccHolder20: 'Hijastra',
  oaRelationshipAccHolder21: 'Hijastro',
  oaRelationshipAccHolder22: 'Cuñada',
  oaRelationshipAccHolder23: 'Cuñado',
  oaRelationshipAccHolder24: 'Suegra',
  oaRelationshipAccHolder25: 'Suegro',
  oaRelationshipAccHolder26: 'Nuera',
  oaRelationshipAccHolder27: 'Yerno',

  // Sources of income
  oaSourceIncomeQpnz0: 'Consultoría',
  oaSourceIncomeQpnz1: 'Prestación por discapacidad',
  oaSourceIncomeQpnz2: 'Herencia',
  oaSourceIncomeQpnz3: 'Intereses',
  oaSourceIncomeQpnz4: 'Indemnización por acuerdo legal',
  oaSourceIncomeQpnz6: 'Indemnización por despido',
  oaSourceIncomeQpnz7: 'Cónyuge',
  oaSourceIncomeQpnz8: 'Negociación e inversiones',
  oaSourceIncomeQpnz9: 'Prestación por desempleo',
  oaSourceIncomeQpnz13: 'Ingresos por cuenta propia',
  oaSourceIncomeSgp4: 'Bienes inmuebles',
  oaSourceIncomeSgp10: 'Otros',
  oaSourceIncomeSgp11: 'Pensión',
  oaSourceIncomeSgp12: 'Empleo',
  oaSourceIncomeSgp13: 'Ahorros',

  // Entry steps
  oaSelectMyInfoMethod1New: 'Solicitar con MyInfo',
  oaSelectMyInfoMethod2New: 'Solicitar rellenando los datos a mano',
  oaSelectMyInfoTipsNew:
    'Consejos: Si tiene Singpass, agilice el proceso de apertura de cuenta con MyInfo. Con su consentimiento, su solicitud de cuenta en Corvan se rellenará con los datos personales básicos de su perfil de MyInfo y se omitirán pasos manuales como la carga de la prueba de identidad y la verificación facial.\n',
  oaSelectMyInfoTitle: 'Elija cómo abrir la cuenta',
  oaSelectOpenAccountType: 'Tipos de cuenta',
  oaSelectSuggest: 'Recomendada',
  oaSuggestOpenBs00: 'Sin depósito inicial mínimo',
  oaSuggestOpenBs01: 'Admite varios tipos de cuentas bancarias',
  oaSuggestOpenBs10: 'Apertura de cuenta rápida',
  oaSuggestOpenBs11: 'Aprobación en un día hábil',
  oaSuggestOpenBs20: 'Negociación intradía',
  oaSuggestOpenBs21:
    'Negociación intradía de acciones de Estados Unidos y Hong Kong y de derivados, sin límite de operaciones',
  oaSuggestOpenBs31: '1 cuenta para negociar acc. EE. UU., HK, opciones, futuros',
  oaSuggestOpenBs40: 'Negociación de valores con margen',
  oaSuggestOpenBs41: 'Negociación con margen y un apalancamiento de 4:1',
  oaSuggestOpenIb00: 'Distintas clases de activos en una sola cuenta',
  oaSuggestOpenIb01:
    'Negocie con una sola cuenta acciones de Estados Unidos, acciones de Hong Kong y acciones A chinas (Shanghai-Hong Kong Stock Connect y Shenzhen-Hong Kong Stock Connect).',
  oaSuggestOpenIb10: 'Negociación de valores con margen',
  oaSuggestOpenIb11: 'Negociación con margen y un apalancamiento de 4:1',
  oaSuggestOpenIb20: 'Posiciones largas y cortas',
  oaSuggestOpenIb21: 'Admitimos la venta en corto: invierta al alza o a la baja',
  oaSuggestOpenIb30: 'Varios productos de inversión disponibles',
  oaSuggestOpenIb31:
    'incluidos derivados como opciones sobre acciones de Estados Unidos, warrants y CBBC sobre acciones de Hong Kong y futuros',

  // Tax and regulatory
  oaOverseaTaxId: 'Número de identificación fiscal extranjero',
  oaProUser: 'Usuario profesional',
  oaQuestionnaire: 'Cuestionario',
  oaRegulatorySgTips:
    '1. Familiar directo: cónyuge, hijo o hija, nieto o nieta, hermano o hermana, hijo o hija de un hermano o hermana, padre o madre, abuelo o abuela.\n\n2. PEP: persona expuesta políticamente, es decir, una persona que ejerce una función pública destacada en Singapur o en el extranjero, un familiar directo de esa persona o un allegado de esa persona. Las funciones públicas destacadas incluyen las de jefes de Estado, ministros del Gobierno, altos funcionarios, altos cargos judiciales o militares, altos directivos de empresas públicas y altos cargos de partidos políticos.',
  oaSelectNoTaxReason: 'Motivos para no tener NIF',
  oaSelectNoTaxReasonAus: 'Motivos para no tener número de expediente fiscal (TFN)',
  oaSelfEmpBusinessDetail: 'información del sector',
  oaSelfEmpDetail: 'Detalles',
  oaSelfEmpDetailTips: 'Describa brevemente la naturaleza de su actividad',

  // Documents and signatures
  oaPassExpiryDateWrong:
    'Su Employment Pass ha caducado. Presente un documento de identidad válido para abrir una cuenta.',
  oaSgUploadDocumentInProcess: 'En proceso',
  oaSgUploadDocumentPassportTitle: 'Página del pasaporte con sus datos',
  oaSgUploadDocumentSkip: 'Omitir la carga',
  oaSgUploadDocumentSkipTips:
    'Si no tiene el documento a mano, puede omitir la carga, rellenar primero los demás datos y añadir el documento más adelante',
  oaSgUploadDocumentSubtitle:
    '1) Asegúrese de que el docu. esté encuadrado, nítido y sin reflejos.\n2) Asegúrese de que el documento no haya caducado y de que el nombre que figura en él coincida con el del titular de la cuenta.\n3) Haga las fotos con el documento original. Corvan Brokers cifrará sus datos de identidad y solo los utilizará para abrir la cuenta y para conocer al cliente.\n4) Si no ocurre nada al pulsar en cargar, compruebe si ha concedido el permiso de la cámara.',
  oaSgUploadDocumentTitle: 'Cargue su documento original',
  oaSgUploadDocumentTypeMismatch:
    'El tipo de documento que ha seleccionado es distinto del que ha cargado. Puede volver al paso anterior para cambiar el tipo de documento y cargarlo de nuevo',
  oaSignName: 'Firma con su nombre',
  oaSignatureAgreement:
    'Entiendo que, cuando acepto esta declaración, la firma electrónica que figura a continuación tiene el mismo efecto que mi firma manuscrita.',
  oaSignedByAccountHolder: 'Firmado electrónicamente por el titular de la cuenta',

  // Flow, verification and products
  oaProcessAuditing: 'Apertura de cuenta en revisión',
  oaRefreshing: 'Actualizar',
  oaResentVerifyCode: 'Reenviar en %s',
  oaStock: 'acciones',

  // Tax
  oaTaxAddress: 'Residencia fiscal',
  oaTaxInformation: 'Información fiscal',
  oaTaxNumber: 'Número de identificación fiscal',
  oaTaxNumberTips: 'Introduzca el número de identificación fiscal correcto',
  oaUsTaxNo: 'Número de identificación fiscal de Estados Unidos (SSN o ITIN)',

  // Country step and common answers
  oaTextOthers: 'Otros',
  oaYes: 'Sí',

  // Trading frequency, years and account types
  oaTotalTrades0: '0-10 veces/año',
  oaTotalTrades1: '11-25 veces/año',
  oaTotalTrades2: '26-50 veces/año',
  oaTotalTrades3: '51-100 veces/año',
  oaTotalTrades4: '>100 trans./año',
  oaTradeTypes: 'Tipos de negociación',
  oaTradeTypesTips:
    'Cuenta Margin\n1. Permite negociar con fondos adicionales que le prestamos\n2. Admite la negociación de acciones y ETF de Estados Unidos antes de la apertura y tras el cierre\n3. Los fondos pendientes de liquidar pueden utilizarse para negociar\n4. Admite la negociación de acciones y ETF con apalancamiento\n5. Admite la venta en corto de acciones y ETF de Estados Unidos y Hong Kong\n6. Admite opciones y futuros\n\nCuenta Cash\n1. Solo se pueden dar órdenes con el efectivo de su cuenta\n2. Admite la negociación de acciones y ETF de Estados Unidos antes de la apertura y tras el cierre\n3. Los fondos pendientes de liquidar pueden utilizarse para negociar\n4. No admite opciones, futuros ni venta en corto\n\n',
  oaTradeTypesTipsAus:
    'Cuenta Cash\nLa cuenta Cash solo permite negociar acciones con efectivo, sin límite de frecuencia en la negociación T+0. No permite la venta en corto de acciones mediante la negociación con margen y no admite financiación.',
  oaTradeTypesTipsHk:
    'Cuenta Margin\n- Admite la negociación de acciones y ETF de Estados Unidos antes de la apertura y tras el cierre\n- Los fondos pendientes de liquidar pueden utilizarse para negociar\n- Admite la negociación de acciones y ETF con apalancamiento\n- Admite la venta en corto de acciones y ETF de Estados Unidos\n\nCuenta Cash\n- Admite la negociación de acciones y ETF de Estados Unidos antes de la apertura y tras el cierre\n- Los fondos pendientes de liquidar pueden utilizarse para negociar\n- Solo se pueden dar órdenes con el efectivo de su cuenta',
  oaTradeTypesTipsMargin:
    'Cuenta Margin\n1. Permite negociar con fondos adicionales que le prestamos\n2. Admite la negociación de acciones y ETF de Estados Unidos antes de la apertura y tras el cierre\n3. Los fondos pendientes de liquidar pueden utilizarse para negociar\n4. Admite la negociación de acciones y ETF con apalancamiento\n5. Admite la venta en corto de acciones y ETF de Estados Unidos y Hong Kong\n6. Admite opciones y futuros',
  oaTradeTypesTipsTuvoCash:
    'Recomendado para nuevos inv.\n  Acceso a bolsas internac. y ETF\n  Compra/vent acc. y ETF con efec.\n  Posibilidad de actualizar a cuenta Margin más tarde',
  oaTradeTypesTipsTuvoMargin:
    'Para inversores experimentados\n Acceso a bolsas internac. y ETF\n Neg. derivados: opc. y futuros\n Compra/venta con efec. o fondos en prést. con margen\n Podríamos solicitarle más info para evaluar su idoneidad para esta cuenta',
  oaYearsTrade0: '0-1 año',
  oaYearsTrade1: '2 años',
  oaYearsTrade2: '3 años',
  oaYearsTrade3: '4 años',
  oaYearsTrade4: '5 años',
  oaYearsTrade5: '6-10 años',
  oaYearsTrade6: '>10 años',

  // Documents and upload
  oaUploadJump: 'Omitir la carga',
  oaUploadJumpTips:
    'Si no tiene el documento de identidad a mano, puede omitir la carga, rellenar primero los demás datos y añadir el documento más adelante.',
  oaUploadPicAddressText1: 'Prueba de residencia',
  oaUploadPicAddressToast: 'Cargue la prueba de residencia',
  oaUploadPicDocumentBackText2: 'Cargar el reverso del documento',
  oaUploadPicDocumentFrontText2: 'Cargar el anverso del documento',
  oaUploadPicDrivingBackText2: 'Cargar el reverso del permiso de conducir',
  oaUploadPicDrivingBackToast: 'Cargue el reverso del permiso de conducir',
  oaUploadPicDrivingFrontText2: 'Cargar el anverso del permiso de conducir',
  oaUploadPicDrivingFrontToast: 'Cargue el anverso del permiso de conducir',
  oaUploadPicIdCardBackText2: 'Cargar el reverso del documento de identidad',
  oaUploadPicIdCardBackToast: 'Cargue el reverso del documento de identidad',
  oaUploadPicIdCardFrontText2: 'Cargar el anverso del documento de identidad',
  oaUploadPicIdCardFrontToast: 'Cargue el anverso del documento de identidad',
  oaUploadPicMethodAlbum: 'Elegir del álbum',
  oaUploadPicMethodCapture: 'Escanear',
  oaUploadPicMethodSubtitle:
    'Cargue ID válida. Asegúrese de encuadrar las 4 esquinas de la foto y de que esta sea nítida y sin reflejos. La info. de su id. solo se usa para su identif. Corvan Brokers cifrará su info. de id.',
  oaUploadPicMethodTitle: 'Cargue su documento de identidad original',
  oaUploadPicNationalIdBackText2: 'Cargar el reverso del documento de identidad',
  oaUploadPicNationalIdBackToast: 'Cargue el reverso del documento de identidad',
  oaUploadPicNationalIdFrontText2: 'Cargar el anverso del documento de identidad',
  oaUploadPicNationalIdFrontToast: 'Cargue el anverso del documento de identidad',
  oaUploadPicPageSuggestion:
    '1. Asegúrese de que el DNI esté encuadrado, el texto sea nítido y no haya reflejos.\n\n2. Asegúrese de que el DNI no haya caducado y corresponda al titular de la cuenta.\n\n3. Haga las fotos con el DNI original. Corvan Brokers cifrará sus datos de identidad y solo los utilizará para abrir su cuenta.',
  oaUploadPicPageTitle: 'Cargue la prueba de identidad',
  oaUploadPicPassportFrontText2: 'Cargar la página del pasaporte con la foto',
  oaUploadPicPassportFrontToast: 'Cargue el pasaporte',
  oaUploadQuit: 'Salir de la apertura de cuenta',
  oaUploadQuitTips:
    'Si no tiene el documento de identidad a mano, puede omitir la carga y continuar con la apertura de la cuenta. Si no desea abrir la cuenta por ahora, puede salir de la apertura de cuenta.',
  oaViewExample: 'Ver ejemplo',

  // Verification and completion
  oaVerifyBankCardErrorTips:
    'Introduzca el número de su tarjeta UnionPay emitida en China continental',
  oaVerifyBankCardHint: 'Introduzca el número de su tarjeta bancaria.',
  oaVerifyBankCardId: 'Número de tarjeta',
  oaVerifyBankCardTips:
    'Intro. n.º de tarjeta UnionPay emitida en China continental (mismo titular). Solo se utilizará para la verif. del nombre real, no para los depósitos y retiradas de la cuenta Corvan.',
  oaVerifyBankCardTipsCn:
    'Introduzca n.º de su tarjeta UnionPay emitida en China continental. Solo se utilizará para la verif. de la id., no para los depósitos y retiradas de la cuenta Corvan Brokers.',
  oaVerifyBankCardTitle: 'Verificación de la cuenta bancaria',
  oaVerifyBankCardUnread: 'No se ha podido leer ningún número de tarjeta en la foto. Introdúzcalo.',
  oaVerifyCode: 'Código de verificación',
  oaVerifyCodeSuccess: 'Código enviado',
  oaVerifyFinish: 'Finalizar',
  oaVerifyPhone: 'Verifique su número de teléfono',
  oaVerifyTips:
    'Su solicitud se ha enviado. ¡Esperamos activar su cuenta o darle una respuesta en un plazo de 3 horas! Para mejorar la seguridad de su cuenta sin que ello afecte a su uso posterior, complete la verificación de sus datos personales.',
  oaWaitForReviewToast: 'Espere unos 20 segundos mientras se revisa su información.',

  // W-8BEN form and signature
  oaW8Agree1:
    'La persona nombrada en la línea 1 de este formulario es residente del país con convenio indicado en la línea 9 del formulario (en su caso), en el sentido del convenio sobre el impuesto sobre la renta entre Estados Unidos y dicho país; y, en el caso de transacciones a través de un bróker o de permutas, el beneficiario efectivo es una persona extranjera exenta según la definición de las instrucciones.\n\n',
  oaW8Agree2:
    'Asimismo, autorizo que este formulario se entregue a cualquier agente de retención que tenga el control, la recepción o la custodia de los ingresos de los que soy beneficiario efectivo, o a cualquier agente de retención que pueda desembolsar o pagar los ingresos de los que soy beneficiario efectivo.\nMe comprometo a presentar un nuevo formulario en un plazo de 30 días si alguna certificación hecha en este formulario deja de ser correcta.',
  oaW8Agree4:
    'Consiento que los formularios fiscales se recopilen y distribuyan en formato electrónico en lugar de en papel, también a través del portal de gestión de la cuenta.',
  oaW8Agree6:
    'Declaro que toda la información que he proporcionado para abrir la cuenta es fiel y precisa, y acepto informar a Corvan Trade por teléfono o correo electrónico de cualquier cambio. Si es necesario, autorizo a Corvan Trade a validar la información que he proporcionado.\n\n',
  oaW8Confirm: 'Certifico que el beneficiario efectivo es residente de',
  oaW8Confirm1:
    'Bajo pena de perjurio, declaro que he examinado la información de este formulario y que, a mi leal saber y entender, es veraz, correcta y completa. Asimismo, certifico bajo pena de perjurio que:\n\n',
  oaW8Confirm2:
    'Soy la persona física que es el beneficiario efectivo (o estoy autorizado/a a firmar en nombre de la persona física que es el beneficiario efectivo) de todos los ingresos a los que se refiere este formulario, o utilizo este formulario para acreditar mi condición a efectos del capítulo 4,\n\n',
  oaW8Confirm3:
    'La persona nombrada en la línea 1 de este formulario no es una persona estadounidense (U.S. person),\n\n',
  oaW8Confirm4: 'Los ingresos a los que se refiere este formulario:\n',
  oaW8ConfirmA:
    '(a) no están efectivamente vinculados al ejercicio de una actividad comercial o empresarial en Estados Unidos,\n',
  oaW8ConfirmB:
    '(b) están efectivamente vinculados, pero no están sujetos a impuestos en virtud de un convenio aplicable sobre el impuesto sobre la renta, o\n',
  oaW8ConfirmC:
    '(c) son la parte que corresponde al socio en los ingresos efectivamente vinculados de una sociedad de personas (partnership),\n\n',
  oaW8CountryRegion: 'País de nacionalidad',
  oaW8DateOfBirth: 'Fecha de nacimiento',
  oaW8ErrorTips: 'Los residentes de EE. UU. pueden abrir la cuenta mediante Dealora.',
  oaW8Form: 'Formulario W8',
  oaW8IAgree: 'Acepto',
  oaW8INotAgree: 'No acepto',
  oaW8NotUsTax: 'No soy residente en Estados Unidos a efectos del impuesto sobre la renta',
  oaW8Part1: 'Parte I: Identificación del beneficiario efectivo',
  oaW8Part2:
    'Parte II: Solicitud de los beneficios del convenio fiscal (solo a efectos del capítulo 3) (véanse las instrucciones)',
  oaW8Part3: 'Parte III: Certificación',
  oaW8RefCode: 'Número(s) de referencia',
  oaW8ResidenceDef:
    'en el sentido del convenio sobre el impuesto sobre la renta entre Estados Unidos y ese país.',
  oaW8Subtitle1: '*Para uso de personas físicas. Las entidades deben utilizar el Formulario',
  oaW8Subtitle2:
    'La información sobre el Formulario W-8BEN y sus instrucciones separadas se encuentra en\n',
  oaW8Subtitle3:
    'Entregue este formulario al agente de retención o al pagador. No lo envíe al IRS.\n\n',
  oaW8Subtitle4: 'NO utilice este formulario si:\n',
  oaW8Tips1: '1. NO es una persona física: utilice el formulario W-8BEN-E.\n',
  oaW8Tips2:
    '2. Es ciudadano de Estados Unidos u otra persona estadounidense (U.S. person), incluidos los extranjeros residentes: utilice el formulario W-9\n',
  oaW8Tips3:
    '3. Es un beneficiario efectivo que declara que los ingresos están efectivamente vinculados al ejercicio de una actividad comercial o empresarial en Estados Unidos (distinta de los servicios personales): utilice el formulario W-8ECI.\n',
  oaW8Tips4:
    '4. Es un beneficiario efectivo que recibe una remuneración por servicios personales prestados en Estados Unidos: utilice el formulario 8233 o el formulario W-4.\n',
  oaW8Tips5: '5. Es una persona que actúa como intermediario: utilice el formulario W-8IMY.',
  oaW8Title:
    'W-8BEN sustitutivo: certificado de la condición de extranjero del beneficiario efectivo a efectos de retención y declaración de impuestos en Estados Unidos (personas físicas)',

  // Words of their own where other languages repeat another key
  oaInvestExp0: 'Limitada',
  oaInvestExp1: 'Buena',
};
