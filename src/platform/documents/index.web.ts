import { simulator } from '../simulator';
import { DOWNLOADS_DIRECTORY, disk } from '../simulator/disk';
import { offerFile } from '../simulator/offerFile';
import type { Documents } from './interface';

export const documents: Documents = {
  async copyToDownloads(path, name) {
    simulator.check('documents.copyToDownloads');
    const copy = `${DOWNLOADS_DIRECTORY}/${name}`;
    await disk.write(copy, await disk.read(path));
    return copy;
  },
  async open(address, mimeType) {
    simulator.perform('documents.open', address, mimeType);
    await offerFile(address, mimeType);
  },
};
