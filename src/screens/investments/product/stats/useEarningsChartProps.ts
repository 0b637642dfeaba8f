/*
 * Turns the reported and estimated earnings of a stock into the bars of a yearly chart, oldest
 * year first. The entries of the wanted period are thinned out by selectEarnings, which works from
 * the newest year back, and only then reversed and labelled. The exchange decides which currency
 * is read: HKD for Hong Kong, USD for any other.
 */
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { type EarningsPeriod, InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import type { StockEarningsQuery } from '../product.generated';

/** Years that the earnings chart has room for. */
export const NUMBER_OF_EPS_SHOWN = 6;

type Fundamentals = NonNullable<StockEarningsQuery['stockEarnings']>;
type Entry = Fundamentals['earningsPerShareByPeriod'][number]['earnings'][number];

export type EarningReport = { label: string; actual?: number; estimate?: number };

const hasActual = (entry: Entry | undefined) => Boolean(entry?.actualHKD || entry?.actualUSD);
const hasFigure = (entry: Entry) => hasActual(entry) || Boolean(entry.estimateHKD || entry.estimateUSD);

/** From the latest year back to the oldest that shows; of several estimates without results only the nearest stays. */
export function selectEarnings(entries: readonly Entry[], currentYear: number): Entry[] {
  // Relies on entries running from newest to oldest, so index + 1 is the year before. With 2025 as
  // the current year, estimates for 2026 and 2025 and results for 2024 and 2023, the 2026 entry
  // goes because 2025 has no result yet, and 2025 stays because 2024 has one. The cut comes last,
  // so dropped entries take up no room.
  return entries
    .filter(
      (entry, index) =>
        Boolean(entry.endYear) &&
        hasFigure(entry) &&
        entry.endYear <= currentYear + 1 &&
        (index === entries.length - 1 || hasActual(entry) || hasActual(entries[index + 1])),
    )
    .slice(0, NUMBER_OF_EPS_SHOWN);
}

export function useEarningsChartProps(
  fundamentals: Fundamentals | null | undefined,
  period: EarningsPeriod,
  exchangeCountryCode: InvestmentExchangeCountryCode,
) {
  const entries = fundamentals?.earningsPerShareByPeriod.find((one) => one.period === period)?.earnings ?? [];
  const isInHkd = exchangeCountryCode === InvestmentExchangeCountryCode.Hk;
  const thisYear = toHongKongTime(useHongKongToday()).year();
  // Reversing in place is harmless to the query's data, since selectEarnings returns a new array.
  const earnings = selectEarnings(entries, thisYear)
    .reverse()
    .map(
      (entry): EarningReport => ({
        label: String(entry.endYear),
        actual: (isInHkd ? entry.actualHKD : entry.actualUSD) ?? undefined,
        estimate: (isInHkd ? entry.estimateHKD : entry.estimateUSD) ?? undefined,
      }),
    );
  return { earnings, nextEarningReleaseDate: fundamentals?.nextEarningReleaseDate ?? undefined };
}
