import { type Sandbox, startSandbox } from '@sandbox/index';
import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { buildSettings } from '@/platform/buildSettings';

/** With a cold cache these tests compile the whole app as they load it, which takes minutes on a busy machine. */
const PATIENCE_MS = 900_000;

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox();
  jest.spyOn(buildSettings, 'read').mockReturnValue(sandbox.settings);
});

afterAll(() => sandbox.close());

test(
  'the whole app starts on the phone files',
  async () => {
    // The app's modules read the settings as they load, so load them only after `beforeAll` has mocked the settings.
    const { App }: typeof import('./App') = require('./App');
    render(createElement(App));

    expect(
      await screen.findByTestId('app-ready', { includeHiddenElements: true }, { timeout: PATIENCE_MS / 3 }),
    ).toBeTruthy();
    expect(screen.getByRole('tab', { name: 'Home', includeHiddenElements: true })).toBeSelected();
    expect(sandbox.requestsTo('/Version/Mobile')).not.toHaveLength(0);
    screen.unmount();
    // This cancels the cache's delayed write, which would otherwise run after the test.
    const { removeAllCache }: typeof import('@/core/storage') = require('@/core/storage');
    await removeAllCache();
  },
  PATIENCE_MS,
);

test(
  'every route has a screen that loads on the phone files',
  () => {
    const { screenLoaders }: typeof import('./navigators/screenLoaders') = require('./navigators/screenLoaders');
    const missing = Object.entries(screenLoaders).filter(([, load]) => !load());

    expect(missing.map(([name]) => name)).toEqual([]);
  },
  PATIENCE_MS,
);
