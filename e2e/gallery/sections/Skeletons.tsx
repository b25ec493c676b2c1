import { ScrollView } from 'react-native';
import { ShimmerPlaceholder, type ShimmerTheme, Text, View } from '@/components';

const lengths: [ShimmerTheme, number][] = [
  ['valuationCard', 2],
  ['agentCard', 2],
  ['alarmCard', 1],
  ['blogCard', 2],
  ['contactCard', 4],
  ['favoriteListActionSheet', 1],
  ['alarm', 4],
  ['contact', 4],
  ['contactSm', 4],
  ['trendCard', 1],
  ['transparent', 1],
  ['long', 1],
  ['blogText', 7],
  ['reportCard', 2],
  ['calendar', 1],
  ['favorite', 2],
  ['favoriteComparison', 2],
  ['agentPage', 1],
  ['comparablePage', 1],
  ['contactDetail', 1],
];

export default function Skeletons() {
  return (
    <ScrollView contentContainerStyle={{ gap: 16, padding: 12 }}>
      {lengths.map(([theme, length]) => (
        <View key={theme} style={{ gap: 6 }}>
          <Text type="h6">{theme}</Text>
          <ShimmerPlaceholder theme={theme} length={length} reverse={false} radius={10} />
        </View>
      ))}
    </ScrollView>
  );
}
