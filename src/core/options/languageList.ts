import { LanguageCodes, type LanguageFile, Languages } from '@/locales';
import { Countries, getFlag } from '../reference';
import { type CurrencyOption, euroOption, liraOption } from './currencyList';
import type { SelectOption } from './selectOption';

export interface LanguageOption {
  label: string;
  value: Languages;
  /** The language's country; English has none. */
  countryId?: Countries;
  code: LanguageCodes;
  /** Language and region, such as "tr-TR". */
  isoCode: string;
  /** Choosing the language also chooses this currency. */
  currency: CurrencyOption;
}

/** The first language is the default, for a user whose own language the app does not offer. */
export const languageList: readonly [LanguageOption, ...LanguageOption[]] = [
  {
    label: `${getFlag('us')}  English`,
    value: Languages.En,
    code: LanguageCodes.En,
    isoCode: 'en-US',
    currency: euroOption,
  },
  {
    label: `${getFlag('es')}  Español`,
    value: Languages.Es,
    countryId: Countries.Spain,
    code: LanguageCodes.Es,
    isoCode: 'es-ES',
    currency: euroOption,
  },
  {
    label: `${getFlag('pt')}  Português`,
    value: Languages.Pt,
    countryId: Countries.Portugal,
    code: LanguageCodes.Pt,
    isoCode: 'pt-PT',
    currency: euroOption,
  },
  {
    label: `${getFlag('tr')}  Türkçe`,
    value: Languages.Tr,
    countryId: Countries.Turkey,
    code: LanguageCodes.Tr,
    isoCode: 'tr-TR',
    currency: liraOption,
  },
];

/** Finds a language by its server code, given as a number or as a text such as "2". */
export function findLanguage(code: number | string | null | undefined): LanguageOption | undefined {
  const value = Number.parseInt(String(code), 10);
  return languageList.find((language) => language.value === value);
}

/** The currency of Turkey, Spain or Portugal. `undefined` for any other country. */
export function currencyOfCountry(countryId: number | null | undefined): CurrencyOption | undefined {
  return countryId ? languageList.find((language) => language.countryId === countryId)?.currency : undefined;
}

/** The translation target that stands for every language except the text's own. */
export const ALL_LANGUAGES = 0;

export type TranslationTarget = SelectOption<Languages | typeof ALL_LANGUAGES> &
  Partial<Pick<LanguageOption, 'code' | 'isoCode' | 'currency'>>;

/** What a text written in `source` can be translated into. */
export function translateList(source: Pick<LanguageOption, 'label' | 'value'>, t: LanguageFile): TranslationTarget[] {
  const targets: TranslationTarget[] = [
    { label: t.locale.translate_to_all, value: ALL_LANGUAGES },
    ...languageList.map(({ countryId, ...language }) => language),
  ];
  return targets
    .filter((target) => target.value !== source.value)
    .map((target) => ({ ...target, label: `${source.label}  >  ${target.label}` }));
}
