import { childrenOf, Level, samplePlace, world } from '../geography';
import { type Sandbox, sampleAccounts, startSandbox } from '../index';
import { agentById, agentCount, agentsIn } from './agents';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

test.each(['kadikoy', 'polatli', 'madrid', 'lisboa'] as const)(
  'around %s every district has agents, as many as the map counts, and an id brings each back',
  (near) => {
    const county = samplePlace(near, Level.County);
    const agents = agentsIn(sandbox, county);

    expect(Math.min(...childrenOf(county).map(agentCount))).toBeGreaterThan(0);
    expect(new Set(agents.map(({ id }) => id)).size).toBe(agentCount(county));
    expect(agentById(sandbox, agents.at(-1)?.id ?? '')).toEqual(agents.at(-1));
  },
);

test("the world fills the app's ten pages, the sample account among them", () => {
  const ids = agentsIn(sandbox, world).map(({ id }) => id);
  expect(ids.length).toBeGreaterThanOrEqual(400);
  expect(ids).toContain(sampleAccounts.agent.id);
});
