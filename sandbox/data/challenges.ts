import { randomInt, randomUUID } from 'node:crypto';
import type { Instance } from '../server/call';
import { refuse } from '../server/refusal';
import { defineStore, type ReadState } from '../server/store';
import { outboxStore, sendMessage } from './outbox';

const CODE_LIFETIME = 5 * 60_000;
const MOST_CODES = 5;
const MOST_WRONG_TRIES = 5;

/** The service's side of one code check. A token is good for its own purpose only. */
export interface Challenge {
  token: string;
  purpose: 'phone sign-in' | 'second step' | 'field';
  /** Whose sign-in waits for the second step. */
  accountId?: string;
  /** The latest code, which is the only good one. */
  sent?: { to: string; code: string; expiresAt: number };
  wrongTries: number;
  isProven: boolean;
}

const challengesStore = defineStore((): Challenge[] => []);

export const isEmailAddress = (address: string) => /^[^\s@]+@[^\s@]+\.[a-z]{2,}$/i.test(address);

/** One spelling for each address: e-mail in lower case, a number with its "+". */
export function normalised(address: string): string {
  return /^\d+$/.test(address) ? `+${address}` : address.toLowerCase();
}

/** Refuses an address that does not fit the channel: 0 is e-mail and 1 is SMS. */
export function addressFor(channel: number, address: string): string {
  const fits = channel === 0 ? isEmailAddress(address) : channel === 1 && /^\+?\d{8,15}$/.test(address);
  return fits ? normalised(address) : refuse(400, `No code of type ${channel} can be sent to "${address}".`);
}

export function openChallenge(state: ReadState, purpose: Challenge['purpose'], accountId?: string): Challenge {
  const challenge = { token: randomUUID(), purpose, accountId, wrongTries: 0, isProven: false };
  state(challengesStore).push(challenge);
  return challenge;
}

export function findChallenge(state: ReadState, purpose: Challenge['purpose'], token: string): Challenge {
  const found = state(challengesStore).find((challenge) => challenge.token === token && challenge.purpose === purpose);
  return found ?? refuse(400, 'The verification token is not valid.');
}

export function closeChallenge(state: ReadState, challenge: Challenge): void {
  const challenges = state(challengesStore);
  challenges.splice(challenges.indexOf(challenge), 1);
}

export function sendCode(instance: Instance, challenge: Challenge, to: string): void {
  const recent = instance
    .state(outboxStore)
    .filter((message) => message.kind === 'code' && message.to === to && message.sentAt > Date.now() - CODE_LIFETIME);
  if (recent.length >= MOST_CODES) refuse(423, 'Too many codes have been sent to this address.');

  const code = String(randomInt(100_000, 1_000_000));
  challenge.sent = { to, code, expiresAt: Date.now() + CODE_LIFETIME };
  sendMessage(instance, { to, kind: 'code', content: code });
}

export function checkCode(challenge: Challenge, code: string): boolean {
  if (challenge.wrongTries >= MOST_WRONG_TRIES) refuse(429, 'Too many wrong codes.');
  const isRight = challenge.sent?.code === code && challenge.sent.expiresAt > Date.now();
  if (isRight) challenge.isProven = true;
  else challenge.wrongTries += 1;
  return isRight;
}

/** Whether somebody has entered the code that was sent to an address. */
export function isProven(state: ReadState, address: string): boolean {
  return state(challengesStore).some((challenge) => challenge.isProven && challenge.sent?.to === normalised(address));
}
