/*
 * Carries the Turkish text for lists of comparables, the detail page of a listing and the factors
 * behind its investment score. Besides complete sentences it holds short fragments, such as
 * "Katlı" or "ve öncesi", that make sense only next to a value. Factor sentences come in pairs
 * ending in _high and _low, one for each direction of the comparison. Key styles are mixed:
 * capitalised words, Turkish letters and whole Turkish phrases occur beside the usual lower-case
 * names. Lookups need the exact spelling, and the type derived from the English object catches a
 * key that differs by even one letter.
 */
import type * as english from '../en/listings';

/**
 * The {percent} sentences contain no percent sign, so the inserted value must bring it, in front
 * as Turkish writes it: "%12 daha yüksek". In the same way {ordinal} must carry its dot, so "3."
 * gives "3. Kat". High and low refer to the number, not to quality: for age, high means older and
 * low means newer. The keys beginning investmentscor_ are spelled without an e and must be used
 * that way. Phrase keys such as 'Deniz Manzarası' need quotes because of the space, while yaş is a
 * valid bare name. Here these phrases map to themselves, and rewording one means changing the
 * value, not the key.
 */
export const listings: typeof english.listings = {
  // Part of the web address of a listing's page. No screen shows this text
  ilan: 'emlak',

  // List of comparables
  comparable_table_property: 'Gayrimenkul',
  active_listings: 'Doğrulama',
  comparable_daterange: 'Tarih Aralığı',
  opp_section_count: 'Bölüm Sayısı',
  no_result_comparable:
    'Sorgunuz için sonuç bulunamadı. Filtreleri değiştirmeyi, yeni bir konum seçmeyi veya haritada işaretlemeyi deneyebilirsiniz.',
  remove_from_favorites: 'Favoriden Çıkar',

  // Listing detail
  listing_removed: 'Aradığınız ilan bulunamadı veya yayından kaldırıldı.',
  listing_description: 'İlan Açıklaması',
  read_more: 'Devamını oku...',
  delisted: 'Yayından Kalkmış',
  gross: 'Brüt',
  proDetailLiving: 'Salon',
  storeys: 'Katlı',
  ground_floor: 'Zemin Kat',
  nth_floor: '{ordinal} Kat',
  and_before: 've öncesi',
  usage_owner: 'Mülk Sahibi Oturuyor',
  usage_tenant: 'Kiracı Oturuyor',
  investment_score_desc:
    'Yapay zekâ ile hesaplanan yatırım puanı 100 üzerinden verilir; gayrimenkulün ilanda belirtilen fiyatı, konumu ve yapı durumu dikkate alınır.',
  neighborhood_statistics: 'Mahalle İstatistikleri',
  area_demographics: 'Bölge Demografisi',
  demographics: 'Demografi',
  amenities: 'Çevredeki Olanaklar',
  price_history: 'Fiyat Geçmişi',
  alarm_change: 'Tarih',
  month: 'ay',

  // Factors of the investment score
  investment_yield_property: 'Getiri',
  investment_city: 'İl Yatırım Puanı',
  investment_county: 'İlçe Yatırım Puanı',
  investment_district: 'Mahalle Yatırım Puanı',
  step3_help_h4_structural: 'Yapı Durumu',
  School: 'Okullara Yakınlık',
  Transportation: 'Ulaşıma Yakınlık',
  Health: 'Sağlık Hizmetlerine Yakınlık',
  Sports: 'Spor Alanlarına Yakınlık',
  Green: 'Yeşil Alanlara Yakınlık',
  Entertainment: 'Eğlence Mekânlarına Yakınlık',
  yaş: 'yıl',
  investmentscore_percent_high: 'Bölgedeki emsallerinden {percent} daha yüksek.',
  investmentscore_percent_low: 'Bölgedeki emsallerinden {percent} daha düşük.',
  investmentscore_percent_price_high: 'Fiyatı, Tavorin tahmininden {percent} daha yüksek.',
  investmentscore_percent_price_low: 'Fiyatı, Tavorin tahmininden {percent} daha düşük.',
  investmentscore_percent_rent_high: 'Tahmini kira geliri, bölgedeki emsallerinden {percent} daha yüksek.',
  investmentscore_percent_rent_low: 'Tahmini kira geliri, bölgedeki emsallerinden {percent} daha düşük.',
  investmentscore_percent_unitprice_high: 'Birim fiyatı, bölgedeki emsallerinden {percent} daha yüksek.',
  investmentscore_percent_unitprice_low: 'Birim fiyatı, bölgedeki emsallerinden {percent} daha düşük.',
  investmentscore_percent_age_high: 'Bölgedeki emsallerinden {percent} daha eski.',
  investmentscore_percent_age_low: 'Bölgedeki emsallerinden {percent} daha yeni.',
  investmentscor_facilities_high: 'Bölgedeki emsallerine göre {facilities} olanağı fazla.',
  investmentscor_facilities_low: 'Bölgedeki emsallerine göre {facilities} olanağı eksik.',

  // Features and views
  in_complex: 'Site İçerisinde',
  propertyPossSport: 'Spor Salonu',
  propertyPossGenerator: 'Jeneratör',
  propertyPossBuilding: 'Bina/Site Görevlisi',
  'Toplu Ulaşıma Yakın': 'Toplu Ulaşıma Yakın',
  'Doğalgaz Altyapısı': 'Doğalgaz Altyapısı',
  'Havaalanına Yakın': 'Havaalanına Yakın',
  'Şehir Manzarası': 'Şehir Manzarası',
  'Doğa Manzarası': 'Doğa Manzarası',
  'Göl Manzarası': 'Göl Manzarası',
  'Deniz Manzarası': 'Deniz Manzarası',
  'Boğaz Manzarası': 'Boğaz Manzarası',
};
