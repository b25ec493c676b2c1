/*
 * Gives a screen the photos of one property and the ways to add and remove one. Both changes take
 * their turn through changePhotos and run inside attempt, which gets the log line and the message
 * for a failure. The photos are read from the valuation's property and not kept here. A change is
 * handed to changePhotoList as a function from the present list to the new one.
 */
import { useConfirm } from '@/components';
import { useLanguageContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { attempt, type Step } from '@/core/requests';
import { imagePicker } from '@/platform/imagePicker';
import type { PickedImage } from '@/platform/imagePicker/interface';
import { changePhotoList, uploadImage } from '../api';
import { photosOf } from '../storedProperty';
import type { Valuation } from '../useValuation';
import { changePhotos, useArePhotosChanging } from './photoChanges';

const LONGEST_SIDE = 1200;
/**
 * The limit itself is allowed: a photo is refused only above 100,000,000.
 */
const LARGEST_FILE = 100_000_000;

export type PhotoList = ReturnType<typeof usePhotoList>;

export function usePhotoList(propertyId: number, { property }: Valuation) {
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const confirm = useConfirm();
  // This covers a change that another screen of the same property started, too.
  const isBusy = useArePhotosChanging(propertyId);

  async function upload({ filename, mime, data }: PickedImage, step: Step) {
    // An empty name counts as missing. The replacement starts with the time in milliseconds.
    const FileName = filename || `${Date.now()}${user?.information.id.value}`;
    const image = { FileName, ImageBase64: `data:${mime};base64,${data}`, Path: `properties/${propertyId}` };
    // The upload comes first because the list needs its address. If it fails, the list is left as
    // it was.
    const address = await step(() => uploadImage(image, { language }));
    await changePhotoList(propertyId, (photos) => [...photos, address], language, step);
  }

  /** Picking can fail, for example if the photo is only in the cloud. This is reported like a failed upload. */
  async function pickAndUpload(step: Step) {
    const photo = await imagePicker.pick({ source: 'library', maxSize: LONGEST_SIDE });
    // Picking nothing is not a failure, so it ends without a message.
    if (!photo) return;
    if (photo.size > LARGEST_FILE) return showMessage({ message: t.locale.max_file_size, type: 'default' });
    await upload(photo, step);
  }
  const uploadReport = {
    logLine: 'Error during image upload or file list update process:',
    failureMessage: t.locale.support_error,
  };

  /** Takes the photo off the property's list. The file itself stays with the service. */
  async function remove(address: string) {
    const { p_contiuneDelete_1: warning, delete_photo: question, yes, no } = t.locale;
    // The question comes before the turn is taken, so an open dialog doesn't make the list busy.
    if (!(await confirm(warning, question, yes, 'destructive', no))) return;
    const report = { logLine: 'Error deleting file:', failureMessage: t.locale.support_error };
    // Every entry with this address goes: without 'a', the list a, b, a becomes b.
    const withoutIt = (photos: string[]) => photos.filter((other) => other !== address);
    await changePhotos(propertyId, () =>
      attempt((step) => changePhotoList(propertyId, withoutIt, language, step), report),
    );
  }

  return {
    photos: photosOf(property?.Files),
    isBusy,
    // The turn is taken before the picker opens. The list is therefore busy while the user picks,
    // and a second call returns without opening another picker.
    add: () => changePhotos(propertyId, () => attempt(pickAndUpload, uploadReport)),
    remove,
  };
}
