import { getTradeSuccessOrderSchedule, isFullOrderSchedule } from './orderSchedule';

const [placementTime, executionDate, settlementDate] = ['2027-04-09', '2027-04-10', '2027-04-13'];
const own = { placementTime, executionDate, settlementDate };

test('an order’s own dates come before those of its preview, and half a schedule is none', () => {
  const preview = { placementTime: '2027-04-01', executionDate: '2027-04-02', settlementDate: '2027-04-05' };
  expect(getTradeSuccessOrderSchedule(own, preview)).toEqual(own);
  expect(getTradeSuccessOrderSchedule({ ...own, settlementDate: null }, preview)).toEqual({
    ...own,
    settlementDate: preview.settlementDate,
  });
  expect(getTradeSuccessOrderSchedule({ placementTime, executionDate }, null)).toBeNull();
  expect(isFullOrderSchedule(undefined)).toBe(false);
});
