import type { SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';

/** With the page pulled down. */
export const getMaxImageHeight = (select: SelectOnScreenHeightSize) => select({ LARGE: 450, MEDIUM: 450, SMALL: 430 });

/** With the page at rest. */
export const getDefaultImageHeight = (select: SelectOnScreenHeightSize) =>
  select({ LARGE: 220, MEDIUM: 220, SMALL: 200 });

/** With the page scrolled up. */
export const getMinImageHeight = (select: SelectOnScreenHeightSize) => select({ LARGE: 136, MEDIUM: 136, SMALL: 116 });
