export const notifications = {
  // List and tabs
  no_notification: 'You have no notifications',
  allow_notifications: 'Notification Permission',
  allow_notifications_description:
    'In order to receive important notifications, you must allow notifications from your phone settings.',
  request: 'Request',
  lead: 'Lead',
  notification_alarm: 'Alarm',
  notification_directory: 'Contacts',
  agent_call2: 'Comment',

  // Preferences
  push_notifications: 'Push Notifications',
  push_notifications_description: 'Manage your push notification preferences',
  calendar_alarm_notifications: 'Get notifications for calendar event alarms and reminders',
  calendar_events_notification_warning:
    'Calendar event alarms will not work without push notifications enabled. You will miss important reminders for your scheduled events.',
  checking_notification_permissions: 'Checking notification permissions...',
  market_news_alerts: 'Market News & Alerts',
  market_news_notifications: 'Get notifications for market news, value changes and listing alarms',
  contact_methods: 'Contact Methods',
  contact_methods_description: 'Choose how we can reach you',
  p_email3: 'I would like to receive calls about campaigns that may interest me.',
  call: 'Call',
  notification_warning_email: 'In order to receive email notifications, your email address must be defined.',
  notification_warning_phone: 'In order to receive SMS and call notifications, your telephone number must be defined.',

  // Blog
  all_categories: 'All',
  no_content_found: 'Content not found. Please try again later.',
};
