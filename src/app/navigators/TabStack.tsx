import { useFocusEffect, useNavigationState } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { type TabName, tabStacks } from '@/core/navigation';
import { bottomTab } from '@/core/options';
import { ScreenStack } from './ScreenStack';
import { tabs } from './tabs';

export function TabStack({ name }: { name: TabName }) {
  const { t } = useLanguageContext();
  const { setActiveTab } = useMapContext();
  const { value, isDiscardedOnBlur } = tabs[name];
  // Not the same as focus: a tab stays selected while a flow covers it.
  const isSelected = useNavigationState((state) => state.routes[state.index]?.name === name);

  useFocusEffect(useCallback(() => setActiveTab(bottomTab(t, value)), [setActiveTab, t, value]));

  return isDiscardedOnBlur && !isSelected ? null : <ScreenStack screens={tabStacks[name]} />;
}
