import '@testing/sandboxAddresses';
import { simulator } from '@/platform/simulator';
import { addEventTools } from './analytics';

const reports = () => simulator.read('calls').made.map(({ args }) => args[0]);

beforeEach(() => simulator.reset());

test.each([
  ['share', {}, ['share', 'share1', 'analysis_share']],
  ['ilvar_widget_comparable', undefined, ['ilvar_widget_comparable', 'widget']],
  ['seller_lead_event', {}, ['seller_lead_event', 'seller_lead_event']],
] as const)('%s with %j is reported as %j', async (event, parameters, expected) => {
  await addEventTools(event, parameters);
  expect(reports()).toEqual(expected);
});

test('a failure drops the remaining reports and stays here', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  simulator.fail('attribution');
  await addEventTools('share', {});
  expect(reports()).toEqual(['share', 'share1']);
});
