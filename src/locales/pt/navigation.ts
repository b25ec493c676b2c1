import type * as english from '../en/navigation';

export const navigation: typeof english.navigation = {
  // Drawer
  notifications: 'Notificações',
  a_giris2: 'Iniciar sessão',
  n_register: 'Registar',
  n_blog: 'Blogue',
  n_account: 'Definições',
  valuation_point_p: 'Como calculamos?',
  what_is_ilvar: 'O que é o Ilvar?',
  learn_value: 'Acompanhe o valor do seu imóvel e saiba quando vender ou investir.',
  learn_value2: 'Saiba gratuitamente o valor de até 5 casas, lotes e terrenos.',
  chat_history: 'Histórico do Ilvar',
  announcements: 'Novidades',
  valuation_and_report: 'Avaliação e relatório',
  requests: 'Pedidos',
  favorites: 'Favoritos',

  // Bottom tabs, forced update, no connection, and the shortcuts on the app's icon
  n_homepage: 'Início',
  n_myWorkPlace: 'Avaliações',
  layout_menuanalysis: 'Análise',
  valuation_tab_agents: 'Consultores',
  n_investment: 'Investimento',
  opport_add_new_data: 'Atualizar',
  not_using_latest:
    'Está disponível uma nova versão da Tavorin. Recomendamos que utilize a mais recente para ter a melhor experiência.',
  no_internet: 'Sem ligação à internet :(',
  n_mobile_valuation: 'Nova avaliação',
  Ara: 'Pesquisar',
  share_profile: 'Partilhar perfil',

  // Labels on several screens
  layout_menu_locations: 'Mapa',
  layout_menu_alarm: 'Alertas',
  layout_menu51: 'Similares',
  tavorin_comparable: 'Comparável Tavorin',
  directory: 'Contactos',

  // Actions of a screen's floating button
  alarm_new: 'Criar alerta',
  layout_menu41: 'Encontrar consultor',
  valuate: 'Avaliar',
  chat_with_ilvar: 'Perguntar ao Ilvar',
  add_event: 'Adicionar evento',
  add_contact: 'Adicionar contacto',
  find_comparable: 'Pesquisar comparáveis',
  make_investment: 'Investir',

  // Tabs and menus of agent and valuation details
  agent_about: 'Sobre',
  agent_comments: 'Comentários',
  agent_certs: 'Certificados',
  work_area: 'Zona de atuação',
  agent_send_comment: 'Classificar consultor',
  layout_revaluate: 'Obter relatório',
  contact_agent: 'Pedido de consultoria',
  valuation_error_index: 'Análise de mercado',
  valuation_tab_notes: 'Notas',
  agent_s: 'Consultores',
};
