/** A phone number or an e-mail address found in a text. */
export interface DetectedContactLink {
  /** The whole match, with its brackets, signs or leading word. */
  original: string;
  display: string;
  /** What follows "tel:" or "mailto:". */
  link: string;
  /** Where `original` starts in the text. */
  index: number;
}

interface LinkKind {
  /**
   * Tried in this order, so the most reliable comes first. A pattern's first group, if it has one, is the number or
   * address itself.
   */
  patterns: readonly RegExp[];
  accepts(candidate: string, found: readonly DetectedContactLink[]): boolean;
  display(candidate: string): string;
  link(candidate: string): string;
}

/** Returns the matches sorted by pattern, then by position. Skips a match that overlaps or touches one found before. */
function findLinks(text: string, kind: LinkKind): DetectedContactLink[] {
  const found: DetectedContactLink[] = [];
  for (const pattern of kind.patterns) {
    for (const { 0: original, 1: candidate = original, index } of text.matchAll(pattern)) {
      const overlaps = found.some(
        (other) => index <= other.index + other.original.length && index + original.length >= other.index,
      );
      if (overlaps || !kind.accepts(candidate, found)) continue;
      found.push({ original, display: kind.display(candidate), link: kind.link(candidate), index });
    }
  }
  return found;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

export const normalizePhoneForTel = (text: string) => `${text.startsWith('+') ? '+' : ''}${digitsOf(text)}`;

export const formatPhoneForDisplay = (text: string) =>
  text
    .trim()
    .replace(/\s+/g, ' ')
    .replace(/^\((.*)\)$/, '$1')
    .trim();

const PLACEHOLDER_NUMBER = /^(?:(\d)\1*|123456789|987654321|[29]0{8})$/;

function isValidPhoneNumber(text: string): boolean {
  const digits = digitsOf(text);
  return digits.length >= 7 && digits.length <= 15 && !PLACEHOLDER_NUMBER.test(digits);
}

// The notes may come from a stranger's invitation. Every repetition in a pattern has a limit, so that no text can keep
// the search busy for long.

const GAP = String.raw`\s{0,8}`;
/** What may stand between two digits. A line break may not, as the next line may start with another number. */
const SEPARATOR = String.raw`(?:[.-]|[^\S\r\n\u2028\u2029])`;
const DIGIT_RUN = String.raw`(?:\d|${SEPARATOR}){1,40}`;
const IN_BRACKETS = String.raw`\(([^)\r\n]{1,64})\)`;
const PHONE_SIGN = '(?:📞|📱|☎\uFE0F?)';
const PHONE_WORD = '(?:phone|tel|mobile|call|görüşme)';
const ENGLISH_PHONE_WORD = '(?:phone|tel|mobile|call)';

const toPatterns = (sources: string[]) => sources.map((source) => new RegExp(source, 'gi'));

const phones: LinkKind = {
  patterns: toPatterns([
    `${PHONE_SIGN}${GAP}${IN_BRACKETS}`,
    `${PHONE_WORD}${GAP}:?${GAP}${IN_BRACKETS}`,
    String.raw`\((\+${DIGIT_RUN})\)`,
    String.raw`\((\d{3}${SEPARATOR}?\d{3}${SEPARATOR}?\d{4}|0\d{10}|[2679]\d{8}|\+\d{1,3}${SEPARATOR}?\d{3,14})\)`,
    String.raw`${PHONE_SIGN}\s{1,8}(\+?${DIGIT_RUN})`,
    String.raw`${PHONE_WORD}${GAP}:${GAP}(\+?${DIGIT_RUN})`,
    String.raw`\+\d{1,3}${SEPARATOR}?\d{3}${SEPARATOR}?\d{3}${SEPARATOR}?\d{4}`,
    String.raw`(?<!\d)0\d{10}(?!\d)`,
    String.raw`${ENGLISH_PHONE_WORD}${GAP}:?${GAP}([679]\d{8})\b`,
    String.raw`${ENGLISH_PHONE_WORD}${GAP}:?${GAP}([29]\d{8})\b`,
    String.raw`\d{3}${SEPARATOR}\d{3}${SEPARATOR}\d{4}`,
    String.raw`(?<!\d)\d{10}(?!\d)`,
  ]),
  accepts: (candidate, found) =>
    isValidPhoneNumber(candidate) && !found.some(({ link }) => link === normalizePhoneForTel(candidate)),
  display: formatPhoneForDisplay,
  link: normalizePhoneForTel,
};

/** Returns each number once, even if the text repeats it. */
export const extractPhoneNumbers = (text: string) => findLinks(text, phones);

export const extractBestPhoneNumber = (text: string): DetectedContactLink | undefined => extractPhoneNumbers(text)[0];

const formatEmailForDisplay = (text: string) => text.replace(/^[^\w@]+|[^\w.]+$/g, '');

const normalizeEmailForMailto = (text: string) => formatEmailForDisplay(text).toLowerCase();

/** An e-mail address does not start inside a word, and no letter follows it. The first rule makes the search faster. */
const ADDRESS = String.raw`(?<!\w)([\w.%+-]{1,64}@[a-z\d.-]{1,253}\.[a-z]{2,63})(?![a-z])`;

export const isValidEmail = (text: string) => new RegExp(`^${ADDRESS}$`, 'i').test(text.trim());

const emails: LinkKind = {
  patterns: toPatterns([
    `\\(❓${GAP}${ADDRESS}${GAP}\\)`,
    String.raw`\(\?${GAP}${ADDRESS}${GAP}\)`,
    String.raw`\(\W{0,8}${ADDRESS}\W{0,8}\)`,
    String.raw`\([\s?\w]{0,64}?${ADDRESS}[\s?\w]{0,64}\)`,
    `(?:email|e-mail|mail)${GAP}:${GAP}${ADDRESS}`,
    String.raw`\b${ADDRESS}\b`,
  ]),
  accepts: () => true,
  display: formatEmailForDisplay,
  link: normalizeEmailForMailto,
};

/** Returns an address twice if the text contains it twice. */
export const extractEmails = (text: string) => (text.includes('@') ? findLinks(text, emails) : []);

export const extractBestEmail = (text: string): DetectedContactLink | undefined => extractEmails(text)[0];
