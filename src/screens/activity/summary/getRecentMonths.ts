import { getHKTNow, toHongKongDay } from '#/components/dates/hongKongTime';

/** The last `count` months in Hong Kong, the running one among them. */
export function getRecentMonths(count: number) {
  const now = getHKTNow();
  return {
    from: toHongKongDay(now.startOf('month').subtract(count - 1, 'month')),
    to: toHongKongDay(now.endOf('month')),
  };
}
