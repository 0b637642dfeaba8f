/*
 * Labels a date range's button, falling back to the general date text unless both ends are set.
 */
import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { DateValue } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';

export function useCalendarButtonLabel(from: DateValue | undefined, to: DateValue | undefined): string {
  const t = useTranslation();
  const dates = useDayjsi18n();
  if (!from || !to) return t('transactions.filter.date.label');

  const first = dates.getLocalisedFormat('dayMonthYear', from);
  const last = dates.getLocalisedFormat('dayMonthYear', to);
  // The formatted texts are compared, not the values, so two different times on one day show that
  // day once.
  return first === last ? first : `${first} - ${last}`;
}
