import dayjs from 'dayjs';

type Dates = { enrolledAt?: string | null; expiresAt?: string | null };

/** Counted in the phone's own days. `progress` runs below 0 and above 1. */
export function getEnrolmentDays({ enrolledAt, expiresAt }: Dates, instant?: number) {
  if (!enrolledAt || !expiresAt) return undefined;
  const start = dayjs(enrolledAt).startOf('day');
  const end = dayjs(expiresAt).endOf('day');
  const now = dayjs(instant);
  const daysFullDuration = end.diff(start, 'day') + 1;
  const spent = now.diff(start, 'day', true);
  const wholeDays = (days: number) => Math.min(daysFullDuration, Math.max(0, Math.floor(days)));

  return {
    daysFullDuration,
    daysSpent: wholeDays(spent),
    daysLeft: wholeDays(end.diff(now, 'day', true)),
    progress: spent / daysFullDuration,
  };
}
