import { agentCards, agentComments, openAgent, openAgents, showAgentTab } from '../e2e/support/agents';
import { test } from '../e2e/support/fixtures';
import { sampleAccounts } from '../sandbox';
import { agentById, commentsStore, drawComments } from '../sandbox/data/agents';
import { Level, samplePlace } from '../sandbox/geography';
import { mostScreensMounted } from './support/paging';
import { report } from './support/report';

test.setTimeout(240_000);

test('400 agents', async ({ app, page, sandbox }) => {
  const directory = await openAgents(app, samplePlace('kadikoy', Level.County), { as: sampleAccounts.owner });
  const pagesAsked = () => sandbox.requestsTo('/RealtorRegions/GetAgentList').length;

  const value = await mostScreensMounted(page, agentCards(directory), pagesAsked);
  report({ name: 'Agents: 400 rows, mounted', value, unit: 'screens', atMost: 3 });
});

test('1,000 comments', async ({ app, page, sandbox }) => {
  const agent = agentById(sandbox, sampleAccounts.agent.id);
  if (!agent) throw new Error('The sample agent is missing.');
  sandbox.state(commentsStore).byAgent.set(agent.id, drawComments(sandbox, agent, 1000));
  await openAgent(app, agent);
  await showAgentTab(page, 'Comments');
  const pagesAsked = () => sandbox.requestsTo('/usercomments/list').length;

  const value = await mostScreensMounted(page, agentComments(page), pagesAsked);
  report({ name: 'Agent comments: 1,000 rows, mounted', value, unit: 'screens', atMost: 3 });
});
