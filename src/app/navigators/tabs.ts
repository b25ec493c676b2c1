import type { IconName } from '@/core/icons';
import type { TabName } from '@/core/navigation';
import type { BottomTab } from '@/core/options';
import { system } from '@/platform/system';

export interface TabDefinition {
  /** The value of the map's `activeTab` while this tab has focus. */
  value: BottomTab;
  icon: IconName;
  focusedIcon: IconName;
  /** The tab's stack is dropped when another tab is chosen, and loads anew on return. */
  isDiscardedOnBlur?: boolean;
}

export const tabs: Record<TabName, TabDefinition> = {
  HomeStack: { value: 'home', icon: 'home', focusedIcon: 'home-fill' },
  ValuationsStack: {
    value: 'valuations',
    icon: 'valuations',
    focusedIcon: 'valuations-fill',
    isDiscardedOnBlur: system.isAndroid,
  },
  AIStack: { value: 'AI', icon: 'spark', focusedIcon: 'spark-full' },
  InvestmentStack: { value: 'investment', icon: 'apps', focusedIcon: 'apps-c', isDiscardedOnBlur: system.isAndroid },
  AnalysisStack: { value: 'analysis', icon: 'chart', focusedIcon: 'chart-fill' },
  AgentsStack: {
    value: 'agents',
    icon: 'agents-list',
    focusedIcon: 'agents-list-fill',
    isDiscardedOnBlur: system.isAndroid,
  },
  AssistantStack: { value: 'assistant', icon: 'crm', focusedIcon: 'crm-fill' },
};

export const isTabName = (name: string): name is TabName => Object.hasOwn(tabs, name);
