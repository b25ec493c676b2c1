import { simulator } from '../simulator';
import { chooseFile } from '../simulator/chooseFile';
import { element, hasPage } from '../simulator/page';
import type { ImagePicker, ImageRequest } from './interface';
import { byteLength, requireSource, scaledDown } from './pickedImages';

/** Scales the image down. With `cropping`, keeps only its middle, whereas a phone lets the user choose the part. */
async function fitted(address: string, mime: string, { maxSize, cropping }: ImageRequest) {
  const image = Object.assign(new Image(), { src: address });
  await image.decode();
  const side = Math.min(image.width, image.height);
  const { width, height } = cropping ? { width: side, height: side } : image;
  const canvas = Object.assign(element('canvas', ''), scaledDown(width, height, maxSize));
  const [left, top] = [(image.width - width) / 2, (image.height - height) / 2];
  canvas.getContext('2d')?.drawImage(image, left, top, width, height, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL(mime);
}

export const imagePicker: ImagePicker = {
  async pick(request) {
    simulator.perform('imagePicker.pick', request);
    await requireSource(request);
    const file = await chooseFile(['image/*']);
    if (!file) return null;
    const mime = file.mimeType === 'image/png' ? file.mimeType : 'image/jpeg';
    const original = `data:${file.mimeType};base64,${file.base64}`;
    const path = hasPage ? await fitted(original, mime, request) : original;
    const data = path.slice(path.indexOf(',') + 1);
    return { path, data, mime, filename: file.name, size: byteLength(data) };
  },
};
