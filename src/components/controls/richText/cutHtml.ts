/** Cuts a text to its first characters, and leaves no half of a tag, an entity or an emoji at its end. */
export function cutHtml(html: string, length = Infinity): string {
  if (html.length <= length) return html;
  return html.slice(0, length).replace(/(<[^>]*|&[^;\s]*|[\uD800-\uDBFF])$/, '');
}
