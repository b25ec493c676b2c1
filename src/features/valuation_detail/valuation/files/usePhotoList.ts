import { useConfirm } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { attempt, useWrite } from '@/core/requests';
import { imagePicker } from '@/platform/imagePicker';
import type { PickedImage } from '@/platform/interfaces/imagePicker';
import { saveFiles, uploadImage } from '../api';
import { photosOf } from '../storedProperty';
import type { Valuation } from '../useValuation';

const LONGEST_SIDE = 1200;
const LARGEST_FILE = 100_000_000;

export type PhotoList = ReturnType<typeof usePhotoList>;

/**
 * The property's photos. Each change sends the whole list, so only one runs at a time. The screen holds this, because an
 * upload outlasts the tab.
 */
export function usePhotoList({ property, changeProperty }: Valuation) {
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const confirm = useConfirm();
  const change = useWrite();
  const photos = photosOf(property?.Files);

  async function save(propertyId: number, list: string[]) {
    const files = JSON.stringify(list);
    await saveFiles({ files, propertyId }, language);
    changeProperty({ Files: files });
  }

  async function upload(propertyId: number, { filename, mime, data }: PickedImage) {
    const FileName = filename || `${Date.now()}${user?.information.id.value}`;
    const image = { FileName, ImageBase64: `data:${mime};base64,${data}`, Path: `properties/${propertyId}` };
    await save(propertyId, [...photos, await uploadImage(image, language)]);
  }

  async function pickAndUpload() {
    const photo = await imagePicker.pick({ source: 'library', maxSize: LONGEST_SIDE });
    if (!photo || !property) return;
    if (photo.size > LARGEST_FILE) return showMessage({ message: t.locale.max_file_size, type: 'default' });

    await attempt(() => upload(property.Id, photo), {
      logLine: 'Error during image upload or file list update process:',
      failureMessage: t.locale.support_error,
    });
  }

  /** The file itself stays with the service. */
  async function remove(address: string) {
    const { p_contiuneDelete_1: warning, delete_photo: question, yes, no } = t.locale;
    if (!property || !(await confirm(warning, question, yes, 'destructive', no))) return;
    const others = photos.filter((other) => other !== address);
    await change.run(() => save(property.Id, others), { logLine: 'Error deleting file:' });
  }

  const add = () => change.run(pickAndUpload, { logLine: 'ImagePicker error:' });

  return { photos, isBusy: change.isBusy, add, remove };
}
