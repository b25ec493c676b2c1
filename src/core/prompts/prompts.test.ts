import '@testing/sandboxAddresses';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { languageList } from '../options';
import { checkAndShowReview, showUserSurvey } from '.';

const t = files[Languages.En];
const START = Date.UTC(2025, 0, 1);

beforeEach(() => {
  simulator.reset();
  jest.useFakeTimers();
});

async function checkOnDay(day: number, force = false) {
  await jest.advanceTimersByTimeAsync(0);
  jest.setSystemTime(START + day * 86_400_000);
  await checkAndShowReview(t, 'light', { force });
  return simulator.topDialog() !== undefined;
}

test('the alert comes within a day of the first week, a week after "Not Now", and never after an answer', async () => {
  simulator.write('storeReview', { isAvailable: false });
  expect([await checkOnDay(0), await checkOnDay(6), await checkOnDay(6.1)]).toEqual([false, false, true]);
  simulator.answerDialog(t.locale.later);
  expect([await checkOnDay(12), await checkOnDay(13)]).toEqual([false, true]);
  simulator.answerDialog(t.locale.yes);
  expect([await checkOnDay(99), await checkOnDay(99, true)]).toEqual([false, true]);
  expect(simulator.callsTo('inAppBrowser.open').map(([url]) => url)).toEqual([
    expect.stringMatching(/id1000000000\?action=write-review$/),
  ]);
});

test("the store's own dialog is tried until it succeeds, and the alert stands in when it fails", async () => {
  simulator.write('storeReview', { answer: false });
  await checkOnDay(0);
  expect(await checkOnDay(7)).toBe(false);
  simulator.write('storeReview', { answer: true });
  await checkOnDay(8);
  await checkOnDay(9);
  expect(simulator.callsTo('storeReview.request')).toHaveLength(2);

  simulator.fail('storeReview.request');
  expect(await checkOnDay(9, true)).toBe(true);
});

test('the survey is told who the user is, if anyone', async () => {
  const profile = { name: 'Ada', surName: 'Kaya', registrationDate: '2025-01-01T00:00:00.123' };
  await showUserSurvey(languageList[0], { information: { id: { value: 'u1' }, email: 'a@b.co', role: 10, profile } });
  await showUserSurvey(languageList[0]);
  expect(simulator.callsTo('survey.show').flat()).toEqual([
    expect.objectContaining({
      user: {
        id: 'u1',
        email: 'a@b.co',
        phoneNumber: '',
        createdAt: START / 1000,
        properties: { name: 'Ada Kaya', office: '', language: 'en' },
      },
    }),
    { language: 'en', productName: 'Tavorin' },
  ]);
});
