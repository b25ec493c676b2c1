import type * as english from '../en/profile';

export const profile: typeof english.profile = {
  // Invitation to rate the profile
  share_profile_rating_message:
    'Olá! Agradecia que visitasse o meu perfil na Tavorin e partilhasse a sua experiência com os meus serviços. A sua opinião é muito importante para mim.',
  share_profile_rating_title: 'Perfil de consultor imobiliário - Convite para classificar',

  // Visibility
  agent_visibility: 'Visibilidade do perfil',
  agent_list: 'Publicar o meu perfil e aparecer entre os melhores consultores',
  agent_list_phone: 'Número de telefone',
  agent_list_2: 'Mostrar o meu telefone no meu perfil',
  agent_list_periods: 'Prazo e preço de venda',
  agent_list_4: 'Mostrar no meu perfil o prazo e o preço médios de venda',
  agent_list_transactions: 'Número de transações',
  agent_list_5: 'Mostrar no meu perfil o número de transações dos últimos 3 meses',
  agent_list_3: 'Permitir e mostrar comentários no meu perfil',
  p_update_sharePhone_error: 'Tem primeiro de indicar o seu telefone nas definições da conta',
  spoken_language: 'Idiomas falados',
  agency_details: 'Dados da agência',
  not_set: 'Não definido',

  // About me
  about_me_intro: 'Mostre a sua personalidade! Edite abaixo o slogan e a descrição do seu perfil em vários idiomas.',
  about_me_tabs_info: 'Selecione o idioma que pretende editar.',
  consultant_yourMotto: 'Slogan',
  about_me_slogan_info: 'Escreva um slogan curto e apelativo para o seu perfil (máximo de 100 caracteres).',
  consultant_yourMotto_placeholder: 'O melhor valor no imobiliário',
  opportDetail_explanation_h3: 'Descrição',
  about_me_editor_info:
    'Escreva uma descrição detalhada sobre si (máximo de 1500 caracteres). Utilize a barra de ferramentas para a formatar.',
  translate_section_title: 'Traduzir o conteúdo',
  about_me_translate_info: 'Escolha o idioma para o qual pretende traduzir automaticamente o slogan e a descrição.',
  translate: 'Traduzir',
  translate_replaces: 'O texto que já tiver num idioma de destino será substituído. Pretende continuar?',

  // Agency
  agency_details_intro: 'Faça a gestão do nome e do logótipo da agência apresentados no seu perfil público.',
  consultant_name: 'Nome da agência',
  agency_details_name_info: 'Este nome identifica a sua agência (máximo de 50 caracteres).',
  consultant_name_placeholder: 'Imobiliária Exemplo',
  consultant_logo: 'Logótipo da agência',
  agency_details_logo_info:
    'Carregue o logótipo da sua agência. Recomenda-se uma imagem quadrada (p. ex., 500x500 píxeis)',
  click_to_upload_logo: 'Toque para carregar o logótipo',
  p_logo_error:
    'Só são aceites logótipos como imagem da agência. Carregue um logótipo em vez de uma fotografia ou outra imagem.',
  max_file_size_10mb: 'O ficheiro do logótipo não pode exceder 10 MB.',

  // Certificates and languages
  certificates_intro: 'Mostre a sua experiência adicionando os certificados e as qualificações que obteve.',
  add_new_certificate: 'Adicionar novo certificado',
  certificates_add_info: 'Introduza os dados do certificado e carregue o ficheiro para o mostrar no seu perfil.',
  cert_add: 'Adicionar certificado',
  your_certificates: 'Os seus certificados',
  no_certs_added: 'Ainda não adicionou certificados',
  no_certs_added_info: "Toque em 'Adicionar certificado' acima para começar.",
  agent_certs_file: 'Ficheiro do certificado',
  cert_title: 'Título do certificado',
  cert_desc: 'Descrição',
  cert_educator: 'Entidade emissora',
  cert_date: 'Data',
  cert_start_date: 'Início da formação',
  cert_end_date: 'Fim da formação',
  cert_city: 'Local',
  duration_hour: 'Duração (horas)',
  spoken_languages_intro:
    'Selecione os idiomas que fala. Ficam visíveis no seu perfil para que os outros saibam se podem comunicar bem consigo.',
};
