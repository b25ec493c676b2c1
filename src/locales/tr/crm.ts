/*
 * Supplies the Turkish wording for the contact management screens: a contact's detail, the contact
 * list with its filters, the requests for address book access, and the summary. It is one flat
 * object with no logic, so a screen gets its text by reading a key. The English object of the same
 * name sets the shape, and the import is type-only, so it vanishes on compilation and no English
 * text is loaded through it. A key has to be added, renamed or removed in both languages together,
 * or type checking fails on the missing or extra name.
 */
import type * as english from '../en/crm';

/**
 * The type checks key names and that values are strings, not what the strings say, so tokens such
 * as {length} and {names} must be kept by hand. Turkish nouns stay singular after a number, so
 * "{length} kişiyi" fits 2 or 20 alike. Some texts quote a button: no_shared_for_contact names
 * İlan Paylaş, the text of share_with_person, while Değerle and Alarm Kur match valuate and
 * alarm_new in the navigation texts, so reword each pair together. The single and bulk unfollow
 * warnings list the same losses and need the same edits. Fragments such as "kişi işlendi" start in
 * lower case because they continue a phrase.
 */
export const crm: typeof english.crm = {
  // Contact detail
  share_with_person: 'İlan Paylaş',
  redirecting_comparables: "Paylaşmak istediğiniz ilanı sola kaydırıp Paylaş'ı seçin.",
  assist_follow: 'Takip Et',
  assist_stopfollow: 'Takibi Bırak',
  assist_message: 'Mesaj',
  force_follow:
    'Bu kişiyi takip etmediğiniz için etkinlik oluşturma, ilan paylaşma, değerleme ve ilan bildirimleri gibi özelliklerden yararlanamazsınız. Kişiyi takip ederek bu özellikleri kullanabilirsiniz.',
  contact_type_warning: 'Bu kişiyi takip etmiyorsunuz',
  contact_type_warning_desc:
    'Kişi tipini belirlemek için önce bu kişiyi takip etmelisiniz. Takip etmek istiyor musunuz?',
  add_notes: 'Kişiyle ilgili notlar...',
  contact_unfollow_warning:
    'Bir kişiyi takipten çıkardığınızda notlar, paylaşılan portföyler, kişi tipi ve değerleme bağlantıları silinir. Etkinlikler cihazda kalır, ancak kişi kartı görüntülenemez. Bu işlem geri alınamaz. Devam etmek istediğinizden emin misiniz?',
  step4_saving: 'Kaydediliyor...',
  waiting: 'Bekleniyor...',
  no_shared_for_contact:
    'Bu kişiyle paylaşılmış ilan yok. Aşağıdaki İlan Paylaş düğmesiyle ilan paylaşmaya başlayabilirsiniz.',
  no_listing_found_for_contact: 'Bu kişinin yakın zamanda yayımladığı bir ilan yok.',
  no_portfolio_data:
    "Bu kişiyle ilişkili değerleme yok. Aşağıdaki Değerle düğmesiyle başlatacağınız değerlemeler bu kişiye atanır. Değerleme sonuç ekranındaki 'Seçenekler' menüsünden değerlemeleri dilediğiniz kişiyle ilişkilendirebilirsiniz.",
  no_alarm_contact:
    'Bu kişi için kurulmuş alarm yok. Aşağıdaki Alarm Kur düğmesiyle alarm kurup ihtiyacına uygun ilanları takip edebilirsiniz.',

  // The CRM's tabs, and the contact list
  agenda: 'Takvim',
  summary: 'Özet',
  following_type: 'Takip Durumu',
  property_status: 'Değerleme Durumu',
  has_property: 'Değerlemesi Var',
  no_property: 'Değerlemesi Yok',
  has_alarm: 'Alarmı Var',
  no_alarm: 'Alarmı Yok',
  select_all: 'Tümünü Seç',
  remove_filter: 'Filtreyi Kaldır',
  synching: 'Eşitleniyor...',
  synching_description: 'Eşitlemenin yarıda kalmaması için lütfen tamamlanana kadar bu ekranda kalın',
  contacts_processed: 'kişi işlendi',
  no_result_found: 'Sonuç bulamadık. İlgili kayıtları kaldırmış olabilirsiniz.',
  frequently_visited: 'Favoriler',
  ungrouped: 'Gruplanmamış',
  contact_bulk_unfollow_warning:
    '{length} kişiyi ({names}) takipten çıkardığınızda notlar, paylaşılan portföyler, kişi tipleri ve değerleme bağlantıları silinir. Etkinlikler cihazda kalır, ancak kişi kartları görüntülenemez. Bu işlem geri alınamaz. Devam etmek istediğinizden emin misiniz?',
  others: 'kişi daha',
  grant_access2:
    'Müşterilerinizi yönetmek, rehberinizi eşitlemek ve iş ilişkilerinizi verimli biçimde düzenlemek için rehber erişimine izin verin. Bu aşamada bilgiler sunucularımıza gönderilmez. Takip özelliğini açarsanız saklama izninizi de isteyeceğiz.',
  contacts_permission_requesting_message: 'Tavorin CRM özellikleri için rehber erişimi istenirken lütfen bekleyin.',
  contacts_permission_denied_message:
    'Tavorin CRM özelliklerini kullanmak için rehber erişimi gereklidir. Lütfen cihaz ayarlarınızdan izin verin. Bu aşamada kişileriniz cihazınızda kalır.',

  // Summary
  valuation: 'Gayrimenkuller',
  total_events: 'Toplam Etkinlik',
  upcoming_events: 'Yaklaşan Etkinlikler',
  past_events: 'Geçmiş Etkinlikler',
  has_event: 'Etkinliği Var',
  followed_contacts: 'Takip Edilen Kişiler',
  alarm_set: 'Kurulu Alarm',
  with_contact: 'Kişi Atanmış',
};
