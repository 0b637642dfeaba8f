import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** Writes a copy of the picture whose longer side has at most `maxSide` pixels, and resolves with its address. */
export async function saveAsJpeg(uri: string, maxSide: number, quality: number): Promise<string> {
  const context = ImageManipulator.manipulate(uri);
  const original = await context.renderAsync();
  const scale = maxSide / Math.max(original.width, original.height);
  const width = Math.max(1, Math.round(original.width * scale));
  const image = scale < 1 ? await context.resize({ width }).renderAsync() : original;
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  for (const held of new Set([context, original, image])) held.release();
  return saved.uri;
}
