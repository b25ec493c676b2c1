/*
 * Checks which rows a stored property gets and what they say, by calling getImmovableData with the
 * app's own English texts. Each case of the table gives a property's fields, some rows with the
 * values they must have, and labels that must not appear. The last test covers multiple choices
 * and a category that has no rows.
 */
import type { PropertyRecord } from '@/core/records/property';
import { files, Languages } from '@/locales';
import { getImmovableData } from './propertyRows';

/**
 * The language is fixed because the cases name the rows by their English labels.
 */
const rowsOf = (fields: Partial<PropertyRecord>) => getImmovableData({ Id: 7, ...fields }, files[Languages.En]);

const flat = { PropertyCategory: 1, Type: 10, CountryId: 1 };
const shop = { PropertyCategory: 2, Type: 340, StreetLevel: 10 };
/**
 * The warehouse carries the same StreetLevel as the shop, yet its case expects no 'Shop Location':
 * the field alone must not bring the row.
 */
const warehouse = { PropertyCategory: 2, Type: 350, StreetLevel: 10 };

// biome-ignore format: a table
test.each<[string, Partial<PropertyRecord>, shown: Record<string, unknown>, absent: string[]]>([
  ['a flat in Turkey', { ...flat, UsageStatus: 30, Age: 0, HeatType: 999 }, { 'Usage Status': 'Vacant', 'Building Age': 0, 'Heating System': undefined }, ['Energy Certification', 'Garden Area (m²)']],
  ['a house in Spain', { ...flat, Type: 20, CountryId: 2, EnergyCertificationType: 10, TotalOpenArea: 40 }, { 'Energy Certification': 'B-', 'Garden Area (m²)': 40 }, ['Usage Status', 'Apartment Type']],
  ['a shop on one floor', { ...shop, UnitType: 10, PropertyFloorType: 10 }, { 'Floor Type': 'Single Floor', 'Shop Location': 'On Street Level', 'Other Open Front Widths (m)': 0 }, ['Mezzanine Area (m²)', 'Total Floor of The Building']],
  ['a shop on several floors', { ...shop, UnitType: 10, PropertyFloorType: 20, OpenFloorTerraceArea: 9 }, { 'Open Terrace Area (m²)': 9 }, ['Indoor Car Parking Area (m²)']],
  ['a detached shop', { ...shop, UnitType: 20, PropertyFloorType: 10, ClosedAreaExceptMainBuilding: 12 }, { 'Total Floor of The Building': 0, 'External Closed Area Outside Main Building (m²)': 12 }, ['Floor Type', 'Open Terrace Area (m²)']],
  ['an office', { PropertyCategory: 2, Type: 310, FloorCount: 8 }, { 'Total Floor of The Building': 8 }, ['Shop Location', 'Unit Type']],
  ['a warehouse', { ...warehouse, EntryHeight: 7.5, CountryId: 2, HeatType: 20 }, { 'Entry Height': '7.5 m', 'Heating System': 'Stove' }, ['Shop Location', 'Center Ceiling Height', 'Open Parking Area (m²)']],
  ['a village plot', { PropertyCategory: 3, Type: 290, IsShareHolding: false }, { 'Cooperative Deed': 'No' }, ['hMax (m)', 'Floor Area Ratio', 'Share / Denominator']],
  ['a shared vineyard', { PropertyCategory: 3, Type: 235, IsShareHolding: 1, OwnedShareArea: 2, TotalShareArea: 8, CurrentPeriodProductionType: '500' }, { 'Cooperative Deed': 'Yes', 'Share / Denominator': '2 / 8', 'Current Crop': 'Vegetable' }, ['Zoning Type']],
  ['an olive grove', { PropertyCategory: 3, Type: 225, Area: 900 }, { 'Land Type': 'Olive Grove', 'Area m²': 900 }, ['Current Crop']],
])('the rows of %s', (_name, property, shown, absent) => {
  // These pairs have the shape that Object.entries gives for `shown`. Icons are left out and so
  // are not checked.
  const rows = rowsOf(property).map(({ label, value }) => [label, value]);
  const labels = rows.map(([label]) => label);

  // Other rows may be present too. A pair with `undefined`, as for heating code 999, still needs
  // its row to exist.
  expect(rows).toEqual(expect.arrayContaining(Object.entries(shown)));
  for (const label of absent) expect(labels).not.toContain(label);
  // A label that came twice would make the set smaller than the list.
  expect(new Set(labels).size).toBe(labels.length);
});

test("a multiple choice follows its list's order, and an unknown category has no rows", () => {
  const values = Object.fromEntries(rowsOf({ ...flat, Faces: [40, 10, 99] }).map(({ label, value }) => [label, value]));
  // The stored codes are 40, 10 and 99. North comes first as in the list, 99 matches no option and
  // is dropped, and the missing Views give an empty list.
  expect(values).toMatchObject({ Facade: [{ label: 'North' }, { label: 'West' }], View: [] });
  expect(rowsOf({ PropertyCategory: 9 })).toEqual([]);
});
