import type { PropertyRecord } from '@/core/records/property';
import { files, Languages } from '@/locales';
import { editedPropertyFields } from '../edit/editedProperty';
import { resolve } from '../form/fieldProps';
import { newPropertyFields } from '../wizard/newProperty';
import { editedHousingRecord, newHousingRecord, storedHousingValues } from './housingRecord';
import { editMeasures } from './measures';
import { type HousingWizardValues, type Measure, newHousingValues } from './values';

const t = files[Languages.En];
const asSent = (body: object) => JSON.parse(JSON.stringify(body));

describe('a new home', () => {
  const coordinate = { latitude: 41, longitude: 29 };
  const common = newPropertyFields({
    place: { coordinate, address: 'Moda', name: undefined, countryId: 1 },
    creatorId: 'u',
    contactIds: [5],
  });
  const opened = newHousingValues();
  const sent = (values: Partial<HousingWizardValues>) =>
    asSent(newHousingRecord({ ...opened, ...values }, { common, locale: 'en-US' }));

  test('sends an empty field as 0, null, an empty text or not at all', () => {
    // biome-ignore format: a table
    expect(sent({})).toEqual({
      Id: null, Address: 'Moda', Latitude: 41, Longitude: 29, CreatorId: 'u', ContactIds: [5], PropertyCategory: 1,
      Type: 10, Room: 0, LivingRoom: 0, BathRoom: 0, Area: 0, Age: 0, FloorCount: 0, FloorNumber: 0, ExtraArea: null,
      TotalOpenArea: '', AdsCapabilities: null, Faces: [], Views: [], Possibilities: [], HasStatementValue: false,
      IsRent: false, OnlyValuation: false, SalesStatementDate: opened.SalesStatementDate, Wkt: '',
    });
  });

  test.each([
    [{ label: 'Koru', value: 41 }, [50], [41, 'Koru', [20, 50]]],
    [{ label: 'Mine', value: 0 }, [50, 20], [null, 'Mine', [20, 50]]],
    [{ label: '-- Enter Name Manually --', value: -1 }, [50], [null, undefined, [50]]],
  ])('in the complex %j', (site, possibilities, expected) => {
    const { ComplexId, ComplexName, Possibilities } = sent({ site, possibilities });
    expect([ComplexId, ComplexName, Possibilities]).toEqual(expected);
  });
});

describe('a stored home', () => {
  const home = (fields: Partial<PropertyRecord>): PropertyRecord => ({ Id: 3, Type: 10, CountryId: 1, ...fields });

  test('goes back with null for what is empty, and with the codes that have no chip', () => {
    const codes = { ApartmentType: 80, UsageStatus: 40, HeatType: 150, EnergyCertificationType: 12 };
    const stored = home({ ...codes, Area: 120.5, FloorNumber: -1, Views: [80, 999, 30], ComplexId: 41, KAKS: 2 });
    const context = { common: editedPropertyFields(stored, 'u'), stored, locale: 'tr-TR' };
    const sent = asSent(editedHousingRecord(storedHousingValues(stored, t), context));

    expect(sent).toMatchObject({ Id: 3, Area: 120, FloorNumber: -1, Views: [30, 80, 999], KAKS: 2, CreatorId: 'u' });
    expect(sent).toMatchObject({ ...codes, Room: null, ExtraArea: null, TotalOpenArea: 0, Slope: 0 });
    for (const name of ['ComplexId', 'ContactIds', 'SalesStatementDate']) expect(sent).not.toHaveProperty(name);
  });

  test.each([
    [{ ApartmentType: 10 }, [true, true, true]],
    [{ ApartmentType: 10, CountryId: 2 }, [true, false, true]],
    [{ ApartmentType: 70, CountryId: 3 }, [false, false, false]],
    [{ Type: 20, CountryId: 2 }, [true, true, true]],
  ])('with %j shows rooms, living rooms and bathrooms: %j', (fields, shown) => {
    const measures = (['numberOfRooms', 'numberOfHalls', 'numberOfBathrooms'] as const).map(editMeasures(home(fields)));
    const values = storedHousingValues(home(fields), t);
    expect(measures.map(({ isShown }) => resolve(isShown, values))).toEqual(shown);
  });

  test('can be confirmed with a value that its place has not seen', () => {
    const stored = home({ BathRoom: 4, Area: 30 });
    const commonFeatures = { AbsoluteBathRoomMax: 2, AbsoluteComparableAreaMin: 60, AbsoluteComparableAreaMax: 200 };
    const values = { ...storedHousingValues(stored, t), commonFeatures };
    const boundsOf = (name: Measure, record = stored) => resolve(editMeasures(record)(name).bounds, values);

    expect(boundsOf('numberOfBathrooms')).toEqual({ min: 1, max: 4 });
    expect(boundsOf('grossArea')).toEqual({ min: 30, max: 200 });
    expect(boundsOf('grossArea', home({ Area: 0 }))).toEqual({ min: 60, max: 200 });
  });

  test('is warned of only where its stored value is unusual', () => {
    const stored = home({ Room: 7, Age: 10 });
    const commonFeatures = { RoomMin: 1, RoomMax: 4, AgeMin: 5, AgeMax: 40 };
    const values = { ...storedHousingValues(stored, t), commonFeatures, buildingAge: '99' };
    const warningOf = (name: Measure) => editMeasures(stored)(name).warning?.(values, t).text;

    expect(warningOf('numberOfRooms')).toContain(' 1-4 ');
    expect(warningOf('buildingAge')).toBeUndefined();
  });
});
