import { findCode } from './browser/findCode';

export async function readCodeInPicture(uri: string): Promise<string | undefined> {
  const picture = await createImageBitmap(await (await fetch(uri)).blob());
  return findCode(picture, picture.width, picture.height);
}
