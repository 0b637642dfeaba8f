import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { whenNow, whenOn } from '#/domain/credit/repayment/conditions';
import { addRecurringRepayment } from './recurringRepaymentActions';
import type { RepaymentDraft } from './repaymentOrder';

const t = (key: string) => key;

/** What it is known as, then what an earlier go at it may have been known as. */
function identify(whenCondition: RepaymentDraft['whenCondition']) {
  const draft = {
    amountCondition: { type: 'A_SPECIFIC_AMOUNT', count: 500, title: '' },
    whenCondition,
    fromAccount: { id: 'main' },
    toAccount: { id: 'credit' },
    frequency: RecurringRepaymentFrequency.Once,
  } as RepaymentDraft;
  return [addRecurringRepayment.identify?.(draft), ...(addRecurringRepayment.identifyEarlier?.(draft) ?? [])];
}

test('a repayment made at once is the same order after midnight, and another one on a chosen day', () => {
  jest.useFakeTimers({ now: Date.parse('2030-03-14T23:59:00+08:00') });
  const [before] = identify(whenNow(t));
  jest.setSystemTime(Date.parse('2030-03-15T00:01:00+08:00'));
  expect(identify(whenNow(t))).toContainEqual(before);
  expect(identify(whenOn('2030-03-20T04:00:00Z', t))).not.toContainEqual(before);
  jest.useRealTimers();
});
