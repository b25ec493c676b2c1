import { withQuery } from '@/core/http';
import { settings } from '@/core/settings';

/** By the path's extension: a signed address goes on with a query. */
export const isPdfAddress = (address: string): boolean => /^[^?#]*\.pdf([?#]|$)/i.test(address);

/** Android's web view shows no PDF by itself. The production site's viewer serves every environment. */
export const pdfViewerAddress = (file: string): string =>
  withQuery(`${settings.productionWebsiteUrl}/pdf/web/viewer.html`, { file });
