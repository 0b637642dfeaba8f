import { Decimal } from 'decimal.js';
import { type Day, toHongKongDay } from '#/components/dates/hongKongTime';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';

type Month = { value: number; date: Day };

const monthOf = (day: Day) => toHongKongDay(day).slice(0, 7);

/** Neither the months before somebody joined nor the one under way say how they live, unless there is no other yet. */
export function monthlyAverage(months: readonly Month[], joinedOn: Day | null | undefined, today: Day): number {
  const lived = joinedOn ? months.filter(({ date }) => monthOf(date) >= monthOf(joinedOn)) : months;
  const whole = lived.filter(({ date }) => monthOf(date) < monthOf(today));
  const counted = whole.length > 0 ? whole : lived;
  return Decimal.div(highPrecisionSumValues(counted.map(({ value }) => value)), counted.length || 1).toNumber();
}
