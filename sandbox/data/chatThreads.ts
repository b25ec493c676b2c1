/*
 * Keeps each user's conversations with the assistant and composes the assistant's replies from set
 * wording and sandbox prices. A reader takes a thread from the user's list, then asks for its
 * messages, which for a sample thread are made at that moment by running its title through the
 * scripted reply. Lists and threads are handed out as stored and changed in place, so a caller's
 * change is what the next reader finds.
 */
import type { ChatHistoryMessage, ChatThreadRecord } from '@/core/records/chatThread';
import { samplePlace, samplePoints } from '../geography';
import { defineStore } from '../server';
import type { Ground } from '../server/call';
import { cardsOf, type Subject } from './assistant/cards';
import { isLanguage, localeOf, sampleNotice, topics } from './assistant/wording';
import { askingPrice, currencyOf, pricePerSquareMetre } from './prices';
import { sampleAccounts } from './sampleAccounts';
import { daysAgo } from './time';

export interface StoredThread extends Omit<ChatThreadRecord, 'message_count'> {
  /** A sample thread's are written when they are first read: its cards take a while to draw. */
  messages?: ChatHistoryMessage[];
}

const sampleTitles = ['What is my flat in Moda worth?', 'Rental yields in Kadıköy', 'Agents near Fenerbahçe'];
const turkishTitles = ['Moda’daki evim ne kadar eder?', 'Kadıköy’de kira getirisi', 'Fenerbahçe’deki danışmanlar'];

const speaksTurkish = (userId: string) => userId === sampleAccounts.turkish.id;

function sampleThreads(userId: string): StoredThread[] {
  // Indexes 0, 1 and 2 give 1, 5 and 9 days ago, which puts the titles in newest-first order.
  return (speaksTurkish(userId) ? turkishTitles : sampleTitles).map((title, index) => ({
    thread_id: `thread-${userId.slice(-4)}-${index + 1}`,
    title,
    update_date: daysAgo(1 + index * 4),
  }));
}

/** Each user's conversations with the assistant, newest first, by user id. */
const chatThreadsStore = defineStore(
  () => new Map<string, StoredThread[]>(Object.values(sampleAccounts).map(({ id }) => [id, sampleThreads(id)])),
);

/** The stored list itself. */
export function threadsOf({ state }: Ground, userId: string): StoredThread[] {
  // A user without sample threads gets a new empty array. It must be put back in the map, or a
  // thread that a caller adds to it would be lost.
  const threads = state(chatThreadsStore).get(userId) ?? [];
  state(chatThreadsStore).set(userId, threads);
  return threads;
}

export function messagesOf(ground: Ground, userId: string, thread: StoredThread): ChatHistoryMessage[] {
  const subject = () => ({ userId, place: samplePlace('kadikoy'), point: samplePoints.kadikoy });
  // Runs once for each thread: messages that are already there, even an empty array, are left
  // alone. The title doubles as the user's question, so it also decides the topic of the answer.
  thread.messages ??= [
    { role: 'user', content: thread.title },
    scriptedAnswer(ground, subject(), thread.title ?? '', speaksTurkish(userId) ? 1 : 2),
  ];
  return thread.messages;
}

/** Chosen by the words of the question, and filled with the sandbox's own figures. English unless it says otherwise. */
export function scriptedAnswer(ground: Ground, subject: Subject, question: string, code = 2): ChatHistoryMessage {
  const { place } = subject;
  const language = isLanguage(code) ? code : 2;
  // The first topic whose words match wins, so the order of the list matters. A question that
  // matches none gets the first topic.
  const topic = topics.find(({ words }) => words.test(question)) ?? topics[0];
  const money = (forRent: boolean) => {
    const amount = askingPrice(pricePerSquareMetre(place, { forRent }));
    return `${amount.toLocaleString(localeOf[language])} ${currencyOf(place) === 1 ? '₺' : '€'}`;
  };
  // With a string as its pattern, replace fills only the first occurrence, so a text can use each
  // placeholder once.
  const text = topic.text[language]
    .replace('{place}', place.name)
    .replace('{price}', money(false))
    .replace('{rent}', money(true));

  return {
    role: 'assistant',
    content: `${text}\n\n${sampleNotice[language]}`,
    widgets: cardsOf[topic.name](ground, subject),
  };
}
