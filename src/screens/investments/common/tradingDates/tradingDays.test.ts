import { toHongKongTime } from '#/components/dates/hongKongTime';
import { getNextValidTradingDate, getOneTimeOrderBaseDate } from './tradingDays';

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
