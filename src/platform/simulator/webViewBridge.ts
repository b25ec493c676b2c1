import type { WebViewProps } from '../WebView/interface';

/** What a framed page posts to the app. */
export type BridgeMessage = { webView: 'message' | 'navigate'; data: string };

type Scripts = Pick<WebViewProps, 'injectedJavaScript' | 'injectedJavaScriptBeforeContentLoaded'>;

const scriptTag = (code: string) => `<script>${code.replace(/<\/script/gi, '<\\/script')}</script>`;

const bridge = (target: 'window' | 'document') => `(function () {
  function post(kind, data) { parent.postMessage({ webView: kind, data: String(data) }, '*'); }
  window.ReactNativeWebView = { postMessage: function (data) { post('message', data); } };
  addEventListener('message', function (event) {
    if (event.source !== parent) return;
    event.stopImmediatePropagation();
    ${target}.dispatchEvent(new MessageEvent('message', { data: event.data }));
  }, true);
  addEventListener('click', function (event) {
    var link = event.target.closest('a[href]');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    if (link.getAttribute('href')[0] !== '#') post('navigate', link.href);
  });
})();`;

/** Gives a page what a phone's web view gives it: the message channel and the injected scripts. */
export function withBridge(html: string, scripts: Scripts, isAndroid: boolean): string {
  const added = [
    bridge(isAndroid ? 'document' : 'window'),
    scripts.injectedJavaScriptBeforeContentLoaded ?? '',
    `addEventListener('load', function () {\n${scripts.injectedJavaScript ?? ''}\n});`,
  ];
  // The scripts follow the doctype: anything before it would put the page into quirks mode.
  return html.replace(/^(\s*<!doctype[^>]*>)?/i, (doctype) => doctype + added.map(scriptTag).join(''));
}
