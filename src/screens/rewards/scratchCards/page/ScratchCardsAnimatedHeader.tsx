import type { ComponentProps } from 'react';
import { Image, StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { getImage } from '#/designKit/theme/getImage';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { FADE_IN } from '#/platform/animation/motion';
import { RewardsAnimatedHeader } from '../../RewardsAnimatedHeader';

const DROP_IN = {
  from: { opacity: 0, transform: [{ translateY: -60 }, { rotate: '-14deg' }] },
  '70%': { opacity: 1, transform: [{ translateY: 6 }, { rotate: '3deg' }] },
};

export function ScratchCardsAnimatedHeader(props: ComponentProps<typeof RewardsAnimatedHeader>) {
  return <RewardsAnimatedHeader animation={<FallingCards />} {...props} />;
}

function FallingCards() {
  const animationName = useReducedMotion() ? FADE_IN : DROP_IN;
  return (
    <SafeLinearGradient
      colors={[Colors.Supporting.lightRoyalPurple, Colors.Supporting.selection]}
      useAngle
      angle={150}
      style={styles.ground}
    >
      <Animated.View style={{ animationName, animationDuration: 600 }}>
        <Image aria-hidden source={getImage('scratchCardsStackedGeneric')} resizeMode="contain" style={styles.cards} />
      </Animated.View>
    </SafeLinearGradient>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  cards: { width: 164, height: 140 },
});
