/*
 * Defines the periods a fund's returns are shown for and picks each figure out of the query
 * result. Periods up to a year come from performances as they are, longer ones from ratios as
 * fractions that are turned into percentages. A missing figure becomes undefined, so callers
 * needn't tell absent data from an absent field.
 */
import { floatToPercentNumber } from '#/components/numbers/percentages';
import type { FundPerformanceQuery } from '../fundDetails.generated';

type Performance = FundPerformanceQuery['fundPerformance'];
export type Performances = Performance['performances'];
export type Ratios = Performance['ratios'];

export const PERIOD_CHANGE_KEYS = ['oneMonth', 'threeMonths', 'sixMonths', 'yearToDate', 'oneYear'] as const;
const ANNUALIZED_KEYS = ['threeYears', 'fiveYears'] as const;

export const FUND_PERIODS = [...PERIOD_CHANGE_KEYS, ...ANNUALIZED_KEYS] as const;
export type FundPeriod = (typeof FUND_PERIODS)[number];

const isAnnualized = (period: FundPeriod): period is (typeof ANNUALIZED_KEYS)[number] =>
  ANNUALIZED_KEYS.some((key) => key === period);

/** A percentage. Nothing for a period that has no figure; up to a year, 0 counts as none. */
export function getPeriodReturn(
  period: FundPeriod,
  performances: Performances | undefined,
  ratios: Ratios | undefined,
): number | undefined {
  if (!isAnnualized(period)) return performances?.[period] || undefined;
  const ratio = ratios?.[period];
  // The test is on the ratio object, not on its number, so an annualised return of 0 stays 0. A
  // fraction of 0.1234 gives 12.34.
  return ratio ? floatToPercentNumber(ratio.annualizedReturn) : undefined;
}

const YEARS_SHOWN = 5;

/** The last full years, newest first. */
export function getCalendarReturns(performances: Performances | undefined, thisYear: number) {
  const byYear = new Map(Object.entries(performances?.yearlyReturns ?? {}));
  return Array.from({ length: YEARS_SHOWN }, (_, index) => String(thisYear - 1 - index)).map((year) => {
    // Object keys are strings, which is why the years are looked up as strings.
    const value: unknown = byYear.get(year);
    return { year, value: typeof value === 'number' && value !== 0 ? value : undefined };
  });
}
