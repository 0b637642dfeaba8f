import { StyleSheet, View } from 'react-native';
import { ASPECT_RATIO } from '#/designKit/card/cardPicture';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CARD_CORNER_RADIUS, FIRST_CARD_HEIGHT, getCardWidth, OTHER_CARD_HEIGHT } from './cardGeometry';
import { FeatureCard } from './FeatureCard';
import type { FeatureCardEntry } from './useFeatureCards';

type Props = { card: FeatureCardEntry; isFirst: boolean; isReordered?: boolean };

/** A card of My Wallet, cut to the height of its place. */
export function WalletCard({ card, isFirst, isReordered = false }: Props) {
  const { width } = useDimensions();
  // On a narrow phone the payment card's picture is lower than its place.
  const firstHeight = Math.min(FIRST_CARD_HEIGHT, getCardWidth(width) / ASPECT_RATIO);
  const height = isFirst ? firstHeight : OTHER_CARD_HEIGHT;
  return (
    <View style={[styles.place, Shadows.cardStackShadow, { height }]}>
      <FeatureCard
        {...card}
        detail={card.expandedDetail ?? card.detail}
        isOpen={!isReordered}
        shownHeight={height}
        isDisabled={isReordered}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { overflow: 'hidden', borderRadius: CARD_CORNER_RADIUS } });
