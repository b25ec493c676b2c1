import type * as english from '../en/places';

export const places: typeof english.places = {
  // Places and map levels
  World: 'Dünya',
  Turkiye: 'Türkiye',
  Spain: 'İspanya',
  Portugal: 'Portekiz',
  selected_location: 'Seçilen Konum',
  unknown_address: 'Bilinmeyen Adres',
  İlçe: 'İlçe',
  Mahalle: 'Mahalle',
  County: 'İlçe',
  District: 'Mahalle',
  searchBoxTab52: 'URL',

  // These keys are country names that may have been stored while the app was in another language
  Turquía: 'Türkiye',
  Turquia: 'Türkiye',
  Espanha: 'İspanya',
  İspanya: 'İspanya',
  Portekiz: 'Portekiz',

  // Types of remembered searches
  city: 'İl',
  county: 'İlçe',

  // Country breadcrumbs
  Türkiye: 'Türkiye',
  España: 'İspanya',
};
