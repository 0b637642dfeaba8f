import { getImage, getImageSize } from './getImage';

export type Images = { getImage: typeof getImage; getImageSize: typeof getImageSize };

/** For components that the start needs. In a browser the table of all pictures arrives after them. */
export const useImages = (): Images | undefined => ({ getImage, getImageSize });
