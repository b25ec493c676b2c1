import type * as english from '../en/search';

export const search: typeof english.search = {
  // Search bar and tabs
  searching: 'A pesquisar...',
  searchBoxTab12: 'Morada',
  district: 'Freguesia',
  searchBoxTab42: 'Parcela',
  search_listingno: 'N.º do anúncio',
  searchBoxTab332: 'Código',
  searchBoxTab22: 'Coord.',

  // Result badges
  search_address: 'MORADA',
  search_city: 'DISTRITO',
  search_county: 'CONCELHO',
  search_district: 'FREGUESIA',
  search_street: 'RUA',
  search_archive: 'ARQUIVO',
  search_agent: 'CONSULTOR',
  search_gated: 'CONDOMÍNIO',
  search_project: 'EMPREENDIMENTO',
  FIRSAT: 'OPORTUNIDADE',

  // Fields and messages
  n_address_placeholder: 'Morada, freguesia, código postal, consultor...',
  search_searchresults: 'Resultados da pesquisa',
  search_latest: 'Últimas pesquisas',
  AllCountries: 'Todos os países',
  AllCities: 'Todos os distritos',
  search: 'Pesquisar',
  Ada: 'Quarteirão',
  parcel: 'Parcela',
  redirecting_to_new_parcel: 'A redirecionar para o novo registo...',
  no_record_found_for_search:
    "Nenhum resultado encontrado. Verifique os dados e tente novamente, ou escreva a morada no separador 'Morada'.",
  search_listingno_input: 'Número do anúncio...',
  search_Id_placeholder: 'URL (ex.: https://listings.example.com/id/123...)...',
  search_UAVT_placeholder: 'Código UAVT (só TR)',
  Enlem: 'Latitude',
  Longitude: 'Longitude',
};
