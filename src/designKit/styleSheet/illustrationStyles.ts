/*
 * Gives illustrations a square size chosen by the height class of the screen, along with the
 * spacing around them. The selector functions are passed in, so nothing here reads the screen
 * itself.
 */
import { Spacings } from '#/designKit/theme/Spacings';
import type { GetResponsiveValue, SelectOnScreenHeightSize } from '#/designKit/theme/screenDimensions';

/**
 * Side lengths by use and height class. A new entry here also becomes a valid IllustrationSize,
 * since the type is derived from the keys.
 */
const SIDES = {
  FULL_PAGE: { LARGE: 200, MEDIUM: 176, SMALL: 136 },
  KEY_MOMENT: { LARGE: 240, MEDIUM: 208, SMALL: 160 },
  DRAWER: { LARGE: 144, MEDIUM: 128, SMALL: 104 },
  MODULE: { LARGE: 112, MEDIUM: 104, SMALL: 88 },
};

export type IllustrationSize = keyof typeof SIDES;

/**
 * Width and height are the same number: DRAWER on a SMALL height gives 104 by 104.
 */
export function getIllustrationSizeMap(size: IllustrationSize, selectOnScreenHeightSize: SelectOnScreenHeightSize) {
  const side = selectOnScreenHeightSize(SIDES[size]);
  return { width: side, height: side };
}

/** Nothing uses it yet. */
export function createDynamicIllustrationStyle(selectOnScreenHeightSize: SelectOnScreenHeightSize) {
  const image = (size: IllustrationSize) =>
    ({ ...getIllustrationSizeMap(size, selectOnScreenHeightSize), alignSelf: 'center' }) as const;

  return {
    fullPageImage: image('FULL_PAGE'),
    keyMomentImage: image('KEY_MOMENT'),
    drawerImage: image('DRAWER'),
    moduleImage: image('MODULE'),
    imageContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: selectOnScreenHeightSize<number>({ LARGE: Spacings.L, MEDIUM: Spacings.L, SMALL: Spacings.M }),
    },
  } as const;
}

/** The space above the picture of a page that has no top bar. */
export function getFullScreenImageTopPadding(getResponsiveValue: GetResponsiveValue): number {
  // Scales 96 by the height of the screen, not its width.
  return getResponsiveValue(96, 'height');
}
