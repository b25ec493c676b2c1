import type * as english from '../en/settings';

export const settings: typeof english.settings = {
  // Options
  translate_to_all: 'Todos os idiomas',
  available: 'Disponível',
  not_available: 'Indisponível',
  feedback: 'Sugestões',

  // Kinds of device that a sign-in can come from
  p_mobile: 'Telemóvel',
  desktop: 'Computador',

  // Settings list
  account: 'Conta',
  menuProfile_list2: 'Perfil',
  activities: 'Atividade recente',
  localization: 'Idioma',
  currency: 'Moeda',
  theme: 'Tema',
  availability: 'Disponibilidade',
  storage_management: 'Armazenamento',
  ilvar_settings: 'Ilvar',
  theme_light: 'Claro',
  theme_dark: 'Escuro',
  theme_system: 'Do sistema',
  use_camera: 'Utilizar a câmara',
  select_photo: 'Escolher das fotografias',
  choose: 'Escolher',
  p_avatar_error:
    'Só são aceites fotografias pessoais como imagem de perfil. Carregue uma fotografia em vez de um logótipo ou outra imagem.',
  p_avatar_success: 'Imagem de perfil atualizada',
  p_register_time: 'Registo:',
  p_last_login: 'Últ. acesso:',

  // Account
  p_label_name: 'Nome',
  p_label_username: 'Apelido',
  p_label_tellUs: 'Qual é o seu perfil?',
  p_2fa: 'Utilizar a verificação em 2 passos',
  what_is_2fa: 'Quando inicia sessão com o e-mail, a sua conta é protegida por um código enviado por SMS ou e-mail.',
  p_changePwd: 'Alterar a palavra-passe',
  p_createPwd: 'Criar palavra-passe',
  password_creation_link:
    'Para sua segurança, vamos enviar-lhe por e-mail e/ou SMS uma ligação para criar a palavra-passe.',
  password_reset_link:
    'Para sua segurança, vamos enviar-lhe por e-mail e/ou SMS uma ligação para repor a palavra-passe.',
  password_creation_link_send: 'Enviar ligação',
  password_creation_email_required: 'Para iniciar sessão com palavra-passe, tem de indicar o seu endereço de e-mail.',
  first_create_password: 'Para iniciar sessão com o e-mail, tem primeiro de criar uma palavra-passe.',
  change_pwd_h3: 'Alterar a palavra-passe',
  change_pwd_label: 'Palavra-passe atual',
  change_pwd_label2: 'Nova palavra-passe',
  change_pwd_label3: 'Confirme a nova palavra-passe',
  wrong_current_password: 'A palavra-passe atual está incorreta ou incompleta',
  phone_number_without_email: 'Não é possível eliminar o número de telefone sem verificar o e-mail',
  email_without_phone_number: 'Não é possível eliminar o e-mail sem verificar o número de telefone',
  deleteAccount: 'Eliminar conta',
  irreversible_warning: 'Esta ação é irreversível',
  p_contiuneDelete: 'Serão eliminados todos os dados, incluindo os seus imóveis.',
  delete_account_text: 'eliminar conta',
  delete_account_continue:
    'Se pretende continuar, escreva "{requiredText}" no campo abaixo e toque no botão de eliminar.',
  delete_account_continue_error: 'Para eliminar a sua conta, escreva "{requiredText}" no campo indicado.',
  delete_account_error: 'Ocorreu um erro ao eliminar a conta. Tente novamente mais tarde.',
  user_cannot_delete_specific_error:
    'Não podemos processar a eliminação desta conta. Para a eliminar, contacte o nosso centro de apoio ao cliente por telefone, por e-mail ou através do site de apoio.',

  // Activities and availability
  activity: 'acesso',
  activities_s: 'acessos',
  succesfull: 'Com êxito',
  unsuccessful: 'Falhado',
  no_activities: 'Sem atividade',
  abailability_note:
    'Se mudar o seu estado para indisponível, não receberá pedidos de vendedores durante 5 dias. Para não prejudicar a sua atividade, voltará a ficar disponível automaticamente ao fim de 5 dias.',

  // Map
  split_screen_settings: 'Ecrã dividido',
  split_screen_auto: 'Automático (ecrãs grandes)',
  split_screen_auto_desc: 'Dividir apenas os ecrãs grandes (tablet, monitor, etc.)',
  split_screen_always_on: 'Sempre ativado',
  split_screen_always_on_desc: 'Dividir o ecrã em todos os tamanhos',
  split_screen_always_off: 'Sempre desativado',
  split_screen_always_off_desc: 'Não dividir o ecrã em nenhum tamanho',
  split_screen_info:
    'O ecrã dividido mostra o conteúdo e o mapa em simultâneo. Na horizontal, ficam lado a lado nos dispositivos compatíveis; na vertical, o conteúdo fica por cima do mapa. Está disponível nos separadores Início, Avaliações, Ilvar, Investimento, Análise e Consultores.',
  cache_management: 'Gestão da cache',
  clear_map_cache: 'Limpar a cache do mapa',
  cache_size: 'Tamanho da cache',
  clear_map_calculate: 'A calcular...',
  cache_management_desc:
    'A cache torna o mapa mais rápido ao memorizar as zonas que já viu. Depois de a limpar, a aplicação pode ter de carregar novamente algumas zonas e a navegação pode ficar mais lenta durante algum tempo. Limpe-a se os dados do mapa parecerem desatualizados ou se precisar de libertar espaço.',
  confirm_clear_cache_title: 'Limpar a cache',
  confirm_clear_cache_message:
    'Tem a certeza de que pretende limpar a cache do mapa? Serão removidos todos os dados de mapa guardados.',
  clear: 'Limpar',

  // Storage
  storage_overview_desc: 'Acompanhe o armazenamento do seu dispositivo e aproveite melhor o espaço.',
  device_storage: 'Armazenamento do dispositivo',
  used: 'Utilizado',
  available_store: 'Disponível',
  total: 'Total',
  storage_status: 'Estado',
  storage_critical: 'Crítico',
  storage_low: 'Baixo',
  storage_moderate: 'Moderado',
  storage_good: 'Bom',
  storage_unavailable: 'Informação de armazenamento indisponível',
  storage_cleanup: 'Limpeza do armazenamento',
  cleanup_description: 'Remova os ficheiros temporários',
  cleanup_now: 'Limpar agora',
  cleaning_up: 'A limpar...',
  cleanup_confirm_title: 'Limpar o armazenamento',
  cleanup_confirm_message:
    'Os ficheiros temporários e os relatórios em cache serão removidos para libertar espaço. Continuar?',
  cleanup: 'Limpar',
  cleanup_warning:
    'Serão removidos os ficheiros temporários e a cache da aplicação. Os seus dados pessoais e as definições não serão afetados.',
  storage_cleanup_success: 'Ficheiros temporários removidos',
  storage_cleanup_failed: 'Não foi possível remover os ficheiros temporários',
  storage_tips: 'Dicas de armazenamento',
  tip_1: 'Limpe regularmente o armazenamento da aplicação para libertar espaço',
  tip_2: 'Elimine os relatórios transferidos de que já não precisa',
  tip_3: 'Mantenha pelo menos 1,5 GB livres para um desempenho ideal',

  // Feedback page
  loading_feedback_form: 'A carregar o formulário de sugestões...',
  unable_to_load_feedback: 'Não foi possível carregar o formulário de sugestões',
  try_again_or_contact_support: 'Tente novamente mais tarde ou contacte diretamente a nossa equipa de apoio.',
};
