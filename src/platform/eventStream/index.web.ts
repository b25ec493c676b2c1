import { simulator } from '../simulator';
import { createFetchEventStream } from './fetchEventStream';

/** Without credentials: a browser sends them only to a server that names the page's origin. */
export const eventStream = createFetchEventStream(async (url, request) => {
  simulator.check('eventStream.post');
  return fetch(url, request);
});
