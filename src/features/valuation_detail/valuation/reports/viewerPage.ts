import type { Colors } from '@/core/theme/palette';
import { escapeAttribute } from '@/core/webPages';

/** A page that is nothing but a frame around the site's PDF viewer. */
export function viewerPage(viewerUrl: string, { background, text }: Colors): string {
  return `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
<title>PDF Viewer</title>
<style>
html, body { margin: 0; height: 100%; overflow: hidden; background: ${background}; color: ${text}; }
iframe { display: block; margin: auto; width: 100%; height: 100%; border: none; }
</style>
</head>
<body><iframe title="PDF Viewer" src="${escapeAttribute(viewerUrl)}"></iframe></body>
</html>`;
}
