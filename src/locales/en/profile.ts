export const profile = {
  // Invitation to rate the profile
  share_profile_rating_message:
    'Hello! I would appreciate if you could review my Tavorin profile and share your experience with my services. Your feedback is very valuable to me.',
  share_profile_rating_title: 'Real Estate Agent Profile - Rating Invitation',

  // Visibility
  agent_visibility: 'Profile Visibility',
  agent_list: 'Publish my profile and list among Best Agents',
  agent_list_phone: 'Phone Number',
  agent_list_2: 'Show my phone in my profile',
  agent_list_periods: 'Marketing Period and Sale Price',
  agent_list_4: 'Show my average marketing time and average sales price on my profile',
  agent_list_transactions: 'Transaction Counts',
  agent_list_5: 'Show my real estate transaction numbers for the last 3 months on my profile',
  agent_list_3: 'Show and allow comments on my profile',
  p_update_sharePhone_error: 'Your phone must be defined in your account settings first',
  spoken_language: 'Languages Served',
  agency_details: 'Real Estate Agency Details',
  not_set: 'Not Set',

  // About me
  about_me_intro: 'Showcase your personality! Edit your profile slogan and description for different languages below.',
  about_me_tabs_info: 'Select the language you want to edit.',
  consultant_yourMotto: 'Slogan',
  about_me_slogan_info: 'Enter a short, catchy motto that appears on your profile (maximum 100 characters).',
  consultant_yourMotto_placeholder: 'Best Value in Real Estate',
  opportDetail_explanation_h3: 'Description',
  about_me_editor_info:
    'Write a detailed description about yourself (maximum 1500 characters). Use the toolbar for formatting.',
  translate_section_title: 'Translate Content',
  about_me_translate_info:
    'Choose a target language to have your slogan and description translated into it automatically.',
  translate: 'Translate',
  translate_replaces: 'Any text that you already have in a target language will be replaced. Do you want to continue?',

  // Agency
  agency_details_intro: 'Manage your office name and logo that appear on your public profile.',
  consultant_name: 'Real Estate Office Name',
  agency_details_name_info: 'This name represents your agency or office (maximum 50 characters).',
  consultant_name_placeholder: 'Sample Real Estate',
  consultant_logo: 'Real Estate Office Logo',
  agency_details_logo_info: 'Upload your agency or office logo. A square image (e.g., 500x500 pixels) is recommended',
  click_to_upload_logo: 'Click to upload logo',
  p_logo_error: 'Only logos can be used as office logos. Please upload a logo instead of an image or something else.',
  max_file_size_10mb: 'The logo file should not be larger than 10 MB.',

  // Certificates and languages
  certificates_intro: 'Showcase your expertise by adding relevant certificates and qualifications obtained.',
  add_new_certificate: 'Add New Certificate',
  certificates_add_info: 'Enter the details of your certificate and upload its file to show it on your profile.',
  cert_add: 'Add Certificate',
  your_certificates: 'Your Certificates',
  no_certs_added: 'No certificates added yet',
  no_certs_added_info: "Click 'Add Certificate' above to get started.",
  agent_certs_file: 'Certificate File',
  cert_title: 'Certificate Title',
  cert_desc: 'Description',
  cert_educator: 'Issuer',
  cert_date: 'Date',
  cert_start_date: 'Start of Education',
  cert_end_date: 'End of Education',
  cert_city: 'Place',
  duration_hour: 'Duration (Hour)',
  spoken_languages_intro:
    'Select the languages you speak. These will be visible on your profile to help others know if they can communicate with you effectively.',
};
