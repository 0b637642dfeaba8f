import type { ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

export const BOTTOM_RIGHT_ICON_BACKGROUND = Colors.Primary.black;
export const BOTTOM_RIGHT_ICON_COLOR = Colors.Primary.white;

const OVERHANG = 4;

export function imageDynamicStyle(width: number): ViewStyle {
  return { width, height: width };
}

/** For an image that follows another in a column: lays it over that one's lower right corner. */
export function imageWrapperDynamicStyle(width: number): ViewStyle {
  return { ...imageDynamicStyle(width), alignSelf: 'flex-end', marginTop: OVERHANG - width, marginRight: -OVERHANG };
}
