import { type DetectedContactLink, extractEmails, extractPhoneNumbers } from '@/services/calendar';

export interface ClickableLink {
  type: 'phone' | 'email' | 'url';
  content: string;
  /** What a press opens. */
  href: string;
}

export type ClickableSegment = ClickableLink | { type: 'text'; content: string };

interface Find {
  start: number;
  end: number;
  link: ClickableLink;
}

/** The link always opens a web address, whatever scheme the event's text names. */
export const webLink = (content: string): ClickableLink => ({
  type: 'url',
  content,
  href: content.startsWith('http') ? content : `https://${content}`,
});

const findAt = (start: number, written: string, link: ClickableLink) => ({ start, end: start + written.length, link });

function findsOf(text: string, written: string, link: ClickableLink): Find[] {
  const finds: Find[] = [];
  for (let at = text.indexOf(written); at >= 0; at = text.indexOf(written, at + written.length)) {
    finds.push(findAt(at, written, link));
  }
  return finds;
}

/**
 * Finds a detected phone number everywhere in the text, also where it is written in another form. A word before the
 * number, such as "call", is not part of the link.
 */
const phoneFinds = (text: string, { original, display, link }: DetectedContactLink) =>
  [original.replace(/^\p{L}+[\s:]*/u, ''), `(${link})`, display].flatMap((written) =>
    findsOf(text, written, { type: 'phone', content: display, href: `tel:${link}` }),
  );

/** If links overlap, a web address wins over an e-mail address, and both win over a phone number inside them. */
function findLinks(text: string): Find[] {
  const candidates = [
    ...Array.from(text.matchAll(/(?:https?:\/\/|www\.)\S+/g), ({ 0: url, index }) => findAt(index, url, webLink(url))),
    ...extractEmails(text).map(({ index, original, display, link }) =>
      findAt(index, original, { type: 'email', content: display, href: `mailto:${link}` }),
    ),
    ...extractPhoneNumbers(text).flatMap((phone) => phoneFinds(text, phone)),
  ];

  const kept: Find[] = [];
  for (const find of candidates) {
    if (!kept.some(({ start, end }) => find.start < end && find.end > start)) kept.push(find);
  }
  return kept.sort((a, b) => a.start - b.start);
}

/** Cuts a text into its links and the stretches between them. */
export function parseClickableText(text: string): ClickableSegment[] {
  const segments: ClickableSegment[] = [];
  let cursor = 0;
  for (const { start, end, link } of findLinks(text)) {
    segments.push({ type: 'text', content: text.slice(cursor, start) }, link);
    cursor = end;
  }
  segments.push({ type: 'text', content: text.slice(cursor) });
  return segments.filter(({ content }) => content);
}
