/*
 * Searches for places, parcels, listings and coordinates through the search modal, and follows
 * each result to where it should show: the search bar, the selected tab, the modal's history and
 * the trail stored on the device. A search that finds its place usually opens Analysis, so a test
 * that expects another tab is checking an exception. The sandbox answers the requests and records
 * them, which lets tests count them, delay them or make them fail. The modal is a locator that is
 * looked up anew on each use, so one variable serves across closing and reopening.
 */
import type { Locator, Page } from '@playwright/test';
import { sampleListings } from '@sandbox/data/listings';
import { sampleAccounts, samplePlace, samplePoints } from '@sandbox/index';
import { files, Languages } from '@/locales';
import { endSignIn } from './support/auth';
import { chooseOption, selectField } from './support/controls';
import { expect, test } from './support/fixtures';
import { mainTab, storedTrail } from './support/frame';
import { openSearch, searchBar, searchForPlace, searchModal } from './support/search';
import { expectStep, openWizard } from './support/valuationEntry';

/**
 * A name given as a string matches any part of the label and ignores case.
 */
const field = (modal: Locator, name: string) => modal.getByRole('textbox', { name });
const history = (modal: Locator) => modal.getByRole('list', { name: 'Last searches' }).getByRole('listitem');
const expectTab = (page: Page, name: string) => expect(mainTab(page, name)).toHaveAttribute('aria-selected', 'true');
/**
 * Taken from the locale files, so the tests follow a change in the wording.
 */
const FAILURE = files[Languages.En].locale.error;
const NOTHING_FOUND = /No results found/;

/**
 * Fills the field in one go and sends it with Enter. Where the single keystrokes matter, a test
 * types with pressSequentially instead.
 */
async function submit(input: Locator, text: string) {
  await input.fill(text);
  await input.press('Enter');
}

test('a typed place asks each source once; choosing a district moves the map, opens Analysis and heads the history', async ({
  app,
  page,
  sandbox,
  device,
}) => {
  await app.open({ as: sampleAccounts.owner });
  // This search gives the history an older entry to be ranked below the next one. Going back to
  // Home then makes the later switch to Analysis visible.
  await searchForPlace(page, 'Beşiktaş');
  await mainTab(page, 'Home').click();

  const modal = await openSearch(page, 'Address');
  // Marks the end of the earlier requests, so that only those caused by the typing are examined.
  const asked = sandbox.requests.length;
  // Eight keystrokes have to lead to a single request for each source, with the whole word in it.
  await field(modal, 'Address').pressSequentially('Caferağa');
  const district = modal.getByRole('list', { name: 'Search results' }).getByRole('listitem').first();
  await expect(district).toContainText(/Caferağa Mah\., Kadıköy, İstanbul.*DISTRICT/);

  const requests = sandbox.requests.slice(asked);
  // The geocoder's requests are recognised by their rspn parameter. An empty rest proves that
  // there was one, and the undefined header proves that the user's authorization did not go along.
  const [geocoder, ...more] = requests.filter(({ query }) => query.rspn);
  expect([geocoder?.query.geocode, geocoder?.headers.authorization, more]).toEqual(['Caferağa', undefined, []]);
  expect(requests.filter(({ query }) => query.keyword)).toMatchObject([{ query: { keyword: 'Caferağa' } }]);
  expect(requests.filter(({ method, path }) => method === 'POST' && path === '/tasinmazliste')).toMatchObject([
    { status: 200, body: { Search: 'Caferağa', UserId: sampleAccounts.owner.id } },
  ]);

  await district.getByRole('button').click();
  await expectTab(page, 'Analysis');
  await expect(searchBar(page)).toContainText('İstanbul, Kadıköy, Caferağa');
  expect((await storedTrail(device)).at(-1)).toBe('Caferağa');

  await openSearch(page, 'Address');
  // An array must match the items in number and order, so this asks for exactly two entries with
  // the newest first.
  await expect(history(modal)).toContainText([/Caferağa/, /Beşiktaş/]);
  await history(modal).first().getByRole('button', { name: 'Delete' }).click();
  await expect(history(modal)).toHaveCount(1);
  await expect(history(modal)).toContainText('Beşiktaş');
});

test('a place in another city is found too, and a search without results says so', async ({ app, page }) => {
  await app.open();
  const modal = await openSearch(page, 'Address');
  const noResults = modal.getByText('No results found');
  await field(modal, 'Address').fill('Atlantis');
  // The message has to be seen once, or its absence at the end would prove nothing.
  await expect(noResults).toBeVisible();

  await field(modal, 'Address').fill('Bodrum');
  // The result names the district before its city, while the bar goes from the city down.
  await modal.getByRole('button', { name: 'Bodrum, Muğla' }).click();
  await expect(searchBar(page)).toContainText('Muğla, Bodrum');
  await expect(noResults).toBeHidden();
});

test('a valuation left in the history leads a visitor to the sign-in, and the map stays', async ({
  app,
  page,
  device,
}) => {
  const item = { type: 'immovable', name: 'My flat', id: 7001, ...samplePoints.cankaya };
  // The entry is placed in storage before the launch, so a visitor starts with a valuation in the
  // history. It carries coordinates, so a move of the map would be possible and would add to the
  // trail.
  await app.open({ storage: { addressSearchLogs: JSON.stringify([{ type: 'address', id: 1, item }]) } });
  const modal = await openSearch(page, 'Address');
  const trail = await storedTrail(device);

  await modal.getByRole('button', { name: 'My flat' }).click();
  // The match is exact: the sign-in is the one screen recorded, and the valuation was not opened
  // on the way.
  await expect.poll(() => device.callsTo('analytics.logScreenView')).toEqual([['Login']]);
  expect(await storedTrail(device)).toEqual(trail);
});

test('a place that is slow to be found does not lead away from where the user has gone', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open({ as: sampleAccounts.owner });
  const modal = await openSearch(page, 'Coord.');
  // The request is slowed by 2500 milliseconds and not refused, which leaves time to change tabs
  // before the place arrives.
  sandbox.fail('/geo/map', { delay: 2500 });
  await modal.getByRole('textbox').first().fill('39,9');
  await submit(modal.getByRole('textbox').last(), '32,86');
  await mainTab(page, 'Agents').click();
  // Checked before the tab, because only after the answer has moved the map could it also have led
  // the user away.
  await expect(searchBar(page)).toContainText('Çankaya');
  await expectTab(page, 'Agents');
});

test('inside a wizard a search only moves the map', async ({ app, page }) => {
  await openWizard(app, 'housing', { at: null });
  await searchForPlace(page, 'Lale Sokak 7, Caferağa');

  await expect(searchBar(page)).toContainText('Kadıköy, Caferağa, Lale Sokak 7');
  // Outside a wizard a found place opens Analysis. Here the user has to stay on the first step.
  await expectStep(page, 1);
});

test('the city lists end at a district, and the same choice again needs no request', async ({ app, page, sandbox }) => {
  // Counts the requests for the city lists and for the map together, since a repeated choice
  // should cause neither.
  const geography = () => sandbox.requestsTo(/geolistbyid|geo\/map/).length;
  async function chooseAlsancak(modal: Locator) {
    await chooseOption(modal, 'All Cities', 'İzmir');
    // The lists depend on each other, so the order is city, county, district. On the second round
    // this also shows that picking the city again clears the district that was filled in.
    await expect(selectField(modal, 'District')).toBeDisabled();
    await chooseOption(modal, 'County', 'Konak');
    await chooseOption(modal, 'District', 'Alsancak');
    // Choosing a district is enough to start the search and close the modal, without pressing
    // Search.
    await expect(modal).toBeHidden();
    await expect(searchBar(page)).toContainText('İzmir, Konak, Alsancak');
  }

  await app.open();
  await chooseAlsancak(await openSearch(page, 'District'));
  await expectTab(page, 'Analysis');

  // The modal comes back on the tab last picked, filled from the map.
  await searchBar(page).getByRole('button', { name: 'Search' }).click();
  const modal = searchModal(page);
  await expect(modal).toHaveCount(1);
  await expect(selectField(modal, 'District')).toContainText('Alsancak');

  // Taken after the modal has been filled from the map, so that only the second round is measured.
  const asked = geography();
  await chooseAlsancak(modal);
  expect(geography()).toBe(asked);
  await openSearch(page, 'District');
  // The same district was chosen twice, and a single pattern allows a single entry, so a repeat
  // must not be listed again.
  await expect(history(modal)).toContainText([/İzmir, Konak, Alsancak.*District/]);
});

test('a place that cannot be loaded leaves the map and the tab as they were', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/Network error/, /status of 500/);
  await app.open();
  const modal = await openSearch(page, 'District');
  await chooseOption(modal, 'All Cities', 'Bolu');

  // Set only after the city has been chosen, so the lists still load and the place itself is what
  // fails. The fault has no limit, so it also meets the attempt from the device's location below.
  sandbox.fail('/geo/map', 500);
  await modal.getByRole('button', { name: 'Search' }).click();
  await expect(modal).toBeHidden();
  await expect(page.getByText(FAILURE)).toBeVisible();
  await expect(searchBar(page).getByRole('button', { name: 'Search' })).toBeEnabled();
  await expect(searchBar(page)).toContainText('İstanbul');
  await expectTab(page, 'Home');

  // The first message has to be gone, or it would satisfy the check of the second one.
  await expect(page.getByText(FAILURE)).toBeHidden();
  await device.write('position', samplePoints.cankaya);
  await searchBar(page).getByRole('button', { name: 'My location' }).click();
  await expect(page.getByRole('alert').getByText(FAILURE)).toBeVisible();
  // A failed attempt has to release the button, or the user could not try again.
  await expect(searchBar(page).getByRole('button', { name: 'My location' })).toBeEnabled();
  await expectTab(page, 'Home');
});

test.describe('parcels', () => {
  // Builds a stored choice from one level of the sample place: 1 for the city, 2 for the county, 3
  // for the district. The offset is added to the id, as for the city, whose stored value is 22
  // higher.
  const option = (level: number, offset = 0) => {
    const { name, id } = samplePlace('kadikoy', level);
    return { label: name, value: id + offset };
  };
  const lastParcel = { City: option(1, 22), County: option(2), District: option(3), Block: '101', Parcel: '1' };

  test('a search lands inside an L-shaped parcel, and is there again next time', async ({
    app,
    page,
    sandbox,
    device,
  }) => {
    const { latitude, longitude } = samplePoints.kadikoy;
    // In degrees: the shape spans 0.001 each way, but its arms are only 0.0001 wide. The middle of
    // its bounding box, at 0.0005 and 0.0005, lies outside it, and so does the average of the
    // corners, at about 0.00037 each way. Neither shortcut can pass for a point inside.
    const [side, arm] = [1e-3, 1e-4];
    // biome-ignore format: a shape
    const corners = [[0, 0], [side, 0], [side, arm], [arm, arm], [arm, side], [0, side]] as const;
    // GeoJSON puts the longitude first, so x is added to the longitude and y to the latitude.
    const geometry = { type: 'Polygon', coordinates: [corners.map(([x, y]) => [longitude + x, latitude + y])] };

    await app.open();
    const modal = await openSearch(page, 'Parcel');
    // The block cannot be typed before a district is chosen. From then on the focus moves by
    // itself, first to the block and then to the parcel.
    await expect(field(modal, 'Block')).not.toBeEditable();
    await chooseOption(modal, 'City', 'İstanbul');
    await chooseOption(modal, 'County', 'Kadıköy');
    await chooseOption(modal, 'District', 'Caferağa');
    await expect(field(modal, 'Block')).toBeFocused();
    await submit(field(modal, 'Block'), '101');
    await expect(field(modal, 'Parcel')).toBeFocused();

    sandbox.answer('/adaparsel', { geometry, properties: { parselId: 1 } }, { times: 1 });
    await submit(field(modal, 'Parcel'), '1');
    await expectTab(page, 'Analysis');

    const { coordinate } = JSON.parse((await device.stored('breadcrumbs')) ?? '').at(-1);
    const [x, y] = [coordinate.longitude - longitude, coordinate.latitude - latitude];
    // A point is inside the L when both offsets are positive, the larger is below the side and the
    // smaller is below the arm. Offsets of 0.0005 and 0.00005 pass, while 0.0005 twice fails.
    expect(Math.min(x, y)).toBeGreaterThan(0);
    expect(Math.min(x, y)).toBeLessThan(arm);
    expect(Math.max(x, y)).toBeLessThan(side);

    await openSearch(page, 'Parcel');
    await expect(selectField(modal, 'District')).toContainText('Caferağa');
    await expect(field(modal, 'Block')).toHaveValue('101');
    await expect(history(modal)).toContainText(['İstanbul, Kadıköy, Caferağa, 101/1']);
  });

  test('an unknown parcel is reported, and a moved one leads to its successor', async ({
    app,
    page,
    device,
    expectErrors,
  }) => {
    expectErrors(/status of 404/);
    // The last parcel is put in storage, so the modal opens with district and block filled in, and
    // only the parcel number has to be typed.
    await app.open({ storage: { lastParcel: JSON.stringify(lastParcel) } });
    const modal = await openSearch(page, 'Parcel');
    await expect(selectField(modal, 'District')).toContainText('Caferağa');

    await submit(field(modal, 'Parcel'), '555');
    await expect(page.getByText(NOTHING_FOUND)).toBeVisible();

    await submit(field(modal, 'Parcel'), '999');
    await expect(page.getByText('Bu parsel tevhit işlemi görmüştür. Redirecting to the new record...')).toBeVisible();
    await page.getByRole('button', { name: 'Ok', exact: true }).click();

    await expect(modal).toBeHidden();
    // The number has to stand alone, so a parcel 11 or 101 would not match.
    await expect(searchBar(page)).toContainText(/Kadıköy, Caferağa, .* 1\b/);
    await expectTab(page, 'Home');
    // Following the successor differs from an ordinary parcel search: the tab stays where it was,
    // and no history is written.
    expect(await device.stored('parcelSearchLogs')).toBeNull();
  });
});

test('a listing address with "&" reaches the server whole and moves the map', async ({
  app,
  page,
  sandbox,
  expectErrors,
}) => {
  expectErrors(/status of 502/);
  const url = 'https://www.kelvorna.example/ilan/kadikoy-moda-mah-3+1-daire-123456/?from=list&page=2#photos';
  await app.open({ as: sampleAccounts.owner });
  const modal = await openSearch(page, 'URL');

  await submit(field(modal, 'URL'), 'https://homes.example/');
  await expect(page.getByText(NOTHING_FOUND)).toBeVisible();

  // Only one request fails, so sending the same address again gets through.
  sandbox.fail(/comparablesearch/i, 502, { times: 1 });
  await submit(field(modal, 'URL'), url);
  await expect(page.getByText(FAILURE)).toBeVisible();

  await submit(field(modal, 'URL'), url);
  await expectTab(page, 'Analysis');
  await expect(searchBar(page)).toContainText(/Kadıköy, .+, .+/);
  // Were the address put into the query unescaped, "&page=2" would become a parameter of its own
  // and the part from "#" on would be cut off. The exact match allows one parameter with the whole
  // text.
  expect(sandbox.requests.findLast(({ query }) => query.ListingURL)?.query).toEqual({ ListingURL: url });

  await openSearch(page, 'URL');
  await expect(history(modal)).toContainText([/Kelvorna - 123456.*3\+1 moda/]);
});

test('an address code is placed by the geocoder, and cancelling its search frees the bar', async ({
  app,
  page,
  sandbox,
}) => {
  await app.open();
  const modal = await openSearch(page, 'Code');
  const recover = sandbox.fail('/uavt', 'stall');
  await submit(field(modal, 'Enter address code'), '1234567890');
  // The request has to be under way before Cancel is pressed, or there would be no running search
  // to cancel.
  await expect.poll(() => sandbox.requestsTo('/uavt')).toHaveLength(1);
  await modal.getByRole('button', { name: 'Cancel' }).click();
  await expect(modal).toBeHidden();
  recover();

  await openSearch(page, 'Code');
  // Cancelling keeps the typed code, so Enter alone repeats the search, which is answered this
  // time.
  await expect(field(modal, 'Enter address code')).toHaveValue('1234567890');
  await field(modal, 'Enter address code').press('Enter');
  await expectTab(page, 'Analysis');
  await expect(searchBar(page)).toContainText(/Kadıköy, Caferağa, .+ \d+/);
});

test('a search that a link has set aside is gone after a sign-out, with what was typed in it', async ({
  app,
  page,
  sandbox,
  device,
  expectErrors,
}) => {
  expectErrors(/status of 401/);
  await app.open({ as: sampleAccounts.owner });
  const modal = await openSearch(page, 'Code');
  await field(modal, 'Enter address code').fill('1234567890');
  // The link arrives while the modal is open with a code typed in, and puts another screen in
  // front of it.
  await device.emit('link', 'tavorin://en/blog');
  await expect(modal).toBeHidden();

  await endSignIn(app, sandbox);
  await page.getByRole('button', { name: 'Back' }).click();
  await openSearch(page, 'Code');
  // Within one session a typed code is kept, as after a cancelled search. A sign-out has to clear
  // it, so that it does not pass to whoever uses the app next.
  await expect(field(modal, 'Enter address code')).toHaveValue('');
});

test('coordinates may have decimal commas, and an entry of the history only fills the fields', async ({
  app,
  page,
}) => {
  await app.open();
  const modal = await openSearch(page, 'Coord.');
  await field(modal, 'Latitude').fill('39,9');
  // The comma is read as a decimal point and the trailing letter is accepted, so the pair means
  // 39.9 and 32.86.
  await submit(field(modal, 'Longitude'), '32,86 E');
  await expectTab(page, 'Analysis');
  await expect(searchBar(page)).toContainText('Çankaya');

  await openSearch(page, 'Coord.');
  await modal.getByRole('button', { name: '39,9, 32,86 E' }).click();
  // The history keeps the text as it was typed, with comma and letter. The field can be read here
  // because choosing the entry does not start a search or close the modal.
  await expect(field(modal, 'Longitude')).toHaveValue('32,86 E');
});

test('a listing number opens its listing', async ({ app, page, device }) => {
  const [listing] = sampleListings(1, ({ isActive }) => isActive);
  await app.open({ as: sampleAccounts.owner });
  const modal = await openSearch(page, 'Listing No');
  await submit(modal.getByRole('searchbox'), String(listing?.id));

  // Other screens may have been recorded before, so the listing's screen only has to be among
  // them.
  await expect.poll(() => device.callsTo('analytics.logScreenView')).toContainEqual(['ComparableDetail']);
  await expect.poll(() => device.stored('investNoSearchLogs')).toContain(`"investno":"${listing?.id}"`);
});

test('the bar climbs a level, goes to the device, and explains a refused location', async ({ app, page, device }) => {
  await app.open({ device: { position: samplePoints.kadikoy } });
  const bar = searchBar(page);
  await bar.getByRole('button', { name: 'My location' }).click();
  await expectTab(page, 'Analysis');
  // The pattern asks for a part below the district, which gives the next step a level to climb.
  await expect(bar).toContainText(/Kadıköy, Caferağa, .+/);

  await bar.getByRole('button', { name: 'One level up' }).click();
  await expect(bar).toContainText('İstanbul, Kadıköy, Caferağa');

  // The permission is withdrawn while the app is running, after a first use that worked, so the
  // app cannot rely on the earlier grant.
  await device.write('permissions', { location: 'denied' });
  await bar.getByRole('button', { name: 'My location' }).click();
  await expect(page.getByText('Location Access', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'Not Now' }).click();
  // A refused location has to end the button's waiting state as well, or it could not be pressed
  // again.
  await expect(bar.getByRole('button', { name: 'My location' })).toBeEnabled();
});
