/*
 * Shows a stock's technical signals on a price chart, with the moving average, the events and the
 * target price of the selected event. The chosen horizon drives the page: it picks the prices to
 * load, the events to keep and the score to show. The selected event is shared by the chart and
 * the analysis module, so choosing it in either place marks it in both. Quote and info feed the
 * heading, and the page waits for them briefly before it draws.
 */
import '../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useDelta } from '#/components/lineChart/useDelta';
import { TradingSignalTerm } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockPriceAmount, mapRicToExchangeCountryCode } from '#/domain/investments/instruments/markets';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';
import { ChartType } from '../chart/ChartType';
import { StockLineChart } from '../chart/StockLineChart';
import { useTradingSignalEventsQuery } from '../chart/stockChart.generated';
import { TargetPrice } from '../chart/TargetPrice';
import { AVERAGE_COLOR, getMovingAverage, TechnicalIndicators } from '../chart/TechnicalIndicators';
import { TradingSignalEvents } from '../chart/TradingSignalEvents';
import { useStockLineChart } from '../chart/useStockLineChart';
import { useStockPrices } from '../chart/useStockPrices';
import { DotReference } from '../page/DotReference';
import { useStockName } from '../quotes/useStockName';
import { useStockInfo, useStockQuote } from '../quotes/useStockQuote';
import { ChartHorizonSelector } from './ChartHorizonSelector';
import { getTechnicalSummaryScoreFromChartType, type Horizon } from './signalScores';
import { TechnicalAnalysisModule } from './TechnicalAnalysisModule';

/**
 * Ties each horizon to the term its events carry, so the three months range shows short-term
 * events, one year medium and two years long. A horizon added to the selector needs an entry here,
 * or no event would match it.
 */
const TERMS = {
  [ChartType.ThreeMonths]: TradingSignalTerm.Short,
  [ChartType.OneYear]: TradingSignalTerm.Medium,
  [ChartType.TwoYears]: TradingSignalTerm.Long,
};

export function StockTradingSignalsScreen({ route }: ScreenProps<'StockTradingSignals'>) {
  const { ric, chartType } = route.params;
  const t = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // The route gives only the starting horizon. Later choices live in this state and are not
  // written back to the route.
  const [horizon, setHorizon] = useState<Horizon>(chartType);
  // An id and not the event itself, so the selection is looked up again in whatever events the
  // query currently holds.
  const [selectedId, setSelectedId] = useState<string>();

  const info = useStockInfo(ric);
  const name = useStockName(info.data);
  const { data: quote, ...quoteQuery } = useStockQuote(ric);
  // The name and the score stand above what can be pressed, and would push it away from a finger.
  const isWaiting = useBriefWait(info.isLoading || quoteQuery.isLoading);
  const prices = useStockPrices(ric, horizon);
  // The events of all terms come in one request, so changing the horizon filters them without
  // asking again. The rest of the query state goes to the analysis module, which needs it because
  // the empty default looks the same while loading, after a failure and with no events.
  const { data: allEvents = [], ...eventsQuery } = useQueryState(
    useTradingSignalEventsQuery({ variables: { input: { ric } } }),
    (data) => data.tradingSignalEvents,
  );

  const events = allEvents.filter(({ term }) => term === TERMS[horizon]);
  // Searched among the filtered events, so an id from another term finds nothing and no target
  // price is drawn.
  const selected = events.find(({ id }) => id === selectedId);
  const target = selected?.targetPrice;
  const points = prices.points ?? [];
  const averages = getMovingAverage(points).map(({ y }) => y);
  const targets = target ? [target.lower, target.upper] : [];
  const { delta } = useDelta(prices.points);
  // The averages and the target's bounds go in beside the prices, while TechnicalIndicators gets
  // the prices and the same bounds beside its averages. Both thus work from the same set of
  // values: prices of 90 to 110 with a target reaching 120 give each of them 90 to 120, averages
  // lying within the prices. A value added to one side only could put the lines on different
  // scales.
  const chart = useStockLineChart(prices.points, delta, horizon, undefined, [...averages, ...targets]);
  // The exchange is derived from the ric and not from info, so prices can be formatted even when
  // info failed to load.
  const formatPrice = (amount: number) =>
    formatStockPriceAmount({ exchangeCountryCode: mapRicToExchangeCountryCode(ric), amount });

  // Both states change together, because an event belongs to one term and its selection means
  // nothing under another. Calling setHorizon alone would let the old selection come back on
  // returning to the first horizon.
  function chooseHorizon(next: Horizon) {
    setHorizon(next);
    setSelectedId(undefined);
  }

  // Stands after all the hooks, since React needs them to run in the same order on every render.
  if (isWaiting) {
    return (
      <GroundPage title={t('investments.tradingSignal.title')}>
        <CenteredLoadingWheel />
      </GroundPage>
    );
  }

  // Without a quote the price block is left out, while a quote lacking a last trade price shows as
  // 0. The score is worked out from an empty summary when there is none, so the module below still
  // renders.
  return (
    <GroundPage title={t('investments.tradingSignal.title')}>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + Spacings.XL }}>
        <View style={styles.stock}>
          <View style={styles.name}>
            <Text type="H4MediumBlack">{name}</Text>
            <Text type="Label2LightGrey700">{formatStockTitle(ric)}</Text>
          </View>
          {quote && (
            <View style={styles.price}>
              <Text type="H4BoldBlack" hasTabularFigures>
                {formatPrice(quote.lastTradePrice ?? 0)}
              </Text>
              <DeltaLabel deltaPercentage={quote.percentageChange} />
            </View>
          )}
        </View>
        <StockLineChart
          chart={chart}
          chartType={horizon}
          formatPrice={formatPrice}
          hasError={prices.hasError}
          refetch={prices.refetch}
        >
          <TechnicalIndicators
            points={points}
            dimension={chart.dimension}
            alsoFits={[...points.map(({ y }) => y), ...targets]}
          />
          {target && (
            <TargetPrice
              {...target}
              pathResponse={chart.pathResponse}
              label={t('investments.tradingSignal.analysis.targetLabel', { price: formatPrice(target.price) })}
            />
          )}
          <TradingSignalEvents
            pathResponse={chart.pathResponse}
            events={events}
            selectedId={selectedId}
            onSelect={setSelectedId}
          />
        </StockLineChart>
        <View style={styles.body}>
          <DotReference label={t('investments.tradingSignal.analysis.average')} colors={[AVERAGE_COLOR]} />
          <ChartHorizonSelector selected={horizon} onSelect={chooseHorizon} />
          <TechnicalAnalysisModule
            {...eventsQuery}
            score={getTechnicalSummaryScoreFromChartType(quote?.technicalSummary ?? {}, horizon)}
            events={events}
            selectedId={selectedId}
            onSelect={setSelectedId}
            formatPrice={formatPrice}
          />
        </View>
      </ScrollView>
    </GroundPage>
  );
}

/**
 * The name takes the free width and the price keeps to its own, so a long name wraps instead of
 * pushing the price off the row.
 */
const styles = StyleSheet.create({
  stock: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    backgroundColor: Colors.Primary.white,
  },
  name: { flex: 1 },
  price: { alignItems: 'flex-end' },
  body: { gap: Spacings.L, padding: Spacings.L },
});
