import type * as english from '../en/agents';

export const agents: typeof english.agents = {
  // Ratings, figures and comment order
  ScoreQuality: 'Qualidade do serviço',
  ScorePricing: 'Orientação sobre o preço',
  ScoreRegion: 'Conhecimento do mercado',
  ScoreCommunication: 'Comunicação e cortesia',
  ScoreFollowup: 'Apresentação e acompanhamento',
  ScoreMarketing: 'Ações de marketing',
  ScoreReporting: 'Relatórios e feedback',
  ScoreAccesebility: 'Facilidade de contacto',
  agent_point_p: 'Preço médio',
  agent_point_p1: 'Prazo de venda',
  agent_count: 'Consultores',
  consultant_agent_h: 'Os melhores consultores',
  valuation_trend_market_tr4: 'dias',
  order_date_asc: 'Mais recentes',
  order_date_desc: 'Mais antigos',
  order_price_asc: 'Valor mais baixo',
  order_price_desc: 'Valor mais alto',
  hour: 'h',

  // Directory and profile
  agents_error1:
    'Ainda não há consultores nesta zona com os critérios escolhidos. Experimente uma zona mais alargada ou altere os filtros, se existirem.',
  alarm_filter: 'Imóvel',
  opportunity_pill40: 'Ordenação inteligente',
  opportunity_pill41: 'Pontuação geral',
  opportunity_pill42: 'Pontuação dos utilizadores',
  opportunity_pill45: 'N.º de comentários',
  opportunity_pill43: 'Prazo médio de venda',
  opportunity_pill44: 'Preço médio de venda',
  agent_live: 'Perfil ativo',
  agent_notlive: 'Perfil inativo',
  last_3_months: 'Últimos 3 meses',
  transactions: 'transação(ões)',
  Ticari: 'Comercial',

  // Profile tabs
  agent_no_comment: 'Ainda não há comentários.',
  order_like_desc: 'Com mais gostos',
  agent_worst: 'Muito mau',
  agent_bad: 'Mau',
  agent_mid: 'Razoável',
  agent_good: 'Bom',
  agent_best: 'Muito bom',
  agent_comment_delete: 'Tem a certeza de que pretende eliminar o seu comentário?',
  agent_comment_delete_with_score: 'Eliminar comentário e pontuação',
  agent_comment_delete_without_score: 'Eliminar apenas o comentário',
  agent_escape: 'Cancelar',
  agent_comment_passive: 'O seu comentário não está publicado porque ainda não foi aprovado',
  agent_noabout: 'Ainda não há informação.',
  agent_nocert: 'Não há certificados registados.',
  agent_noregion:
    'Ainda não tem uma zona de atuação definida. Para que o seu perfil apareça, precisa de pelo menos 4 avaliações eletrónicas na mesma zona.',

  // Rating wizard
  agent_nowork_head: 'Tem de ter trabalhado com o consultor',
  agent_nowork:
    'A Tavorin analisa os comentários para que só os clientes que receberam o serviço comentem sobre os seus consultores.',
  agent_request_select: 'Que pedido pretende classificar?',
  comment_modal: 'Recebeu ou tentou receber os serviços de',
  agent_iscustomer: 'O serviço resultou numa venda ou num arrendamento?',
  agent_yes: 'Sim',
  agent_no: 'Não',
  agent_comment_point: 'Que pontuação atribui ao serviço?',
  agent_score_pricing: 'Orientação sobre o preço',
  agent_score_reporting: 'Relatórios e feedback',
  agent_your_comment: 'O seu comentário',
  control_comment: 'A Tavorin analisa os comentários antes de os publicar.',
  agent_comment_message: 'Descreva a sua experiência com o consultor...',
  agent_comment_policy:
    'Declaro que este comentário se baseia na minha própria experiência e é a minha opinião sincera sobre este consultor, que não tenho com ele qualquer relação pessoal ou comercial e que não me foi oferecido nenhum incentivo ou pagamento para o escrever. Compreendo que a Tavorin não tolera comentários falsos.',
  publish_comment_name:
    'Ocultar o meu nome no comentário e mostrar apenas as iniciais. Compreendo que os comentários anónimos recebem menos atenção.',
  agent_back: 'Voltar',
  agent_forward: 'Seguinte',
  agent_complete: 'Concluir',
  accept_check: 'Assinale a caixa de confirmação.',
  brokers_can_not_comment:
    'Devido à nossa política de classificação justa, enquanto consultor não pode classificar outros consultores. Agradecemos a sua compreensão.',
};
