import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** Writes a copy of the picture whose longer side has at most `maxSide` pixels, and resolves with its address. */
export async function saveAsJpeg(uri: string, maxSide: number, quality: number): Promise<string> {
  // Made small as it is read: whole, a large photo is more than Safari on an iPhone draws, or a small phone holds.
  const context = ImageManipulator.manipulate(uri, { maxWidth: maxSide, maxHeight: maxSide });
  const image = await context.renderAsync();
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  for (const held of [context, image]) held.release();
  return saved.uri;
}
