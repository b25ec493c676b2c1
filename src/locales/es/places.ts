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

  // These keys are country names that may have been stored while the app was in another language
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
