import { samplePoints } from '@sandbox/index';
import { sandbox } from '@testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import type { Coordinate } from '@/core/geometry';
import { findLanguage, languageList } from '@/core/options';
import type { UserInformation } from '@/core/records/user';
import { Countries, Currencies } from '@/core/reference';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { signOut } from '@/services/signOut';
import { DataProvider, useDataContext } from '../DataContext';
import { LanguageProvider, useLanguageContext } from '../LanguageContext';
import { UserProvider, useUserContext } from './UserContext';

const wrapper = ({ children }: PropsWithChildren) =>
  createElement(LanguageProvider, {}, createElement(DataProvider, {}, createElement(UserProvider, {}, children)));

async function mount() {
  const { result } = renderHook(() => ({ user: useUserContext(), data: useDataContext(), ...useLanguageContext() }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.data.currencyData.now).not.toBeNull(), { timeout: 5000 });
  return result.current;
}

const profile = { name: 'Deniz', surName: 'Aydın' };
const listed = { ...profile, shareProfile: true };
const record = (fields: Partial<UserInformation>) => ({
  information: { id: { value: 'u1' }, email: '', role: 10, profile, ...fields },
});

test.each([
  [{ role: 40 }, { isAdmin: false }],
  [{ role: 25 }, { isAdmin: true }],
  [{ notAvailableDate: null }, { userIsAvailable: false }],
  [{ profile: listed }, { isAgentProfileListed: true, userIsAvailable: false }],
  [{ profile: listed, notAvailableDate: null }, { userIsAvailable: true }],
  // Pounds cannot be shown.
  [{ currency: 4 }, { currency: languageList[0].currency }],
])('a user with %j gives %j', async (fields, derived) => {
  const { user } = await mount();
  await act(async () => user.setUser(record(fields)));
  expect(user).toMatchObject(derived);
});

test("the account's currency applies at sign-in, and not again when the record is reloaded", async () => {
  const { user, language } = await mount();
  await act(async () => user.setUser(record({ currency: Currencies.Usd })));
  expect([user.currency?.value, await getStorageItem('currency')]).toEqual([Currencies.Usd, '2']);

  await act(async () => void (await user.chooseCurrency(language.currency, async () => true)));
  await act(async () => user.setUser(record({ currency: Currencies.Usd })));
  expect(user.currency?.value).toBe(Currencies.Eur);
});

test('a choice that is made while the record is late is made on the record, and outlasts its arrival', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const { user, language } = await mount();
  const send = jest.fn().mockResolvedValue({ currency: language.currency.value });
  act(() => user.setRetryUser(async () => user.setUser(record({ currency: Currencies.Usd }))));
  await act(() => user.chooseCurrency(language.currency, () => user.changeUser(send).then(() => true)));

  expect(send).toHaveBeenCalledWith(expect.objectContaining({ currency: Currencies.Usd }));
  expect([user.currency?.value, user.user?.information.currency]).toEqual([Currencies.Eur, Currencies.Eur]);
  // After the change, the record is read again. That fails, because nobody is signed in to the sandbox.
  await waitFor(() => expect(logged).toHaveBeenCalled());
  logged.mockRestore();
});

test('a release leaves the push SDK without its log', async () => {
  const { user } = await mount();
  Object.assign(globalThis, { __DEV__: false });
  await act(async () => user.setUser(record({})));
  Object.assign(globalThis, { __DEV__: true });
  expect(simulator.callsTo('pushPlatform.setLogStatus').at(-1)).toEqual([false]);
});

test('sign-out leaves nothing of the user, even when one of its steps fails', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const { user, data } = await mount();
  await setStorageItem('token', '{}');
  await act(async () => {
    user.setUser(record({}));
    user.setHistory({ threads: [] });
    data.setValuationData({ ContactId: 5 });
  });

  simulator.fail('googleSignIn');
  await act(signOut);
  expect(user).toMatchObject({ user: null, isLogin: false, history: null });
  expect([data.valuationData, await getStorageItem('token'), simulator.read('push').contactKey]).toEqual([
    null,
    null,
    '',
  ]);
  logged.mockRestore();
});

test('a position gets its country and address, which a failed look-up of the next one leaves', async () => {
  const { user } = await mount();
  act(() => user.setLocation(samplePoints.kadikoy));
  expect(user.geoMapDecided).toBe(false);

  const known = { countryId: Countries.Turkey, userAddress: expect.stringContaining('Kadıköy') };
  await waitFor(() => expect(user).toMatchObject({ geoMapDecided: true, ...known }), { timeout: 10_000 });

  sandbox().fail(/geo\/map/i, 502);
  act(() => user.setLocation(samplePoints.madrid));
  await waitFor(() => expect(user.geoMapDecided).toBe(true), { timeout: 10_000 });
  expect(user).toMatchObject({ countryId: Countries.Turkey, geoMapPosition: samplePoints.kadikoy });
});

test('the device is being located until the last of several look-ups has ended', async () => {
  const { user } = await mount();
  let giveUp = () => {};
  const later = new Promise<Coordinate>((_, reject) => {
    giveUp = () => reject(new Error('TIMEOUT'));
  });
  await act(async () => {
    const waits = [user.awaitPosition(later), user.awaitPosition(Promise.reject(new Error('UNAUTHORIZED')))];
    await expect(waits[1]).rejects.toThrow('UNAUTHORIZED');
    expect(user.isLocating).toBe(true);

    giveUp();
    await expect(waits[0]).rejects.toThrow('TIMEOUT');
    expect(user.isLocating).toBe(false);
  });
});

test.each([
  ['that the service does not know is not looked up again', 200, false],
  ['whose look-up has failed is looked up again', 502, true],
])('on a return to the app, a position %s', async (_, status, isRepeated) => {
  const { user } = await mount();
  const lookUps = () => sandbox().requestsTo(/geo\/map/i).length;
  if (status !== 200) sandbox().fail(/geo\/map/i, status, { times: 1 });
  act(() => user.setLocation({ latitude: 52.52, longitude: 13.4 }));
  await waitFor(() => expect(user.geoMapDecided).toBe(true), { timeout: 10_000 });

  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  act(() => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
    jest.advanceTimersByTime(1000);
  });
  jest.useRealTimers();
  expect(user.geoMapDecided).toBe(!isRepeated);
  await waitFor(() => expect(user.geoMapDecided).toBe(true), { timeout: 10_000 });
  expect(lookUps()).toBe(isRepeated ? 2 : 1);
});

test("the assistant's settings are restored where valid, and dictation follows the app's language", async () => {
  await setStorageItem('ilvarVoice', 'onyx');
  await setStorageItem('ilvarEnterKeyBehavior', 'explode');
  const { user, setLanguage } = await mount();
  expect(user).toMatchObject({ ilvarVoice: 'onyx', ilvarEnterKeyBehavior: 'lineBreak', ilvarLangCode: 'en-US' });

  await act(async () => setLanguage(findLanguage(Languages.Tr) ?? languageList[0]));
  expect([user.ilvarLangCode, await getStorageItem('ilvarDictation')]).toEqual(['tr-TR', 'tr-TR']);
});
