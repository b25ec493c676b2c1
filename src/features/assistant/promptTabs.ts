import type { SelectOption } from '@/core/options';
import type { LanguageFile } from '@/locales';

/** Each tab with the key of its label and the numbers of its example questions. */
const tabs = [
  ['valuation', 'property_valuation', [1, 7, 2, 9, 10, 11]],
  ['analysis', 'region_analysis', [4, 5, 3, 13, 14, 15]],
  ['agent', 'sell_property', [6, 19, 17, 18, 16]],
  ['investment', 'make_investment', [20, 23, 30, 21, 0, 24, 25, 26, 22, 8]],
  ['support', 'get_support', [27, 28]],
] as const;

export type PromptTabValue = (typeof tabs)[number][0];

interface PromptTab extends SelectOption<PromptTabValue> {
  prompts: string[];
}

export const FIRST_PROMPT_TAB: PromptTabValue = tabs[0][0];

export function promptTabList(t: LanguageFile): PromptTab[] {
  return tabs.map(([value, label, numbers]) => ({
    value,
    label: t.locale[label],
    prompts: numbers.map((number) => t.locale[`ai_template_${number}`]),
  }));
}

/** The tab that a route's `type` asks for. */
export function promptTabOf(type: string | undefined): PromptTabValue {
  if (!type) return FIRST_PROMPT_TAB;
  return tabs.find(([value]) => value === type)?.[0] ?? 'support';
}
