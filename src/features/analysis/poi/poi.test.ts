import { Level, placeFields, samplePlace } from '@sandbox/geography';
import { sandbox } from '@testing/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import { usePoiCounts } from './usePoiCounts';

async function countsAt(name: 'kadikoy' | 'madrid') {
  const { result } = renderHook(() => usePoiCounts(placeFields(samplePlace(name, Level.District))));
  await waitFor(() => expect(Object.keys(result.current.counts)).toHaveLength(6), { timeout: 10_000 });
  return Object.fromEntries(
    Object.entries(result.current.counts).map(([kind, count]) => [kind, count?.TotalCount ?? null]),
  );
}

test('Turkey is searched by brand names', async () => {
  expect(Object.values(await countsAt('kadikoy'))).not.toContain(0);
  expect(
    JSON.stringify(
      sandbox()
        .requestsTo('/poi')
        .map(({ body }) => body),
    ),
  ).toContain('Eczane');
});

test('Spain is counted by brand ids, but parks by the total', async () => {
  sandbox().answer('/poi', { TotalCount: 5, Data: [653, 653, 653, 965, 1].map((BrandId) => ({ BrandId })) });
  expect(await countsAt('madrid')).toMatchObject({ pharmacy: 3, 'health center': 1, school: 0, 'green area': 5 });
  expect(
    JSON.stringify(
      sandbox()
        .requestsTo('/poi')
        .map(({ body }) => body),
    ),
  ).not.toContain('Eczane');
});

test.each([500, 502])('after a %d no card claims a count', async (status) => {
  jest.spyOn(console, 'warn').mockImplementation();
  sandbox().fail('/poi', status);
  expect(Object.values(await countsAt('kadikoy'))).toEqual(Array(6).fill(null));
});
