/*
 * Runs the contacts store against a simulated phone and a sandboxed service, and checks the
 * address book's entries and the requests sent as well as the store's own state. A test usually
 * starts with `openAs`, which grants the permission, creates a store, signs an account in and
 * waits for both lists. It then makes the service or the address book fail, stall or answer late,
 * or edits the sandbox's contacts directly, which plays the part of another device. Failures have
 * to be set up before the call they are meant for. The storage is shared by the stores of a test,
 * so a second `openAs` acts like a restart of the app.
 */
import { contactsOf, contactsStore } from '@sandbox/data/contacts';
import { type SampleAccount, sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { flashMessages } from '@/core/messages';
import type { ContactRecord } from '@/core/records/contact';
import { getStorageItem, LAST_USER_KEY, setStorageItem, TOKEN_KEY } from '@/core/storage';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { completeContact, mergeContactsFromContext } from '@/services/contacts';
import { createContactsStore } from './contactsStore';

/**
 * The agent starts with nine followed contacts, and has the consent without a test storing it. The
 * admin follows nobody and has no consent, so a test in which the admin follows somebody must
 * store the consent first or answer the question.
 */
const { agent, admin } = sampleAccounts;
/**
 * Neither the name nor the number belongs to a sample contact, so creating this one opens no
 * dialog about duplicates, and counting by name finds only what the test made.
 */
const NEWCOMER = completeContact({ Name: 'Nil', Surname: 'Su', Phone1: '+905559990011' });

const entries = () => simulator.read('addressBook').entries;
const lastMessage = () => flashMessages.getCurrent()?.message;

// Many tests cause failures on purpose. The spy keeps what is logged about them out of the output,
// and is set anew for each test because `restoreAllMocks` removes it.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

async function openAs(account: SampleAccount) {
  simulator.write('permissions', { contacts: 'granted' });
  // The messages that tests compare are the English ones, so the language is fixed here.
  const { store, checkPermission, setUserId } = createContactsStore(() => ({ t: files[Languages.En], theme: 'light' }));
  // This is the getter, not a state. Tests call `book()` each time, because a held result would
  // not show later changes.
  const book = store.get;

  // The token has to be stored before the id is set, so that it is there for the reads that
  // follow. Awaiting both reads lets a test begin with settled lists.
  async function signIn({ id }: SampleAccount) {
    await setStorageItem(TOKEN_KEY, JSON.stringify(sandbox().signIn({ id })));
    setUserId(id);
    await Promise.all([book().refreshServerContacts(), book().refreshPhoneContacts()]);
  }

  const all = () => mergeContactsFromContext(book().serverData, book().phoneContacts);
  // Gives the first match in the merged list as it is at the time of the call. Tests keep the
  // result to play a form with outdated data. If nobody has the name, the result is an empty
  // contact with `Id` 0 and no `RecordId`, not an error.
  const named = (name: string): ContactRecord => completeContact(all().find(({ Name }) => Name === name) ?? {});

  // The permission is checked before the sign-in, because the address book can't be read without
  // it.
  await checkPermission();
  await signIn(account);
  return { book, all, named, signIn, signOut: () => setUserId(undefined) };
}

describe('the address book', () => {
  test('is not written for a note, and keeps its other numbers, addresses and labels through an edit', async () => {
    const { book, named } = await openAs(agent);
    const [before] = entries();
    const ahmet = named('Ahmet');

    // The note is kept by the service alone, so this change must not cause a write to the phone.
    await book().updateExistingContact(ahmet, { Note: 'Call back' });
    expect(simulator.callsTo('addressBook.update')).toEqual([]);

    // From a form that opened before the note was saved.
    await book().updateExistingContact(ahmet, { Phone2: '+902169998877' });
    // `Phone2` belongs to the row labelled `home`. The other rows are expected back exactly as
    // they were.
    const phoneNumbers = before?.phoneNumbers.map((row) =>
      row.label === 'home' ? { ...row, number: '+902169998877' } : row,
    );
    expect(entries()[0]).toEqual({ ...before, phoneNumbers });
    // `ahmet` still carries the old note, but only the fields named in the changes are sent on, so
    // `Call back` survives the second edit.
    expect(contactsOf(sandbox().state, agent.id)[0]).toMatchObject({ Note: 'Call back', Phone2: '+902169998877' });
  });

  test('keeps the entry of an unfollowed contact, which can be followed again', async () => {
    const { book, named } = await openAs(agent);
    const before = entries();
    await book().updateFavoriteContact(named('Ahmet'));

    // The third argument names the entry to delete. Without it only the following ends, and the
    // phone's entry stays.
    expect(await book().deleteContact(named('Ahmet'), true)).toBe(true);
    expect(lastMessage()).toBe('Unfollowed Ahmet Demir');
    // The address book's copy takes the place of the followed contact in the merged list, so the
    // fields that only the service knows are back to their empty values.
    expect(named('Ahmet')).toMatchObject({ Id: 0, Following: false, Types: [], Note: '', RecordId: 'device-1' });
    expect(book().favoriteContacts).toEqual([]);

    await book().followPhoneContact(named('Ahmet'));
    expect(named('Ahmet').Following).toBe(true);
    expect(entries()).toEqual(before);
  });

  test('is safe from a contact whose id, made on another phone, is somebody else’s here', async () => {
    const { book, named } = await openAs(agent);
    const before = entries();
    // Record ids mean something on one phone only. Here Hakan brings an id that belongs to another
    // person's entry, so an id alone must not decide which entry is written or deleted. Both calls
    // still succeed, since the service's contact is the right one.
    const hakan = { ...named('Hakan'), RecordId: 'device-11' };

    expect(await book().updateExistingContact(hakan, { Name: 'Cem', Surname: 'Yıldırım' })).toBe(true);
    expect(await book().deleteContact(hakan, true, hakan.RecordId)).toBe(true);
    expect(entries()).toEqual(before);
  });

  test('is written by a form that was opened before the contact got its entry’s id, which has to be theirs', async () => {
    const { book } = await openAs(agent);
    const stored = () => contactsOf(sandbox().state, agent.id).find(({ Name }) => Name === 'Burak');
    // Taken from `serverData`, because the merged list fills in the entry's id by itself and the
    // form would then not be outdated.
    const opened = completeContact(book().serverData.find(({ Name }) => Name === 'Burak') ?? {});

    expect(await book().syncContactRecordId(opened.Id, 'device-11')).toBe(false);
    // The edit starts while the link is still being made, from a copy without the id. It has to
    // pick up the new id, or the surname would reach the service but not the entry, and must not
    // overwrite the id with the old empty one.
    const [isLinked, isSaved] = await Promise.all([
      book().syncContactRecordId(opened.Id, 'device-8'),
      book().updateExistingContact(opened, { Surname: 'Ak' }),
    ]);
    expect([isLinked, isSaved, stored()]).toMatchObject([true, true, { RecordId: 'device-8', Surname: 'Ak' }]);
    expect(entries().find(({ recordID }) => recordID === 'device-8')?.familyName).toBe('Ak');
  });

  test('keeps the original when a duplicate of it is deleted', async () => {
    const { book, all, named } = await openAs(agent);
    const before = entries();
    const creation = book().createNewContact({ ...NEWCOMER, Name: 'Ahmet', Phone1: named('Ahmet').Phone1 });
    // The number is Ahmet's, so the creation stops at a dialog. `waitFor` repeats the answer until
    // the dialog is there to take it.
    await waitFor(() => simulator.answerDialog('Create Anyway'));
    await creation;

    // The duplicate comes after the original in the list, hence `findLast`.
    const duplicate = completeContact(all().findLast(({ Name, Following }) => Name === 'Ahmet' && Following) ?? {});
    expect(await book().deleteContact(duplicate, true, duplicate.RecordId)).toBe(true);
    // The creation had added an entry of its own. Equality with the earlier state shows that this
    // one went and the original's stayed.
    expect(entries()).toEqual(before);
  });

  test.each([
    ['made on another phone', null],
    ['whose new entry Android has merged into the original’s', 'device-1'],
  ])('keeps the entry of the contact that stays when a duplicate is deleted that was %s', async (_, RecordId) => {
    const { book, all, named } = await openAs(agent);
    const { contacts } = sandbox().state(contactsStore);
    // Puts a second Ahmet into the service behind the store's back. With `null`, the merged list
    // finds the entry by other fields; with `device-1`, both contacts name it. Either way the
    // deletion is asked to remove an entry that the remaining contact still needs.
    contacts.push({ ...named('Ahmet'), Id: 9100, UserId: agent.id, RecordId });
    await book().refreshServerContacts();

    const duplicate = completeContact(all().find(({ Id }) => Id === 9100) ?? {});
    expect(duplicate.RecordId).toBe('device-1');
    expect(await book().deleteContact(duplicate, true, duplicate.RecordId)).toBe(true);
    expect(entries()[0]?.recordID).toBe('device-1');
  });

  test('gets one entry from a creation that had to be tried again', async () => {
    const { book } = await openAs(agent);
    sandbox().fail('/contactsAddRange', 502, { times: 1 });

    expect(await book().createNewContact(NEWCOMER)).toBeNull();
    const created = await book().createNewContact(NEWCOMER);
    // The array must match in length too, so the failed attempt may leave no second entry behind,
    // and the one that exists is the one the created contact points to.
    expect(entries().filter(({ givenName }) => givenName === 'Nil')).toMatchObject([{ recordID: created?.RecordId }]);
  });

  test('keeps the entry when the service does not confirm a deletion', async () => {
    const { book, named } = await openAs(agent);
    const before = entries();
    // Without `times` the failure lasts, so trying again would not help. The entry may go only
    // after the service has confirmed, otherwise a contact would stay followed with its entry
    // lost.
    sandbox().fail('/contactsDeleteRange', 502);

    expect(await book().deleteContact(named('Elif'), true, 'device-2')).toBe(false);
    expect(lastMessage()).toBe('Error deleting contact');
    expect(named('Elif').Following).toBe(true);
    expect(entries()).toEqual(before);
  });

  test('loses the entry of a contact that the service turns out not to hold any more', async () => {
    const { book, named } = await openAs(agent);
    const elif = named('Elif');
    const store = sandbox().state(contactsStore);
    // The store still lists Elif as followed. That the service no longer has her counts as a
    // deletion that succeeded, so the entry is removed as well.
    store.contacts = store.contacts.filter(({ Id }) => Id !== elif.Id);

    expect(await book().deleteContact(elif, true, elif.RecordId)).toBe(true);
    // Elif is in neither list now, so `named` returns the empty contact, whose `Id` is 0.
    expect(named('Elif').Id).toBe(0);
    expect(entries().some(({ recordID }) => recordID === elif.RecordId)).toBe(false);
  });

  test('fails an edit before the service hears of it, but not a creation', async () => {
    const { book, named } = await openAs(agent);
    simulator.fail('addressBook');

    // An edit writes the address book first, so a failure there leaves both sides with the old
    // name. A creation goes on without an entry, and the contact simply has no `RecordId`.
    expect(await book().updateExistingContact(named('Elif'), { Name: 'Eliz' })).toBe(false);
    expect(sandbox().requestsTo('/Contacts/Update')).toEqual([]);
    expect(await book().createNewContact(NEWCOMER)).toMatchObject({ Following: true, RecordId: undefined });
  });

  test('is read again when an entry turns out to have been deleted outside the app', async () => {
    const { book, named } = await openAs(agent);
    const [kerem, elif] = [named('Kerem'), named('Elif')];
    // Acts as if the user had deleted both entries in another app. The store's held list doesn't
    // know of it yet.
    simulator.write('addressBook', {
      entries: entries().filter(({ givenName }) => givenName !== 'Kerem' && givenName !== 'Elif'),
    });

    // Elif is followed, so the edit still has the service's contact to change. Kerem existed only
    // as an entry, so his edit has nothing left to change and fails, while his deletion counts as
    // done.
    expect(await book().updateExistingContact(elif, { Name: 'Eliz' })).toBe(true);
    expect(await book().updateExistingContact(kerem, { Surname: 'Ak' })).toBe(false);
    expect(await book().deleteContact(kerem, false, kerem.RecordId)).toBe(true);
    // The calls don't wait for the new read of the address book, so the test has to.
    await waitFor(() => expect(named('Kerem').RecordId).toBeUndefined());
  });

  test('alone is written for a contact that is not followed', async () => {
    const { book, named } = await openAs(agent);

    await book().updateExistingContact(named('Kerem'), { Surname: 'Ak' });
    expect(named('Kerem').Surname).toBe('Ak');
    await book().deleteContact(named('Kerem'), false, 'device-15');
    expect(named('Kerem').RecordId).toBeUndefined();
    // The reads at the sign-in are GET requests and are left out. Any other method would mean that
    // the service was told of a contact the user doesn't follow.
    expect(sandbox().requests.filter(({ method }) => method !== 'GET')).toEqual([]);
  });
});

test('a read or a change that hangs holds up nothing but itself, and is given up', async () => {
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(agent);
  // `advanceTimers` lets the fake clock run along with real time, so `waitFor` and the sandbox go
  // on working, while the test can still jump ahead. The clock is faked only after the store has
  // been opened.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  const reads = () => sandbox().requestsTo(`/contacts/${agent.id}`);
  const readsBefore = reads().length;
  sandbox().fail(`/contacts/${agent.id}`, 'stall', { times: 1 });
  void book().refreshServerContacts();
  // The stall is meant for one request. Waiting until it has arrived makes sure that this read
  // uses it up, not a later one.
  await waitFor(() => expect(reads()).toHaveLength(readsBefore + 1));

  sandbox().fail('/contactsAddRange', 'stall', { times: 1 });
  const hangingFollow = book().followPhoneContact(named('Kerem'));
  await waitFor(() => expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(1));
  // Aylin's follow completes although a read of the list and Kerem's follow are both still
  // hanging.
  expect(await book().followPhoneContact(named('Aylin'))).toMatchObject({ Following: true });

  sandbox().fail('/Contacts/Update', 'stall', { times: 1 });
  const hanging = book().updateExistingContact(named('Elif'), { Note: 'Call' });
  const next = book().updateExistingContact(named('Elif'), { Email: 'elif@example.org' });
  await waitFor(() => expect(sandbox().requestsTo('/Contacts/Update')).toHaveLength(1));
  // Jumps past the time limit of the hanging requests. The follow ends with `null` and the first
  // edit with `false`. The second edit of the same contact then succeeds, without carrying the
  // given-up note along.
  jest.advanceTimersByTime(30_000);
  jest.useRealTimers();
  expect([await hangingFollow, await hanging, await next]).toEqual([null, false, true]);
  expect(named('Elif')).toMatchObject({ Note: '', Email: 'elif@example.org' });
});

test('whom another device has followed since the list was read is not followed twice', async () => {
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(admin);
  const [cem, kerem] = [named('Cem'), named('Kerem')];
  // Stores Cem as 9001 and Kerem as 9002 after the list was read, so the store takes both for
  // unfollowed. Each way of following has to discover them before it sends anything.
  sandbox()
    .state(contactsStore)
    .contacts.push(...[cem, kerem].map((contact, index) => ({ ...contact, Id: 9001 + index, UserId: admin.id })));

  expect(await book().followPhoneContact(cem)).toMatchObject({ Id: 9001 });
  const creation = book().createNewContact({ ...NEWCOMER, Phone1: kerem.Phone1 });
  await waitFor(() => simulator.answerDialog('Use Existing'));
  expect(await creation).toMatchObject({ Id: 9002 });
  await book().performChunkedSync({ toFollow: [kerem], toUnfollow: [] }, () => {});
  expect(sandbox().requestsTo('/contactsAddRange')).toEqual([]);
});

test('of two creations started together, one is made', async () => {
  const { book, all } = await openAs(agent);

  // Neither call has finished when the other begins, so a check against the lists alone would let
  // both through.
  const created = await Promise.all([book().createNewContact(NEWCOMER), book().createNewContact(NEWCOMER)]);
  expect(created.filter(Boolean)).toHaveLength(1);
  expect(all().filter(({ Name }) => Name === 'Nil')).toHaveLength(1);
  expect(simulator.callsTo('addressBook.add')).toHaveLength(1);
});

test.each([
  ['Use Existing', 'Elif'],
  ['Cancel', undefined],
])('"%s" for a number that is already followed writes nothing', async (button, name) => {
  const { book } = await openAs(agent);

  // The number is Elif's, written in the national form with spaces and placed in the second field.
  // It must be recognised all the same. `Use Existing` returns her, and `Cancel` returns nothing.
  const creation = book().createNewContact({ ...NEWCOMER, Phone2: '0533 420 22 02' });
  await waitFor(() => simulator.answerDialog(button));
  expect((await creation)?.Name).toBe(name);
  expect([sandbox().requestsTo('/contactsAddRange'), simulator.callsTo('addressBook.add')]).toEqual([[], []]);
});

test.each([500, 502])('a read that fails with %i keeps both lists', async (status) => {
  const { book, all } = await openAs(agent);
  const before = all();
  sandbox().fail(`/contacts/${agent.id}`, status);
  simulator.fail('addressBook');

  await Promise.all([book().refreshServerContacts(), book().refreshPhoneContacts()]);
  // A failed read must not be taken for an empty list, or the followed contacts would look
  // unfollowed.
  expect(all()).toEqual(before);
  expect(book()).toMatchObject({ serverDataLoading: false, serverDataFailed: true, phoneContactsFailed: true });
});

test('nobody is followed until the followed contacts have been read, and nobody twice after that', async () => {
  const mend = sandbox().fail(`/contacts/${agent.id}`, 500);
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(agent);
  // Only the address book could be read, so this copy has no sign that the agent already follows
  // Ahmet.
  const ahmet = named('Ahmet');

  expect(await book().followPhoneContact(ahmet)).toBeNull();
  expect(await book().createNewContact(NEWCOMER)).toBeNull();
  expect(await book().performChunkedSync({ toFollow: [ahmet], toUnfollow: [] }, () => {})).toMatchObject({
    success: false,
  });
  mend();
  // The follow reads the list itself now that it can, finds Ahmet there and returns him, so no
  // request to add him goes out.
  expect(await book().followPhoneContact(ahmet)).toMatchObject({ Following: true });
  expect(sandbox().requestsTo('/contactsAddRange')).toEqual([]);
});

test('a read that was answered before a follow does not lose the contact', async () => {
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(admin);
  // One read gets the empty list from before the follow, 100 ms late. Taking that list as it
  // stands would drop Cem, who was followed in the meantime.
  sandbox().fail(`/contacts/${admin.id}`, { delay: 100 }, { times: 1 });
  sandbox().answer(`/contacts/${admin.id}`, [], { times: 1 });

  await Promise.all([book().refreshServerContacts(), book().followPhoneContact(named('Cem'))]);
  expect(named('Cem').Following).toBe(true);
});

test('whom a sync has followed is not followed again when the read after it failed', async () => {
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(admin);
  const cem = named('Cem');
  const sync = () => book().performChunkedSync({ toFollow: [cem], toUnfollow: [] }, () => {});

  await sync();
  sandbox().fail(`/contacts/${admin.id}`, 502, { times: 1 });
  await book().refreshServerContacts();

  // `cem` is still the copy from before the first sync. What the store learned from that sync must
  // outlast the failed read, or he would be sent a second time.
  expect(await sync()).toMatchObject({ success: true });
  expect(await book().followPhoneContact(cem)).toMatchObject({ Following: true });
  expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(1);
});

test('whom the service stored without confirming it is not sent again', async () => {
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(admin);
  const cem = named('Cem');

  for (const send of [
    () => book().followPhoneContact(cem),
    () => book().performChunkedSync({ toFollow: [cem], toUnfollow: [] }, () => {}),
  ]) {
    const { contacts } = sandbox().state(contactsStore);
    // After a 502 it is unknown whether the service stored the contact, so Cem counts as in doubt.
    sandbox().fail('/contactsAddRange', 502, { times: 1 });
    const requests = sandbox().requestsTo('/contactsAddRange').length;
    await send();
    await book().refreshServerContacts();
    // He appears only after the list has been read without him. The next attempt therefore can't
    // rely on that read and has to look again before sending.
    contacts.push({ Id: 9001, UserId: admin.id, Name: cem.Name, Phone1: cem.Phone1 });

    expect(await send()).toBeTruthy();
    expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(requests + 1);
    // The service's contact has no `RecordId`, so the id must come from the matching entry.
    expect(named('Cem')).toMatchObject({ Following: true, RecordId: cem.RecordId });
    // Undoes the round on both sides, so that the sync starts from the same state as the single
    // follow did.
    contacts.pop();
    await book().refreshServerContacts();
  }
});

test('a contact in doubt is not sent while a later read of the list is under way', async () => {
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(admin);
  const cem = named('Cem');
  sandbox().fail('/contactsAddRange', 502, { times: 1 });
  await book().followPhoneContact(cem);
  sandbox()
    .state(contactsStore)
    .contacts.push({ ...cem, Id: 9001, UserId: admin.id });
  sandbox().fail(`/contacts/${admin.id}`, { delay: 200 }, { times: 2 });

  const following = book().followPhoneContact(cem);
  await waitFor(() => expect(book().serverDataLoading).toBe(true));
  // A second read starts while the follow's own read is under way. Whichever list ends up being
  // used, the follow must find Cem in it and not conclude that he is missing. The one request
  // counted is the failed one.
  await Promise.all([following, book().refreshServerContacts()]);
  expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(1);
});

test('an entry is followed although somebody else who is followed has its id or its number', async () => {
  await setStorageItem('contacts_consent_status', 'true');
  const { book, named } = await openAs(admin);
  const [cem, elif] = [named('Cem'), named('Elif')];
  // The copy has Elif's name and number under another id, so the phone holds two entries for her.
  const copies = entries().filter(({ recordID }) => recordID === elif.RecordId);
  simulator.write('addressBook', {
    entries: [...entries(), ...copies.map((entry) => ({ ...entry, recordID: 'copy' }))],
  });
  // The stranger has Cem's record id but another name and number, while Elif is followed through
  // her original entry. So neither a shared id nor a shared number proves that an entry is
  // followed already, and both follows must be sent.
  sandbox()
    .state(contactsStore)
    .contacts.push(
      { Id: 9001, UserId: admin.id, Name: 'Stranger', Phone1: '+905550001122', RecordId: cem.RecordId },
      { ...elif, Id: 9002, UserId: admin.id },
    );
  await Promise.all([book().refreshServerContacts(), book().refreshPhoneContacts()]);

  expect(await book().followPhoneContact(cem)).toMatchObject({ Name: 'Cem', Following: true });
  expect(await book().followPhoneContact({ ...elif, RecordId: 'copy' })).toMatchObject({ RecordId: 'copy' });
  expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(2);
});

test("a favourite's old copy is not written over the contact, even while the list can't be read", async () => {
  sandbox().fail(`/contacts/${agent.id}`, 500);
  const { book } = await openAs(agent);
  const stored = () => contactsOf(sandbox().state, agent.id)[0];
  // The sandbox changes its contacts in place, so the earlier state has to be cloned.
  const before = structuredClone(stored());

  // The copy knows little more than an outdated name. Only the changed field may be sent from it:
  // the stored name stays, and `Types` becomes the given 20 followed by 10.
  const copy = completeContact({ Id: before?.Id, Name: 'Ahmo' });
  expect(await book().updateExistingContact(copy, { Types: [20] })).toBe(true);
  expect(stored()).toEqual({ ...before, Types: [20, 10] });
});

test('an address book that is read again without a change stays the same list, which need not be sorted again', async () => {
  const { book } = await openAs(agent);
  const held = book().phoneContacts;
  expect(await book().refreshPhoneContacts()).toBe(true);
  // `toBe` asks for the very same array, not an equal one. The `true` above shows that the read
  // did take place.
  expect(book().phoneContacts).toBe(held);
});

test('an entry that is added to the held address book twice is listed once', async () => {
  const { book } = await openAs(agent);
  const held = () => book().phoneContacts.filter(({ Name }) => Name === NEWCOMER.Name);

  book().addPhoneContact(NEWCOMER);
  // The same number in national form and a new surname still mean the same entry, so the second
  // call replaces the first. The removal below finds it too, although it is given the old surname.
  book().addPhoneContact({ ...NEWCOMER, Phone1: '0555 999 00 11', Surname: 'Ak' });
  expect(held()).toMatchObject([{ Surname: 'Ak' }]);
  book().removePhoneContact(NEWCOMER);
  expect(held()).toEqual([]);
});

test.each([
  ['the same user', agent, 'true'],
  ['somebody else', admin, null],
])(
  'after a start at which only the user could not be read, %s has the consent only if it is theirs',
  async (_, account, consent) => {
    await setStorageItem(TOKEN_KEY, JSON.stringify(sandbox().signIn(agent)));
    await setStorageItem(LAST_USER_KEY, agent.id);
    await setStorageItem('contacts_consent_status', 'true');
    const { setUserId } = createContactsStore(() => ({ t: files[Languages.En], theme: 'light' }));

    // `undefined` stands for the start without a readable user. It must not discard the consent,
    // since the same user may follow. Only an id that differs from the stored last user does that,
    // as the admin's does here.
    for (const id of [undefined, account.id]) {
      setUserId(id);
      // Lets the storage work that `setUserId` began, but doesn't return, finish before the next
      // step.
      await new Promise((resolve) => setTimeout(resolve));
    }
    expect(await getStorageItem('contacts_consent_status')).toBe(consent);
  },
);

test.each([true, false])('every action that waits for the consent gets the answer %s', async (isGiven) => {
  const { book, named } = await openAs(admin);

  const actions = Promise.all([book().followPhoneContact(named('Cem')), book().createNewContact(NEWCOMER)]);
  await waitFor(() => expect(book().consentQuestion).not.toBeNull());
  book().answerConsent(isGiven);

  // One answer settles both actions. With `true` each goes on to send its contact; with `false`
  // both end empty and nothing is sent.
  expect((await actions).map(Boolean)).toEqual([isGiven, isGiven]);
  expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(isGiven ? 2 : 0);
});

test('a consent that was given on another device, and is known late, closes the question and goes on', async () => {
  simulator.write('permissions', { contacts: 'granted' });
  // Holds back the reads of the list until `answer` is called. `openAs` can't be used here,
  // because it would wait for them.
  const answer = sandbox().fail(/\/contacts/, 'stall', { method: 'GET' });
  const { store, checkPermission, setUserId } = createContactsStore(() => ({ t: files[Languages.En], theme: 'light' }));
  await setStorageItem(TOKEN_KEY, JSON.stringify(sandbox().signIn(agent)));
  await checkPermission();
  setUserId(agent.id);
  const opening = store.get().createContactWithForm();
  await waitFor(() => expect(store.get().consentQuestion).not.toBeNull());

  // The agent's list now arrives and shows the earlier consent. That closes the sheet without an
  // answer from the user and lets the waiting form open.
  answer();
  await opening;
  expect(store.get()).toMatchObject({ consentQuestion: null, contactForm: { contact: null } });
});

test('the favourites are the five added last, show the one opened last first, and take fresh fields', async () => {
  const { book, named } = await openAs(agent);
  const names = () => book().favoriteContacts.map(({ Name }) => Name);
  await Promise.all(
    ['Ahmet', 'Elif', 'Mehmet', 'Zeynep', 'Can'].map((name) => book().updateFavoriteContact(named(name))),
  );

  // Ahmet was added first and so stood last. The edit renames him and brings him to the front, but
  // he remains the one added longest ago.
  await book().updateExistingContact(named('Ahmet'), { Name: 'Ahmed' });
  expect(names()).toEqual(['Ahmed', 'Can', 'Zeynep', 'Mehmet', 'Elif']);

  await book().updateFavoriteContact(named('Hakan'));
  // Hakan is the sixth, so one has to go. It is Ahmed, although he was shown first: going by the
  // order shown would have dropped Elif.
  expect(names()).toEqual(['Hakan', 'Can', 'Zeynep', 'Mehmet', 'Elif']);
});

test('nothing passes to the next user, not even from a request that ends after the sign-out', async () => {
  const { book, named, signIn, signOut } = await openAs(agent);
  await book().updateFavoriteContact(named('Ahmet'));
  book().setSelectedContactsToShare([named('Ahmet').Id]);
  expect(await getStorageItem('contacts_consent_status')).toBe('true');

  sandbox().fail('/contactsAddRange', { delay: 200 });
  const creation = book().createNewContact(NEWCOMER);
  // The sign-out has to come after the request has left. Its answer, 200 ms late, then arrives
  // when the admin is already signed in.
  await waitFor(() => expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(1));
  signOut();
  await signIn(admin);
  await creation;

  expect(await book().getFavoriteContacts()).toEqual([]);
  expect(book()).toMatchObject({ serverData: [], selectedContactsToShare: [], requiresConsent: true });
});

test.each([
  ['nobody has changed since', undefined, 'Typed'],
  ['another device has changed since', 'Newer', 'Newer\n\nTyped'],
  ['an earlier, unconfirmed save has begun', 'Ty', 'Typed'],
])('a note that was never sent outlasts the app, on top of one that %s', async (_, newer, text) => {
  const { book, named } = await openAs(agent);
  const ahmet = named('Ahmet');
  sandbox().fail('/Contacts/Update', 500, { times: 1 });
  expect(await book().updateExistingContact(ahmet, { Note: 'Typed' })).toBe(false);

  // A new store on the same storage, as after a restart. It knows of the note only through what
  // was stored.
  const later = await openAs(agent);
  const draft = () => later.book().contactDrafts[ahmet.Id]?.Note;
  // The page hands over the service's note. An unchanged one gives way to the text, and a foreign
  // one is kept above it. `Ty` is the beginning of `Typed`, so it counts as an earlier stage of
  // the same text and is not repeated.
  later.book().restoreNote({ ...ahmet, Note: newer ?? ahmet.Note });
  expect(draft()).toBe(text);

  // The sign-out clears the draft from the state but not the stored text, which comes back for the
  // same user.
  later.signOut();
  expect(draft()).toBeUndefined();
  await later.signIn(agent);
  later.book().restoreNote({ ...ahmet, Note: newer ?? ahmet.Note });
  expect(draft()).toBe(text);
});

test('a note that was never sent is not sent by another user', async () => {
  const { book, named, signIn, signOut } = await openAs(agent);
  sandbox().fail('/Contacts/Update', 500, { times: 1 });
  await book().updateExistingContact(named('Ahmet'), { Note: 'Typed' });
  signOut();
  await signIn(admin);
  await book().sendUnsentNotes();
  // The one request is the agent's failed save. The admin's call adds none.
  expect(sandbox().requestsTo('/Contacts/Update')).toHaveLength(1);
});

test('a note whose page closes with the sign-in is neither sent nor spoken of', async () => {
  const { book, named, signOut } = await openAs(agent);
  const ahmet = named('Ahmet');
  signOut();
  // Taken after the sign-out, so that a message of the sign-out itself doesn't count.
  const message = flashMessages.getCurrent();
  expect(await book().updateExistingContact(ahmet, { Note: 'Typed' })).toBe(false);
  expect(flashMessages.getCurrent()).toBe(message);
});

test.each<[string, { saved?: string; elsewhere?: string }, string]>([
  ['stays beside what another device has written since', { elsewhere: 'Newer' }, 'Newer\n\nTyped'],
  ['takes the place of what was typed and saved here before', { saved: 'Typed more' }, 'Typed'],
  ['is done with once the service turns out to have it', { elsewhere: 'Typed' }, 'Typed'],
])('a note that could not be saved %s', async (_, { saved, elsewhere }, text) => {
  const { book, named } = await openAs(agent);
  const ahmet = named('Ahmet');
  const [stored] = contactsOf(sandbox().state, agent.id);
  async function type(Note: string) {
    // Does what the page does: the draft is set first, then saved. `noteBase` remains the note
    // that was there at the start, even when text is typed a second time.
    book().changeContactDraft(ahmet.Id, () => ({ Note, noteBase: ahmet.Note }));
    await book().updateExistingContact(ahmet, { Note });
  }
  if (saved) await type(saved);
  sandbox().fail('/Contacts/Update', 500, { times: 1 });
  await type('Typed');
  // Changes the service's contact directly. Without `elsewhere` nothing is assigned.
  Object.assign(stored ?? {}, elsewhere && { Note: elsewhere });

  // The contact's page restores the note like this when it is opened again.
  book().restoreNote(completeContact((await book().fetchContactDetail(ahmet.Id)) ?? {}));
  await book().sendUnsentNotes();
  // `Newer` came from elsewhere, so both texts are kept. `Typed more` was saved from here, so it
  // is replaced although it differs from `noteBase`. A note that already equals `Typed` isn't
  // doubled.
  expect(stored?.Note).toBe(text);
  expect(book().contactDrafts[ahmet.Id]?.Note).toBeUndefined();
});

describe('a follow sync', () => {
  // The names differ but the number is the same, and still each one is followed. The 250 go out in
  // chunks of 100, 100 and 50.
  const toFollow = Array.from({ length: 250 }, (_, index) =>
    completeContact({ Name: `N${index}`, Phone1: '05321112233' }),
  );

  test('goes on after a chunk that fails, and reports it', async () => {
    const { book, named } = await openAs(agent);
    const progress: string[] = [];
    sandbox().fail('/contactsAddRange', 504, { times: 1 });

    const result = await book().performChunkedSync({ toFollow, toUnfollow: [named('Can')] }, (done, total) =>
      progress.push(`${done}/${total}`),
    );
    expect(result).toEqual({ success: false, errors: ['Error creating contact chunk: Invalid response from server'] });
    // Three chunks to follow and one to unfollow make four steps. The failed chunk counts as a
    // step too, so the progress reaches its end.
    expect(progress).toEqual(['0/4', '1/4', '2/4', '3/4', '4/4']);
    // The first chunk's 100 are lost, so 150 join the nine, and Can leaves: 158.
    expect(contactsOf(sandbox().state, agent.id)).toHaveLength(9 + 150 - 1);
  });

  test.each(['a sign-out', 'a cancellation'])('stops at %s', async (event) => {
    const { book, signOut } = await openAs(agent);
    const cancellation = new AbortController();
    const stop = () => (event === 'a sign-out' ? signOut() : cancellation.abort());

    // Stops once the first of three chunks is done. After a sign-out the signal is not aborted, so
    // the sync has to notice by itself that the user has gone.
    await book().performChunkedSync({ toFollow, toUnfollow: [] }, (done) => done === 1 && stop(), cancellation.signal);
    expect(sandbox().requestsTo('/contactsAddRange')).toHaveLength(1);
  });
});
