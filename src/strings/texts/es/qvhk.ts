/**
 * Holds the Spanish texts for the Hong Kong account pages. Some values are pieces of one sentence:
 * the derivatives Prefix, Link and Suffix join in that order, with a space needed before the link,
 * and oaHkUploadDocumentJumpCountryPage ends in a comma for "haga clic aquí" to follow. The upload
 * tips contain %s three times, so each must be filled, with a masculine noun such as "documento de
 * viaje" after "el". List marks are part of the text while keys run alphabetically:
 * proof-of-address notes 1 to 4 are documentIssued3months, documentFullNameAddress,
 * addressProofPhotoScannedDigital and stampTaxStampRental. Limits such as 600K and 10 000 HKD are
 * fixed words.
 */
export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    'El tipo de documento selec. es dif. al que ha cargado. Cambie el tipo de docu. a "%s" para continuar.',
  documentInvalid: 'El documento cargado no es válido',

  // Hong Kong pages
  aPersonalInformation: 'a. Su información personal',
  accountCheck: 'Compruébela y continúe con la apertura de la cuenta.',
  addressBlock: 'Block %s',
  addressBuilding: 'Nombre del edificio o de la urbanización',
  addressFlat: 'Flat %s',
  addressFloor: 'Floor %s',
  addressProofPhotoScannedDigital:
    '3. Puede cargar la prueba de residencia como foto, copia escaneada o copia digital.',
  addressTips: 'Indique la dirección completa, incluidos la planta, el edificio y la calle.',
  agreeInformationClientAgreement:
    'He leído, comprendo, confirmo y acepto la información proporcionada, el Acuerdo del cliente y todos los términos y condiciones relevantes de la cuenta y los servicios solicitados a Corvan Brokers (HK) Global Limited, y acepto quedar vinculado/a por ellos.',
  authorisingEmployerObtainStatements:
    'Si su empleador debe recibir los extractos de su cuenta, la carta también debe indicar que usted lo autoriza.',
  bCompanyInformation: 'b. La información de la empresa',
  blockOptional: 'Bloque (opcional)',
  cDecisionAccountOpened: 'c. La decisión de la empresa sobre si se puede abrir la cuenta',
  companyDetailaddress: 'Dirección de la empresa',
  companyFullname: 'Nombre completo de la empresa',
  consentLetterTips1:
    'Si trabaja para una entidad financiera con licencia o registrada, su empleador debe dar su consentimiento por escrito para esta cuenta.',
  dCompanySealLetterhead: 'd. El sello o el membrete de la empresa',
  dependingFundSourceCannotOver600k:
    'Según el origen de sus fondos, sus ingresos anuales no pueden superar 600K',
  documentFullNameAddress: '2. El documento debe incluir su nombre completo y su dirección.',
  documentIssued3months: '1. El documento debe haberse expedido en los últimos 3 meses.',
  downloadTemplate: 'Descargar la plantilla',
  eDate: 'e. La fecha',
  employerConsentLetterForm: 'La carta de consentimiento del empleador debe incluir:',
  employerConsentLetterNeed:
    'Según su sector, necesitaremos la información de su empresa y la carta de consentimiento del empleador. Si no las presenta, deberá añadir información adicional más adelante.',
  finalStepDeposit: 'Último paso: depositar',
  flatOptional: 'Apartamento (opcional)',
  floorOptional: 'Planta (opcional)',
  infromationTureAccurate:
    'Confirmo que la información que he proporcionado es completa, veraz y exacta.',
  investmentExperienceNotCorrespondAge:
    'Su experiencia de inversión no se corresponde con su edad. Modifíquela.',
  noComputerPhotosByPhone: 'No cargue fotos de la pantalla de un ordenador hechas con el móvil.',
  nomore3SourcesFunding: 'Seleccione como máximo 3 orígenes de los fondos',
  occupationNotCorrespondAge:
    'La ocupación seleccionada no se corresponde con su edad. Compruebe su situación laboral.',
  plsEnterCorrectIdNumber:
    'Introduzca el número correcto del documento de identidad, p. ej., X123456(A)',
  pofValidtime:
    'La prueba de resid. debe tener fecha de los últ. 3 meses. La fecha debe ser pos. a %s.',
  providedFatcaSrs:
    'Confirmo que se me ha proporcionado información sobre la FATCA y el ECCI (CRS) en un idioma de mi elección, y que se me ha invitado a leerla, a hacer preguntas y a solicitar asesoramiento independiente si lo deseo.',
  providedRiskDisclosure:
    'Confirmo que se me ha proporcionado una Declaración de riesgos en un idioma de mi elección, y que se me ha invitado a leerla, a hacer preguntas y a solicitar asesoramiento independiente si lo deseo.',
  relevantAgreementFullyExplained:
    'Confirmo que se me ha explicado íntegramente el Acuerdo del cliente en un idioma que comprendo.',
  salaryPastIncome: 'Salario (incluidos los ingresos anteriores y actuales)',
  securitiesFutures94Part2:
    'Por la presente acepto, reconozco y confirmo que he otorgado a Corvan Brokers (HK) Global Limited una autorización permanente para disponer del dinero del cliente, que se me ha explicado la autorización permanente conforme a las Normas de valores y futuros (dinero de clientes) de la sección 9.4 de la parte II del Acuerdo del cliente, y que comprendo y acepto su contenido.',
  securitiesFuturesSection5Part3:
    'Por la presente acepto, reconozco y confirmo que he otorgado a Corvan Brokers (HK) Global Limited una autorización permanente para disponer de los valores del cliente entregados en garantía, que se me ha explicado la autorización permanente conforme a las Normas de valores y futuros (valores de clientes) de la sección 5 de la parte III, anexo A, del Acuerdo del cliente, y que comprendo y acepto su contenido.',
  stampTaxStampRental: '4. Los contratos de alquiler deben llevar el timbre fiscal.',
  streetRoadName: 'Número y nombre de la calle o carretera',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: 'País o región de residencia actual',
  oaHkAddressInfoTitle: 'Información de la dirección',
  oaHkAgreementCheck2:
    'Por la presente acepto el uso previsto de mis datos personales para marketing directo.',
  oaHkAgreementCheck2Top:
    'Según la cláusula 8, parte V, de la Política de privacidad del Acuerdo del cliente, Corvan Brokers (Hong Kong) Global Limited tiene la intención de utilizar sus datos personales para marketing directo.',
  oaHkAgreementCheck3:
    'Reconozco y acepto la cláusula 9, parte V (Política de privacidad), del Acuerdo del cliente como Declaración de recopilación de información personal en virtud del régimen de identificación de inversores de Hong Kong (HKIDR) y del régimen de comunicación de transacciones de valores extrabursátiles (OTCR).',
  oaHkAssetInfoAddTaxCountry: 'Añadir país o región fiscal',
  oaHkAssetInfoAnnualIncome: 'Ingr. anuales (en HKD)',
  oaHkAssetInfoAssetItem: 'Tipos de activos',
  oaHkAssetInfoAssetItem1: 'Bienes inmuebles',
  oaHkAssetInfoAssetItem2: 'Depósitos bancarios',
  oaHkAssetInfoAssetItem3: 'Valores',
  oaHkAssetInfoAssetItem4: 'Bonos o fondos',
  oaHkAssetInfoFillInTaxInfo: 'Rellene toda su información fiscal',
  oaHkAssetInfoTaxCountryTitle: 'País o región fiscal',
  oaHkAssetInfoTotalNetAsset: 'Activos netos totales (en HKD)',
  oaHkAssetInfoTotalNetAssetMoreThan: '>%s',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: 'Número de %s',
  oaHkBasicInfoName: 'Nombre en el documento de identidad',
  oaHkBasicInfoTitle: 'Información básica',
  oaHkBasicInfoTravelDocumentExpiredDate: 'Fecha de caducidad del documento de viaje',
  oaHkBasicInfoTravelDocumentNumber: 'Número del documento de viaje',
  oaHkCompleteIdentityVerificationByDeposit: 'Verificación de identidad mediante depósito',
  oaHkCompleteIdentityVerificationByDepositDetail:
    'Según las directrices de la Comisión de Valores y Futuros de Hong Kong, debe depositar en un solo ingreso un importe equivalente a 10 000 HKD como mínimo para completar la verificación de identidad.\nSi ya ha enviado el dinero, espere la notificación.',
  oaHkCompleteSubtitle:
    'Datos de apertura de la cuenta en revisión\nLa apertura de su cuenta tardará 1-2 días laborables. Le informaremos por correo electrónico y mediante un mensaje del sistema en la app.',
  oaHkCompleteTitle: 'La información se ha enviado',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: 'Declaración de cumplimiento normativo',
  oaHkComplianceDisclosure1:
    '1. ¿Es el titular de la cuenta el beneficiario efectivo único y final de esta cuenta de valores?',
  oaHkComplianceDisclosure2:
    '2. ¿Está el titular de la cuenta o algún familiar directo registrado como intermediario de valores (broker-dealer), o es empleado, consejero o propietario de una sociedad de intermediación de valores o materias primas, un banco, un fondo de cobertura, otra empresa de servicios financieros o una empresa cotizada?',
  oaHkComplianceDisclosure3:
    '3. ¿Es el titular de la cuenta o algún familiar directo consejero, accionista significativo o directivo con capacidad de decisión de alguna empresa cotizada?',
  oaHkComplianceDisclosure4:
    '4. ¿Es, tiene previsto ser o ha sido el titular de la cuenta o algún familiar directo una persona expuesta políticamente (PEP)?',
  oaHkComplianceDisclosure5:
    '5. ¿Participa el titular de la cuenta o algún familiar directo en alguna de las siguientes actividades, se dedica a ella, trabaja para quienes la ejercen o emplea a personas en ella: cambio de divisas; agencias de envío de dinero; casas de empeño; titulares de sistemas de valor almacenado por internet?',
  oaHkComplianceDisclosure6:
    '6. ¿Es el titular de la cuenta empleado de Corvan Brokers (HK) Global Limited o de sus empresas asociadas, o tiene relación familiar con empleados de Corvan Brokers (HK) Global Limited o de sus empresas asociadas?',
  oaHkComplianceDisclosure7:
    '7. ¿Es el titular de la cuenta ciudadano de Estados Unidos o residente en ese país a efectos fiscales, o tiene alguna relación con Estados Unidos (por ejemplo, nacimiento, domicilio o dirección postal en Estados Unidos)?',
  oaHkComplianceDisclosure8:
    '8. ¿Tiene el cónyuge del titular una cuenta Margin con Corvan Brokers (HK) Global Limited?',
  oaHkComplianceDisclosure9:
    '9. ¿Controla el titular, solo o con su cónyuge, el 35 % o más de los derechos de accionista de otras cuentas Margin de Corvan Brokers (HK) Global Limited?',
  oaHkComplianceDisclosure1IdNo: 'Número del documento de identidad del beneficiario efectivo',
  oaHkComplianceDisclosure1Name: 'Nombre del beneficiario efectivo',
  oaHkComplianceDisclosure4PepDetails: 'Datos de la persona expuesta políticamente (PEP)',
  oaHkComplianceDisclosure7YesToast: 'No puede continuar con la apertura de su cuenta',
  oaHkComplianceDisclosureAccountName: 'Nombre de la cuenta',
  oaHkComplianceDisclosureAccountNumber: 'Número de cuenta',
  oaHkComplianceDisclosureConsentLetter: 'Carta de consentimiento del empleador',
  oaHkComplianceDisclosurePosition: 'Cargo',
  oaHkComplianceDisclosureRelationship: 'Relación con el titular de la cuenta',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives: 'Seleccione su experiencia de inversión en derivados',
  oaHkInvestmentInfoDerivativesExpNo: 'No tengo experiencia de negociación en derivados',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: 'Declaración de riesgos de los productos derivados',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    'No tengo experiencia de negociación en derivados, pero he leído, acepto y comprendo toda la',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    ', y entiendo que debo tener conocimientos suficientes y estar dispuesto/a a aceptar todos los riesgos correspondientes antes de negociar derivados.',
  oaHkInvestmentInfoDerivativesExpYes:
    'Tengo experiencia de negociación en al menos un producto derivado',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1. He recibido formación sobre derivados o he completado cursos sobre la materia.\n2. Tengo experiencia laboral relacionada con los derivados.\n3. He realizado al menos 5 transacciones relacionadas con derivados en los últimos 3 años.',
  oaHkInvestmentInfoHorizon: 'Horizonte de inversión',
  oaHkInvestmentInfoHorizonLong: 'Inversión a largo plazo',
  oaHkInvestmentInfoHorizonMedium: 'Inversión a medio plazo',
  oaHkInvestmentInfoHorizonShort: 'Inversión a corto plazo',
  oaHkInvestmentInfoObjective: 'Objetivos de inversión',
  oaHkInvestmentInfoObjective2: 'Plusvalías y crecimiento del capital',
  oaHkInvestmentInfoObjective4: 'Ingresos por dividendos',
  oaHkJobInfoBusiness: 'Sector',
  oaHkJobInfoBusiness2: 'Sector del empleador',
  oaHkJobInfoCompanyName: 'Nombre de la empresa',
  oaHkJobInfoEducationLevel1: 'Educación primaria o inferior',
  oaHkJobInfoEducationLevel2: 'Educación secundaria',
  oaHkJobInfoEducationLevel3: 'Diploma superior o curso preuniversitario',
  oaHkJobInfoEducationLevel4: 'Grado universitario',
  oaHkJobInfoEducationLevel5: 'Máster o superior',
  oaHkJobInfoEducationLevelTitle: 'Nivel de estudios',
  oaHkJobInfoEmploymentStatus: 'Situación laboral',
  oaHkJobInfoPosition: 'Cargo',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: 'Cargue la prueba de residencia',
  oaHkResidenceUploadTitle: 'Prueba de residencia',
  oaHkRiskDisclosure: 'Declaración de riesgos',
  oaHkRiskDisclosureHost: 'Presenta: %s',
  oaHkRiskDisclosureNumber: 'N.º licencia: %s',
  oaHkRiskDisclosureText1:
    'El representante con licencia de Corvan Brokers le pide que lea detenidamente la declaración de riesgos',
  oaHkRiskDisclosureText2:
    'He comprendido en detalle y con claridad la declaración anterior, la acepto por completo y me comprometo a cumplirla',
  oaHkRiskDisclosureTime: 'Sobre %s',
  oaHkRiskDisclosureToast: 'Debe marcar las casillas de los términos correspondientes en la página',
  oaHkTradeYears1: '<1 año',
  oaHkTradeYears2: '1-3 años',
  oaHkTradeYears3: '3-5 años',
  oaHkTradeYears4: '5-10 años',
  oaHkTradeYears5: '>10 años',
  oaHkTravelDocumentTitle: 'Cargar un documento adicional',
  oaHkUploadDocumentBack: 'Cargar reverso de %s',
  oaHkUploadDocumentClickHere: 'haga clic aquí',
  oaHkUploadDocumentFront: 'Cargue anverso de %s',
  oaHkUploadDocumentIdCard: 'documento de identidad',
  oaHkUploadDocumentJumpCountryPage: 'Si no vive en Hong Kong ni tiene docu. de Hong Kong,',
  oaHkUploadDocumentPrevious: 'Anterior',
  oaHkUploadDocumentSkip: 'Omitir por ahora',
  oaHkUploadDocumentSubtitle: 'Cargue la foto de su documento de identidad',
  oaHkUploadDocumentTips:
    '1. Asegúrese de que el %s esté encuadrado, el texto sea nítido y no haya reflejos.\n2. Asegúrese de que el %s esté en vigor y coincida con el titular de la cuenta.\n3. Use el %s original para hacer las fotos. Corvan Brokers cifrará su info. de id. y solo la usará para la apertura de la cuenta \n4. Si no hay respuesta al hacer clic en Cargar, compruebe los permisos de la cámara.',
  oaHkUploadDocumentTitle: 'Cargar el documento de identidad',
  oaHkUploadDocumentTravelDocument: 'documento de viaje',

  // Prompts
  oaPleaseUpload: 'Cargue %s',

  // The recording's button, for screen readers
  labelPause: 'Pausar',
  labelPlay: 'Reproducir',
};
