import { ringingAlertOf } from '@sandbox/data/alerts';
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

test('a pressed push opens what it is about, each time, and its link only once', async ({ open, os, sandbox }) => {
  const { owner } = sampleAccounts;
  const app = await open({ as: owner, keys: 'all' });
  await app.reach('Home');
  const about = (fields: object) => Object.entries({ Id: '1', ...fields }).map(([key, value]) => ({ key, value }));

  for (const presses of [1, 2]) {
    app.pressPush({ customParams: about({ Key: '20', Value: String(ringingAlertOf(owner.id).Id) }) });
    await app.reach('AlertDetail');
    expect(sandbox.requestsTo('/usernotification/notificationreadstatus')).toHaveLength(presses);
    await app.show({ screen: 'Settings' });
  }

  app.pressPush({ targetUrl: 'tavorin://en/blog' });
  await app.reach('Blog');
  app.pressPush({ customParams: about({ Key: '200' }), targetUrl: 'tavorin://en/blog' });
  await app.rest();
  // On Android the SDK has opened both links.
  const openers = ['IntentAndroid.openURL', 'LinkingManager.openURL'];
  expect(openers.some(app.hasUsed)).toBe(os === 'ios');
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
