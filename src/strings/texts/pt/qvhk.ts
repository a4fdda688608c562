export default {
  // Document recognition and the edit confirmation
  documentDiffersFromActualUpload:
    'O tipo de documento que selecionou é diferente do carregamento efetivo. Para continuar, é necessário alterar o tipo de documento para “%s”.',
  documentInvalid: 'O documento carregado não é válido',

  // Hong Kong pages
  aPersonalInformation: 'a. As suas informações pessoais',
  accountCheck: 'Verifique e continue a abertura de conta.',
  addressBlock: 'Block %s',
  addressBuilding: 'Nome do edifício/condomínio',
  addressFlat: 'Flat %s',
  addressFloor: 'Floor %s',
  addressProofPhotoScannedDigital:
    '3. Pode carregar o comprovativo de morada em fotografia, cópia digitalizada ou cópia digital.',
  addressTips: 'Indique a morada completa, incluindo o andar, o edifício e a rua.',
  agreeInformationClientAgreement:
    'Li, compreendi e confirmo e aceito as informações fornecidas, o Acordo do Cliente e todos os Termos e Condições relacionados com a conta e os serviços prestados pela Corvan Brokers (HK) Global Limited e aceito estar vinculado a eles.',
  authorisingEmployerObtainStatements:
    'Se a sua entidade patronal precisar de receber os extratos da sua conta, a carta deve também indicar que o titular da conta autoriza esse envio.',
  bCompanyInformation: 'b. As informações da empresa',
  blockOptional: 'Bloco (opcional)',
  cDecisionAccountOpened: 'c. A decisão da empresa sobre se a conta pode ser aberta',
  companyDetailaddress: 'Morada da empresa',
  companyFullname: 'Nome completo da empresa',
  consentLetterTips1:
    'Se trabalha para uma instituição financeira licenciada ou registada, a sua entidade patronal tem de dar o seu consentimento por escrito para esta conta.',
  dCompanySealLetterhead: 'd. O carimbo ou o papel timbrado da empresa',
  dependingFundSourceCannotOver600k:
    'Consoante a fonte dos fundos, o seu rendimento anual não pode ser superior a 600 mil',
  documentFullNameAddress: '2. O documento deve incluir o seu nome completo e a sua morada.',
  documentIssued3months: '1. O documento deve ter sido emitido nos últimos 3 meses.',
  downloadTemplate: 'Descarregar o modelo',
  eDate: 'e. A data',
  employerConsentLetterForm: 'A carta de consentimento da entidade patronal deve incluir:',
  employerConsentLetterNeed:
    'Consoante o seu setor, teremos de recolher as informações da sua empresa e a carta de consentimento da entidade patronal. Se não as apresentar, terá de adicionar informações complementares mais tarde.',
  finalStepDeposit: 'Último passo: depositar',
  flatOptional: 'Apartamento (opcional)',
  floorOptional: 'Andar (opcional)',
  infromationTureAccurate:
    'Confirmo que as informações que forneci são completas, verdadeiras e exatas.',
  investmentExperienceNotCorrespondAge:
    'A sua experiência de investimento não é compatível com a sua idade. Altere-a.',
  noComputerPhotosByPhone:
    'Não carregue fotografias de ecrãs de computador tiradas com o telemóvel.',
  nomore3SourcesFunding: 'Não mais de 3 fontes de fundos',
  occupationNotCorrespondAge:
    'A profissão que selecionou não é compatível com a sua idade. Verifique a sua situação profissional.',
  plsEnterCorrectIdNumber:
    'Introduza o número correto do cartão de identidade. Por exemplo: X123456(A)',
  pofValidtime:
    'O comprovativo de morada deve ter sido emitido nos últimos 3 meses. A data tem de ser posterior a %s',
  providedFatcaSrs:
    'Confirmo que me foram fornecidas informações sobre a FATCA e as CRS num idioma à minha escolha e que me convidaram a lê-las, a fazer perguntas e a procurar aconselhamento independente, se o desejar.',
  providedRiskDisclosure:
    'Confirmo que me foi fornecida uma Declaração de Divulgação de Risco num idioma à minha escolha e que me convidaram a lê-la, a fazer perguntas e a procurar aconselhamento independente, se o desejar.',
  relevantAgreementFullyExplained:
    'Confirmo que o Acordo do Cliente me foi integralmente explicado num idioma que compreendo.',
  salaryPastIncome: 'Salário (incluindo rendimentos passados e atuais)',
  securitiesFutures94Part2:
    'Pela presente, aceito, reconheço e confirmo que concedi à Corvan Brokers (HK) Global Limited uma autorização permanente para movimentar o dinheiro do cliente, que me foi explicada a autorização permanente ao abrigo das Regras de Valores Mobiliários e Futuros (Dinheiro dos Clientes), prevista na Secção 9.4 da Parte II do Acordo do Cliente, e que compreendo e aceito o seu conteúdo.',
  securitiesFuturesSection5Part3:
    'Pela presente, aceito, reconheço e confirmo que concedi à Corvan Brokers (HK) Global Limited uma autorização permanente para movimentar as garantias em valores mobiliários do cliente, que me foi explicada a autorização permanente ao abrigo das Regras de Valores Mobiliários e Futuros (Valores Mobiliários dos Clientes), prevista na Secção 5 do Anexo A da Parte III do Acordo do Cliente, e que compreendo e aceito o seu conteúdo.',
  stampTaxStampRental: '4. Os contratos de arrendamento têm de ter o carimbo do imposto do selo.',
  streetRoadName: 'Número e nome da rua/estrada',

  // Hong Kong address, agreement and assets
  oaHkAddressInfoCurrentResidence: 'País/região de residência atual',
  oaHkAddressInfoTitle: 'Informações da morada',
  oaHkAgreementCheck2:
    'Pela presente, aceito a utilização proposta dos meus dados pessoais em marketing direto.',
  oaHkAgreementCheck2Top:
    'De acordo com a Cláusula 8 Parte V da Política de Privacidade dos Dados do Acordo do Cliente, a Corvan Brokers (Hong Kong) Global Limited pretende usar os seus dados pessoais em marketing direto.',
  oaHkAgreementCheck3:
    'Reconheço e aceito a Cláusula 9 da Parte V (Política de Privacidade dos Dados) do Acordo do Cliente como a Declaração de Recolha de Informações Pessoais no âmbito do Regime de Identificação de Investidores de Hong Kong (HKIDR) e do Regime de Comunicação de Transações de Valores Mobiliários Fora de Bolsa (OTCR).',
  oaHkAssetInfoAddTaxCountry: 'Adicionar país/região fiscal',
  oaHkAssetInfoAnnualIncome: 'Rendimento anual (em HKD)',
  oaHkAssetInfoAssetItem: 'Tipos de ativos',
  oaHkAssetInfoAssetItem1: 'Imóveis',
  oaHkAssetInfoAssetItem2: 'Depósitos bancários',
  oaHkAssetInfoAssetItem3: 'Valores mobiliários',
  oaHkAssetInfoAssetItem4: 'Obrigações/fundos',
  oaHkAssetInfoFillInTaxInfo: 'Preencha as suas informações fiscais completas',
  oaHkAssetInfoTaxCountryTitle: 'País/região fiscal',
  oaHkAssetInfoTotalNetAsset: 'Ativos líquidos totais (HKD)',
  oaHkAssetInfoTotalNetAssetMoreThan: 'Mais de %s',

  // Hong Kong basic information and completion
  oaHkBasicInfoCardNumber: 'Número de %s',
  oaHkBasicInfoName: 'Nome no cartão de identidade',
  oaHkBasicInfoTitle: 'Informações básicas',
  oaHkBasicInfoTravelDocumentExpiredDate: 'Data de validade do documento de viagem',
  oaHkBasicInfoTravelDocumentNumber: 'Número do documento de viagem',
  oaHkCompleteIdentityVerificationByDeposit: 'Verificação de identidade por depósito',
  oaHkCompleteIdentityVerificationByDepositDetail:
    'De acordo com as diretrizes da Comissão de Valores e Futuros de Hong Kong, é necessário depositar um montante único equivalente a, pelo menos, 10 000 dólares de Hong Kong para concluir a verificação de identidade.\nSe já tiver enviado o dinheiro, aguarde pela notificação.',
  oaHkCompleteSubtitle:
    'Informações de abertura de conta em análise\nA abertura da sua conta demora 1-2 dias úteis. Receberá a informação por e-mail e por mensagem do sistema na aplicação.',
  oaHkCompleteTitle: 'As informações foram submetidas',

  // Hong Kong compliance disclosure
  oaHkComplianceDisclosure: 'Divulgação de conformidade',
  oaHkComplianceDisclosure1:
    '1. O titular da conta é o beneficiário efetivo único e final desta conta de valores mobiliários?',
  oaHkComplianceDisclosure2:
    '2. Algum titular da conta ou familiar imediato está registado como corretor (broker-dealer) ou é funcionário, administrador ou proprietário de uma sociedade de corretagem de valores mobiliários ou de mercadorias, de um banco, de um hedge fund, de outra empresa de serviços financeiros ou de uma empresa cotada?',
  oaHkComplianceDisclosure3:
    '3. Algum titular da conta ou familiar imediato é administrador, acionista com participação substancial ou responsável pela definição de políticas de alguma empresa cotada?',
  oaHkComplianceDisclosure4:
    '4. Algum titular da conta ou familiar imediato é, foi ou planeia vir a ser uma pessoa politicamente exposta (PEP)?',
  oaHkComplianceDisclosure5:
    '5. Algum titular da conta ou familiar imediato participa, tem negócios, é funcionário ou é entidade patronal nas seguintes atividades: casas de câmbio; agentes de remessas de dinheiro; casas de penhores; detentores de sistemas de valor armazenado (dinheiro pré-pago) na Internet?',
  oaHkComplianceDisclosure6:
    '6. O titular da conta é funcionário da Corvan Brokers (HK) Global Limited ou respetivas empresas associadas, ou tem uma relação familiar com algum funcionário da Corvan Brokers (HK) Global Limited ou respetivas empresas associadas?',
  oaHkComplianceDisclosure7:
    '7. O titular da conta é cidadão dos EUA, residente nos EUA para efeitos fiscais ou tem alguma relação com os EUA (por exemplo, nasceu nos EUA ou tem uma morada residencial/de correspondência nos EUA)?',
  oaHkComplianceDisclosure8:
    '8. O cônjuge do titular de conta tem uma conta de margem com a Corvan Brokers (HK) Global Limited?',
  oaHkComplianceDisclosure9:
    '9. O titular da conta (sozinho ou em conjunto com o cônjuge) controla 35% ou mais dos direitos de acionista de outras contas de margem da Corvan Brokers (HK) Global Limited?',
  oaHkComplianceDisclosure1IdNo: 'Número de identificação do beneficiário efetivo',
  oaHkComplianceDisclosure1Name: 'Nome do beneficiário efetivo',
  oaHkComplianceDisclosure4PepDetails: 'Detalhes da PEP',
  oaHkComplianceDisclosure7YesToast: 'Não é possível continuar com a sua conta',
  oaHkComplianceDisclosureAccountName: 'Nome da conta',
  oaHkComplianceDisclosureAccountNumber: 'Número da conta',
  oaHkComplianceDisclosureConsentLetter: 'Carta de consentimento da entidade patronal',
  oaHkComplianceDisclosurePosition: 'Cargo',
  oaHkComplianceDisclosureRelationship: 'Relação com o titular da conta',

  // Hong Kong investment and job
  oaHkInvestmentInfoDerivatives:
    'Selecione a sua experiência de investimento em instrumentos derivados',
  oaHkInvestmentInfoDerivativesExpNo:
    'Não tenho experiência de negociação em instrumentos derivados',
  oaHkInvestmentInfoDerivativesExpNoDetailLink: 'Declaração de Risco de Instrumentos Derivados',
  oaHkInvestmentInfoDerivativesExpNoDetailPrefix:
    'Não tenho experiência de negociação em instrumentos derivados, mas li, aceitei e compreendi toda a "',
  oaHkInvestmentInfoDerivativesExpNoDetailSuffix:
    '" relevante, e compreendo que tenho de ter conhecimentos suficientes e de me dispor a aceitar todos os riscos relevantes antes de negociar instrumentos derivados.',
  oaHkInvestmentInfoDerivativesExpYes:
    'Tenho experiência de negociação em, pelo menos, um instrumento derivado',
  oaHkInvestmentInfoDerivativesExpYesDetail:
    '1. Recebi formação sobre instrumentos derivados ou concluí cursos relevantes.\n2. Tenho experiência profissional relacionada com instrumentos derivados.\n3. Realizei, pelo menos, 5 transações relacionadas com instrumentos derivados nos últimos 3 anos.',
  oaHkInvestmentInfoHorizon: 'Horizonte de investimento',
  oaHkInvestmentInfoHorizonLong: 'Investimento a longo prazo',
  oaHkInvestmentInfoHorizonMedium: 'Investimento a médio prazo',
  oaHkInvestmentInfoHorizonShort: 'Investimento a curto prazo',
  oaHkInvestmentInfoObjective: 'Objetivos de investimento',
  oaHkInvestmentInfoObjective2: 'Mais-valias e crescimento do capital',
  oaHkInvestmentInfoObjective4: 'Rendimento de dividendos',
  oaHkJobInfoBusiness: 'Setor',
  oaHkJobInfoBusiness2: 'Setor da entidade patronal',
  oaHkJobInfoCompanyName: 'Nome da empresa',
  oaHkJobInfoEducationLevel1: 'Ensino primário ou inferior',
  oaHkJobInfoEducationLevel2: 'Ensino secundário',
  oaHkJobInfoEducationLevel3: 'Curso pós-secundário (diploma) ou preparatório',
  oaHkJobInfoEducationLevel4: 'Ensino universitário (licenciatura)',
  oaHkJobInfoEducationLevel5: 'Mestrado ou superior',
  oaHkJobInfoEducationLevelTitle: 'Nível de escolaridade',
  oaHkJobInfoEmploymentStatus: 'Situação profissional',
  oaHkJobInfoPosition: 'Cargo',

  // Hong Kong residence, risk disclosure, trading years and documents
  oaHkResidence: 'Carregar comprovativo de morada',
  oaHkResidenceUploadTitle: 'Comprovativo de morada',
  oaHkRiskDisclosure: 'Divulgação de risco',
  oaHkRiskDisclosureHost: 'Lido por: %s',
  oaHkRiskDisclosureNumber: 'Número de licença: %s',
  oaHkRiskDisclosureText1:
    'O representante licenciado da Corvan Brokers pede-lhe que leia cuidadosamente a divulgação de risco',
  oaHkRiskDisclosureText2:
    'Compreendi em pormenor e com clareza a divulgação acima, aceito-a na íntegra e concordo em cumpri-la',
  oaHkRiskDisclosureTime: 'Cerca de %s',
  oaHkRiskDisclosureToast: 'Tem de assinalar os termos relevantes na página',
  oaHkTradeYears1: 'Menos de 1 ano',
  oaHkTradeYears2: '1-3 anos',
  oaHkTradeYears3: '3-5 anos',
  oaHkTradeYears4: '5-10 anos',
  oaHkTradeYears5: 'Mais de 10 anos',
  oaHkTravelDocumentTitle: 'Carregar documento adicional',
  oaHkUploadDocumentBack: 'Carregue o verso de %s',
  oaHkUploadDocumentClickHere: 'clique aqui',
  oaHkUploadDocumentFront: 'Carregar frente de %s',
  oaHkUploadDocumentIdCard: 'cartão de identidade',
  oaHkUploadDocumentJumpCountryPage: 'Se não vive em Hong Kong e não tem documentos de Hong Kong,',
  oaHkUploadDocumentPrevious: 'Anterior',
  oaHkUploadDocumentSkip: 'Ignorar por agora',
  oaHkUploadDocumentSubtitle: 'Carregue a fotografia do seu documento de identificação',
  oaHkUploadDocumentTips:
    '1. Certifique-se de que o documento (%s) está totalmente enquadrado, o texto está legível e não há reflexos.\n2. Certifique-se de que o documento (%s) não expirou e é consistente com o titular da conta.\n3. Utilize o documento (%s) original para tirar fotografias. A Corvan Brokers irá encriptar as suas informações de identidade, que serão utilizadas unicamente para a abertura de uma conta.\n 4. Se não houver resposta quando clicar para carregar, verifique se deu permissão à câmara.',
  oaHkUploadDocumentTitle: 'Carregar documento de identificação',
  oaHkUploadDocumentTravelDocument: 'documento de viagem',

  // Prompts
  oaPleaseUpload: 'Carregue %s',

  // The recording's button, for screen readers
  labelPause: 'Pausar',
  labelPlay: 'Reproduzir',
};
