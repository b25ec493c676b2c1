const COMMENT_OR_PROCESSING_BLOCK = /<!--[\s\S]*?-->|<\?[\s\S]*?\?>/g;
const TAG = /<\/?([a-z][a-z0-9]*)\b[^>]*>/gi;

/**
 * Replaces each tag with a blank, except the `allowed` ones: "<b><i>" keeps the tags of bold and italic text. The
 * result may still contain unsafe HTML.
 */
export function strip_tags(input: string | null | undefined, allowed = ''): string {
  const kept = allowed.toLowerCase();
  return (input ?? '')
    .replace(COMMENT_OR_PROCESSING_BLOCK, '')
    .replace(TAG, (tag, name: string) => (kept.includes(`<${name.toLowerCase()}>`) ? tag : ' '));
}
