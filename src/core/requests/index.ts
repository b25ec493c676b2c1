export { confirmWrite, failureText, UnconfirmedWriteError } from './confirmWrite';
export { debounce } from './debounce';
export { createLatestRequest, type LatestRequest, logRequestFailure } from './latestRequest';
export { poll } from './poll';
export { useDelay } from './useDelay';
export { useLatestRequest } from './useLatestRequest';
export { type Page, type PagedRequest, usePagedRequest } from './usePagedRequest';
export { type Request, useRequest } from './useRequest';
export { useStableHandler } from './useStableHandler';
