import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { StableBlurView, Tabs } from '@/components';
import { useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import type { AnalysisTab, AnalysisTabValue } from '../screen/tabLevels';
import { ROW_HEIGHT } from './HeaderRow';

const TAB_ROW_HEIGHT = 50;

export const headerHeightOf = (hasFoldingRow: boolean) => TAB_ROW_HEIGHT + (hasFoldingRow ? 2 : 1) * ROW_HEIGHT;

interface StickyHeaderProps extends PropsWithChildren {
  tabs: readonly AnalysisTab[];
  activeTab: AnalysisTabValue;
  selectTab: (tab: AnalysisTabValue) => void;
}

/** The analysis tabs, with the active tab's own rows below them. The page's content scrolls behind this header. */
export function StickyHeader({ tabs, activeTab, selectTab, children }: StickyHeaderProps) {
  const { colors } = useThemeContext();

  return (
    <StableBlurView tintAlpha="80" style={[styles.header, system.isAndroid && { backgroundColor: colors.background }]}>
      <View style={styles.tabRow}>
        <Tabs
          tabs={tabs}
          activeTab={{ value: activeTab }}
          setActiveTab={({ value }) => selectTab(value)}
          backgroundColor={colors.tavorinRed}
        />
      </View>
      {children}
    </StableBlurView>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  tabRow: { height: TAB_ROW_HEIGHT },
});
