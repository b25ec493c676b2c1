import type * as english from '../en/profile';

export const profile: typeof english.profile = {
  // Invitation to rate the profile
  share_profile_rating_message:
    '¡Hola! Te agradecería que visitaras mi perfil de Tavorin y compartieras tu experiencia con mis servicios. Tu opinión es muy valiosa para mí.',
  share_profile_rating_title: 'Perfil de agente inmobiliario - Invitación a puntuar',

  // Visibility
  agent_visibility: 'agent_visibility',
  agent_list: 'Publish my profile and list among Best Agents',
  agent_list_phone: 'agent_list_phone',
  agent_list_2: 'Show my phone in my profile',
  agent_list_periods: 'agent_list_periods',
  agent_list_4: 'Show my average marketing time and average sales price on my profile',
  agent_list_transactions: 'agent_list_transactions',
  agent_list_5: 'Show my real estate transaction numbers for the last 3 months on my profile',
  agent_list_3: 'Show and allow comments on my profile',
  p_update_sharePhone_error: 'Your phone must be defined in your account settings first',
  spoken_language: 'spoken_language',
  agency_details: 'agency_details',
  not_set: 'Not Set',

  // About me
  about_me_intro: 'about_me_intro',
  about_me_tabs_info: 'about_me_tabs_info',
  consultant_yourMotto: 'consultant_yourMotto',
  about_me_slogan_info: 'Enter a short, catchy motto that appears on your profile (maximum 100 characters).',
  consultant_yourMotto_placeholder: 'consultant_yourMotto_placeholder',
  opportDetail_explanation_h3: 'Descripción',
  about_me_editor_info:
    'Write a detailed description about yourself (maximum 1500 characters). Use the toolbar for formatting.',
  translate_section_title: 'translate_section_title',
  about_me_translate_info: 'about_me_translate_info',
  translate: 'translate',

  // Agency
  agency_details_intro: 'agency_details_intro',
  consultant_name: 'consultant_name',
  agency_details_name_info: 'This name represents your agency or office (maximum 50 characters).',
  consultant_name_placeholder: 'consultant_name_placeholder',
  consultant_logo: 'consultant_logo',
  agency_details_logo_info: 'Upload your agency or office logo. A square image (e.g., 500x500 pixels) is recommended',
  click_to_upload_logo: 'click_to_upload_logo',
  p_logo_error: 'Only logos can be used as office logos. Please upload a logo instead of an image or something else.',
  max_file_size_10mb: 'max_file_size_10mb',

  // Certificates and languages
  certificates_intro: 'certificates_intro',
  add_new_certificate: 'add_new_certificate',
  certificates_add_info: 'certificates_add_info',
  cert_add: 'cert_add',
  your_certificates: 'your_certificates',
  no_certs_added: 'no_certs_added',
  no_certs_added_info: "Click 'Add Certificate' above to get started.",
  agent_certs_file: 'agent_certs_file',
  cert_title: 'cert_title',
  cert_desc: 'cert_desc',
  cert_educator: 'Issuer',
  cert_date: 'cert_date',
  cert_start_date: 'cert_start_date',
  cert_end_date: 'cert_end_date',
  cert_city: 'Place',
  duration_hour: 'Duration (Hour)',
  spoken_languages_intro: 'spoken_languages_intro',
};
