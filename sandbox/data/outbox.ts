import type { Instance } from '../server/call';
import { defineStore } from '../server/store';

export interface SentMessage {
  /** An e-mail address in lower case, or a number with its "+". */
  to: string;
  kind: 'code' | 'confirmation link' | 'password link';
  /** The code or the link. */
  content: string;
  sentAt: number;
}

/** Every SMS and e-mail that the service would have sent, oldest first. */
export const outboxStore = defineStore((): SentMessage[] => []);

export function sendMessage({ state, log }: Instance, message: Omit<SentMessage, 'sentAt'>): void {
  state(outboxStore).push({ ...message, sentAt: Date.now() });
  log(`>>> The ${message.kind} for ${message.to} is ${message.content}`);
}
