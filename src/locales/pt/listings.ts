import type * as english from '../en/listings';

export const listings: typeof english.listings = {
  // Not shown: the path segment of a listing's page on the web site
  ilan: 'imovel',

  // List of comparables
  comparable_table_property: 'Imóvel',
  active_listings: 'Verificação',
  comparable_daterange: 'Intervalo de datas',
  opp_section_count: 'N.º de divisões',
  no_result_comparable:
    'A sua pesquisa não devolveu resultados. Experimente alterar os filtros, escolher outra localização ou marcá-la no mapa.',
  remove_from_favorites: 'Remover favorito',

  // Listing detail
  listing_removed: 'The ad you were looking for was not found or was removed from publication.',
  listing_description: 'listing_description',
  read_more: 'Read more...',
  delisted: 'Retirado',
  gross: 'gross',
  proDetailLiving: 'Living Room',
  storeys: 'Storey',
  ground_floor: 'Ground Floor',
  and_before: 'and before',
  usage_owner: 'Owner Resides',
  usage_tenant: 'Tenant Resides',
  investment_score_desc:
    'The investment score calculated using AI, is evaluated out of 100 and the price, location and structural condition of the real estate, stated in the listing are taken into account.',
  neighborhood_statistics: 'District Statistics',
  area_demographics: 'Area Demographics',
  demographics: 'demographics',
  amenities: 'amenities',
  price_history: 'price_history',
  alarm_change: 'Data',
  month: 'month',

  // Factors of the investment score
  investment_yield_property: 'Rentabilidade',
  investment_city: 'City Investment Score',
  investment_county: 'County Investment Score',
  investment_district: 'District Investment Score',
  step3_help_h4_structural: 'Estado de edificação',
  School: 'Proximity to Schools',
  Transportation: 'Transportation',
  Health: 'Proximity to Health Services',
  Sports: 'Proximity to Sport Fields',
  Green: 'Proximity to Green Areas',
  Entertainment: 'Proximity to Entertainment',
  yaş: 'y.old',
  investmentscore_percent_high: 'It is {percent} higher than its comparables in the region.',
  investmentscore_percent_low: 'It is {percent} lower than its comparables in the region.',
  investmentscore_percent_price_high: "It's price is {percent} higher than Tavorin estimation.",
  investmentscore_percent_price_low: "It's price is {percent} lower than Tavorin estimation.",
  investmentscore_percent_rent_high: "Estimated rental income is {percent} higher than it's comparable in the region.",
  investmentscore_percent_rent_low: "Estimated rental income is {percent} lower than it's comparable in the region.",
  investmentscore_percent_unitprice_high: 'Its unit price is {percent} higher than its comparables in the region.',
  investmentscore_percent_unitprice_low: 'Its unit price is {percent} lower than its comparables in the region.',
  investmentscore_percent_age_high: 'It is {percent} older than its comparables in the region.',
  investmentscore_percent_age_low: 'It is {percent} younger than its comparables in the region.',
  investmentscor_facilities_high: 'It has {facilities} facilities more than its comparables in the region.',
  investmentscor_facilities_low: 'It has {facilities} facilities less than its comparables in the region.',

  // Features and views
  in_complex: 'Em condomínio fechado',
  propertyPossSport: 'propertyPossSport',
  propertyPossGenerator: 'propertyPossGenerator',
  propertyPossBuilding: 'Building/Estate Attendant',
  'Toplu Ulaşıma Yakın': 'Close to Public Transportation',
  'Doğalgaz Altyapısı': 'Gas Infrastructure',
  'Havaalanına Yakın': 'Close to Airport',
  'Şehir Manzarası': 'City View',
  'Doğa Manzarası': 'Nature View',
  'Göl Manzarası': 'Lake View',
  'Deniz Manzarası': 'Sea View',
  'Boğaz Manzarası': 'Bosporus View',
};
