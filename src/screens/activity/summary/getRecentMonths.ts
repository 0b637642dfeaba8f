import { type Day, getHKTNow, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';

/** The last `count` months in Hong Kong, the running one among them; those up to `shown` if it is older. */
export function getRecentMonths(count: number, shown?: Day) {
  const today = getHKTNow();
  const oldest = toHongKongDay(today.startOf('month').subtract(count - 1, 'month'));
  const now = shown && shown < oldest ? toHongKongTime(shown) : today;
  return {
    from: toHongKongDay(now.startOf('month').subtract(count - 1, 'month')),
    to: toHongKongDay(now.endOf('month')),
  };
}
