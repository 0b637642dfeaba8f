/*
 * Draws stock quotes in one of two forms: all rows at once inside a page that scrolls by itself,
 * or a FlatList that scrolls and draws rows as they come near the screen. Both share the row, the
 * band over the rows, the placeholder and the block for a list without rows. Holdings and trade
 * state are read here once and handed to the rows, so that the actions behind a row and the
 * elements drawn after the list work on the same state.
 */
import './texts';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useStockHoldings } from './holdings/useStockHoldings';
import { InvestmentStockListHeader } from './rows/InvestmentStockListHeader';
import { InvestmentStockListLoadingItem } from './rows/InvestmentStockListLoadingItem';
import type { StockQuoteFields } from './rows/StockQuoteFields';
import type { StatDisplayOption } from './rows/statDisplay';
import { TradingSignalInfoSummary } from './signals/TradingSignalInfoSummary';
import { TradableStockRow } from './TradableStockRow';
import { useStockGlobalTradeActions } from './trade/useStockGlobalTradeActions';

/**
 * The numbers serve as keys, and 0 marks the placeholder without a divider above it: five
 * placeholders, four dividers.
 */
const PLACEHOLDERS_IN_PAGE = Array.from({ length: 5 }, (_, index) => index);
const PLACEHOLDERS_ON_SCREEN = Array.from({ length: 10 }, (_, index) => index);
/**
 * Sets both the first draw and the size of later batches, so a list of 1000 stocks starts from the
 * same 12 rows as one of 20.
 */
const ROWS_ON_SCREEN = 12;

type Props = {
  stocks?: readonly StockQuoteFields[];
  /**
   * Wins over stocks already given: placeholders stand in for the rows until it is false.
   */
  isLoading: boolean;
  /**
   * Matters only when there are no rows and nothing is loading; stocks that are given stay visible
   * despite an error.
   */
  hasError: boolean;
  refetch: () => unknown;
  /** Over the names. */
  title?: string;
  selectedStat: StatDisplayOption;
  onSelectStat: (stat: StatDisplayOption) => void;
  /** For a list inside a page, which draws all its rows. */
  isInPage?: boolean;
  /** The width of the column of figures, which is otherwise as wide as they are. */
  figuresWidth?: number;
  /** Scroll with the rows, above and below them. */
  header?: ReactElement;
  footer?: ReactElement;
  /**
   * Goes to the FlatList alone, as do the threshold, header and footer, so none of them has an
   * effect with `isInPage`.
   */
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
};

const openStock = (ric: string) => NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric });

/**
 * Defined outside the component to keep its identity; one made during a render would be a new
 * component type, and the dividers would be mounted anew.
 */
const InsetDivider = () => <Divider mx="L" />;

export function InvestmentStockList({
  stocks = [],
  isLoading,
  hasError,
  refetch,
  title,
  selectedStat,
  onSelectStat,
  isInPage = false,
  figuresWidth,
  header,
  footer,
  onEndReached,
  onEndReachedThreshold,
}: Props) {
  const t = useTranslation();
  const isTechnicalSummaryEnabled = useIsCustomerFeatureFlagEnabled('invest_trading_signals_stock_details');
  // One instance serves the whole list. Its `tradeElements` must be drawn in both forms, and stand
  // outside the rows so that they stay mounted when the FlatList drops a row.
  const trade = useStockGlobalTradeActions();
  // Empty until the holdings have been read, so rows offer no Sell before then.
  const owned = new Set(useStockHoldings().holdings.map(({ ric }) => ric));

  const renderStock = (stock: StockQuoteFields) => (
    <TradableStockRow
      stock={stock}
      isOwning={owned.has(stock.ric ?? '')}
      trade={trade}
      onPress={openStock}
      selectedStat={selectedStat}
      isTechnicalSummaryEnabled={isTechnicalSummaryEnabled}
      figuresWidth={figuresWidth}
    />
  );
  const placeholder = <InvestmentStockListLoadingItem isTechnicalSummaryEnabled={isTechnicalSummaryEnabled} />;

  const band = (
    <>
      <InvestmentStockListHeader title={title} selectedStat={selectedStat} onSelectStat={onSelectStat} />
      {isTechnicalSummaryEnabled && <TradingSignalInfoSummary />}
    </>
  );

  const withoutRows = hasError ? (
    <View style={styles.notice}>
      <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
    </View>
  ) : (
    <View style={styles.notice}>
      <NoItemsView
        imageType="noResult"
        imageSize="MODULE"
        title={t('investments.stockList.empty.title')}
        description={t('investments.stockList.empty.description')}
      />
    </View>
  );

  if (isInPage) {
    return (
      <View>
        {band}
        {isLoading ? (
          PLACEHOLDERS_IN_PAGE.map((key) => (
            <View key={key}>
              {key > 0 && <InsetDivider />}
              {placeholder}
            </View>
          ))
        ) : stocks.length ? (
          <NonScrollableList
            data={stocks}
            keyExtractor={({ index }) => `stockList__${index}`}
            renderItem={({ item }) => renderStock(item)}
            rowSeparator={<InsetDivider />}
          />
        ) : (
          withoutRows
        )}
        {trade.tradeElements}
      </View>
    );
  }

  // Keys join ric and index, so stocks that share a ric, or have none, still differ: `undefined_0`
  // and `undefined_1`.
  return (
    <>
      <FlatList
        data={isLoading ? [] : stocks}
        keyExtractor={({ ric }, index) => `${ric}_${index}`}
        renderItem={({ item }) => renderStock(item)}
        ItemSeparatorComponent={InsetDivider}
        ListHeaderComponent={
          <>
            {header}
            {band}
          </>
        }
        ListEmptyComponent={
          isLoading ? (
            <View>
              {PLACEHOLDERS_ON_SCREEN.map((key) => (
                <View key={key}>{placeholder}</View>
              ))}
            </View>
          ) : (
            withoutRows
          )
        }
        ListFooterComponent={footer}
        initialNumToRender={ROWS_ON_SCREEN}
        maxToRenderPerBatch={ROWS_ON_SCREEN}
        windowSize={7}
        onEndReached={onEndReached}
        onEndReachedThreshold={onEndReachedThreshold}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.scrolling}
      />
      {trade.tradeElements}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { paddingVertical: Spacings.XL, paddingHorizontal: Spacings.L },
  scrolling: { flexGrow: 1, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
