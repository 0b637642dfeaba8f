/*
 * Draws a placeholder for a stock row, with the same minimum height and paddings as the real one.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Pass the same flag as for the real rows: it adds a line of 16 and a gap, so a mismatch could
 * change the height once the data arrives.
 */
export function InvestmentStockListLoadingItem({ isTechnicalSummaryEnabled }: { isTechnicalSummaryEnabled?: boolean }) {
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <RectangleLoadingSkeleton width={88} height={16} borderRadius="m" containerStyle={styles.code} />
        <RectangleLoadingSkeleton width={128} height={12} borderRadius="s" containerStyle={styles.name} />
        {isTechnicalSummaryEnabled && (
          <RectangleLoadingSkeleton width={45} height={14} borderRadius="m" containerStyle={styles.signals} />
        )}
      </View>
      <RectangleLoadingSkeleton width={60} height={16} borderRadius="m" />
    </View>
  );
}

/**
 * Without signals the lines come to 38 plus one gap, with them to 54 plus two. The paddings come
 * on top, and 64 is the least height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  // As high as the lines of a row, so that nothing below the list moves.
  names: { gap: Spacings.XXS },
  code: { height: 20, justifyContent: 'center' },
  name: { height: 18, justifyContent: 'center' },
  signals: { height: 16, justifyContent: 'center' },
});
