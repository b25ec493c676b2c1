import type * as english from '../en/settings';

export const settings: typeof english.settings = {
  // Options
  translate_to_all: 'Tüm Diller',
  available: 'Müsait',
  not_available: 'Müsait Değil',
  feedback: 'Geri Bildirim',

  // Kinds of device that a sign-in can come from
  p_mobile: 'Mobil',
  desktop: 'Masaüstü',

  // Settings list
  account: 'Hesap',
  menuProfile_list2: 'Profil',
  activities: 'Son Hareketler',
  localization: 'Dil',
  currency: 'Para Birimi',
  theme: 'Tema',
  availability: 'Müsaitlik',
  storage_management: 'Depolama',
  ilvar_settings: 'Ilvar',
  theme_light: 'Açık',
  theme_dark: 'Koyu',
  theme_system: 'Sistem Varsayılanı',
  use_camera: 'Kamerayı Kullan',
  select_photo: 'Fotoğraflardan Seç',
  choose: 'Seç',
  p_avatar_error:
    'Profil resmi olarak yalnızca kişisel fotoğraflar kullanılabilir. Lütfen logo veya başka bir görsel yerine fotoğraf yükleyin.',
  p_avatar_success: 'Profil resmi güncellendi',
  p_register_time: 'Kayıt:',
  p_last_login: 'Son Giriş:',

  // Account
  p_label_name: 'Ad',
  p_label_username: 'Soyad',
  p_label_tellUs: 'Sizi en iyi hangisi tanımlıyor?',
  p_2fa: '2 Adımlı Doğrulamayı Kullan',
  what_is_2fa: 'E-postanızla giriş yaptığınızda, SMS veya e-posta ile gönderilen kodla güvenliğiniz sağlanır.',
  p_changePwd: 'Şifreyi Değiştir',
  p_createPwd: 'Şifre Oluştur',
  password_creation_link: 'Güvenliğiniz için size e-posta ve/veya SMS ile şifre oluşturma bağlantısı göndereceğiz.',
  password_reset_link: 'Güvenliğiniz için size e-posta ve/veya SMS ile şifre sıfırlama bağlantısı göndereceğiz.',
  password_creation_link_send: 'Bağlantıyı Gönder',
  password_creation_email_required: 'Şifreyle giriş yapabilmek için e-posta adresiniz tanımlı olmalıdır.',
  first_create_password: 'E-posta adresiyle giriş yapabilmek için önce şifre oluşturmalısınız.',
  change_pwd_h3: 'Şifreyi Değiştir',
  change_pwd_label: 'Mevcut Şifre',
  change_pwd_label2: 'Yeni Şifre',
  change_pwd_label3: 'Yeni Şifre Tekrarı',
  wrong_current_password: 'Mevcut şifrenizi hatalı veya eksik girdiniz',
  phone_number_without_email: 'E-posta adresi doğrulanmadan telefon numarası silinemez',
  email_without_phone_number: 'Telefon numarası doğrulanmadan e-posta adresi silinemez',
  deleteAccount: 'Hesabı Sil',
  irreversible_warning: 'Bu İşlem Geri Alınamaz',
  p_contiuneDelete: 'Silme işlemi sonucunda portföyler dahil tüm veriler silinecektir.',
  delete_account_text: 'hesabımı sil',
  delete_account_continue:
    'Devam etmek istiyorsanız lütfen aşağıdaki alana "{requiredText}" yazıp sil düğmesine dokunun.',
  delete_account_continue_error: 'Hesabınızı silmek için lütfen ilgili alana "{requiredText}" yazın.',
  delete_account_error: 'Hesap silinirken bir hata oluştu. Lütfen daha sonra tekrar deneyin.',
  user_cannot_delete_specific_error:
    'Bu hesap için silme talebini gerçekleştiremiyoruz. Hesabın silinmesi için lütfen telefonla, e-postayla veya destek sitemiz üzerinden müşteri etkileşim merkezimizle iletişime geçin.',

  // Activities and availability
  activity: 'hareket',
  activities_s: 'hareket',
  succesfull: 'Başarılı',
  unsuccessful: 'Başarısız',
  no_activities: 'Hareket Yok',
  abailability_note:
    'Tercihinizi müsait değil olarak değiştirirseniz 5 gün boyunca size satıcı talebi gönderilmez. İşlerinizin aksamaması için 5 gün sonra otomatik olarak yeniden müsait duruma geçersiniz.',

  // Map
  split_screen_settings: 'Bölünmüş Ekran',
  split_screen_auto: 'Otomatik (Büyük ekranlarda)',
  split_screen_auto_desc: 'Ekranı yalnızca büyük ekranlarda böl (tablet, monitör vb.)',
  split_screen_always_on: 'Her Zaman Açık',
  split_screen_always_on_desc: 'Tüm ekran boyutlarında ekranı böl',
  split_screen_always_off: 'Her Zaman Kapalı',
  split_screen_always_off_desc: 'Hiçbir ekran boyutunda ekranı bölme',
  split_screen_info:
    'Bölünmüş ekran, içeriği ve haritayı yan yana gösterir. Yatay kullanımda, desteklenen cihazlarda ekran ikisi arasında yatay olarak bölünür; dikey kullanımda içerik haritanın üstünde yer alır. Bölünmüş ekran Ana Sayfa, Değerleme, Ilvar, Yatırım, Analiz ve Danışmanlar sekmelerinde kullanılabilir.',
  cache_management: 'Önbellek Yönetimi',
  clear_map_cache: 'Harita Önbelleğini Temizle',
  cache_size: 'Önbellek boyutu',
  clear_map_calculate: 'Hesaplanıyor...',
  cache_management_desc:
    'Önbellekteki harita verileri, görüntülediğiniz bölgeleri hatırlayarak haritayı hızlandırır. Temizledikten sonra uygulamanın bazı bölgeleri yeniden yüklemesi gerekebilir ve haritada gezinmek bir süre yavaşlayabilir. Harita verileri güncel görünmediğinde veya yer açmanız gerektiğinde temizleyin.',
  confirm_clear_cache_title: 'Önbelleği Temizle',
  confirm_clear_cache_message:
    'Harita önbelleğini temizlemek istediğinizden emin misiniz? Önbellekteki tüm harita verileri silinecek.',
  clear: 'Temizle',

  // Storage
  storage_overview_desc: 'Cihazınızın depolama kullanımını izleyin ve alanı verimli yönetin.',
  device_storage: 'Cihaz Depolaması',
  used: 'Kullanılan',
  available_store: 'Boş',
  total: 'Toplam',
  storage_status: 'Durum',
  storage_critical: 'Kritik',
  storage_low: 'Düşük',
  storage_moderate: 'Orta',
  storage_good: 'İyi',
  storage_unavailable: 'Depolama bilgisi alınamıyor',
  storage_cleanup: 'Depolama Temizliği',
  cleanup_description: 'Geçici dosyaları silin',
  cleanup_now: 'Şimdi Temizle',
  cleaning_up: 'Temizleniyor...',
  cleanup_confirm_title: 'Depolamayı Temizle',
  cleanup_confirm_message: 'Yer açmak için geçici dosyalar ve önbellekteki raporlar silinecek. Devam edilsin mi?',
  cleanup: 'Temizle',
  cleanup_warning: 'Geçici dosyalar ve uygulama önbelleği silinir. Kişisel verileriniz ve ayarlarınız etkilenmez.',
  storage_cleanup_success: 'Geçici dosyalar temizlendi',
  storage_cleanup_failed: 'Geçici dosyalar temizlenemedi',
  storage_tips: 'Depolama İpuçları',
  tip_1: 'Yer açmak için uygulamanın depolama alanını düzenli olarak temizleyin',
  tip_2: 'Artık ihtiyaç duymadığınız eski raporları silin',
  tip_3: 'En iyi performans için en az 1,5 GB boş alan bırakın',

  // Feedback page
  loading_feedback_form: 'Geri bildirim formu yükleniyor...',
  unable_to_load_feedback: 'Geri bildirim formu yüklenemedi',
  try_again_or_contact_support: 'Lütfen daha sonra tekrar deneyin veya doğrudan destek ekibimizle iletişime geçin.',
};
