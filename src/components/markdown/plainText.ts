/** What is copied from a markdown text: no heading marks, emphasis, link targets, bullets or escapes. */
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
