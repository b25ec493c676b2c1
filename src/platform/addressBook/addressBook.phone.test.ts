import { addressBook } from '.';

function mockContact<Methods extends object>(methods: Methods) {
  const names = { getGivenName: async () => null, getFamilyName: async () => null };
  jest.requireMock('expo-contacts').Contact.mockImplementation(() => ({ ...names, ...methods }));
  return methods;
}

test('an edit reaches the library row by row, and a changed number keeps its label', async () => {
  const phones = [
    { id: 'a', label: 'summer house', number: '1' },
    { id: 'b', label: 'home', number: '2' },
    { id: 'c', label: 'work', number: '3' },
  ];
  // Any other call, such as `patch` or `setGivenName`, would fail the test.
  const contact = mockContact({
    getPhones: async () => phones,
    updatePhone: jest.fn(),
    deletePhone: jest.fn(),
    setFamilyName: jest.fn(),
  });

  await addressBook.update('7', {
    familyName: '',
    phoneNumbers: [
      { kind: 'change', id: 'a', value: '9' },
      { kind: 'remove', id: 'b' },
    ],
    emailAddresses: [],
  });

  expect(contact.setFamilyName.mock.calls).toEqual([['']]);
  expect(contact.updatePhone.mock.calls).toEqual([[{ id: 'a', label: 'summer house', number: '9' }]]);
  expect(contact.deletePhone.mock.calls).toEqual([[phones[1]]]);
});

test('a missing entry is none, and any other failure is passed on', async () => {
  const failure = (code: string) => Object.assign(new Error(code), { code });
  mockContact({
    getDetails: jest
      .fn()
      .mockRejectedValueOnce(failure('ERR_CONTACT_NOT_FOUND'))
      .mockRejectedValueOnce(failure('ERR_MISSING_PERMISSION')),
  });

  expect(await addressBook.getById('7')).toBeNull();
  await expect(addressBook.getById('7')).rejects.toThrow('ERR_MISSING_PERMISSION');
});

test.each<[{ familyName?: string; fullName?: string; company?: string }, object]>([
  [
    { familyName: 'Kurt', fullName: 'Kurt' },
    { givenName: '', familyName: 'Kurt' },
  ],
  [{ company: 'Acme' }, { givenName: undefined, displayName: 'Acme' }],
])('the library’s %j is read as %j', async ({ familyName = null, ...details }, entry) => {
  // If Android has merged an entry from several accounts, its details can hold another name than the one that `update`
  // changes.
  const stale = { id: '7', givenName: 'Old', familyName: 'Name', fullName: null };
  mockContact({ getDetails: async () => ({ ...stale, ...details }), getFamilyName: async () => familyName });
  expect(await addressBook.getById('7')).toMatchObject({ ...entry, recordID: '7', phoneNumbers: [] });
});
