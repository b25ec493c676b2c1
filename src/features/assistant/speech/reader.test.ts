import { sandbox } from '@testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import { settings } from '@/core/settings';
import { removeAllSoundCache } from '@/core/storage';
import { simulator } from '@/platform/simulator';
import { createReader } from './reader';

const answer = { isUser: false, value: '**Prices** _rose_' };
const requests = () => sandbox().requestsTo('/audio/speech');

function start(speech = { voice: 'nova', languageCode: 'tr-TR' }) {
  const onDone = jest.fn();
  const reader = createReader({ speechSettings: () => speech, onDone });
  const reaches = (phase: string) => waitFor(() => expect(reader.store.get().phase).toBe(phase));

  async function readThrough() {
    reader.speakMessage(answer);
    await reaches('idle');
  }

  return { ...reader, onDone, reaches, readThrough };
}

beforeEach(() => simulator.write('speechOutput', { speakingMs: 10 }));
afterEach(async () => {
  jest.restoreAllMocks();
  await removeAllSoundCache();
});

test('the service is asked once for each text and voice, without the markdown', async () => {
  const speech = { voice: 'nova', languageCode: 'tr-TR' };
  const reader = start(speech);
  for (const voice of ['nova', 'nova', 'ash']) {
    speech.voice = voice;
    await reader.readThrough();
  }

  expect(requests().map(({ body }) => body)).toMatchObject([{ voice: 'nova', input: 'Prices rose' }, { voice: 'ash' }]);
  expect(simulator.callsTo('audio.play')).toHaveLength(3);
  expect(reader.onDone).toHaveBeenCalledTimes(3);
});

test.each<[string, () => unknown, number]>([
  ['the service fails', () => sandbox().fail('/audio/speech', 500), 2],
  ['its audio cannot be played', () => simulator.fail('audio.play'), 2],
  ['the disk is full', () => simulator.write('disk', { freeSpace: 1 }), 2],
  ['the build has no key', () => jest.replaceProperty(settings, 'pInterface', ''), 0],
])('when %s, the device speaks and nothing is cached', async (_, arrange, requestCount) => {
  arrange();
  const reader = start();
  await reader.readThrough();
  await reader.readThrough();

  expect(simulator.callsTo('speechOutput.speak')).toEqual(Array(2).fill([answer.value, 'tr-TR']));
  expect(requests()).toHaveLength(requestCount);
  expect(reader.onDone).toHaveBeenCalledTimes(2);
});

test('without an offline voice of the language the first speaks; without an engine one is offered', async () => {
  sandbox().fail('/audio/speech', 500);
  const reader = start();
  const voices = [
    { id: 'english', language: 'en-US', needsNetwork: false },
    { id: 'turkish', language: 'tr-TR', needsNetwork: true },
  ];
  for (const installed of [voices, null]) {
    simulator.write('speechOutput', { voices: installed });
    await reader.readThrough();
  }

  expect(simulator.callsTo('speechOutput.speak')).toEqual([[answer.value, 'english']]);
  expect(simulator.callsTo('speechOutput.requestInstallEngine')).toHaveLength(1);
});

test('a stop while the audio is fetched plays nothing, and only a stop while it plays counts as done', async () => {
  simulator.write('speechOutput', { speakingMs: 60_000 });
  sandbox().fail('/audio/speech', 'stall', { times: 1 });
  const reader = start();
  reader.speakMessage({ isUser: false, value: 'Never heard' });
  await waitFor(() => expect(requests()).toHaveLength(1));
  reader.muteMessage();
  expect(reader.onDone).not.toHaveBeenCalled();

  reader.speakMessage(answer);
  await reader.reaches('playingAudio');
  reader.muteMessage();
  expect([simulator.callsTo('audio.play').length, simulator.callsTo('speechOutput.speak').length]).toEqual([1, 0]);
  expect(reader.onDone).toHaveBeenCalledTimes(1);
});
