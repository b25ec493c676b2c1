import type { PropertyRecord } from '@/core/records/property';
import { type Call, refuse } from '../server';
import { linkedContacts } from './contactLinks';
import { propertiesOf, type StoredProperty } from './properties';
import { Category } from './valuations';

/** By category: the stored `Type`s that each `PropertyType` of a filter stands for. Any other code is "all". */
const typesByFilterCode: Record<number, Record<number, number[]>> = {
  [Category.Housing]: { 1: [10], 3: [20] },
  [Category.Commercial]: { 1: [310], 6: [320], 3: [330], 4: [340], 2: [350, 360] },
  [Category.LandPlot]: { 1: [210, 215, 220], 2: [225, 230, 235] },
};

/** The `Rooms` code that also takes in every larger count. A higher code is "all". */
const openEndedRooms: Record<number, number> = { [Category.Housing]: 4, [Category.Commercial]: 3 };

function hasRooms({ Room }: PropertyRecord, category: number, code: number | undefined): boolean {
  const last = openEndedRooms[category] ?? 0;
  return !code || code > last || Math.min(Room || 1, last) === code;
}

/** The user's properties that pass a list's filter, wherever they lie. The map's colours count the same ones. */
export function filteredProperties({ query, state, user }: Call): StoredProperty[] {
  if (query.text('UserId') !== user().id) refuse(403, 'These are not your valuations.');

  const category = query.number('PropertyCategory');
  const types = typesByFilterCode[category]?.[query.optionalNumber('PropertyType') ?? 0];
  const [contactId, hasContact] = [query.optionalNumber('ContactId'), query.optionalFlag('HasContact')];
  const rooms = query.optionalNumber('Rooms');

  return propertiesOf(state, user().id).filter(({ record }) => {
    const contacts = linkedContacts(state, record.ContactIds);
    return (
      (!category || record.PropertyCategory === category) &&
      (!types || types.includes(record.Type ?? 0)) &&
      hasRooms(record, category, rooms) &&
      (contactId === undefined || contacts.some(({ Id }) => Id === contactId)) &&
      (hasContact === undefined || hasContact === contacts.length > 0)
    );
  });
}
