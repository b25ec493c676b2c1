import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { ImagePicker } from './interface';
import { byteLength, requireSource, scaledDown } from './pickedImages';

const JPEG_QUALITY = 0.8;

export const imagePicker: ImagePicker = {
  async pick(request) {
    await requireSource(request);
    const launch = request.source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const { assets } = await launch({ mediaTypes: 'images', allowsEditing: request.cropping, aspect: [1, 1] });
    const asset = assets?.[0];
    if (!asset) return null;

    // A PNG stays one, so that a logo keeps its transparency. All other formats become JPEG, as the service cannot read
    // HEIC, for example.
    const format = asset.mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
    const editor = ImageManipulator.manipulate(asset.uri);
    const { width } = scaledDown(asset.width, asset.height, request.maxSize);
    // The picker reports a size of 0 where the system does not know it.
    const image = await (width > 0 ? editor.resize({ width }) : editor).renderAsync();
    const { uri, base64 = '' } = await image.saveAsync({ format, compress: JPEG_QUALITY, base64: true });
    return {
      path: uri,
      data: base64,
      mime: `image/${format}`,
      filename: asset.fileName ? `${asset.fileName.replace(/\.\w+$/, '')}.${format}` : '',
      size: byteLength(base64),
    };
  },
};
