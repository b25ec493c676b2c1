import { PriceType } from '@/core/domain/listings';
import { type ContactFilterSet, type SingleSelectFilterSet, singleSet } from '@/core/filters';
import {
  ALL,
  comparableHousingCategoryList,
  comparableSectionList,
  roomClassList,
  type SelectOption,
} from '@/core/options';
import type { ValuationListFilter } from '@/core/records/valuationListFilter';
import { ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import { ALL_KINDS } from '@/services/valuationList';
import {
  contactStatusList,
  valuationsCommercialTypeList,
  valuationsLandTypeList,
  valuationsPriceList,
} from './options';

/** What the user has chosen. Where a choice is missing, the filter doesn't narrow the list. */
export interface ValuationChoices {
  kind: number;
  priceType: number;
  category?: number;
  room?: number;
  contact?: ContactFilterSet['selected'];
  hasContact?: boolean;
}

export const NOTHING_CHOSEN: ValuationChoices = { kind: ALL_KINDS, priceType: PriceType.Sale };

/**
 * Sets the kind of property. Each kind has its own categories and room counts, so only the contact choices are kept.
 */
export function withKind(choices: ValuationChoices, kind: number): ValuationChoices {
  if (kind === choices.kind) return choices;
  return { ...NOTHING_CHOSEN, kind, contact: choices.contact, hasContact: choices.hasContact };
}

export type ValuationFilter = Record<'priceType' | 'category' | 'room' | 'hasContact', SingleSelectFilterSet> & {
  contact: ContactFilterSet;
};

interface KindLists {
  categories?: SelectOption[];
  rooms?: SelectOption[];
}

function listsOf(t: LanguageFile, kind: number, countryId: number | undefined): KindLists {
  switch (kind) {
    case ValuationType.Housing:
      return { categories: comparableHousingCategoryList(t), rooms: roomClassList(t, countryId) };
    case ValuationType.Commercial:
      return { categories: valuationsCommercialTypeList(t), rooms: comparableSectionList(t) };
    case ValuationType.LandPlot:
      return { categories: valuationsLandTypeList(t) };
    default:
      return {};
  }
}

/**
 * A set of options that narrows the list. The last option means "all", and is the default. If the kind of property has
 * no options, the set is hidden.
 */
function narrowingSet(label: string, options: SelectOption[] = [], chosen?: number): SingleSelectFilterSet {
  return { ...singleSet(label, options, chosen ?? options.at(-1)?.value), isHide: options.length === 0 };
}

export function valuationFilter(
  t: LanguageFile,
  choices: ValuationChoices,
  { countryId, isLogin }: { countryId: number | undefined; isLogin: boolean },
): ValuationFilter {
  const { locale } = t;
  const { categories, rooms } = listsOf(t, choices.kind, countryId);
  const isLand = choices.kind === ValuationType.LandPlot;
  const roomLabel = choices.kind === ValuationType.Commercial ? locale.value_filter_section : locale.opportunity_pill1;
  const priceTypes = valuationsPriceList(t).filter(({ value }) => !isLand || value === PriceType.Sale);
  const isHide = !isLogin && !isLand;

  return {
    priceType: singleSet(locale.Değer, priceTypes, choices.priceType),
    category: narrowingSet(locale.value_filter_category, categories, choices.category),
    room: narrowingSet(roomLabel, rooms, choices.room),
    contact: { type: 'contact', label: locale.event_contact, selected: choices.contact ?? null, isHide },
    hasContact: { ...singleSet(locale.contact_status, contactStatusList(t), choices.hasContact ?? ALL), isHide },
  };
}

const codeOf = ({ selected }: SingleSelectFilterSet) => (selected ? Number(selected.value) : undefined);

export function choicesOf(kind: number, filter: ValuationFilter): ValuationChoices {
  const status = filter.hasContact.selected?.value;
  return {
    kind,
    priceType: codeOf(filter.priceType) ?? PriceType.Sale,
    category: codeOf(filter.category),
    room: codeOf(filter.room),
    contact: filter.contact.selected?.value ? filter.contact.selected : undefined,
    hasContact: typeof status === 'boolean' ? status : undefined,
  };
}

/** The filter as the service takes it. */
export function valuationListFilter(kind: number, filter: ValuationFilter): ValuationListFilter {
  const { priceType, category, room, contact, hasContact } = choicesOf(kind, filter);
  return {
    PropertyCategory: kind,
    PropertyPriceType: priceType,
    ContactId: contact ? Number(contact.value) : undefined,
    HasContact: hasContact,
    PropertyType: category,
    Rooms: room,
  };
}
