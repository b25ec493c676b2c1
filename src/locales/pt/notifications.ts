import type * as english from '../en/notifications';

export const notifications: typeof english.notifications = {
  // List and tabs
  no_notification: 'Não tem notificações',
  allow_notifications: 'Permissão de notificações',
  allow_notifications_description: 'Ative as notificações nas definições do telemóvel para receber avisos.',
  request: 'Pedido',
  lead: 'Potenciais clientes',
  notification_alarm: 'Alertas',
  notification_directory: 'Contactos',
  agent_call2: 'Comentários',

  // Preferences
  push_notifications: 'Notificações push',
  push_notifications_description: 'Faça a gestão das suas preferências de notificações push',
  calendar_alarm_notifications: 'Receba notificações dos lembretes dos seus eventos',
  calendar_events_notification_warning:
    'Os lembretes do calendário não funcionam sem as notificações push. Vai perder avisos importantes dos seus eventos.',
  checking_notification_permissions: 'A verificar as permissões de notificações...',
  market_news_alerts: 'Notícias do mercado e alertas',
  market_news_notifications: 'Receba notificações de notícias do mercado, variações de valor e alertas de anúncios',
  contact_methods: 'Formas de contacto',
  contact_methods_description: 'Escolha como podemos entrar em contacto consigo',
  p_email3: 'Quero receber chamadas sobre campanhas do meu interesse.',
  call: 'Chamada',
  notification_warning_email: 'Para receber notificações por e-mail, tem de indicar o seu endereço de e-mail.',
  notification_warning_phone: 'Para receber SMS e chamadas, tem de indicar o seu número de telefone.',

  // Blog
  all_categories: 'Tudo',
  no_content_found: 'Conteúdo não encontrado. Tente novamente mais tarde.',
};
