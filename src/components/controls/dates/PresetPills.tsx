import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useThemeContext } from '@/contexts';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';

interface PresetPillsProps<Preset> {
  presets: readonly Preset[];
  chosenLabel?: string;
  onChoose: (preset: Preset) => void;
}

export function PresetPills<Preset extends { label: string }>({
  presets,
  chosenLabel,
  onChoose,
}: PresetPillsProps<Preset>) {
  const { colors } = useThemeContext();

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.pills}
    >
      {presets.map((preset) => {
        const isChosen = preset.label === chosenLabel;
        return (
          <TouchableOpacity
            key={preset.label}
            role="radio"
            aria-checked={isChosen}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => onChoose(preset)}
            backgroundColor={isChosen ? colors.tavorinBlue : colors.backgroundSecond}
            borderColor={isChosen ? colors.tavorinBlue : colors.borderSecond}
            style={styles.pill}
          >
            <Text size={14} weight={isChosen ? 'semiBold' : 'regular'} color={isChosen ? colors.white : colors.text}>
              {preset.label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  pills: { gap: 5, paddingHorizontal: 15, paddingVertical: 10 },
  pill: {
    minWidth: 80,
    alignItems: 'center',
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 18,
    borderWidth: 1,
  },
});
