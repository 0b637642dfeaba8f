import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { isLateRepayment } from './isLateRepayment';
import type { RepaidCreditAccountFragment } from './repayment.generated';

const { Monthly, Once } = RecurringRepaymentFrequency;

/** The next minimum is due on 11 February, and a later one on the 11th or 12th. */
const account = {
  nextMinimumDueDate: '2027-02-10T16:00:00Z',
  lateRepaymentDays: [12, 13, 14, 15, 16, 17],
} as unknown as RepaidCreditAccountFragment;

test.each([
  ['2027-02-11', Once, undefined, false],
  ['2027-02-12', Once, undefined, true],
  ['2027-01-15', Once, undefined, false],
  ['2027-01-15', Monthly, undefined, true],
  ['2027-01-20', Monthly, undefined, false],
  ['2027-02-20', Monthly, undefined, true],
  ['2027-01-28', Monthly, '2026-12-15', true],
])('a repayment on %s, %s, is called late when it is', (day, frequency, firstDay, isLate) => {
  const [date = '', firstDate] = [day, firstDay].map((each) => each && `${each}T10:00:00Z`);
  expect(isLateRepayment(account, { frequency, date, firstDate })).toBe(isLate);
});
