/*
 * Draws the glyphs whose names pass isIconName, each above its name, in a wrapping grid. The
 * filter also narrows the plain strings from Object.keys to names that Icon accepts.
 */
import { ScrollView } from 'react-native';
import { Icon, Text, View } from '@/components';
import { glyphs, isIconName } from '@/core/icons';

export default function Glyphs() {
  return (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', padding: 8, rowGap: 10 }}>
      {Object.keys(glyphs)
        .filter(isIconName)
        .map((name) => (
          <View key={name} style={{ width: 76, alignItems: 'center' }}>
            <Icon name={name} size={24} />
            <Text size={8}>{name}</Text>
          </View>
        ))}
    </ScrollView>
  );
}
