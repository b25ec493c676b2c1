import { type Sandbox, startSandbox } from '@sandbox/index';
import { render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { buildSettings } from '@/platform/buildSettings';

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startSandbox();
  jest.spyOn(buildSettings, 'read').mockReturnValue(sandbox.settings);
});

afterAll(() => sandbox.close());

test('the whole app starts on the phone files', async () => {
  // The settings are read when the app's modules load.
  const { App }: typeof import('./App') = require('./App');
  render(createElement(App));

  expect(await screen.findByTestId('app-ready', { includeHiddenElements: true }, { timeout: 20_000 })).toBeTruthy();
  expect(sandbox.requests).not.toHaveLength(0);
  screen.unmount();
}, 120_000);
