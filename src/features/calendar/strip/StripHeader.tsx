import { StyleSheet, View } from 'react-native';
import { Icon, Text, TouchableOpacity } from '@/components';
import { useLanguageContext } from '@/contexts';
import { formatIn } from '../timeTexts';
import { SIDE_PADDING, TITLE_HEIGHT, WEEKDAYS_HEIGHT } from './sizes';
import { daysOfWeek } from './stripPages';

interface StripHeaderProps {
  currentDate: string;
  firstDayOfWeek: number;
  showsMonth: boolean;
  onTurn: (direction: 1 | -1) => void;
}

export function StripHeader({ currentDate, firstDayOfWeek, showsMonth, onTurn }: StripHeaderProps) {
  const { language, labels } = useLanguageContext();

  return (
    <>
      <View style={styles.title}>
        <TouchableOpacity
          aria-label={showsMonth ? labels.previousMonth : labels.previousWeek}
          onPress={() => onTurn(-1)}
          style={styles.arrow}
        >
          <Icon name="chevron-left" />
        </TouchableOpacity>
        <Text role="heading" type="h6">
          {formatIn(language.code, currentDate, 'MMMM YYYY')}
        </Text>
        <TouchableOpacity
          aria-label={showsMonth ? labels.nextMonth : labels.nextWeek}
          onPress={() => onTurn(1)}
          style={styles.arrow}
        >
          <Icon name="chevron-right" />
        </TouchableOpacity>
      </View>
      <View aria-hidden style={styles.weekdays}>
        {daysOfWeek(0, firstDayOfWeek).map((day) => (
          <Text key={day} size={14} weight="semiBold" numberOfLines={1} style={styles.weekday}>
            {formatIn(language.code, day, 'ddd')}
          </Text>
        ))}
      </View>
    </>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SIDE_PADDING } as const;

const styles = StyleSheet.create({
  title: { ...row, height: TITLE_HEIGHT, justifyContent: 'space-between' },
  arrow: { width: 52, alignItems: 'center' },
  weekdays: { ...row, height: WEEKDAYS_HEIGHT },
  weekday: { flex: 1, textAlign: 'center' },
});
