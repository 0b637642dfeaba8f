/** The address of the same picture, scaled down by the content service to at most `width` pixels. */
export const capContentfulImageWidth = (imageUrl: string, width: number): string =>
  `${imageUrl}${imageUrl.includes('?') ? '&' : '?'}w=${width}`;
