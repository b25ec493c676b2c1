import type * as english from '../en/notifications';

export const notifications: typeof english.notifications = {
  // List and tabs
  no_notification: 'Bildiriminiz yok',
  allow_notifications: 'Bildirim İzni',
  allow_notifications_description: 'Önemli bildirimleri almak için telefonunuzun ayarlarından izin verin.',
  request: 'Talep',
  lead: 'Müşteri Adayı',
  notification_alarm: 'Alarm',
  notification_directory: 'Rehber',
  agent_call2: 'Yorum',

  // Preferences
  push_notifications: 'Anlık Bildirimler',
  push_notifications_description: 'Anlık bildirim tercihlerinizi yönetin',
  calendar_alarm_notifications: 'Takvim etkinliklerinin hatırlatıcıları için bildirim alın',
  calendar_events_notification_warning:
    'Anlık bildirimler kapalıyken takvim hatırlatıcıları çalışmaz. Planladığınız etkinliklerin önemli hatırlatmalarını kaçırırsınız.',
  checking_notification_permissions: 'Bildirim izinleri kontrol ediliyor...',
  market_news_alerts: 'Piyasa Haberleri ve Alarmlar',
  market_news_notifications: 'Piyasa haberleri, değer değişimleri ve ilan alarmları için bildirim alın',
  contact_methods: 'İletişim Yöntemleri',
  contact_methods_description: 'Size nasıl ulaşabileceğimizi seçin',
  p_email3: 'İlgimi çekebilecek kampanyalar hakkında aranmak istiyorum.',
  call: 'Arama',
  notification_warning_email: 'E-posta bildirimi alabilmek için e-posta adresiniz tanımlı olmalıdır.',
  notification_warning_phone: 'SMS ve arama bildirimi alabilmek için telefon numaranız tanımlı olmalıdır.',

  // Blog
  all_categories: 'Tümü',
  no_content_found: 'İçerik bulunamadı. Lütfen daha sonra tekrar deneyin.',
};
