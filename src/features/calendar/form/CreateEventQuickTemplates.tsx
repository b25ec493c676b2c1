import { StyleSheet, View } from 'react-native';
import { FieldLabel, Icon, sharedStyles, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { CalendarCategory } from '@/core/records/calendarEvent';
import { CALENDAR_CATEGORIES, CALENDAR_TYPES } from '@/services/calendar';

interface CreateEventQuickTemplatesProps {
  currentCategory: CalendarCategory;
  onCategorySelect: (category: CalendarCategory) => void;
}

export function CreateEventQuickTemplates({ currentCategory, onCategorySelect }: CreateEventQuickTemplatesProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    <View style={sharedStyles.gap10}>
      <FieldLabel>{t.locale.quick_templates}</FieldLabel>
      <View role="radiogroup" aria-label={t.locale.quick_templates} style={styles.row}>
        {CALENDAR_CATEGORIES.map((category) => {
          const { icon, shortKey } = CALENDAR_TYPES[category];
          const isSelected = category === currentCategory;
          const color = isSelected ? colors.tavorinBlue : colors.textLight;
          return (
            <TouchableOpacity
              key={category}
              role="radio"
              aria-label={t.locale[shortKey]}
              aria-checked={isSelected}
              hitSlop={0}
              onPress={() => onCategorySelect(category)}
              backgroundColor={isSelected ? `${colors.tavorinBlue}30` : colors.backgroundSecond}
              borderColor={isSelected ? colors.tavorinBlue : colors.border}
              style={styles.tile}
            >
              <Icon name={icon} color={color} />
              <Text size={11} weight="medium" color={color} numberOfLines={1} style={styles.label}>
                {t.locale[shortKey]}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  tile: {
    width: '18%',
    minWidth: 60,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 2,
    borderRadius: 12,
    borderWidth: 1,
  },
  label: { maxWidth: '100%' },
});
