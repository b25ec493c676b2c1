import { createFetchTransport } from './fetchTransport';

/**
 * Here `fetch` settles only with the whole answer, and on a slow line that arrives for minutes. After a minute of silence
 * the system's own HTTP client gives up.
 */
const LONGEST_MS = 3 * 60_000;

// React Native's own `fetch`, which `babel.config.js` keeps as the global. With Expo's, a connection that drops in the
// middle of a body never settles on iOS and passes for a whole body on Android, and iOS words a time-out in the
// phone's language.
export const transport = createFetchTransport((url, request) => fetch(url, request), LONGEST_MS);
