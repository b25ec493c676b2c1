import { useFocusEffect } from '@react-navigation/native';
import { createContext, use, useCallback } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { BackgroundTab, type TabName, tabStacks } from '@/core/navigation';
import { bottomTab } from '@/core/options';
import { ScreenStack } from './ScreenStack';
import { tabs } from './tabs';

/**
 * The name of the selected tab. A tab stays selected, without focus, while a flow covers it. The name comes from the
 * navigator's render, because `useNavigationState` does not notice when a link, for example, selects another tab
 * through nested parameters.
 */
export const SelectedTab = createContext<string | undefined>(undefined);

export function TabStack({ name }: { name: TabName }) {
  const { t } = useLanguageContext();
  const { setActiveTab } = useMapContext();
  const { value, isDiscardedOnBlur } = tabs[name];
  // The CRM hub also opens outside the tabs, where no tab is selected.
  const isInBackground = (use(SelectedTab) ?? name) !== name;

  useFocusEffect(useCallback(() => setActiveTab(bottomTab(t, value)), [setActiveTab, t, value]));

  if (isInBackground && isDiscardedOnBlur) return null;
  return (
    <BackgroundTab value={isInBackground}>
      <ScreenStack screens={tabStacks[name]} />
    </BackgroundTab>
  );
}
