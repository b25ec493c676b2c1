import { expect, inspect, sampleAccounts, test } from './fixtures';

test('a fresh install goes through the intro and the tour to a first change of screen', async ({ open }) => {
  const app = await open({ isFirstRun: true });
  for (let slide = 1; slide < 5; slide++) {
    await app.tap('Next');
    await inspect(app, `slide ${slide + 1}`);
  }
  await app.tap('Ok');
  await app.see('Skip');
  await inspect(app, 'the tour');
  // A screen reader gets no further than the eye.
  expect(app.labels()).not.toContain('Menu');
  await app.tap('Skip');
  await app.tap(/Agents/, 'tab');
  await app.reach('Agents');
});

test('a link launches the app, and another reaches it while it runs', async ({ open }) => {
  const app = await open({ as: sampleAccounts.owner, link: 'tavorin://en/blog' });
  await app.reach('Blog');

  app.openLink('tavorin://en/analysis/turkey/ankara/agents');
  await app.see(/Ankara/);
  await inspect(app);
});

test('with every key set, each SDK is linked and started', async ({ open }) => {
  const app = await open({ as: sampleAccounts.owner, keys: 'all' });
  await app.reach('Home');
  await app.show({ screen: 'NotificationList', params: {} });

  const started = [
    'Adjust.initSdk',
    'BugsnagReactNative.configure',
    'DengageRN.setContactKey',
    'FBSettings.initializeSDK',
    'NativeRNFBTurboAnalytics.logEvent',
    'RNFingerprintjsPro.getVisitorId',
    'RNGoogleSignin.configure',
  ];
  for (const member of started) await app.until(member, () => app.hasUsed(member));
});
