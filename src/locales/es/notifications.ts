import type * as english from '../en/notifications';

export const notifications: typeof english.notifications = {
  // List and tabs
  no_notification: 'You have no notifications',
  allow_notifications: 'allow_notifications',
  allow_notifications_description:
    'In order to receive important notifications, you must allow notifications from your phone settings.',
  request: 'Request',
  lead: 'Lead',
  notification_alarm: 'Alerta',
  notification_directory: 'Contactos',
  agent_call2: 'Comment',

  // Preferences
  push_notifications: 'push_notifications',
  push_notifications_description: 'push_notifications_description',
  calendar_alarm_notifications: 'Get notifications for calendar event alarms and reminders',
  calendar_events_notification_warning:
    'Calendar event alarms will not work without push notifications enabled. You will miss important reminders for your scheduled events.',
  checking_notification_permissions: 'checking_notification_permissions',
  market_news_alerts: 'market_news_alerts',
  market_news_notifications: 'market_news_notifications',
  contact_methods: 'contact_methods',
  contact_methods_description: 'contact_methods_description',
  p_email3: 'I would like to receive calls about campaigns that may interest me.',
  call: 'call',
  notification_warning_email: 'In order to receive email notifications, your email address must be defined.',
  notification_warning_phone: 'In order to receive SMS and call notifications, your telephone number must be defined.',

  // Blog
  all_categories: 'Todos',
  no_content_found: 'Content not found. Please try again later.',
};
