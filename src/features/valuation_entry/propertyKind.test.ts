import { kindOfProperty } from './propertyKind';

test.each([
  [1, 10, 'housing'],
  ['1', 20, 'housing'],
  [2, 230, 'commercial'],
  [undefined, 210, 'commercial'],
  [3, 230, 'land'],
  ['3', 235, 'land'],
  [3, 225, 'land'],
  [3, '230', 'land'],
  [3, 290, 'plot'],
])('category %j with type %j is edited as %s', (PropertyCategory, Type, kind) => {
  expect(kindOfProperty(JSON.parse(JSON.stringify({ Id: 1, PropertyCategory, Type })))).toBe(kind);
});
