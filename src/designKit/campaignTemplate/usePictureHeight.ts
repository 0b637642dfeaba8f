import { type DerivedValue, Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getDefaultImageHeight, getMaxImageHeight, getMinImageHeight } from './imageHeights';

const SCROLL_STOPS = [-230, 0, 80];

/** The style of a picture over the top of a page, which grows when the page is pulled and shrinks when it scrolls. */
export function usePictureHeight(scrollValue: DerivedValue<number>) {
  const { selectOnScreenHeightSize } = useDimensions();
  const heights = [getMaxImageHeight, getDefaultImageHeight, getMinImageHeight].map((getHeight) =>
    getHeight(selectOnScreenHeightSize),
  );
  return useAnimatedStyle(() => ({
    height: interpolate(scrollValue.get(), SCROLL_STOPS, heights, Extrapolation.CLAMP),
  }));
}
