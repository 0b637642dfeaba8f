/*
 * Names the periods of the NAV chart and works out the date on which each one starts, counted back
 * in Hong Kong time.
 */
import { DATE_FORMAT, type DateValue, getHKTNow, toHongKongTime } from '#/components/dates/hongKongTime';

export const MutualFundNavChartType = {
  OneMonth: 'oneMonth',
  ThreeMonths: 'threeMonths',
  SixMonths: 'sixMonths',
  OneYear: 'oneYear',
  ThreeYears: 'threeYears',
  FiveYears: 'fiveYears',
} as const;
export type MutualFundNavChartType = (typeof MutualFundNavChartType)[keyof typeof MutualFundNavChartType];

/**
 * Follows the order of the object above, so the shortest period comes first.
 */
export const SUPPORTED_NAV_CHART_TYPES = Object.values(MutualFundNavChartType);

/** How far back from now the history of each period starts. */
export const CHART_TYPE_TO_START_DATE_DIFF_MAP = {
  oneMonth: [1, 'month'],
  threeMonths: [3, 'month'],
  sixMonths: [6, 'month'],
  oneYear: [1, 'year'],
  threeYears: [3, 'year'],
  fiveYears: [5, 'year'],
} as const satisfies Record<MutualFundNavChartType, readonly [number, 'month' | 'year']>;

/**
 * The default for today is read at each call. With threeMonths the map gives 3 and 'month', so a
 * today of 15 May leads to 15 February.
 */
export function getHistoricalNavFromDate(
  period: MutualFundNavChartType,
  format = DATE_FORMAT,
  today: DateValue = getHKTNow(),
): string {
  const [amount, unit] = CHART_TYPE_TO_START_DATE_DIFF_MAP[period];
  return toHongKongTime(today).subtract(amount, unit).format(format);
}
