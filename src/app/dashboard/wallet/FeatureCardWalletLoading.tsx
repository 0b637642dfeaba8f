import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import {
  CARD_CORNER_RADIUS,
  CARD_HEIGHT,
  DEFAULT_FIRST_CARD_OFFSET,
  DEFAULT_TAGLINE_HEIGHT,
  getStackTop,
  stackFrame,
} from './cardGeometry';

type Props = { dragging: boolean; height: number };

/** The shape of the stack, as far as its height reaches. */
export function FeatureCardWalletLoading({ dragging, height }: Props) {
  const strips = Math.max(0, Math.ceil((height - DEFAULT_FIRST_CARD_OFFSET) / DEFAULT_TAGLINE_HEIGHT));
  const tops = Array.from({ length: 1 + strips }, (_, index) => getStackTop(index));

  return (
    <View aria-hidden testID="FeatureCardWalletLoading" style={[styles.stack, { height }]}>
      {tops.map((top) => (
        <View
          key={top}
          style={[styles.card, dragging ? Shadows.moduleBackgroundShadow : Shadows.cardStackShadow, { top }]}
        >
          <RectangleLoadingSkeleton width="100%" height={CARD_HEIGHT} borderRadius={CARD_CORNER_RADIUS} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: stackFrame,
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: CARD_HEIGHT,
    borderRadius: CARD_CORNER_RADIUS,
    backgroundColor: Colors.Primary.white,
  },
});
