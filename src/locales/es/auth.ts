import type * as english from '../en/auth';

export const auth: typeof english.auth = {
  // Password rules, user types, account fields and consents
  rg_password_note: 'La contraseña debe tener al menos 8 caracteres',
  must_have_capital: 'Debe contener al menos 1 mayúscula',
  must_have_lower: 'Debe contener al menos 1 minúscula',
  must_have_numeric: 'Debe contener al menos 1 número',
  must_have_special: 'Debe contener uno de los caracteres $_%!?&{};:+-*[]/#=@<>.,()é~^',
  rg_password_match: 'Las contraseñas deben coincidir',
  rg_radio_individual: 'Particular, inversor inmobiliario',
  rg_radio_consultant: 'Profesional inmobiliario, agente',
  rg_radio_industry: 'Empleado del sector privado',
  rg_radio_official: 'Empleado público',
  rg_radio_1: 'Vender un inmueble',
  rg_radio_2: 'Comprar un inmueble',
  rg_radio_3: 'Poner mi inmueble en alquiler',
  rg_radio_4: 'Alquilar un inmueble',
  rg_radio_7: 'Consultar su valor/alquiler',
  p_indiviadual_invetors: 'Particular, inversor inmobiliario',
  p_broker_consultant: 'Profesional inmobiliario, agente',
  rg_name: 'Nombre',
  rg_surname: 'Apellidos',
  rg_telephone: 'Teléfono',
  p_telephone: 'Teléfono',
  forgot_pwd_placeholder: 'Correo electrónico',
  email_forgot_pwd:
    'Te hemos enviado por correo electrónico el enlace para restablecer la contraseña. Revisa tu bandeja de entrada.',
  a_send_btn: 'Verificar',
  a_pwd: '¿Has olvidado la contraseña?',
  n_signout: 'Cerrar sesión',
  p_email:
    'Quiero recibir correos sobre noticias inmobiliarias, cambios en el valor de los inmuebles que he valorado, alertas y campañas.',
  p_email2: 'Quiero recibir SMS sobre eventos inmobiliarios y campañas que puedan interesarme.',
  ask_email_any:
    '¿No te gustaría recibir noticias inmobiliarias en tu correo? Aunque no es obligatorio, te recomendamos indicar tu correo electrónico.',
  rg_usage_managment: 'Condiciones de uso',
  rg_personal_data: 'Política de privacidad',
  rg_personal_data2: 'Texto informativo para miembros y visitantes',
  consultant_yourAbout: 'Sobre mí',
  p_useragent: 'Dispositivo',
  agent_phone: 'Teléfono',
  notification: 'Notificación',

  // Introduction to linking accounts
  link_email_desc:
    'Si es así, puedes continuar vinculando los datos de tu cuenta. Introduce el correo electrónico que quieras vincular u omite este paso.',
  link_email_desc_registered:
    'Hemos encontrado cuentas vinculadas a tu número de teléfono. Para continuar, introduce abajo el correo electrónico que quieras vincular.',
  link_account: 'Vincular cuentas',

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
  clarification_text_4: '',

  // Registration, password reset and activation
  new_pwd_new_placeholder: 'new_pwd_new_placeholder',
  rg_tellUs: 'Which describes you best?',
  rg_reason: 'What do you want to do with real estate?',
  rg_understood: 'I read the text, understood and accept the terms clearly.',
  accept_agent_call:
    'I allow Tavorin or real estate consultants registered with Tavorin to contact me for my real estate.',
  rg_personal: 'Registrarse',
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
  verify_phone_short: 'Verificar',

  // Completing the account
  welcome: 'welcome',
  rg_before_starting: 'Before starting Tavorin',
  rg_before_starting2: 'rg_before_starting2',
  new_pwd_btn: 'Complete',
  unsuccessfull_register: 'Are you sure you want to sign out?',
};
