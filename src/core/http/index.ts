export { captchaHeaders, getCaptcha, TIME_DIFF_KEY } from './captcha';
export {
  del,
  type GetOptions,
  get,
  Method,
  onResponse,
  type PlainSuccess,
  type PostOptions,
  post,
  put,
} from './client';
export { HttpError, NetworkError, shouldIgnoreErrorForBugsnag } from './errors';
export { fetchToCurl } from './fetchToCurl';
export { getHeaders, getOpenAIHeaders, userAgent } from './headers';
export { addParameters, encodeText, type Query, sortByKeys, withPath, withQuery } from './query';
export { type AuthTokenRecord, getStoredTokens, onRefreshRefused } from './tokens';
