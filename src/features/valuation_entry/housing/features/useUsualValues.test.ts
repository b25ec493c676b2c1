import { samplePoints } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { HousingType } from '@/core/options';
import { files, Languages } from '@/locales';
import { createForm } from '../../form';
import { newHousingValues } from '../values';
import { useUsualValues } from './useUsualValues';
import { withUsualValues } from './usualValues';

const t = files[Languages.En];
const place = { coordinate: samplePoints.kadikoy, address: 'Moda 1', name: 'Moda', countryId: 1 };

test.each([
  ['before they come back to it', 3],
  ['while they are back at it', 2],
])('a flat that the user has gone on with stays one when a late answer expects a house %s', async (_, step) => {
  const answer = sandbox().fail(/commonfeatures/i, 'stall');
  sandbox().answer(/commonfeatures/i, { IsDetachedHouse: true, Age: 35 });
  const form = createForm(newHousingValues(), { complete: (given) => withUsualValues(given, t) });
  const { rerender } = renderHook((at: { step: number }) => useUsualValues(form, { place, placeKey: 'Moda', ...at }), {
    initialProps: { step: 3 },
  });
  rerender({ step });

  answer();
  await waitFor(() => expect(form.get()).toMatchObject({ buildingAge: '35' }));
  expect(form.get()).toMatchObject({ housingType: HousingType.Flat });
});
