const COMMENT_OR_PROCESSING_BLOCK = /<!--[\s\S]*?-->|<\?[\s\S]*?\?>/g;
const TAG = /<\/?([a-z][a-z0-9]*)\b[^>]*>/gi;

/** Turns each tag into a blank, but for those listed in `allowed` as "<b><i>". For display: it is no sanitiser. */
export function strip_tags(input: string | null | undefined, allowed = ''): string {
  const kept = allowed.toLowerCase();
  return (input ?? '')
    .replace(COMMENT_OR_PROCESSING_BLOCK, '')
    .replace(TAG, (tag, name: string) => (kept.includes(`<${name.toLowerCase()}>`) ? tag : ' '));
}
