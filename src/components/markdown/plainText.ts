/**
 * Returns a markdown text for copying, without heading marks, emphasis, link targets, bullets or escapes. Underscores
 * within a word are no emphasis: web addresses have them.
 */
export function plainText(markdown: string): string {
  return markdown
    .replace(/^#{1,6}(?:[ \t]+|$)/gm, '')
    .replace(/\*\*(.*?)\*\*/g, '$1')
    .replace(/(?<![\p{L}\d_])__(.*?)__(?![\p{L}\d_])/gu, '$1')
    .replace(/\*(?! )(.*?)(?<! )\*/g, '$1')
    .replace(/(?<![\p{L}\d_])_(.*?)_(?![\p{L}\d_])/gu, '$1')
    .replace(/\[([^\]\n]+)\]\([^)\n]+\)/g, '$1')
    .replace(/^[-*+] /gm, '')
    .trim()
    .replaceAll('\\', '');
}
