/*
 * Frames one card of the carousel and lays a label with its name over it while it is away from its
 * resting place. The outer view reports its layout to the carousel, while the inner one measures
 * itself, and that measured size becomes the size of the overlay. The shared animationValue then
 * drives the overlay's opacity by its distance from the card's index.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import type { CarouselItemInfo } from './InsurancePlanCarousel';

type Position = Pick<CarouselItemInfo<unknown>, 'index' | 'animationValue'>;
type OverlayProps = Position & { containerWidth: number; containerHeight: number; displayText: string };

/** Names a card while it is swiped into view, and fades once it has arrived. */
export function PlanTypeOverlay({ containerWidth, containerHeight, animationValue, index, displayText }: OverlayProps) {
  // The distance from the card's index is the opacity, capped at 1. For index 2, a value of 1.5
  // gives 0.5, 2 gives 0, and 0 gives 2, which becomes 1. Math.abs makes the fade the same from
  // either side.
  const fade = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.abs(animationValue.get() - index)) }));
  return (
    <Animated.View aria-hidden style={[styles.overlay, { width: containerWidth, height: containerHeight }, fade]}>
      <View style={styles.label}>
        <Text type="H4MediumBlack">{displayText}</Text>
      </View>
    </Animated.View>
  );
}

type Props = Omit<CarouselItemInfo<unknown>, 'item'> & { displayText: string; children: ReactNode };

/** The frame of one card in the carousel. */
export function InsurancePlanCarouselItem({
  index,
  animationValue,
  onCardContainerLayout,
  displayText,
  children,
}: Props) {
  // This is the size of the inner card, without the padding of styles.item, so the overlay does
  // not reach into the space around the card.
  const { width, height, onLayout } = useComponentLayout();
  return (
    <View testID="card-container" style={styles.item} onLayout={onCardContainerLayout}>
      <View style={styles.card} onLayout={onLayout}>
        {children}
        {/* Before the card is measured, the name would show beside it. */}
        {width > 0 && (
          <PlanTypeOverlay
            containerWidth={width}
            containerHeight={height}
            index={index}
            animationValue={animationValue}
            displayText={displayText}
          />
        )}
      </View>
    </View>
  );
}

const shadow = { boxShadow: `0px 4px 12px ${colorOfOpacity(Colors.Primary.black, 0.12)}` };

/**
 * The overlay stays mounted at opacity 0, so its pointerEvents of 'none' is what lets touches
 * through to the card beneath.
 */
const styles = StyleSheet.create({
  item: { flexGrow: 1, paddingTop: Spacings.M, paddingBottom: Spacings.L, paddingHorizontal: Spacings.L },
  card: { flexGrow: 1, borderRadius: Spacings.L, backgroundColor: Colors.Primary.white, ...shadow },
  overlay: { position: 'absolute', alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  label: {
    paddingHorizontal: Spacings.XL,
    paddingVertical: Spacings.S,
    borderRadius: Spacings.L,
    backgroundColor: Colors.Primary.white,
    ...shadow,
  },
});
