import type * as english from '../en/auth';

export const auth: typeof english.auth = {
  // Password rules, user types, account fields and consents
  rg_password_note: 'Şifre en az 8 karakter olmalı',
  must_have_capital: 'En az 1 büyük harf içermeli',
  must_have_lower: 'En az 1 küçük harf içermeli',
  must_have_numeric: 'En az 1 rakam içermeli',
  must_have_special: '$_%!?&{};:+-*[]/#=@<>.,()é~^ karakterlerinden birini içermeli',
  rg_password_match: 'Şifreler eşleşmeli',
  rg_radio_individual: 'Bireysel Kullanıcı, Gayrimenkul Yatırımcısı',
  rg_radio_consultant: 'Gayrimenkul Profesyoneli, Danışman',
  rg_radio_industry: 'Özel Sektör Çalışanı',
  rg_radio_official: 'Kamu Çalışanı',
  rg_radio_1: 'Gayrimenkul Satmak',
  rg_radio_2: 'Gayrimenkul Almak',
  rg_radio_3: 'Gayrimenkulümü Kiraya Vermek',
  rg_radio_4: 'Gayrimenkul Kiralamak',
  rg_radio_7: 'Değerini/Kirasını Öğrenmek',
  p_indiviadual_invetors: 'Bireysel Kullanıcı, Gayrimenkul Yatırımcısı',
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
  or: 'or',
  a_sign: 'Register for Free',
  new_pwd_placeholer: 'new_pwd_placeholer',
  wrong_password_or_user: 'Incorrect password or email address',
  too_many_requests: 'Too many requests. Please try again later.',
  rg_enter: 'Continue with',
  rg_enter_phone: 'Continue with Phone',
  rg_enter_email: 'Continue with E-mail',
  a_user_error:
    'Apple Sign-in access for Tavorin is disabled in the device settings. Please re-enable it first or try a different method to sign in.',

  // One sentence, with links to the three legal texts between its pieces
  clarification_text_1: 'Your personal data is processed within the scope of the',
  clarification_text_2:
    '. If you register using “Phone Number”, “Email Address”, “Google Account” or “Apple Account”, you confirm that you have read, understood and expressly agree to the terms of the',
  clarification_text_4: ' ile görüşme',

  // Registration, password reset and activation
  new_pwd_new_placeholder: 'new_pwd_new_placeholder',
  rg_tellUs: 'Which describes you best?',
  rg_reason: 'What do you want to do with real estate?',
  rg_understood: 'I read the text, understood and accept the terms clearly.',
  accept_agent_call:
    'I allow Tavorin or real estate consultants registered with Tavorin to contact me for my real estate.',
  rg_personal: 'Kayıt Ol',
  another_account_connected: 'Another account was found connected to your device. We cannot process your request.',
  reset_pwd_h2: 'reset_pwd_h2',
  forgot_pwd_p: 'forgot_pwd_p',
  forgot_pwd_btn: 'forgot_pwd_btn',
  wrong_email_address: 'There is no account for this email address',
  new_account_h1: 'new_account_h1',
  new_account_p: 'new_account_p',
  email_confirm_success: 'We sent the activation link. You can check your email box.',

  // One-time codes
  a_code_title: 'Verify your e-mail',
  a_code_title_2: 'Verify your phone',
  a_code_description_mail: 'We have sent a code to your email address. Please enter it in the field below.',
  a_code_description_phone: 'We have sent a code to your phone number. Please enter it in the field below.',
  a_code_mail: 'Verify with e-mail',
  a_code_phone: 'Verify with mobile number',
  a_code_btn: 'Send Code',
  didnt_receive_code: "Didn't receive the code?",
  resend_code: 'Resend',
  wrong_verification: 'Incorrect verification code. Please check your message and try again.',

  // Linking accounts
  link_email: 'You have existing Tavorin accounts',
  link_email_unregistered: 'Have you registered before or would you like to use your email as well?',
  link_email_select: 'Your phone number will be linked to your preferred email and removed from other accounts.',
  skip_this_step: 'skip_this_step',
  migrating_warning:
    'If you skip this step, your old account will not be synced and will remain a separate account. If you do not have another account, please ignore this message. Continue?',
  valuation_modal3_text2: 'Continue',
  validation_error: 'Please check the information you entered and try again.',

  // Phone and e-mail fields
  valid_phone: 'Phone number in use',
  validate_phone: 'Invalid phone number',
  valid_email: 'Invalid e-mail',
  valid_email21: 'E-mail in use',
  verify_phone_short: 'Doğrula',

  // Completing the account
  welcome: 'welcome',
  rg_before_starting: 'Before starting Tavorin',
  rg_before_starting2: 'rg_before_starting2',
  new_pwd_btn: 'Complete',
  unsuccessfull_register: 'Are you sure you want to sign out?',
};
