import { createFetchTransport } from './fetchTransport';

/**
 * On phones `fetch` settles only once the whole answer has arrived, which can take minutes on a slow line. If the
 * server sends nothing for a minute, the system's own HTTP client gives up.
 */
const LONGEST_MS = 3 * 60_000;

// This is React Native's own `fetch`, which `babel.config.js` keeps as the global. With Expo's, a connection that drops
// in the middle of a body never settles on iOS and passes for a whole body on Android, and iOS words a time-out in the
// phone's language.
export const transport = createFetchTransport((url, request) => fetch(url, request), LONGEST_MS);
