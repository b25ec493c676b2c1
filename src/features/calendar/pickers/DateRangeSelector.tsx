import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheetHeader, afterDayTap, type DateRangeValue, Icon, type RangeDraft, Sheet, Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import { formatIn } from '../timeTexts';
import { Caption, PickerCard, Remark } from './PickerCard';
import { RangeMonths } from './RangeMonths';
import { getDuration } from './rangeTexts';

/** The sheet opens at the first of these heights. On Android the user can drag it up to the second. */
const SNAP_POINTS = [71, 94.5];

interface DateRangeSelectorProps {
  value: DateRangeValue;
  /** Called only when the user confirms. */
  setValue: (range: DateRangeValue) => void;
}

/** The days of a whole-day event: a card, and a sheet in which the first and the last are tapped. */
export function DateRangeSelector({ value, setValue }: DateRangeSelectorProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const [isOpen, setIsOpen] = useState(false);
  const [draft, setDraft] = useState<RangeDraft>();
  const { startDate, endDate } = draft ?? value;
  const formatDisplayDate = (day: string) => formatIn(language.code, day, 'MMM DD, YYYY');
  const afterFirstTap = draft?.isSelectingEnd ? t.locale.select_end_date : t.locale.date_range_selected;

  function close() {
    setIsOpen(false);
    setDraft(undefined);
  }

  function confirm() {
    setValue({ startDate, endDate });
    close();
  }

  return (
    <>
      <PickerCard
        label={t.locale.select_date_range}
        valueText={`${formatDisplayDate(value.startDate)} - ${formatDisplayDate(value.endDate)}`}
        onPress={() => setIsOpen(true)}
      >
        <View style={styles.days}>
          <View style={styles.day}>
            <Caption>{t.locale.start_date}</Caption>
            <Text type="h6">{formatDisplayDate(value.startDate)}</Text>
          </View>
          <Icon name="arrow-right" size={16} color={colors.textLight} />
          <View style={styles.day}>
            <Caption>{t.locale.end_date}</Caption>
            <Text type="h6">{formatDisplayDate(value.endDate)}</Text>
          </View>
        </View>
        <Remark>{`${t.locale.duration}: ${getDuration(value, t, language.code)}`}</Remark>
      </PickerCard>
      <Sheet
        visible={isOpen}
        onClose={close}
        label={t.locale.select_date_range}
        snapPoints={system.isAndroid ? SNAP_POINTS : SNAP_POINTS.slice(0, 1)}
        draggable={system.isAndroid}
        header={
          <ActionSheetHeader
            multiSelect
            title={t.locale.select_date_range}
            gestureEnabled={system.isAndroid}
            handleClose={close}
            canConfirm
            handleConfirm={confirm}
          />
        }
      >
        <Text role="status" size={14} color={colors.textLight} style={styles.instruction}>
          {draft ? afterFirstTap : t.locale.select_start_date}
        </Text>
        <RangeMonths
          range={draft ?? value}
          onDayPress={(day) => setDraft((current) => afterDayTap(current ?? value, day))}
        />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  day: { flex: 1, gap: 4 },
  instruction: { textAlign: 'center', paddingBottom: 10 },
});
