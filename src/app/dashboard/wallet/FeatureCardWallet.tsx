import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MY_WALLET_SLIDE_DURATION } from '#/app/dashboard/home/shellAnimation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import {
  CARD_CORNER_RADIUS,
  CARD_HEIGHT,
  CARD_WALLET_MIN_HEIGHT,
  CARDS_AT_REST,
  getStackHeight,
  getStackTop,
  stackFrame,
  WALLET_REST_HEIGHT,
} from './cardGeometry';
import { FeatureCard } from './FeatureCard';
import { FeatureCardWalletError } from './FeatureCardWalletError';
import { FeatureCardWalletLoading } from './FeatureCardWalletLoading';
import { getOffsetAnimation } from './motion';
import type { FeatureCardEntry } from './useFeatureCards';

const HOLD_TO_PULL = 250;

/** Parts dark cards that lie on one another. */
const EDGE = `0px -1px 0px ${colorOfOpacity(Colors.Primary.white, 0.2)}`;
const SHADOW = `0px -4px 12px ${colorOfOpacity(Colors.Primary.black, 0.2)}`;

type Props = {
  cardList: readonly FeatureCardEntry[];
  hasError: boolean;
  isLoading: boolean;
  refetch: () => void;
};

/** A few cards, one on another. Held and pulled down, the stack shows the others too. */
export function FeatureCardWallet({ cardList, hasError, isLoading, refetch }: Props) {
  const [isDragging, setIsDragging] = useState(false);
  const [isPulledOpen, setIsPulledOpen] = useState(false);
  const fullHeight = Math.max(WALLET_REST_HEIGHT, getStackHeight(cardList.length));
  const settledHeight = isPulledOpen ? fullHeight : WALLET_REST_HEIGHT;

  const height = useSharedValue(WALLET_REST_HEIGHT);
  const size = useAnimatedStyle(() => ({ height: height.get() }));
  // A browser ends a drag with a click.
  const wasDragged = useSharedValue(false);

  function release(pulled: number) {
    const opens = settledHeight + pulled > (WALLET_REST_HEIGHT + fullHeight) / 2;
    height.set(getOffsetAnimation(opens ? fullHeight : WALLET_REST_HEIGHT, MY_WALLET_SLIDE_DURATION));
    setIsPulledOpen(opens);
    setIsDragging(false);
  }

  const gesture = usePanGesture({
    enabled: fullHeight > WALLET_REST_HEIGHT,
    activateAfterLongPress: HOLD_TO_PULL,
    onBegin: () => wasDragged.set(false),
    onActivate: () => scheduleOnRN(setIsDragging, true),
    onUpdate: ({ translationY }) => {
      if (Math.abs(translationY) > 2) wasDragged.set(true);
      height.set(Math.min(fullHeight, Math.max(CARD_WALLET_MIN_HEIGHT, settledHeight + translationY)));
    },
    onDeactivate: ({ canceled, translationY }) => scheduleOnRN(release, canceled ? 0 : translationY),
  });

  if (hasError) return <FeatureCardWalletError refetch={refetch} dragging={isDragging} height={WALLET_REST_HEIGHT} />;
  if (isLoading) return <FeatureCardWalletLoading dragging={isDragging} height={WALLET_REST_HEIGHT} />;

  // What lies below the edge is not there for a keyboard or a screen reader either.
  const drawn = isDragging || isPulledOpen ? cardList : cardList.slice(0, CARDS_AT_REST);

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View collapsable={false} style={[styles.stack, size]}>
        {drawn.map((card, index) => (
          <View key={card.id} style={[styles.card, { top: getStackTop(index) }]}>
            <FeatureCard
              {...card}
              isOpen={index === 0}
              shownHeight={getStackTop(index + 1) - getStackTop(index)}
              onPress={() => wasDragged.get() || card.onPress()}
            />
          </View>
        ))}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  stack: stackFrame,
  card: {
    position: 'absolute',
    height: CARD_HEIGHT,
    borderRadius: CARD_CORNER_RADIUS,
    boxShadow: `${EDGE}, ${SHADOW}`,
  },
});
