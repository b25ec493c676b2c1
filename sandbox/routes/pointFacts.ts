import { isFarmland, parcelAt } from '../data/cadastre';
import { seeded } from '../data/random';
import { Country, Level, type Place, type Point, placeAt, placeFields } from '../geography';
import { type Fields, get } from '../server';

const pointOf = (query: Fields): Point => ({ latitude: query.number('lat'), longitude: query.number('lon') });

/** Peak ground acceleration, in g. */
function hazardOf(district: Place): number {
  const { CountryId, CityId } = placeFields(district);
  const regional = CountryId === Country.Turkey ? seeded('hazard', CityId).between(0.2, 0.7) : 0.12;
  return Number((regional * seeded('hazard', district.id).between(0.85, 1.15)).toFixed(3));
}

function zoningOf(parcel: Place) {
  const random = seeded('zoning', parcel.parent?.id ?? 0);
  const floors = random.integer(3, 8);
  const coverage = random.pick([0.25, 0.3, 0.35, 0.4]);
  const floorAreaRatio = (floors * coverage).toFixed(2);
  return {
    PLAN_ADI: `${placeFields(parcel).CountyName} 1/1000 İmar Planı`,
    TADILAT_ADI: random.pick(['', 'Plan Notu Değişikliği']),
    TASDIK_TARIHI: Date.UTC(random.integer(2006, 2022), random.integer(0, 11), random.integer(1, 28), 12),
    LEJAND_ADI: random.pick(['Konut Alanı', 'Konut Alanı', 'Ticaret + Konut Alanı']),
    EMSAL: floorAreaRatio,
    KAKS: floorAreaRatio,
    MAKS_TAKS: coverage.toFixed(2),
    MIN_TAKS: '0.20',
    HMAX: random.chance(0.15) ? 'SERBEST' : (floors * 3 + 0.5).toFixed(2),
    KAT_ADEDI: String(floors),
    YAPIDUZENI: random.pick(['Ayrık', 'Bitişik', 'Blok']),
    ONCEKME: '5',
    YANCEKME: '3',
    ARKACEKME: '3',
    ACIKLAMA: random.chance(0.2) ? 'Plan notları geçerlidir.' : '',
  };
}

export const pointFactRoutes = [
  get('appUrl', '/risk', ({ query }) => {
    const district = placeAt(pointOf(query), Level.District);
    const features = district ? [{ type: 'Feature', geometry: null, properties: { value: hazardOf(district) } }] : [];
    return { type: 'FeatureCollection', features };
  }),

  get('appUrl', '/imar', ({ query }) => {
    const parcel = parcelAt(pointOf(query));
    return { features: parcel && !isFarmland(parcel) ? [{ attributes: zoningOf(parcel) }] : [] };
  }),
];
