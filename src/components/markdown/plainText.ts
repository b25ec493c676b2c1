/** Returns a markdown text for copying, without heading marks, emphasis, link targets, bullets or escapes. */
export function plainText(markdown: string): string {
  return markdown
    .replace(/^#{1,6}(?:[ \t]+|$)/gm, '')
    .replace(/\*\*(.*?)\*\*/g, '$1')
    .replace(/__(.*?)__/g, '$1')
    .replace(/\*(.*?)\*/g, '$1')
    .replace(/_(.*?)_/g, '$1')
    .replace(/\[([^\]\n]+)\]\([^)\n]+\)/g, '$1')
    .replace(/^[-*+] /gm, '')
    .trim()
    .replaceAll('\\', '');
}
