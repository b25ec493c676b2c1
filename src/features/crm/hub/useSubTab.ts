import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { navigate, useScreenParams, useSetScreenParams } from '@/core/navigation';
import { showInAppMessage } from '@/core/push';
import { useDelay } from '@/core/requests';
import { system } from '@/platform/system';
import { assistantTabList, type SubTab } from './subTabs';

/** The wait before the wizard for a new alert opens, so that the hub can appear first. */
const REDIRECT_DELAY_MS = 100;

/** The sub-tab that is shown. Other screens choose it through the route's parameters, which are cleared afterwards. */
export function useSubTab() {
  const { t } = useLanguageContext();
  const { setActiveSubTab, setIsThematicLoading } = useMapContext();
  const { activeTab, redirect } = useScreenParams('Assistant');
  const setParams = useSetScreenParams('Assistant');
  const isFocused = useIsFocused();
  const redirection = useDelay();

  const tabs = assistantTabList(t);
  // The speed dials pass "calendar" to show the event that was just saved. The sub-tab for it is the agenda.
  const asked = activeTab === 'calendar' ? 'agenda' : tabs.find(({ value }) => value === activeTab)?.value;
  const [subTab, selectSubTab] = useState<SubTab>(asked ?? 'agenda');

  const obeyRoute = useEffectEvent(() => {
    if (asked) selectSubTab(asked);
    if (redirect === 'add') redirection.start(() => navigate('AlertAdd'), REDIRECT_DELAY_MS);
    setParams({ activeTab: undefined, redirect: undefined });
  });
  useEffect(() => {
    if (activeTab || redirect) obeyRoute();
  }, [activeTab, redirect]);

  // Only while the hub is the focused screen, because the analysis screen stores its own tab in `activeSubTab` too.
  useEffect(() => {
    if (!isFocused) return;
    setActiveSubTab(subTab);
    showInAppMessage('Assistant');
    if (system.isAndroid) setIsThematicLoading(false);
  }, [isFocused, subTab, setActiveSubTab, setIsThematicLoading]);

  return { tabs, subTab, selectSubTab };
}
