/*
 * Feeds small records to the summary and compares the `Value` of the cards as a list, so the
 * expected numbers follow the order in which the cards are built.
 */
import { files, Languages } from '@/locales';
import { demographySummaryObject } from './demographySummary';

const t = files[Languages.En];
const natives = { CitizenCity: 'İstanbul', CountOf: 70 };

test('the cards are shares of the population, the second-largest origin and the winner', () => {
  const summary = demographySummaryObject(
    {
      Demography: {
        PopulationTotal: 1000,
        PopulationYoung: 255,
        Married: 454,
        EduLicenseDegreeRatio: 20.5,
        EduGraduateRatio: 2,
      },
    },
    { FellowCountryman: [natives, { CitizenCity: 'Sivas', CountOf: 30 }] },
    t,
    { Title: 'Unlisted vote', Secenekler: [{ Secenek: 'A', Oran: 51.5 }] },
  );
  // 25.5 rounds up to 26. The education shares are added unrounded, with the absent doctorate as
  // 0: 20.5 + 2. Sivas has 30 of 100 counted residents.
  expect(Object.values(summary).map(({ Value }) => Value)).toEqual([26, 45, 22.5, 0, 30, 52]);
  expect(summary).toMatchObject({ fellow: { Name: 'Sivas' }, election: { Head: 'Unlisted vote', Name: 'A' } });
});

// With a population of 0, dividing would give NaN for the young and Infinity for the married. A
// single origin leaves no second one to show.
test('missing figures give zeros, never NaN', () => {
  const summary = demographySummaryObject(
    { Demography: { PopulationTotal: 0, Married: 3 } },
    { FellowCountryman: [natives] },
    t,
  );
  expect(Object.values(summary).map(({ Value }) => Value)).toEqual([0, 0, 0, 0, 0, 0]);
});
