export default {
  // Singapore review of specified investment products
  absElearningModule:
    'Módulo de formação online da ABS (fundos de investimento e apólices de seguro ligadas a investimentos)',
  absElearningModuleInquiry:
    'Frequentou pessoalmente e concluiu com aprovação o módulo de formação online da ABS?',
  certifiedAccountants: 'Contabilistas certificados',
  cmfasExam:
    'Exame de Mercados de Capitais e Serviços Financeiros (CMFAS), Módulo 6 E Módulo 7 (ou Módulo 6A)',
  cmfasExam6a8a9a: 'Exame de Mercados de Capitais e Serviços Financeiros (CMFAS), Módulo 6A/8A/9A',
  refusedSipTrade:
    'Alguma instituição financeira já lhe recusou a abertura de uma conta para negociar SIP não cotados?',
  refusedSipTradeListing:
    'Alguma instituição financeira já lhe recusou a abertura de uma conta para negociar SIP?',
  sgxLearningModuleAssessment: 'Módulo de formação e avaliação da SGX',
  tradeSipCompleteEducation:
    'Se não tiver os conhecimentos ou a experiência relevantes, mas ainda assim quiser negociar SIP cotados e não cotados, conclua o seguinte programa de formação online.',

  // Singapore customer account review
  oaCarA2Title: 'Realizou, no mínimo, 6 transações de SIP não cotados nos últimos 3 anos?',
  oaCarCstQua: 'Qualificações do cliente',
  oaCarCstQuaInputA: 'Especifique a instituição de ensino',
  oaCarCstQuaInputB: 'Especifique o ano da qualificação',
  oaCarCstQuaItem1A: 'Contabilidade',
  oaCarCstQuaItem2A: 'Ciências atuariais',
  oaCarCstQuaItem3A: 'Negócios/administração de empresas/gestão de empresas/estudos empresariais',
  oaCarCstQuaItem4A: 'Comércio',
  oaCarCstQuaItem5A: 'Mercados de capitais',
  oaCarCstQuaItem6A: 'Finanças/engenharia financeira/planeamento financeiro',
  oaCarCstQuaItem7A: 'Economia',
  oaCarCstQuaItem8A: 'Finanças computacionais',
  oaCarCstQuaItem9A: 'Seguros',
  oaCarCstQuaItem1B: 'Instituto Credenciado de Valores Mobiliários e Investimento (CISI)',
  oaCarCstQuaItem2B: 'Analista Credenciado de Investimentos Alternativos (CAIA)',
  oaCarCstQuaItem3B: 'Analista Técnico Financeiro Certificado (CFTe)',
  oaCarCstQuaItem4B: 'Gestor de Risco Financeiro (FRM)',
  oaCarCstQuaItem5B: 'Consultor Financeiro Credenciado (ChFC)',
  oaCarCstQuaItem6B: 'Planeador Financeiro Associado (AFP)',
  oaCarCstQuaItem7B: 'Planeador Patrimonial Associado (AWP)',
  oaCarCstQuaItem8B: 'Planeador Financeiro Certificado (CFP)',
  oaCarCstQuaItem9B: 'Contabilista Público Certificado (CPA/ACCA)',
  oaCarCstQuaItem10B: 'Analista Financeiro Credenciado (CFA)',
  oaCarCstQuaTipsA:
    'Tem um diploma pós-secundário ou uma qualificação mais elevada em alguma das seguintes áreas?',
  oaCarCstQuaTipsB: 'Tem alguma qualificação profissional relacionada com finanças?',
  oaCarEduBrokerName: 'Indique o nome da corretora',
  oaCarEduPro: 'Programa de formação online',
  oaCarEduProNotPassTips:
    'Para negociar SIP, os candidatos têm de ser aprovados no programa de formação online da SGX',
  oaCarEduProScoreInputAll: 'Indique as pontuações de todas as avaliações',
  oaCarEduProScoreInputImg: 'Carregue uma captura de ecrã do resultado do teste',
  oaCarEduProTips:
    'Frequentou pessoalmente e concluiu com aprovação a formação online da SGX sobre SIP?',
  oaCarErrorTips: 'Tem de escolher, pelo menos, uma das opções para abrir o acesso',
  oaCarInvestExpItem1: 'Fundos/notas negociados em bolsa (ETF/ETN)',
  oaCarInvestExpItem2: 'Opções cotadas (opções sobre ações individuais)',
  oaCarInvestExpItem3: 'Futuros ou opções sobre futuros',
  oaCarInvestExpItem4: 'Contratos de liquidação diferida',
  oaCarInvestExpItem5: 'Warrants estruturados',
  oaCarInvestExpItem6: 'Contratos bull/bear resgatáveis (CBBC)',
  oaCarInvestExpTips:
    'Negociou algum dos seguintes produtos de investimento especificados (SIP) cotados, pelo menos, 6 vezes nos últimos 3 anos?',
  oaCarTips:
    'O seu pedido de abertura de conta pode estar sujeito ao QVSPL ter confirmado que possui os conhecimentos ou a experiência relevantes para compreender os riscos dos SIP, através das respostas a estas quatro secções. Tem de cumprir, pelo menos, uma das quatro secções para que se considere que está qualificado. Responda a todas as perguntas seguintes com a maior exatidão possível. Fornecer informações inexatas pode afetar o resultado desta avaliação.',
  oaCarTitle: 'AVALIAÇÃO DA CONTA DE CLIENTE (ACC)/AVALIAÇÃO DO CONHECIMENTO DO CLIENTE (CKA)',
  oaCarWorkExp: 'Experiência profissional',
  oaCarWorkInput: 'Especifique o nome da empresa',
  oaCarWorkItem1: 'Desenvolvimento / estruturação de produtos de investimento',
  oaCarWorkItem2: 'Gestão de produtos de investimento',
  oaCarWorkItem3: 'Venda / negociação de produtos de investimento',
  oaCarWorkItem4: 'Prestação de formação em produtos de investimento',
  oaCarWorkItem5: 'Investigação ou análise de produtos de investimento',
  oaCarWorkItem6:
    'Experiência profissional em atividades de contabilidade, ciências atuariais, tesouraria e/ou gestão de risco financeiro',
  oaCarWorkItem7: 'Prestação de aconselhamento jurídico em qualquer das áreas indicadas',
  oaCarWorkTips:
    'Tem, no mínimo, 3 anos consecutivos de experiência profissional nos últimos 10 anos em alguma das seguintes áreas?',
};
