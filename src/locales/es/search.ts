/*
 * Provides the Spanish texts for search: tabs, result badges, placeholders and messages. Badges
 * are stored in capitals, so `search_district` and `district` are separate entries for one word.
 */
import type * as english from '../en/search';

/**
 * The message for an empty result sends the user to the tab 'Dirección' by name, so it must change
 * along with `searchBoxTab12`. City, county and district stand for provincia, municipio and
 * barrio; keep those three levels apart when rewording.
 */
export const search: typeof english.search = {
  // Search bar and tabs
  searching: 'Buscando...',
  searchBoxTab12: 'Dirección',
  district: 'Barrio',
  searchBoxTab42: 'Parcela',
  search_listingno: 'N.º de anuncio',
  searchBoxTab332: 'Código',
  searchBoxTab22: 'Coord.',

  // Result badges
  search_address: 'DIRECCIÓN',
  search_city: 'PROVINCIA',
  search_county: 'MUNICIPIO',
  search_district: 'BARRIO',
  search_street: 'CALLE',
  search_archive: 'ARCHIVO',
  search_agent: 'AGENTE',
  search_gated: 'URBANIZACIÓN',
  search_project: 'PROMOCIÓN',
  FIRSAT: 'OPORTUNIDAD',

  // Fields and messages
  n_address_placeholder: 'Dirección, barrio, código postal, agente...',
  search_searchresults: 'Resultados de la búsqueda',
  search_latest: 'Últimas búsquedas',
  AllCountries: 'Todos los países',
  AllCities: 'Todas las provincias',
  search: 'Buscar',
  Ada: 'Manzana',
  parcel: 'Parcela',
  redirecting_to_new_parcel: 'Te llevamos al nuevo registro...',
  no_record_found_for_search:
    "No se han encontrado resultados. Revisa los datos e inténtalo de nuevo, o escribe la dirección en la pestaña 'Dirección'.",
  search_listingno_input: 'Número de anuncio...',
  search_Id_placeholder: 'URL (ej.: https://listings.example.com/id/123...)...',
  search_UAVT_placeholder: 'Código UAVT (solo TR)',
  Enlem: 'Latitud',
  Longitude: 'Longitud',
};
