/** How far texts follow the phone's own text size: as far as the densest screens allow at 320 points. */
export const MAX_TEXT_GROWTH = 1.2;
