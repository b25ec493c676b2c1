import type * as english from '../en/places';

export const places: typeof english.places = {
  // Places and map levels
  World: 'Mundo',
  Turkiye: 'Turquía',
  Spain: 'España',
  Portugal: 'Portugal',
  selected_location: 'Ubicación seleccionada',
  unknown_address: 'Dirección desconocida',
  İlçe: 'Municipio',
  Mahalle: 'Barrio',
  County: 'Municipio',
  District: 'Barrio',
  searchBoxTab52: 'URL',

  // A country's name in one language is a key, so that it can be found again in another
  Turquía: 'Turquía',
  Turquia: 'Turquía',
  Espanha: 'España',
  İspanya: 'España',
  Portekiz: 'Portugal',

  // Types of remembered searches
  city: 'Provincia',
  county: 'Municipio',

  // Country breadcrumbs
  Türkiye: 'Turquía',
  España: 'España',
};
