import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useScrollContext, useThemeContext } from '@/contexts';
import type { SelectOption } from '@/core/options';
import { haptics } from '@/platform/haptics';
import { system } from '@/platform/system';
import { Text } from '../../primitives/Text';
import { TouchableOpacity } from '../../primitives/TouchableOpacity';
import { View } from '../../primitives/View';

export interface TabsProps<Tab extends SelectOption> {
  tabs: readonly Tab[];
  activeTab?: Pick<Tab, 'value'> | null;
  setActiveTab: (tab: Tab) => void;
  /** Fill of the active tab. */
  backgroundColor?: string;
  textColor?: string;
}

/** A row of tabs in one frame. A change of tab expands the header and whatever else had collapsed with the scroll. */
export function Tabs<Tab extends SelectOption>({
  tabs,
  activeTab,
  setActiveTab,
  backgroundColor,
  textColor,
}: TabsProps<Tab>) {
  const { colors } = useThemeContext();
  const { activePageName, setActivePageAndResetScroll } = useScrollContext();
  const activeValue = activeTab?.value;

  useEffect(() => {
    if (activeValue === undefined) return;
    const page = String(activeValue);
    if (page !== activePageName.get()) setActivePageAndResetScroll(page);
  }, [activeValue, activePageName, setActivePageAndResetScroll]);

  return (
    <View
      role="tablist"
      backgroundColor={system.isIOS ? colors.background : colors.backgroundSecond}
      borderColor={colors.borderSecond}
      style={styles.bar}
    >
      {tabs.map((tab) => {
        const isActive = tab.value === activeValue;
        const color = textColor ?? (isActive ? colors.white : colors.text);
        return (
          <TouchableOpacity
            key={String(tab.value)}
            role="tab"
            aria-selected={isActive}
            disabled={tab.isDisabled}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => {
              haptics.trigger('impactLight');
              setActiveTab(tab);
            }}
            backgroundColor={isActive ? (backgroundColor ?? colors.tavorinBlue) : undefined}
            style={styles.tab}
          >
            <Text
              weight="semiBold"
              numberOfLines={1}
              adjustsFontSizeToFit
              color={tab.isDisabled ? colors.textDisabled : color}
            >
              {tab.label}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginHorizontal: 10, marginTop: 10, padding: 3, borderRadius: 12, borderWidth: 0.5 },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 7, borderRadius: 8 },
});
