import { AccessibilityInfo } from 'react-native';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { streamAnswer } from './api';
import { createChat } from './chat';

jest.mock('./api');
jest.mock('@/core/domain/account', () => ({ getHistory: jest.fn() }));

const user = { information: { id: { value: 'u1' }, profile: {} } };

beforeEach(simulator.reset);

test.each([
  ['a screen reader is told of the answer', false, [['Prices rose']]],
  ['an answer that is read aloud is not announced too', true, []],
])('%s', async (_, liveChat, announced) => {
  jest.mocked(streamAnswer).mockImplementation(async (_request, _signal, onEvent) => {
    for (const assistant of ['**Prices** rose', '[conversation-over]'])
      onEvent({ type: 'message', data: JSON.stringify([{ assistant }]) });
  });
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const chat = createChat(() => ({
    ...{ t: files[Languages.En], theme: 'light', language: Languages.En, languageCode: 'en-US', voice: 'nova' },
    ...{ user, location: null, userAddress: null, place: { activeLevel: Levels.World }, splitMap: null },
    setHistory() {},
  }));
  chat.composer.store.set({ liveChat });
  chat.submitMessage('Q');

  expect(chat.conversation.store.get().messages).toHaveLength(2);
  expect(announce.mock.calls).toEqual(announced);
  chat.forget();
});
