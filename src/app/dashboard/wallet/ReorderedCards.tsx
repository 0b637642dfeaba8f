import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DragList, moved } from '#/components/dragList/DragList';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import {
  CARD_CORNER_RADIUS,
  CARD_POSITION,
  getCardWidth,
  getCardWidthWithHighlightMargin,
  HIGHLIGHT_MARGIN,
  OTHER_CARD_HEIGHT,
} from './cardGeometry';
import type { FeatureCardEntry } from './useFeatureCards';
import { WalletCard } from './WalletCard';

type Props = { cards: readonly FeatureCardEntry[]; onChange: (cards: FeatureCardEntry[]) => void };

/** The cards on one another, each held by its whole face. */
export function ReorderedCards({ cards, onChange }: Props) {
  const t = useTranslation();
  const [announcement, setAnnouncement] = useState<string>();
  useAnnouncement(announcement);

  function move(from: number, to: number) {
    const name = cards[from]?.name ?? '';
    setAnnouncement(t('dashboard.wallet.reorder.moved', { name, place: to + 1, count: cards.length }));
    onChange(moved(cards, from, to));
  }

  const rows = cards.map((card) => ({
    key: card.id,
    name: card.name,
    height: CARD_POSITION,
    grip: (
      <View>
        <WalletCard card={card} isFirst={false} isReordered />
        <View style={styles.grip} />
      </View>
    ),
    render: (handle: React.ReactNode, isLifted: boolean) => (
      <View>
        {isLifted && <Highlight />}
        {handle}
      </View>
    ),
  }));

  return <DragList isStack rows={rows} onMove={move} />;
}

function Highlight() {
  const { width } = useDimensions();
  return (
    <SafeLinearGradient
      colors={Gradients.Main.HighlightBranding}
      style={[styles.highlight, { width: getCardWidthWithHighlightMargin(getCardWidth(width)) }]}
    />
  );
}

const styles = StyleSheet.create({
  grip: {
    position: 'absolute',
    top: CARD_POSITION - 16,
    alignSelf: 'center',
    width: 36,
    height: 4,
    borderRadius: 2,
    backgroundColor: Colors.Supporting.grey400,
  },
  highlight: {
    position: 'absolute',
    top: -HIGHLIGHT_MARGIN,
    left: -HIGHLIGHT_MARGIN,
    height: OTHER_CARD_HEIGHT + 2 * HIGHLIGHT_MARGIN,
    borderRadius: CARD_CORNER_RADIUS,
  },
});
