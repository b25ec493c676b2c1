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

  // These keys are country names that may have been stored while the app was in another language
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
