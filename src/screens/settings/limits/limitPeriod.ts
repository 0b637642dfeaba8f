/*
 * Reads the period of a limit that applies only between certain days: whether it is still worth
 * showing, which amount counts today, and how its dates are written. Both ends belong to the
 * period, and a missing end leaves it open.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { Day } from '#/components/dates/hongKongTime';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';
import { isPeriodActive } from './isPeriodActive';
import type { CategoryLimitFragment } from './limitSettings.generated';
import './texts';

export type LimitPeriod = { startDate: Day; endDate?: Day };

/**
 * Also gives a period that is still to come, so its presence does not mean that its amount counts
 * today. A null end becomes undefined.
 */
export function periodOf({ startDate, endDate }: CategoryLimitFragment, today?: Day): LimitPeriod | undefined {
  if (!startDate || !isPeriodActive(fromHongKongDay(startDate), endDate && fromHongKongDay(endDate), today))
    return undefined;
  return { startDate, endDate: endDate ?? undefined };
}

/** A period changes nothing before its first day, nor after its last. */
export function getLimitOfToday(limit: CategoryLimitFragment, today = toHongKongDay()): number {
  const { startDate, endDate, amount, usualAmount } = limit;
  const isOutside = startDate && (startDate > today || (endDate && endDate < today));
  return isOutside ? usualAmount : amount;
}

/**
 * The returned function picks its sentence by whether there is an end date.
 */
export function useDescribePeriod() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const write = (day: Day) => dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(day));

  return ({ startDate, endDate }: LimitPeriod) =>
    endDate
      ? t('settings.limits.period.between', { start: write(startDate), end: write(endDate) })
      : t('settings.limits.period.since', { start: write(startDate) });
}
