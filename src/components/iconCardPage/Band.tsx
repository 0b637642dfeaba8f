import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { AnimatedTopNavBarContext } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarContext';
import { Gradient } from '#/designKit/card/Gradient';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Theme } from '#/designKit/theme/Theme';
import { CARD_RADIUS, ICON_DROP_POSITION } from './iconCardSizes';

interface BandProps {
  color: string;
  gradient?: GradientColors;
}

/** The colour behind header and icon. A gradient runs sideways, so that copies at any height join without a seam. */
export function Band({ color, gradient }: BandProps) {
  const style = [styles.atTop, { height: Theme.useNavBarHeight() + ICON_DROP_POSITION + CARD_RADIUS }];
  return gradient ? (
    <Gradient gradient={gradient} style={style} />
  ) : (
    <View style={[style, { backgroundColor: color }]} />
  );
}

/** What shows when the page is pulled down: a band that stays, and one that follows the page. */
export function BandBackground(band: BandProps) {
  const { scrollY } = use(AnimatedTopNavBarContext);
  const following = useAnimatedStyle(() => ({ transform: [{ translateY: -scrollY.get() }] }));
  return (
    <View style={styles.background}>
      <Band {...band} />
      <Animated.View style={[styles.atTop, following]}>
        <Band {...band} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  atTop: { position: 'absolute', top: 0, left: 0, right: 0 },
  background: { position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: Colors.Supporting.background },
});
