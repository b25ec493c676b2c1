import { settings } from '../settings';
// Written by `npm run page-assets`.
import assets from './assets.json';

/** Loads a published file from the content host. The page runs it only if it is byte for byte the pinned one. */
export function assetTag(name: keyof typeof assets): string {
  const { path, integrity } = assets[name];
  const address = `${settings.contentHostUrl}/${path}`;
  const check = `integrity="${integrity}" crossorigin="anonymous"`;
  return path.endsWith('.css')
    ? `<link rel="stylesheet" href="${address}" ${check}>`
    : `<script src="${address}" ${check}></script>`;
}

/** A value as script source. With every "<" escaped, no text can end the script element that holds it. */
export function scriptLiteral(value: unknown): string {
  return JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (mark) => `\\u${mark.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}

/** A text as the value of an attribute in double quotes. */
export function escapeAttribute(text: string): string {
  return text.replace(/[&"<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

/** A style element for these selectors and declarations. They win over any style that the content brings along. */
export function forcedStyles(rules: Record<string, Record<string, string | number>>): string {
  const blocks = Object.entries(rules).map(([selector, declarations]) => {
    const lines = Object.entries(declarations).map(([property, value]) => `${property}: ${value} !important;`);
    return `${selector} { ${lines.join(' ')} }`;
  });
  return `<style>\n${blocks.join('\n')}\n</style>`;
}

/**
 * `script` can call `send`. The script is a text and not a function, because the phone's JavaScript engine does not
 * keep the source of functions.
 */
export function buildPage({ head, body = '', script }: { head: string[]; body?: string; script: string }): string {
  return `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0">
<title>Document</title>
${head.join('\n')}
<script>
(function () {
  function send(type, result) {
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, result: result }));
    else console.log('There is no message channel to the app.');
  }
${script}
})();
</script>
</head>
<body>${body}</body>
</html>`;
}
