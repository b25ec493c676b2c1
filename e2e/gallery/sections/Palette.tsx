/*
 * Draws a swatch with its name for every entry in the current theme's colors, so an added color
 * shows up without a change here. String() gives the style a plain string whatever the entry's
 * type.
 */
import { ScrollView, Text, View } from 'react-native';
import { useThemeContext } from '@/contexts';

export default function Palette() {
  const { colors } = useThemeContext();

  return (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16 }}>
      {Object.entries(colors).map(([name, color]) => (
        <View key={name} style={{ width: 116 }}>
          <View style={{ height: 32, borderRadius: 8, backgroundColor: String(color) }} />
          <Text style={{ color: colors.text, fontSize: 10 }}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}
