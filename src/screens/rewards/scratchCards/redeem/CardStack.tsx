/*
 * Lays out the cards as a pile in which only the first one reacts to touch. An unscratched top
 * card is pressed to scratch it; a scratched one shows its prize and can be swiped away. The
 * parent owns the list: a swipe only reports through onSwipe, and the next card moves up once the
 * parent drops the first.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { EASE_OUT } from '#/platform/animation/motion';
import { useRedeemStyles } from './redeemStyles';
import { Prize, ScratchCard } from './ScratchCard';
import './texts';
import type { StackCard } from './useScratchCardsListForStack';

const SWIPE_DISTANCE = 90;
/**
 * A pan starts only after 12 sideways, so smaller movements still count as a press.
 */
const DRAG_SLOP = 12;
const GLIDE = { duration: Theme.duration.calm, easing: EASE_OUT };

type TopCardProps = {
  scratchedCard: StackCard | undefined;
  canSwipe: boolean;
  onPress: (card: StackCard) => void;
  onSwipe: () => void;
};

type Props = TopCardProps & {
  cards: readonly StackCard[];
  /** Once for each card that comes to the top. */
  onReady: () => void;
};

export function CardStack({ cards, onReady, ...top }: Props) {
  const sizes = useRedeemStyles();
  // Undefined for an empty pile, in which case no timer starts and onReady is not called.
  const topId = cards[0]?.id;

  // Lets the timer call the latest onReady without a new callback restarting it.
  const settle = useEffectEvent(onReady);
  // The wait equals the transition time of a card's place, so onReady comes when the new top card
  // has finished moving. A change of top card or an unmount cancels it.
  useEffect(() => {
    if (!topId) return;
    const timer = setTimeout(() => settle(), Theme.duration.calm);
    return () => clearTimeout(timer);
  }, [topId]);

  // Each step back lifts a card and shrinks it by 7%: scales run 1, 0.93, 0.86. Shrinking is about
  // the centre, so a 336-high card at 0.93 loses about 12 at its top edge, which the lift has to
  // exceed for the card to show. Keys by id keep the views mounted, so a card glides to its new
  // place, and the reversal paints the top card last.
  return (
    <View style={sizes.stack}>
      {cards
        .map((card, index) => (
          <Animated.View
            key={card.id}
            aria-hidden={index > 0}
            style={[
              StyleSheet.absoluteFill,
              styles.place,
              { transform: [{ translateY: index * -Spacings.XL * 0.8 }, { scale: 1 - index * 0.07 }] },
            ]}
          >
            {index === 0 ? <TopCard card={card} {...top} /> : <ScratchCard card={card} />}
          </Animated.View>
        ))
        .reverse()}
    </View>
  );
}

function TopCard({ card, scratchedCard, canSwipe, onPress, onSwipe }: TopCardProps & { card: StackCard }) {
  const t = useTranslation();
  // Starts at 0 for every new top card, because a card that moves up swaps its plain ScratchCard
  // for a freshly mounted TopCard.
  const drag = useSharedValue(0);
  const isScratched = card.id === scratchedCard?.id;

  // Either direction counts: -91 swipes, while exactly 90 glides back. After a swipe the card
  // stays where it was let go until the parent removes it.
  function release(distance: number) {
    if (Math.abs(distance) > SWIPE_DISTANCE) onSwipe();
    else drag.set(withTiming(0, GLIDE));
  }

  const gesture = usePanGesture({
    enabled: canSwipe,
    activeOffsetX: [-DRAG_SLOP, DRAG_SLOP],
    onUpdate: ({ translationX }) => {
      'worklet';
      drag.set(translationX);
    },
    onDeactivate: ({ translationX, canceled }) => {
      'worklet';
      // The worklet runs on the UI thread while release calls React callbacks, hence the hop. A
      // cancelled pan passes 0 and so always glides back.
      scheduleOnRN(release, canceled ? 0 : translationX);
    },
  });
  // The tilt follows the drag: at 90 the card leans 3.75 degrees.
  const dragged = useAnimatedStyle(() => ({
    transform: [{ translateX: drag.get() }, { rotate: `${drag.get() / 24}deg` }],
  }));

  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.fill, dragged]}>
        {isScratched ? (
          <ScratchCard card={card}>
            <Prize card={card} />
          </ScratchCard>
        ) : (
          <PressableOpacity
            aria-label={t('discover.scratchCardsRedeem.card')}
            inValue={0.85}
            onPress={() => onPress(card)}
            rootStyle={styles.fill}
            viewStyle={styles.fill}
          >
            <ScratchCard card={card} />
          </PressableOpacity>
        )}
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  place: { transitionProperty: 'transform', transitionDuration: Theme.duration.calm },
  fill: { flex: 1 },
});
