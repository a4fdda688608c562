/**
 * Holds the Spanish texts for tax numbers, the investment and assets heading and the closing
 * declaration. That declaration quotes the button label "Continuar", which is the value of
 * oaContinue in the Spanish open-account.ts, so renaming the button means rewording the sentence
 * as well. The NPWP and PAN labels carry their format hint inside the text, and nothing here
 * checks what is typed.
 */
export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    'Declaro que la información de apertura de cuenta proporcionada es fiel y precisa, y acepto informar a Corvan por teléfono o correo electrónico de cualquier cambio. Al hacer clic en el botón "Continuar", acepta suscribir y cumplir los acuerdos y declaraciones correspondientes.',
  investmentAssetInformation: 'Información de inversión y activos',
  npwpNumbersIdn: 'Número NPWP (de 15 dígitos) u otro',
  panNumbersInd: 'Número PAN (p. ej., AFZPK7190K) u otro',

  // Tax and regulatory
  oaSelectWhetherTax: 'Tiene NIF',
};
