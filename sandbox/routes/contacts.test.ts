/*
 * Runs the contact routes against the sandbox over real requests, signed in as one of two sample
 * accounts. It checks that the numbers in a contact's detail match the lists behind them, and that
 * a shared list opens for its agent but not for another account.
 */
import { sandbox } from '@testing/sandbox';
import { sampleContactIds } from '../data/contacts';
import { type SampleAccount, sampleAccounts } from '../data/sampleAccounts';

const { agent, owner } = sampleAccounts;
const [contactId = 0] = sampleContactIds(agent.id, 'ahmet');

function ask(path: string, account: SampleAccount = agent) {
  // Signs in anew for each request, so the account can differ from call to call.
  const headers = { Authorization: `Bearer ${sandbox().signIn(account).accessToken}` };
  return fetch(`${sandbox().settings.apiUrl}${path}`, { headers });
}
const read = async (path: string) => (await ask(path)).json();

test('a contact’s counts agree with its properties and alerts, and its shared lists can be opened', async () => {
  const { Properties } = await read(`/GetContactTasinmazList?contactId=${contactId}`);
  const [{ SharedId }] = await read(`/ContactsShared?contactId=${contactId}`);

  // The counts of 1 here must match the single property and the single alert that the next two
  // expectations find.
  expect(await read(`/Contacts/Detail?contactId=${contactId}`)).toMatchObject({ PropertyCount: 1, AlertCount: 1 });
  expect(Properties).toMatchObject([{ Name: 'Bahariye Flat', Contacts: { length: 3 } }]);
  expect(await read(`/Contacts/Alerts?contactId=${contactId}`)).toMatchObject([{ Contacts: { 0: { Name: 'Ahmet' } } }]);
  expect((await read(`/ContactsShared?sharedId=${SharedId}`)).Comparables).toHaveLength(3);
  expect((await ask(`/ContactsShared?sharedId=${SharedId}`, owner)).status).toBe(404);
});
