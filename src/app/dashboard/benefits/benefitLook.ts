import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';

export const BENEFIT_GRADIENT: GradientColors = [Colors.Supporting.selection, Colors.Primary.white];

/** In place of a figure that could not be read. */
export const NO_FIGURE = '--';
