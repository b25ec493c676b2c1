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
  rg_radio_7: 'Consultar un valor/alquiler',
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
  notification: 'Notificaciones',

  // Introduction to linking accounts
  link_email_desc:
    'Si es así, puedes continuar vinculando los datos de tu cuenta. Introduce el correo electrónico que quieras vincular u omite este paso.',
  link_email_desc_registered:
    'Hemos encontrado cuentas vinculadas a tu número de teléfono. Para continuar, introduce abajo el correo electrónico que quieras vincular.',
  link_account: 'Vincular cuentas',

  // Sign-in
  or: 'o',
  a_sign: 'Registro gratis',
  new_pwd_placeholer: 'Contraseña',
  wrong_password_or_user: 'Contraseña o correo electrónico incorrectos',
  too_many_requests: 'Demasiadas solicitudes. Inténtalo de nuevo más tarde.',
  rg_enter: 'Continuar con',
  rg_enter_phone: 'Continuar con el teléfono',
  rg_enter_email: 'Continuar con el correo',
  a_user_error:
    'El inicio de sesión con Apple está desactivado para Tavorin en los ajustes del dispositivo. Vuelve a activarlo o prueba otro método.',

  // The legal notice in pieces, with links to the three legal texts between them
  clarification_text_1: 'Tus datos personales se tratan conforme al',
  clarification_text_2:
    '. Si te registras con “Número de teléfono”, “Correo electrónico”, “Cuenta de Google” o “Cuenta de Apple”, confirmas que nuestras',
  clarification_text_4: 'han sido leídas, comprendidas y expresamente aceptadas',

  // Registration, password reset and activation
  new_pwd_new_placeholder: 'Repite la contraseña',
  rg_tellUs: '¿Qué te describe mejor?',
  rg_reason: '¿Qué quieres hacer en el mercado inmobiliario?',
  rg_understood: 'He leído y comprendido el texto y acepto expresamente sus condiciones.',
  accept_agent_call:
    'Autorizo a Tavorin o a los agentes inmobiliarios registrados en Tavorin a contactar conmigo en relación con mi inmueble.',
  rg_personal: 'Registrarse',
  another_account_connected: 'Hay otra cuenta vinculada a tu dispositivo. No podemos procesar tu solicitud.',
  reset_pwd_h2: 'Acceso a la cuenta',
  forgot_pwd_p:
    'Introduce el correo electrónico de tu cuenta y te enviaremos un enlace para restablecer la contraseña.',
  forgot_pwd_btn: 'Enviar',
  wrong_email_address: 'No hay ninguna cuenta con este correo electrónico',
  new_account_h1: 'Activa tu cuenta',
  new_account_p:
    'Abre el enlace de activación que te hemos enviado por correo para empezar a usar tu cuenta. Si no te ha llegado, puedes pedirlo de nuevo abajo.',
  email_confirm_success: 'Te hemos enviado el enlace de activación. Revisa tu bandeja de entrada.',

  // One-time codes
  a_code_title: 'Verifica tu correo electrónico',
  a_code_title_2: 'Verifica tu teléfono',
  a_code_description_mail: 'Te hemos enviado un código por correo electrónico. Introdúcelo abajo.',
  a_code_description_phone: 'Hemos enviado un código a tu teléfono. Introdúcelo abajo.',
  a_code_mail: 'Verificar por correo electrónico',
  a_code_phone: 'Verificar con el móvil',
  a_code_btn: 'Enviar código',
  didnt_receive_code: '¿No has recibido el código?',
  resend_code: 'Reenviar',
  wrong_verification: 'El código de verificación no es correcto. Revisa el mensaje e inténtalo de nuevo.',

  // Linking accounts
  link_email: 'Ya tienes cuentas en Tavorin',
  link_email_unregistered: '¿Ya te habías registrado o quieres usar también tu correo electrónico?',
  link_email_select: 'Tu número de teléfono se vinculará al correo que elijas y se quitará de las demás cuentas.',
  skip_this_step: 'Omitir este paso',
  migrating_warning:
    'Si omites este paso, tu cuenta anterior no se sincronizará y seguirá siendo una cuenta aparte. Si no tienes otra cuenta, ignora este mensaje. ¿Continuar?',
  valuation_modal3_text2: 'Continuar',
  validation_error: 'Revisa los datos introducidos e inténtalo de nuevo.',

  // Phone and e-mail fields
  valid_phone: 'El teléfono ya está en uso',
  validate_phone: 'Número de teléfono no válido',
  valid_email: 'Correo electrónico no válido',
  valid_email21: 'El correo electrónico ya está en uso',
  verify_phone_short: 'Verificar',

  // Completing the account
  welcome: '¡Hola!',
  rg_before_starting: 'Antes de empezar en Tavorin',
  rg_before_starting2: 'Cuéntanos un poco sobre ti para completar tu cuenta.',
  new_pwd_btn: 'Completar',
  unsuccessfull_register: '¿Seguro que quieres cerrar sesión?',

  // When nobody is signed in
  sign_in_first: 'Inicia sesión para continuar.',
  sign_in_ended: 'Tu sesión ha caducado. Vuelve a iniciar sesión.',
};
