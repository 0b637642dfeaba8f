/*
 * Passes on the image table with a check for its own keys, so an inherited name like 'toString' is
 * refused.
 */
import { ImageType } from '#/assets/images/imageTable';

export { ImageType };

export function isImageType(name: unknown): name is ImageType {
  return typeof name === 'string' && Object.hasOwn(ImageType, name);
}
