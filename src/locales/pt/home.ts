/*
 * Carries the Portuguese texts of the home screen: the first-run slides, the guided tour, and the
 * labels and empty states of the investment and valuation tabs. Keys work in groups, so a slide's
 * main line sits beside a second line whose key adds "s", and a tour step's title beside a body
 * whose key adds "_desc". Nothing here runs; the object is read by key and typed against its
 * English counterpart. The tour describes gestures and where things are on screen, so a layout
 * change can make its text untrue.
 */
import type * as english from '../en/home';

/**
 * heading_at joins two values with a colon: "Investimento" and "Braga" give "Investimento: Braga".
 * The colon suits any place name, whereas a preposition would have to change with it, as in "em
 * Braga" but "no Porto". portfolio_error2 says "adicionar um", which refers back to the property
 * named in portfolio_error1, so it must be read after it. Two of the sort labels concern the
 * building's age, but sorting_youngupdate concerns the date of the update. The signed-out message
 * quotes the button 'Avaliar' and its corner, so both must match the screen.
 */
export const home: typeof english.home = {
  // First-run slides
  intro_1: 'Saiba em minutos quanto vale o seu imóvel e acompanhe a sua evolução.',
  intro_1s: 'Permita as notificações e avisamos sempre que algo mudar.',
  intro_2: 'Trate rapidamente de todos os seus assuntos imobiliários com o Ilvar, o assistente imobiliário com IA.',
  intro_2s: 'Sem formulários: basta dizer o que precisa.',
  intro_3: 'Descubra tendências de preços, análises de mercado e oportunidades de investimento.',
  intro_3s: 'Permita o acesso à localização para começar pela sua zona.',
  intro_4: 'Trabalhe com os melhores consultores imobiliários da sua zona.',
  intro_4s: 'Venda o seu imóvel pelo valor certo.',
  intro_5:
    'É profissional do imobiliário? Domine a sua zona, defina preços com dados e faça a gestão dos seus clientes.',
  intro_5s: 'Aumente os seus ganhos com a Tavorin.',

  // Tutorial
  home_tutorial_welcome: 'Guia de utilização da Tavorin',
  home_tutorial_welcome_desc:
    'O ecrã inicial reúne tudo o que precisa para os seus assuntos imobiliários. Vamos fazer uma breve visita.',
  home_tutorial_profile: 'Perfil e menu',
  home_tutorial_profile_desc: 'Toque na sua imagem de perfil para abrir o menu principal, as definições e a sua conta.',
  home_tutorial_currency: 'Seletor de moeda',
  home_tutorial_currency_desc: 'Altere a moeda em que são apresentados os valores e os dados do mercado.',
  home_tutorial_map: 'Vista de mapa',
  home_tutorial_map_desc: 'Mude para a vista de mapa para ver nele os imóveis e os dados do mercado.',
  home_tutorial_search: 'Pesquisar imóveis',
  home_tutorial_search_desc: 'Utilize a pesquisa para encontrar imóveis, moradas e locais.',
  home_tutorial_find_location: 'A minha localização',
  home_tutorial_find_location_desc: 'Toque neste botão para ir para a sua localização atual.',
  home_tutorial_search_back: 'Voltar atrás',
  home_tutorial_search_back_desc: 'Utilize o botão de voltar para subir um nível ou limpar a pesquisa.',
  home_tutorial_actions: 'Ações rápidas',
  home_tutorial_actions_desc:
    'Utilize o botão flutuante para aceder rapidamente a funcionalidades essenciais, como criar avaliações, falar com o Ilvar sobre o tema e muito mais.',
  home_tutorial_expand_actions: 'Expandir o menu de ações',
  home_tutorial_expand_actions_desc: 'Toque na seta para ver mais ações rápidas.',

  // Sections
  activate_location_description: 'Para ver o valor dos imóveis da sua zona é necessário o acesso à localização.',
  sale_from_owner_preview: 'De particulares',
  home_investment: 'Investimento',
  value_promedio_menu2: 'Médias',
  heading_at: '{heading}: {place}',
  valuation_res2: 'Habitação',
  commercial_short: 'Comercial',
  land_short: 'Rústico',

  // Investment tab
  not_investment_yet:
    'Ainda não há imóveis para investimento nesta zona com os critérios escolhidos. Experimente uma zona mais alargada ou altere os filtros, se existirem.',
  comparable_publisher: 'Origem',
  sorting_priceadvantage: 'Vantagem de preço',
  sorting_amortization: 'Prazo de retorno',
  sorting_young: 'Edifício mais recente',
  sorting_old: 'Edifício mais antigo',
  sorting_youngupdate: 'Data de atualização',

  // Valuations tab
  portfolio_error1: 'Não tem nenhum imóvel nesta zona.',
  portfolio_error2: 'Pode adicionar um e começar a acompanhar a evolução do seu valor.',
  portfolio_error_nologin:
    "Inicie sessão para ver as suas avaliações. Pode começar uma com o botão 'Avaliar', no canto inferior direito.",
  opportunity_pill1: 'Quartos',
  contact_status: 'Associação de contacto',
  has_contact: 'Com contacto',
  no_contact: 'Sem contacto',
};
