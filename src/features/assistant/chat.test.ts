import { act, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { simulator } from '@/platform/simulator';
import { streamAnswer } from './api';
import { createChat } from './chat';
import { useDisplayOn } from './screen/useDisplayOn';

jest.mock('./api');
jest.mock('@/core/domain/account', () => ({ getHistory: jest.fn() }));

const user = { information: { id: { value: 'u1' }, profile: {} } };

const openChat = () =>
  createChat(() => ({
    ...{ t: files[Languages.En], theme: 'light', language: Languages.En, languageCode: 'en-US', voice: 'nova' },
    ...{ user, location: null, userAddress: null, place: { activeLevel: Levels.World }, splitMap: null },
    setHistory() {},
  }));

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
  const chat = openChat();
  chat.composer.store.set({ liveChat });
  chat.submitMessage('Q');

  expect(chat.conversation.store.get().messages).toHaveLength(2);
  expect(announce.mock.calls).toEqual(announced);
  chat.forget();
});

test('a ready reply leaves a half-typed question in the input, and sending that empties it', () => {
  jest.mocked(streamAnswer).mockResolvedValue();
  const chat = openChat();
  chat.composer.setInputText('And what would');
  chat.submitMessage('Location and address is correct');
  expect(chat.composer.store.get().inputText).toBe('And what would');

  chat.submitMessage('And what would');
  expect(chat.composer.store.get().inputText).toBe('');
  chat.forget();
});

test('the phone stays unlocked while an answer is read aloud or awaited hands-free, but not while a sound hangs', () => {
  jest.useFakeTimers();
  jest.mocked(streamAnswer).mockReturnValue(new Promise(() => {}));
  const chat = openChat();
  renderHook(() => useDisplayOn(chat));
  const isHeldAfter = (step: () => void) => {
    act(step);
    return simulator.callsTo('display.stayOn').at(-1)?.[0] ?? false;
  };

  expect([
    isHeldAfter(() => chat.submitMessage('Q')),
    isHeldAfter(() => chat.composer.store.set({ liveChat: true })),
    isHeldAfter(chat.forget),
    isHeldAfter(() => chat.reader.speakMessage({ isUser: false, value: 'Prices rose' })),
    isHeldAfter(() => jest.advanceTimersByTime(5 * 60_000)),
  ]).toEqual([false, true, false, true, false]);
  act(chat.forget);
  jest.useRealTimers();
});
