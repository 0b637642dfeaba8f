/*
 * Works out how long an enrolment runs and how much of it is spent at a given instant.
 */
import { toHongKongTime } from '#/components/dates/hongKongTime';

type Dates = { enrolledAt?: string | null; expiresAt?: string | null };

/** Counted in Hong Kong days. `progress` runs below 0 and above 1. */
export function getEnrolmentDays({ enrolledAt, expiresAt }: Dates, instant = Date.now()) {
  if (!enrolledAt || !expiresAt) return undefined;
  const start = toHongKongTime(enrolledAt).startOf('day');
  const end = toHongKongTime(expiresAt).endOf('day');
  const now = toHongKongTime(instant);
  // From 1 to 30 January the difference is 29 full days, so 1 is added to get 30.
  const daysFullDuration = end.diff(start, 'day') + 1;
  const spent = now.diff(start, 'day', true);
  // At noon on the third day 2.5 days are spent, which gives 2; results stay between 0 and the
  // full duration.
  const wholeDays = (days: number) => Math.min(daysFullDuration, Math.max(0, Math.floor(days)));

  return {
    daysFullDuration,
    daysSpent: wholeDays(spent),
    daysLeft: wholeDays(end.diff(now, 'day', true)),
    progress: spent / daysFullDuration,
  };
}
