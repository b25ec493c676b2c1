/*
 * Turns the topic of an assistant's answer into the widgets that go with it. Each topic name maps
 * to a builder that takes the ground and the subject and returns a list of widgets, which can be
 * empty. Region cards describe the subject's place as it stands, while agents and listings are
 * first narrowed to the district around its point. The sampler runs the other builders on the same
 * subject and keeps the first card from each.
 */
import type { ChatWidget } from '@/core/records/chatThread';
import { addressLinesOf, Level, type Place, type Point, placeAt, placeFields } from '../../geography';
import { photoUrl } from '../../media/pictureUrls';
import type { Ground } from '../../server/call';
import { agentRow, agentsIn } from '../agents';
import { analysisOf, investmentRow, isOpportunity, listingsIn, valuationOf } from '../listings';
import { propertiesOf } from '../properties';
import type { Topic } from './wording';

/** What a question is about. */
export interface Subject {
  userId: string;
  /** A city, a county or a district. */
  place: Place;
  point: Point;
}

type Cards = (ground: Ground, subject: Subject) => ChatWidget[];

const MOST_CARDS = 3;

/**
 * City and County keep their own level; a place of another level is labelled District. The
 * coordinates are those of the place's centre, not of the subject's point.
 */
function regionCard(type: string, place: Place): ChatWidget {
  const names = placeFields(place);
  return {
    type,
    countryId: names.CountryId,
    cityId: names.CityId,
    countyId: names.CountyId,
    districtId: names.DistrictId,
    level: [Level.City, Level.County].find((level) => level === place.level) ?? Level.District,
    countryName: names.CountryName,
    cityName: names.CityName,
    countyName: names.CountyName,
    districtName: names.DistrictName,
    ...place.center,
  };
}

/**
 * Where no district is found at the point, the subject's own place stands in, so callers get a
 * place either way.
 */
const districtOf = ({ point, place }: Subject) => placeAt(point, Level.District) ?? place;

/**
 * `satisfies` checks the builders but keeps their literal keys, which lets the compiler prove
 * below that no topic lacks a builder.
 */
const cardsOfOneKind = {
  trend: (_, { place }) => [{ ...regionCard('trend', place), result: { PropertyCategory: 1, PropertyType: 4 } }],

  demographics: (_, { place }) => [regionCard('demographics', place)],

  location: (_, { point, place }) => [
    { type: 'location', ...point, address: addressLinesOf(placeAt(point, Level.Parcel) ?? place).join(', ') },
  ],

  // A user without properties gets an empty list, and so no card.
  valuation: ({ state, settings }, { userId }) =>
    propertiesOf(state, userId)
      .slice(0, 1)
      .map(({ record, place }) => ({
        type: 'valuation',
        PropertyId: record.Id,
        name: record.Name ?? place.name,
        image: photoUrl(settings, 'apartment', record.Id),
      })),

  agents: (ground, subject) =>
    agentsIn(ground, districtOf(subject))
      .slice(0, MOST_CARDS)
      .map((agent) => {
        const row = agentRow(ground, agent);
        const { CityName, CountyName } = placeFields(districtOf(subject));
        return {
          type: 'agents',
          id: agent.id,
          name: agent.name,
          surname: agent.surName,
          cityName: CityName,
          countyName: CountyName,
          AvatarUrl: agent.avatarUrl ?? '',
          allMarketingTime: row.AllMarketingTime,
          all_Sale_Median: row.All_Sale_Median,
          currencyId: row.CurrencyId,
        };
      }),

  // The filter makes a new array, so the in-place sort does not reorder the one that listingsIn
  // returned.
  listings: ({ settings }, subject) =>
    listingsIn(districtOf(subject))
      .filter(isOpportunity)
      .sort((a, b) => analysisOf(b).InvestmentTotalPoint - analysisOf(a).InvestmentTotalPoint)
      .slice(0, MOST_CARDS)
      .map((listing) => {
        const row = investmentRow(settings, listing);
        const { Amortization, Yield } = valuationOf(listing);
        // A price of 2,500,000 for an area of 120 gives a unit price of 20,833.
        return {
          type: 'comparable',
          title: listing.title,
          image: row.Image,
          unitPrice: Math.round(listing.price / listing.area),
          update_date: listing.updatedAt,
          result: { ...row, Amortization, Yield },
        };
      }),

  support: () => [{ type: 'support' }],
} satisfies Record<string, Cards>;

export const cardsOf: Record<Topic['name'], Cards> = {
  ...cardsOfOneKind,
  /** One of each, and one of a kind that the app does not know. */
  sampler: (ground, subject) => [
    ...Object.values<Cards>(cardsOfOneKind).flatMap((cards) => cards(ground, subject).slice(0, 1)),
    { type: 'weather', ...subject.point },
  ],
};
