import { samplePlace } from '@sandbox/index';
import { slugify } from '@/core/links/slugify';
import { contactsAllowed } from './support/contacts';
import { devices, expect, sampleAccounts, test } from './support/fixtures';
import { mainTab, mainTabs, storedTrail } from './support/frame';
import { loadingEnds, pendingRequests } from './support/screens';

// There every tab stays mounted.
test.use(devices.iPhone);

test('a tab in the background asks nothing and closes its windows', async ({ app, page, sandbox, device }) => {
  const pending = pendingRequests(page);
  await app.open({ as: sampleAccounts.agent, device: contactsAllowed });
  for (const tab of await mainTabs(page).all()) {
    await tab.click();
    await loadingEnds(page);
  }
  await mainTab(page, 'Valuations').click();
  await page.getByRole('button', { name: 'Filter' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();

  await device.emit('link', 'tavorin://en/ilvar');
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  await loadingEnds(page);
  await expect.poll(() => pending.size).toBe(0);

  const before = sandbox.requests.length;
  // Names a place but no screen, so that only the map moves.
  const { name } = samplePlace('kadikoy');
  await device.emit('link', `tavorin://en/elsewhere/turkey/istanbul/kadikoy/${slugify(name)}/a/b/c`);
  await expect.poll(() => storedTrail(device)).toContain(name);
  await loadingEnds(page);
  const asked = sandbox.requests.slice(before).map(({ path }) => path);
  expect(asked.filter((path) => !/\/geo\//i.test(path))).toEqual([]);

  await mainTab(page, 'Valuations').click();
  await loadingEnds(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(sandbox.requests.length).toBeGreaterThan(before + asked.length);
});
