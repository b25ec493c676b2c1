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

  // A country's name in one language is a key, so that it can be found again in another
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
