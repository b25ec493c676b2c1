import type { SelectOption } from '@/core/options';
import type { LanguageFile, TextKey } from '@/locales';

/** An example of what the assistant can be asked. */
interface PromptCapability {
  message: string;
}

const capabilities =
  (...keys: TextKey[]) =>
  (t: LanguageFile): PromptCapability[] =>
    keys.map((key) => ({ message: t.locale[key] }));

const getValuationCapabilities = capabilities(
  'ai_template_1',
  'ai_template_7',
  'ai_template_2',
  'ai_template_9',
  'ai_template_10',
  'ai_template_11',
);
const getAnalysisCapabilities = capabilities(
  'ai_template_4',
  'ai_template_5',
  'ai_template_3',
  'ai_template_13',
  'ai_template_14',
  'ai_template_15',
);
const getAgentCapabilities = capabilities(
  'ai_template_6',
  'ai_template_19',
  'ai_template_17',
  'ai_template_18',
  'ai_template_16',
);
const getInvestmentCapabilities = capabilities(
  'ai_template_20',
  'ai_template_23',
  'ai_template_30',
  'ai_template_21',
  'ai_template_0',
  'ai_template_24',
  'ai_template_25',
  'ai_template_26',
  'ai_template_22',
  'ai_template_8',
);
const getSupportCapabilities = capabilities('ai_template_27', 'ai_template_28');

const tabs = [
  ['valuation', 'property_valuation', getValuationCapabilities],
  ['analysis', 'region_analysis', getAnalysisCapabilities],
  ['agent', 'sell_property', getAgentCapabilities],
  ['investment', 'make_investment', getInvestmentCapabilities],
  ['support', 'get_support', getSupportCapabilities],
] as const;

export type PromptTabValue = (typeof tabs)[number][0];

interface PromptTab extends SelectOption<PromptTabValue> {
  content: PromptCapability[];
}

export const FIRST_PROMPT_TAB: PromptTabValue = tabs[0][0];

export function promptTabList(t: LanguageFile): PromptTab[] {
  return tabs.map(([value, label, contentOf]) => ({ value, label: t.locale[label], content: contentOf(t) }));
}

/** The tab that a route's `type` asks for. */
export function promptTabOf(type: string | undefined): PromptTabValue {
  if (!type) return FIRST_PROMPT_TAB;
  return tabs.find(([value]) => value === type)?.[0] ?? 'support';
}
