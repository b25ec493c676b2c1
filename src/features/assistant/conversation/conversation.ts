import { createStore } from '@/contexts';
import type { ChatStreamChunk } from '@/core/records/chatThread';
import { createLatestRequest, logRequestFailure } from '@/core/requests';
import { getStorageItem, removeAllSoundCache, setStorageItem } from '@/core/storage';
import type { StreamEvent } from '@/platform/eventStream/interface';
import { fetchThread, streamAnswer } from '../api';
import { type ChatMessageRecord, hasContent, parseChunk, storedMessage } from './chatMessages';
import { type Asker, chatRequest } from './chatRequest';

const END_MARKER = '[conversation-over]';
const VERSION_KEY = 'ai_version';
const QUEUE_DELAY_MS = 100;
const NOTHING_YET: ChatMessageRecord = { isUser: false, value: '' };

interface ConversationState {
  messages: ChatMessageRecord[];
  /** True while an answer is streaming or a thread is loading. */
  waitingForNewMessage: boolean;
  /**
   * The answer so far. It is kept apart from `messages`, so that only the waiting bubble is redrawn, and it is updated
   * once a frame at most, however many chunks come.
   */
  draft: ChatMessageRecord;
  /** The stored thread that `messages` began with. */
  loadedThreadId?: string;
  /** The stored thread that could not be loaded. New questions do not continue it, unless a retry loads it. */
  failedThreadId?: string;
  /** The assistant's version label. */
  subTitle: string;
}

export interface Exchange {
  question: string;
  answer: ChatMessageRecord;
  isFirstAnswer: boolean;
  /** Whether another question is waiting to be sent. */
  hasQueued: boolean;
}

/**
 * How an answer ended. "complete": the end marker came. "closed": the service closed the stream without the marker.
 * "broken": a failure.
 */
type Ending = 'complete' | 'closed' | 'broken';

interface ConversationHost {
  /** Who asks, and from where, at the moment of the call. */
  asker(): Asker;
  onSend(): void;
  /** Called when an answer is complete, or has broken off after it had begun. */
  onAnswer(exchange: Exchange): void;
  /** Called when a question has failed before any part of its answer came. */
  onNoAnswer(): void;
}

/**
 * One conversation at a time. It is idle, streams an answer or loads a thread; in the last two states questions wait
 * in a queue.
 */
export function createConversation(host: ConversationHost) {
  const store = createStore<ConversationState>(() => ({
    messages: [],
    waitingForNewMessage: false,
    draft: NOTHING_YET,
    subTitle: '',
  }));
  // An answer's stream and the loading of a thread share this lane, so starting one cancels the other.
  const lane = createLatestRequest();
  /** The answer with every chunk so far. `draft` catches up with it at the next frame. */
  let answer = NOTHING_YET;
  let isFrameDue = false;
  let messageQueue: string[] = [];
  let selectedThreadId: string | undefined;
  let currentThreadId: string | undefined;
  let queueThreadId: string | undefined;

  function submitMessage(text: string) {
    const question = text.trim();
    if (!question) return;

    const { messages, failedThreadId } = store.get();
    store.set({ messages: [...messages, { isUser: true, value: question }], failedThreadId: undefined });
    // If the thread failed to load, a new conversation begins. Questions that were asked during the loading go first.
    if (failedThreadId) sendNextQueued();
    ask(question);
  }

  function ask(question: string) {
    if (store.get().waitingForNewMessage) messageQueue.push(question);
    else sendChatMessage(question);
  }

  /** Asks the question of a failed answer again, and removes that answer. */
  function askAgain(failed: ChatMessageRecord) {
    const { messages } = store.get();
    if (!failed.failedQuestion || !messages.includes(failed)) return;
    store.set({ messages: messages.filter((message) => message !== failed) });
    ask(failed.failedQuestion);
  }

  function sendChatMessage(question: string, threadId = currentThreadId) {
    store.set({ waitingForNewMessage: true });
    host.onSend();

    const request = chatRequest(host.asker(), question, threadId);
    const close = (ending: Ending) => closeStream(question, ending);
    void lane.run((signal) => streamAnswer(request, signal, (event) => listener(event, close)), {
      onAnswer: () => close('closed'),
      onError(error) {
        logRequestFailure(error);
        close('broken');
      },
    });
  }

  function listener({ type, data }: StreamEvent, close: (ending: Ending) => void) {
    if (type === 'error') return close('broken');
    if (type === 'close') return close('closed');
    if (type !== 'message' || !data) return;

    let chunk: ChatStreamChunk;
    try {
      chunk = parseChunk(data);
    } catch (error) {
      console.error('The assistant sent a malformed chunk:', error);
      return close('broken');
    }
    if (chunk.assistant === END_MARKER) close('complete');
    else receive(chunk);
  }

  function receive({ assistant = '', widgets, version, thread_id }: ChatStreamChunk) {
    if (assistant || widgets) {
      answer = { isUser: false, value: answer.value + assistant, widgets };
      if (!isFrameDue) requestAnimationFrame(showDraft);
      isFrameDue = true;
    }
    if (widgets && !assistant) return;

    if (version && version !== store.get().subTitle) setLastVersion(version);
    currentThreadId = thread_id ?? currentThreadId;
    queueThreadId ??= thread_id;
  }

  function showDraft() {
    isFrameDue = false;
    store.set({ draft: answer });
  }

  /** Cancels the request, and returns the part of the answer that has come. */
  function endAnswer(): ChatMessageRecord {
    lane.cancel();
    const ended = answer;
    answer = NOTHING_YET;
    return ended;
  }

  function closeStream(question: string, ending: Ending) {
    const received = endAnswer();
    const { messages } = store.get();
    const isUnanswered = ending !== 'complete' && !hasContent(received);
    const answer = isUnanswered || ending === 'broken' ? { ...received, failedQuestion: question } : received;
    store.set({ messages: [...messages, answer], draft: NOTHING_YET, waitingForNewMessage: false });

    setTimeout(sendNextQueued, QUEUE_DELAY_MS);
    if (isUnanswered) return host.onNoAnswer();
    const isFirstAnswer = messages.every((message) => message.isUser || message.failedQuestion);
    host.onAnswer({ question, answer, isFirstAnswer, hasQueued: messageQueue.length > 0 });
  }

  function sendNextQueued() {
    const { waitingForNewMessage, failedThreadId } = store.get();
    const question = waitingForNewMessage || failedThreadId ? undefined : messageQueue.shift();
    if (question) sendChatMessage(question, queueThreadId);
  }

  /** Drops the answer that is streaming and the questions that wait. */
  function switchTo(threadId: string | undefined) {
    endAnswer();
    messageQueue = [];
    queueThreadId = undefined;
    selectedThreadId = threadId;
    currentThreadId = undefined;
    store.set({ draft: NOTHING_YET, waitingForNewMessage: false, failedThreadId: undefined });
  }

  function resetConversation() {
    switchTo(undefined);
    store.set({ messages: [], loadedThreadId: undefined });
  }

  /** Loads a stored thread, unless it is the open one. */
  function openThread(threadId: string) {
    if (threadId === selectedThreadId) return;
    switchTo(threadId);
    void removeAllSoundCache();
    getMessages(threadId);
  }

  /** Clears the conversation if it belongs to this thread, even if the thread could not be loaded. */
  function closeThread(threadId: string) {
    if (threadId === (currentThreadId ?? selectedThreadId ?? store.get().failedThreadId)) resetConversation();
  }

  /** Loads the failed thread again. Questions that were asked while it was loading are still in the queue. */
  function retryThread() {
    const { failedThreadId } = store.get();
    if (failedThreadId) getMessages(failedThreadId);
  }

  function getMessages(threadId: string) {
    function show(stored: ChatMessageRecord[] | undefined) {
      // A thread that failed to load is not selected. Otherwise the user would continue a conversation that they cannot
      // see, and could not choose the thread again to retry.
      selectedThreadId = stored && threadId;
      currentThreadId = selectedThreadId;
      const askedMeanwhile = messageQueue.map((value) => ({ isUser: true, value }));
      const messages = [...(stored ?? []), ...askedMeanwhile];
      store.set({
        messages,
        loadedThreadId: currentThreadId,
        failedThreadId: stored ? undefined : threadId,
        waitingForNewMessage: false,
      });
    }

    store.set({ waitingForNewMessage: true, failedThreadId: undefined });
    void lane.run(async (signal) => (await fetchThread(host.asker().user, threadId, signal))?.map(storedMessage), {
      onAnswer: show,
      onError(error) {
        console.error('Error fetching chat messages:', error);
        show(undefined);
      },
      onSettled: sendNextQueued,
    });
  }

  function setLastVersion(subTitle: string) {
    store.set({ subTitle });
    // `setStorageItem` logs a failed write. Nothing more is needed, because later answers bring the label again.
    setStorageItem(VERSION_KEY, subTitle).catch(() => {});
  }

  async function getLastVersion() {
    const subTitle = await getStorageItem(VERSION_KEY);
    if (subTitle) store.set({ subTitle });
  }

  return { store, submitMessage, askAgain, openThread, closeThread, retryThread, resetConversation, getLastVersion };
}
