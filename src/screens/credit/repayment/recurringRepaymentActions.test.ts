import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { whenNow, whenOn } from './conditions';
import { addRecurringRepayment } from './recurringRepaymentActions';
import type { RepaymentDraft } from './repaymentOrder';

const t = (key: string) => key;

const identify = (whenCondition: RepaymentDraft['whenCondition']) =>
  addRecurringRepayment.identify?.({
    amountCondition: { type: 'A_SPECIFIC_AMOUNT', count: 500, title: '' },
    whenCondition,
    fromAccount: { id: 'main' },
    toAccount: { id: 'credit' },
    frequency: RecurringRepaymentFrequency.Once,
  } as RepaymentDraft);

test('a repayment made at once is the same order after midnight, and another one on a chosen day', () => {
  jest.useFakeTimers({ now: Date.parse('2030-03-14T23:59:00+08:00') });
  const before = identify(whenNow(t));
  jest.setSystemTime(Date.parse('2030-03-15T00:01:00+08:00'));
  expect(identify(whenNow(t))).toEqual(before);
  expect(identify(whenOn('2030-03-20T04:00:00Z', t))).not.toEqual(before);
  jest.useRealTimers();
});
