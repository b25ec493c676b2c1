import { files, Languages } from '@/locales';
import { keyValueStore } from '@/platform/keyValueStore';
import { simulator } from '@/platform/simulator';
import { comparableAreaList } from '../options';
import type { FilterOptions } from './filterOptions';
import {
  clearFilterStorageOnLaunch,
  getInitialFilterState,
  hasChangesFromInitial,
  storeInitialFilterState,
} from './filterState';
import { generateFilterSignature } from './signature';

const flat = { label: 'Flat', value: 1 };
const house = { label: 'House', value: 3 };
const bounds = comparableAreaList(files[Languages.En]);

const baseline = {
  category: { options: [flat, house], selected: flat },
  room: { options: [], multiselect: true, selected: [] },
  area: { type: 'numbertext', options: bounds },
  contact: { type: 'contact', selected: null },
  view: { options: [flat], selected: null, isHide: true },
} satisfies FilterOptions;
const signature = generateFilterSignature(baseline);

const withHouse: FilterOptions = { category: { options: [flat, house], selected: house } };
const withRoom: FilterOptions = { room: { options: [], multiselect: true, selected: [flat] } };
const withArea: FilterOptions = {
  area: { type: 'numbertext', options: bounds.map((bound) => ({ ...bound, value: '50' })) },
};
const withoutContact: FilterOptions = { contact: { type: 'contact' } };

beforeEach(() => {
  simulator.reset();
  storeInitialFilterState(signature, baseline, [500]);
});

test('screens that share their first set still get a signature each', () => {
  const others: FilterOptions[] = [
    { ...baseline, year: { options: [] } },
    { ...baseline, room: { options: [] } },
    { ...baseline, view: { type: 'divider' } },
  ];
  expect(new Set([signature, ...others.map(generateFilterSignature)]).size).toBe(4);
  expect(signature).toMatch(/^[a-z0-9]{22}$/);
});

test('a signature survives choices, loaded room lists and another order of the sets', () => {
  const { room, ...rest } = baseline;
  expect(generateFilterSignature({ ...rest, ...withHouse, room: { ...room, options: [flat], isHide: true } })).toBe(
    signature,
  );
});

test.each<[string, FilterOptions, number, boolean]>([
  ['nothing', {}, 500, false],
  ['the radius', {}, 600, true],
  ['a choice', withHouse, 500, true],
  ['a multiple choice', withRoom, 500, true],
  ['a bound', withArea, 500, true],
  ['the language', { category: { options: [], selected: { value: 1, label: 'Daire' } } }, 500, false],
  ['a set that was hidden at first', { view: { options: [flat], selected: flat } }, 500, true],
  ['a choice, after another set was hidden', { ...withHouse, room: { ...baseline.room, isHide: true } }, 500, true],
  ['only the presence of the contact', withoutContact, 500, false],
  ['the presence of the contact and a choice', { ...withoutContact, ...withHouse }, 500, true],
  ['only a set that the baseline lacks', { year: { options: [flat], selected: flat } }, 500, false],
])('changing %s offers a reset or not', (_, changes, radius, isOffered) => {
  expect(hasChangesFromInitial(signature, { ...baseline, ...changes }, [radius])).toBe(isOffered);
});

test('a reset returns to the first choice stored, and leaves the options it is given alone', () => {
  const changed = { ...baseline, ...withHouse, ...withRoom, ...withArea };
  const before = JSON.stringify(changed);
  storeInitialFilterState(signature, changed, [900]);

  const { applyToOptions, initialRadius } = getInitialFilterState(signature);
  expect([applyToOptions(changed), initialRadius]).toEqual([baseline, [500]]);
  expect(JSON.stringify(changed)).toBe(before);
});

test('a reset writes the labels of the present language', () => {
  const daire = { ...flat, label: 'Daire' };
  const inTurkish = { category: { options: [daire, house], selected: house } };
  expect(getInitialFilterState(signature).applyToOptions(inTurkish)?.category.selected).toEqual(daire);
});

test('a screen without a radius slider is unchanged at first', () => {
  storeInitialFilterState('plain', baseline);
  expect(hasChangesFromInitial('plain', baseline)).toBe(false);
  expect(getInitialFilterState('plain').initialRadius).toEqual([0]);
});

test('a corrupt baseline or a failing store only means no reset', () => {
  keyValueStore.setItem(`filters_v1_1_${signature}`, '{"signature');
  expect(getInitialFilterState(signature).applyToOptions(baseline)).toBeNull();

  simulator.fail('keyValueStore');
  expect(() => storeInitialFilterState('other', baseline)).not.toThrow();
  expect(hasChangesFromInitial('other', baseline)).toBe(false);
});

test('a launch removes the baselines and nothing else', () => {
  keyValueStore.setItem('language', '1');
  clearFilterStorageOnLaunch();
  expect(keyValueStore.getAllKeys()).toEqual(['language']);
});
