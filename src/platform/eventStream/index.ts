import { fetch } from 'expo/fetch';
import { createFetchEventStream } from './fetchEventStream';

export const eventStream = createFetchEventStream((url, request) => fetch(url, { ...request, credentials: 'include' }));
