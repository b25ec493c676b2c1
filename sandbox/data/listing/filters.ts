import type { Fields } from '../../server';
import { convert } from '../currencyRates';
import type { Listing } from './draw';

type Test = (listing: Listing) => boolean;

/** The `PropertyType` that stands for every type of a category. */
const anyType: Record<number, number> = { 1: 4, 2: 5, 3: 5 };

/** Single years up to four, then 5-10, 11-15, 16-20 and older. */
const ageCode = (age: number) => (age < 5 ? 10 + age * 10 : 60 + [10, 15, 20].filter((most) => age > most).length * 10);

/** From below ground (1) to the top floor (6). */
function floorSegment(floor: number, floorCount: number): number {
  if (floor === floorCount) return 6;
  if (floor <= 1) return Math.max(floor, -1) + 2;
  return floor > floorCount / 2 ? 5 : 4;
}

/** "3v1" is three rooms and a living room, "5v" five rooms or more, "2" exactly two. */
function fitsRoomType(text: string, count: number, livingRooms?: number): boolean {
  const [rooms, rest] = text.split('v');
  if (rest === '') return count >= Number(rooms);
  return count === Number(rooms) && (rest === undefined || livingRooms === Number(rest));
}

/**
 * The filters that the listing searches share, as one test. Every filter is optional. The place and the source are
 * left to the caller, since the counts by source are taken before that filter.
 */
export function listingFilter(query: Fields, currency = query.optionalNumber('CurrencyId')): Test {
  const is = <Value>(wanted: Value | undefined, read: (listing: Listing) => Value | undefined): Test => {
    return (listing) => wanted === undefined || read(listing) === wanted;
  };
  const oneOf = (name: string, read: (listing: Listing) => (number | undefined)[]): Test => {
    const wanted = query.numbers(name);
    return (listing) => wanted.length === 0 || wanted.some((code) => read(listing).includes(code));
  };
  const within = (name: string, read: (listing: Listing) => number): Test => {
    const [least, most] = [query.optionalNumber(`${name}Min`) ?? 0, query.optionalNumber(`${name}Max`) ?? Infinity];
    return (listing) => read(listing) >= least && read(listing) <= most;
  };
  const roomType = (
    name: string,
    fits: (text: string, building: NonNullable<Listing['building']>) => boolean,
  ): Test => {
    const wanted = query.optionalText(name)?.split(',');
    return ({ building }) => !wanted || wanted.some((text) => building !== undefined && fits(text, building));
  };

  const type = query.optionalNumber('PropertyType');
  const inAskedCurrency = (amount: number, listing: Listing) =>
    convert(amount, listing.currency, currency ?? listing.currency);
  const attributes = query.numbers('Attributes');
  const [start, end] = [query.optionalText('StartDate') ?? '', query.optionalText('EndDate') ?? '9999'];

  const tests: Test[] = [
    is(query.optionalNumber('PropertyCategory'), (listing) => listing.type.category),
    (listing) => !type || type === anyType[listing.type.category] || type === listing.type.filterCode,
    is(query.optionalNumber('PropertyPriceType'), (listing) => (listing.isForRent ? 2 : 1)),
    is(query.optionalFlag('ListingActive'), (listing) => listing.isActive),
    is(query.optionalNumber('isActive'), (listing) => Number(listing.isVerified)),
    is(query.optionalFlag('AttributeBankCredit'), (listing) => listing.allowsLoan),
    is(query.optionalFlag('AttributeDuplex'), (listing) => listing.building?.isDuplex ?? false),
    is(query.optionalFlag('InBuildingComplex'), (listing) => listing.attributes.includes(20)),
    within('Area', (listing) => listing.area),
    within('Price', (listing) => inAskedCurrency(listing.price, listing)),
    within('RentPrice', (listing) => inAskedCurrency(listing.rent, listing)),
    oneOf('Ages', ({ building }) => [building && ageCode(building.age)]),
    oneOf('FloorSegments', ({ building }) => [building && floorSegment(building.floor, building.floorCount)]),
    oneOf('HeatTypes', ({ building }) => [building?.heating]),
    oneOf('UsageStatuses', ({ building }) => [building?.usage]),
    oneOf('RoomCount', ({ building }) => [building?.rooms]),
    oneOf('Views', ({ views }) => views),
    roomType('Rooms', (text, { rooms, livingRooms }) => fitsRoomType(text, rooms, livingRooms)),
    roomType('BathRooms', (text, { bathrooms }) => fitsRoomType(text, bathrooms)),
    (listing) => attributes.every((code) => listing.attributes.includes(code)),
    // Online at some time in the range.
    (listing) => listing.lastSeenAt >= start && listing.createdAt.slice(0, 10) <= end,
  ];
  return (listing) => tests.every((test) => test(listing));
}

/** `FromWhoInt` lists the sources wanted; without it, all are. */
export function sourceFilter(query: Fields): Test {
  const sources = query.numbers('FromWhoInt');
  return ({ lister }) => sources.length === 0 || sources.includes(lister.source);
}
