/**
 * Holds the Spanish texts for the Australian account pages: tax notes, source of funds, background
 * questions and a warning about product knowledge. None of the values has a placeholder, so they
 * can be shown as they are. Currency and country are written into the words, as in "(en USD)" for
 * annual income and "en Australia" for the tax question; a form that asks in another currency
 * needs another text, not this one. The tax residency note names the Australian entity, so it does
 * not suit the pages of another region.
 */
export default {
  // Asset titles and notes
  oaAssetInfoCheckboxTips:
    'Confirmo que la información proporcionada en los formularios fiscales es veraz y exacta.',
  oaAssetInfoCrsTips:
    'El ECCI tiene por objeto establecer la residencia fiscal de los clientes. Conforme al ECCI ("CRS" por sus siglas en inglés), las entidades financieras como Corvan Brokers (AU) deben identificar a los clientes que parezcan ser residentes fiscales de un país distinto de aquel donde mantienen sus cuentas y productos, y comunicar determinada información a las administraciones tributarias locales.',
  oaAssetInfoW8Tips:
    'Si desea negociar acciones de Estados Unidos, necesitará un formulario W-8BEN validado para asegurarse de recibir el pago y el ajuste correctos de los dividendos.',

  // Sources of funds and wealth
  oaAssetInfoFundTradeTitle: 'Origen de los fondos',

  // Background information
  oaBackgroundInfoAnnualIncomeTitle: 'Ingr. anuales (en USD)',
  oaBackgroundInfoEmploymentStatusTitle: 'Su información laboral',
  oaBackgroundInfoExpectedDepositTitle: '¿Cuánto tiene previsto depositar?',
  oaBackgroundInfoFundTitle: '¿Con qué fondos va a negociar?',
  oaBackgroundInfoPurposeTitle: '¿Con qué finalidad abre la cuenta?',
  oaBackgroundInfoTaxTitle: 'Indíquenos sus datos fiscales en Australia',
  oaBackgroundInformationTitle: 'Información sobre su situación',

  // Experience
  oaExpTradeKnowledgeLimitedTips:
    'Asegúrese de comprender el producto financiero y el riesgo inherente antes de realizar cualquier transacción',
};
