import { PriceType } from '@/core/domain/listings';
import type { SelectOption } from '@/core/options';
import type { ReceivedAlert } from '@/core/records/alert';
import { ValuationType } from '@/core/reference';
import { isEqualObjects } from '@/core/text';
import type { LanguageFile } from '@/locales';
import {
  ANY_CLASS,
  alertPublisherList,
  alertRealEstateList,
  alertStatusList,
  alertTypeList,
  alertYearList,
  ListingStatus,
  Publisher,
  tablesOfKind,
} from '../options';
import { facilityFlags, viewFlags } from './flags';
import { areaStops, priceStops } from './scales';

/** What the wizard's steps edit. Each choice is held as the `value` of the chosen option. */
export interface AlertDraft {
  type?: number;
  kind?: number;
  publisher?: number;
  status?: number;
  category?: number;
  rooms?: number;
  age?: number;
  views: number[];
  facilities: number[];
  area: [least: number, most: number];
  price: [least: number, most: number];
  /** In days. */
  listingAge: number;
  name: string;
  contactIds: number[];
}

export const newDraft: AlertDraft = {
  type: PriceType.Sale,
  kind: ValuationType.Housing,
  publisher: Publisher.Owner,
  status: ListingStatus.Live,
  category: tablesOfKind(ValuationType.Housing)?.defaultCategory,
  rooms: ANY_CLASS,
  age: ANY_CLASS,
  views: [],
  facilities: [],
  area: [50, 750],
  price: [0, 100_000_000],
  listingAge: 0,
  name: '',
  contactIds: [],
};

/** Land is offered for sale only. */
const isOffered = (kind: number | undefined, type: number | undefined) =>
  type !== PriceType.Rent || kind !== ValuationType.LandPlot;

export const offeredKinds = (t: LanguageFile, type: number | undefined) =>
  alertRealEstateList(t).filter(({ value }) => isOffered(value, type));

/** Sets the kind, with its default category and any rooms. Choosing the same kind again keeps the category and rooms. */
export function withKind(draft: AlertDraft, kind: number): AlertDraft {
  if (kind === draft.kind) return draft;
  return { ...draft, kind, category: tablesOfKind(kind)?.defaultCategory, rooms: ANY_CLASS };
}

const withOfferedKind = (draft: AlertDraft) =>
  isOffered(draft.kind, draft.type) ? draft : withKind(draft, ValuationType.Housing);

/** Sets the type, and widens the price range to the whole of that type's scale. */
export function withType(draft: AlertDraft, type: number): AlertDraft {
  return withOfferedKind({ ...draft, type, price: [0, Math.max(...priceStops(type))] });
}

const known = (options: SelectOption<number>[] | undefined, code: number | null | undefined) =>
  options?.find(({ value }) => value === code)?.value;

/** The draft of a stored alert. A code that matches no option counts as no choice. */
export function draftOf(alert: ReceivedAlert, t: LanguageFile): AlertDraft {
  const kind = known(alertRealEstateList(t), alert.PropertyCategory);
  const type = known(alertTypeList(t), alert.PropertyPriceType);
  const tables = tablesOfKind(kind);

  return withOfferedKind({
    type,
    kind,
    publisher: known(alertPublisherList(t), alert.ListingType),
    status: known(alertStatusList(t), alert.ListingActive),
    category: known(tables?.categories(t), alert.PropertyType),
    rooms: known(tables?.rooms?.(t), alert.Rooms),
    age: known(alertYearList(t), alert.BuildYear),
    views: viewFlags.toChosen(alert),
    facilities: facilityFlags.toChosen(alert),
    area: [alert.AreaMin ?? 0, alert.AreaMax ?? Math.max(...areaStops)],
    price: [alert.PriceMin ?? 0, alert.PriceMax ?? Math.max(...priceStops(type))],
    listingAge: alert.MinDuration ?? 0,
    name: alert.Name ?? '',
    contactIds: alert.ContactIds ?? [],
  });
}

/** Applies what the user has added and removed since `opened` to `latest`, which another device may have changed. */
const listAfter = (latest: number[], opened: number[], edited: number[]) => [
  ...latest.filter((code) => edited.includes(code) || !opened.includes(code)),
  ...edited.filter((code) => !opened.includes(code) && !latest.includes(code)),
];

// A price range fits one type, and a category and a room count fit one kind.
const typePart = ({ type, price }: AlertDraft) => ({ type, price });
const kindPart = ({ kind, category, rooms }: AlertDraft) => ({ kind, category, rooms });

/**
 * The alert to save: the latest stored one, with the user's changes since they opened it. A price range only makes
 * sense for its type (sale or rent). So if the user has changed the price range, their type is saved with it, even if
 * another device has changed the type. In the same way, a changed category or room count is saved with its kind.
 */
export function draftAfter(latest: AlertDraft, opened: AlertDraft, edited: AlertDraft): AlertDraft {
  const fields = Object.entries(edited) as [keyof AlertDraft, unknown][];
  const changes = fields.filter(([field, value]) => !isEqualObjects(value, opened[field]));
  const isChanged = (part: (draft: AlertDraft) => object) => !isEqualObjects(part(edited), part(opened));
  const merged = {
    ...latest,
    ...Object.fromEntries(changes),
    ...(edited.type !== latest.type && isChanged(typePart) && typePart(edited)),
    ...(edited.kind !== latest.kind && isChanged(kindPart) && kindPart(edited)),
    views: listAfter(latest.views, opened.views, edited.views),
    facilities: listAfter(latest.facilities, opened.facilities, edited.facilities),
    contactIds: listAfter(latest.contactIds, opened.contactIds, edited.contactIds),
  };
  return isOffered(merged.kind, merged.type) ? merged : { ...merged, ...typePart(edited), ...kindPart(edited) };
}

/** The linked contacts after a change in the contacts field. A contact that the field could not show stays linked. */
export function linksAfter(linked: readonly number[], shown: readonly number[], chosen: readonly number[]): number[] {
  return [...new Set([...linked.filter((id) => !shown.includes(id)), ...chosen])];
}
