import { imagePicker } from '@/platform/imagePicker';
import type { ImageRequest, PickedImage } from '@/platform/imagePicker/interface';
import { system } from '@/platform/system';

/** Lets the user pick a square picture. Returns `null` if the user cancels or the picker fails. */
export async function pickPicture(source: ImageRequest['source'], maxSize: number): Promise<PickedImage | null> {
  // A picker cannot open over a menu that is still closing.
  const libraryDelay = system.isIOS ? 500 : 0;
  await new Promise((resolve) => setTimeout(resolve, source === 'camera' ? 1000 : libraryDelay));
  try {
    const image = await imagePicker.pick({ source, maxSize, cropping: true });
    return image?.data ? image : null;
  } catch (error) {
    console.error(source === 'camera' ? 'Camera error:' : 'Image picker error:', error);
    return null;
  }
}
