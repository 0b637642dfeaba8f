/*
 * Derives the date texts for one month: its name, its last day, today and yesterday, both in
 * localised form and as bare numbers. The values are all strings, the yes-or-no one included, so
 * they can be put straight into a text.
 */
import type { DateLocaliser } from '#/components/calendar/createDateLocaliser';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { getHKTNow, toHongKongTime } from '#/components/dates/hongKongTime';
import { twoDigits } from '#/components/dates/twoDigits';

/** What the texts about a month's average balance are filled with. `month` runs from 1 to 12. */
export function getDateStrings(month: number, year: number, now = getHKTNow(), dates: DateLocaliser = Dayjsi18n) {
  const yesterday = now.subtract(1, 'day');
  // The month is padded to make a full date: 2 and 2024 give 2024-02-01, whose month ends on the
  // 29th.
  const firstDay = toHongKongTime(`${year}-${twoDigits(month)}-01`);
  const lastDay = firstDay.endOf('month');

  // The comparison covers the year too, so March 2023 is not current in March 2024.
  return {
    isCurrentMonthYear: String(firstDay.isSame(now, 'month')),
    month: dates.getLocalisedFormat('month', firstDay),
    endOfMonthDate: dates.getLocalisedFormat('dayMonthYear', lastDay),
    nowDate: dates.getLocalisedFormat('dayMonthYear', now),
    yesterdayDate: dates.getLocalisedFormat('dayMonthYear', yesterday),
    monthNum: String(month),
    yearNum: String(year),
    nowDateNum: String(now.date()),
    endOfMonthDateNum: String(lastDay.date()),
    yesterdayDateNum: String(yesterday.date()),
  };
}
