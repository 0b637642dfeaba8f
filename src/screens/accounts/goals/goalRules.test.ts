/*
 * Checks the date and money rules behind goals with fixed days, so no result depends on today's
 * date. The first two tests pin the simulator's payments, last days and interest, two small tables
 * pin month rounding and closing hours, and the last test follows one plan through target changes
 * to its removal.
 */
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { paramsOfPlan, withoutPlan, withTarget } from './create/subAccountParams';
import { isWithinHours } from './detail/closingHours';
import { simulate } from './simulator/simulate';
import { getInexactMonths } from './target/months';

// The end is the last day inside the plan. Weekly from 1 January 2027 pays on days 0, 7 and so on
// to 364, which makes 53 payments.
test.each([
  ['MONTHLY', '2027-01-31', 12, 1200, '2028-01-30'],
  ['MONTHLY', '2027-02-28', 1, 100, '2027-03-30'],
  ['WEEKLY', '2027-01-01', 12, 5300, '2027-12-31'],
  ['DAILY', '2028-02-01', 1, 2900, '2028-02-29'],
] as const)('100 %s from %s for %i months puts in %i by %s', (frequency, start, months, saved, lastDay) => {
  const result = simulate({ amount: 100, frequency, months }, start);
  expect([result.saved, toHongKongDay(result.endDate)]).toEqual([saved, lastDay]);
});

test('interest follows the tiers as the balance grows, and earns interest itself', () => {
  const tiers = [
    { lowerBoundary: 0, upperBoundary: 100_000, effectiveRate: 0.0365 },
    { lowerBoundary: 100_000, upperBoundary: null, effectiveRate: 0.00365 },
  ];
  // April: 30 days of 10. May: 31 days of 10, and of 1.003 on the 100,300 above the first tier.
  expect(simulate({ amount: 100_000, frequency: 'MONTHLY', months: 2 }, '2027-04-01', tiers)).toMatchObject({
    interest: 641.09,
    total: 200_641.09,
  });
});

// An exact number of months gives nothing, and so do ten days; 6 months and 20 days round up to 7.
test.each([
  ['2027-07-15', undefined],
  ['2027-07-25', 6],
  ['2027-08-04', 7],
  ['2027-01-25', undefined],
])('from 15 January, %s is said to be about %s months', (date, months) => {
  expect(getInexactMonths('2027-01-15', date)).toBe(months);
});

// A range may run past midnight, the end hour itself lies outside it, and a missing end gives
// false.
test.each([
  [22, 6, 23, true],
  [22, 6, 5, true],
  [22, 6, 6, false],
  [3, 4, 2, false],
  [22, null, 23, false],
])('hours from %s to %s hold %s: %s', (fromHour, toHour, hour, expected) => {
  expect(isWithinHours({ fromHour, toHour }, hour)).toBe(expected);
});

test('a planned rule saves until the target date that the customer has entered, and leaves no target when it is dropped', () => {
  const rule = { amount: 1000, frequency: 'MONTHLY', startDate: '2027-01-02' } as const;
  const planned = { currency: 'HKD', ...paramsOfPlan(12, rule) } as const;
  expect(planned).toMatchObject({ targetAmount: 12_000, recurringSweep: { endDate: '2028-01-01' } });

  // The new goal date becomes the rule's `endDate`, while its amount and start stay.
  const later = withTarget(withTarget(planned, { targetAmount: 24_000 }), {
    goalEndDate: fromHongKongDay('2029-01-01'),
  });
  expect(later).toMatchObject({ targetAmount: 24_000, recurringSweep: { ...rule, endDate: '2029-01-01' } });
  expect(withTarget(later, { goalEndDate: undefined }).recurringSweep).toEqual({ ...rule, endDate: undefined });

  // Dropping the plan removes the 12,000 it worked out, but keeps the 24,000 that was entered.
  expect(withoutPlan(planned)).toEqual({ currency: 'HKD' });
  expect(withoutPlan(later)).toMatchObject({ targetAmount: 24_000 });
  expect(withoutPlan(later).recurringSweep).toBeUndefined();
});
