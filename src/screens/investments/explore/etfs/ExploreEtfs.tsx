/*
 * Builds the ETF page of the explore section for one market. Three rankings and a treemap of
 * themes each load through their own hook and are spread into their modules, so each has its own
 * loading and error state. Pressing "view all" opens the listing in the order of that module,
 * while the filter drawer opens it with the edited filter. The filter edits live in a hook beside
 * the page, and the drawer only shows and changes them.
 */
import '../texts';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentEtfExploreOrderBy, type InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { InvestmentsHubContext } from '../../hub/InvestmentsHubContext';
import { useStatDisplayOption } from '../../lists/useStatDisplayOption';
import { CryptoEtfBanner } from '../cryptoEtfs/CryptoEtfBanner';
import { ExploreToolbar } from '../ExploreToolbar';
import { FilterEtfsDrawer } from '../filters/FilterEtfsDrawer';
import { initialEtfFilterState } from '../filters/filterStates';
import { useFilterEtfDrawer } from '../filters/useFilterEtfDrawer';
import { HighlightStocksCard } from '../HighlightStocksCard';
import { HorizontalCardStockListModule } from '../modules/HorizontalCardStockListModule';
import { openEtfListing } from '../openExploreListing';
import { InvestmentSearchStockType } from '../searchStockType';
import { TradingSignalIntroTooltip } from '../tooltips/TradingSignalIntroTooltip';
import { InvestmentTreemapModule } from '../treemap/InvestmentTreemapModule';
import { type ThemeTreemapEntry, useThemesStrategiesTreemap } from '../treemap/useThemesStrategiesTreemap';
import { useExploreInfoModals } from '../useExploreInfoModals';
import { useEtfModule } from '../useExploreModule';

type Props = { exchangeCountryCode: InvestmentExchangeCountryCode };

/** The exchange-traded funds of one market: what stands out, themes, rankings, and the way to all of them. */
export function ExploreEtfs({ exchangeCountryCode }: Props) {
  const t = useTranslation();
  const { common } = use(InvestmentsHubContext);
  const hasSignals = useIsCustomerFeatureFlagEnabled('invest_trading_signals_stock_details');
  const { infoModal, openModal } = useExploreInfoModals();
  const { selectedStat, setSelectedStat } = useStatDisplayOption();
  // Controls the drawer and also the filter hook's skip option, which is true until the toolbar's
  // filter button is pressed.
  const [isFiltering, setIsFiltering] = useState(false);
  // The market comes after the spread so that it replaces any market in the initial state.
  const filters = useFilterEtfDrawer({ ...initialEtfFilterState, exchangeCountryCode, skip: !isFiltering });

  // This ranking and the two below differ only in their order. As hooks they have to run on each
  // render and in the same sequence, so none of them may be moved behind a condition.
  const highlights = useEtfModule(exchangeCountryCode, InvestmentEtfExploreOrderBy.MarketTurnoverByAmount);
  const themes = useThemesStrategiesTreemap(exchangeCountryCode);
  const year = useEtfModule(exchangeCountryCode, InvestmentEtfExploreOrderBy.OneYearReturnPercentage);
  const dividends = useEtfModule(exchangeCountryCode, InvestmentEtfExploreOrderBy.DividendYieldPercentage);

  // Called while rendering, it returns the press handler for one order.
  // viewAll(DividendYieldPercentage) opens nothing by itself; the press does, with the same order
  // as the module it belongs to.
  const viewAll = (orderBy: InvestmentEtfExploreOrderBy) => () => openEtfListing(exchangeCountryCode, { orderBy });
  // The search takes a list of strategies, so the one behind the pressed rectangle is wrapped in
  // an array. The stock type is set to ETF to keep shares out of the results.
  const openTheme = ({ themesStrategy }: ThemeTreemapEntry) =>
    NavigationService.navigateWithParams(Routes.InvestmentsSearchResults, {
      exchangeCountryCode,
      stockType: InvestmentSearchStockType.Etf,
      themesStrategies: [themesStrategy],
    });

  // Serves both dismissing and applying, so edits do not linger until the drawer is next opened.
  // Reset does not pass through here: it leaves isFiltering alone, and the drawer stays open.
  const closeFilters = () => {
    setIsFiltering(false);
    filters.discardEdits();
  };

  // The signal tooltip needs both the feature flag and the context's visibility. The wrapper is
  // inside the condition too, since an empty one would still take up a gap of the page.
  return (
    <View style={styles.page}>
      <ExploreToolbar onPressFilter={() => setIsFiltering(true)} />
      {hasSignals && common.tradingSignalTooltipProps.isVisible && (
        <View style={styles.tooltip}>
          <TradingSignalIntroTooltip {...common.tradingSignalTooltipProps} />
        </View>
      )}
      <HighlightStocksCard
        {...highlights}
        header={t('investments.explore.etfs.highlights.title')}
        selectedStat={selectedStat}
        onSelectStat={setSelectedStat}
        onPressInfo={() => openModal('etfs', 'highlights')}
        onPressViewAll={viewAll(InvestmentEtfExploreOrderBy.MarketTurnoverByAmount)}
      />
      <InvestmentTreemapModule
        {...themes}
        header={t('investments.explore.etfs.themes.title')}
        onRectPress={openTheme}
        onPressViewAll={() =>
          NavigationService.navigateWithParams(Routes.InvestmentsThemesStrategyList, { exchangeCountryCode })
        }
      />
      <HorizontalCardStockListModule
        {...year}
        header={t('investments.explore.orderBy.ONE_YEAR_RETURN_PERCENTAGE')}
        onPressInfo={() => openModal('etfs', 'year')}
        onPressViewAll={viewAll(InvestmentEtfExploreOrderBy.OneYearReturnPercentage)}
      />
      <CryptoEtfBanner exchangeCountryCode={exchangeCountryCode} />
      <HorizontalCardStockListModule
        {...dividends}
        header={t('investments.explore.orderBy.DIVIDEND_YIELD_PERCENTAGE')}
        onPressInfo={() => openModal('etfs', 'dividends')}
        onPressViewAll={viewAll(InvestmentEtfExploreOrderBy.DividendYieldPercentage)}
      />
      <FilterEtfsDrawer
        {...filters}
        isVisible={isFiltering}
        onDismiss={closeFilters}
        onReset={filters.resetFilters}
        onApply={() => {
          // The edited filter travels to the listing as an argument, including its own order,
          // unlike the "view all" handlers, which pass nothing but an order.
          openEtfListing(exchangeCountryCode, filters.drawerFilterInput);
          // Comes after the listing has received the filter, because closing also discards the
          // edits held here.
          closeFilters();
        }}
      />
      {infoModal}
    </View>
  );
}

/**
 * The page sets a gap but no side padding, so modules can use the full width. The tooltip's
 * wrapper therefore adds its own.
 */
const styles = StyleSheet.create({
  tooltip: { paddingHorizontal: Spacings.L },
  page: { gap: Spacings.M, paddingTop: Spacings.M, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
