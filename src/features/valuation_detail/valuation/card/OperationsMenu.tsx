/*
 * Shows the card's menu of actions and holds the sheet in which the interval of automatic
 * valuations is chosen. The entries pass the property on to the operations of the detail state or
 * ask that state to open a sheet, so the requests themselves are made elsewhere. Only the open
 * state of the period sheet is kept here: the settings entry sets it, and the choice made in the
 * sheet goes to choosePeriod.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon, SelectModal, Text, Tooltip, type TooltipOption } from '@/components';
import { useLanguageContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import type { PropertyRecord } from '@/core/records/property';
import { ValuationType } from '@/core/reference';
import type { TextKey } from '@/locales';
import { categoryOf } from '../storedProperty';
import type { ValuationDetailState } from '../useValuationDetail';
import { automaticValuationList, NO_PERIOD } from './cardRules';

const divider: TooltipOption = { type: 'divider' };

interface OperationsMenuProps {
  detail: ValuationDetailState;
  property: PropertyRecord;
  hasFailed: boolean;
  onContactAssign: () => void;
}

export function OperationsMenu({ detail, property, hasFailed, onContactAssign }: OperationsMenuProps) {
  const { t } = useLanguageContext();
  const { operations, openSheet } = detail;
  const [isPeriodSheetOpen, setIsPeriodSheetOpen] = useState(false);
  // The sheet finds its current choice in this list by value. A property without a ValuationPeriod
  // counts as NO_PERIOD, so a missing period selects "off".
  const periods = automaticValuationList(t);
  // Only housing whose valuation has not failed gets the settings entry. The sheet is rendered in
  // either case, but without that entry nothing here opens it.
  const hasPeriod = categoryOf(property) === ValuationType.Housing && !hasFailed;

  function entry(label: TextKey, icon: IconName, onSelect: () => void): TooltipOption {
    return { type: 'option', label: t.locale[label], icon, size: 15, onSelect };
  }

  // The order here is the order handed to the menu, with deletion set apart as the last entry.
  const entries = [
    ...(hasPeriod ? [entry('automated_valuation_settings', 'settings', () => setIsPeriodSheetOpen(true))] : []),
    entry('land_calculate', 'refresh', () => operations.revalue(property)),
    divider,
    entry('realized_value', 'sold-house', () => openSheet('realizedPrice')),
    entry('contact_record_sync', 'profile', onContactAssign),
    divider,
    entry('delete', 'trash', () => operations.remove(property)),
  ];

  return (
    <>
      <Tooltip label={t.locale.operations} options={entries} position="bottom" style={styles.trigger}>
        <Text weight="medium">{t.locale.operations}</Text>
        <Icon name="menu-dots-vertical" size={18} />
      </Tooltip>
      <SelectModal
        type="half"
        title={t.locale.automated_valuation_settings}
        options={periods}
        sort={false}
        selected={periods.find(({ value }) => value === (property.ValuationPeriod ?? NO_PERIOD))}
        onSelect={({ value }) => operations.choosePeriod(property, value)}
        isModalVisible={isPeriodSheetOpen}
        setIsModalVisible={setIsPeriodSheetOpen}
      />
    </>
  );
}

const styles = StyleSheet.create({ trigger: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
