import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';

// A month with a 31st. In any other, the last days would be written as the first ones of the next.
const LONG_MONTH = '2025-01-';

type DateLocaliser = Pick<typeof Dayjsi18n, 'getLocalisedFormat'>;

/** The days as customers read them: "1st, 15th", "1日、15日". A component hands over its own `useDayjsi18n`. */
export function getRecurringOrderRunDayLocalisedLabel(days: readonly number[], dates: DateLocaliser = Dayjsi18n) {
  const labels = days.map((day) => dates.getLocalisedFormat('day', LONG_MONTH + String(day).padStart(2, '0')));
  return labels.join(labels[0]?.endsWith('日') ? '、' : ', ');
}
