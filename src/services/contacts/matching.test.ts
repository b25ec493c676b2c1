import fc from 'fast-check';
import type { ContactRecord } from '@/core/records/contact';
import { simulator } from '@/platform/simulator';
import { filterContactsBySearch, sortContactsByName, sortContactsByPriority, sortedBook } from './listing';
import { findMatchingContacts, mergeContactsFromContext } from './matching';
import { arePhoneNumbersEqual, formatPhoneForDisplay, getE164Format } from './phones';
import { completeContact as contact } from './records';

beforeEach(simulator.reset);

test.each([
  ['+90 532 111 22 33', '0532 111 22 33', true],
  ['(532) 111-22-33', '00905321112233', true],
  ['+90 532 111 22 33', '+44 20 71 11 22 33', false],
  ['+90 532 111 22 33', '+90 533 111 22 33', false],
  ['office-desk', 'my office-desk', true],
  ['abc-def', 'abcdef', false],
  ['abcdef', 'abcdef', true],
  ['', '', false],
])('"%s" and "%s" are the same number: %s', (a, b, isSame) => {
  expect([arePhoneNumbersEqual(a, b), arePhoneNumbersEqual(b, a)]).toEqual([isSame, isSame]);
});

test('a Spanish phone writes Spanish numbers without their code', () => {
  simulator.write('device', { region: 'ES' });
  expect(arePhoneNumbersEqual('912 34 56 78', '+34912345678')).toBe(true);
  expect(arePhoneNumbersEqual('912 34 56 78', '932 34 56 78')).toBe(false);
  expect(arePhoneNumbersEqual('0532 333 22 33', '+905323332233')).toBe(true);
});

test.each([
  ['+905321112233', undefined, '0532 111 22 33', '+905321112233'],
  ['612345606', 'ES', '612 34 56 06', '+34612345606'],
  ['+905321112233', 'ES', '+90 532 111 22 33', '+905321112233'],
  ['desk', undefined, 'desk', undefined],
] as const)('%s in %s shows as %s, and is %s in full', (phone, country, shown, full) => {
  expect([formatPhoneForDisplay(phone, country), getE164Format(phone, country)]).toEqual([shown, full]);
});

test.each([
  ['ismail', 'İsmail'],
  ['ışık', 'Işık'],
  ['ISIK', 'Işık'],
])('"%s" finds %s', (text, Name) => {
  expect(filterContactsBySearch(text, [contact({ Name }), contact({ Name: 'Ali' })])).toMatchObject([{ Name }]);
});

test('a contact that has both typed numbers is found once, after those with the first', () => {
  const second = contact({ Id: 1, Phone1: '0212 111 22 44' });
  const both = contact({ Id: 2, Phone1: '0212 111 22 44', Phone2: '0532 111 22 33' });

  expect(findMatchingContacts(['+905321112233', '+902121112244'], [second, both, contact({ Id: 3 })])).toEqual([
    both,
    second,
  ]);
});

test("a merge takes Turkish's four i's as one", () => {
  const named = (Name: string) => contact({ Name, Phone1: '05321112233' });
  expect(mergeContactsFromContext([named('İsmail')], [named('Ismail')])).toHaveLength(1);
});

test('the indexed merge finds the twins that a scan of the address book would', () => {
  const nameOf = ({ Name }: ContactRecord) => Name.trim().toLowerCase();
  const isOwn = (a: ContactRecord, b: ContactRecord) =>
    a.RecordId === b.RecordId && (arePhoneNumbersEqual(a.Phone1, b.Phone1) || (!!a.Name && nameOf(a) === nameOf(b)));
  const isAlike = (a: ContactRecord, b: ContactRecord) =>
    !!a.Phone1 && a.Phone1 === b.Phone1 && (!a.Name || !b.Name || nameOf(a) === nameOf(b));
  const people = fc.array(
    fc.record({
      Name: fc.constantFrom('', 'Ali', 'ali ', 'Ece'),
      Phone1: fc.constantFrom('', '+905321112233', '05321112233'),
      RecordId: fc.constantFrom(undefined, '0', '1', '2', 'gone'),
    }),
  );

  fc.assert(
    fc.property(people, people, (onServer, onDevice) => {
      const followed = onServer.map((fields, index) => contact({ ...fields, Id: index + 1 }));
      const entries = onDevice.map((fields, index) => contact({ ...fields, RecordId: String(index) }));
      const twins = followed.map(
        (one) => entries.find((entry) => isOwn(one, entry)) ?? entries.find((entry) => isAlike(one, entry)),
      );

      const merged = mergeContactsFromContext(followed, entries);
      expect(merged).toEqual([
        ...followed.map((one, index) => ({ ...one, RecordId: twins[index]?.RecordId ?? one.RecordId })),
        ...entries.filter((entry) => !twins.includes(entry)),
      ]);
      expect(sortedBook(followed, entries)).toEqual(sortContactsByName(merged));
    }),
  );
});

test.each([
  [true, 'Zeki Ece Can Deniz Ali Berk'],
  [false, 'Can Zeki Deniz Ali Berk Ece'],
])('with properties counted (%s), the order is %s', (includeProperties, order) => {
  const byName = sortContactsByName([
    contact({ Name: 'Zeki', Types: [10], PropertyCount: 1 }),
    contact({ Name: 'Ece', PropertyCount: 4 }),
    contact({ Name: 'Deniz', AlertCount: 9 }),
    contact({ Name: 'Can', Types: [20] }),
    contact({ Name: 'Berk' }),
    contact({ Name: 'Ali' }),
  ]);

  expect(
    sortContactsByPriority(byName, { includeProperties })
      .map(({ Name }) => Name)
      .join(' '),
  ).toBe(order);
});

test.each([
  [' i KUR', true],
  ['532111', true],
  ['(532) 111 33', true],
  ['  ', true],
  ['212', false],
  ['example', false],
])('a search for "%s" finds the contact: %s', (text, isFound) => {
  const ali = contact({
    Name: 'Ali',
    Surname: 'Kurt',
    Phone1: '05321113333',
    Phone2: '02124445566',
    Email: 'a@example.com',
  });
  expect(filterContactsBySearch(text, [ali])).toHaveLength(isFound ? 1 : 0);
});
