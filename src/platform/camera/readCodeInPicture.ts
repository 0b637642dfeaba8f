import { scanFromURLAsync } from 'expo-camera';

export async function readCodeInPicture(uri: string): Promise<string | undefined> {
  const [found] = await scanFromURLAsync(uri, ['qr']);
  return found?.data;
}
