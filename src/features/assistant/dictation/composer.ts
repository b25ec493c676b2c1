import { createStore } from '@/contexts';
import { speechRecognition } from '@/platform/speechRecognition';
import type { RecognitionError } from '@/platform/speechRecognition/interface';
import { system } from '@/platform/system';
import {
  checkMicrophonePermission,
  explainRecognitionError,
  requestMicrophonePermission,
  type Teller,
} from './microphone';

const AUTO_SEND_MS = 2500;
const NOTICE_MS = 1500;

interface ComposerState {
  inputText: string;
  /** Whether the microphone is open. Already true while it is being prepared. */
  isRecording: boolean;
  isPreparing: boolean;
  /** Hands-free: each answer is read aloud, and then the microphone opens again. */
  liveChat: boolean;
  /** Shown for a moment in place of the placeholder. */
  voiceNotice: string | null;
}

interface ComposerHost {
  surroundings(): Omit<Teller, 'showNotice'> & { languageCode: string };
  /** Whether a question still waits for its answer. */
  isAnswerDue(): boolean;
  submitMessage(text: string): void;
}

/** The next question, while it is typed or dictated. */
export function createComposer(host: ComposerHost) {
  const store = createStore<ComposerState>(() => ({
    inputText: '',
    isRecording: false,
    isPreparing: false,
    liveChat: false,
    voiceNotice: null,
  }));
  let recognition: AbortController | undefined;
  /** What stood in the input when the microphone was opened. */
  let textBefore = '';
  let isAskingPermission = false;
  let sendTimer: ReturnType<typeof setTimeout> | undefined;
  let noticeTimer: ReturnType<typeof setTimeout> | undefined;

  function showNotice(voiceNotice: string | null) {
    clearTimeout(noticeTimer);
    store.set({ voiceNotice });
    if (voiceNotice) noticeTimer = setTimeout(showNotice, NOTICE_MS, null);
  }

  const teller = (): Teller => ({ ...host.surroundings(), showNotice });

  function cancelSending() {
    clearTimeout(sendTimer);
    sendTimer = undefined;
  }

  function setInputText(inputText: string) {
    cancelSending();
    store.set({ inputText });
  }

  /** Shows what was heard. The text is sent automatically once it has not changed for a while. */
  function hear([heard]: string[]) {
    // A space goes between the earlier text and the dictated one, unless a blank or a new line is there already.
    const text = textBefore.replace(/\S$/, '$& ') + heard;
    if (!heard || text === store.get().inputText) return;
    setInputText(text);
    if (host.isAnswerDue()) return;
    sendTimer = setTimeout(() => {
      sendTimer = undefined;
      closeMicrophone();
      host.submitMessage(text);
    }, AUTO_SEND_MS);
  }

  function closeMicrophone() {
    recognition?.abort();
    store.set({ isRecording: false, isPreparing: false });
  }

  /**
   * Closes the microphone, so that the user can edit and send the text. Does nothing if the text is about to be sent
   * automatically.
   */
  function endOfSpeech() {
    if (!sendTimer) closeMicrophone();
  }

  /** Closes the microphone, and ends the hands-free mode, which cannot work without it. */
  function giveUp() {
    closeMicrophone();
    store.set({ liveChat: false });
  }

  function fail(error: RecognitionError) {
    console.warn(`Speech recognition failed on ${system.os}:`, error.message);
    explainRecognitionError(error, teller());
    if (error.code === 'noMatch') closeMicrophone();
    else giveUp();
  }

  /** Asks for the microphone on Android. On iOS the recogniser asks by itself. */
  async function mayListen(): Promise<boolean> {
    if (!system.isAndroid || (await checkMicrophonePermission())) return true;
    isAskingPermission = true;
    const isAllowed = await requestMicrophonePermission(teller());
    isAskingPermission = false;
    return isAllowed;
  }

  async function openMicrophone() {
    recognition?.abort();
    recognition = new AbortController();
    const { signal } = recognition;
    textBefore = store.get().inputText;
    cancelSending();
    showNotice(null);
    store.set({ isRecording: true, isPreparing: true });

    const isAllowed = await mayListen();
    if (signal.aborted) return;
    if (!isAllowed) return giveUp();

    const onStart = () => store.set({ isPreparing: false });
    const listener = { signal, onStart, onResults: hear, onEnd: endOfSpeech, onError: fail };
    await speechRecognition.start(host.surroundings().languageCode, listener).catch((error) => {
      if (signal.aborted) return;
      fail({ code: /permission|denied/i.test(String(error)) ? 'denied' : 'other', message: String(error) });
    });
  }

  /** Ends dictation and the hands-free mode, and sends nothing of what was heard. */
  function interrupt() {
    cancelSending();
    giveUp();
  }

  /** Throws away what was said, and leaves the hands-free mode. */
  function reset() {
    giveUp();
    setInputText(textBefore);
    showNotice(null);
  }

  return {
    store,
    setInputText,
    openMicrophone,
    closeMicrophone,
    interrupt,
    reset,
    /** True while the system's prompt is open or about to open. On Android it sends the app to the background. */
    isAskingPermission: () => isAskingPermission,
  };
}
