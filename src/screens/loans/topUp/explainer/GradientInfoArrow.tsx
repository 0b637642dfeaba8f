/*
 * Draws the small triangular pointer of an info bubble. A gradient square is turned by 45 degrees
 * inside a lower box that clips it, so only a corner sticks out.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The 15-point square measures about 21 from corner to corner once turned, so a box of this height
 * has to cut part of it off.
 */
const ARROW_HEIGHT = 10;

/**
 * Fractions of the square's own size, where 0 to 1 is inside it. Running from x -3 to 1 stretches
 * the gradient over four widths, so the pointer shows only a slice of it.
 */
export const ARROW_GRADIENT_COORDINATES = {
  additionalFunds: { xStart: -3, yStart: 2, xEnd: 1, yEnd: 0 },
  principleOwed: { xStart: -0.1, yStart: 1, xEnd: 4, yEnd: 0 },
};

export type GradientInfoArrowProps = {
  gradient: GradientColors;
  arrowGradientCoordinates: Record<'xStart' | 'yStart' | 'xEnd' | 'yEnd', number>;
  /**
   * Points down instead of up, by turning the whole box with its gradient and mask.
   */
  bottomArrow?: boolean;
  marginRight?: boolean;
};

/** `mask` darkens the pointer together with its bubble. */
export function GradientInfoArrow({ gradient, mask, ...place }: GradientInfoArrowProps & { mask: ReactNode }) {
  const { xStart, yStart, xEnd, yEnd } = place.arrowGradientCoordinates;
  return (
    <View style={[styles.box, place.marginRight && styles.right, place.bottomArrow && styles.turned]}>
      <LinearGradient
        colors={gradient}
        start={{ x: xStart, y: yStart }}
        end={{ x: xEnd, y: yEnd }}
        style={styles.square}
      >
        {mask}
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 30, height: ARROW_HEIGHT, alignItems: 'center', marginHorizontal: Spacings.L, overflow: 'hidden' },
  right: { alignSelf: 'flex-end' },
  turned: { transform: [{ rotate: '180deg' }] },
  square: { width: 15, height: 15, marginTop: Spacings.XS, transform: [{ rotate: '45deg' }] },
});
