/*
 * Composes the stock page of one market from separate data hooks, one for each data-driven
 * section. Each result is spread into its section, so loading, errors and retry are handled there
 * and not for the page as a whole. The page itself holds whether the filter drawer is open, and
 * routes presses to listings, info modals or the drawer. Changing the exchange country feeds
 * through to the hooks and to the listings opened from here.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import {
  type InvestmentExchangeCountryCode,
  InvestmentIndustrySectorsPerformanceOverviewOrderBy,
  InvestmentStockExploreOrderBy,
  InvestmentTopStocksRankType,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useStatDisplayOption } from '../../lists/useStatDisplayOption';
import { ThemeBaskets } from '../baskets/ThemeBaskets';
import { ExploreToolbar } from '../ExploreToolbar';
import { FilterStocksDrawer } from '../filters/FilterStocksDrawer';
import { initialStockFilterState } from '../filters/filterStates';
import { useFilterStockDrawer } from '../filters/useFilterStockDrawer';
import { HighlightStocksCard } from '../HighlightStocksCard';
import { HorizontalCardStockListModule } from '../modules/HorizontalCardStockListModule';
import { openStockListing } from '../openExploreListing';
import { usePopularSectors } from '../sectors/usePopularSectors';
import { useExploreInfoModals } from '../useExploreInfoModals';
import { useStockModule } from '../useExploreModule';
import { SectorsModule } from './SectorsModule';

type Props = { exchangeCountryCode: InvestmentExchangeCountryCode };

/** The stocks of one market: what stands out, its sectors, rankings, and the way to all of them. */
export function ExploreStocks({ exchangeCountryCode }: Props) {
  const t = useTranslation();
  // Controls just the basket section; the other sections are drawn whatever the flag says.
  const hasBaskets = useIsCustomerFeatureFlagEnabled('invest_one_click_basket');
  const { infoModal, openModal } = useExploreInfoModals();
  const { selectedStat, setSelectedStat } = useStatDisplayOption();
  const [isFiltering, setIsFiltering] = useState(false);
  // The skip flag follows the drawer, so it is true until the customer opens the filters and again
  // after they close. The market from the props is spread in last and overrides any country in the
  // initial state.
  const filters = useFilterStockDrawer({ ...initialStockFilterState, exchangeCountryCode, skip: !isFiltering });

  const highlights = useStockModule(exchangeCountryCode, InvestmentStockExploreOrderBy.MarketTurnoverByAmount);
  // SectorsModule has no switch for the period, so the order is fixed to one day here.
  const sectors = usePopularSectors(
    exchangeCountryCode,
    InvestmentIndustrySectorsPerformanceOverviewOrderBy.PercentageGain1d,
  );
  // The ranking can reach past the stocks that rose, so the row below keeps just those above zero.
  // Number() accepts numbers and numeric text: "1.5" stays, while "0", "-2", null and undefined
  // drop out. On a day without gains the row gets an empty array; before data arrives, the
  // optional call leaves stocks undefined.
  const gainers = useStockModule(exchangeCountryCode, InvestmentStockExploreOrderBy.PricePercentageChange);
  const largest = useStockModule(exchangeCountryCode, InvestmentStockExploreOrderBy.MarketCapitalization);
  const dividends = useStockModule(exchangeCountryCode, InvestmentStockExploreOrderBy.DividendYieldPercentage);

  // Returns a handler instead of navigating at once, because it is called during render to fill
  // onPressViewAll. Gainers do not use it: their button opens the stock list by PercentageGain
  // rank.
  const viewAll = (orderBy: InvestmentStockExploreOrderBy) => () => openStockListing(exchangeCountryCode, { orderBy });

  // Shared by dismissing and applying, so edits left in the drawer do not survive either way out.
  // Resetting does not come through here and leaves the drawer open.
  const closeFilters = () => {
    setIsFiltering(false);
    filters.discardEdits();
  };

  return (
    <View style={styles.page}>
      <ExploreToolbar onPressFilter={() => setIsFiltering(true)} />
      <HighlightStocksCard
        {...highlights}
        header={t('investments.explore.stocks.highlights.title')}
        selectedStat={selectedStat}
        onSelectStat={setSelectedStat}
        onPressInfo={() => openModal('stocks', 'highlights')}
        onPressViewAll={viewAll(InvestmentStockExploreOrderBy.MarketTurnoverByAmount)}
      />
      <SectorsModule
        {...sectors}
        exchangeCountryCode={exchangeCountryCode}
        onPressInfo={() => openModal('stocks', 'sectors')}
      />
      <HorizontalCardStockListModule
        {...gainers}
        stocks={gainers.stocks?.filter(({ percentageChange }) => Number(percentageChange) > 0)}
        header={t('investments.explore.orderBy.PRICE_PERCENTAGE_CHANGE')}
        onPressInfo={() => openModal('stocks', 'gainers')}
        onPressViewAll={() =>
          NavigationService.navigateWithParams(Routes.InvestmentsStockList, {
            exchangeCountryCode,
            rankType: InvestmentTopStocksRankType.PercentageGain,
          })
        }
      />
      {hasBaskets && <ThemeBaskets />}
      <HorizontalCardStockListModule
        {...largest}
        header={t('investments.explore.orderBy.MARKET_CAPITALIZATION')}
        onPressInfo={() => openModal('stocks', 'largest')}
        onPressViewAll={viewAll(InvestmentStockExploreOrderBy.MarketCapitalization)}
      />
      <HorizontalCardStockListModule
        {...dividends}
        header={t('investments.explore.orderBy.DIVIDEND_YIELD_PERCENTAGE')}
        onPressInfo={() => openModal('stocks', 'dividends')}
        onPressViewAll={viewAll(InvestmentStockExploreOrderBy.DividendYieldPercentage)}
      />
      <FilterStocksDrawer
        {...filters}
        isVisible={isFiltering}
        onDismiss={closeFilters}
        onReset={filters.resetFilters}
        onApply={() => {
          // Takes the input as edited in this render, before closeFilters discards those edits.
          openStockListing(exchangeCountryCode, filters.drawerFilterInput);
          closeFilters();
        }}
      />
      {infoModal}
    </View>
  );
}

/**
 * The bottom padding keeps the last section clear of the device's safe area.
 */
const styles = StyleSheet.create({
  page: { gap: Spacings.M, paddingTop: Spacings.M, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
