/*
 * Shows an icon on a tinted rounded square, with both colours chosen by the tone. The shared value
 * `scale` drives the entry: the effect sets it after mounting and the animated style reads it. A
 * success starts small and springs to full size after a delay, while the other tones stand at full
 * size from the start.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Theme } from '#/designKit/theme/Theme';

const ICON_SIZE = 40;
const START_SCALE = 0.6;
/**
 * A damping ratio below 1 lets the spring overshoot full size before it settles, which gives the
 * pop.
 */
const POP = { duration: 450, dampingRatio: 0.5 };

const TONES = {
  success: { backgroundColor: Colors.Supporting.selection, color: Colors.Primary.brand },
  failure: { backgroundColor: Colors.Supporting.lightRed, color: Colors.State.negative },
  waiting: { backgroundColor: Colors.Supporting.lightAmber, color: Colors.Primary.black },
};

export type OutcomeTone = keyof typeof TONES;

/** Only a success pops in. */
export function OutcomeBadge({ icon, tone }: { icon: KivIconName; tone: OutcomeTone }) {
  const styles = useStyles();
  const { backgroundColor, color } = TONES[tone];
  // Failure and waiting start at 1, so the spring below runs from 1 to 1 and nothing moves. The
  // start value counts only on mount: a later change of `tone` recolours the badge without another
  // pop.
  const scale = useSharedValue(tone === 'success' ? START_SCALE : 1);
  const pop = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  useEffect(() => scale.set(withDelay(Theme.duration.calm, withSpring(1, POP))), [scale]);

  return (
    <Animated.View style={[styles.badge, { backgroundColor }, pop]}>
      <Icon name={icon} size={ICON_SIZE} color={color} />
    </Animated.View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => {
  // One value serves as both width and height, so the badge stays square at every scaling.
  const side = getResponsiveValue(84, 'height');
  return {
    badge: {
      width: side,
      height: side,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: Theme.borderRadius.xxl,
    },
  };
});
