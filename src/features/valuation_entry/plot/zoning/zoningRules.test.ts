import { noZoning } from '../values';
import { changeMaximumFloorPermit, changeMaximumHeight, equalizeKAKS, equalizeTAKS, zoningBounds } from './zoningRules';

const couplings = {
  height: changeMaximumHeight,
  floors: changeMaximumFloorPermit,
  kaks: equalizeTAKS,
  taks: equalizeKAKS,
};

test.each([
  ['height', 7.9, {}, { maximumFloorPermit: '2' }],
  ['height', 8, {}, { maximumFloorPermit: '3' }],
  ['height', 0, {}, { maximumFloorPermit: '0' }],
  ['floors', 8, {}, { maximumHeight: '24.5' }],
  ['kaks', 0.3, { taks: '0,4' }, { taks: '0.3' }],
  ['kaks', 0.5, { taks: '0,4' }, {}],
  ['kaks', 0, { taks: '0,4' }, {}],
  ['kaks', 0.01, { taks: '0,4' }, {}],
  ['kaks', 0.3, {}, {}],
  ['taks', 0.8, { kaks: '0,6' }, { kaks: '0.8' }],
  ['taks', 0.5, { kaks: '0,6' }, {}],
  ['taks', 0.35, {}, { kaks: '0.35' }],
  ['taks', 0, {}, {}],
  ['taks', 1, { kaks: '0,6' }, { kaks: '1' }],
  ['taks', 4, { kaks: '1,25' }, {}],
] as const)('%s entered as %d beside %j changes %j', (field, entered, zoning, changes) => {
  expect(couplings[field](entered, { ...noZoning, ...zoning }, 'tr-TR')).toEqual(changes);
});

test.each([
  [210, 100, 10],
  [220, 100, 10],
  [240, 100, 6],
  [280, 8, 6],
])('a plot of type %i may have %i floors and a KAKS of %i', (plotType, floors, kaks) => {
  expect(zoningBounds(plotType, false)).toMatchObject({ floors: { max: floors }, kaks: { max: kaks } });
});
