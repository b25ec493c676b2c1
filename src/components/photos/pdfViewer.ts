import { withQuery } from '@/core/http';
import { pdfViewerPage } from '@/core/links';

/** By the path's extension: a signed address goes on with a query. */
export const isPdfAddress = (address: string): boolean => /^[^?#]*\.pdf([?#]|$)/i.test(address);

/** Android's web view shows no PDF by itself. */
export const pdfViewerAddress = (file: string): string => withQuery(pdfViewerPage, { file });
