/*
 * Shows cards side by side in a swipeable pager with pagination dots beneath. One index state
 * drives both: a swipe reports through onIndexChange, a tapped dot through onSelect, and either
 * moves the other along.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSideMargin } from '#/app/dashboard/home/useSideMargin';
import { CarouselPagination } from '#/components/carousel/CarouselPagination';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { type Page, Pager } from '#/designKit/tabView/Pager';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { SurfaceTheme } from '#/designKit/theme/types';
import { useDimensions } from '#/designKit/theme/useDimensions';

const CARD_HEIGHT = 280;
export const CARD_PADDING_HORIZONTAL = Theme.spacing.l;

export function CardsCarousel({ theme, cards }: { theme: SurfaceTheme; cards: readonly Page[] }) {
  const [index, setIndex] = useState(0);
  const { width } = useDimensions();
  const marginHorizontal = useSideMargin();

  // The margin sits on the card and not on the pager, so a page keeps the full width handed to
  // Pager while its card is inset by the side margin.
  const pages = cards.map(({ key, content }) => ({
    key,
    content: <View style={[styles.card, Shadows.moduleShadow, { marginHorizontal }]}>{content}</View>,
  }));

  return (
    <View style={styles.carousel}>
      <Pager pages={pages} index={index} onIndexChange={setIndex} width={width} style={styles.pager} />
      <CarouselPagination
        count={cards.length}
        index={index}
        onSelect={setIndex}
        variant={theme === 'dark' ? 'light' : 'brand'}
      />
    </View>
  );
}

/**
 * The pager is taller than the card by two SM spacings, which leaves space for the card's top
 * margin and the shadow around it.
 */
const styles = StyleSheet.create({
  // Room for the dots' touch areas.
  carousel: { paddingBottom: Spacings.ML },
  pager: { height: CARD_HEIGHT + 2 * Spacings.SM },
  card: {
    height: CARD_HEIGHT,
    marginTop: Spacings.S,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
});
