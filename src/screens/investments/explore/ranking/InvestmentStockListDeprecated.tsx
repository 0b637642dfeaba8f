/*
 * Lists stocks under a header the caller supplies, and opens a stock's detail screen on a press.
 * Placeholders, error and "no items" are all drawn through the list's empty component, so they
 * appear when there are no rows, and the header stays above them.
 */
import '../texts';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { InvestmentStockListLoadingItem } from '../../lists/rows/InvestmentStockListLoadingItem';
import type { StockRowFragment } from '../explore.generated';
import { InvestmentStockListItemDeprecated } from './InvestmentStockListItemDeprecated';

const PLACEHOLDERS = Array.from({ length: 10 }, (_, index) => index);

type Props = {
  stocks?: readonly StockRowFragment[];
  isLoading: boolean;
  hasError: boolean;
  refetch: () => unknown;
  header: ReactElement;
};

/** A ranking, with the companies' logos. */
export function InvestmentStockListDeprecated({ stocks, isLoading, hasError, refetch, header }: Props) {
  const t = useTranslation();

  const getEmptyState = () => {
    // A retry that sets `isLoading` shows placeholders instead of the old error. An error that
    // arrives while stocks are present is not drawn, as the list then has rows.
    if (hasError && !isLoading) return <ErrorBlock onRetryPress={refetch} />;
    // Undefined stocks mean that no answer has come yet, which is not the same as an empty array.
    // Without this test the first render, before a request has started, would claim there are no
    // results.
    if (isLoading || !stocks) return PLACEHOLDERS.map((key) => <InvestmentStockListLoadingItem key={key} />);
    return <NoItemsView imageType="noResult" title={t('investments.explore.module.empty')} />;
  };

  // Data is emptied while loading, so the rows of the previous choice give way to placeholders.
  // `ric` alone is the key and must be unique within `stocks`.
  return (
    <FlatList
      data={isLoading ? [] : stocks}
      keyExtractor={({ ric }) => ric}
      renderItem={({ item }) => (
        <InvestmentStockListItemDeprecated
          {...item}
          onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric: item.ric })}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={header}
      ListEmptyComponent={<View style={styles.empty}>{getEmptyState()}</View>}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Defined outside the component to keep one identity across renders; a function created inside
 * would make React remount the separators each time.
 */
const Separator = () => <Divider mx="L" />;

/**
 * `flexGrow` lets a short or empty list fill the height of the screen.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  empty: { flexGrow: 1 },
});
