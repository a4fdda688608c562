export default {
  // Tax, regulatory items and the QVLX combined page
  checkRelevantTerms: 'Tem de verificar os termos relevantes na página',
  irdNumber: 'Número IRD',
  irdNumberFaster: 'O processo de abertura de conta será mais rápido se indicar um número IRD',
  regulatoryInformation: 'Informações regulamentares',
  taxDisclosuresTerms:
    'Li, compreendi e aceitei todas as DIVULGAÇÕES e TERMOS E CONDIÇÕES, confirmo que as informações que forneci são verdadeiras, completas e exatas e aceito notificar prontamente a Corvan Brokers de qualquer alteração às informações que forneci.',
  taxDisclosuresTermsConditionsLink: 'DIVULGAÇÕES e TERMOS E CONDIÇÕES',
  taxResifencyInformation: 'Forneça informações sobre a sua residência fiscal',

  // Investment experience and options trading
  understandBackgroundInvesting: 'Muito bem! Está quase a terminar.',
  understandBackgroundInvestingBehaviour:
    'A Corvan Brokers é exigida por lei a compreender o seu contexto e comportamento de investimento. Não se preocupe, basta-nos uma estimativa.',

  // Agreements and consent
  oaAgreementButtonTextTuvo: 'Submeter pedido',

  // Employer and employment
  oaEmployerNzxMembers: 'Indique os detalhes',
  oaEmployerNzxMembersTips:
    'Um funcionário de um participante no mercado da NZX; um familiar imediato desse funcionário; ou uma empresa familiar ou um fundo fiduciário (trust) familiar de uma das pessoas referidas.',

  // Document recognition
  oaOcrDialogManually: 'Introduzir manualmente',
  oaOcrDialogTips:
    'Digitalize a sua própria carta de condução neozelandesa ou o seu próprio passaporte neozelandês',
  oaOcrDialogTitle: 'A imagem do documento não cumpre os requisitos',
  oaOcrExample: 'Exemplo:',
  oaOcrSubtitle: 'Carregue a sua carta de condução neozelandesa ou o seu passaporte neozelandês',
  oaOcrTips: 'Dicas:',
  oaOcrTipsText:
    '1. Pouse a carta de condução ou o passaporte numa superfície plana ao tirar a fotografia\n2. Certifique-se de que as margens da carta de condução ou do passaporte estão completas e de que o texto está bem legível\n3. Se nada acontecer quando clicar para carregar, verifique primeiro se a permissão da câmara está ativada',
  oaOcrTitle: 'Preenchimento automático',
  oaOcrToastTooManyTimes:
    'Não foi possível reconhecer as informações do documento. Pode preenchê-las manualmente',

  // Prompts
  oaPleaseInputTaxNumberTuvo: 'Introduza o número IRD',

  // Tax
  oaTaxInformationCheckWrong:
    'O seu número de identificação fiscal está errado. Verifique-o e preencha-o novamente',
  oaTaxInformationTitle: 'Informações fiscais e regulamentares',
};
