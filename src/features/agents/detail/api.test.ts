import { sampleAccounts } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { fetchAgent, fetchCertificates, fetchComparables } from './api';

const query = { Id: sampleAccounts.agent.id, Language: 2, UserId: '' };

test.each([
  [{ Results: [{ Id: null, Name: 'Selin' }] }, { Results: [{ Id: query.Id, Name: 'Selin' }] }],
  [{ Results: [] }, { Results: [] }],
  [{ Results: null }, null],
])('the detail %j is read as %j', async (answer, read) => {
  sandbox().answer('/RealtorRegions/GetAgentDetail', answer);
  expect(await fetchAgent(query)).toEqual(read);
});

test("a link's id stays one value in all three queries", async () => {
  const Id = 'x&UserId=other#';
  sandbox().answer('/RealtorRegions/GetAgentDetail', { Results: [{ Id }] });
  await fetchAgent({ ...query, Id });
  await fetchCertificates(Id);
  await fetchComparables(Id);

  const queries = sandbox().requests.map((request) => request.query);
  expect(queries).toEqual([{ Id, Language: '2', UserId: '' }, { userId: Id }, { userId: Id }]);
});

test('listings whose text is no JSON count as none', async () => {
  sandbox().answer('/RealtorRegions/GetComparablesForAgentDetail', '{"features":');
  expect(await fetchComparables(query.Id)).toBeNull();
});
