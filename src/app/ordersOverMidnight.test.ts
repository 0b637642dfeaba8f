/*
 * Checks that an order keeps its identity when the Hong Kong day changes between two attempts, and
 * gets another when the customer picks a different day. Three kinds of order are built from small
 * helpers that call the real identify, each as a function, so that "today" is worked out anew on
 * every call.
 */
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { CurrencyCode, RecurringRepaymentFrequency, SavingRuleFrequency } from '#/core/graphql/schema.generated';
import { dayAfter } from '#/screens/accounts/goals/target/months';
import { changeSavingRule } from '#/screens/accounts/rules/sweep/changeSavingRule';
import { whenNow, whenOn } from '#/screens/credit/repayment/conditions';
import { addRecurringRepayment } from '#/screens/credit/repayment/recurringRepaymentActions';
import type { RepaymentDraft } from '#/screens/credit/repayment/repaymentOrder';
import { pullFunds } from '#/screens/payments/pullFunds/flow/pullFunds';
import { getSchedule } from '#/screens/payments/transfer/submission/paymentOrder';

/**
 * Returns the key itself, so no translations need loading.
 */
const t = (key: string) => key;

function repay(whenCondition: RepaymentDraft['whenCondition']) {
  const draft = {
    amountCondition: { type: 'A_SPECIFIC_AMOUNT', count: 500, title: '' },
    whenCondition,
    fromAccount: { id: 'main' },
    toAccount: { id: 'credit' },
    frequency: RecurringRepaymentFrequency.Once,
  } as RepaymentDraft;
  return addRecurringRepayment.identify?.(draft);
}

const pull = (dateToTransfer?: string) =>
  pullFunds.identify?.({
    identifier: {},
    toAccountId: 'main',
    amount: 500,
    currency: CurrencyCode.HKD,
    schedule: getSchedule({ dateToTransfer, frequency: 'MONTHLY' }, toHongKongDay()),
  });

const save = (startDate: string) =>
  changeSavingRule.identify?.({
    add: {
      toAccountId: 'goal',
      terms: { fromAccountId: 'main', amount: 500, frequency: SavingRuleFrequency.Monthly, startDate },
    },
  });

// Started over after a lost answer, such an order would otherwise move the money twice.
test.each([
  ['a repayment made at once', () => repay(whenNow(t)), () => repay(whenOn('2030-03-20T04:00:00Z', t))],
  ['money that is added monthly from today', () => pull(), () => pull('2030-03-20')],
  ['a saving rule that starts tomorrow', () => save(dayAfter(toHongKongDay())), () => save('2030-03-20')],
])('%s is the same order after midnight, and another one on a chosen day', (_, identify, identifyLater) => {
  // The clock goes from 23:59 on 14 March to 00:01 on 15 March in Hong Kong. For the saving rule,
  // "tomorrow" is thus 15 March at first and 16 March afterwards, yet the identity has to stay the
  // same.
  jest.useFakeTimers({ now: Date.parse('2030-03-14T23:59:00+08:00') });
  const before = JSON.stringify(identify());
  jest.setSystemTime(Date.parse('2030-03-15T00:01:00+08:00'));
  expect(JSON.stringify(identify())).toBe(before);
  // Guards against an identity that leaves the date out altogether, which would pass the check
  // above but merge an order for 20 March with one for now.
  expect(JSON.stringify(identifyLater())).not.toBe(before);
  jest.useRealTimers();
});
