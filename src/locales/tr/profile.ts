import type * as english from '../en/profile';

export const profile: typeof english.profile = {
  // Invitation to rate the profile
  share_profile_rating_message:
    'Merhaba! Tavorin profilimi inceleyip hizmetlerimle ilgili deneyiminizi paylaşırsanız çok sevinirim. Geri bildiriminiz benim için çok değerli.',
  share_profile_rating_title: 'Gayrimenkul Danışmanı Profili - Puanlama Daveti',

  // Visibility
  agent_visibility: 'Profil Görünürlüğü',
  agent_list: 'Profilimi yayımla ve En İyi Danışmanlar arasında listele',
  agent_list_phone: 'Telefon Numarası',
  agent_list_2: 'Telefonumu profilimde göster',
  agent_list_periods: 'Pazarlama Süresi ve Satış Fiyatı',
  agent_list_4: 'Ortalama pazarlama süremi ve ortalama satış fiyatımı profilimde göster',
  agent_list_transactions: 'İşlem Sayıları',
  agent_list_5: 'Son 3 aydaki gayrimenkul işlem sayılarımı profilimde göster',
  agent_list_3: 'Profilimde yorumlara izin ver ve yorumları göster',
  p_update_sharePhone_error: 'Önce hesap ayarlarınızda telefon numaranızı tanımlamalısınız',
  spoken_language: 'Hizmet Verilen Diller',
  agency_details: 'Emlak Ofisi Bilgileri',
  not_set: 'Belirtilmedi',

  // About me
  about_me_intro: 'Kendinizi tanıtın! Profil sloganınızı ve açıklamanızı farklı diller için aşağıdan düzenleyin.',
  about_me_tabs_info: 'Düzenlemek istediğiniz dili seçin.',
  consultant_yourMotto: 'Slogan',
  about_me_slogan_info: 'Profilinizde görünecek kısa ve akılda kalıcı bir slogan girin (en fazla 100 karakter).',
  consultant_yourMotto_placeholder: 'Gayrimenkulde En Doğru Değer',
  opportDetail_explanation_h3: 'Açıklama',
  about_me_editor_info:
    'Kendinizi ayrıntılı olarak anlatın (en fazla 1500 karakter). Biçimlendirme için araç çubuğunu kullanın.',
  translate_section_title: 'İçeriği Çevir',
  about_me_translate_info: 'Sloganınızın ve açıklamanızın otomatik olarak çevrileceği dili seçin.',
  translate: 'Çevir',
  translate_replaces: 'Hedef dilde mevcut metinleriniz çeviriyle değiştirilecek. Devam etmek istiyor musunuz?',

  // Agency
  agency_details_intro: 'Herkese açık profilinizde görünen ofis adınızı ve logonuzu yönetin.',
  consultant_name: 'Emlak Ofisi Adı',
  agency_details_name_info: 'Bu ad, emlak ofisinizi temsil eder (en fazla 50 karakter).',
  consultant_name_placeholder: 'Örnek Gayrimenkul',
  consultant_logo: 'Emlak Ofisi Logosu',
  agency_details_logo_info: 'Emlak ofisinizin logosunu yükleyin. Kare bir görsel (ör. 500x500 piksel) önerilir',
  click_to_upload_logo: 'Logo yüklemek için dokunun',
  p_logo_error:
    'Ofis logosu olarak yalnızca logolar kullanılabilir. Lütfen fotoğraf veya başka bir görsel yerine logo yükleyin.',
  max_file_size_10mb: "Logo dosyası 10 MB'tan büyük olmamalıdır.",

  // Certificates and languages
  certificates_intro: 'Aldığınız sertifika ve yeterlilik belgelerini ekleyerek uzmanlığınızı gösterin.',
  add_new_certificate: 'Yeni Sertifika Ekle',
  certificates_add_info: 'Profilinizde görünmesi için sertifikanızın bilgilerini girin ve dosyasını yükleyin.',
  cert_add: 'Sertifika Ekle',
  your_certificates: 'Sertifikalarınız',
  no_certs_added: 'Henüz sertifika eklenmedi',
  no_certs_added_info: "Başlamak için yukarıdaki 'Sertifika Ekle' düğmesine dokunun.",
  agent_certs_file: 'Sertifika Dosyası',
  cert_title: 'Sertifika Adı',
  cert_desc: 'Açıklama',
  cert_educator: 'Veren Kurum',
  cert_date: 'Tarih',
  cert_start_date: 'Eğitim Başlangıcı',
  cert_end_date: 'Eğitim Bitişi',
  cert_city: 'Yer',
  duration_hour: 'Süre (Saat)',
  spoken_languages_intro:
    'Konuştuğunuz dilleri seçin. Başkalarının sizinle rahatça iletişim kurup kuramayacağını görebilmesi için bu diller profilinizde gösterilir.',
};
