import { daysOnMarket, listingArea } from '@/core/domain/listings';
import { formatDate, formatDateString } from '@/core/format';
import type { IconName } from '@/core/icons';
import { heatingSystemList, type LanguageOption } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { propertyTypeIds } from '@/core/reference';
import { getOrdinal } from '@/core/text';
import { fillPlaceholders, type LanguageFile } from '@/locales';
import { getWhoFrom, usageText } from '../listingRules';
import { attributeCodes, type CodeTable, viewCodes } from './codeTables';

export interface ListingBadge {
  icon: IconName;
  label: string;
}

type Listing = ComparableDetailRecord;

/** The `BuildYearType` of a building that was built in its `BuildYear` or earlier. */
const YEAR_IS_UPPER_BOUND = 2;

/** A row without a label gives no badge. */
function present(rows: [icon: IconName, label: string | false | null | undefined][]): ListingBadge[] {
  return rows.flatMap(([icon, label]) => (label ? { icon, label } : []));
}

/** When the advert was updated, for how long it has run, and who published it. */
export function advertBadges(listing: Listing, t: LanguageFile, language: LanguageOption): ListingBadge[] {
  const { UpdateDate, FromWhoInt } = listing;
  const days = daysOnMarket(listing);
  const shortDate = { year: 'numeric', month: 'short', day: 'numeric' } as const;

  return present([
    ['calendar-update', UpdateDate && formatDateString(formatDate(UpdateDate), language, shortDate)],
    ['time-past', days !== undefined && `${getOrdinal(days, 'day', language)} ${t.locale.list_duration}`],
    ['member-list', FromWhoInt !== 0 && getWhoFrom(t, FromWhoInt)],
  ]);
}

export function featureBadges(listing: Listing, t: LanguageFile, language: LanguageOption): ListingBadge[] {
  const { locale } = t;
  const { Bathroom, Bahtroom, FloorNumber, BuildYear } = listing;
  const counted = (amount: number | null | undefined, noun: string) => (amount ? `${amount} ${noun}` : undefined);
  const yearBound = listing.BuildYearType === YEAR_IS_UPPER_BOUND ? ` ${locale.and_before}` : '';

  return present([
    ['room', counted(listing.Room, locale.proDetailsRoom)],
    ['couch', counted(listing.LivingRoom, locale.proDetailLiving)],
    ['listing-total-room', counted(listing.TotalRooms, locale.section)],
    ['bath', Boolean(Bathroom || Bahtroom) && `${Bahtroom ?? Bathroom} ${locale.proDetailBathroom}`],
    ['ruler-vertical', counted(listing.Gabari, `m ${locale.valuation_land_hmax}`)],
    ['floor-layer', counted(listing.Kaks, locale.valuation_land_kaks)],
    ['ruler-combined', counted(listingArea(listing), `m² ${locale.gross}`)],
    ['house-window', propertyTypeIds(t, listing)],
    ['listing-window', listing.AttributeDuplex && locale.Dubleks],
    ['arrow-up-building', counted(listing.FloorCount, locale.storeys)],
    [
      'arrow-right-building',
      FloorNumber
        ? fillPlaceholders(locale.nth_floor, { ordinal: getOrdinal(FloorNumber, 'floor', language) })
        : FloorNumber === 0 && locale.ground_floor,
    ],
    ['construction', BuildYear ? `${BuildYear}${yearBound}` : undefined],
  ]);
}

function codeBadges(table: CodeTable, codes: readonly number[] | null | undefined, t: LanguageFile): ListingBadge[] {
  return present(table.map(([code, label, icon]) => [icon, codes?.includes(code) && t.locale[label]]));
}

/** The coded attributes, then the heating, who lives there and whether a loan is possible. */
export function getLabelData(listing: Listing, t: LanguageFile): ListingBadge[] {
  const heating = heatingSystemList(t).find(({ value }) => value === listing.HeatType || value === listing.Heating);

  return [
    ...codeBadges(attributeCodes, listing.Attributes, t),
    ...present([
      ['listing-isolation', heating?.label],
      ['tenant', usageText(t, listing)],
      ['listing-loan', listing.AttributeBankCredit && t.locale.comparable_table_credit],
    ]),
  ];
}

export const getViewData = (listing: Listing, t: LanguageFile) => codeBadges(viewCodes, listing.Views, t);
