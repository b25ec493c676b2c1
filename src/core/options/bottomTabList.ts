import type { LanguageFile } from '@/locales';
import type { SelectOption } from './selectOption';

export type BottomTab = 'home' | 'valuations' | 'analysis' | 'assistant' | 'agents' | 'AI' | 'investment';

const tabLabels: Record<BottomTab, (t: LanguageFile) => string> = {
  home: (t) => t.locale.n_homepage,
  valuations: (t) => t.locale.n_myWorkPlace,
  analysis: (t) => t.locale.layout_menuanalysis,
  assistant: () => 'CRM',
  agents: (t) => t.locale.valuation_tab_agents,
  AI: () => 'Ilvar',
  investment: (t) => t.locale.n_investment,
};

const tabs: readonly BottomTab[] = ['home', 'valuations', 'analysis', 'assistant', 'agents', 'AI', 'investment'];

/** A main tab with its title. "assistant" is the CRM hub, and "AI" is the assistant Ilvar. */
export function bottomTab(t: LanguageFile, value: BottomTab): SelectOption<BottomTab> {
  return { label: tabLabels[value](t), value };
}

/** The main tabs. They are not in the order of the tab bar. */
export function bottomTabList(t: LanguageFile): SelectOption<BottomTab>[] {
  return tabs.map((tab) => bottomTab(t, tab));
}
