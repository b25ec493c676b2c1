import { simulator } from '../simulator';
import { createFetchTransport } from './fetchTransport';

export const transport = createFetchTransport(async (url, request) => {
  simulator.check('transport.send');
  if (simulator.read('connectivity').isConnected === false) throw new Error('The device is offline');
  return fetch(url, request);
});
