/*
 * Shows recently viewed stocks below a section title as a sideways row, keyed by ric. The list
 * tells the first item that it is first, because that one supplies the space at the leading edge.
 */
import '../texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { SidewaysList } from '#/designKit/sidewaysScroll/SidewaysList';
import { RecentViewStockListItem } from './RecentViewStockListItem';
import type { FoundStock } from './StockListItem';

/**
 * Fuller stocks may be passed in, but a press returns ric and ticker alone.
 */
type Props = { stocks: readonly FoundStock[]; onItemPress: (stock: FoundStock) => void };

/** The logos of the stocks last viewed, in one row. */
export function RecentViewStockList({ stocks, onItemPress }: Props) {
  const t = useTranslation();
  return (
    <View>
      <SectionHeader title={t('investments.recentViewStocks.title')} />
      <SidewaysList
        data={stocks}
        keyExtractor={({ ric }) => ric}
        renderItem={({ item: { ric, ticker }, index }) => (
          <RecentViewStockListItem ric={ric} ticker={ticker} isFirst={index === 0} onPress={onItemPress} />
        )}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}
