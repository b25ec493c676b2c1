/*
 * Holds the Spanish wording for listings: the list of comparables, the detail page, the reasons
 * behind an investment score, and property features. Each entry is a fixed string, and those with
 * a name in braces are templates to be filled in before display. Score reasons come in pairs, one
 * for a figure above the comparables or the estimate and one for a figure below, so the direction
 * lies in the choice of key and not in the number. Many feature keys are Turkish phrases, which
 * makes the table a translation from those phrases into Spanish as well as a set of labels.
 */
import type * as english from '../en/listings';

/**
 * Keep the names in braces exactly as they are, since a renamed one no longer matches the value
 * passed in. No text adds a percent sign, so {percent} has to bring its own, and without a minus:
 * a price of 88 against 100 takes the low text with 12%, because "inferior" already says it is
 * less. {ordinal} stands before the feminine "planta", as in "3.ª planta". Turkish keys must match
 * letter for letter, including ı, ş and ğ. The value of `ilan` goes into web addresses, so keep it
 * free of spaces and accents; rewording it changes those addresses.
 */
export const listings: typeof english.listings = {
  // Part of the web address of a listing's page. No screen shows this text
  ilan: 'inmueble',

  // List of comparables
  comparable_table_property: 'Inmueble',
  active_listings: 'Verificación',
  comparable_daterange: 'Rango de fechas',
  opp_section_count: 'N.º de estancias',
  no_result_comparable:
    'Tu búsqueda no ha dado resultados. Prueba a cambiar los filtros, elegir otra ubicación o marcarla en el mapa.',
  remove_from_favorites: 'Quitar favorito',

  // Listing detail
  listing_removed: 'El anuncio que buscas no existe o se ha retirado.',
  listing_description: 'Descripción del anuncio',
  read_more: 'Leer más...',
  delisted: 'Retirado',
  gross: 'construidos',
  proDetailLiving: 'Salón(es)',
  storeys: 'Planta(s)',
  ground_floor: 'Planta baja',
  nth_floor: '{ordinal} planta',
  and_before: 'o antes',
  usage_owner: 'Vive el propietario',
  usage_tenant: 'Vive un inquilino',
  investment_score_desc:
    'La puntuación de inversión, calculada con IA, se da sobre 100 y tiene en cuenta el precio, la ubicación y el estado del inmueble que figuran en el anuncio.',
  neighborhood_statistics: 'Estadísticas del barrio',
  area_demographics: 'Demografía de la zona',
  demographics: 'Demografía',
  amenities: 'Servicios cercanos',
  price_history: 'Historial de precios',
  alarm_change: 'Fecha',
  month: 'mes(es)',

  // Factors of the investment score
  investment_yield_property: 'Rentabilidad',
  investment_city: 'Puntuación de inversión de la provincia',
  investment_county: 'Puntuación de inversión del municipio',
  investment_district: 'Puntuación de inversión del barrio',
  step3_help_h4_structural: 'Estado del inmueble',
  School: 'Proximidad a colegios',
  Transportation: 'Proximidad al transporte',
  Health: 'Proximidad a servicios sanitarios',
  Sports: 'Proximidad a zonas deportivas',
  Green: 'Proximidad a zonas verdes',
  Entertainment: 'Proximidad a zonas de ocio',
  yaş: 'año(s)',
  investmentscore_percent_high: 'Es un {percent} superior a sus comparables de la zona.',
  investmentscore_percent_low: 'Es un {percent} inferior a sus comparables de la zona.',
  investmentscore_percent_price_high: 'Su precio es un {percent} superior a la estimación de Tavorin.',
  investmentscore_percent_price_low: 'Su precio es un {percent} inferior a la estimación de Tavorin.',
  investmentscore_percent_rent_high:
    'Los ingresos estimados por alquiler son un {percent} superiores a los de sus comparables de la zona.',
  investmentscore_percent_rent_low:
    'Los ingresos estimados por alquiler son un {percent} inferiores a los de sus comparables de la zona.',
  investmentscore_percent_unitprice_high:
    'Su precio unitario es un {percent} superior al de sus comparables de la zona.',
  investmentscore_percent_unitprice_low:
    'Su precio unitario es un {percent} inferior al de sus comparables de la zona.',
  investmentscore_percent_age_high: 'Tiene {percent} más que sus comparables de la zona.',
  investmentscore_percent_age_low: 'Tiene {percent} menos que sus comparables de la zona.',
  investmentscor_facilities_high: 'Tiene {facilities} elemento(s) de equipamiento más que sus comparables de la zona.',
  investmentscor_facilities_low: 'Tiene {facilities} elemento(s) de equipamiento menos que sus comparables de la zona.',

  // Features and views
  in_complex: 'En urbanización cerrada',
  propertyPossSport: 'Gimnasio',
  propertyPossGenerator: 'Generador',
  propertyPossBuilding: 'Conserje',
  'Toplu Ulaşıma Yakın': 'Cerca del transporte público',
  'Doğalgaz Altyapısı': 'Instalación de gas natural',
  'Havaalanına Yakın': 'Cerca del aeropuerto',
  'Şehir Manzarası': 'Vistas a la ciudad',
  'Doğa Manzarası': 'Vistas a la naturaleza',
  'Göl Manzarası': 'Vistas al lago',
  'Deniz Manzarası': 'Vistas al mar',
  'Boğaz Manzarası': 'Vistas al Bósforo',
};
