import type { PropertyRecord } from '@/core/records/property';
import { files, Languages } from '@/locales';
import { editedPropertyFields } from '../edit/editedProperty';
import { newPropertyFields } from '../wizard/newProperty';
import { editedPlotRecord, newPlotRecord, storedPlotValues } from './plotRecord';
import { newPlotValues, type PlotValues } from './values';

const locale = 'tr-TR';
const asSent = (body: object) => JSON.parse(JSON.stringify(body));

const coordinate = { latitude: 40, longitude: 33 };
const common = newPropertyFields({
  place: { coordinate, address: 'Çankaya', name: 'Arsa', countryId: 1 },
  creatorId: 'u',
  contactIds: [],
});
const created = (values: Partial<PlotValues>) =>
  asSent(newPlotRecord({ ...newPlotValues(), ...values }, { common, locale }));

function edited(fields: Partial<PropertyRecord>) {
  const stored = { ...fields, Id: 3 };
  const context = { common: editedPropertyFields(stored, 'u'), stored, locale };
  return asSent(editedPlotRecord(storedPlotValues(stored, files[Languages.En]), context));
}

const zoning = { maximumHeight: '12,5', maximumFloorPermit: '4', taks: '0,3', kaks: '1.2' };

test.each([
  [{}, [3.5, 1, 0, 0.05]],
  [{ maximumHeight: '0', maximumFloorPermit: '0', taks: '0', kaks: '0' }, [0, 1, 0, 0.05]],
  [{ ...zoning, isFreeMaximumHeight: true }, [12.5, 4, 0.3, 1.2]],
])('a new plot with %j sends the height, floors, TAKS and KAKS %j', (values, expected) => {
  const { HMax, MaxFloor, TAKS, KAKS } = created(values);
  expect([HMax, MaxFloor, TAKS, KAKS]).toEqual(expected);
});

test('a stored plot goes back as the wizard sent it, without the contacts and the street', () => {
  const deed = { sharedTitleDeed: true, ownedShareArea: 3, totalShareArea: 8 };
  const { ContactIds, Wkt, ...sent } = created({
    ...zoning,
    ...deed,
    area: '640,8',
    landscapes: [50],
    possibilities: [185],
  });

  expect(sent).toMatchObject({ PropertyCategory: 3, Type: 210, Area: 640, StructuralConditions: 3, Room: null });
  expect(edited(sent)).toEqual({ ...sent, Id: 3 });
});

test('a stored plot with gaps sends null for its zoning, its type without a chip, and nothing where it has no choice', () => {
  const sent = edited({ Type: 999 });
  expect(sent).toMatchObject({ Area: 10, HMax: null, MaxFloor: null, TAKS: 0, KAKS: null, TotalShareArea: 1 });
  expect(sent.Type).toBe(999);
  for (const name of ['StructuralConditions', 'IsShareHolding']) expect(sent).not.toHaveProperty(name);
});
