/*
 * Checks the composer's dictation against simulated speech, permissions and dialogs. `create`
 * builds a composer with a mocked `submitMessage`, and `listen` also turns on the hands-free mode
 * and opens the microphone. Simulator settings have to be written before that, because opening is
 * what uses them. Fake timers then move through the speech, the automatic sending and the notices.
 */
import { files, Languages } from '@/locales';
import { permissions } from '@/platform/permissions';
import { simulator } from '@/platform/simulator';
import { createComposer } from './composer';

const t = files[Languages.En];
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
const onAndroid = () => simulator.write('device', { os: 'android' });

function create({ isAnswerDue = false } = {}) {
  const submitMessage = jest.fn();
  const composer = createComposer({
    surroundings: () => ({ t, theme: 'light', languageCode: 'es-ES' }),
    isAnswerDue: () => isAnswerDue,
    submitMessage,
  });
  return { ...composer, submitMessage };
}

async function listen(options?: Parameters<typeof create>[0]) {
  const composer = create(options);
  // Switched on so that a test can tell a closed microphone, which leaves this mode on, from a
  // failure, which ends it.
  composer.store.set({ liveChat: true });
  await composer.openMicrophone();
  return composer;
}

beforeEach(() => {
  simulator.reset();
  simulator.write('speechRecognition', { sentences: ['one two three'] });
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('dictation sends itself 2.5 s after its last word', async () => {
  const composer = await listen();
  // The last word arrives at 800 ms and restarts the 2500 ms timer, so the text is sent at 3300 ms
  // and not 1 ms earlier.
  await pass(800 + 2499);
  expect(composer.submitMessage).not.toHaveBeenCalled();
  await pass(1);
  expect(composer.submitMessage.mock.calls).toEqual([['one two three']]);
  // Sending closes the microphone but keeps the hands-free mode.
  expect(composer.store.get()).toMatchObject({ isRecording: false, liveChat: true });
});

test('it sends nothing while an answer is due, or once it is stopped', async () => {
  const blocked = await listen({ isAnswerDue: true });
  // Each opening takes the next sentence, so the count goes back to 0 for the second composer to
  // hear the same one.
  simulator.write('speechRecognition', { turn: 0 });
  const stopped = await listen();
  await pass(500);
  // Comes while the speech is still being heard. The 10 s below are far longer than the sending
  // delay, so a timer left running would show.
  stopped.reset();
  await pass(10_000);

  expect([blocked.submitMessage.mock.calls, stopped.submitMessage.mock.calls]).toEqual([[], []]);
  // What was heard can now be sent by hand.
  expect(blocked.store.get().isRecording).toBe(false);
  expect([blocked.store.get().inputText, stopped.store.get().inputText]).toEqual(['one two three', '']);
});

test('what is said follows what was typed, and a stop takes back only what was said', async () => {
  simulator.write('speechRecognition', { sentences: ['one', 'two', 'three'] });
  const composer = create();
  const values: string[] = [];
  for (const typed of ['', 'Is it', 'Is it\n']) {
    // Has to come before the opening, which remembers this text as the part to restore.
    composer.setInputText(typed);
    await composer.openMicrophone();
    await pass(500);
    values.push(composer.store.get().inputText);
    composer.reset();
    expect(composer.store.get().inputText).toBe(typed);
  }
  // A space is added only after a character that is not blank: "Is it" gets one, while the empty
  // text and the one ending in a new line do not.
  expect(values).toEqual(['one', 'Is it two', 'Is it\nthree']);
});

test('silence shows a notice for a moment, and no alert', async () => {
  simulator.write('speechRecognition', { sentences: [] });
  const { store } = await listen();
  // By now the silence has been reported, and its notice, which lasts 1500 ms, is still up.
  await pass(2000);
  expect(store.get()).toMatchObject({ voiceNotice: t.locale.not_speaking, isRecording: false });
  await pass(1500);
  expect([store.get().voiceNotice, simulator.topDialog()]).toEqual([null, undefined]);
});

test('only the prompt, which hides the app on Android, lets the microphone outlast a change to the background', async () => {
  onAndroid();
  // Each mocked call puts its own resolver here, so `gate.open()` answers whichever permission
  // call is pending, with "denied".
  const gate = { open() {} };
  const wait = () =>
    new Promise<'granted' | 'denied'>((resolve) => {
      gate.open = () => resolve('denied');
    });
  jest.spyOn(permissions, 'check').mockImplementationOnce(wait);
  jest.spyOn(permissions, 'request').mockImplementationOnce(wait);
  const composer = create();

  const opening = composer.openMicrophone();
  // The silent check is still pending, and no prompt is involved yet.
  expect(composer.isAskingPermission()).toBe(false);
  gate.open();
  // Lets the denied check lead on to the request, which then waits at the gate.
  await pass(0);
  expect(composer.isAskingPermission()).toBe(true);
  gate.open();
  await opening;
  expect(composer.isAskingPermission()).toBe(false);
});

const refuse = () => simulator.write('permissionAnswers', { microphone: 'denied' });
/**
 * Without this step a refusal on Android counts as final, and the alert that leads to the settings
 * appears instead of a notice.
 */
const askAgain = () => jest.spyOn(permissions, 'canAskAgain').mockResolvedValue(true);
const breakPrompt = () => simulator.fail('permissions.request');
const removeEngine = () => simulator.write('speechRecognition', { isAvailable: false });

// The last two columns are the title of the alert, with `undefined` for none, and the notice. In
// these cases the user gets one or the other, never both.
test.each([
  ['refused on iOS', [refuse], t.locale.microphone_permission, null],
  ['refused for good on Android', [onAndroid, refuse], t.locale.microphone_permission, null],
  ['refused once on Android', [onAndroid, refuse, askAgain], undefined, t.locale.microphone_permission_denied],
  ['behind a broken prompt', [onAndroid, breakPrompt], undefined, t.locale.microphone_permission_error],
  ['without a recogniser', [removeEngine], t.locale.no_voice_engine, null],
])('a microphone %s is explained, and ends the hands-free mode', async (_, steps, alert, voiceNotice) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The device and its answers must be in place before the microphone is opened.
  for (const step of steps) step();
  const { store } = await listen();

  expect(simulator.topDialog()?.title).toBe(alert);
  expect(store.get()).toMatchObject({ voiceNotice, isRecording: false, isPreparing: false, liveChat: false });
});
