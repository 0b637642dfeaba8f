import { formatDateRange } from '#/components/dates/formatDateRange';
import { useLocale } from '#/core/texts/useLocale';

type Day = string | null | undefined;

/** From the first to the last day. A promotion that names only one of them has no period to show. */
export function usePromotionPeriod(startDate: Day, endDate: Day): string {
  const locale = useLocale();
  return startDate && endDate ? formatDateRange(startDate, endDate, locale) : '';
}
