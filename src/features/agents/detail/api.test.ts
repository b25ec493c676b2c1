import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { fetchComparables, fetchProfile } from './api';

const query = { Id: sampleAccounts.agent.id, Language: 2, UserId: '' };

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a failure of the certificates keeps the agent; one of the detail gives the empty page', async () => {
  sandbox().fail('/users/getcertificatesbyuserid', 500);
  expect(await fetchProfile(query)).toMatchObject({ detail: { Results: [{ Name: 'Selin' }] }, certificates: [] });

  sandbox().fail('/RealtorRegions/GetAgentDetail', 500);
  expect(await fetchProfile(query)).toEqual({ certificates: [] });
});

test("a link's id stays one value in all three queries", async () => {
  const Id = 'x&UserId=other#';
  sandbox().answer('/RealtorRegions/GetAgentDetail', { Results: [{ Id }] });
  await fetchProfile({ ...query, Id });
  await fetchComparables(Id);

  const queries = sandbox().requests.map((request) => request.query);
  expect(queries).toEqual([{ Id, Language: '2', UserId: '' }, { userId: Id }, { userId: Id }]);
});

test('listings whose text is no JSON count as none', async () => {
  sandbox().answer('/RealtorRegions/GetComparablesForAgentDetail', '{"features":');
  expect(await fetchComparables(query.Id)).toBeNull();
});
