import type { Day } from '#/components/dates/hongKongTime';
import table from '../../../holidays.json';

/** How a holiday is known: from the government's list, or worked out ahead of it. */
export type HolidaySource = 'gazetted' | 'calculated';

const daysOf = (years: Readonly<Record<string, string>>, source: HolidaySource) =>
  Object.entries(years).flatMap(([year, monthDays]) =>
    monthDays.split(' ').map((monthDay) => [`${year}-${monthDay}`, source] as const),
  );

export const lastGazettedYear = Math.max(...Object.keys(table.gazetted).map(Number));

/**
 * Hong Kong's general holidays other than Sundays, from the table that the bank reads too. The government gazettes them
 * each spring for the following year: move that year from "expected" to "gazetted" then.
 */
export const Holidays: Readonly<Record<Day, HolidaySource | undefined>> = Object.fromEntries([
  ...daysOf(table.gazetted, 'gazetted'),
  ...daysOf(table.expected, 'calculated'),
]);
