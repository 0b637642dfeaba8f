import { cubicBezier } from 'react-native-reanimated';
import { Spacings } from '#/designKit/theme/Spacings';

export const TOOLTIP_WIDTH = 260;
export const ARROW_SIZE = 13;
export const TOOLTIP_MARGIN = Spacings.ML;
export const TOOLTIP_DEFAULT_PADDING = Spacings.ML / 2;
export const TOOLTIP_DELAY = 100;
export const TOOLTIP_EASE = cubicBezier(0.42, 0, 0.58, 1);
