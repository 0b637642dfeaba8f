/*
 * Shows six grey placeholder rows while a summary card has nothing to draw yet. It borrows the
 * height and side padding of the real account rows, so the list doesn't jump when the accounts
 * arrive.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { ROW_HEIGHT } from './AccountListItem';
import { CARD_PADDING_HORIZONTAL } from './CardsCarousel';

/**
 * Six rows of 38 take 228 of the card's height of 280.
 */
const ROWS = [1, 2, 3, 4, 5, 6];

export function AccountListLoadingSkeleton() {
  const { getResponsiveValue } = useDimensions();

  return (
    <View aria-busy>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <RectangleLoadingSkeleton width={getResponsiveValue(265)} height={12} borderRadius="circular" />
          <RectangleLoadingSkeleton width={getResponsiveValue(114)} height={8} borderRadius="circular" />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, justifyContent: 'center', gap: Spacings.XS, paddingHorizontal: CARD_PADDING_HORIZONTAL },
});
