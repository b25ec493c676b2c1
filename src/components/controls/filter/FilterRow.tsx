import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { type ContactFilterSet, dateChoice, type FilterOptionSet, type SelectFilterSet } from '@/core/filters';
import { Icon } from '../../icons/Icon';
import { Divider } from '../../primitives/Divider';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { DateRangePicker } from '../dates/DateRangePicker';
import type { PairType } from '../number/numberRules';
import { Select } from '../select/Select';
import { NumberRange } from './NumberRange';

export interface FilterContact {
  Id: string | number;
  Name?: string | null;
  Surname?: string | null;
}

export interface FilterContactFieldProps {
  label?: string;
  placeholder: string;
  selectedContact?: FilterContact;
  /** Called with null or undefined to clear the choice. */
  onSelect: (contact: FilterContact | null | undefined) => void;
  /** Called when the picker leads to another screen. */
  onLeave: () => void;
}

export interface FilterRowSettings {
  /** Sorts the options of each `Select` by label. @default true */
  sort?: boolean;
  /** Text size of a `Select` in which several options can be chosen. */
  fontSize?: number;
  /** Draws a set of type "contact". The screen passes it in, because the contact picker belongs to a feature. */
  ContactField?: ComponentType<FilterContactFieldProps>;
}

interface FilterRowProps<Set = FilterOptionSet> extends FilterRowSettings {
  set: Set;
  isLoading: boolean;
  onSelect: (set: FilterOptionSet) => void;
  onBoundChange: (end: PairType, value: string) => void;
  onBoundChangeEnd: (end: PairType) => void;
  onLeave: () => void;
}

export function FilterRow({ set, ...props }: FilterRowProps) {
  const { colors } = useThemeContext();

  switch (set.type) {
    case 'divider':
      return <Divider />;
    case 'description':
      return (
        <Text size={13} color={colors.textLight}>
          {set.label}
        </Text>
      );
    case 'numbertext':
      return <NumberRange bounds={set.options} onChange={props.onBoundChange} onChangeEnd={props.onBoundChangeEnd} />;
    case 'date':
      return (
        <DateRangePicker
          label={set.label}
          value={set.selected}
          setValue={(range) => props.onSelect({ ...set, selected: dateChoice(range) })}
        />
      );
    case 'contact':
      return <ContactRow set={set} {...props} />;
    default:
      return <SelectRow set={set} {...props} />;
  }
}

function ContactRow({ set, onSelect, onLeave, ContactField }: FilterRowProps<ContactFilterSet>) {
  const { t } = useLanguageContext();
  const [Name, ...surnames] = set.selected?.label.split(' ') ?? [];
  const Id = set.selected?.value;

  function handleContactSelect(contact: FilterContact | null | undefined) {
    const label = `${contact?.Name ?? ''} ${contact?.Surname ?? ''}`.trim();
    onSelect({ ...set, selected: { label, value: contact?.Id ?? null } });
  }

  if (!ContactField) return null;
  return (
    <ContactField
      label={set.label}
      placeholder={t.locale.any}
      selectedContact={Id ? { Id, Name, Surname: surnames.join(' ') } : undefined}
      onSelect={handleContactSelect}
      onLeave={onLeave}
    />
  );
}

function SelectRow({ set, isLoading, onSelect, sort = true, fontSize }: FilterRowProps<SelectFilterSet>) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const field = {
    type: 'half',
    label: set.label,
    options: set.options,
    sort,
    fontSize,
    isDisable: set.isDisable || isLoading,
  } as const;

  return (
    <View>
      {set.multiselect ? (
        <Select
          {...field}
          multiselect
          selected={set.selected}
          onSelectAfter={(selected) => onSelect({ ...set, selected })}
        />
      ) : (
        <Select {...field} selected={set.selected} onSelectAfter={(selected) => onSelect({ ...set, selected })} />
      )}
      {isLoading && (
        <View backgroundColor={colors.background} style={styles.badge}>
          <Icon name="spinner" size={12} color={colors.textLight} />
          <Text size={10} color={colors.textLight}>
            {t.locale.loading}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 5,
    right: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
});
