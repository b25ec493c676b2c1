/*
 * Makes up the census figures of a place, or of a part of it, from its population, its affluence
 * and its country's base values. Tables of weights become shares, and shares become counts or
 * percentages under field names built from a pattern. People are drawn before the economy, and
 * both use one generator seeded by the place, so the order of the draws is part of the result.
 * Realized sales are added at the end, and a shorter row for a subregion is picked from the same
 * census.
 */
import type { DemographyFigures, SubRegionRow } from '../../../src/core/records/demography';
import { ancestorAt, Country, Level, type Place, placeFields } from '../../geography';
import { type Random, seeded } from '../random';
import { realizedSales } from '../realizedSales';
import { affluenceOf, type Mix, percent, populationOf, sharesOf, total } from './population';

// biome-ignore format: a table
const mixes = {
  ages: {
    '0_4': [6, -0.6], '5_9': [7.5, -0.6], '10_14': [7.6, -0.5], '15_19': [7.4, -0.4], '20_24': [7.6, -0.2], '25_29': [7.8],
    '30_34': [7.6, 0.1], '35_39': [7.5, 0.2], '40_44': [7.7, 0.3], '45_49': [6.9, 0.3], '50_54': [6, 0.3], '55_59': [5.3, 0.3],
    '60_64': [4.7, 0.3], '65': [8, 0.4],
  },
  statuses: { Married: [55, -0.25], MarriedNever: [33, 0.3], Divorced: [5.5, 0.7], Widow: [6] },
  schooling: {
    Unknown: [1], NonLiterated: [2.5, -1], LiteratedUntutored: [9, -0.6], PrimarySchool: [21, -0.7], MiddleSchool: [17, -0.4],
    PrimaryEducation: [7, -0.4], HighSchool: [22], LicenseDegree: [17, 0.7], Graduate: [2.5, 1.2], Doctorate: [0.4, 1.4],
  },
  groups: { APlus: [4, 1.5], A: [11, 1.1], B: [24, 0.5], C: [35, -0.3], D: [26, -1] },
  expenses: {
    Food: [21, -0.3], AlcoholAndSmoking: [3], Clothing: [5], Shelter: [24, 0.1], Furniture: [6], Health: [2],
    Transportation: [20, 0.2], Communication: [4], Entertainment: [2.5, 0.4], Education: [1.5, 0.8], Restaurant: [6, 0.3], Other: [5],
  },
  market: { OnlineRetail: [62], OnlineVacationTravel: [29, 0.3], OnlineLegalBetting: [9, -0.3] },
  retail: { MultichannelRetail: [36], OnlineRetailOnly: [64] },
  shops: { Electronics: [36], ClothingShoes: [27], HomeDecoration: [15], EntertainmentCulture: [7], Others: [15] },
  webShops: { Marketplace: [74], Vertical: [26] },
  travel: { MultichannelVacationTravel: [61], OnlineVacationOnlyTravel: [39] },
} satisfies Record<string, Mix>;

/** The labels that the service gives the kinds of schooling that can prevail. */
const schoolingLabels: Record<string, string> = {
  PrimarySchool: 'İlkokul',
  MiddleSchool: 'Ortaokul',
  HighSchool: 'Lise',
  LicenseDegree: 'Lisans',
};

/** Monthly incomes are in lira everywhere. */
const turkey = { income: 19_000, household: 3.2, cars: 0.18, ageing: 0 };
/**
 * `ageing` is added to affluence when ages are drawn, and half of it when schooling is. With 0.7,
 * the weight of the band from 65 grows by exp(0.4 × 0.7), about 1.32 times, at the same affluence.
 */
const iberia = { income: 68_000, household: 2.5, cars: 0.5, ageing: 0.7 };

type Shares = ReturnType<typeof sharesOf>;

/**
 * On a tie the earlier entry wins. An empty list would throw, as reduce has no starting value
 * here.
 */
const largest = (shares: Shares) => shares.reduce((most, entry) => (entry[1] > most[1] ? entry : most))[0];

/**
 * A name that is not among the shares adds nothing, so a misspelt one lowers the sum without an
 * error.
 */
const shareOf = (shares: Shares, ...names: string[]) =>
  total(shares.filter(([name]) => names.includes(name)).map(([, share]) => share));

/** Fields such as "Age_0_4_Total" from the pattern "Age_*_Total". */
function fields(pattern: string, shares: Shares, figureOf: (share: number) => number): Record<string, number> {
  // Replaces the first star only. The bare pattern "*" leaves the category's name as the field.
  return Object.fromEntries(shares.map(([name, share]) => [pattern.replace('*', name), figureOf(share)]));
}

/**
 * Parts are rounded one by one, so together they can miss the whole by a few.
 */
const outOf = (whole: number) => (share: number) => Math.round(whole * share);

/**
 * `random` is one generator that moves on with each draw, not a seed, so a draw added to people
 * also shifts the figures of economy.
 */
interface Residents {
  population: number;
  affluence: number;
  country: typeof turkey;
  random: Random;
}

function people({ population, affluence, country, random }: Residents): DemographyFigures {
  const ages = sharesOf(mixes.ages, affluence + country.ageing, random);
  const statuses = sharesOf(mixes.statuses, affluence, random);
  const schooling = sharesOf(mixes.schooling, affluence + country.ageing / 2, random);
  const groups = sharesOf(mixes.groups, affluence, random);
  const young = shareOf(ages, '0_4', '5_9', '10_14', '15_19', '20_24');
  const elder = shareOf(ages, '60_64', '65');
  // Dear places lean female: at affluence 1 the share is 0.535, give or take 0.008.
  const female = 0.5 + 0.035 * affluence + random.between(-0.008, 0.008);
  // Marital statuses are counted among residents from 15 up, so the three youngest bands are taken
  // off.
  const adults = population * (1 - shareOf(ages, '0_4', '5_9', '10_14'));
  // This ratio is taken out to be put back as EduHighSchoolratio, the one field whose spelling
  // departs from the pattern.
  const { EduHighSchoolRatio, ...schoolingRatios } = fields('Edu*Ratio', schooling, percent);

  // The middle ratio is what young and elder leave, so the three make 100% apart from rounding.
  return {
    PopulationTotal: population,
    PopulationYoung: Math.round(population * young),
    PopulationYoungRatio: percent(young),
    PopulationMiddleRatio: percent(1 - young - elder),
    PopulationElderRatio: percent(elder),
    PopulationMaleRatio: percent(1 - female),
    PopulationFemaleRatio: percent(female),
    ...fields('Age_*_Total', ages, outOf(population)),
    ...fields('*', statuses, outOf(adults)),
    ...fields('Edu*', schooling, outOf(population * (1 - shareOf(ages, '0_4')))),
    ...schoolingRatios,
    EduHighSchoolratio: EduHighSchoolRatio,
    ...fields('SesGroup*', groups, outOf(population)),
    ...fields('SesGroup*Ratio', groups, percent),
    SesGroupABRatio: percent(shareOf(groups, 'APlus', 'A', 'B')),
    SesGroupCDRatio: percent(shareOf(groups, 'C', 'D')),
    // The open band above 64 is wider than the others, and would prevail almost everywhere.
    AgeDensity: largest(ages.filter(([band]) => band !== '65')).replace('_', '-'),
    MaritalDensity: largest(statuses),
    EducationDensity: schoolingLabels[largest(schooling)],
    SESDensity: largest(groups).replace('Plus', '+'),
  };
}

function economy({ population, affluence, country, random }: Residents): DemographyFigures {
  // Growth works as an exponent: an income of 19,000 with growth 0.9 and affluence 0.5 becomes
  // about 29,800, then varies by up to a tenth either way.
  const around = (figure: number, growth = 0) => figure * Math.exp(growth * affluence) * random.between(0.9, 1.1);
  // The rate is per resident, so 0.18 cars among 10,000 people means 1,800 before growth and the
  // draw.
  const perHead = (rate: number, growth = 0) => Math.round(population * around(rate, growth));
  // `whole` defaults to 0 so that an amount looked up by name and not found gives zeros rather
  // than NaN.
  const split = (pattern: string, mix: Mix, whole = 0) =>
    fields(pattern, sharesOf(mix, affluence, random), outOf(whole));

  const income = Math.round(around(country.income, 0.9));
  const household = Math.round(around(country.household, -0.3) * 10) / 10;
  // Affluence stays between -1 and 1, so spending lies between 78% and 94% of income, and the
  // saving computed from it stays positive.
  const spending = Math.round(income * (0.86 - 0.08 * affluence));
  // The online amounts form a tree: the market is split first, its retail part next, and the two
  // retail channels and travel further below. Each split takes its parent's rounded amount as the
  // whole, so parents have to be computed before their parts.
  const market = split('*', mixes.market, spending * perHead(0.07, 0.3));
  const retail = split('*', mixes.retail, market.OnlineRetail);
  // Kept in a constant because VehicleCount is scaled from it and so stays above it wherever there
  // are cars.
  const cars = perHead(country.cars, 0.4);

  return {
    HouseIncome: income,
    HouseIncomeTotal: Math.round(income * household),
    HouseHold: household,
    HousingCount: perHead(1.25 / household),
    CommercialCount: perHead(0.06, 0.5),
    SummerResortCount: perHead(random.between(0.001, 0.03)),
    TotalAgentCount: perHead(0.0009, 1),
    TotalAgentListingCount: perHead(0.009, 0.4),
    TotalOwnerListingCount: perHead(0.002),
    ...split('Expense*', mixes.expenses, spending),
    ExpenseTotal: spending,
    SavingTotal: income - spending,
    ...market,
    ...retail,
    ...split('MultichannelRetail*', mixes.shops, retail.MultichannelRetail),
    ...split('OnlineRetailOnly*', mixes.webShops, retail.OnlineRetailOnly),
    ...split('*', mixes.travel, market.OnlineVacationTravel),
    ECommerceDensity: Math.round(around(44, 0.45)),
    ECommerceRatio: Math.round(around(18, 0.3)) / 100,
    ECommerceCount: Math.round(around(32, 0.6)),
    MobileUser: perHead(1.05, 0.15),
    CarCount: cars,
    VehicleCount: Math.round(cars * around(1.7, -0.2)),
    AtmCount: perHead(0.0006, 0.8),
    PharmacyCount: perHead(0.00035, 0.5),
    BankBranchCount: perHead(0.00013, 1.3),
  };
}

/** `part` is the share of the place that a circle or a drawn polygon covers. */
export function censusOf(place: Place, part = 1): DemographyFigures {
  // `part` scales the population and the area but not the affluence or the seed, so a circle keeps
  // the character of the whole place.
  const residents = {
    population: Math.round(populationOf(place) * part),
    affluence: affluenceOf(place),
    country: ancestorAt(place, Level.Country)?.id === Country.Turkey ? turkey : iberia,
    random: seeded('census', place.level, place.id),
  };
  // The scaled population is passed on, so sales also follow the covered part.
  const sales = realizedSales(place, residents.population);
  // Fields are chosen by the end of their name, so TotalSale adds up just those ending in 2022.
  const recentSales = Object.entries(sales).filter(([field]) => field.endsWith('2022'));

  // Square metres become square kilometres with four significant digits: 12,345,678 gives 12.35.
  return {
    Area: Number(((place.area * part) / 1e6).toPrecision(4)),
    ...people(residents),
    ...economy(residents),
    ...sales,
    TotalSale: total(recentSales.map(([, count]) => count)),
  };
}

export function subRegionRow(place: Place): SubRegionRow {
  const { CountryId, CityId, CountyId, DistrictId } = placeFields(place);
  // One census serves the whole row, and it covers the full place because `part` is left at 1.
  const census = censusOf(place);
  const { PopulationTotal, HouseIncome, HouseIncomeTotal, HouseHold, ECommerceDensity, TotalSale } = census;
  const { AgeDensity, MaritalDensity, EducationDensity, SESDensity } = census;

  return {
    ...{ RegionName: place.name, CountryId, CityId, CountyId, DistrictId },
    ...{ PopulationTotal, HouseIncome, HouseIncomeTotal, HouseHold, ECommerceDensity, TotalSale },
    ...{ AgeDensity, MaritalDensity, EducationDensity, SESDensity },
  };
}
