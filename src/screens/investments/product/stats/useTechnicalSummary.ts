/*
 * Hands on the technical summary of a quote and builds three press handlers that open the same
 * screen for the same ric. They differ in the chart type alone: three months for short, one year
 * for medium, two years for long term.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { ChartType } from '../chart/ChartType';
import type { Horizon, TechnicalSummary } from '../signals/signalScores';

/** The signals of a product, and the way to the screen that explains each. */
export function useTechnicalSummary(
  quote: { technicalSummary?: TechnicalSummary | null } | null | undefined,
  ric: string,
) {
  const open = (chartType: Horizon) => () =>
    NavigationService.navigateWithParams(Routes.StockTradingSignals, { ric, chartType });
  return {
    technicalSummary: quote?.technicalSummary ?? undefined,
    onPressShortTerm: open(ChartType.ThreeMonths),
    onPressMediumTerm: open(ChartType.OneYear),
    onPressLongTerm: open(ChartType.TwoYears),
  };
}
