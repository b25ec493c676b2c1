import { expect, test } from '../e2e/support/fixtures';
import { sampleAccounts } from '../sandbox';
import { report } from './support/report';

const SECTION_PATHS = ['/dynamictrend', '/alertlist', '/comparablesearch', '/investment/search', '/tasinmazliste'];

test("the home screen's sections, while none is answered", async ({ app, sandbox }) => {
  for (const path of SECTION_PATHS) sandbox.fail(path, 'stall');
  await app.open({ as: sampleAccounts.owner });

  const notAsked = () => SECTION_PATHS.filter((path) => sandbox.requestsTo(path).length === 0).length;
  // A miss is reported, not thrown.
  await Promise.allSettled([expect.poll(notAsked).toBe(0)]);
  report({ name: 'Home: sections that wait for another', value: notAsked(), unit: 'sections', atMost: 0 });
});
