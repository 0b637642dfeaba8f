/*
 * Words an offer's dates for its card, and gives an empty text when there are none.
 */
import '../texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { usePeriodTime } from '#/domain/rewards/referral/usePeriodTime';

type Day = string | null | undefined;

/** When an offer holds: a period, or the one end that it has. */
export function useUpdateOfferTime(start: Day, end: Day): string {
  const t = useTranslation();
  const { getLocalisedFormat } = useDayjsi18n();
  const period = usePeriodTime(start, end);
  if (period) return period;
  // Reached only when usePeriodTime gave no text. The start is tried before the end, so it wins if
  // both are set.
  if (start) return t('discover.offer.from.date', { date: getLocalisedFormat('dayMonthYear', start) });
  return end ? t('discover.offer.until.date', { date: getLocalisedFormat('dayMonthYear', end) }) : '';
}
