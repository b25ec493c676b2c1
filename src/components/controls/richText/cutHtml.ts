/** Cuts a text to a number of characters, without leaving half of a tag, an entity or an emoji at the end. */
export function cutHtml(html: string, length = Infinity): string {
  if (html.length <= length) return html;
  return html.slice(0, length).replace(/(<[^>]*|&[^;\s]*|[\uD800-\uDBFF])$/, '');
}
