import type * as english from '../en/search';

export const search: typeof english.search = {
  // Search bar and tabs
  searching: 'Aranıyor...',
  searchBoxTab12: 'Adres',
  district: 'Mahalle',
  searchBoxTab42: 'Parsel',
  search_listingno: 'İlan No',
  searchBoxTab332: 'UAVT',
  searchBoxTab22: 'Koord.',

  // Result badges
  search_address: 'ADRES',
  search_city: 'İL',
  search_county: 'İLÇE',
  search_district: 'MAHALLE',
  search_street: 'SOKAK',
  search_archive: 'ARŞİV',
  search_agent: 'DANIŞMAN',
  search_gated: 'SİTE',
  search_project: 'PROJE',
  FIRSAT: 'FIRSAT',

  // Fields and messages
  n_address_placeholder: 'Adres, mahalle, posta kodu, danışman...',
  search_searchresults: 'Arama sonuçları',
  search_latest: 'Son aramalar',
  AllCountries: 'Tüm Ülkeler',
  AllCities: 'Tüm İller',
  search: 'Ara',
  Ada: 'Ada',
  parcel: 'Parsel',
  redirecting_to_new_parcel: 'Yeni kayda yönlendiriliyorsunuz...',
  no_record_found_for_search:
    "Sonuç bulunamadı. Bilgileri kontrol edip tekrar deneyebilir ya da 'Adres' sekmesinden adres yazarak devam edebilirsiniz.",
  search_listingno_input: 'İlan numarası...',
  search_Id_placeholder: 'URL (Örn: https://ilanlar.example.com/ilan/123...)...',
  search_UAVT_placeholder: 'UAVT adres kodu...',
  Enlem: 'Enlem',
  Longitude: 'Boylam',
};
