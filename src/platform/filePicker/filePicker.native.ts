import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { FilePicker } from './types';

export const filePicker: FilePicker = {
  async pickImage({ base64 } = {}) {
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: ['images'],
      base64,
      // iPhones store photographs in a format of their own, which banks don't take.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    });
    const asset = assets?.[0];
    if (!asset) {
      return null;
    }
    return {
      uri: asset.uri,
      name: asset.fileName ?? undefined,
      type: asset.mimeType,
      size: asset.fileSize,
      base64: asset.base64 ?? undefined,
    };
  },
  async pickDocument() {
    const { assets } = await getDocumentAsync({ copyToCacheDirectory: true });
    const asset = assets?.[0];
    if (!asset) {
      return null;
    }
    const { uri, name, mimeType } = asset;
    // Android doesn't know the size of every document, but that of its copy.
    return { uri, name, type: mimeType, size: asset.size ?? new File(uri).size };
  },
};
