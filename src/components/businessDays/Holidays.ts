import type { Day } from '#/components/dates/hongKongTime';
import { calculateHolidays } from './calculateHolidays';
import { COMING_FESTIVALS } from './festivals';
import { GAZETTED_HOLIDAYS } from './gazettedHolidays';

/** How a holiday is known: from the government's list, or worked out ahead of it. */
export type HolidaySource = 'gazetted' | 'calculated';

const gazetted = Object.entries(GAZETTED_HOLIDAYS).flatMap(([year, monthDays]) =>
  monthDays.split(' ').map((monthDay) => [`${year}-${monthDay}`, 'gazetted'] as const),
);

const calculated = Object.entries(COMING_FESTIVALS)
  .filter(([year]) => !(year in GAZETTED_HOLIDAYS))
  .flatMap(([year, festivals]) => calculateHolidays(Number(year), festivals))
  .map((day) => [day, 'calculated'] as const);

export const Holidays: Readonly<Record<Day, HolidaySource | undefined>> = Object.fromEntries([
  ...gazetted,
  ...calculated,
]);
