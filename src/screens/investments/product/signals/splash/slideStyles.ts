/*
 * Keeps the colours shared by the introduction's screen and slides in one place.
 */
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';

export const BACKGROUND_COLOR = Colors.Supporting.background;

/** The boxes of the introduction. */
export const boxColors = {
  borderColor: Colors.Supporting.lightRoyalBlue,
  backgroundColor: colorOfOpacity(Colors.Primary.white, 0.3),
};
