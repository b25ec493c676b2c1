import type { MultiSelectFilterSet, SingleSelectFilterSet } from '@/core/filters';
import { optionList, type SelectOption } from '@/core/options';
import { contactFilterList, type DirectoryFilters } from '@/features/contacts';
import type { LanguageFile } from '@/locales';
import { contactTypeOptions } from '@/services/contacts';

export type ContactFilter = { contactType: MultiSelectFilterSet } & Record<
  'list' | 'hasProperty' | 'hasAlarms',
  SingleSelectFilterSet
>;

const propertyChoices = optionList<NonNullable<DirectoryFilters['hasProperty']>>([
  ['any', 'all'],
  ['has_property', 'hasProperty'],
  ['no_property', 'noProperty'],
]);

const alarmChoices = optionList<NonNullable<DirectoryFilters['hasAlarms']>>([
  ['any', 'all'],
  ['has_alarm', 'hasAlarm'],
  ['no_alarm', 'noAlarm'],
]);

/** The sets of options in the directory's filter. The options chosen at first let every contact through. */
export function newContactFilter(t: LanguageFile): ContactFilter {
  const types = contactTypeOptions(t);
  const set = (label: string, options: SelectOption[]) => ({ label, options, selected: options[0] });

  return {
    contactType: {
      label: t.locale.contact_type,
      multiselect: true,
      options: types,
      selected: [],
      defaultValue: types.map(({ value }) => value),
    },
    list: set(t.locale.following_type, contactFilterList(t)),
    hasProperty: set(t.locale.property_status, propertyChoices(t)),
    hasAlarms: set(t.locale.alarm_status, alarmChoices(t)),
  };
}

function chosen<Value extends string>(options: SelectOption<Value>[], { selected }: SingleSelectFilterSet) {
  return options.find(({ value }) => value === selected?.value)?.value;
}

export function directoryFilters(filter: ContactFilter, t: LanguageFile): DirectoryFilters {
  return {
    types: filter.contactType.selected?.map(({ value }) => Number(value)),
    following: chosen(contactFilterList(t), filter.list),
    hasProperty: chosen(propertyChoices(t), filter.hasProperty),
    hasAlarms: chosen(alarmChoices(t), filter.hasAlarms),
  };
}
