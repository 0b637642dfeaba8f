import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedReaction, useDerivedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimatedTopNavBarComponent } from '#/designKit/topNavBar/AnimatedTopNavBarComponent';
import type { AnimatedTopNavBarComponentProps } from '#/designKit/topNavBar/types';
import { AnimatedTopNavBarContext } from './AnimatedTopNavBarContext';
import { getInterpolationConfig, getVisibility } from './layerVisibility';

export const TOP_NAV_BAR_Z_INDEX = 100;

export type AnimatedTopNavBarProps = Omit<AnimatedTopNavBarComponentProps, 'visibility'> & {
  /** The layer's place in the stack, from 0 at the bottom. */
  order: number;
};

/** One layer of a header that changes as the page scrolls. */
export function AnimatedTopNavBar({ order, ...bar }: AnimatedTopNavBarProps) {
  const { scrollY, triggers, topNavBarVisibilities, isTopNavBarFloating, addTopNavBar, setTopNavBarHeight } =
    use(AnimatedTopNavBarContext);

  const config = getInterpolationConfig(order, triggers, topNavBarVisibilities);
  const visibility = useDerivedValue(() => getVisibility(order, config, scrollY.get()));
  useEffect(() => addTopNavBar(order, visibility), [addTopNavBar, order, visibility]);

  // Layers may differ in theme: the status bar follows the one that shows.
  const [isShown, setIsShown] = useState(order === 0);
  useAnimatedReaction(
    () => visibility.get() >= 0.5,
    (isShownNow, wasShown) => {
      if (isShownNow !== wasShown) scheduleOnRN(setIsShown, isShownNow);
    },
  );

  const isInFlow = order === 0 && !isTopNavBarFloating;

  return (
    <View
      style={[styles.layer, !isInFlow && styles.floating]}
      onLayout={(event) => order === 0 && setTopNavBarHeight(event.nativeEvent.layout.height)}
    >
      <AnimatedTopNavBarComponent
        {...bar}
        visibility={visibility}
        withManagedStatusBar={bar.withManagedStatusBar || !isShown}
        refreshStatusBar={bar.refreshStatusBar && isShown}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { left: 0, right: 0, zIndex: TOP_NAV_BAR_Z_INDEX, pointerEvents: 'box-none' },
  floating: { position: 'absolute', top: 0 },
});
