import type * as english from '../en/calendar';

export const calendar: typeof english.calendar = {
  // The two halves of a meeting's title, around a name
  meeting_with: 'Reunião com ',
  contact_meeting: '',

  // Titles of the app's device calendars. These words also help to find a calendar's category from its title
  official_proceedings: 'Procedimentos administrativos',
  buyer_meetings: 'Negociações com o comprador',
  seller_meetings: 'Negociações com o vendedor',
  portfolio_visits: 'Visitas a imóveis',

  // Dates, places and reminders
  time: 'Hora',
  all_day: 'Todo o dia',
  start_date: 'Data de início',
  end_date: 'Data de fim',
  timezone: 'Fuso horário',
  p_date: 'Data',
  location: 'Localização',
  calendar_event_alerts: 'Lembretes de calendário e eventos',

  // Hints of the event form
  event_edit_info: 'Pode editar abaixo os detalhes do evento',
  event_creation_info: 'Preencha os detalhes para criar o evento',
  precise_time_selection: 'Hora exata',

  // Names of the categories. These words also help to find a device calendar's category from its title
  portfolio_visit: 'Visita a imóvel',
  buyer_meeting: 'Negociação com o comprador',
  seller_meeting: 'Negociação com o vendedor',
  official_proceeding: 'Procedimento administrativo',

  // Time zones
  tz_north_america: 'América do Norte',
  tz_europe: 'Europa',
  tz_asia: 'Ásia',
  tz_australia_pacific: 'Austrália e Pacífico',
  tz_south_america: 'América do Sul',
  tz_africa: 'África',
  'Europe/Istanbul': 'Istanbul',

  // Saving and deleting
  delete_event: 'Eliminar evento',
  delete_event_confirmation: 'Tem a certeza de que pretende eliminar este evento? Esta ação não pode ser anulada.',
  event_deletion_failed: 'Não foi possível eliminar o evento',
  event_creation_failed: 'Não foi possível criar o evento',
  event_update_failed: 'Não foi possível atualizar o evento',
  event_updated_successfully: 'Evento atualizado',
  event_merged: 'Evento atualizado. Também tinha sido alterado noutro sítio, por isso verifique-o.',
  contact_association_required: 'Para criar um evento, tem de selecionar um contacto',
  navigation_failed:
    'Os dados do contacto não foram encontrados. É possível que tenha deixado de o seguir depois de criar o evento.',
  no_notes: 'Sem notas',

  // Reminders and shared events
  event_starting_now: 'O evento começa agora',
  event_in_minutes: 'Evento dentro de {minutes} minutos',
  event_in_one_hour: 'Evento dentro de 1 hora',
  event_in_hours: 'Evento dentro de {hours} hora(s)',
  event_in_days: 'Evento dentro de {days} dia(s)',
  exact_alarms_needed:
    'O Android pode mostrá-los com até uma hora de atraso. Para os receber a tempo, permita que a Tavorin defina alarmes.',
  close: 'Fechar',
  event_invitation: 'Convite para evento',
  event_details_shared: 'Os detalhes do evento estão acima; pode adicioná-lo ao seu calendário.',
  name: 'Nome',
  company: 'Agência',

  // Event form
  basic_information: 'Dados básicos',
  date_and_time: 'Data e hora',
  additional_details: 'Mais detalhes',
  contact_information_event: 'Dados do contacto/cliente',
  event_title: 'Título',
  event_title_placeholder: 'Título do evento',
  calendar_category: 'Categoria',
  select_calendar_category: 'Categoria do evento',
  second_alert: 'Lembrete',
  select_second_alert: 'Selecione quando avisar',
  at_time_of_event: 'À hora do evento',
  five_minutes_before: '5 minutos antes',
  ten_minutes_before: '10 minutos antes',
  fifteen_minutes_before: '15 minutos antes',
  thirty_minutes_before: '30 minutos antes',
  one_hour_before: '1 hora antes',
  two_hours_before: '2 horas antes',
  one_day_before: '1 dia antes',
  event_location: 'Local do evento',
  event_notes: 'Notas do evento',
  web_conf: 'Ligação da videochamada',
  web_conf_link: 'Ligação de acesso',
  regenerate: 'Gerar',
  select_timezone: 'Selecione o fuso horário',
  new_meeting: 'Reunião',
  meeting_contact: 'Cliente',
  quick_templates: 'Modelos rápidos',
  portfolio_short: 'Visita',
  buyer_short: 'Comprador',
  seller_short: 'Vendedor',
  official_short: 'Trâmites',

  // Date and time pickers
  start_time: 'Hora de início',
  end_time: 'Hora de fim',
  starts: 'Começa',
  ends: 'Termina',
  duration: 'Duração',
  select_date_time: 'Data e hora',
  select_date: 'Selecionar data',
  day_short: 'd',
  hour_short: 'h',
  minute_short: 'm',
  will_be_saved_as: 'Será guardado como',
  editing_in: 'A editar em',
  tomorrow: 'Amanhã',
  yesterday: 'Ontem',
  select_date_range: 'Selecionar intervalo de datas',
  select_start_date: 'Selecione a data de início',
  select_end_date: 'Selecione a data de fim',
  date_range_selected: 'Intervalo selecionado - toque para alterar',
  loading_timezones: 'A carregar fusos horários...',

  // Agenda and timeline
  activate_calendar_permission:
    'Ative as permissões de calendário e contactos para gerir melhor os seus compromissos e contactos',
  activate: 'Ativar',
  no_events: 'Não há eventos nesta data. Pode criar um com esta pessoa através do botão Adicionar evento, abaixo.',
  no_events_date: 'Não há eventos nesta data.',
  continues: 'Continua',
  new_event: 'Novo evento',
  you_are_available: 'Está disponível',
  you_are_not_available: 'Não está disponível',

  // Permission card
  welcome_to_crm: 'Boas-vindas ao CRM Tavorin!',
  calendar_permission_required:
    'Permita o acesso ao calendário para gerir compromissos, marcar reuniões e organizar os seus contactos. Os eventos ficam guardados no seu dispositivo e não são enviados para os nossos servidores.',
  calendar_permission_requesting_message:
    'Aguarde enquanto pedimos acesso ao calendário para as funcionalidades do CRM Tavorin.',
  syncing_calendar: 'A sincronizar o calendário...',
  calendar_sync_message:
    'Estamos a configurar o seu calendário e a sincronizar os eventos. Pode demorar alguns instantes.',
  calendar_sync_failed: 'Não foi possível sincronizar o calendário',
  calendar_permission_denied_message:
    'A permissão de calendário foi negada. Pode ativá-la nas Definições para utilizar as funcionalidades do calendário.',
  calendar_permission_granted_message:
    'Ótimo! Já pode gerir os seus compromissos e contactos e marcar reuniões com facilidade. O calendário está pronto para ajudar na sua organização.',
  my_first_event: 'O meu primeiro evento',
  welcome_event_notes: 'Boas-vindas ao seu calendário do CRM Tavorin! Este é o seu primeiro evento.',

  // Event viewer
  event_details: 'Detalhes do evento',
  quick_contact: 'Contacto rápido',
  contact_detail: 'Ficha do contacto',
  open_link: 'Entrar na videochamada',
  go_to_location: 'Obter direções',
  share_event: 'Partilhar evento',
  calendar_sharing_disclaimer:
    'Partilhe este evento com o seu cliente para que o adicione facilmente ao calendário e não perca nenhuma reunião importante.',
  real_estate_agent: 'Consultor imobiliário',
  past_event: 'Evento passado',
  ongoing_event: 'A decorrer',
  upcoming_event: 'Próximo',
  time_left: 'para terminar',
  time_ago: 'atrás',
  before: 'antes',
  device_timezone: 'Fuso horário do dispositivo',
  event_timezone: 'Fuso horário do evento',
};
