/*
 * Draws a still placeholder for text: a short bar, a full-width bar of double height and a bar of
 * middling width, spaced by a fixed gap. It takes no props, so a caller that needs more room
 * repeats it.
 */
import { View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The outer bars have this height and the middle one twice as much, 32.
 */
const LOADING_HEIGHT = 16;

/** Three bars in the place of what is still loading. */
export function RewardLoading() {
  return (
    <View style={{ gap: Spacings.S }}>
      <RectangleLoadingSkeleton width="60%" height={LOADING_HEIGHT} borderRadius="m" />
      <RectangleLoadingSkeleton width="100%" height={2 * LOADING_HEIGHT} borderRadius="m" />
      <RectangleLoadingSkeleton width="80%" height={LOADING_HEIGHT} borderRadius="m" />
    </View>
  );
}
