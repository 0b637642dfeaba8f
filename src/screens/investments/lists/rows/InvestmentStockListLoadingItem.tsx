import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

export function InvestmentStockListLoadingItem({ isTechnicalSummaryEnabled }: { isTechnicalSummaryEnabled?: boolean }) {
  return (
    <View style={styles.row}>
      <View>
        <RectangleLoadingSkeleton width={88} height={16} borderRadius="m" />
        <View style={styles.gap} />
        <RectangleLoadingSkeleton width={128} height={12} borderRadius="s" />
        {isTechnicalSummaryEnabled && (
          <>
            <View style={styles.smallGap} />
            <RectangleLoadingSkeleton width={45} height={14} borderRadius="m" />
          </>
        )}
      </View>
      <RectangleLoadingSkeleton width={60} height={16} borderRadius="m" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  gap: { height: Spacings.S },
  smallGap: { height: Spacings.XS },
});
