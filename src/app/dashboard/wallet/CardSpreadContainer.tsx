import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { MY_WALLET_SLIDE_DURATION } from '#/app/dashboard/home/shellAnimation';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CARD_MARGIN, CARD_POSITION, FIRST_CARD_HEIGHT, getCardWidth, OTHER_CARD_HEIGHT } from './cardGeometry';
import { getOffsetAnimation } from './motion';
import { getAfterSpreadCardOffset, getBeforeSpreadCardOffset } from './spreadOffsets';

type Props = {
  index: number;
  /** 0 while the cards lie on one another, 1 in the list. */
  translateY: SharedValue<number>;
  isLoading: boolean;
  children: ReactNode;
};

export function CardSpreadContainer({ index, translateY, isLoading, children }: Props) {
  const { width } = useDimensions();
  const place = useAnimatedStyle(() => {
    const stacked = getBeforeSpreadCardOffset(index, CARD_POSITION);
    const spread = getAfterSpreadCardOffset(index, FIRST_CARD_HEIGHT, OTHER_CARD_HEIGHT, CARD_MARGIN);
    const offset = interpolate(translateY.get(), [0, 1], [stacked, spread]);
    return { transform: [{ translateY: getOffsetAnimation(offset, MY_WALLET_SLIDE_DURATION) }] };
  });

  return (
    <Animated.View style={[styles.slot, place]}>
      {isLoading ? (
        <RectangleLoadingSkeleton
          width={getCardWidth(width)}
          height={index === 0 ? FIRST_CARD_HEIGHT : OTHER_CARD_HEIGHT}
          borderRadius="ml"
        />
      ) : (
        children
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ slot: { position: 'absolute', top: 0 } });
