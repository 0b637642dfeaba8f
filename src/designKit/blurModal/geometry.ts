import { iPhoneXPadding } from '#/designKit/theme/safeArea';
import type { GetResponsiveValue } from '#/designKit/theme/screenDimensions';

/** What the sheet's content keeps below itself. */
export const CONTENT_PADDING_BOTTOM = 16 + iPhoneXPadding('sm');

/** How far the dome rises above the points where it meets the screen's edges. */
export function getSegmentHeight(getResponsiveValue: GetResponsiveValue): number {
  return getResponsiveValue(48, 'height');
}

/** The diameter at which the dome's circle is drawn, before it is scaled. */
export function getCircleOriginalDiameter(screenHeight: number): number {
  return screenHeight;
}

/** The diameter of the circle whose cap spans the screen exactly. */
export function getCircleFinalDiameter(screenWidth: number, getResponsiveValue: GetResponsiveValue): number {
  const rise = getSegmentHeight(getResponsiveValue);
  return rise + screenWidth ** 2 / (4 * rise);
}

/** Moves a circle that is centred on the bottom edge until its top meets the top of the content. */
export function calculateModalTransformParameters(
  contentHeight: number,
  finalDiameter: number,
  originalDiameter: number,
) {
  const finalTranslateY = finalDiameter / 2 - contentHeight;
  const finalModalScale = finalDiameter / originalDiameter;
  const isTallerThanRadius = finalTranslateY < 0;

  return {
    finalTranslateY,
    finalModalScale,
    initialTranslateY: isTallerThanRadius ? finalDiameter / 8 : 0,
    initialModalScale: isTallerThanRadius ? finalModalScale / 4 : 0,
  };
}
