import type { ContactRecord } from '@/core/records/contact';
import type { DeviceContact } from '@/platform/addressBook/interface';
import { contactOfEntry, entryEditFor } from './deviceEntries';
import { completeContact } from './records';

const entryWith = (
  numbers: string[],
  name: Partial<DeviceContact> = { givenName: 'ali', familyName: 'de Vries' },
): DeviceContact => ({
  recordID: '7',
  ...name,
  phoneNumbers: numbers.map((number, index) => ({ id: `p${index}`, number })),
  emailAddresses: ['home@example.com', 'work@example.com'].map((email, index) => ({ id: `e${index}`, email })),
});

const read = (entry: DeviceContact) => contactOfEntry(entry, 'user', '2025-01-01');

test.each<[string[], Partial<DeviceContact> | undefined, Partial<ContactRecord>]>([
  [
    ['0532 111 22 33'],
    undefined,
    { Id: 0, Following: false, Name: 'Ali', Surname: 'De Vries', Email: 'home@example.com' },
  ],
  [
    ['7530', '\u202a(0532) 111-22-33\u202c', '+90 532 111 22 33', '0212 444 55 66'],
    undefined,
    { Phone1: '05321112233', Phone2: '02124445566' },
  ],
  [['0532 111 22 33'], { displayName: 'acme' }, { Name: 'Acme', Surname: '' }],
  [['0532 111 22 33'], { givenName: '', familyName: 'Kurt', displayName: 'Kurt' }, { Name: '', Surname: 'Kurt' }],
])('an entry with %j and the name %j is read', (numbers, name, expected) => {
  expect(read(entryWith(numbers, name))).toMatchObject(expected);
});

test('an entry with nothing but short codes is not a contact', () => {
  expect(read(entryWith(['12-34', '+90 123456', '']))).toBeUndefined();
});

describe('an edit of a contact whose entry has a short code, three numbers and two addresses', () => {
  const [A, B, C, NEW] = ['05321112233', '02124445566', '02527778899', '+905559990011'];
  const entry = entryWith(['7530', A, B, C]);
  const original = completeContact(read(entry) ?? {});

  test.each<[string, Partial<ContactRecord>]>([
    ['a note and types', { Note: 'Call back', Types: [10] }],
    ['a number written another way', { Phone1: '+905321112233' }],
    ['swapped numbers', { Phone1: B, Phone2: A }],
  ])('writes nothing for %s', (_, change) => {
    expect(entryEditFor(entry, original, { ...original, ...change })).toBeUndefined();
  });

  test.each<[string, Partial<ContactRecord>, object]>([
    ['the surname', { Surname: 'Kurt' }, { familyName: 'Kurt' }],
    ['the second number', { Phone2: NEW }, { phoneNumbers: [{ kind: 'change', id: 'p2', value: NEW }] }],
    ['a cleared number', { Phone2: '' }, { phoneNumbers: [{ kind: 'remove', id: 'p2' }] }],
    ['the second number moved up', { Phone1: B, Phone2: '' }, { phoneNumbers: [{ kind: 'remove', id: 'p1' }] }],
    ['a number replaced by the third', { Phone2: C }, { phoneNumbers: [{ kind: 'remove', id: 'p2' }] }],
    [
      'the address',
      { Email: 'new@example.com' },
      { emailAddresses: [{ kind: 'change', id: 'e0', value: 'new@example.com' }] },
    ],
  ])('touches only %s', (_, change, edit) => {
    expect(entryEditFor(entry, original, { ...original, ...change })).toEqual({
      phoneNumbers: [],
      emailAddresses: [],
      ...edit,
    });
  });

  test('reaches every copy of a number in an entry that Android has merged from several accounts', () => {
    const merged = entryWith([A, B, '+90 532 111 22 33']);
    const edited = (change: Partial<ContactRecord>) => entryEditFor(merged, original, { ...original, ...change });

    expect(edited({ Phone1: NEW })?.phoneNumbers).toEqual([
      { kind: 'change', id: 'p0', value: NEW },
      { kind: 'change', id: 'p2', value: NEW },
    ]);
    expect(edited({ Phone1: B, Phone2: '' })?.phoneNumbers).toEqual([
      { kind: 'remove', id: 'p0' },
      { kind: 'remove', id: 'p2' },
    ]);
  });

  test('leaves alone what has changed on the phone since the contact was followed', () => {
    const stale = { ...original, Name: 'Old Name', Phone1: '05001234567', Email: '' };

    expect(entryEditFor(entry, stale, { ...stale, Phone1: NEW, Email: 'WORK@example.com' })).toEqual({
      phoneNumbers: [{ kind: 'add', label: 'mobile', value: NEW }],
      emailAddresses: [],
    });
  });
});
