import type { ImageSourcePropType } from 'react-native';
import { imageTable } from '#/assets/images/imageTable';
import { type ImageType, isImageType } from './ImageType';

/** Names also arrive in data, so any text is taken; an unknown one gives a neutral picture. */
type ImageName = ImageType | (string & {});

function findImage(name: ImageName) {
  return imageTable[isImageType(name) ? name : 'placeholder'];
}

export function getImage(name: ImageName): ImageSourcePropType {
  const [source] = findImage(name);
  return source;
}

/** The size in points that a picture was drawn for. Its file has more pixels than that. */
export function getImageSize(name: ImageName): { width: number; height: number } {
  const [, width, height] = findImage(name);
  return { width, height };
}
