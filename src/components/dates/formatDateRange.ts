import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { type DateValue, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { SupportedLanguages } from '#/core/texts/languages';

/** From the first day to the last, one day alone by itself. Says month and year only once where both ends share them. */
export function formatDateRange(
  start: DateValue,
  end: DateValue,
  language: SupportedLanguages = SupportedLanguages.En,
) {
  const from = toHongKongTime(start);
  const to = toHongKongTime(end);
  const long = (date: DateValue) => Dayjsi18n.getLocalisedFormat('dayMonthYear', date);
  const short = (date: DateValue) => Dayjsi18n.getLocalisedFormat('dayMonth', date);
  if (toHongKongDay(from) === toHongKongDay(to)) return long(end);
  const isSameYear = from.year() === to.year();

  if (language !== SupportedLanguages.En) return `${long(start)}至${isSameYear ? short(end) : long(end)}`;
  if (!isSameYear) return `${long(start)} - ${long(end)}`;
  return `${from.month() === to.month() ? from.format('D') : short(start)} - ${long(end)}`;
}
