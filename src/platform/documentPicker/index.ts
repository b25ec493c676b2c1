import { getDocumentAsync } from 'expo-document-picker';
import type { DocumentPicker } from './interface';

export const documentPicker: DocumentPicker = {
  pick: async (types) => (await getDocumentAsync({ type: types, copyToCacheDirectory: true })).assets?.[0] ?? null,
};
