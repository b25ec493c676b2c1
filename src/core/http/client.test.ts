import { sampleAccounts } from '@sandbox/index';
import { isValidCaptcha } from '@sandbox/server/captcha';
import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { updateUser } from '../account';
import { endpoints } from '../endpoints';
import { isServiceAddress } from '../environment';
import { flashMessages } from '../messages';
import { confirmWrite, UnconfirmedWriteError } from '../requests';
import { settings } from '../settings';
import { removeAllCache, removeStorageItem, setStorageItem } from '../storage';
import { del, get, getCaptcha, getHeaders, getList, getStoredTokens, getSuccess, onRefreshRefused, post, put } from '.';

const { me } = endpoints.users;
const version = endpoints.version.serverVersion;
const EXPIRED = -60_000;

let shown: (string | undefined)[];
beforeEach(() => {
  shown = [];
  jest.spyOn(console, 'warn').mockImplementation();
});
flashMessages.subscribe(() => shown.push(flashMessages.getCurrent()?.message));

async function signIn(lifetimes?: { access?: number; refresh?: number }) {
  const tokens = sandbox().signIn(sampleAccounts.owner, lifetimes);
  await setStorageItem('token', JSON.stringify(tokens));
  return tokens;
}

const bearers = (url: string) =>
  sandbox()
    .requestsTo(url)
    .map(({ headers }) => headers.authorization);
const arrived = (url: string) => waitFor(() => expect(sandbox().requestsTo(url)).toHaveLength(1));

describe('tokens', () => {
  test('requests that find the access token expired share one refresh, and send and store its pair', async () => {
    const old = await signIn({ access: EXPIRED });
    await Promise.all([get(me), get(me), get(me)]);

    const renewed = await getStoredTokens();
    expect(
      sandbox()
        .requestsTo(endpoints.auth.refreshToken)
        .map(({ body }) => body),
    ).toEqual([old]);
    expect(renewed?.accessToken).not.toBe(old.accessToken);
    expect(bearers(me)).toEqual(Array(3).fill(`Bearer ${renewed?.accessToken}`));
  });

  test('a refused refresh is announced, and the request goes out with the old pair', async () => {
    const old = await signIn({ access: EXPIRED });
    const refused = jest.fn();
    const stop = onRefreshRefused(refused);
    sandbox().fail(endpoints.auth.refreshToken, 401);

    await expect(get(me)).rejects.toMatchObject({ status: 401 });
    stop();
    expect(refused).toHaveBeenCalledTimes(1);
    expect(bearers(me)).toEqual([`Bearer ${old.accessToken}`]);
    expect(await getStoredTokens()).toEqual(old);
  });

  test('a pair that has wholly expired is dropped', async () => {
    await signIn({ access: EXPIRED, refresh: EXPIRED });
    await get(version);
    expect(bearers(version)).toEqual([undefined]);
    expect(await getStoredTokens()).toBeNull();
  });

  test.each([
    ['a refresh', endpoints.auth.refreshToken, EXPIRED],
    ['a reload of the user', me, 60_000],
  ])('%s that ends after a sign-out brings nobody back', async (_, stalled, access) => {
    await signIn({ access });
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    const release = sandbox().fail(stalled, 'stall');
    const setUser = jest.fn();
    const update = updateUser(setUser);
    await arrived(stalled);

    await removeStorageItem('token');
    release();
    await update;
    expect(await getStoredTokens()).toBeNull();
    expect(setUser).not.toHaveBeenCalled();
  });

  test('an outside service gets no token, and its key stays out of the error', async () => {
    await signIn();
    const geocoder = endpoints.geoCode.yandexGeocode;
    sandbox().fail(geocoder, 403);
    await expect(get(`${geocoder}?apikey=secret`)).rejects.toMatchObject({ url: geocoder });
    expect(bearers(geocoder)).toEqual([undefined]);
  });

  test.each([
    ['', true],
    ['/en', true],
    ['?a=1', true],
    ['.evil.example/', false],
    ['@evil.example/', false],
    [':8080/', false],
  ])("the site's address followed by %j is the service's: %s", (rest, isOurs) => {
    expect(isServiceAddress(settings.websiteUrl + rest)).toBe(isOurs);
  });
});

describe('failures', () => {
  test.each([
    [{ detail: 'x', Message: 'y' }, 'x'],
    [{ Message: 'y', title: 'z' }, 'y'],
    [{ title: 'z' }, 'z'],
    [undefined, 'Request failed with status 500'],
  ])('a 500 with %j throws %j', async (body, message) => {
    sandbox().fail(version, { status: 500, body });
    await expect(get(version)).rejects.toMatchObject({ name: 'HttpError', status: 500, message, body: body ?? null });
    expect(shown).toEqual([]);
  });

  test.each([
    [502, false],
    [504, false],
    ['garbage', false],
    [500, true],
    ['drop', true],
  ] as const)('%s gives the empty answer quietly (silent: %s)', async (fault, silent) => {
    sandbox().fail(version, fault);
    expect(await get(version, { silent })).toBeNull();
    expect(shown).toEqual([]);
  });

  test('so do a time-out and a cancellation', async () => {
    sandbox().fail(version, 'stall');
    const controller = new AbortController();
    const cancelled = get(version, { signal: controller.signal });
    await arrived(version);
    controller.abort();
    expect(await cancelled).toBeNull();

    simulator.fail('transport.send', 'The request timed out.');
    expect(await get(version)).toBeNull();
    expect(shown).toEqual([]);
  });

  test('an unreachable server shows one message and throws', async () => {
    await sandbox().close();
    await expect(get(version)).rejects.toMatchObject({ name: 'NetworkError', isHttpError: false });
    expect(shown).toEqual(['Network request failed']);
  });

  test('a write counts only when the server has answered it', async () => {
    sandbox().fail(version, 504, { times: 1 });
    await expect(confirmWrite(put(version), 'Not saved')).rejects.toBeInstanceOf(UnconfirmedWriteError);
    expect(shown).toEqual(['Not saved']);

    sandbox().fail(version, { status: 200 }, { times: 1 });
    expect(await confirmWrite(put(version))).toEqual({ success: true, status: 200 });
    sandbox().fail(version, 'garbage');
    expect(await confirmWrite(del(version))).toMatchObject({ success: true, message: expect.any(String) });
  });
});

test.each([{ status: 204 }, { status: 200 }])(
  'a success without JSON, %j, is an empty list but no record',
  async (fault) => {
    sandbox().fail(version, fault);
    expect(await getList(version)).toEqual([]);
    expect(await get(version, { whenEmpty: { Results: [] } })).toEqual({ Results: [] });
    expect(await get(version)).toBeNull();
    expect(await getSuccess(version)).toEqual({ success: true, status: fault.status });
  },
);

test("one request's extra headers reach no other", async () => {
  sandbox().answer(version, {});
  await getHeaders({ 'Captcha-Token': 'earlier' });
  await post(version, { a: 1 }, { language: { code: 'tr' }, captchaToken: '123' });
  await del(version);

  const [first, second] = sandbox().requests;
  expect(first).toMatchObject({ body: { a: 1 }, headers: { 'content-language': 'tr', 'captcha-token': '123' } });
  expect(second).toMatchObject({
    body: undefined,
    headers: { 'user-agent': expect.stringMatching(/^tavorin-mobile\/ios\//) },
  });
  expect(second?.headers).not.toHaveProperty('captcha-token');
});

test("the captcha follows the service's clock, however wrong the phone's is", async () => {
  const serviceNow = Date.now() - 3_600_000;
  expect(isValidCaptcha(await getCaptcha(), serviceNow)).toBe(false);
  await setStorageItem('time_diff', '3600');
  expect(isValidCaptcha(await getCaptcha(), serviceNow)).toBe(true);
});

describe('the response cache', () => {
  test('serves an address until it is told to forget it', async () => {
    const first = await get(version, { useCache: true });
    expect(await get(version, { useCache: true })).toEqual(first);
    expect(sandbox().requests).toHaveLength(1);
    await get(version, { useCache: true, clearCache: true });
    expect(sandbox().requests).toHaveLength(2);
  });

  test('keeps no answer that was asked for before it was cleared', async () => {
    const release = sandbox().fail(version, 'stall');
    const late = get(version, { useCache: true });
    await removeAllCache();
    release();
    await late;
    await get(version, { useCache: true });
    expect(sandbox().requests).toHaveLength(2);
  });
});
