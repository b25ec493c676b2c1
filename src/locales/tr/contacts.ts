import type * as english from '../en/contacts';

export const contacts: typeof english.contacts = {
  // Pickers
  select_contacts: 'Kişileri Seç',
  select_contact: 'Kişi Seç',
  select_crm_contacts: 'İlgili Kişiler',
  select_crm_contact_disclaim:
    "Tavorin CRM'deki mevcut kişilerinizi seçebilir, bu kayda daha sonra ilgili kişinin kartından ulaşabilirsiniz.",
  event_contact: 'İlgili Kişi',
  contact_information: 'İletişim Bilgileri',

  // Saving and following
  contacts_permission: 'Rehber İzni',
  directory_permission: 'İşlem yapabilmek için rehber erişimi gereklidir.',
  contacts_permission_required: 'Rehber izni gereklidir',
  not_contact: 'Uygulama ayarları açılamadı. Lütfen Ayarlar > Gizlilik ve Güvenlik > Kişiler bölümüne gidin.',
  consent_required: 'Kişileri kaydetmek için onayınız gereklidir',
  error_saving_contact: 'Kişi kaydedilirken hata oluştu',
  contact_already_exists: 'Kişi Zaten Kayıtlı',
  contact_phone_matches: 'Benzer telefon numarasına sahip bir kişi zaten var',
  contact_follow_existing: 'Mevcut Kişiyi Kullan',
  contact_create_anyway: 'Yine de Oluştur',
  contact_followed_successfully: '{name} takibe alındı',
  contact_updated_successfully: 'Kişi güncellendi',
  contact_deleted_successfully: 'Kişi silindi',
  contact_unfollowed_successfully: '{name} takipten çıkarıldı',
  error_updating_contact: 'Kişi güncellenirken hata oluştu',
  error_following_contact: 'Kişi takibe alınamadı',
  error_deleting_contact: 'Kişi silinirken hata oluştu',

  // Contact form
  edit_contact: 'Kişiyi Düzenle',
  personal_information: 'Kişisel Bilgiler',
  contact_categories: 'Kişi Kategorileri',
  contact_type: 'Kişi Tipi',
  enter_name: 'Adı girin',
  enter_surname: 'Soyadı girin',
  enter_phone: 'Telefon numarası',
  enter_second_phone: 'İkinci numara',
  enter_email: 'E-posta adresini girin',
  contact_edit_phone_info: 'Değişiklikler telefon rehberinizdeki kişiye de uygulanır',
  contact_add_phone_info: 'Bu kişi telefon rehberinize eklenecek ve takibe alınacak',
  contact_name_required: 'Kişi adı zorunludur',
  contact_phone_required: 'Telefon numarası zorunludur',
  contact_phone_invalid: 'Lütfen geçerli bir telefon numarası girin',
  contact_phone2_invalid: 'Lütfen geçerli bir ikinci telefon numarası girin',
  confirm_delete: 'Silmeyi Onayla',
  contact_delete_warning: 'Bu kişiyi telefon rehberinden silmek istediğinizden emin misiniz? Bu işlem geri alınamaz.',

  // Selecting and sharing
  contacts_selected: 'kişi seçildi',
  contact_found: 'kişi bulundu',
  contacts_found: 'kişi bulundu',
  tap_to_view_profile: 'Kişi kartını görmek için dokunun',
  no_contacts_found: 'Kişi bulunamadı',
  contact_permission_required: 'Rehber İzni Gerekli',
  contact_permission_share_message:
    'Gayrimenkulleri kişilerinizle paylaşmak için telefon rehberine erişim gereklidir. Devam etmek için lütfen erişime izin verin.',
  manage_contacts: 'Kişileri Yönet',
  prepare_share_list: 'Paylaşım Listesi Hazırla',
  select_person: 'Kişi Seç',
  agent_agentinfo_title: 'Başlık (ör. Sizin için bulduklarım)',
  agent_agentinfo_share2: 'İlanlardaki danışman bilgilerini paylaş',
  tap_to_share_individual:
    'Paylaşım sayfalarınız hazır. Seçtiğiniz kişilere özel bağlantıları aşağıdan paylaşabilir veya görüntüleyebilirsiniz.',
  listings_found_for_you:
    'Merhaba! Sizin için bulduğum birkaç ilanı paylaşıyorum. Sorularınız olursa bana ulaşabilirsiniz. Saygılarımla.',
  contact_added: 'eklendi',
  added_to_property: 'kişi eklendi',
  contacts_removed: 'kişi çıkarıldı',
  error_updating_contacts: 'Kişiler güncellenirken hata oluştu',
  error_loading_contacts: 'Kişiler yüklenirken hata oluştu',

  // Tabs, types and filters
  assist_contact: 'kişi',
  assist_shared: 'paylaş',
  assist_listing: 'ilan',
  crm_calendar: 'takvim',
  crm_valuations: 'değer',
  buyer_customer: 'Alıcı Müşteri',
  seller_customer: 'Satıcı Müşteri',
  related_customer: 'İlgilenen Müşteri',
  consultant: 'Danışman',
  business_partner: 'İş Ortağı',
  following_contacts: 'Takip Edilenler',
  following_contacts_not: 'Takip Edilmeyenler',
};
