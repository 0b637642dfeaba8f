/*
 * Holds two sets of colours, the one being left and the new one, and fades the second in over the
 * first. The key on the upper layer remounts it for new colours, which starts the fade again.
 * Pattern and children lie above both layers and do not fade.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Gradient } from '#/designKit/card/Gradient';
import { getCornerRadius } from '#/designKit/card/getCornerRadius';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Theme } from '#/designKit/theme/Theme';
import { FADE_IN } from '#/platform/animation/motion';
import { CardPattern } from './CardPattern';
import type { GradientPatternCardProps } from './GradientPatternCard';

interface GradientPatternCardAnimatedProps extends Omit<GradientPatternCardProps, 'gradient'> {
  colors: GradientColors;
}

/** A pattern card whose new colours fade in over the old ones. */
export function GradientPatternCardAnimated({
  colors,
  direction = 'topLeftToBottomRight',
  borderRadius = 'xl',
  style,
  children,
}: GradientPatternCardAnimatedProps) {
  // Both sets are the same at first, so the fade at mounting runs over equal colours.
  const [fade, setFade] = useState({ from: colors, to: colors });
  // Compared as text, so a new array with the same colours starts no fade. Going from A to B and
  // then to C gives A under B, then B under C.
  if (fade.to.join() !== colors.join()) setFade({ from: fade.to, to: colors });

  return (
    <Gradient
      gradient={fade.from}
      direction={direction}
      style={[styles.card, { borderRadius: getCornerRadius(borderRadius) }, style]}
    >
      <Animated.View
        key={fade.to.join()}
        style={[StyleSheet.absoluteFill, { animationName: FADE_IN, animationDuration: Theme.duration.calm }]}
      >
        <Gradient gradient={fade.to} direction={direction} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <CardPattern />
      {children}
    </Gradient>
  );
}

const styles = StyleSheet.create({ card: { overflow: 'hidden' } });
