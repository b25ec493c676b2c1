export { captchaHeaders, getCaptcha } from './captcha';
export {
  type AnswerOptions,
  del,
  type GetOptions,
  get,
  getList,
  getSuccess,
  Method,
  onResponse,
  type PostOptions,
  post,
  postForAnswer,
  put,
  rowsWith,
  withoutNullRows,
} from './client';
export { DEADLINE_MS, UPLOAD_MS, withDeadline } from './deadline';
export { HttpError } from './errors';
export { fetchToCurl } from './fetchToCurl';
export { getHeaders, getOpenAIHeaders } from './headers';
export { addParameters, decodeText, encodeText, sortByKeys, withPath, withQuery } from './query';
export { TIME_DIFF_KEY } from './serviceTime';
export { type AuthTokenRecord, getStoredTokens, onSignInEnded, replaceTokens, watchSignIn } from './tokens';
