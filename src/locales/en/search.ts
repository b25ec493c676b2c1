export const search = {
  // Search bar and tabs
  searching: 'Searching...',
  searchBoxTab12: 'Address',
  district: 'District',
  searchBoxTab42: 'Parcel',
  search_listingno: 'Listing No',
  searchBoxTab332: 'Code',
  searchBoxTab22: 'Coord.',

  // Result badges
  search_address: 'ADDRESS',
  search_city: 'CITY',
  search_county: 'COUNTY',
  search_district: 'DISTRICT',
  search_street: 'STREET',
  search_archive: 'ARCHIVE',
  search_agent: 'AGENT',
  search_gated: 'GATED COM.',
  search_project: 'PROJECT',
  FIRSAT: 'DEAL',

  // Fields and messages
  n_address_placeholder: 'Address, district, postal code, agent...',
  search_searchresults: 'Search results',
  search_latest: 'Last searches',
  AllCountries: 'All Countries',
  AllCities: 'All Cities',
  search: 'Search',
  Ada: 'Block',
  parcel: 'Plot',
  redirecting_to_new_parcel: 'Redirecting to the new record...',
  no_record_found_for_search:
    "No results found. You can check the information and try again or continue by typing address from the 'Search' tab.",
  search_listingno_input: 'Listing number...',
  search_Id_placeholder: 'URL (Ex: https://listings.example.com/id/123...)...',
  search_UAVT_placeholder: 'Enter address code (Only TR)...',
  Enlem: 'Latitude',
  Longitude: 'Longitude',
};
