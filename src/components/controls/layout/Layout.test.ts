import { render, screen, waitFor } from '@testing-library/react-native';
import { createElement, Fragment } from 'react';
import { Text } from 'react-native';
import { createStore } from '@/contexts/createStore';
import { useStore } from '@/contexts/createStoreContext';
import { Layout } from './Layout';

jest.mock('@/contexts', () => ({ useThemeContext: () => ({ colors: {} }) }));
jest.mock('./ScreenHeader', () => ({ ScreenHeader: () => null }));

function SlowRow() {
  for (const start = performance.now(); performance.now() - start < 2; );
  return createElement(Text, null, 'Row');
}

test('a screen that is opened while an answer streams beneath it is filled soon', async () => {
  const answer = createStore(() => ({ length: 0 }));
  const rows = Array.from({ length: 50 }, (_, key) => createElement(SlowRow, { key }));
  const App = () => useStore(answer).length > 0 && createElement(Layout, null, rows);
  const Answer = () => createElement(Text, null, useStore(answer).length);
  render(createElement(Fragment, null, createElement(App), createElement(Answer)));

  const stream = setInterval(() => answer.set({ length: answer.get().length + 1 }), 20);
  const filled = waitFor(() => expect(screen.getAllByText('Row')).toHaveLength(50), { timeout: 3000 });
  await filled.finally(() => clearInterval(stream));
});
