import { createForm } from '../../form';
import { newPlotValues, type PlotValues } from '../values';
import { valuesOfListing, valuesOfZoningPlan } from './prefills';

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
  expect(valuesOfZoningPlan({ features: plans.map((attributes) => ({ attributes })) })).toEqual(values);
});

test('the plan wins over the listings and the user over all, in whatever order they come', () => {
  const form = createForm<PlotValues>(newPlotValues());
  form.set({ taks: '0.3' });
  form.know('cadastre', { kaks: '1.5', taks: '0.4' });
  form.know('openingListing', valuesOfListing({ Area: 500, Kaks: 2, ViewSea: true, ViewCity: true }));
  form.know('foundListing', valuesOfListing({ Area: 300, Kaks: 3, Gabari: 9.5 }));
  form.know('parcel', { area: '900' });
  const known = { area: '500', kaks: '1.5', taks: '0.3', maximumHeight: '9.5', landscapes: [50, 80] };
  expect(form.get()).toMatchObject(known);

  // Another place, of which nothing is known.
  for (const source of ['cadastre', 'openingListing', 'foundListing', 'parcel'] as const) form.know(source, {});
  expect(form.get()).toEqual({ ...newPlotValues(), taks: '0.3' });
});
