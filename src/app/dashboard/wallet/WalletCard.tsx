import { StyleSheet, View } from 'react-native';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { CARD_CORNER_RADIUS, FIRST_CARD_HEIGHT, OTHER_CARD_HEIGHT } from './cardGeometry';
import { FeatureCard } from './FeatureCard';
import type { FeatureCardEntry } from './useFeatureCards';

type Props = { card: FeatureCardEntry; isFirst: boolean; isReordered?: boolean };

/** A card of My Wallet, cut to the height of its place. */
export function WalletCard({ card, isFirst, isReordered = false }: Props) {
  const height = isFirst ? FIRST_CARD_HEIGHT : OTHER_CARD_HEIGHT;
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
