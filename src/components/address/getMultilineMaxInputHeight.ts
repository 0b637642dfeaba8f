import type { GetResponsiveFontValue } from '#/designKit/theme/screenDimensions';
import { getFonts } from '#/designKit/typography/getFonts';

const LINE_HEIGHT = 1.125;

export const getMultilineMaxInputHeight = (getResponsiveFontValue: GetResponsiveFontValue, lines = 6) =>
  getFonts(getResponsiveFontValue).H3BoldBlack.fontSize * LINE_HEIGHT * lines;
