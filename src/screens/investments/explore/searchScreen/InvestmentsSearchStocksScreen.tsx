/*
 * Searches stocks on a full page and opens their details. While the text is blank, a scroll view
 * offers recently viewed stocks and cards that lead to ETFs and, behind a feature flag, to funds.
 * Once there is text, useStockSearch feeds StockList, and waiting, failure and no result appear as
 * that list's empty state. Presses from both lists end in the same open function, which navigates
 * and then records the stock.
 */
import '../texts';
import './texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentEtfExploreOrderBy, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { SearchRow } from '#/designKit/drawer/SearchRow';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useRecentViewedStocks } from '../../lists/recent/useRecentViewedStocks';
import { setInvestmentHubSelectedTab } from '../../state/investmentsSlice';
import { openEtfListing } from '../openExploreListing';
import { useStockSearch } from '../searchDrawer/useStockSearch';
import { FundsPromotionCard } from './FundsPromotionCard';
import { ProductHighlightCard } from './ProductHighlightCard';
import { RecentViewStockList } from './RecentViewStockList';
import { StockList } from './StockList';
import type { FoundStock } from './StockListItem';

/** The search as a page of its own. Before anything is typed it shows what was last viewed and what else there is. */
export function InvestmentsSearchStocksScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Decides whether the card for funds is shown at all.
  const hasFunds = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');
  const [text, setText] = useState('');
  const { stocks, isLoading, hasError, refetch } = useStockSearch(text);
  const { recentViewStocks, addToRecentlyViewedStocks } = useRecentViewedStocks();

  // Rows report just ric and ticker, while the record of viewed stocks needs the names too, so the
  // full stock is looked up again by ric.
  const open = ({ ric }: FoundStock) => {
    NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric });
    // Search results come first, then the recently viewed, which serve presses made while the text
    // is blank.
    const found = stocks.find((stock) => stock.ric === ric) ?? recentViewStocks.find((stock) => stock.ric === ric);
    // By now the navigation has been requested, so a stock found in neither list still opens; it
    // just isn't recorded.
    if (!found) return;
    const { ticker, stockNameEn, stockNameZhHk } = found;
    // A missing Chinese name is stored as ''. The promise isn't awaited and its rejection is
    // swallowed, so a failed record leaves the opened page alone.
    addToRecentlyViewedStocks({ ticker, ric, stockNameEn, stockNameZhHk: stockNameZhHk ?? '' }).catch(() => undefined);
  };

  // The tab is chosen before navigating, so that the state already says "Funds" when the hub is
  // shown.
  const openFunds = () => {
    dispatch(setInvestmentHubSelectedTab('Funds'));
    NavigationService.navigateWithParams(Routes.InvestmentsStack, { screen: Routes.InvestmentsHub });
  };

  // Loading is checked first, then failure; what remains is an answered search without a match.
  // The list shows this element just when it has no rows.
  const getEmptyState = () => {
    if (isLoading) return <LoadingWheel />;
    if (hasError) return <ErrorBlock onRetryPress={refetch} />;
    return (
      <NoItemsView
        isAnswer
        imageType="noResult"
        title={t('investments.explore.search.noResult.title')}
        description={t('investments.explore.search.noResult.description')}
      />
    );
  };

  // The list gets [] while loading, although stocks may still hold the former answer. That removes
  // the old rows and lets the wheel from getEmptyState appear. For example, going from "70" to
  // "700" clears the rows of "70" at once. The test on trimmed text matches the trimming in
  // useStockSearch, so spaces alone keep the cards in view.
  return (
    <GroundPage title={t('investments.searchStocks.title')}>
      <View style={styles.search}>
        <SearchRow
          isBoxed
          autoFocus
          value={text}
          placeholder={t('investments.explore.search.placeholder')}
          onChangeText={setText}
        />
      </View>
      {text.trim() ? (
        <View style={styles.results}>
          <StockList stocks={isLoading ? [] : stocks} onItemPress={open} emptyState={getEmptyState()} />
        </View>
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          {recentViewStocks.length > 0 && <RecentViewStockList stocks={recentViewStocks} onItemPress={open} />}
          <View style={styles.cards}>
            <ProductHighlightCard
              title={t('investments.searchStocks.etfs.title')}
              sellingPoints={[
                { icon: 'grid', text: t('investments.searchStocks.etfs.spread') },
                { icon: 'investments', text: t('investments.searchStocks.etfs.trade') },
              ]}
              ctaLabel={t('investments.searchStocks.etfs.cta')}
              onPress={() =>
                openEtfListing(InvestmentExchangeCountryCode.Hk, {
                  orderBy: InvestmentEtfExploreOrderBy.MarketTurnoverByAmount,
                })
              }
              pattern="Stocks"
              gradient={Gradients.Investments.Stock.Fill}
            />
            {hasFunds && <FundsPromotionCard onPress={openFunds} />}
          </View>
        </ScrollView>
      )}
    </GroundPage>
  );
}

/**
 * The results fill the space below the search row, and the scrolling page keeps its last card
 * clear of the bottom safe area.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.SM },
  results: { flex: 1, backgroundColor: Colors.Primary.white },
  page: { gap: Spacings.M, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  cards: { gap: Spacings.M, paddingHorizontal: Spacings.L },
});
