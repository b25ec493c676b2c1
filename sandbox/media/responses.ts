/*
 * Wraps text and bytes in a Response with its content type; pictures and pages both pass through
 * fileResponse.
 */
import { escapeMarkup } from './markup';

export function fileResponse(content: string | Uint8Array, type: string): Response {
  // Bytes are copied into a fresh array, so the body does not share the caller's buffer.
  return new Response(typeof content === 'string' ? content : new Uint8Array(content), {
    headers: { 'Content-Type': type },
  });
}

export const svgResponse = (picture: string) => fileResponse(picture, 'image/svg+xml');

/** A plain page that says what it stands in for. `content` is HTML and is not escaped. */
export function pageResponse(title: string, content = ''): Response {
  // The icon link holds empty data, which keeps the browser from asking the server for a favicon.
  // The title is escaped in both places where it appears.
  const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="data:,">
<title>${escapeMarkup(title)}</title>
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1f2937; background: #fff; }
  header { padding: 14px 20px; font-weight: 600; color: #fff; background: #263859; }
  main { max-width: 640px; margin: auto; padding: 8px 20px; overflow-wrap: anywhere; }
</style>
<header>Tavorin sandbox</header>
<main><h1>${escapeMarkup(title)}</h1>${content}</main>
</html>`;
  return fileResponse(page, 'text/html; charset=utf-8');
}
