/*
 * Counts open days in Hong Kong time by the holiday table. Both counters share `addOpenDays` and
 * differ only in their days of rest. Each day stepped on goes through `isHongKongHoliday`, which
 * refuses years beyond the table and warns of calculated ones.
 */
import type { Dayjs } from 'dayjs';
import { isWeekend, SUNDAY } from '#/components/dates/comparisons';
import { DATE_FORMAT, type DateValue, toZonedTime } from '#/components/dates/hongKongTime';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { getYearRange } from './getYearRange';
import { type HolidaySource, Holidays, lastGazettedYear } from './Holidays';

const { endYear } = getYearRange();
/**
 * Lives as long as the module, so a year is reported once, however many of its days are asked
 * about.
 */
const reportedYears = new Set<number>();

function reportCalculatedYear(year: number) {
  if (reportedYears.has(year)) return;
  reportedYears.add(year);
  Logger.warn(
    `The gazetted holidays end with ${lastGazettedYear}: those of ${year} are calculated and may be wrong`,
    {},
    { squad: Squad.FEAS, journey: Journey.SHARED },
  );
}

/** Throws for a year beyond the table: a caller that only estimates should go on without its estimate. */
export function isHongKongHoliday(date: DateValue): HolidaySource | undefined {
  const time = toZonedTime(date);
  // Without this, a day beyond the table would pass for an open one and a count would be wrong
  // unnoticed. Years before the table are not refused.
  if (time.year() > endYear) throw new Error(`Years > ${endYear} and are not supported at the moment!`);
  if (time.year() > lastGazettedYear) reportCalculatedYear(time.year());
  return Holidays[time.format(DATE_FORMAT)];
}

function addOpenDays(start: DateValue, count: number, isRestDay: (date: Dayjs) => boolean): Dayjs {
  let date = toZonedTime(start).clone();
  // `remaining` falls only on open days, so closed ones lengthen the way. A count of 0 gives the
  // start itself, even on a holiday.
  for (let remaining = count; remaining > 0; ) {
    date = date.add(1, 'day');
    // The holiday comes first, so the year is checked on rest days too.
    if (!isHongKongHoliday(date) && !isRestDay(date)) remaining -= 1;
  }
  return date;
}

/** Counts Monday to Saturday, without holidays. */
export function addHongKongBusinessDays(start: DateValue, count: number): Dayjs {
  return addOpenDays(start, count, (date) => date.day() === SUNDAY);
}

/** Counts Monday to Friday, without holidays. */
export function addHongKongWorkDays(start: DateValue, count: number): Dayjs {
  return addOpenDays(start, count, isWeekend);
}
