import { type Day, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';

/** The last `count` months in Hong Kong, the running one among them; those up to `shown` if it is older. */
export function getRecentMonths(count: number, shown?: Day, today = toHongKongDay()) {
  const thisMonth = toHongKongTime(today).startOf('month');
  const oldest = toHongKongDay(thisMonth.subtract(count - 1, 'month'));
  const latest = shown && shown < oldest ? toHongKongTime(shown).startOf('month') : thisMonth;
  return {
    from: toHongKongDay(latest.subtract(count - 1, 'month')),
    to: toHongKongDay(latest.endOf('month')),
  };
}
