export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    'Declaro que as informações de abertura de conta que forneci são verdadeiras e exatas e aceito informar a Corvan por telefone ou e-mail em caso de alterações. Ao clicar no botão “Continuar”, aceita celebrar e cumprir os acordos e as divulgações relevantes.',
  investmentAssetInformation: 'Informações de investimento e ativos',
  npwpNumbersIdn: 'Número NPWP (número de 15 dígitos) ou outro',
  panNumbersInd: 'Número PAN (por exemplo, AFZPK7190K) ou outro',

  // Tax and regulatory
  oaSelectWhetherTax: 'Tem número de identificação fiscal',
};
