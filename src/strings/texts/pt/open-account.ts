/**
 * Supplies the European Portuguese wording for an account-opening form, its country questions and
 * its drawn signature, as a flat object of plain strings with no logic. Three prompts hold a
 * single %s where a field name goes, so 'Selecione %s' filled with 'Nacionalidade' reads
 * 'Selecione Nacionalidade'; a translation that drops the marker leaves that name no place. The
 * descriptions of nationality, current residence and tax residence start with a colon and a space
 * because they read on from their label, as in 'Nacionalidade: O estatuto legal...'. Keep that
 * prefix when rewording them, whereas oaSelectCountryDescription stands alone without one.
 */
export default {
  // Bar, form and pickers
  oaNavTitle: 'Abertura de conta',
  oaNavTitleNew: 'Abra conta em 5 minutos',
  labelCustomerService: 'Apoio ao cliente',
  labelHelp: 'Explicação',
  oaContinue: 'Continuar',
  oaRetry: 'Tentar novamente',
  oaIKnow: 'Tomei conhecimento',
  oaPleaseSelect: 'Selecione %s',
  oaPleaseInput: 'Introduza %s',
  oaInvalidError: 'Preencha %s de forma verdadeira e correta',
  oaTooLongTips: 'O texto excede o limite. Introduza-o novamente',
  oaChooseCountryRegion: 'Selecionar país/região',
  oaRecommend: 'Populares',

  // Country step
  oaSelectCountry: 'Informações do país',
  oaSelectCountryDescription: 'Explicação das informações do país',
  oaCountry: 'Nacionalidade',
  oaCountryDescription:
    ': O estatuto legal de pertencer a um país como seu nacional ou cidadão. Os documentos de identidade que apresentar na abertura de conta têm de corresponder à sua nacionalidade. Por exemplo, se tiver nacionalidade chinesa, apresente o seu cartão de identidade chinês.',
  oaBornCountry: 'País/região de nascimento',
  oaLiveCountry: 'País/região de residência atual',
  oaLiveCountryDescription:
    ': O país/jurisdição em que reside atualmente ao abrir conta com a Corvan Brokers.',
  oaTaxCountry: 'País/região de residência fiscal',
  oaTaxCountryDescription:
    ': Na maioria dos casos, o país de residência permanente e o país de residência fiscal são o mesmo. Refere-se ao país onde vive e paga impostos.',
  oaTaxCountryMustSameLive: 'O país de residência fiscal tem de ser igual ao país de residência',
  oaTelCodeExplainTitle:
    'Explique por que motivo o país/região do seu número de telemóvel é diferente do seu país/região de residência',
  oaTelCodeExplainErrorMessage: 'Introduza os detalhes',
  accountOpenBlock: 'Não é possível abrir conta na sua região atual.',
  hkAccountOpenBlock:
    'Não é possível abrir conta na sua região atual. Se precisar de abrir uma conta, pode experimentar o Corvan Trade ou descarregá-lo a partir de uma loja de aplicações estrangeira.',

  // Drawn signatures
  ipoSignatureTitle: 'Conta IPO',
  oaFinish: 'Concluir',
  oaHandSigTips: 'Assine o seu nome nesta área em branco',
  oaPleaseInputSignName: 'Assine com o seu nome',
  oaRewrite: 'Refazer',
  oaYouSign: 'A sua assinatura',
};
