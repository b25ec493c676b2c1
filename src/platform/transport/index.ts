import { createFetchTransport } from './fetchTransport';

/**
 * On phones `fetch` settles only once the whole answer has arrived, which can take minutes on a slow line. If the
 * server sends nothing for a minute, the system's own HTTP client gives up.
 */
const LONGEST_MS = 3 * 60_000;

// This is React Native's own `fetch`, which `babel.config.js` keeps as the global. When a connection drops in the
// middle of a body, Expo's `fetch` never settles on iOS, and on Android it returns the partial body as a whole one. On
// iOS it also words a time-out in the phone's language.
export const transport = createFetchTransport((url, request) => fetch(url, request), LONGEST_MS);
