import { createAudioPlayer } from 'expo-audio';
import { getAvailableVoicesAsync, speak } from 'expo-speech';
import { ExpoSpeechRecognitionModule as recognizer } from 'expo-speech-recognition';
import { audio } from '../audio';
import { speechOutput } from '../speechOutput';
import { speechRecognition } from '.';

const control = () => ({ signal: new AbortController().signal, onStart: jest.fn() });

afterEach(() => void jest.useRealTimers());

test.each([
  ['plays to its end', [{ isLoaded: true }, { isLoaded: true, didJustFinish: true }], 'finished', 1],
  ['breaks off', [{ isLoaded: true }, { error: 'decoder' }], 'failed', 1],
  ['cannot be loaded', [{ isLoaded: false }, { error: 'unreadable' }], new Error('unreadable'), 0],
])('a sound that %s is released once', async (_, statuses, outcome, starts) => {
  const player = { addListener: jest.fn(), play: jest.fn(), pause: jest.fn(), remove: jest.fn(), release: jest.fn() };
  player.addListener.mockImplementation((_event, report) => {
    for (const status of statuses) setTimeout(() => report(status));
    return { remove() {} };
  });
  jest.mocked<() => object>(createAudioPlayer).mockReturnValue(player);
  const listener = control();

  expect(await audio.play('file:///voice.mp3', listener).catch((error) => error)).toEqual(outcome);
  expect(listener.onStart).toHaveBeenCalledTimes(starts);
  expect(player.release).toHaveBeenCalledTimes(1);
});

test('a text too long for the engine is spoken whole, and ends with its last piece', async () => {
  const text = 'Kadıköy '.repeat(1200);
  const spoken: string[] = [];
  jest.mocked(speak).mockImplementation((piece, options) => {
    setTimeout(() => spoken.push(piece) && options?.onDone?.());
  });

  await speechOutput.speak(text, { id: 'tr', language: 'tr-TR', needsNetwork: false }, control());
  expect(spoken.map((piece) => piece.length)).toEqual([4000, 4000, 1600]);
});

test('an engine that never answers counts as none', async () => {
  jest.useFakeTimers();
  jest.mocked(getAvailableVoicesAsync).mockReturnValueOnce(new Promise(() => {}));
  const voices = speechOutput.getVoices();
  jest.runAllTimers();
  expect(await voices).toBeNull();
});

test("the recogniser's errors are translated, and the echo of an earlier stop is dropped", async () => {
  const closer = new AbortController();
  const onError = jest.fn();
  await speechRecognition.start('tr-TR', { signal: closer.signal, onStart() {}, onResults() {}, onError });

  const { calls } = jest.mocked(recognizer.addListener<'error'>).mock;
  const report = calls.find(([event]) => event === 'error')?.[1];
  for (const error of ['aborted', 'no-speech', 'not-allowed', 'network'] as const) report?.({ error, message: '' });
  closer.abort();

  expect(onError.mock.calls.map(([{ code }]) => code)).toEqual(['noMatch', 'denied', 'other']);
  expect(recognizer.abort).toHaveBeenCalledTimes(1);
});
