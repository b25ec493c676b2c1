import { useState } from 'react';
import { AnimatedTabBar, BarChart, View } from '@/components';
import { useThemeContext } from '@/contexts';

const tabs = ['Trend', 'Demography', 'Comparable listings', 'Elections', 'Currency', 'Points of interest'].map(
  (label, value) => ({
    label,
    value,
    disabled: label === 'Elections',
  }),
);
const ages = [12_400, 18_950, 26_300, 22_100, 15_800, 9400, 0];

export default function TabsAndBars() {
  const { colors } = useThemeContext();
  const [tab, setTab] = useState<(typeof tabs)[number] | null>(null);
  const palette = [colors.tavorinRed, colors.tavorinBlue, colors.green, colors.calendarOther];

  return (
    <>
      <AnimatedTabBar list={[null, ...tabs]} searchType={tab} setSearchType={setTab} showEdgeFade />
      <View backgroundColor={colors.backgroundSecond} style={{ margin: 12, padding: 12, borderRadius: 12 }}>
        <BarChart
          suffix="ppl."
          data={ages.map((value, index) => ({
            label: `${index * 10}-${index * 10 + 9} years`,
            value,
            color: palette[index],
          }))}
        />
      </View>
    </>
  );
}
