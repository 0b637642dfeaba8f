import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { EASE_OUT } from '#/platform/animation/motion';

// Not through the table of all pictures, which the first screen does without.
const PICTURES = {
  kivPlusCard: require('#/assets/images/kivPlusCard.webp'),
  investCard: require('#/assets/images/investCard.webp'),
  rewardDashboard: require('#/assets/images/rewardDashboard.webp'),
};
type CardPicture = keyof typeof PICTURES;

const SHUFFLE = { duration: 500, easing: EASE_OUT };
const CARD = { width: 272, height: 172 };
/** The height that three cards take when fanned out. */
const FAN_HEIGHT = 340;

/** `depth` 0 lies on top. */
function FannedCard({ picture, depth, count }: { picture: CardPicture; depth: number; count: number }) {
  const place = useSharedValue(depth);
  useEffect(() => place.set(withTiming(depth, SHUFFLE)), [depth, place]);
  const fan = useAnimatedStyle(() => ({
    transform: [
      { translateX: -12 + 14 * place.get() },
      { translateY: 48 - 52 * place.get() },
      { rotate: `${-10 + 9 * place.get()}deg` },
      { scale: 1 - 0.06 * place.get() },
    ],
  }));

  return (
    <Animated.View style={[styles.card, { zIndex: count - depth }, fan]}>
      <Image aria-hidden source={PICTURES[picture]} resizeMode="contain" style={styles.face} />
      <KivLogo aria-hidden style={styles.logo} />
    </Animated.View>
  );
}

type Props = { cards: readonly CardPicture[]; topIndex: number; maxHeight: number };

export function CardFan({ cards, topIndex, maxHeight }: Props) {
  return (
    <View style={[CARD, { transform: [{ scale: Math.min(1, maxHeight / FAN_HEIGHT) }] }]}>
      {cards.map((card, index) => (
        <FannedCard
          key={card}
          picture={card}
          count={cards.length}
          depth={(index - topIndex + cards.length) % cards.length}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CARD,
    position: 'absolute',
    borderRadius: Theme.borderRadius.xl,
    boxShadow: `0 16px 40px ${colorOfOpacity(Colors.Primary.black, 0.35)}`,
  },
  face: { ...CARD, borderRadius: Theme.borderRadius.xl },
  logo: { position: 'absolute', top: Spacings.ML, left: Spacings.ML, width: 44, height: 24 },
});
