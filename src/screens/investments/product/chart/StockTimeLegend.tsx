import { legendFormatters } from '#/components/dates/chartTime';
import { TimeLegend } from '#/components/lineChart/TimeLegend';
import type { PathResponse } from '#/components/lineChart/types';
import { useTimeLegend } from '#/components/lineChart/useTimeLegend';
import { ChartType } from './ChartType';

/** Of the Hong Kong exchange. */
export const MARKET_OPEN_HOUR_LABEL = '09:30';
export const MARKET_CLOSE_HOUR_LABEL = '16:00';

type Props = {
  chartType: ChartType;
  pathResponse: PathResponse | null | undefined;
  isDisabled?: boolean;
  /** Names the market's hours under a chart of one day, whatever its first and last point. */
  overrideOneDayChartLabels?: boolean;
};

export function StockTimeLegend({ chartType, pathResponse, isDisabled = false, overrideOneDayChartLabels }: Props) {
  const legend = useTimeLegend(chartType, pathResponse, isDisabled, legendFormatters);
  const marketHours = { startTime: MARKET_OPEN_HOUR_LABEL, endTime: MARKET_CLOSE_HOUR_LABEL };
  return <TimeLegend {...(overrideOneDayChartLabels && chartType === ChartType.OneDay ? marketHours : legend)} />;
}
