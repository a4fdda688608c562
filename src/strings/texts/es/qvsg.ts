/**
 * Holds the Spanish texts for the Singapore review of a customer's knowledge and experience. The
 * suffix ties answers to their question: oaCarCstQuaItem1A to 9A are fields of study under TipsA,
 * and 1B to 10B are professional titles under TipsB. oaCarWorkItem7 speaks of "los ámbitos
 * indicados", so it makes sense only after the other work items. Thresholds are plain words, such
 * as 6 trades in 3 years, or 3 consecutive years of work within the last 10, and must agree with
 * whatever rule judges the answers. oaCarTips promises four sections with one being enough, so
 * adding a section means rewording it.
 */
export default {
  // Singapore review of specified investment products
  absElearningModule:
    'Módulo de formación en línea de ABS (fondos de inversión y pólizas de seguro vinculadas a inversiones)',
  absElearningModuleInquiry:
    '¿Ha realizado y aprobado personalmente el módulo de formación en línea de ABS?',
  certifiedAccountants: 'Contables certificados',
  cmfasExam:
    'Examen de Mercados de Capitales y Servicios Financieros (CMFAS), módulo 6 Y módulo 7 (o módulo 6A)',
  cmfasExam6a8a9a:
    'Examen de Mercados de Capitales y Servicios Financieros (CMFAS), módulo 6A/8A/9A',
  refusedSipTrade:
    '¿Alguna entidad financiera se ha negado anteriormente a abrirle una cuenta para negociar SIP no cotizados?',
  refusedSipTradeListing:
    '¿Alguna entidad financiera se ha negado anteriormente a abrirle una cuenta para negociar SIP?',
  sgxLearningModuleAssessment: 'Módulo de aprendizaje y evaluación de SGX',
  tradeSipCompleteEducation:
    'Si no tiene los conocimientos o la experiencia pertinentes, pero desea negociar SIP cotizados y no cotizados, complete el siguiente programa de formación en línea.',

  // Singapore customer account review
  oaCarA2Title:
    '¿Ha realizado al menos 6 transacciones con SIP no cotizados en los últimos 3 años?',
  oaCarCstQua: 'Cualificación del cliente',
  oaCarCstQuaInputA: 'Indique el centro de estudios',
  oaCarCstQuaInputB: 'Indique el año de obtención del título',
  oaCarCstQuaItem1A: 'Contabilidad',
  oaCarCstQuaItem2A: 'Ciencias actuariales',
  oaCarCstQuaItem3A:
    'Negocios, administración de empresas, gestión empresarial o estudios empresariales',
  oaCarCstQuaItem4A: 'Comercio',
  oaCarCstQuaItem5A: 'Mercados de capitales',
  oaCarCstQuaItem6A: 'Finanzas, ingeniería financiera o planificación financiera',
  oaCarCstQuaItem7A: 'Economía',
  oaCarCstQuaItem8A: 'Finanzas computacionales',
  oaCarCstQuaItem9A: 'Seguros',
  oaCarCstQuaItem1B: 'Título del Chartered Institute of Securities & Investment (CISI)',
  oaCarCstQuaItem2B: 'Analista colegiado de inversiones alternativas (CAIA)',
  oaCarCstQuaItem3B: 'Analista técnico financiero certificado (CFTe)',
  oaCarCstQuaItem4B: 'Gestor de riesgos financieros (FRM)',
  oaCarCstQuaItem5B: 'Consultor financiero colegiado (ChFC)',
  oaCarCstQuaItem6B: 'Planificador financiero asociado (AFP)',
  oaCarCstQuaItem7B: 'Planificador patrimonial asociado (AWP)',
  oaCarCstQuaItem8B: 'Planificador financiero certificado (CFP)',
  oaCarCstQuaItem9B: 'Contable público certificado (CPA/ACCA)',
  oaCarCstQuaItem10B: 'Analista financiero colegiado (CFA)',
  oaCarCstQuaTipsA:
    '¿Tiene un diploma o una titulación superior en alguno de los siguientes campos?',
  oaCarCstQuaTipsB: '¿Tiene alguna cualificación profesional relacionada con las finanzas?',
  oaCarEduBrokerName: 'Indique el nombre del bróker',
  oaCarEduPro: 'Programa de formación en línea',
  oaCarEduProNotPassTips:
    'Los solicitantes deben aprobar el programa de formación en línea de SGX para poder negociar SIP',
  oaCarEduProScoreInputAll: 'Indique las puntuaciones de todas las evaluaciones',
  oaCarEduProScoreInputImg: 'Cargue una captura de pantalla del resultado de la prueba',
  oaCarEduProTips: '¿Ha realizado y aprobado personalmente la formación en línea de SGX sobre SIP?',
  oaCarErrorTips: 'Debe elegir al menos una de las opciones para obtener el acceso',
  oaCarInvestExpItem1: 'Fondos o notas cotizados (ETF/ETN)',
  oaCarInvestExpItem2: 'Opciones cotizadas (sobre acciones individuales)',
  oaCarInvestExpItem3: 'Futuros u opciones sobre futuros',
  oaCarInvestExpItem4: 'Contratos de liquidación aplazada',
  oaCarInvestExpItem5: 'Warrants estructurados',
  oaCarInvestExpItem6: 'Contratos alcistas/bajistas rescatables (CBBC)',
  oaCarInvestExpTips:
    '¿Ha negociado alguno de los siguientes productos de inversión específicos (SIP) cotizados al menos 6 veces en los últimos 3 años?',
  oaCarTips:
    'Su solicitud para abrir una cuenta puede estar sujeta a que QVSPL establezca, a partir de sus respuestas a estas cuatro secciones, que usted posee los conocimientos o la experiencia pertinentes para comprender los riesgos de los SIP. Debe cumplir al menos una de las cuatro secciones para que se le considere apto. Responda a todas las preguntas siguientes con la mayor exactitud posible. Proporcionar información inexacta puede afectar al resultado de esta evaluación.',
  oaCarTitle:
    'REVISIÓN DE LA CUENTA DEL CLIENTE (CAR)/EVALUACIÓN DE LOS CONOCIMIENTOS DEL CLIENTE (CKA)',
  oaCarWorkExp: 'Experiencia laboral',
  oaCarWorkInput: 'Indique el nombre de la empresa',
  oaCarWorkItem1: 'Desarrollo o estructuración de productos de inversión',
  oaCarWorkItem2: 'Gestión de productos de inversión',
  oaCarWorkItem3: 'Venta o negociación de productos de inversión',
  oaCarWorkItem4: 'Impartición de formación sobre productos de inversión',
  oaCarWorkItem5: 'Investigación o análisis de productos de inversión',
  oaCarWorkItem6:
    'Experiencia laboral en contabilidad, ciencias actuariales, tesorería o gestión de riesgos financieros',
  oaCarWorkItem7: 'Prestación de asesoramiento jurídico en cualquiera de los ámbitos indicados',
  oaCarWorkTips:
    'En los últimos 10 años, ¿ha tenido al menos 3 años consecutivos de experiencia laboral en alguno de los siguientes campos?',
};
