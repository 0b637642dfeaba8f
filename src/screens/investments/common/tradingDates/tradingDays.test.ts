import { toHongKongTime } from '#/components/dates/hongKongTime';
import { getNextValidTradingDate, getOneTimeOrderBaseDate } from './tradingDays';
import { getSessionDay } from './tradingHours';

afterEach(() => jest.useRealTimers());

test.each([
  ['20:59:59', '2026-03-06'],
  ['21:00:00', '2026-03-07'],
  ['23:59:00', '2026-03-07'],
])('at %s in Hong Kong an order is for %s', (time, day) => {
  jest.useFakeTimers({ now: new Date(`2026-03-06T${time}+08:00`) });
  expect(getOneTimeOrderBaseDate().format('YYYY-MM-DD')).toBe(day);
});

test('an order for a long weekend runs on the Monday', () => {
  const friday = toHongKongTime('2026-04-03');
  const closed = ['2026-04-02', '2026-04-03', '2026-04-04', '2026-04-05'];
  expect(getNextValidTradingDate(friday, closed).format('YYYY-MM-DD')).toBe('2026-04-06');
  expect(getNextValidTradingDate(friday, [])).toEqual(friday);
});

test.each([
  ['HK', '2026-07-07T15:59', '2026-07-07'],
  ['HK', '2026-07-07T16:00', '2026-07-08'],
  ['US', '2026-07-08T03:59', '2026-07-07'],
  ['US', '2026-07-08T04:00', '2026-07-08'],
  ['US', '2026-01-08T04:59', '2026-01-07'],
] as const)('in the %s market, %s in Hong Kong belongs to the session of %s', (market, time, day) => {
  expect(getSessionDay(market, toHongKongTime(`${time}:00+08:00`)).format('YYYY-MM-DD')).toBe(day);
});
