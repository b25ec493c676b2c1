/*
 * Names in Turkish the places and actions a user can move to: drawer entries, bottom tabs,
 * floating button actions and the tabs of detail screens. The strings are short labels read by
 * key, and the English object's type keeps the two languages' keys identical.
 */
import type * as english from '../en/navigation';

/**
 * Several keys don't reveal their text: layout_menu51 is "Emsal", n_account is "Ayarlar" and
 * valuation_error_index is "Piyasa Analizi", so search by value before adding a label. Rewording
 * valuate or alarm_new also affects longer messages in the contact and home texts that quote those
 * buttons. The limit of 5 in learn_value2 is written into the sentence, not inserted, so it has to
 * be edited by hand if the allowance changes.
 */
export const navigation: typeof english.navigation = {
  // Drawer
  notifications: 'Bildirimler',
  a_giris2: 'Giriş Yap',
  n_register: 'Kayıt Ol',
  n_blog: 'Blog',
  n_account: 'Ayarlar',
  valuation_point_p: 'Nasıl Hesaplıyoruz?',
  what_is_ilvar: 'Ilvar Nedir?',
  learn_value: 'Gayrimenkulünüzün değerini takip edin, satış ve yatırım zamanını kaçırmayın.',
  learn_value2: '5 adede kadar konut, arsa ve arazinin değerini ücretsiz öğrenin.',
  chat_history: 'Ilvar Geçmişi',
  announcements: 'Duyurular',
  valuation_and_report: 'Değerleme ve Rapor',
  requests: 'Talepler',
  favorites: 'Favoriler',

  // Bottom tabs, forced update, no connection, and the shortcuts on the app's icon
  n_homepage: 'Ana Sayfa',
  n_myWorkPlace: 'Değerleme',
  layout_menuanalysis: 'Analiz',
  valuation_tab_agents: 'Danışmanlar',
  n_investment: 'Yatırım',
  opport_add_new_data: 'Güncelle',
  not_using_latest: "Tavorin'in yeni bir sürümü yayımlandı. En iyi deneyim için son sürümü kullanmanızı öneririz.",
  no_internet: 'İnternet bağlantısı yok :(',
  n_mobile_valuation: 'Yeni Değerleme',
  Ara: 'Ara',
  share_profile: 'Profili Paylaş',

  // Labels on several screens
  layout_menu_locations: 'Harita',
  layout_menu_alarm: 'Alarm',
  layout_menu51: 'Emsal',
  tavorin_comparable: 'Tavorin Emsali',
  directory: 'Rehber',

  // Actions of a screen's floating button
  alarm_new: 'Alarm Kur',
  layout_menu41: 'Danışman Bul',
  valuate: 'Değerle',
  chat_with_ilvar: "Ilvar'a Sor",
  add_event: 'Etkinlik Ekle',
  add_contact: 'Kişi Ekle',
  find_comparable: 'Emsal Ara',
  make_investment: 'Yatırım Yap',

  // Tabs and menus of agent and valuation details
  agent_about: 'Hakkında',
  agent_comments: 'Yorumlar',
  agent_certs: 'Sertifikalar',
  work_area: 'Aktif Bölge',
  agent_send_comment: 'Danışmanı Puanla',
  layout_revaluate: 'Rapor Al',
  contact_agent: 'Danışmanlık Talebi',
  valuation_error_index: 'Piyasa Analizi',
  valuation_tab_notes: 'Notlar',
  agent_s: 'Danışman',
};
