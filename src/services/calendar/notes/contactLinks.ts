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
  /** In order of trust. The first group, if there is one, is the number or address itself. */
  patterns: readonly RegExp[];
  accepts(candidate: string, found: readonly DetectedContactLink[]): boolean;
  display(candidate: string): string;
  link(candidate: string): string;
}

/** In order of pattern, then of position. A match that overlaps or touches an earlier one is passed over. */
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

const phones: LinkKind = {
  patterns: [
    /(?:📞|📱|☎\uFE0F?)\s*\(([^)]+)\)/g,
    /(?:phone|tel|mobile|call|görüşme)\s*:?\s*\(([^)]+)\)/gi,
    /\((\+[\d\s.-]+)\)/g,
    /\((\d{3}[\s.-]?\d{3}[\s.-]?\d{4}|0\d{10}|[2679]\d{8}|\+\d{1,3}[\s.-]?\d{3,})\)/g,
    /(?:📞|📱|☎\uFE0F?)\s+(\+?[\d\s.-]+)/g,
    /(?:phone|tel|mobile|call|görüşme)\s*:\s*(\+?[\d\s.-]+)/gi,
    /\+\d{1,3}[\s.-]?\d{3}[\s.-]?\d{3}[\s.-]?\d{4}/g,
    /(?<!\d)0\d{10}(?!\d)/g,
    /(?:phone|tel|mobile|call)\s*:?\s*([679]\d{8})\b/gi,
    /(?:phone|tel|mobile|call)\s*:?\s*([29]\d{8})\b/gi,
    /\d{3}[\s.-]\d{3}[\s.-]\d{4}/g,
    /(?<!\d)\d{10}(?!\d)/g,
  ],
  accepts: (candidate, found) =>
    isValidPhoneNumber(candidate) && !found.some(({ link }) => link === normalizePhoneForTel(candidate)),
  display: formatPhoneForDisplay,
  link: normalizePhoneForTel,
};

/** Each number once, however often it is written. */
export const extractPhoneNumbers = (text: string) => findLinks(text, phones);

const formatEmailForDisplay = (text: string) => text.replace(/^[^\w@]+|[^\w.]+$/g, '');

const normalizeEmailForMailto = (text: string) => formatEmailForDisplay(text).toLowerCase();

const ADDRESS = String.raw`([\w.%+-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,})`;

const emails: LinkKind = {
  patterns: [
    `\\(❓\\s*${ADDRESS}\\s*\\)`,
    String.raw`\(\?\s*${ADDRESS}\s*\)`,
    String.raw`\(\W*${ADDRESS}\W*\)`,
    String.raw`\([\s?\w]*?${ADDRESS}[\s?\w]*\)`,
    String.raw`(?:email|e-mail|mail)\s*:\s*${ADDRESS}`,
    String.raw`\b${ADDRESS}\b`,
  ].map((source) => new RegExp(source, 'gi')),
  accepts: () => true,
  display: formatEmailForDisplay,
  link: normalizeEmailForMailto,
};

/** An address that is written twice is found twice. */
export const extractEmails = (text: string) => (text.includes('@') ? findLinks(text, emails) : []);
