import { useConfirm } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { attempt } from '@/core/requests';
import { imagePicker } from '@/platform/imagePicker';
import type { PickedImage } from '@/platform/imagePicker/interface';
import { saveFiles, uploadImage } from '../api';
import { inTime } from '../inTime';
import { photosOf } from '../storedProperty';
import type { Valuation } from '../useValuation';
import { changePhotos, useArePhotosChanging } from './photoChanges';

const LONGEST_SIDE = 1200;
const LARGEST_FILE = 100_000_000;
/** A large photo takes minutes where there is hardly a network. */
const LONGEST_UPLOAD_MS = 15 * 60_000;

export type PhotoList = ReturnType<typeof usePhotoList>;

/** The property's photos. */
export function usePhotoList(propertyId: number, { property, changeProperty }: Valuation) {
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const confirm = useConfirm();
  const isBusy = useArePhotosChanging(propertyId);
  const photos = photosOf(property?.Files);

  async function save(list: string[]) {
    const files = JSON.stringify(list);
    await inTime((signal) => saveFiles({ files, propertyId }, { language, signal }));
    changeProperty({ Files: files });
  }

  async function upload({ filename, mime, data }: PickedImage) {
    const FileName = filename || `${Date.now()}${user?.information.id.value}`;
    const image = { FileName, ImageBase64: `data:${mime};base64,${data}`, Path: `properties/${propertyId}` };
    const address = await inTime((signal) => uploadImage(image, { language, signal }), LONGEST_UPLOAD_MS);
    await save([...photos, address]);
  }

  async function pickAndUpload() {
    const photo = await imagePicker.pick({ source: 'library', maxSize: LONGEST_SIDE });
    if (!photo) return;
    if (photo.size > LARGEST_FILE) return showMessage({ message: t.locale.max_file_size, type: 'default' });

    await attempt(() => upload(photo), {
      logLine: 'Error during image upload or file list update process:',
      failureMessage: t.locale.support_error,
    });
  }

  /** The file itself stays with the service. */
  async function remove(address: string) {
    const { p_contiuneDelete_1: warning, delete_photo: question, yes, no } = t.locale;
    if (!(await confirm(warning, question, yes, 'destructive', no))) return;
    const others = photos.filter((other) => other !== address);
    const report = { logLine: 'Error deleting file:', failureMessage: t.locale.support_error };
    await changePhotos(propertyId, () => attempt(() => save(others), report));
  }

  // A photo may be in the cloud only, and fail to come.
  const report = { logLine: 'ImagePicker error:', failureMessage: t.locale.support_error };
  const add = () => changePhotos(propertyId, () => attempt(pickAndUpload, report));

  return { photos, isBusy, add, remove };
}
