import { isObject, parseJson } from '../text/records';

/**
 * The messages to the app from its two kinds of web page: the read-only page, which shows HTML from the service, and
 * the note editor. The read-only page's "success" carries its height.
 */
export type WebViewMessage =
  | { type: 'success'; result?: number }
  | { type: 'disableScroll' | 'enableScroll' | 'focus' | 'failure' }
  | { type: 'link' | 'linkForBack' | 'draft' | 'send'; result: string };

/** Reads a message from a page. Returns `undefined` for anything else. */
export function parseWebViewMessage(data: string): WebViewMessage | undefined {
  const message = parseJson(data);
  if (!isObject(message)) return undefined;
  const { type, result } = message;
  switch (type) {
    case 'success':
      return { type, result: typeof result === 'number' ? result : undefined };
    case 'disableScroll':
    case 'enableScroll':
    case 'focus':
    case 'failure':
      return { type };
    case 'link':
    case 'linkForBack':
    case 'draft':
    case 'send':
      return typeof result === 'string' ? { type, result } : undefined;
    default:
      return undefined;
  }
}

/**
 * The app's message to a page that has loaded. The read-only page then renders, and the editor shows `note`. Without a
 * note, the editor takes on only the `styles`.
 */
export const getMessage = (note?: string, styles?: string) => JSON.stringify({ type: 'get', note, styles });
