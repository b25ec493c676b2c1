export const auth = {
  // Password rules, user types, account fields and consents
  rg_password_note: 'Password must be at least 8 characters',
  must_have_capital: 'Must contain at least 1 capital letter',
  must_have_lower: 'Must contain at least 1 lower case',
  must_have_numeric: 'Must contain at least 1 digit',
  must_have_special: 'Must contain one of the $_%!?&{};:+-*[]/#=@<>.,()é~^ characters',
  rg_password_match: 'Passwords must match',
  rg_radio_individual: 'Individual User, Real Estate Investor',
  rg_radio_consultant: 'Real Estate Professional, Agent',
  rg_radio_industry: 'Private Sector Employee',
  rg_radio_official: 'Public Employee',
  rg_radio_1: 'Selling a Property',
  rg_radio_2: 'Buying a Property',
  rg_radio_3: 'Renting my Property',
  rg_radio_4: 'Renting a Property',
  rg_radio_7: 'Checking Its Value/Rent',
  p_indiviadual_invetors: 'Individual User, Real Estate Investor',
  p_broker_consultant: 'Real Estate Professional, Agent',
  rg_name: 'Name',
  rg_surname: 'Last Name',
  rg_telephone: 'Phone',
  p_telephone: 'Phone',
  forgot_pwd_placeholder: 'E-mail',
  email_forgot_pwd: 'We have sent the password reset link to your email address. You can check your email box.',
  a_send_btn: 'Verify',
  a_pwd: 'Forgot password?',
  n_signout: 'Sign Out',
  p_email:
    'I would like to receive e-mails about real estate news, changes in the value of the properties that I appraised, alarm notifications and campaigns.',
  p_email2: 'I would like to receive SMS about real estate events and campaigns that may interest me.',
  ask_email_any:
    "Wouldn't you like to receive real estate news in your e-mail box? Although it is not mandatory, we recommend that you define your e-mail address.",
  rg_usage_managment: 'Terms of Use',
  rg_personal_data: 'Privacy Policy',
  rg_personal_data2: 'Member and Visitor Clarification Text',
  consultant_yourAbout: 'About Me',
  p_useragent: 'Device',
  agent_phone: 'Phone',
  notification: 'Notification',

  // Introduction to linking accounts
  link_email_desc:
    'If so, you can continue by linking your account information. You can enter the email address you want to link or skip this step.',
  link_email_desc_registered:
    'We found accounts associated with your phone number. You can continue by entering the email address you want to associate with in the field below.',
  link_account: 'Link Accounts',

  // Sign-in
  or: 'or',
  a_sign: 'Register for Free',
  new_pwd_placeholer: 'Password',
  wrong_password_or_user: 'Incorrect password or email address',
  too_many_requests: 'Too many requests. Please try again later.',
  rg_enter: 'Continue with',
  rg_enter_phone: 'Continue with Phone',
  rg_enter_email: 'Continue with E-mail',
  a_user_error:
    'Apple Sign-in access for Tavorin is disabled in the device settings. Please re-enable it first or try a different method to sign in.',

  // The legal notice in pieces, with links to the three legal texts between them
  clarification_text_1: 'Your personal data is processed within the scope of the',
  clarification_text_2:
    '. If you register using “Phone Number”, “Email Address”, “Google Account” or “Apple Account”, you confirm that you have read, understood and expressly agree to the terms of the',
  clarification_text_4: '',

  // Registration, password reset and activation
  new_pwd_new_placeholder: 'Confirm Password',
  rg_tellUs: 'Which describes you best?',
  rg_reason: 'What do you want to do with real estate?',
  rg_understood: 'I read the text, understood and accept the terms clearly.',
  accept_agent_call:
    'I allow Tavorin or real estate consultants registered with Tavorin to contact me for my real estate.',
  rg_personal: 'Register',
  another_account_connected: 'Another account was found connected to your device. We cannot process your request.',
  reset_pwd_h2: 'Account Access',
  forgot_pwd_p: 'Enter the e-mail address of your account, and we will send you a link to reset your password.',
  forgot_pwd_btn: 'Send',
  wrong_email_address: 'There is no account for this email address',
  new_account_h1: 'Activate your account',
  new_account_p:
    'Open the activation link we sent to your e-mail address to start using your account. If it has not arrived, you can have it sent again below.',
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
  skip_this_step: 'Skip This Step',
  migrating_warning:
    'If you skip this step, your old account will not be synced and will remain a separate account. If you do not have another account, please ignore this message. Continue?',
  valuation_modal3_text2: 'Continue',
  validation_error: 'Please check the information you entered and try again.',

  // Phone and e-mail fields
  valid_phone: 'Phone number in use',
  validate_phone: 'Invalid phone number',
  valid_email: 'Invalid e-mail',
  valid_email21: 'E-mail in use',
  verify_phone_short: 'Verify',

  // Completing the account
  welcome: 'Welcome',
  rg_before_starting: 'Before starting Tavorin',
  rg_before_starting2: 'Tell us a little about yourself to complete your account.',
  new_pwd_btn: 'Complete',
  unsuccessfull_register: 'Are you sure you want to sign out?',

  // When nobody is signed in
  sign_in_first: 'Sign in to continue.',
  sign_in_ended: 'Your session has expired. Please sign in again.',
};
