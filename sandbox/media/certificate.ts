/*
 * Builds a diploma as one SVG string, 800 by 560, in which later shapes cover earlier ones, so the
 * lettering and the seal follow both rectangles.
 */
import { circle, escapeMarkup, rect, svg } from './markup';

/**
 * Escapes its text, since title and holder come from the caller.
 */
const centred = (y: number, size: number, text: string) =>
  `<text x="400" y="${y}" font-family="serif" font-size="${size}" fill="#263859" text-anchor="middle">${escapeMarkup(text)}</text>`;

/** A scanned diploma. */
export function drawCertificate(title: string, holder: string): string {
  return svg(
    800,
    560,
    rect(0, 0, 800, 560, '#b9975b'),
    rect(18, 18, 764, 524, '#fdfaf1'),
    centred(140, 30, 'CERTIFICATE'),
    centred(250, 54, holder),
    centred(330, 30, title),
    circle(400, 440, 46, '#b9975b'),
    circle(400, 440, 34, '#d9bd88'),
  );
}
