import { StyleSheet, View } from 'react-native';
import { formColumn, HapticTouchable, Icon, Text, withOpacity } from '@/components';
import { useThemeContext } from '@/contexts';
import type { ContactTab, ContactTabOption } from './contactTabs';

interface TabRowProps {
  tabs: ContactTabOption[];
  activeTab: ContactTab;
  following: boolean;
  onSelect: (tab: ContactTab) => void;
}

export function TabRow({ tabs, activeTab, following, onSelect }: TabRowProps) {
  const { colors } = useThemeContext();

  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ value, label, icon, followRequired }) => {
        const isActive = value === activeTab;
        const isMuted = followRequired && !following;
        const color = isMuted ? colors.textDisabled : colors.text;
        return (
          <HapticTouchable
            key={value}
            role="tab"
            aria-label={label}
            aria-selected={isActive}
            disabled={isMuted}
            hitSlop={0}
            onPress={() => onSelect(value)}
            backgroundColor={withOpacity(colors.backgroundSecond, isActive ? 1 : 0.5)}
            style={styles.tab}
          >
            <Icon name={icon} size={20} color={isActive && !isMuted ? colors.tavorinRed : color} />
            <Text size={11} weight={isActive ? 'bold' : 'regular'} color={color} numberOfLines={1} adjustsFontSizeToFit>
              {label}
            </Text>
          </HapticTouchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', maxWidth: formColumn.maxWidth, flexDirection: 'row', gap: 5, marginTop: 4 },
  tab: { flex: 1, alignItems: 'center', gap: 3, paddingVertical: 8, paddingHorizontal: 2, borderRadius: 10 },
});
