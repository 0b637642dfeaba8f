/*
 * Animates a fractional tab position and turns it into a style through `interpolateGeometry`. A
 * change of the selected index starts a slide, and the returned `slideTo` lets a caller start one
 * too.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { EASE_OUT } from '#/platform/animation/motion';
import { interpolateGeometry, type TabGeometry } from './tabGeometry';

const SLIDE_DURATION = 220;

/** Slides an indicator to the selected tab; with none selected (index -1) it is hidden. */
export function useTabIndicator(tabs: readonly TabGeometry[], selectedIndex: number, minimumWidth = 0) {
  const position = useSharedValue(selectedIndex);

  function slideTo(index: number) {
    // With -1 the position stays where it was, and only the opacity changes.
    if (index >= 0) position.set(withTiming(index, { duration: SLIDE_DURATION, easing: EASE_OUT }));
  }
  // As an effect event it stays out of the dependencies, so only a new index starts the slide.
  const followSelection = useEffectEvent(slideTo);
  useEffect(() => followSelection(selectedIndex), [selectedIndex]);

  const indicatorStyle = useAnimatedStyle(() => {
    const { x, width } = interpolateGeometry(tabs, position.get());
    return { width: width || minimumWidth, opacity: selectedIndex < 0 ? 0 : 1, transform: [{ translateX: x }] };
  });
  return { indicatorStyle, slideTo };
}
