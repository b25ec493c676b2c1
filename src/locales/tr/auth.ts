import type * as english from '../en/auth';

export const auth: typeof english.auth = {
  // Password rules, user types, account fields and consents
  rg_password_note: 'Şifre en az 8 karakter olmalı',
  must_have_capital: 'En az 1 büyük harf içermeli',
  must_have_lower: 'En az 1 küçük harf içermeli',
  must_have_numeric: 'En az 1 rakam içermeli',
  must_have_special: '$_%!?&{};:+-*[]/#=@<>.,()é~^ karakterlerinden birini içermeli',
  rg_password_match: 'Şifreler eşleşmeli',
  rg_radio_individual: 'Bireysel, Gayrimenkul Yatırımcısı',
  rg_radio_consultant: 'Gayrimenkul Profesyoneli, Danışman',
  rg_radio_industry: 'Özel Sektör Çalışanı',
  rg_radio_official: 'Kamu Çalışanı',
  rg_radio_1: 'Gayrimenkul Satmak',
  rg_radio_2: 'Gayrimenkul Almak',
  rg_radio_3: 'Gayrimenkulümü Kiraya Vermek',
  rg_radio_4: 'Gayrimenkul Kiralamak',
  rg_radio_7: 'Değerini/Kirasını Öğrenmek',
  p_indiviadual_invetors: 'Bireysel, Gayrimenkul Yatırımcısı',
  p_broker_consultant: 'Gayrimenkul Profesyoneli, Danışman',
  rg_name: 'Ad',
  rg_surname: 'Soyad',
  rg_telephone: 'Telefon',
  p_telephone: 'Telefon',
  forgot_pwd_placeholder: 'E-posta',
  email_forgot_pwd: 'Şifre sıfırlama bağlantısını e-posta adresinize gönderdik. Gelen kutunuzu kontrol edebilirsiniz.',
  a_send_btn: 'Doğrula',
  a_pwd: 'Şifrenizi mi unuttunuz?',
  n_signout: 'Çıkış Yap',
  p_email:
    'Gayrimenkul haberleri, değerlediğim gayrimenkullerin değer değişimleri, alarm bildirimleri ve kampanyalar hakkında e-posta almak istiyorum.',
  p_email2: 'İlgimi çekebilecek gayrimenkul etkinlikleri ve kampanyalar hakkında SMS almak istiyorum.',
  ask_email_any:
    'Gayrimenkul haberleri e-posta kutunuza gelsin istemez misiniz? Zorunlu olmasa da e-posta adresinizi tanımlamanızı öneririz.',
  rg_usage_managment: 'Kullanım Koşulları',
  rg_personal_data: 'Gizlilik Politikası',
  rg_personal_data2: 'Üye ve Ziyaretçi Aydınlatma Metni',
  consultant_yourAbout: 'Hakkımda',
  p_useragent: 'Cihaz',
  agent_phone: 'Telefon',
  notification: 'Bildirim',

  // Introduction to linking accounts
  link_email_desc:
    'Öyleyse hesap bilgilerinizi bağlayarak devam edebilirsiniz. Bağlamak istediğiniz e-posta adresini girebilir veya bu adımı atlayabilirsiniz.',
  link_email_desc_registered:
    'Telefon numaranızla ilişkili hesaplar bulduk. Bağlamak istediğiniz e-posta adresini aşağıdaki alana girerek devam edebilirsiniz.',
  link_account: 'Hesapları Bağla',

  // Sign-in
  or: 'veya',
  a_sign: 'Ücretsiz Kayıt Ol',
  new_pwd_placeholer: 'Şifre',
  wrong_password_or_user: 'Şifre veya e-posta adresi hatalı',
  too_many_requests: 'Çok fazla istek gönderildi. Lütfen daha sonra tekrar deneyin.',
  rg_enter: 'ile Devam Et',
  rg_enter_phone: 'Telefon ile Devam Et',
  rg_enter_email: 'E-posta ile Devam Et',
  a_user_error:
    'Tavorin için Apple ile giriş, cihaz ayarlarında kapatılmış. Lütfen önce yeniden açın veya başka bir giriş yöntemi deneyin.',

  // The legal notice in pieces, with links to the three legal texts between them
  clarification_text_1: 'Kişisel verileriniz,',
  clarification_text_2:
    ' kapsamında işlenmektedir. “Telefon Numarası”, “E-posta Adresi”, “Google Hesabı” veya “Apple Hesabı” ile kayıt olarak',
  clarification_text_4: 'hükümlerini okuduğunuzu, anladığınızı ve açıkça kabul ettiğinizi onaylamış olursunuz',

  // Registration, password reset and activation
  new_pwd_new_placeholder: 'Şifre Tekrarı',
  rg_tellUs: 'Sizi en iyi hangisi tanımlıyor?',
  rg_reason: 'Gayrimenkulle ilgili ne yapmak istiyorsunuz?',
  rg_understood: 'içeriğini okudum, anladım ve koşulları açıkça kabul ediyorum.',
  accept_agent_call:
    "Tavorin'in veya Tavorin'e kayıtlı gayrimenkul danışmanlarının gayrimenkulüm için benimle iletişime geçmesine izin veriyorum.",
  rg_personal: 'Kayıt Ol',
  another_account_connected: 'Cihazınıza bağlı başka bir hesap bulundu. İsteğinizi gerçekleştiremiyoruz.',
  reset_pwd_h2: 'Hesap Erişimi',
  forgot_pwd_p: 'Hesabınızın e-posta adresini girin, size şifrenizi sıfırlamanız için bir bağlantı gönderelim.',
  forgot_pwd_btn: 'Gönder',
  wrong_email_address: 'Bu e-posta adresine ait bir hesap yok',
  new_account_h1: 'Hesabınızı etkinleştirin',
  new_account_p:
    'Hesabınızı kullanmaya başlamak için e-posta adresinize gönderdiğimiz aktivasyon bağlantısını açın. Ulaşmadıysa aşağıdan yeniden gönderebilirsiniz.',
  email_confirm_success: 'Aktivasyon bağlantısını gönderdik. Gelen kutunuzu kontrol edebilirsiniz.',

  // One-time codes
  a_code_title: 'E-postanızı doğrulayın',
  a_code_title_2: 'Telefonunuzu doğrulayın',
  a_code_description_mail: 'E-posta adresinize bir kod gönderdik. Lütfen aşağıdaki alana girin.',
  a_code_description_phone: 'Telefon numaranıza bir kod gönderdik. Lütfen aşağıdaki alana girin.',
  a_code_mail: 'E-posta ile doğrula',
  a_code_phone: 'Cep telefonu ile doğrula',
  a_code_btn: 'Kod Gönder',
  didnt_receive_code: 'Kod ulaşmadı mı?',
  resend_code: 'Tekrar Gönder',
  wrong_verification: 'Doğrulama kodu hatalı. Lütfen mesajınızı kontrol edip tekrar deneyin.',

  // Linking accounts
  link_email: 'Mevcut Tavorin hesaplarınız var',
  link_email_unregistered: 'Daha önce kayıt oldunuz mu, ya da e-postanızı da kullanmak ister misiniz?',
  link_email_select: 'Telefon numaranız tercih ettiğiniz e-postaya bağlanacak ve diğer hesaplardan kaldırılacak.',
  skip_this_step: 'Bu Adımı Atla',
  migrating_warning:
    'Bu adımı atlarsanız eski hesabınız eşitlenmez ve ayrı bir hesap olarak kalır. Başka bir hesabınız yoksa bu mesajı dikkate almayın. Devam edilsin mi?',
  valuation_modal3_text2: 'Devam Et',
  validation_error: 'Lütfen girdiğiniz bilgileri kontrol edip tekrar deneyin.',

  // Phone and e-mail fields
  valid_phone: 'Telefon numarası kullanımda',
  validate_phone: 'Geçersiz telefon numarası',
  valid_email: 'Geçersiz e-posta',
  valid_email21: 'E-posta kullanımda',
  verify_phone_short: 'Doğrula',

  // Completing the account
  welcome: 'Hoş Geldiniz',
  rg_before_starting: "Tavorin'e başlamadan önce",
  rg_before_starting2: 'Hesabınızı tamamlamak için bize biraz kendinizden bahsedin.',
  new_pwd_btn: 'Tamamla',
  unsuccessfull_register: 'Çıkış yapmak istediğinizden emin misiniz?',

  // When nobody is signed in
  sign_in_first: 'Devam etmek için giriş yapın.',
  sign_in_ended: 'Oturumunuzun süresi doldu. Lütfen yeniden giriş yapın.',
};
