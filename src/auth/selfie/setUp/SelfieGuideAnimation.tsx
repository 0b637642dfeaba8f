import './texts';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useDerivedValue, useReducedMotion } from 'react-native-reanimated';
import { FadeInOutTextView } from '#/components/fadeInOutText/FadeInOutTextView';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Spacings } from '#/designKit/theme/Spacings';
import { useLoop } from '#/platform/animation/useLoop';

const STEP_TIME = 2000;
const STEPS = ['frame', 'holdStill', 'done'] as const;
const FRAME = { width: 184, height: 236 };
const TICK_SIDE = 56;

/** In three steps: a face comes into the frame, is scanned, and is ticked off. */
export function SelfieGuideAnimation() {
  const t = useTranslation();
  const isStill = useReducedMotion();
  const phase = useLoop(STEPS.length * STEP_TIME);
  const step = useDerivedValue(() => (isStill ? 1 : phase.get() * STEPS.length));

  const face = useAnimatedStyle(() => ({
    opacity: interpolate(step.get(), [0, 0.25, 2.85, 3], [0, 1, 1, 0]),
    transform: [
      { translateX: interpolate(step.get(), [0, 0.7], [-48, 0], 'clamp') },
      { scale: interpolate(step.get(), [0, 0.7], [0.7, 1], 'clamp') },
    ],
  }));
  const scanLine = useAnimatedStyle(() => ({
    opacity: interpolate(step.get(), [1, 1.1, 1.9, 2], [0, 1, 1, 0], 'clamp'),
    transform: [{ translateY: interpolate(step.get(), [1, 2], [0, FRAME.height], 'clamp') }],
  }));
  const tick = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(step.get(), [2, 2.12, 2.2, 2.88, 3], [0, 1.15, 1, 1, 0], 'clamp') }],
  }));

  return (
    <View style={styles.guide}>
      <View aria-hidden>
        <View style={styles.frame}>
          <Animated.View style={face}>
            <Icon name="user" size={120} color={Colors.Primary.brand} />
          </Animated.View>
          <Animated.View style={[styles.scanLine, scanLine]} />
        </View>
        <Animated.View style={[styles.tick, tick]}>
          <Icon name="tickBold" size={28} color={Colors.Primary.white} />
        </Animated.View>
      </View>
      <FadeInOutTextView
        type="H4MediumBlack"
        timePerText={STEP_TIME}
        values={STEPS.map((name) => t(`settings.selfieSetup.guide.${name}`))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacings.L, padding: Spacings.L },
  frame: {
    ...FRAME,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: FRAME.width / 2,
    borderWidth: 3,
    borderColor: Colors.Primary.brand,
    backgroundColor: Colors.Supporting.selection,
  },
  scanLine: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 3,
    backgroundColor: Colors.Supporting.highlight,
  },
  tick: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: TICK_SIDE,
    height: TICK_SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TICK_SIDE / 2,
    backgroundColor: Colors.Primary.brand,
  },
});
