import { useState } from 'react';
import { useConfirm } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { PropertyRecord } from '@/core/records/property';
import { imagePicker } from '@/platform/imagePicker';
import type { PickedImage } from '@/platform/interfaces/imagePicker';
import { saveFiles, uploadImage } from '../api';
import { photosOf } from '../storedProperty';

const LONGEST_SIDE = 1200;
const LARGEST_FILE = 100_000_000;

/** The property's photos. Each change sends the whole list, so only one runs at a time. */
export function usePhotoList({ Id: propertyId, Files }: PropertyRecord, onSaved: (files: string) => void) {
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const confirm = useConfirm();
  const [isBusy, setIsBusy] = useState(false);
  const photos = photosOf(Files);

  async function whileBusy(change: () => Promise<unknown>, failureLog: string) {
    setIsBusy(true);
    await change().catch((error: unknown) => console.error(failureLog, error));
    setIsBusy(false);
  }

  async function save(list: string[]): Promise<boolean> {
    const files = JSON.stringify(list);
    const isSaved = await saveFiles({ files, propertyId }, language);
    if (isSaved) onSaved(files);
    return isSaved;
  }

  async function upload({ filename, mime, data }: PickedImage): Promise<boolean> {
    const FileName = filename || `${Date.now()}${user?.information.id.value}`;
    const image = { FileName, ImageBase64: `data:${mime};base64,${data}`, Path: `properties/${propertyId}` };
    const address = await uploadImage(image, language);
    return !!address && save([...photos, address]);
  }

  async function pickAndUpload() {
    const photo = await imagePicker.pick({ source: 'library', maxSize: LONGEST_SIDE });
    if (!photo) return;
    if (photo.size > LARGEST_FILE) return showMessage({ message: t.locale.max_file_size, type: 'default' });

    const isAdded = await upload(photo).catch((error: unknown) => {
      console.error('Error during image upload or file list update process:', error);
      return false;
    });
    if (!isAdded) showMessage({ message: t.locale.support_error, type: 'danger' });
  }

  /** The file itself stays with the service. */
  async function remove(address: string) {
    const { p_contiuneDelete_1: warning, delete_photo: question, yes, no } = t.locale;
    if (!(await confirm(warning, question, yes, 'destructive', no))) return;
    await whileBusy(() => save(photos.filter((other) => other !== address)), 'Error deleting file:');
  }

  return { photos, isBusy, add: () => whileBusy(pickAndUpload, 'ImagePicker error:'), remove };
}
