/*
 * Draws one whole property listing for a given id, district and point. The type is picked first,
 * because the area, the building, the prices and the attributes follow from it; the building and
 * the lister then have functions of their own. They all take from the one generator passed in, so
 * adding, removing or moving a draw changes whatever is drawn after it. The dates also depend on
 * the current day.
 */
import { Country, type Place, type Point, placeFields } from '../../geography';
import { askingPrice, currencyOf, pricePerSquareMetre } from '../prices';
import type { Random } from '../random';
import { DAY, serverTime } from '../time';
import { flagCodes, type ListingType, listingTypes } from './types';
import { type Wording, wordingOf } from './wording';

export const Source = { Other: 0, Owner: 1, Agent: 2, Builder: 3, Bank: 4 } as const;

interface Building {
  rooms: number;
  livingRooms: number;
  bathrooms: number;
  floorCount: number;
  floor: number;
  age: number;
  heating: number;
  /** 1 the owner lives there, 2 a tenant, 3 vacant. */
  usage: number;
  isDuplex: boolean;
  facades: number[];
}

interface Lister {
  source: number;
  name: string;
  /** The agent behind an office's name. */
  person?: string;
  /**
   * Two for an agent, one for a builder or a bank, and possibly none for anybody else.
   */
  phones: string[];
}

export interface Listing {
  id: number;
  district: Place;
  point: Point;
  type: ListingType;
  title: string;
  description: string;
  isForRent: boolean;
  area: number;
  currency: number;
  /**
   * What is asked: a month's rent if isForRent, otherwise the price of a sale.
   */
  price: number;
  /** What the place's prices make the property worth: for sale, and as a month's rent. */
  value: number;
  rent: number;
  /** The service has valued and scored it. */
  isInvestment: boolean;
  isActive: boolean;
  isVerified: boolean;
  allowsLoan: boolean;
  createdAt: string;
  updatedAt: string;
  lastSeenAt: string;
  lister: Lister;
  /** None for land. */
  building?: Building;
  attributes: number[];
  views: number[];
}

/**
 * Each type is repeated as often as its share, so that an even pick is weighted: a share of 3
 * comes up three times as often as a share of 1.
 */
const typesByShare = Object.values<ListingType>(listingTypes).flatMap((type) =>
  Array.from({ length: type.share }, () => type),
);
// biome-ignore format: a table
const sourcesByShare = [
  Source.Agent, Source.Agent, Source.Agent, Source.Agent, Source.Agent, Source.Agent, Source.Agent,
  Source.Owner, Source.Owner, Source.Owner, Source.Owner, Source.Builder, Source.Bank, Source.Other,
];
const buildingAttributes = [...Object.values(flagCodes.attributes), 320, 340, 370];
const landAttributes = [170, 175, 180, 185, 190, 200, 230, 250];

/**
 * Each code has its own chance, so the result keeps the order of the codes and can be empty.
 */
const some = (codes: number[], share: number, random: Random) => codes.filter(() => random.chance(share));

function drawBuilding(type: ListingType, area: number, countryId: number, random: Random): Building {
  const isHouse = type === listingTypes.house;
  // Drawn before the floor, which may not lie above it. Houses and shops are put on floor 0.
  const floorCount = isHouse ? random.integer(1, 3) : random.integer(3, 14);
  // One room for every 42 square metres, kept between 1 and 6: 100 gives 2, 20 would round to 0
  // and gives 1, and 300 would be 7 and gives 6.
  const rooms = Math.min(6, Math.max(1, Math.round(area / 42)));
  // The power in `age` favours newer buildings: a draw of 0.5 becomes about 0.33, so 13 years and
  // not 21.
  return {
    rooms,
    livingRooms: rooms > 3 && random.chance(0.4) ? 2 : 1,
    bathrooms: Math.ceil(rooms / 2),
    floorCount,
    floor: isHouse || type === listingTypes.shop ? 0 : random.integer(0, floorCount),
    age: Math.floor(random.next() ** 1.6 * 42),
    heating: random.pick(countryId === Country.Turkey ? [50, 50, 50, 60, 70, 80, 90] : [40, 50, 90]),
    usage: random.integer(1, 3),
    isDuplex: type.kind === 'housing' && area > 140 && random.chance(0.4),
    facades: random.shuffle(Object.values(flagCodes.facades)).slice(0, 2),
  };
}

function drawLister(wording: Wording, random: Random): Lister {
  // Seven of the fourteen entries are agents and four are owners, so about half of the listings
  // come from agents.
  const source = random.pick(sourcesByShare);
  const person = random.pick(wording.people);
  // Both numbers are drawn whatever the source, although only an agent shows the second. The later
  // draws therefore don't depend on who is selling.
  const [phone, secondPhone] = [wording.phone(random), wording.phone(random)];
  if (source === Source.Agent) {
    return { source, name: random.pick(wording.offices), person, phones: [phone, secondPhone] };
  }
  if (source === Source.Builder) return { source, name: random.pick(wording.builders), phones: [phone] };
  if (source === Source.Bank) return { source, name: random.pick(wording.banks), phones: [phone] };
  // Some owners keep their number to themselves.
  return { source, name: person, phones: random.chance(0.75) ? [phone] : [] };
}

/** Counted from midnight, so that a listing reads the same all day. */
const daysBeforeToday = (days: number) => serverTime(Math.floor(Date.now() / DAY) * DAY - Math.round(days * DAY));

export function drawListing(id: number, district: Place, point: Point, random: Random): Listing {
  const { CountryId } = placeFields(district);
  const wording = wordingOf(CountryId);
  const type = random.pick(typesByShare);
  // Rounded to the nearest five square metres: 87.6 becomes 90.
  const area = Math.round(random.between(...type.area) / 5) * 5;
  const building = type.category === 3 ? undefined : drawBuilding(type, area, CountryId, random);
  // Land has no building, so it is for sale only, and the chance is not even drawn for it.
  const isForRent = building !== undefined && random.chance(0.25);

  // Each year of age takes off 0.003, so 1.0 at twenty years becomes 0.94. Land loses nothing.
  const quality = random.between(0.92, 1.15) - (building?.age ?? 0) * 0.003;
  // At 2,000 a square metre, 100 square metres of quality 0.94 are worth 188,000. Both values are
  // worked out for every listing, whichever way it is offered.
  const worth = (forRent: boolean) => pricePerSquareMetre(district, { category: type.kind, forRent }) * area * quality;
  const [value, rent] = [worth(false), worth(true)];

  const isActive = random.chance(0.85);
  const created = random.between(2, 150);
  // These are days before today, so a smaller number is later. An inactive listing created 100
  // days ago was last seen 5 to 60 days ago. The update falls in the last 30% of the time between:
  // with 100 and 20, a draw of 0.25 gives 20 + 80 × 0.25 = 40.
  const lastSeen = isActive ? 0 : created * random.between(0.05, 0.6);
  // Only housing passes its rooms to the title, though other buildings have a count as well.
  const facts = {
    type: type.names[wording.language],
    district: district.name,
    area,
    isForRent,
    rooms: type.kind === 'housing' ? building?.rooms : undefined,
  };
  const title = wording.title(facts, random.pick(wording.appeals));

  // The asking price strays up to 12% from the worth: for 188,000 it lies between 165,440 and
  // 210,560 before askingPrice has its turn.
  return {
    id,
    district,
    point,
    type,
    title,
    description: `${title}. ${random.shuffle(wording.sentences).slice(0, 4).join(' ')}`,
    isForRent,
    area,
    currency: currencyOf(district),
    price: askingPrice((isForRent ? rent : value) * random.between(0.88, 1.12)),
    value,
    rent,
    isInvestment: type.kind === 'housing' && random.chance(0.45),
    isActive,
    isVerified: random.chance(0.8),
    allowsLoan: !isForRent && random.chance(0.7),
    createdAt: daysBeforeToday(created),
    updatedAt: daysBeforeToday(lastSeen + (created - lastSeen) * random.between(0, 0.3)),
    lastSeenAt: daysBeforeToday(lastSeen),
    lister: drawLister(wording, random),
    building,
    attributes: building ? some(buildingAttributes, 0.3, random) : some(landAttributes, 0.5, random),
    views: some(Object.values(flagCodes.views), 0.22, random),
  };
}
