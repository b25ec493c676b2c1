import { historyUrl } from '@/core/domain/account';
import { endpoints } from '@/core/endpoints';
import { captchaHeaders, get, getHeaders, getOpenAIHeaders } from '@/core/http';
import type { ChatHistoryMessage, ChatRequest } from '@/core/records/chatThread';
import type { UserRecord } from '@/core/records/user';
import { eventStream } from '@/platform/eventStream';
import type { StreamEvent } from '@/platform/eventStream/interface';
import { transport } from '@/platform/transport';

/** Asks one question. Resolves when the service closes the answer's stream. */
export async function streamAnswer(request: ChatRequest, signal: AbortSignal, onEvent: (event: StreamEvent) => void) {
  const headers = await getHeaders(await captchaHeaders());
  await eventStream.post(endpoints.ai.send, { headers, body: JSON.stringify(request), signal }, onEvent);
}

/** `null` when the thread could not be loaded. */
export async function fetchThread(user: UserRecord | null, threadId: string, signal: AbortSignal) {
  const options = { signal, silent: true, extraHeaders: await captchaHeaders() };
  const thread = await get<{ messages?: ChatHistoryMessage[] }>(historyUrl(user, threadId), options);
  return thread?.messages ?? null;
}

/** The audio of a text, from the speech service. */
export async function fetchSpeech(input: string, voice: string, signal: AbortSignal): Promise<Uint8Array> {
  const { baseURL, headers } = getOpenAIHeaders();
  const body = JSON.stringify({
    model: 'gpt-4o-mini-tts',
    voice,
    input,
    speed: 1,
    instructions: 'Speak in a clever and positive tone. You are sharing statistics and analysis results.',
  });
  const response = await transport.send(`${baseURL}/audio/speech`, { method: 'POST', headers, body, signal });
  if (!response.ok) throw new Error(`The speech service answered with status ${response.status}`);
  return response.bytes();
}
