import { createFetchTransport } from './fetchTransport';

/**
 * Longer than in a browser, because `fetch` on phones settles only once the whole answer has arrived. That can take
 * minutes on a slow line. If the server sends nothing for a minute, the system's own HTTP client gives up by itself.
 */
const LONGEST_MS = 3 * 60_000;

// This is React Native's own `fetch`, which `babel.config.js` keeps as the global. When a connection drops in the
// middle of a body, Expo's `fetch` returns the partial body as a whole one on Android. On iOS it words a time-out in
// the phone's language.
export const transport = createFetchTransport((url, request) => fetch(url, request), LONGEST_MS);
