/*
 * Provides the Spanish texts for the notification list, the notification preferences and the
 * blog's category and empty states. The preference texts also spell out what each channel depends
 * on, so that a user learns why a choice has no effect yet.
 */
import type * as english from '../en/notifications';

/**
 * Calendar reminders depend on push notifications, email needs an address, and SMS and calls need
 * a phone number; each dependency has its own warning. `p_email3` is consent to phone calls about
 * campaigns despite its key, so take care not to reword it as an email option.
 */
export const notifications: typeof english.notifications = {
  // List and tabs
  no_notification: 'No tienes notificaciones',
  allow_notifications: 'Permiso de notificaciones',
  allow_notifications_description: 'Activa las notificaciones en los ajustes del teléfono.',
  request: 'Solicitud',
  lead: 'Clientes potenciales',
  notification_alarm: 'Alertas',
  notification_directory: 'Contactos',
  agent_call2: 'Comentarios',

  // Preferences
  push_notifications: 'Notificaciones push',
  push_notifications_description: 'Gestiona tus preferencias de notificaciones push',
  calendar_alarm_notifications: 'Recibe notificaciones de los recordatorios de tus eventos',
  calendar_events_notification_warning:
    'Los recordatorios del calendario no funcionan sin las notificaciones push. Te perderás avisos importantes de tus eventos.',
  checking_notification_permissions: 'Comprobando los permisos de notificaciones...',
  market_news_alerts: 'Noticias del mercado y alertas',
  market_news_notifications: 'Recibe notificaciones de noticias del mercado, cambios de valor y alertas de anuncios',
  contact_methods: 'Formas de contacto',
  contact_methods_description: 'Elige cómo podemos contactar contigo',
  p_email3: 'Quiero recibir llamadas sobre campañas que puedan interesarme.',
  call: 'Llamada',
  notification_warning_email: 'Para recibir notificaciones por correo, debes indicar tu correo electrónico.',
  notification_warning_phone: 'Para recibir SMS y llamadas, debes indicar tu número de teléfono.',

  // Blog
  all_categories: 'Todos',
  no_content_found: 'No se ha encontrado contenido. Inténtalo de nuevo más tarde.',
};
