import type * as english from '../en/calendar';

export const calendar: typeof english.calendar = {
  // The two halves of a meeting's title, around a name
  meeting_with: '',
  contact_meeting: ' ile görüşme',

  // Titles of the app's device calendars. These words also help to find a calendar's category from its title
  official_proceedings: 'Resmi Kurum İşlemleri',
  buyer_meetings: 'Alıcı Görüşmeleri',
  seller_meetings: 'Satıcı Görüşmeleri',
  portfolio_visits: 'Portföy Ziyaretleri',

  // Dates, places and reminders
  time: 'Saat',
  all_day: 'Tüm Gün',
  start_date: 'Başlangıç Tarihi',
  end_date: 'Bitiş Tarihi',
  timezone: 'Saat Dilimi',
  p_date: 'Tarih',
  location: 'Konum',
  calendar_event_alerts: 'Takvim ve Etkinlik Hatırlatıcıları',

  // Hints of the event form
  event_edit_info: 'Etkinliğinizin ayrıntılarını aşağıdan düzenleyebilirsiniz',
  event_creation_info: 'Etkinliğinizi oluşturmak için ayrıntıları doldurun',
  precise_time_selection: 'Hassas Zamanlama',

  // Names of the categories. These words also help to find a device calendar's category from its title
  portfolio_visit: 'Portföy Ziyareti',
  buyer_meeting: 'Alıcı Görüşmesi',
  seller_meeting: 'Satıcı Görüşmesi',
  official_proceeding: 'Resmi Kurum İşlemi',

  // Time zones
  tz_north_america: 'Kuzey Amerika',
  tz_europe: 'Avrupa',
  tz_asia: 'Asya',
  tz_australia_pacific: 'Avustralya ve Pasifik',
  tz_south_america: 'Güney Amerika',
  tz_africa: 'Afrika',
  'Europe/Istanbul': 'İstanbul',

  // Saving and deleting
  delete_event: 'Etkinliği Sil',
  delete_event_confirmation: 'Bu etkinliği silmek istediğinizden emin misiniz? Bu işlem geri alınamaz.',
  event_deletion_failed: 'Etkinlik silinemedi',
  event_creation_failed: 'Etkinlik oluşturulamadı',
  event_update_failed: 'Etkinlik güncellenemedi',
  event_updated_successfully: 'Etkinlik güncellendi',
  event_merged: 'Etkinlik güncellendi. Başka bir yerde de değiştirilmişti, lütfen kontrol edin.',
  contact_association_required: 'Etkinlik oluşturmak için bir kişi seçilmelidir',
  navigation_failed: 'Kişi bilgisi bulunamadı. Etkinlik oluşturulduktan sonra kişiyi takipten çıkarmış olabilirsiniz.',
  no_notes: 'Not yok',

  // Reminders and shared events
  event_starting_now: 'Etkinlik Şimdi Başlıyor',
  event_in_minutes: 'Etkinliğe {minutes} dakika kaldı',
  event_in_one_hour: 'Etkinliğe 1 saat kaldı',
  event_in_hours: 'Etkinliğe {hours} saat kaldı',
  event_in_days: 'Etkinliğe {days} gün kaldı',
  exact_alarms_needed:
    "Android bunları bir saate kadar geç gösterebilir. Zamanında almak için Tavorin'in alarm kurmasına izin verin.",
  close: 'Kapat',
  event_invitation: 'Etkinlik Daveti',
  event_details_shared: 'Etkinlik ayrıntıları yukarıda; takviminize ekleyebilirsiniz.',
  name: 'Ad',
  company: 'Emlak Ofisi',

  // Event form
  basic_information: 'Temel Bilgiler',
  date_and_time: 'Tarih ve Saat',
  additional_details: 'Ek Ayrıntılar',
  contact_information_event: 'Kişi/Müşteri Bilgileri',
  event_title: 'Başlık',
  event_title_placeholder: 'Etkinlik Başlığı',
  calendar_category: 'Kategori',
  select_calendar_category: 'Etkinlik Kategorisi',
  second_alert: 'Hatırlatıcı',
  select_second_alert: 'Hatırlatma Zamanını Seçin',
  at_time_of_event: 'Etkinlik anında',
  five_minutes_before: '5 dakika önce',
  ten_minutes_before: '10 dakika önce',
  fifteen_minutes_before: '15 dakika önce',
  thirty_minutes_before: '30 dakika önce',
  one_hour_before: '1 saat önce',
  two_hours_before: '2 saat önce',
  one_day_before: '1 gün önce',
  event_location: 'Etkinlik Yeri',
  event_notes: 'Etkinlik Notları',
  web_conf: 'Çevrimiçi Toplantı Bağlantısı',
  web_conf_link: 'Katılım Bağlantısı',
  regenerate: 'Oluştur',
  select_timezone: 'Saat dilimi seçin',
  new_meeting: 'Görüşme',
  meeting_contact: 'Müşteri',
  quick_templates: 'Hızlı Şablonlar',
  portfolio_short: 'Portföy',
  buyer_short: 'Alıcı',
  seller_short: 'Satıcı',
  official_short: 'Resmi',

  // Date and time pickers
  start_time: 'Başlangıç Saati',
  end_time: 'Bitiş Saati',
  starts: 'Başlangıç',
  ends: 'Bitiş',
  duration: 'Süre',
  select_date_time: 'Tarih ve Saat',
  select_date: 'Tarih Seç',
  day_short: ' gün',
  hour_short: ' sa',
  minute_short: ' dk',
  will_be_saved_as: 'Şu şekilde kaydedilecek',
  editing_in: 'Kullanılan saat dilimi',
  tomorrow: 'Yarın',
  yesterday: 'Dün',
  select_date_range: 'Tarih Aralığı Seç',
  select_start_date: 'Başlangıç tarihini seçin',
  select_end_date: 'Bitiş tarihini seçin',
  date_range_selected: 'Tarih aralığı seçildi - değiştirmek için dokunun',
  loading_timezones: 'Saat dilimleri yükleniyor...',

  // Agenda and timeline
  activate_calendar_permission:
    'Randevularınızı ve kişilerinizi verimli yönetmek için takvim ve rehber izinlerini açın',
  activate: 'Etkinleştir',
  no_events:
    'Bu tarihte etkinlik yok. Aşağıdaki Etkinlik Ekle düğmesiyle bu kişiyle ilgili bir etkinlik oluşturabilirsiniz.',
  no_events_date: 'Bu tarihte etkinlik yok.',
  continues: 'Devam Ediyor',
  new_event: 'Yeni Etkinlik',
  you_are_available: 'Müsaitsiniz',
  you_are_not_available: 'Müsait değilsiniz',

  // Permission card
  welcome_to_crm: "Tavorin CRM'e Hoş Geldiniz!",
  calendar_permission_required:
    'Randevularınızı yönetmek, görüşme planlamak ve kişilerinizi düzenlemek için takvim erişimine izin verin. Takvim etkinlikleri cihazınızda saklanır, sunucularımıza gönderilmez.',
  calendar_permission_requesting_message: 'Tavorin CRM özellikleri için takvim erişimi istenirken lütfen bekleyin.',
  syncing_calendar: 'Takvim Eşitleniyor...',
  calendar_sync_message: 'Takvim bağlantınız kuruluyor ve etkinlikler eşitleniyor. Bu işlem biraz sürebilir.',
  calendar_sync_failed: 'Takvim eşitlenemedi',
  calendar_permission_denied_message:
    "Takvim izni reddedildi. Takvim özelliklerini kullanmak için Ayarlar'dan izin verebilirsiniz.",
  calendar_permission_granted_message:
    'Harika! Artık randevularınızı ve kişilerinizi yönetebilir, görüşmelerinizi kolayca planlayabilirsiniz. Takviminiz düzenli kalmanız için hazır.',
  my_first_event: 'İlk Etkinliğim',
  welcome_event_notes: 'Tavorin CRM takviminize hoş geldiniz! Bu sizin ilk etkinliğiniz.',

  // Event viewer
  event_details: 'Etkinlik Ayrıntıları',
  quick_contact: 'Hızlı İletişim',
  contact_detail: 'Kişi Kartı',
  open_link: 'Toplantıya Katıl',
  go_to_location: 'Yol Tarifi Al',
  share_event: 'Etkinliği Paylaş',
  calendar_sharing_disclaimer:
    'Bu etkinliği müşterinizle paylaşın; kendi takvimine kolayca eklesin ve önemli görüşmeleri kaçırmasın.',
  real_estate_agent: 'Gayrimenkul Danışmanı',
  past_event: 'Geçmiş Etkinlik',
  ongoing_event: 'Devam Ediyor',
  upcoming_event: 'Yaklaşan',
  time_left: 'kaldı',
  time_ago: 'önce',
  before: 'önce',
  device_timezone: 'Cihazın saat dilimi',
  event_timezone: 'Etkinliğin saat dilimi',
};
