import type * as english from '../en/alerts';

export const alerts: typeof english.alerts = {
  // Wizard steps
  alarm_choose_region: 'Bölge',
  earthquake_zone: '{zone}. Bölge',
  alarm_status: 'Alarm Durumu',
  alarm_realestate: 'Gayrimenkul',
  alarm_bruarea: 'Brüt Alan',

  // Wizard messages and options
  edit_alarm: 'Alarmı Düzenle',
  not_selected: 'Alarm kurmak için bir konum veya mahalle seçmelisiniz.',
  finish_drawing:
    'Önce alan çizimini tamamlayın. Haritaya dokunarak alan çizebilirsiniz. Bitirdiğinizde "onay düğmesine" dokunmanız yeterli.',
  already_available_alarm: 'Aynı adda başka bir alarmınız var. Lütfen yeni alarmınız için farklı bir ad kullanın.',
  alarm_complete: 'Tamamla',
  alarm_parameters: 'Aralıklar',
  value_filter_model_1: 'Satılık',
  value_filter_model_2: 'Kiralık',
  list_owner: 'Sahibinden',
  list_agent: 'Emlak Ofisinden',
  alarm_live: 'Yeni Yayına Girenler',
  alarm_outaction: 'Yayından Kalkanlar',
  propertyManzaraNature: 'Doğa',
  propertyManzaraLake: 'Göl',
  propertyManzaraSea: 'Deniz',

  // Wizard fields
  value_filter_property: 'Gayrimenkul',
  alarm_owner: 'Kimden',
  alarm_category: 'Kategori',
  alarm_section: 'Oda Sayısı',
  alarm_age: 'Yaş',
  alarm_pricing: 'Fiyat Aralığı',
  alarm_duration: 'İlan Süresi',
  alarm_duration2: 'Günden Uzun',
  alarm_name: 'Alarm Adı',
  alarm_name_place: 'Örn: Kiralık ofis alarmı',
  alarm_wrning:
    'Kurulumdan hemen sonra gösterilen sonuçlar güncel olmayabilir. Alarm çalıştıkça bu sonuçlar güncellenir.',

  // List
  alarm_region_notfound: 'Bu bölge için kurulmuş bir alarmınız yok.',
  alarm_disable: 'Alarmı kapatmak istediğinizden emin misiniz? Kapattıktan sonra bir süre yeniden açamazsınız.',
  alarm_disable_action: 'Kapat',
  alarm_enable_action: 'Aç',
  enabled: 'Açık',
  disabled: 'Kapalı',
  please_wait_before_change: 'Durumu değiştirmeden önce lütfen biraz bekleyin.',
};
