import type * as english from '../en/listings';

export const listings: typeof english.listings = {
  // Part of the web address of a listing's page. No screen shows this text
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
  listing_removed: 'O anúncio que procura não foi encontrado ou foi retirado.',
  listing_description: 'Descrição do anúncio',
  read_more: 'Ler mais...',
  delisted: 'Retirado',
  gross: 'brutos',
  proDetailLiving: 'Sala(s)',
  storeys: 'Piso(s)',
  ground_floor: 'Rés-do-chão',
  nth_floor: '{ordinal} piso',
  and_before: 'ou antes',
  usage_owner: 'Habitado pelo proprietário',
  usage_tenant: 'Habitado por inquilino',
  investment_score_desc:
    'A pontuação de investimento, calculada por IA, vai até 100 e tem em conta o preço, a localização e o estado do imóvel indicados no anúncio.',
  neighborhood_statistics: 'Estatísticas da freguesia',
  area_demographics: 'Demografia da zona',
  demographics: 'Demografia',
  amenities: 'Serviços próximos',
  price_history: 'Histórico de preços',
  alarm_change: 'Data',
  month: 'mês(es)',

  // Factors of the investment score
  investment_yield_property: 'Rentabilidade',
  investment_city: 'Pontuação de investimento do distrito',
  investment_county: 'Pontuação de investimento do concelho',
  investment_district: 'Pontuação de investimento da freguesia',
  step3_help_h4_structural: 'Estado do imóvel',
  School: 'Proximidade de escolas',
  Transportation: 'Proximidade de transportes',
  Health: 'Proximidade de serviços de saúde',
  Sports: 'Proximidade de recintos desportivos',
  Green: 'Proximidade de espaços verdes',
  Entertainment: 'Proximidade de zonas de lazer',
  yaş: 'ano(s)',
  investmentscore_percent_high: 'Está {percent} acima dos comparáveis da zona.',
  investmentscore_percent_low: 'Está {percent} abaixo dos comparáveis da zona.',
  investmentscore_percent_price_high: 'O preço é {percent} superior à estimativa da Tavorin.',
  investmentscore_percent_price_low: 'O preço é {percent} inferior à estimativa da Tavorin.',
  investmentscore_percent_rent_high: 'A renda estimada é {percent} superior à dos comparáveis da zona.',
  investmentscore_percent_rent_low: 'A renda estimada é {percent} inferior à dos comparáveis da zona.',
  investmentscore_percent_unitprice_high: 'O preço unitário é {percent} superior ao dos comparáveis da zona.',
  investmentscore_percent_unitprice_low: 'O preço unitário é {percent} inferior ao dos comparáveis da zona.',
  investmentscore_percent_age_high: 'Tem mais {percent} do que os comparáveis da zona.',
  investmentscore_percent_age_low: 'Tem menos {percent} do que os comparáveis da zona.',
  investmentscor_facilities_high: 'Tem mais {facilities} comodidade(s) do que os comparáveis da zona.',
  investmentscor_facilities_low: 'Tem menos {facilities} comodidade(s) do que os comparáveis da zona.',

  // Features and views
  in_complex: 'Em condomínio fechado',
  propertyPossSport: 'Ginásio',
  propertyPossGenerator: 'Gerador',
  propertyPossBuilding: 'Porteiro',
  'Toplu Ulaşıma Yakın': 'Perto de transportes públicos',
  'Doğalgaz Altyapısı': 'Instalação de gás natural',
  'Havaalanına Yakın': 'Perto do aeroporto',
  'Şehir Manzarası': 'Vista de cidade',
  'Doğa Manzarası': 'Vista de natureza',
  'Göl Manzarası': 'Vista de lago',
  'Deniz Manzarası': 'Vista de mar',
  'Boğaz Manzarası': 'Vista para o Bósforo',
};
