/*
 * Builds one complete release configuration from `.env.example`, then changes single settings in
 * it to see which faults are reported, and checks that a development build is judged more
 * leniently.
 */
import { readFileSync } from 'node:fs';
import { completeSettings, findSettingFaults, settingDefinitions, settingsFromVariables } from './schema';

const example = readFileSync('.env.example', 'utf8');
const variables = Object.fromEntries([...example.matchAll(/^(\w+)=(.*)$/gm)].map(([, name, value]) => [name, value]));
/**
 * The key is spread last, so it replaces whatever the example file holds. Its 16 printable
 * characters fit the required form.
 */
const release = settingsFromVariables({ ...variables, TAVORIN_ANSWER_KEY: '0123456789ABCDEF' });

test('.env.example lists every setting', () => {
  expect(Object.keys(variables)).toEqual(
    expect.arrayContaining(Object.values(settingDefinitions).map((s) => s.variable)),
  );
});

test.each([
  [{}, []],
  [{ apiUrl: '' }, ['TAVORIN_API_URL is not set']],
  [{ appUrl: 'http://app.example.com' }, ['TAVORIN_APP_URL must be an HTTPS address']],
  [{ pInterfaceH: 'short' }, [expect.stringMatching(/^TAVORIN_ANSWER_KEY does not have the form/)]],
  [{ environment: 'staging' }, [expect.stringMatching(/^TAVORIN_ENVIRONMENT/)]],
])('a release with %j has the faults %j', (change, faults) => {
  // The change is laid over finished settings, so an empty text stays empty and no standard fills
  // it in.
  expect(findSettingFaults({ ...release, ...change }, { isRelease: true })).toEqual(faults);
});

test('a development build may lack settings and use plain HTTP', () => {
  // Only one setting is supplied. The others get their standard or an empty text, which is a fault
  // only in a release.
  const settings = completeSettings({ apiUrl: 'http://localhost:4000/api/' });
  expect(settings.apiUrl).toBe('http://localhost:4000/api');
  expect(findSettingFaults(settings, { isRelease: false })).toEqual([]);
});
