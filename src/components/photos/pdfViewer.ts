import { withQuery } from '@/core/http';
import { pdfViewerPage } from '@/core/links';

/** Whether the path of the address ends in ".pdf". A signed address has a query after its path. */
export const isPdfAddress = (address: string): boolean => /^[^?#]*\.pdf([?#]|$)/i.test(address);

/** Returns the address of a web page that shows the PDF, because Android's web view can't show one by itself. */
export const pdfViewerAddress = (file: string): string => withQuery(pdfViewerPage, { file });
