import '../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { useDelta } from '#/components/lineChart/useDelta';
import { usePointer } from '#/components/lineChart/usePointer';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useCardMargin } from '#/screens/accounts/home/modules/useCardMargin';
import { formatStockPriceAmount } from '../../common/markets';
import { formatStockTitle } from '../../common/stockTitles';
import { ChartTypeSelector } from '../blocks/ChartTypeSelector';
import { PriceRange } from '../blocks/PriceRange';
import { ChartType } from '../chart/ChartType';
import { StockLineChart } from '../chart/StockLineChart';
import { useStockLineChart } from '../chart/useStockLineChart';
import { useStockPrices } from '../chart/useStockPrices';
import { useStockEarningsQuery } from '../product.generated';
import type { GetInvestmentStockInfoQuery } from '../quotes/quotes.generated';
import { useStockInfo, useStockQuote } from '../quotes/useStockQuote';
import { TradingSignals } from '../signals/TradingSignals';
import { usePriceRange } from '../stats/usePriceRange';
import { useKnownInvestmentAccount } from '../useKnownInvestmentAccount';
import { useStockHolding } from '../useStockHolding';
import { CompanyInfo } from './CompanyInfo';
import { EarningsChart } from './EarningsChart';
import { OpenPriceAndVolume } from './OpenPriceAndVolume';
import { PositionsModule } from './PositionsModule';
import { PriceHeader } from './PriceHeader';
import { Stats } from './Stats';
import { StockDetailFooter } from './StockDetailFooter';
import { TopEtfHoldings } from './TopEtfHoldings';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_trading_signals_stock_details: true;
  }
}

export function StockDetailScreen({ route }: ScreenProps<'InvestmentsStockDetail'>) {
  const { ric } = route.params;
  const info = useStockInfo(ric);
  useKnownInvestmentAccount();

  function renderBody() {
    if (info.data) return <StockDetails info={info.data} />;
    return info.hasError ? <ErrorBlock onRetryPress={info.refetch} /> : <CenteredLoadingWheel />;
  }

  return (
    <View style={styles.screen}>
      <TopNavBar isTransparent leftComponent={BackButtonProps} centerComponent={formatStockTitle(ric)} />
      {renderBody()}
    </View>
  );
}

function StockDetails({ info }: { info: GetInvestmentStockInfoQuery['stockInfo'] }) {
  const { ric, exchangeCountryCode } = info;
  const paddingHorizontal = useCardMargin();
  const hasSignals = useIsCustomerFeatureFlagEnabled('invest_trading_signals_stock_details');
  const [chartType, setChartType] = useState<ChartType>(ChartType.OneDay);
  const pointer = usePointer();

  const quote = useStockQuote(ric);
  const holding = useStockHolding(ric);
  const prices = useStockPrices(ric, chartType);
  const { delta } = useDelta(prices.points);
  // A day counts from the close before it, as in the header.
  const change = chartType === ChartType.OneDay ? (quote.data?.netChange ?? delta) : delta;
  const chart = useStockLineChart(prices.points, change, chartType);
  const priceRange = usePriceRange(quote.data, exchangeCountryCode);
  const { data: fundamentals } = useQueryState(
    useStockEarningsQuery({ variables: { input: { ric } } }),
    ({ stockEarnings }) => stockEarnings,
  );
  const { pullToRefresh, isPullToRefreshing, errorAlert } = usePullToRefresh([
    quote.refetch,
    holding.refetch,
    prices.refetch,
  ]);
  const formatPrice = (amount: number) => formatStockPriceAmount({ exchangeCountryCode, amount });

  return (
    <>
      <PullToRefresh isRefetching={isPullToRefreshing} refetchQueries={pullToRefresh}>
        <ScrollView>
          <PriceHeader
            info={info}
            quote={quote.data}
            isOwning={holding.isOwning}
            pointer={pointer}
            formatPrice={formatPrice}
          />
          <StockLineChart
            chart={chart}
            chartType={chartType}
            pointer={pointer}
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
            <PriceRange {...priceRange} />
            <PositionsModule
              stockHolding={holding.stockHolding}
              exchangeCountryCode={exchangeCountryCode}
              hasError={Boolean(holding.error)}
              refetch={holding.refetch}
            />
            {hasSignals && <TradingSignals ric={ric} quote={quote.data} />}
            {quote.data && <Stats quotes={quote.data} info={info} />}
            {fundamentals && <EarningsChart fundamentals={fundamentals} exchangeCountryCode={exchangeCountryCode} />}
            <TopEtfHoldings ric={ric} />
            <CompanyInfo ric={ric} quote={quote.data} />
          </View>
        </ScrollView>
      </PullToRefresh>
      <StockDetailFooter info={info} isOwning={holding.isOwning} />
      {errorAlert}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  modules: { gap: Spacings.L, paddingVertical: Spacings.L },
});
