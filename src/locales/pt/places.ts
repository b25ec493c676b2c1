import type * as english from '../en/places';

export const places: typeof english.places = {
  // Places and map levels
  World: 'Mundo',
  Turkiye: 'Turquia',
  Spain: 'Espanha',
  Portugal: 'Portugal',
  selected_location: 'Localização selecionada',
  unknown_address: 'Morada desconhecida',
  İlçe: 'Concelho',
  Mahalle: 'Freguesia',
  County: 'Concelho',
  District: 'Freguesia',
  searchBoxTab52: 'URL',

  // These keys are country names that may have been stored while the app was in another language
  Turquía: 'Turquia',
  Turquia: 'Turquia',
  Espanha: 'Espanha',
  İspanya: 'Espanha',
  Portekiz: 'Portugal',

  // Types of remembered searches
  city: 'Distrito',
  county: 'Concelho',

  // Country breadcrumbs
  Türkiye: 'Turquia',
  España: 'Espanha',
};
