import { samplePoints } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, render, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import {
  DataProvider,
  LanguageProvider,
  type MapNavigation,
  MapProvider,
  UserProvider,
  useMapContext,
  useMapNavigation,
} from '@/contexts';
import { getDistance } from '@/core/geometry';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { Levels } from '@/core/reference';
import { useWizardPlace, type WizardPlace } from './useWizardPlace';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const AllProviders = ({ children }: PropsWithChildren) =>
  [DataProvider, MapProvider, UserProvider, LanguageProvider].reduce(
    (inner, Provider) => createElement(Provider, null, inner),
    children,
  );

const { besiktas, cankaya, kadikoy } = samplePoints;
const coordinateOf = ({ place }: WizardPlace) => place?.coordinate;

/** The map shows Kadıköy when the wizard opens. */
async function openWizard(openedFrom?: ComparableDetailRecord, prepare?: (map: MapNavigation) => unknown) {
  const seen = {} as MapNavigation & { map: ReturnType<typeof useMapContext>; wizard: WizardPlace };
  function SharedMap() {
    Object.assign(seen, { map: useMapContext(), ...useMapNavigation() });
    return null;
  }
  function Wizard() {
    Object.assign(seen, { wizard: useWizardPlace(openedFrom) });
    return null;
  }

  const { rerender } = render(createElement(AllProviders, null, createElement(SharedMap)));
  await act(() => seen.goToPoint(kadikoy));
  act(() => void prepare?.(seen));
  await act(async () => rerender(createElement(AllProviders, null, createElement(SharedMap), createElement(Wizard))));
  await waitFor(() => expect(seen.map).toMatchObject({ isLoading: false, polygonsLoaded: true }));
  return seen;
}

test("from its second step on a place is the wizard's own, and the first step shows it again", async () => {
  const seen = await openWizard();
  const { place } = seen.wizard;
  expect(place).toMatchObject({ coordinate: kadikoy, countryId: 1, address: expect.stringMatching(/\d/) });

  act(() => seen.wizard.setStep(2));
  await act(() => seen.goToPoint(cankaya));
  expect(seen.wizard.place).toEqual(place);

  act(() => seen.wizard.setStep(1));
  expect(seen.map.point?.coordinate).toEqual(kadikoy);
  expect(coordinateOf(seen.wizard)).toEqual(kadikoy);
  await act(() => seen.goToPoint(cankaya));
  expect(coordinateOf(seen.wizard)).toEqual(cankaya);
});

test('a place gets its address although the map has left it by then', async () => {
  const seen = await openWizard();
  const answer = sandbox().fail('/1.x', 'stall');
  const before = sandbox().requestsTo('/1.x').length;
  await act(() => seen.goToPoint(besiktas));
  act(() => seen.wizard.setStep(2));
  await act(() => seen.goToPoint(cankaya));
  expect(seen.wizard).toMatchObject({ place: { address: '' }, unnamedPlace: expect.any(String) });

  answer();
  await waitFor(() => expect(seen.wizard.place?.address).toMatch(/\d/));
  expect(seen.wizard.unnamedPlace).toBeUndefined();
  expect(sandbox().requestsTo('/1.x')).toHaveLength(before + 2);

  const { place } = seen.wizard;
  act(() => seen.wizard.setStep(1));
  await waitFor(() => expect(seen.map.point).toMatchObject({ coordinate: besiktas, name: place?.name }));
});

const atCankaya = { Latitude: cankaya.latitude, Longitude: cankaya.longitude };

test.each<[string, ComparableDetailRecord, boolean, object | undefined]>([
  ['at its own place', atCankaya, true, cankaya],
  ['without a place that cannot be loaded', atCankaya, false, undefined],
  ['without a place that it lacks', { Latitude: null }, true, undefined],
])('a listing opens the wizard %s, and never at an earlier point', async (_, listing, isServed, place) => {
  jest.spyOn(console, 'error').mockImplementation();
  const seen = await openWizard(listing, () => isServed || sandbox().fail('/geo/map', 500));
  expect(coordinateOf(seen.wizard)).toEqual(place);
  expect(seen.map.point?.coordinate).toEqual(place);
});

const outline = [0, 1, 2, 3].map((corner) => ({
  latitude: besiktas.latitude + (corner < 2 ? 0.001 : -0.001),
  longitude: besiktas.longitude + (corner % 3 ? 0.001 : -0.001),
}));

/** Makes the map look as if the user had tapped through the regions down to the parcel. */
function showParcel({ showAgain }: MapNavigation) {
  showAgain({
    breadcrumbs: [{ id: 7, label: '11', level: Levels.Parcel }],
    polygons: [{ id: 7, coordinates: outline }],
  });
}

test('a parcel on the map is the place, and stays the same one when its outline is drawn anew', async () => {
  const seen = await openWizard(undefined, showParcel);
  const { place, placeKey } = seen.wizard;
  expect(place && getDistance(place.coordinate, besiktas)).toBeLessThan(50);

  act(() => seen.wizard.setStep(2));
  act(() => seen.map.setPolygons([{ id: 0, coordinates: outline.slice(1) }]));
  act(() => seen.wizard.setStep(1));
  expect(seen.wizard.placeKey).toBe(placeKey);
});

test('a listing without a place does not open the wizard at the parcel on the map', async () => {
  const { wizard } = await openWizard({ Latitude: null }, showParcel);
  expect(wizard.place).toBeUndefined();
});

test('the opening listing is known near its place, and not in another town', async () => {
  const listing = { ...atCankaya, Area: 90 };
  const seen = await openWizard(listing);
  await act(() => seen.goToPoint({ ...cankaya, latitude: cankaya.latitude + 0.002 }));
  expect(seen.wizard.openingListing).toBe(listing);
  await act(() => seen.goToPoint(kadikoy));
  expect(seen.wizard.openingListing).toBeUndefined();
});
