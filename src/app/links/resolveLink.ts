import type { Target } from '@/core/navigation';
import { linkWords, tabLinks, wizardLinks } from './linkWords';
import { parseLink } from './parseLink';

/** A screen of the app, or a page of the web site for which the app has no screen. */
export type LinkTarget = Target | { webPath: string };

const ON_THE_WEB = 'web';
type Outcome = Target | typeof ON_THE_WEB | null;

/**
 * The most segments in a tab's path: the language, the section, six places (country, city, county, district, block and
 * parcel) and the tab's word, such as "agents".
 */
const LONGEST_TAB_PATH = 9;
const SHORTEST_ANALYSIS_PATH = 6;
const LONGEST_PATH = 11;

const isOneOf = (words: readonly string[], segment: string | undefined) => words.some((word) => word === segment);

function resolveTopPage(page: string | undefined, query: URLSearchParams): Outcome {
  if (page === 'blog') return { screen: 'Blog' };
  if (isOneOf(linkWords.valuation, page)) return { screen: 'ValuationType' };
  if (page !== 'ilvar') return ON_THE_WEB;
  return { screen: 'AI', params: { type: query.get('type') ?? undefined } };
}

function resolveSubPage(page: string | undefined, subject = ''): Outcome {
  if (isOneOf(linkWords.listing, page)) {
    return { screen: 'ComparableDetail', params: { tavorinId: subject.split('-').slice(-2).join('-') } };
  }
  const wizard = isOneOf(linkWords.learn, subject) && wizardLinks.find(({ words }) => isOneOf(words, page));
  if (wizard) return { screen: wizard.screen };
  if (page === 'account' && subject === 'company') return { screen: 'ProfileInformation' };
  if (isOneOf(linkWords.solutions, page) && isOneOf(linkWords.agents, subject)) return { screen: 'Assistant' };
  return ON_THE_WEB;
}

/**
 * Finds the screen by the path's shape. In a path of four segments, a number after `properties` is a valuation's id,
 * even if the path ends with the `kind` of a wizard, such as "land".
 */
function matchShape(segments: string[]): Target | null {
  const [language, page, third = '', fourth = ''] = segments;
  const tab = segments.length <= LONGEST_TAB_PATH && tabLinks.find(({ word }) => word === segments.at(-1));

  if (segments.length === 4) {
    if (page === 'blog') return { screen: 'BlogDetail', params: { language, name: fourth } };
    const wizard = wizardLinks.find(({ kind }) => kind === fourth);
    if (page === 'properties' && (!wizard || /^\d+$/.test(third))) {
      return { screen: 'ValuationDetail', params: { Id: third } };
    }
    if (wizard) return { screen: wizard.screen };
    if (fourth === 'assistant') return { screen: 'Assistant' };
    if (!tab) return { screen: 'AgentDetail', params: { language, item: fourth } };
  }
  if (tab) return { screen: tab.screen };
  if (segments.length < SHORTEST_ANALYSIS_PATH || segments.length > LONGEST_PATH) return null;

  const [indexparam, trendtype, trendcategory] = segments.slice(-3);
  return { screen: 'Analysis', params: { indexparam, trendtype, trendcategory } };
}

function resolveDeepPage(segments: string[]): Outcome {
  const page = segments[1];
  if (isOneOf(linkWords.directPages, page)) return matchShape(segments);
  if (!isOneOf(linkWords.analysis, page)) return ON_THE_WEB;

  if (tabLinks.some(({ word }) => segments.includes(word))) return matchShape(segments);
  if (isOneOf(linkWords.demography, segments.at(-1))) return matchShape([...segments, 'population', 'a']);
  return isOneOf(linkWords.index, segments.at(-3)) ? matchShape(segments) : ON_THE_WEB;
}

function resolveSegments(segments: string[], query: URLSearchParams): Outcome {
  const [language, page, subject] = segments;
  // A shared report's page, among others, has no language in its path.
  if (language && !isOneOf(linkWords.languages, language)) return ON_THE_WEB;
  if (segments.length < 2 || segments.length > LONGEST_PATH) return null;
  if (segments.length === 2) return resolveTopPage(page, query);
  return segments.length === 3 ? resolveSubPage(page, subject) : resolveDeepPage(segments);
}

/** Returns what a link opens, or null if the link is not the app's or leads nowhere. */
export function resolveLink(url: string): LinkTarget | null {
  const link = parseLink(url);
  if (!link) return null;

  const outcome = resolveSegments(link.segments, link.query);
  return outcome === ON_THE_WEB ? { webPath: link.path } : outcome;
}
