/*
 * Makes up election results for a place and names the winner in each of its regions. The place's
 * country selects the elections, and each election's ballot is turned into shares that depend on
 * the place's affluence and on a leaning of its own. The generators are seeded by place and
 * election, so nothing is stored and a repeated call gives the same result. A region's winner
 * comes from the same calculation as its full result, so the two agree.
 */
import type { ElectionRecord, ElectionResult } from '../../../src/core/records/election';
import { ancestorAt, Country, Level, type Place, placeFields } from '../../geography';
import { seeded } from '../random';
import { affluenceOf, type Mix, percent, populationOf, sharesOf } from './population';

/** Every party and candidate is invented. */
// biome-ignore format: a table
const ballots = {
  parties: { 'Ufuk Partisi': [34, -0.5], 'Çınar Partisi': [28, 0.5], 'Yayla Partisi': [13, -0.6], 'Liman Partisi': [10, 0.2], 'Başak Partisi': [7], Bağımsız: [2] },
  candidates: { 'Selim Aydoğan': [45, -0.4], 'Nermin Koral': [42, 0.4], 'Tarık Uysal': [6], 'Gül Erten': [1] },
  runOff: { 'Selim Aydoğan': [51, -0.4], 'Nermin Koral': [49, 0.4] },
  referendum: { Evet: [51, -0.5], Hayır: [49, 0.5] },
  spain: { 'Partido Horizonte': [33, 0.3], 'Unión del Olivo': [31, -0.3], 'Alianza Faro': [13], 'Marea Clara': [11] },
  portugal: { 'Partido Horizonte': [30, 0.3], 'União do Sobreiro': [29, -0.3], 'Aliança Farol': [17], 'Maré Clara': [6] },
} satisfies Record<string, Mix>;

/**
 * Elections that share a ballot still differ, because the code is part of the seed. Changing a
 * code therefore changes the results.
 */
type Election = readonly [code: string, title: string, ballot: Mix];

/** As the service lists them: not by date. */
// biome-ignore format: a table
const electionsByCountry: Record<number, readonly Election[]> = {
  [Country.Turkey]: [
    ['2018genelseçim', '2018 Genel Seçim Sonuçları', ballots.parties],
    ['2017anayasareferandumu', '2017 Anayasa Referandumu', ballots.referendum],
    ['2019yerelseçimbelediyemeclisi', '2019 Yerel Seçim Belediye Meclisi', ballots.parties],
    ['2023genelseçim', '2023 Genel Seçim Sonuçları', ballots.parties],
    ['2023cumhurbaşkanlığı1tur', '2023 Cumhurbaşkanlığı 1. Tur Seçim Sonuçları', ballots.candidates],
    ['2023cumhurbaşkanlığı2tur', '2023 Cumhurbaşkanlığı 2. Tur Seçim Sonuçları', ballots.runOff],
    ['2024yerelseçimbelediyebaşkanlığı', '2024 Yerel Seçim Belediye Başkanlığı', ballots.parties],
    ['2024yerelseçimbelediyemeclisüyeliği', '2024 Yerel Seçim Belediye Meclis Üyeliği', ballots.parties],
  ],
  [Country.Spain]: [['2023genelseçim', '2023 Genel Seçim Sonuçları', ballots.spain]],
  [Country.Portugal]: [['2024genelseçim', '2024 Genel Seçim Sonuçları', ballots.portugal]],
};

const VOTES_PER_RESIDENT = 0.63;

/** The winner comes first. */
function resultsOf(place: Place, [code, , ballot]: Election): ElectionResult[] {
  const random = seeded('election', code, place.level, place.id);
  // A place keeps its leaning from one election to the next. Affluence is counted half, or no dear city would be mixed.
  const leaning = affluenceOf(place) / 2 + seeded('leaning', place.level, place.id).between(-0.6, 0.6);
  // With 100,000 residents this is 63,000 votes before the draw, and between 57,960 and 66,150
  // after it. The draw precedes those in sharesOf on the same generator, so moving it would change
  // the shares too.
  const votes = populationOf(place) * VOTES_PER_RESIDENT * random.between(0.92, 1.05);

  // The leaning takes the place of affluence here. At 0.5 and before the random factors, the
  // referendum's weights 51 and 49 become about 39.7 and 62.9, so Hayır leads with some 61%.
  return sharesOf(ballot, leaning, random)
    .sort(([, a], [, b]) => b - a)
    .map(([Secenek, share]) => ({ Secenek, OySayisi: Math.round(votes * share), Oran: percent(share) }));
}

export function electionsOf(place: Place, regions: readonly Place[]): ElectionRecord[] {
  // A country that has no elections listed, or a place without a country, gives an empty list.
  const elections = electionsByCountry[ancestorAt(place, Level.Country)?.id ?? 0] ?? [];

  return elections.map((election) => ({
    Code: election[0],
    Title: election[1],
    Secenekler: resultsOf(place, election),
    Winners: regions.map((region) => {
      // The regions are measured by the elections of the place's country, not looked up by their
      // own.
      const { CountryId, CityId, CountyId, DistrictId } = placeFields(region);
      return { CountryId, CityId, CountyId, DistrictId, Option: resultsOf(region, election)[0]?.Secenek ?? '' };
    }),
  }));
}
