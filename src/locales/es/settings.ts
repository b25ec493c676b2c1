/*
 * Covers the Spanish texts of the settings screens: preferences, profile data, sign-in and
 * passwords, account deletion, recent activity, agent availability, split screen, map cache,
 * device storage and feedback. Actions that remove something follow a fixed course in the texts:
 * an explanation, a confirmation that says what will be lost, and for the storage clean-up a
 * message for success and one for failure. Clearing the map cache and cleaning up storage are
 * separate actions with their own wording. Deleting the account asks for more than a tap, since
 * the user has to type a phrase.
 */
import type * as english from '../en/settings';

/**
 * With `delete_account_text` filled in for {requiredText}, the prompt asks the user to type
 * "eliminar cuenta"; the double quotes in the text mark where the phrase begins and ends. Phone
 * and email guard each other: either can be removed only once the other is verified, which leaves
 * the account one contact. `p_label_username` asks for the surname, despite its key. `available`
 * describes a person's status and `available_store` free space, so they are separate although both
 * read "Disponible". `abailability_note` gives its 5 days twice, once for the pause and once for
 * the automatic return; change both.
 */
export const settings: typeof english.settings = {
  // Options
  translate_to_all: 'Todos los idiomas',
  available: 'Disponible',
  not_available: 'No disponible',
  feedback: 'Sugerencias',

  // Kinds of device that a sign-in can come from
  p_mobile: 'Móvil',
  desktop: 'Ordenador',

  // Settings list
  account: 'Cuenta',
  menuProfile_list2: 'Perfil',
  activities: 'Actividad reciente',
  localization: 'Idioma',
  currency: 'Moneda',
  theme: 'Tema',
  availability: 'Disponibilidad',
  storage_management: 'Almacenamiento',
  ilvar_settings: 'Ilvar',
  theme_light: 'Claro',
  theme_dark: 'Oscuro',
  theme_system: 'El del sistema',
  use_camera: 'Usar la cámara',
  select_photo: 'Elegir de las fotos',
  choose: 'Elegir',
  p_avatar_error:
    'Como imagen de perfil solo se admiten fotos personales. Sube una foto en lugar de un logotipo u otra imagen.',
  p_avatar_success: 'Imagen de perfil actualizada',
  p_register_time: 'Registro:',
  p_last_login: 'Últ. acceso:',

  // Account
  p_label_name: 'Nombre',
  p_label_username: 'Apellidos',
  p_label_tellUs: '¿Qué opción te describe mejor?',
  p_2fa: 'Usar la verificación en 2 pasos',
  what_is_2fa:
    'Cuando inicias sesión con tu correo, protegemos tu cuenta con un código enviado por SMS o correo electrónico.',
  p_changePwd: 'Cambiar la contraseña',
  p_createPwd: 'Crear contraseña',
  password_creation_link:
    'Por tu seguridad, te enviaremos por correo electrónico o SMS un enlace para crear la contraseña.',
  password_reset_link:
    'Por tu seguridad, te enviaremos por correo electrónico o SMS un enlace para restablecer la contraseña.',
  password_creation_link_send: 'Enviar enlace',
  password_creation_email_required: 'Para iniciar sesión con contraseña, debes indicar tu correo electrónico.',
  first_create_password: 'Para iniciar sesión con el correo electrónico, primero debes crear una contraseña.',
  change_pwd_h3: 'Cambiar la contraseña',
  change_pwd_label: 'Contraseña actual',
  change_pwd_label2: 'Nueva contraseña',
  change_pwd_label3: 'Repite la nueva contraseña',
  wrong_current_password: 'La contraseña actual es incorrecta o está incompleta',
  phone_number_without_email: 'No se puede eliminar el teléfono sin verificar antes el correo electrónico',
  email_without_phone_number: 'No se puede eliminar el correo electrónico sin verificar antes el teléfono',
  deleteAccount: 'Eliminar cuenta',
  irreversible_warning: 'Esta acción es irreversible',
  p_contiuneDelete: 'Se eliminarán todos los datos, incluidas las carteras de inmuebles.',
  delete_account_text: 'eliminar cuenta',
  delete_account_continue:
    'Si quieres continuar, escribe "{requiredText}" en el campo de abajo y pulsa el botón de eliminar.',
  delete_account_continue_error: 'Para eliminar tu cuenta, escribe "{requiredText}" en el campo indicado.',
  delete_account_error: 'Se ha producido un error al eliminar la cuenta. Inténtalo de nuevo más tarde.',
  user_cannot_delete_specific_error:
    'No podemos tramitar la eliminación de esta cuenta. Para eliminarla, ponte en contacto con nuestro centro de atención al cliente por teléfono, por correo electrónico o a través de la web de soporte.',

  // Activities and availability
  activity: 'acceso',
  activities_s: 'accesos',
  succesfull: 'Correcto',
  unsuccessful: 'Fallido',
  no_activities: 'Sin actividad',
  abailability_note:
    'Si cambias tu estado a no disponible, no recibirás solicitudes de vendedores durante 5 días. Para que tu actividad no se resienta, volverás a estar disponible automáticamente pasados 5 días.',

  // Map
  split_screen_settings: 'Pantalla dividida',
  split_screen_auto: 'Auto (solo pantallas grandes)',
  split_screen_auto_desc: 'Dividir solo las pantallas grandes (tableta, monitor, etc.)',
  split_screen_always_on: 'Siempre activada',
  split_screen_always_on_desc: 'Dividir la pantalla sea cual sea su tamaño',
  split_screen_always_off: 'Siempre desactivada',
  split_screen_always_off_desc: 'No dividir la pantalla en ningún tamaño',
  split_screen_info:
    'La pantalla dividida muestra a la vez el contenido y el mapa. En horizontal, aparecen uno junto al otro en los dispositivos compatibles; en vertical, el contenido queda encima del mapa. Está disponible en las pestañas Inicio, Valoración, Ilvar, Inversión, Análisis y Agentes.',
  cache_management: 'Gestión de la caché',
  clear_map_cache: 'Borrar la caché del mapa',
  cache_size: 'Tamaño de la caché',
  clear_map_calculate: 'Calculando...',
  cache_management_desc:
    'La caché agiliza el mapa al recordar las zonas que ya has visto. Si la borras, puede que la aplicación tenga que volver a cargar algunas zonas y que la navegación sea más lenta durante un tiempo. Bórrala si los datos del mapa parecen desactualizados o si necesitas liberar espacio.',
  confirm_clear_cache_title: 'Borrar la caché',
  confirm_clear_cache_message:
    '¿Seguro que quieres borrar la caché del mapa? Se eliminarán todos los datos de mapa guardados.',
  clear: 'Borrar',

  // Storage
  storage_overview_desc: 'Controla el almacenamiento de tu dispositivo y aprovecha mejor el espacio.',
  device_storage: 'Almacenamiento del dispositivo',
  used: 'Usado',
  available_store: 'Disponible',
  total: 'Total',
  storage_status: 'Estado',
  storage_critical: 'Crítico',
  storage_low: 'Bajo',
  storage_moderate: 'Moderado',
  storage_good: 'Bueno',
  storage_unavailable: 'Información de almacenamiento no disponible',
  storage_cleanup: 'Limpieza del almacenamiento',
  cleanup_description: 'Elimina los archivos temporales',
  cleanup_now: 'Limpiar ahora',
  cleaning_up: 'Limpiando...',
  cleanup_confirm_title: 'Limpiar el almacenamiento',
  cleanup_confirm_message:
    'Se eliminarán los archivos temporales y los informes en caché para liberar espacio. ¿Continuar?',
  cleanup: 'Limpiar',
  cleanup_warning:
    'Se eliminarán los archivos temporales y la caché de la aplicación. Tus datos personales y tus ajustes no se verán afectados.',
  storage_cleanup_success: 'Archivos temporales eliminados',
  storage_cleanup_failed: 'No se han podido eliminar los archivos temporales',
  storage_tips: 'Consejos de almacenamiento',
  tip_1: 'Limpia con regularidad el almacenamiento de la aplicación para liberar espacio',
  tip_2: 'Elimina los informes descargados que ya no necesites',
  tip_3: 'Mantén al menos 1,5 GB libres para un rendimiento óptimo',

  // Feedback page
  loading_feedback_form: 'Cargando el formulario de sugerencias...',
  unable_to_load_feedback: 'No se ha podido cargar el formulario de sugerencias',
  try_again_or_contact_support: 'Inténtalo de nuevo más tarde o contacta directamente con nuestro equipo de soporte.',
};
