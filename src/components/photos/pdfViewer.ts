import { withQuery } from '@/core/http';
import { pdfViewerPage } from '@/core/links';

/** Tells a PDF by the extension of the address's path. A signed address has a query after it. */
export const isPdfAddress = (address: string): boolean => /^[^?#]*\.pdf([?#]|$)/i.test(address);

/** Returns the address of a web page that shows the PDF, because Android's web view can't show one by itself. */
export const pdfViewerAddress = (file: string): string => withQuery(pdfViewerPage, { file });
