import type { ContactFilterSet, SingleSelectFilterSet } from '@/core/filters';
import type { OptionValue, SelectOption } from '@/core/options';
import type { LanguageFile } from '@/locales';
import {
  ANY,
  alertPublisherList,
  alertRealEstateList,
  alertStatusList,
  alertTypeList,
  ListingStatus,
} from '../options';

export type AlertFilter = Record<'type' | 'publisher' | 'status', SingleSelectFilterSet> & {
  contact: ContactFilterSet;
};

export interface AlertFilterQuery {
  PropertyPriceType?: OptionValue;
  PropertyCategory?: number;
  Category?: number;
  ListingType?: OptionValue;
  ListingActive?: boolean;
  ContactId?: number | string | null;
}

/** The pills above the list. The first is "All". */
export const alertKindPills = (t: LanguageFile): SelectOption<number>[] => [
  { label: t.locale.all, value: ANY },
  ...alertRealEstateList(t),
];

/** The list's filter before the user changes it. */
export function newAlertFilter(t: LanguageFile, isLogin: boolean): AlertFilter {
  const set = (label: string, options: SelectOption<number>[]) => ({
    label,
    options,
    selected: options.find(({ value }) => value === ANY),
  });

  return {
    type: set(t.locale.layout_valuation_bb_list2, [{ label: t.locale.any, value: ANY }, ...alertTypeList(t)]),
    publisher: set(t.locale.comparable_table_owner, alertPublisherList(t)),
    status: set(t.locale.alarm_active, alertStatusList(t)),
    contact: { type: 'contact', label: t.locale.event_contact, isHide: !isLogin },
  };
}

/** The filter as the service takes it. Whatever is set to "All" is not sent. */
export function alertFilterQuery(kind: number, filter: AlertFilter): AlertFilterQuery {
  const status = filter.status.selected?.value;
  return {
    PropertyPriceType: filter.type.selected?.value || undefined,
    PropertyCategory: kind || undefined,
    Category: kind || undefined,
    ListingType: filter.publisher.selected?.value || undefined,
    ListingActive: status ? status === ListingStatus.Live : undefined,
    ContactId: filter.contact.selected?.value,
  };
}
