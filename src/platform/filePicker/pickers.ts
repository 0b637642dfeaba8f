import { getDocumentAsync } from 'expo-document-picker';
import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { Choice, Pickers } from './types';

// Below full quality the phone hands over a JPEG, whatever its camera stores.
const PICTURE_OPTIONS = { mediaTypes: 'images', quality: 0.9 } as const;

function pictureIn({ assets }: ImagePickerResult): Choice | undefined {
  const [picture] = assets ?? [];
  return picture && { uri: picture.uri, name: picture.fileName, type: picture.mimeType };
}

export const pickers: Pickers = {
  camera: async () => pictureIn(await launchCameraAsync(PICTURE_OPTIONS)),
  photos: async () => pictureIn(await launchImageLibraryAsync(PICTURE_OPTIONS)),
  async documents(types) {
    const { assets } = await getDocumentAsync({ type: types && [...types], base64: false });
    const [file] = assets ?? [];
    return file && { uri: file.uri, name: file.name, type: file.mimeType };
  },
};
