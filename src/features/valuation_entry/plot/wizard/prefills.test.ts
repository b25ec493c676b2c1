import { newPlotValues } from '../values';
import { valuesOfFoundListing, valuesOfRouteListing, valuesOfZoningPlan } from './prefills';

test.each([
  [[], {}],
  [[{ KAT_ADEDI: '9' }, { HMAX: '12.50' }], { maximumHeight: '12.5' }],
  [[{ HMAX: 'SERBEST', EMSAL: '2.07', KAKS: '1.5' }], { isFreeMaximumHeight: true, kaks: '1.5' }],
  [[{ EMSAL: '2.07', KAKS: 'Plan notu', KAT_ADEDI: '' }], { kaks: '2.07' }],
  [
    [{ HMAX: '15.50 m', MAKS_TAKS: '0,40', KAT_ADEDI: '5 kat' }],
    { maximumHeight: '15.5', taks: '0.4', maximumFloorPermit: '5' },
  ],
])('the zoning plans %j fill %j', (plans, values) => {
  expect(valuesOfZoningPlan({ features: plans.map((attributes) => ({ attributes })) })).toStrictEqual(values);
});

test('a found listing fills what the opening listing left open, and nothing else', () => {
  const opened = { ...newPlotValues(), ...valuesOfRouteListing({ Kaks: 1.5, ViewSea: true, ViewCity: true }) };
  expect(opened).toMatchObject({ area: '0', kaks: '1.5', maximumHeight: '', landscapes: [50, 80] });

  const found = { Area: 500, Kaks: 2, Gabari: 9.5 };
  expect(valuesOfFoundListing(found, opened)).toEqual({ area: '500', kaks: '1.5', maximumHeight: '9.5' });
  expect(valuesOfFoundListing(found, { ...opened, area: '300' })).not.toHaveProperty('area');
});
