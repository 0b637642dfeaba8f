/*
 * Lists the stocks of chosen sectors or the ETFs of chosen themes, with a toggle between two
 * markets. The route's stockType decides which names make up the title and which results component
 * is mounted. That component lays the route's choice over the default filter, loads pages for the
 * selected market and gives them to PagedStockList.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useIndustrySectorGroupTranslation } from '../../common/labels/useIndustrySectorGroupTranslation';
import { getEtfThemesStrategiesTranslation } from '../exploreTranslations';
import { initialEtfFilterState, initialStockFilterState } from '../filters/filterStates';
import { PagedStockList } from '../listing/PagedStockList';
import { usePagedEtfs, usePagedStocks } from '../listing/usePagedExplore';
import type { SearchResultsParams } from '../routes';

/**
 * The order here is the order of the tabs.
 */
const MARKETS = [InvestmentExchangeCountryCode.Hk, InvestmentExchangeCountryCode.Us];

/**
 * Extract narrows the route's parameters to the variant with this stockType, so that StockResults
 * can read industrySectors and EtfResults themesStrategies without a cast.
 */
type ResultsProps<StockType> = {
  params: Extract<SearchResultsParams, { stockType: StockType }>;
  exchangeCountryCode: InvestmentExchangeCountryCode;
};

/**
 * Stocks and ETFs have a component each because each needs its own paging hook, and a hook can't
 * be called under a condition.
 */
function StockResults({ params, exchangeCountryCode }: ResultsProps<'Stock'>) {
  // The spread comes first so that the route's sectors replace the default ones. The rest of the
  // filter, orderBy included, keeps its initial value.
  const filter = { ...initialStockFilterState, industrySectors: params.industrySectors };
  const list = usePagedStocks(exchangeCountryCode, filter);
  return <PagedStockList list={list} orderBy={filter.orderBy} />;
}

function EtfResults({ params, exchangeCountryCode }: ResultsProps<'Etf'>) {
  // Same pattern as for stocks, with themes as the part that is replaced.
  const filter = { ...initialEtfFilterState, themesStrategies: params.themesStrategies };
  const list = usePagedEtfs(exchangeCountryCode, filter);
  return <PagedStockList list={list} orderBy={filter.orderBy} />;
}

/** What belongs to the chosen sectors or themes, in the market that it was chosen in or in the other. */
export function InvestmentsSearchResultsScreen({ route }: ScreenProps<'InvestmentsSearchResults'>) {
  const t = useTranslation();
  const join = useJoinedNames();
  const getSectorName = useIndustrySectorGroupTranslation();
  const { params } = route;
  // The route gives just the starting market. A later choice stays in this state and doesn't
  // change the route's parameters.
  const [market, setMarket] = useState(params.exchangeCountryCode);
  // Checking stockType tells the compiler which of the two lists exists. The translated names are
  // then joined into one title.
  const names =
    params.stockType === 'Stock'
      ? params.industrySectors.map((sector) => getSectorName('industrySector', sector))
      : params.themesStrategies.map((theme) => getEtfThemesStrategiesTranslation(theme, t));

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={join(names)} />
      <View style={styles.markets}>
        <TapToggle
          options={MARKETS.map((key) => ({
            key,
            label: t(`investments.explore.market.${key}`),
            ...commonTabOptionConfig,
          }))}
          selectedKey={market}
          onPressTap={setMarket}
        />
      </View>
      {params.stockType === 'Stock' ? (
        <StockResults params={params} exchangeCountryCode={market} />
      ) : (
        <EtfResults params={params} exchangeCountryCode={market} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  markets: { paddingVertical: Spacings.M },
});
