import { fetch } from 'expo/fetch';
import { createFetchTransport } from './fetchTransport';

export const transport = createFetchTransport(fetch);
