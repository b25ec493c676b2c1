export const places = {
  // Places and map levels
  World: 'World',
  Turkiye: 'Turkiye',
  Spain: 'Spain',
  Portugal: 'Portugal',
  selected_location: 'Selected Location',
  unknown_address: 'Unknown Address',
  İlçe: 'County',
  Mahalle: 'District',
  County: 'County',
  District: 'District',
  searchBoxTab52: 'URL',

  // A country's name in one language is a key, so that it can be found again in another
  Turquía: 'Turkiye',
  Turquia: 'Turkiye',
  Espanha: 'Spain',
  İspanya: 'Spain',
  Portekiz: 'Portugal',

  // Types of remembered searches
  city: 'City',
  county: 'County',

  // Country breadcrumbs
  Türkiye: 'Turkiye',
  España: 'Spain',
};
