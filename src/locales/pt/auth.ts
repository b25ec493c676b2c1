import type * as english from '../en/auth';

export const auth: typeof english.auth = {
  // Password rules, user types, account fields and consents
  rg_password_note: 'A palavra-passe deve ter pelo menos 8 caracteres',
  must_have_capital: 'Deve conter pelo menos 1 letra maiúscula',
  must_have_lower: 'Deve conter pelo menos 1 letra minúscula',
  must_have_numeric: 'Deve conter pelo menos 1 algarismo',
  must_have_special: 'Deve conter um dos caracteres $_%!?&{};:+-*[]/#=@<>.,()é~^',
  rg_password_match: 'As palavras-passe devem coincidir',
  rg_radio_individual: 'Particular, investidor imobiliário',
  rg_radio_consultant: 'Profissional do imobiliário, consultor',
  rg_radio_industry: 'Trabalhador do setor privado',
  rg_radio_official: 'Funcionário público',
  rg_radio_1: 'Vender um imóvel',
  rg_radio_2: 'Comprar um imóvel',
  rg_radio_3: 'Pôr o meu imóvel a arrendar',
  rg_radio_4: 'Arrendar um imóvel',
  rg_radio_7: 'Saber o valor/a renda',
  p_indiviadual_invetors: 'Particular, investidor imobiliário',
  p_broker_consultant: 'Profissional do imobiliário, consultor',
  rg_name: 'Nome',
  rg_surname: 'Apelido',
  rg_telephone: 'Telefone',
  p_telephone: 'Telefone',
  forgot_pwd_placeholder: 'E-mail',
  email_forgot_pwd:
    'Enviámos para o seu e-mail a ligação para repor a palavra-passe. Verifique a sua caixa de entrada.',
  a_send_btn: 'Verificar',
  a_pwd: 'Esqueceu-se da palavra-passe?',
  n_signout: 'Terminar sessão',
  p_email:
    'Quero receber e-mails sobre notícias do imobiliário, variações no valor dos imóveis que avaliei, alertas e campanhas.',
  p_email2: 'Quero receber SMS sobre eventos imobiliários e campanhas do meu interesse.',
  ask_email_any:
    'Não gostaria de receber notícias do imobiliário no seu e-mail? Embora não seja obrigatório, recomendamos que indique o seu endereço de e-mail.',
  rg_usage_managment: 'Termos de Utilização',
  rg_personal_data: 'Política de Privacidade',
  rg_personal_data2: 'Texto Informativo para Membros e Visitantes',
  consultant_yourAbout: 'Sobre mim',
  p_useragent: 'Dispositivo',
  agent_phone: 'Telefone',
  notification: 'Notificações',

  // Introduction to linking accounts
  link_email_desc:
    'Se for o caso, pode continuar associando os dados da sua conta. Introduza o e-mail que pretende associar ou ignore este passo.',
  link_email_desc_registered:
    'Encontrámos contas associadas ao seu número de telefone. Para continuar, introduza abaixo o e-mail que pretende associar.',
  link_account: 'Associar contas',

  // Sign-in
  or: 'ou',
  a_sign: 'Registo grátis',
  new_pwd_placeholer: 'Palavra-passe',
  wrong_password_or_user: 'Palavra-passe ou e-mail incorretos',
  too_many_requests: 'Demasiados pedidos. Tente novamente mais tarde.',
  rg_enter: 'Continuar com',
  rg_enter_phone: 'Continuar com o telefone',
  rg_enter_email: 'Continuar com o e-mail',
  a_user_error:
    'O início de sessão com a Apple está desativado para a Tavorin nas definições do dispositivo. Volte a ativá-lo ou experimente outro método.',

  // The legal notice in pieces, with links to the three legal texts between them
  clarification_text_1: 'Os seus dados pessoais são tratados nos termos do',
  clarification_text_2:
    '. Ao registar-se com “Número de telefone”, “Endereço de e-mail”, “Conta Google” ou “Conta Apple”, confirma que leu, compreendeu e aceita expressamente os',
  clarification_text_4: 'da Tavorin',

  // Registration, password reset and activation
  new_pwd_new_placeholder: 'Confirme a palavra-passe',
  rg_tellUs: 'Qual é o seu perfil?',
  rg_reason: 'O que pretende fazer no mercado imobiliário?',
  rg_understood: 'Li e compreendi o texto e aceito expressamente os seus termos.',
  accept_agent_call:
    'Autorizo a Tavorin ou os consultores imobiliários registados na Tavorin a contactar-me a respeito do meu imóvel.',
  rg_personal: 'Registar',
  another_account_connected: 'Existe outra conta associada ao seu dispositivo. Não podemos processar o seu pedido.',
  reset_pwd_h2: 'Acesso à conta',
  forgot_pwd_p: 'Introduza o e-mail da sua conta e enviar-lhe-emos uma ligação para repor a palavra-passe.',
  forgot_pwd_btn: 'Enviar',
  wrong_email_address: 'Não existe nenhuma conta com este e-mail',
  new_account_h1: 'Ative a sua conta',
  new_account_p:
    'Abra a ligação de ativação que enviámos para o seu e-mail para começar a utilizar a conta. Se não a recebeu, pode pedi-la novamente abaixo.',
  email_confirm_success: 'Enviámos a ligação de ativação. Verifique a sua caixa de entrada.',

  // One-time codes
  a_code_title: 'Verifique o seu e-mail',
  a_code_title_2: 'Verifique o seu telefone',
  a_code_description_mail: 'Enviámos um código para o seu e-mail. Introduza-o abaixo.',
  a_code_description_phone: 'Enviámos um código para o seu telefone. Introduza-o abaixo.',
  a_code_mail: 'Verificar por e-mail',
  a_code_phone: 'Verificar por telemóvel',
  a_code_btn: 'Enviar código',
  didnt_receive_code: 'Não recebeu o código?',
  resend_code: 'Reenviar',
  wrong_verification: 'O código de verificação está incorreto. Verifique a mensagem e tente novamente.',

  // Linking accounts
  link_email: 'Já tem contas na Tavorin',
  link_email_unregistered: 'Já se registou antes ou quer utilizar também o seu e-mail?',
  link_email_select: 'O seu número de telefone será associado ao e-mail que escolher e removido das outras contas.',
  skip_this_step: 'Ignorar este passo',
  migrating_warning:
    'Se ignorar este passo, a sua conta anterior não será sincronizada e continuará separada. Se não tem outra conta, ignore esta mensagem. Continuar?',
  valuation_modal3_text2: 'Continuar',
  validation_error: 'Verifique os dados introduzidos e tente novamente.',

  // Phone and e-mail fields
  valid_phone: 'O número de telefone já está em uso',
  validate_phone: 'Número de telefone inválido',
  valid_email: 'E-mail inválido',
  valid_email21: 'O e-mail já está em uso',
  verify_phone_short: 'Verificar',

  // Completing the account
  welcome: 'Boas-vindas',
  rg_before_starting: 'Antes de começar na Tavorin',
  rg_before_starting2: 'Fale-nos um pouco de si para concluir a sua conta.',
  new_pwd_btn: 'Concluir',
  unsuccessfull_register: 'Tem a certeza de que pretende terminar sessão?',

  // When nobody is signed in
  sign_in_first: 'Inicie sessão para continuar.',
  sign_in_ended: 'A sua sessão expirou. Inicie sessão novamente.',
};
