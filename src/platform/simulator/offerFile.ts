import { disk } from './disk';
import { element, hasPage } from './page';

/** Hands a file of the simulated disk to the person at the browser, as a download. */
export async function offerFile(path: string, mimeType?: string): Promise<void> {
  const bytes = await disk.read(path);
  if (!hasPage) return;
  const href = URL.createObjectURL(new Blob([bytes.slice()], { type: mimeType }));
  Object.assign(element('a', ''), { href, download: path.split('/').at(-1) }).click();
  URL.revokeObjectURL(href);
}
