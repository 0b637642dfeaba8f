import { scanFromURLAsync } from 'expo-camera';
import { File } from 'expo-file-system';
import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import { saveAsJpeg } from '#/platform/filePicker/saveAsJpeg';

const LONGEST_SIDE = 1000;
const QUALITY = 0.9;

async function readByItself(uri: string): Promise<string | undefined> {
  const [{ decode }, { default: readQr }] = await Promise.all([import('jpeg-js'), import('jsqr')]);
  const copy = await saveAsJpeg(uri, LONGEST_SIDE, QUALITY);
  try {
    const { data, width, height } = decode(await new File(copy).bytes(), { useTArray: true });
    return readQr(new Uint8ClampedArray(data), width, height)?.data;
  } finally {
    await pickedFiles.remove(copy);
  }
}

/** On a phone without Google's store, like many from the mainland, the camera library refuses to look at pictures. */
export async function readCodeInPicture(uri: string): Promise<string | undefined> {
  const found = await scanFromURLAsync(uri, ['qr']).catch(() => undefined);
  return found ? found[0]?.data : readByItself(uri);
}
