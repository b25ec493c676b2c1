import type { PropertyRecord } from '@/core/records/property';
import { type Call, refuse } from '../server';
import { linkedContacts } from './contactLinks';
import { propertiesOf, type StoredProperty } from './properties';
import { Category } from './valuations';

/** By category: the stored `Type`s that each `PropertyType` of a filter stands for. Any other code is "all". */
const typesByFilterCode: Record<number, Record<number, number[]>> = {
  [Category.Housing]: { 1: [10], 3: [20] },
  [Category.Commercial]: { 1: [310], 6: [], 3: [], 4: [340], 2: [350] },
  [Category.LandPlot]: { 1: [210, 220, 280, 290], 2: [225, 230, 235] },
};

/** By category: the most rooms of each `Rooms` code, from 1. A higher code is "all". */
const mostRooms: Record<number, number[]> = {
  [Category.Housing]: [1, 2, 3, Infinity],
  [Category.Commercial]: [1, 5, Infinity],
};

function hasRooms({ Room }: PropertyRecord, category: number, code: number | undefined): boolean {
  const bands = mostRooms[category] ?? [];
  return !code || code > bands.length || bands.findIndex((most) => (Room ?? 0) <= most) === code - 1;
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
