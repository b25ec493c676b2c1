/*
 * Carries the Spanish texts with which an agent edits a public profile: visibility switches,
 * slogan and description, agency name and logo, certificates and spoken languages. Most parts
 * follow one pattern, with an introduction, field labels, and a hint that states the limit or the
 * format. The visibility entries pair a short heading with the sentence that says what gets
 * published, and the one for the phone number has a further message for an account that has no
 * number yet. The rating invitation stands apart, as it is written in the agent's own voice for
 * sending to clients.
 */
import type * as english from '../en/profile';

/**
 * Limits are only stated here, not enforced: 100 characters for the slogan, 1500 for the
 * description, 50 for the agency name and 10 MB for the logo. Change a number only along with the
 * check behind it. `no_certs_added_info` quotes the wording of `cert_add`, so edit the two
 * together; it sits in double quotes because it contains single ones. `translate_replaces` warns
 * that existing text in a target language is overwritten, so keep that meaning. `p_logo_error`
 * turns away photos, the reverse of the avatar message in the settings texts.
 */
export const profile: typeof english.profile = {
  // Invitation to rate the profile
  share_profile_rating_message:
    '¡Hola! Te agradecería que visitaras mi perfil de Tavorin y compartieras tu experiencia con mis servicios. Tu opinión es muy valiosa para mí.',
  share_profile_rating_title: 'Perfil de agente inmobiliario - Invitación a puntuar',

  // Visibility
  agent_visibility: 'Visibilidad del perfil',
  agent_list: 'Publicar mi perfil y aparecer entre los mejores agentes',
  agent_list_phone: 'Número de teléfono',
  agent_list_2: 'Mostrar mi teléfono en mi perfil',
  agent_list_periods: 'Plazo y precio de venta',
  agent_list_4: 'Mostrar en mi perfil mi plazo y mi precio medios de venta',
  agent_list_transactions: 'Número de operaciones',
  agent_list_5: 'Mostrar en mi perfil el número de operaciones de los últimos 3 meses',
  agent_list_3: 'Permitir y mostrar comentarios en mi perfil',
  p_update_sharePhone_error: 'Primero debes indicar tu teléfono en los ajustes de la cuenta',
  spoken_language: 'Idiomas de atención',
  agency_details: 'Datos de la agencia',
  not_set: 'Sin indicar',

  // About me
  about_me_intro:
    '¡Muestra tu personalidad! Edita abajo el eslogan y la descripción de tu perfil en distintos idiomas.',
  about_me_tabs_info: 'Selecciona el idioma que quieres editar.',
  consultant_yourMotto: 'Eslogan',
  about_me_slogan_info: 'Escribe un eslogan breve y atractivo para tu perfil (máximo 100 caracteres).',
  consultant_yourMotto_placeholder: 'El mejor valor en inmuebles',
  opportDetail_explanation_h3: 'Descripción',
  about_me_editor_info:
    'Escribe una descripción detallada sobre ti (máximo 1500 caracteres). Usa la barra de herramientas para darle formato.',
  translate_section_title: 'Traducir el contenido',
  about_me_translate_info: 'Elige el idioma al que quieres traducir automáticamente tu eslogan y tu descripción.',
  translate: 'Traducir',
  translate_replaces: 'Se sustituirá el texto que ya tengas en un idioma de destino. ¿Quieres continuar?',

  // Agency
  agency_details_intro: 'Gestiona el nombre y el logotipo de la agencia que aparecen en tu perfil público.',
  consultant_name: 'Nombre de la agencia',
  agency_details_name_info: 'Este nombre identifica a tu agencia (máximo 50 caracteres).',
  consultant_name_placeholder: 'Inmobiliaria Ejemplo',
  consultant_logo: 'Logotipo de la agencia',
  agency_details_logo_info:
    'Sube el logotipo de tu agencia. Se recomienda una imagen cuadrada (p. ej., 500x500 píxeles)',
  click_to_upload_logo: 'Toca para subir el logotipo',
  p_logo_error:
    'Como imagen de la agencia solo se admiten logotipos. Sube un logotipo en lugar de una foto u otra imagen.',
  max_file_size_10mb: 'El archivo del logotipo no puede superar los 10 MB.',

  // Certificates and languages
  certificates_intro: 'Demuestra tu experiencia añadiendo los certificados y títulos que has obtenido.',
  add_new_certificate: 'Añadir un certificado nuevo',
  certificates_add_info: 'Introduce los datos del certificado y sube el archivo para mostrarlo en tu perfil.',
  cert_add: 'Añadir certificado',
  your_certificates: 'Tus certificados',
  no_certs_added: 'Aún no has añadido certificados',
  no_certs_added_info: "Toca 'Añadir certificado' arriba para empezar.",
  agent_certs_file: 'Archivo del certificado',
  cert_title: 'Título del certificado',
  cert_desc: 'Descripción',
  cert_educator: 'Entidad emisora',
  cert_date: 'Fecha',
  cert_start_date: 'Inicio de la formación',
  cert_end_date: 'Fin de la formación',
  cert_city: 'Lugar',
  duration_hour: 'Duración (horas)',
  spoken_languages_intro:
    'Selecciona los idiomas que hablas. Aparecerán en tu perfil para que los demás sepan si pueden comunicarse bien contigo.',
};
