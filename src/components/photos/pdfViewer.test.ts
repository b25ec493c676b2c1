import { isPdfAddress, pdfViewerAddress } from './pdfViewer';

test.each([
  ['https://files.test/a.pdf', true],
  ['https://files.test/a.PDF', true],
  ['https://files.test/a.pdf?token=b.c', true],
  ['https://files.test/a.jpg?name=b.pdf', false],
  ['https://files.test/a.pdf.png', false],
])('%s is a PDF: %s', (address, isPdf) => {
  expect(isPdfAddress(address)).toBe(isPdf);
});

test("a document's own query does not become the viewer's", () => {
  const file = 'https://files.test/a.pdf?x=1&file=other#page=2';
  expect([...new URL(pdfViewerAddress(file), 'https://site.test').searchParams]).toEqual([['file', file]]);
});
