/*
 * Scales the cover's measures in proportion to the screen height: 251 by 418 at 667, 502 by 836 at
 * 1334.
 */
import { Theme } from '#/designKit/theme/Theme';

const REFERENCE_HEIGHT = 667;

const scaled = (size: number) => (screenHeight: number) => (size * screenHeight) / REFERENCE_HEIGHT;

export const getLaiseeCoverImageWidth = scaled(251);
export const getLaiseeCoverImageHeight = scaled(418);
export const getLaiseeCoverImageBorderRadius = scaled(Theme.borderRadius.xl);
