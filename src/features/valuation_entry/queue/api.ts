import { endpoints } from '@/core/endpoints';
import { addParameters, get, type PostOptions, post } from '@/core/http';
import type { QueuedProperty, ValuationQueueAnswer } from '@/core/records/property';

export function sendToQueue(property: QueuedProperty, language: PostOptions['language']) {
  return post<ValuationQueueAnswer>(endpoints.valuation.queue, property, { language });
}

export function pollQueue(propertyId: number, signal: AbortSignal) {
  return get<ValuationQueueAnswer>(addParameters(endpoints.valuation.queue, { propertyId }), { silent: true, signal });
}
