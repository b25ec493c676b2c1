import { files, Languages } from '@/locales';
import { completeContact as contact, sortContactsByName } from '@/services/contacts';
import { type DirectoryFilters, directoryRows, filterContacts } from './directoryRows';
import { netChanges, unfollowWarning, withMarks } from './followMarks';
import { matchedContacts } from './notificationMatches';

const t = files[Languages.En];

const book = sortContactsByName([
  contact({ Id: 1, Name: 'Zeki', Types: [20, 10] }),
  contact({ Id: 2, Name: 'Yeliz', PropertyCount: 1 }),
  contact({ Id: 3, Name: 'Ayla', AlertCount: 2, Phone1: '05321112233' }),
  contact({ RecordId: 'a', Name: 'ali', Phone1: '1' }),
  contact({ RecordId: 'b', Name: '7/24', Phone1: '2' }),
  contact({ RecordId: 'c', Name: '🏠', Phone1: '3' }),
  contact({ RecordId: 'd', Surname: 'Berk', Phone1: '4' }),
  contact({ Id: 4 }),
]);

const outline = (filters: DirectoryFilters) =>
  directoryRows(filterContacts(book, filters), t)
    .map((row) => (typeof row === 'string' ? `[${row}]` : row.Name || row.Surname))
    .join(' ');

test.each<[DirectoryFilters, string]>([
  [{}, '[Favorites] Yeliz Zeki [7] 7/24 [A] ali Ayla [Ungrouped] 🏠 Berk'],
  [{ following: 'selected', hasProperty: 'noProperty' }, '[Favorites] Zeki [A] Ayla'],
  [{ following: 'unselected', searchText: 'AL' }, '[A] ali'],
  [{ types: [10, 60] }, '[Favorites] Zeki'],
  [{ hasAlarms: 'hasAlarm' }, '[A] Ayla'],
  [{ hasAlarms: 'noAlarm', hasProperty: 'hasProperty' }, '[Favorites] Yeliz'],
  [{ searchText: 'nobody' }, ''],
])('the directory for %j', (filters, rows) => {
  expect(outline(filters)).toBe(rows);
});

afterEach(() => jest.restoreAllMocks());

const LATIN_I = '[I] Ilgaz irem İrem ışık';

test.each([
  ['tr', '[C] Can [Ç] Çınar [I] Ilgaz ışık [İ] irem İrem [N] Nuria Ñusta [O] Onur [Ö] Ömer özge'],
  ['en', `[C] Can Çınar ${LATIN_I} [N] Nuria Ñusta [O] Ömer Onur özge`],
  ['es', `[C] Can Çınar ${LATIN_I} [N] Nuria [Ñ] Ñusta [O] Ömer Onur özge`],
  ['pt', `[C] Can Çınar ${LATIN_I} [N] Nuria Ñusta [O] Ömer Onur özge`],
])('on a phone in %s, everybody stands under the letter that they are sorted by', (language, expected) => {
  const { Collator } = Intl;
  jest.spyOn(Intl, 'Collator').mockImplementation(() => new Collator(language));
  const names = ['özge', 'Onur', 'Ömer', 'Ñusta', 'Nuria', 'irem', 'İrem', 'ışık', 'Ilgaz', 'Çınar', 'Can'];

  jest.isolateModules(() => {
    const phone = {
      ...jest.requireActual<typeof import('@/services/contacts')>('@/services/contacts'),
      ...jest.requireActual<typeof import('./directoryRows')>('./directoryRows'),
    };
    const rows = phone.directoryRows(phone.sortContactsByName(names.map((Name) => contact({ Name }))), t);
    expect(rows.map((row) => (typeof row === 'string' ? `[${row}]` : row.Name)).join(' ')).toBe(expected);
  });
});

test('ticks that end where they began change nothing', () => {
  const only = (searchText: string) => filterContacts(book, { searchText });
  const allTicked = withMarks(withMarks(new Map(), book, false), book, true);
  const marks = withMarks(withMarks(allTicked, only('zeki'), false), only('berk'), false);

  const { toFollow, toUnfollow } = netChanges(marks, book);
  expect(toFollow.map(({ Name }) => Name)).toEqual(['🏠', '7/24', 'ali']);
  expect(toUnfollow.map(({ Name }) => Name)).toEqual(['Zeki']);
});

test.each([
  [1, 'Unfollowing a person will'],
  [3, 'Unfollowing 3 contacts (N0, N1, N2) will'],
  [30, 'Unfollowing 30 contacts (N0, N1, N2 and 27 others) will'],
])('the warning for %i contacts', (length, text) => {
  expect(
    unfollowWarning(
      Array.from({ length }, (_, index) => contact({ Name: `N${index}` })),
      t,
    ),
  ).toContain(text);
});

test('a notification’s matches show as the book has them, once each, and unknown ones as followed', () => {
  const ContactNotificationMatches = [
    { Id: 3, Name: 'Old name' },
    { Name: 'Ayla', MatchedPhoneNumber: '05321112233' },
    { Id: 77, RecordId: 'a' },
    { Id: 78, Name: 'Stranger', MatchedPhoneNumber: '9' },
    null,
  ];

  expect(matchedContacts({ ContactNotificationMatches }, book, 'user')).toMatchObject([
    { Name: 'ali', Following: false },
    { Name: 'Ayla', AlertCount: 2 },
    { Name: 'Stranger', Phone1: '9', Following: true },
  ]);
});
