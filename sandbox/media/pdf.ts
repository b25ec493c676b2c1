import type { PDFFont } from 'pdf-lib';

export interface PdfContent {
  title: string;
  subtitle?: string;
  sections: { heading: string; rows: [label: string, value: string][] }[];
}

const [WIDTH, HEIGHT, MARGIN] = [595, 842, 56];

/** The built-in fonts lack letters such as "ş" and "ı": those lose their marks. */
function printable(text: string, font: PDFFont): string {
  const known = new Set(font.getCharacterSet());
  const isKnown = (character: string) => known.has(character.codePointAt(0) ?? 0);
  const plain = (character: string) => [...character.normalize('NFD')].filter(isKnown).join('');
  return [...text.replaceAll('ı', 'i').replaceAll('₺', 'TL')].map((c) => (isKnown(c) ? c : plain(c))).join('');
}

/** An A4 document of labelled values, on as many pages as it needs. */
export async function makePdf({ title, subtitle = '', sections }: PdfContent): Promise<Uint8Array> {
  // Loaded on first use: it would add a fifth of a second to every test file.
  const { PDFDocument, StandardFonts, rgb }: typeof import('pdf-lib') = require('pdf-lib');
  const [navy, grey, white] = [rgb(0.15, 0.22, 0.35), rgb(0.42, 0.45, 0.5), rgb(1, 1, 1)];

  const pdf = await PDFDocument.create();
  pdf.setTitle(title);
  const regular = await pdf.embedFont(StandardFonts.Helvetica);
  const bold = await pdf.embedFont(StandardFonts.HelveticaBold);

  let page = pdf.addPage([WIDTH, HEIGHT]);
  let y = HEIGHT - 64;
  const write = (text: string, x: number, size: number, font: PDFFont, color = navy) =>
    page.drawText(printable(text, font), { x, y, size, font, color });
  const advance = (points: number) => {
    y -= points;
    if (y > MARGIN) return;
    page = pdf.addPage([WIDTH, HEIGHT]);
    y = HEIGHT - MARGIN;
  };

  page.drawRectangle({ x: 0, y: HEIGHT - 120, width: WIDTH, height: 120, color: navy });
  write(title, MARGIN, 24, bold, white);
  advance(26);
  write(subtitle, MARGIN, 12, regular, white);
  advance(30);

  for (const { heading, rows } of sections) {
    advance(44);
    write(heading, MARGIN, 15, bold);
    for (const [label, value] of rows) {
      advance(22);
      write(label, MARGIN, 11, regular, grey);
      write(value, WIDTH * 0.42, 11, bold);
    }
  }
  return pdf.save();
}
