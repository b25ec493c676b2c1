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

  // A country's name in one language is a key, so that it can be found again in another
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
