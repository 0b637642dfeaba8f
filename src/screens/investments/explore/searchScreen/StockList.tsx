import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { Divider } from '#/designKit/divider/Divider';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import type { SearchStocksQuery } from '../explore.generated';
import { type FoundStock, StockListItem } from './StockListItem';

type Props = {
  stocks: SearchStocksQuery['searchStocks'];
  onItemPress: (stock: FoundStock) => void;
  header?: ReactElement;
  emptyState: ReactElement;
};

export function StockList({ stocks, onItemPress, header, emptyState }: Props) {
  const isChinese = useLocale() === SupportedLanguages.ZhHant;
  return (
    <FlatList
      data={stocks}
      keyExtractor={({ ric }) => ric}
      renderItem={({ item: { ric, ticker, stockNameEn, stockNameZhHk } }) => (
        <StockListItem
          ric={ric}
          ticker={ticker}
          name={(isChinese ? stockNameZhHk : stockNameEn) ?? ''}
          onPress={onItemPress}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={header}
      ListEmptyComponent={emptyState}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

const Separator = () => <Divider mx="L" />;

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING } });
