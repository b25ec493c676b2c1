import { PermissionsAndroid } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { system } from '../system';
import type { Documents } from './interface';

/** From this version of Android on, an app needs no permission to add to the downloads. */
const SCOPED_STORAGE_API_LEVEL = 29;

/**
 * Turns a `file://` address into the plain path that the library needs. An address of Android's media store stays as it
 * is.
 */
const plainPath = (address: string) => (address.startsWith('file://') ? decodeURI(address.slice(7)) : address);

export const documents: Documents = {
  async copyToDownloads(path, name, mimeType) {
    if (system.androidApiLevel < SCOPED_STORAGE_API_LEVEL) {
      await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
    }
    return BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', plainPath(path));
  },
  async open(address, mimeType) {
    if (system.isAndroid) await BlobUtil.android.actionViewIntent(plainPath(address), mimeType);
    else await BlobUtil.ios.openDocument(plainPath(address));
  },
};
