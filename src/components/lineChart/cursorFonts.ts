/*
 * Names the cursor label's text styles: bold for values, light for times.
 */
import type { FontType } from '#/designKit/typography/FontType';

export const CURSOR_BASE_FONT: FontType = 'Label2LightGrey700';
export const CURSOR_BOLD_FONT: FontType = 'Label2BoldBlack';
