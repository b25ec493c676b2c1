import { simulator } from '../simulator';
import { createFetchEventStream } from './fetchEventStream';

/** Sends no credentials, since a browser allows them only if the server names the page's origin. */
export const eventStream = createFetchEventStream(async (url, request) => {
  simulator.check('eventStream.post');
  return fetch(url, request);
});
