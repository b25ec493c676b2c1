import type { ChatHistoryMessage, ChatStreamChunk, ChatWidget } from '@/core/records/chatThread';
import { isObject } from '@/core/text';

export interface ChatMessageRecord {
  isUser: boolean;
  /** The text. In an answer it is markdown. */
  value: string;
  widgets?: ChatWidget[];
  /** The question to ask again, if its answer broke off or never began. */
  failedQuestion?: string;
}

export const hasContent = ({ value, widgets }: ChatMessageRecord) => value !== '' || widgets !== undefined;

const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

const isWidget = (value: unknown): value is ChatWidget => isObject(value) && typeof value.type === 'string';

function widgetsOf(value: unknown): ChatWidget[] | undefined {
  const widgets = Array.isArray(value) ? value.filter(isWidget) : [];
  return widgets.length > 0 ? widgets : undefined;
}

/** Throws for data that is no chunk. Fields that are empty or of the wrong type are left out. */
export function parseChunk(data: string): ChatStreamChunk {
  const list: unknown = JSON.parse(data);
  const chunk: unknown = Array.isArray(list) ? list[0] : undefined;
  if (!isObject(chunk)) throw new Error('The event holds no chunk');

  return {
    assistant: textOf(chunk.assistant),
    widgets: widgetsOf(chunk.widgets),
    version: textOf(chunk.version),
    thread_id: textOf(chunk.thread_id),
  };
}

export function storedMessage({ role, content, widgets }: ChatHistoryMessage): ChatMessageRecord {
  return { isUser: role !== 'assistant', value: textOf(content) ?? '', widgets: widgetsOf(widgets) };
}
