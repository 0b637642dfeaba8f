import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { HKT_UTC_HOURS_OFFSET } from './offsets';

export type DateValue = Date | Dayjs | number | string;

/** A calendar day, written in `DATE_FORMAT`. Days compare and sort as texts. */
export type Day = string;

export const DATE_FORMAT = 'YYYY-MM-DD';

const OFFSET_MINUTES = HKT_UTC_HOURS_OFFSET * 60;
const OFFSET_MS = OFFSET_MINUTES * 60_000;
const TEXT_WITHOUT_ZONE = /^\d{4}-\d{2}(-\d{2}([T ][\d:.]+)?)?$/;

declare module 'dayjs' {
  interface Dayjs {
    /** The library's own slots: the wall clock, and marks that every copy of a value inherits. */
    $d: Date;
    $x: { isHongKong?: true };
  }
}

/*
 * The library's `utcOffset(8)` keeps its wall clock in the phone's zone, so it is an hour off
 * wherever that zone changes its clocks. A Hong Kong value is instead a UTC value set eight hours
 * ahead, which the methods below turn back into the true instant.
 */
dayjs.extend(utc);
dayjs.extend((_options, { prototype }) => {
  const { valueOf: instantOf, toDate, utcOffset, isUTC, format } = prototype;

  Object.assign(prototype, {
    valueOf(this: Dayjs) {
      return instantOf.call(this) - (this.$x.isHongKong ? OFFSET_MS : 0);
    },
    // `startOf` and `endOf` ask for the wall clock with "s".
    toDate(this: Dayjs, kind?: 's') {
      return kind && this.$x.isHongKong ? new Date(this.$d) : Reflect.apply(toDate, this, [kind]);
    },
    utcOffset(this: Dayjs, ...change: [] | [offset: number | string, keepLocalTime?: boolean]) {
      if (!this.$x.isHongKong) return Reflect.apply(utcOffset, this, change);
      return change.length === 0 ? OFFSET_MINUTES : this.local().utcOffset(...change);
    },
    isUTC(this: Dayjs) {
      return !this.$x.isHongKong && isUTC.call(this);
    },
    format(this: Dayjs, pattern?: string) {
      return format.call(this, pattern ?? (this.$x.isHongKong ? 'YYYY-MM-DDTHH:mm:ssZ' : undefined));
    },
  });

  // What a Hong Kong value is compared with is read in Hong Kong too, or "2027-01-01" would begin on the phone's clock.
  for (const name of ['diff', 'isBefore', 'isAfter', 'isSame'] as const) {
    const compare = prototype[name];
    Object.assign(prototype, {
      [name](this: Dayjs, other?: DateValue, ...rest: unknown[]) {
        return Reflect.apply(compare, this, [this.$x.isHongKong ? toHongKongTime(other) : other, ...rest]);
      },
    });
  }
});

/**
 * The date on Hong Kong's clock, now when none is given: its fields, arithmetic and formats are
 * Hong Kong's on a phone anywhere. A text without a zone is read as Hong Kong time.
 */
export function toHongKongTime(date?: DateValue): Dayjs {
  const isWallClock = typeof date === 'string' && TEXT_WITHOUT_ZONE.test(date);
  const time = dayjs.utc(isWallClock ? date : dayjs(date).valueOf() + OFFSET_MS);
  time.$x = { isHongKong: true };
  return time;
}

export function getHKTNow(): Dayjs {
  return toHongKongTime();
}

/** The Hong Kong day on which an instant falls; today when none is given. */
export function toHongKongDay(date?: DateValue): Day {
  return toHongKongTime(date).format(DATE_FORMAT);
}

/** The instant at which a day begins in Hong Kong. */
export function fromHongKongDay(day: Day): Date {
  return toHongKongTime(day).toDate();
}

/** A value of the date library stays in the zone that its maker chose; anything else is read in Hong Kong. */
export function toZonedTime(date: DateValue): Dayjs {
  return dayjs.isDayjs(date) ? date : toHongKongTime(date);
}
