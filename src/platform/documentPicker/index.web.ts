import { base64 } from '../base64';
import { simulator } from '../simulator';
import { chooseFile } from '../simulator/chooseFile';
import { CACHE_DIRECTORY, disk } from '../simulator/disk';
import type { DocumentPicker } from './interface';

export const documentPicker: DocumentPicker = {
  async pick(types) {
    simulator.perform('documentPicker.pick', types);
    const file = await chooseFile(types);
    if (!file) return null;
    const uri = `${CACHE_DIRECTORY}/${encodeURIComponent(file.name)}`;
    const bytes = base64.decode(file.base64);
    await disk.write(uri, bytes);
    return { uri, name: file.name, mimeType: file.mimeType, size: bytes.length };
  },
};
