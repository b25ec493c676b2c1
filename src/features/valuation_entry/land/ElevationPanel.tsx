/*
 * Shows the slope and elevation figures of an estimate in a card that opens and closes when
 * pressed. The rows come from a fixed list of label, figure and unit, so a further figure needs
 * only another entry there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { meter } from '@/core/reference';
import type { SlopeResult } from '../estimators/slope';

/**
 * Each entry holds a key of the language file, a key of `SlopeResult` and a unit. `as const` keeps
 * the keys as literal types, so a misspelt one fails to compile. The figures must be numbers,
 * since `toFixed` is called on them: a slope of 12.34 is shown as "12.3%".
 */
const lines = [
  ['slope_percentage', 'slopePercentage', '%'],
  ['avg_elevation', 'averageElevation', meter],
  ['elevation_range', 'elevationRange', meter],
] as const;

/** The figures from which a slope was estimated. They are hidden until the user opens the panel. */
export function ElevationPanel({ slopeData }: { slopeData: SlopeResult }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  // Kept only in this component, so the panel is closed again whenever it is mounted anew.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <TouchableOpacity
      aria-expanded={isOpen}
      hitSlop={0}
      onPress={() => setIsOpen(!isOpen)}
      backgroundColor={colors.inputBackground}
      borderColor={colors.borderSecond}
      style={styles.card}
    >
      <View style={styles.heading}>
        <Text size={14} weight="semiBold">
          {t.locale.elevation_details}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={colors.inputIcon} />
      </View>
      {isOpen &&
        lines.map(([label, figure, unit]) => (
          <Text key={label} size={13}>
            <Text size={13} weight="bold">{`${t.locale[label]}:`}</Text>
            {` ${slopeData[figure].toFixed(1)}${unit}`}
          </Text>
        ))}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 6, borderRadius: 12, borderWidth: 0.6 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
