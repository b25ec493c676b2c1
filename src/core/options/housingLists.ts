/*
 * Holds the choices that describe a home and its building, several of which depend on the country.
 * Those lists go through `byCountry`, which picks the rows for Turkey, for Spain and Portugal
 * together, or for other countries when the list is called. The rest are the same everywhere and
 * take just the language file. An empty result means that the question does not apply in that
 * country, so callers must cope with a list without options.
 */
import type { LanguageFile } from '@/locales';
import { Countries } from '../reference';
import { type OptionList, optionList, type SelectOption } from './selectOption';

export const HousingType = { Flat: 10, Detached: 20 } as const;
export type HousingType = (typeof HousingType)[keyof typeof HousingType];

/** The code of the facility "in a housing complex". */
export const IN_COMPLEX = 20;

/** A `Countries` value, which may come as a text. Without one, the lists are those of Turkey. */
type CountryId = number | string | null;

/**
 * `Number` lets "3" match as 3. A missing country becomes NaN, which equals nothing, so the answer
 * is false.
 */
export const isIberian = (country?: CountryId) =>
  Number(country) === Countries.Spain || Number(country) === Countries.Portugal;

/**
 * A group without a list gets no options; it does not fall back to the Turkish ones.
 */
function byCountry(lists: { turkey: OptionList<number>; iberia?: OptionList<number>; other?: OptionList<number> }) {
  return (t: LanguageFile, country?: CountryId): SelectOption<number>[] => {
    // `??` replaces only null and undefined, so a missing country reads as Turkey while an unknown
    // code goes on to the next line.
    if (Number(country ?? Countries.Turkey) === Countries.Turkey) return lists.turkey(t);
    return (isIberian(country) ? lists.iberia : lists.other)?.(t) ?? [];
  };
}

export const housingTypeList = optionList([
  ['Apartman', HousingType.Flat],
  ['Müstakil', HousingType.Detached],
]);

/** The kinds of flat. A detached house has none. */
export const apartmentTypeList = byCountry({
  turkey: optionList([
    ['Daire', 10],
    ['Teras Dubleks', 20],
    ['Ara Kat Dubleks', 30],
    ['Bahçe Dubleks', 40],
    ['Ters Dubleks', 50],
  ]),
  iberia: optionList([
    ['Daire', 10],
    ['Penthouse', 60],
    ['Studio Daire', 70],
    ['Dubleks', 80],
  ]),
});

export const facadeList = optionList([
  ['Kuzey', 10],
  ['Güney', 20],
  ['Doğu', 30],
  ['Batı', 40],
]);

const allViews = optionList([
  ['İstinat Duvarı', 10],
  ['Yan Bina', 20],
  ['Cadde/Sokak', 30],
  ['Bahçe', 40],
  ['Şehir', 50],
  ['Doğa', 60],
  ['Göl', 70],
  ['Deniz', 80],
  ['Boğaz', 90],
]);

export const landscapeList = byCountry({
  turkey: allViews,
  // Keeps the codes 50 to 80, city to sea, and drops the Bosphorus at 90 and the nearby views up
  // to 40. A view added with a code in that range would show up here too.
  iberia: (t) => allViews(t).filter(({ value }) => value >= 50 && value <= 80),
  other: allViews,
});

/**
 * A code shared by both groups has the same label, such as 90 for air conditioning, so a stored
 * value keeps its meaning across countries.
 */
export const heatingSystemList = byCountry({
  turkey: optionList([
    ['no_heating', 10],
    ['Soba', 20],
    ['Doğalgaz Sobası', 30],
    ['Kat Kaloriferi', 40],
    ['Doğalgaz Kombi', 50],
    ['Merkezi Sistem', 60],
    ['Merkezi Isı Pay Ölçer', 70],
    ['Yerden Isıtma', 80],
    ['Klima Sistemi', 90],
    ['Jeotermal Isınma', 100],
    ['Güneş Enerjisi', 110],
    ['Diğer', 120],
  ]),
  iberia: optionList([
    ['Kat Kaloriferi', 40],
    ['Doğalgaz Kombi', 50],
    ['Klima Sistemi', 90],
    ['Akaryakıt', 150],
    ['Elektrik', 160],
    ['Propan/Butan Gazı', 170],
  ]),
});

/** A building's facilities. */
export const possibilityList = byCountry({
  turkey: optionList([
    ['Anayol Üzeri', 10],
    ['Cadde Üzeri', 15],
    ['Site İçerisinde', IN_COMPLEX],
    ['Spor Sahası/Salonu', 30],
    ['Çocuk Oyun Parkı', 40],
    ['Asansör', 50],
    ['Jeneratör', 60],
    ['Bina/Site Görevlisi', 70],
    ['Güvenlik', 80],
    ['Otopark', 90],
    ['Kapalı Otopark', 100],
    ['Havuz', 110],
    ['Kapalı Havuz', 120],
    ['Isı Yalıtımı', 130],
    ['Klima', 150],
    ['Şömine', 155],
  ]),
  iberia: optionList([
    ['Asansör', 50],
    ['Otopark', 90],
    ['Havuz', 110],
    ['Klima', 150],
    ['Yeşil Alan', 360],
    ['Balkon', 370],
  ]),
});

/** The usage status of a property that nobody uses. */
export const VACANT_USAGE = 30;

export const usageStatusList = byCountry({
  turkey: optionList([
    ['step2_owner', 10],
    ['step2_with_tenant', 20],
    ['step2_empty', VACANT_USAGE],
  ]),
});

/**
 * The codes do not follow the grades: A+ is 9 and B- is 10. The order on screen is that of the
 * keys here, so sorting by code would put A+ after G.
 */
const energyClasses = { 'A+': 9, A: 1, B: 2, 'B-': 10, C: 3, D: 4, E: 5, F: 6, G: 7 };

const unclassified = optionList([
  ['In Process', 11],
  ['Exempt', 8],
  ['Unknown', -1],
]);

/**
 * The grades read the same in every language, so they skip the text lookup. The nine grades come
 * first, then the three translated rows.
 */
export const energyCertificateList: OptionList<number> = (t) => [
  ...Object.entries(energyClasses).map(([label, value]) => ({ label, value })),
  ...unclassified(t),
];

export const structureConditionList = optionList([
  ['step2_renovated', 10],
  ['step2_standard', 20],
  ['step2_needs_renovation', 30],
]);
