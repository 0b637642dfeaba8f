/*
 * Shows everything about one stock, from its price and chart to the customer's position and the
 * buttons to trade it. The outer component runs the queries that the top of the page depends on
 * and holds the page back for them; the inner one gets their results as props and adds what
 * depends on the chosen chart range. That range is the main shared state: it picks the prices, the
 * change they are coloured or labelled by, and the chart built from both. The scroll position
 * decides whether the price also stands in the top bar.
 */
import '../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useDelta } from '#/components/lineChart/useDelta';
import { useCardMargin } from '#/components/listingCard/useCardMargin';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { type QueryState, useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { formatStockPriceAmount } from '#/domain/investments/instruments/markets';
import { useRefinitivDisclaimer } from '../../stockOrders/quotes/useRefinitivDisclaimer';
import { ChartTypeSelector } from '../blocks/ChartTypeSelector';
import { PriceRange } from '../blocks/PriceRange';
import { ChartType } from '../chart/ChartType';
import { StockLineChart } from '../chart/StockLineChart';
import { type StockPriceRecordsQuery, useStockPriceRecordsQuery } from '../chart/stockChart.generated';
import { useStockLineChart } from '../chart/useStockLineChart';
import { useStockPrices } from '../chart/useStockPrices';
import { useStockEarningsQuery } from '../product.generated';
import type { GetInvestmentStockInfoQuery } from '../quotes/quotes.generated';
import { useStockInfo, useStockQuote } from '../quotes/useStockQuote';
import { TradingSignals } from '../signals/TradingSignals';
import { usePriceRange } from '../stats/usePriceRange';
import { TradeNotices } from '../TradeNotices';
import { useKnownInvestmentAccount } from '../useKnownInvestmentAccount';
import { useStockHolding } from '../useStockHolding';
import { CompanyInfo } from './CompanyInfo';
import { EarningsChart } from './EarningsChart';
import { OpenPriceAndVolume } from './OpenPriceAndVolume';
import { PositionsModule } from './PositionsModule';
import { PriceHeader } from './PriceHeader';
import { Stats } from './Stats';
import { StockDetailFooter } from './StockDetailFooter';
import { StockDetailTopBar } from './StockDetailTopBar';
import { TopEtfHoldings } from './TopEtfHoldings';

/**
 * Merges the flag's name into the shared interface by declaration merging, at compile time only.
 * The string passed to useIsCustomerFeatureFlagEnabled below has to stay the same as this key.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_trading_signals_stock_details: true;
  }
}

/**
 * The queries start together here, above the switch between wheel and details, so that their
 * loading states can be combined into one wait and their results handed down without asking again.
 */
export function StockDetailScreen({ route }: ScreenProps<'InvestmentsStockDetail'>) {
  const { ric } = route.params;
  const info = useStockInfo(ric);
  const quote = useStockQuote(ric);
  const holding = useStockHolding(ric);
  const isAccountKnown = useKnownInvestmentAccount();
  // Read here although only the price header uses it, because its loading state is part of the
  // wait below.
  const records = useQueryState(
    useStockPriceRecordsQuery({ variables: { input: { ric } } }),
    ({ stockPriceRecords }) => stockPriceRecords,
  );
  // The price, the labels and the notices stand on top, and would push the rest away from a finger.
  const isWaitingForHeader = useBriefWait(quote.isLoading || holding.isLoading || records.isLoading || !isAccountKnown);

  // Only info is required. Once the wait is over the details show even if the quote, the records
  // or the holding failed, and the modules below cope with their missing data. Info is left out of
  // the wait because nothing can render without it anyway.
  if (info.data && !isWaitingForHeader) {
    return (
      <StockDetails
        info={info.data}
        quote={quote}
        records={records}
        holding={holding}
        isAccountKnown={isAccountKnown}
      />
    );
  }
  // Reached while info has no data or the wait still runs. Only a failure of info brings up the
  // error block, and its retry asks for info alone; other failures are left to the details.
  return (
    <View style={styles.screen}>
      <StockDetailTopBar ric={ric} />
      {info.hasError ? <ErrorBlock onRetryPress={info.refetch} /> : <CenteredLoadingWheel />}
    </View>
  );
}

/**
 * The quote and holding types are taken from the hooks themselves, so a change to what a hook
 * returns shows up here as a type error rather than as a stale copy.
 */
type Props = {
  info: GetInvestmentStockInfoQuery['stockInfo'];
  quote: ReturnType<typeof useStockQuote>;
  records: QueryState<StockPriceRecordsQuery['stockPriceRecords']>;
  holding: ReturnType<typeof useStockHolding>;
  isAccountKnown: boolean;
};

/**
 * A component of its own because it mounts only once info exists. Its hooks can then use the
 * exchange's country code unconditionally, which they could not do after an early return in the
 * parent.
 */
function StockDetails({ info, quote, records, holding, isAccountKnown }: Props) {
  const { ric, exchangeCountryCode } = info;
  const paddingHorizontal = useCardMargin();
  const hasSignals = useIsCustomerFeatureFlagEnabled('invest_trading_signals_stock_details');
  const [chartType, setChartType] = useState<ChartType>(ChartType.OneDay);
  const header = useComponentLayout();
  // Kept as a boolean and not as the offset: scroll events that do not cross the header's edge set
  // the same value again, and React then has no new state to render the page for.
  const [isHeaderGone, setIsHeaderGone] = useState(false);
  const { disclaimer, modal } = useRefinitivDisclaimer();

  const prices = useStockPrices(ric, chartType);
  const { delta } = useDelta(prices.points);
  // A day counts from the close before it, as in the header.
  const change = chartType === ChartType.OneDay ? (quote.data?.netChange ?? delta) : delta;
  // The change is passed beside the points because the two can differ: on the one-day range it is
  // the quote's net change. A net change of 0 is kept, since ?? falls back to the delta only for
  // null or undefined.
  const chart = useStockLineChart(prices.points, change, chartType);
  const priceRange = usePriceRange(quote.data, exchangeCountryCode);
  // Only the data is read, so the earnings chart is simply absent while its query loads or after
  // it fails.
  const { data: fundamentals } = useQueryState(
    useStockEarningsQuery({ variables: { input: { ric } } }),
    ({ stockEarnings }) => stockEarnings,
  );
  // Covers what moves with the market or the customer's trades. Info and earnings are not fetched
  // again by a pull. A new query whose data should follow a pull has to be added to this list.
  const refresh = usePullToRefresh([quote.refetch, records.refetch, holding.refetch, prices.refetch]);
  const formatPrice = (amount: number) => formatStockPriceAmount({ exchangeCountryCode, amount });
  const latestPrice = quote.data?.lastTradePrice;

  // The top bar gets a price only when the offset exceeds the measured header height: with a
  // header of 120, an offset of 120 still leaves it out and 121 shows it. A missing price, or one
  // of 0, leaves it out as well. The footer checks isAccountKnown again and stays away until it is
  // true.
  return (
    <View style={styles.screen}>
      <StockDetailTopBar
        ric={ric}
        price={isHeaderGone && latestPrice ? `${formatPrice(latestPrice)} ${info.tradingCurrency}` : undefined}
        percentageChange={quote.data?.percentageChange}
      />
      <PullToRefresh {...refresh}>
        <ScrollView
          scrollEventThrottle={32}
          onScroll={({ nativeEvent }) => setIsHeaderGone(nativeEvent.contentOffset.y > header.height)}
        >
          <View onLayout={header.onLayout}>
            <PriceHeader
              info={info}
              quote={quote.data}
              records={records.data}
              isOwning={holding.isOwning}
              formatPrice={formatPrice}
            />
          </View>
          <StockLineChart
            chart={chart}
            chartType={chartType}
            formatPrice={formatPrice}
            hasError={prices.hasError}
            refetch={prices.refetch}
          />
          <OpenPriceAndVolume
            chartType={chartType}
            openPrice={quote.data?.openPrice}
            volume={quote.data?.volume}
            formatPrice={formatPrice}
          />
          <ChartTypeSelector selected={chartType} onSelect={setChartType} />
          <View style={[styles.modules, { paddingHorizontal }]}>
            <TradeNotices isAccountKnown={isAccountKnown} />
            <PriceRange {...priceRange} />
            <PositionsModule
              stockHolding={holding.stockHolding}
              exchangeCountryCode={exchangeCountryCode}
              hasError={holding.hasError}
              refetch={holding.refetch}
            />
            {hasSignals && <TradingSignals ric={ric} quote={quote.data} />}
            {quote.data && <Stats quotes={quote.data} info={info} />}
            {fundamentals && <EarningsChart fundamentals={fundamentals} exchangeCountryCode={exchangeCountryCode} />}
            {info.etfData && <TopEtfHoldings ric={ric} />}
            <CompanyInfo ric={ric} exchangeCountryCode={exchangeCountryCode} quote={quote.data} />
            {disclaimer}
          </View>
        </ScrollView>
      </PullToRefresh>
      {isAccountKnown && <StockDetailFooter info={info} isOwning={holding.isOwning} />}
      {modal}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  modules: { gap: Spacings.L, paddingVertical: Spacings.L },
});
