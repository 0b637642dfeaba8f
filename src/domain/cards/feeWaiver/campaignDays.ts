import { getDateDiff } from '#/components/dates/comparisons';
import type { DateValue } from '#/components/dates/hongKongTime';

/** Negative from the moment of the end, not only a day after it. */
export function getCampaignDaysLeft(
  startsAt: string | null | undefined,
  endsAt: string | null | undefined,
  now: DateValue,
): number {
  if (!startsAt || !endsAt) return 0;
  const days = getDateDiff(endsAt, now, 'day');
  return getDateDiff(endsAt, now, 'millisecond') > 0 ? days : Math.min(days, -1);
}

export function getDayCounterLabel(daysLeft: number) {
  if (daysLeft < 0) return 'completedLabel';
  if (daysLeft === 0) return 'lastDayLabel';
  return daysLeft === 1 ? '1dayLeftLabel' : 'daysLeftLabel';
}
