import { apolloClient } from '#/core/graphql/apolloClient';
import { AmountType, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { whenNow, whenOn } from '#/domain/credit/repayment/conditions';
import { RecurringRepaymentsDocument } from '#/domain/credit/repayment/repayment.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { addRecurringRepayment, deleteRecurringRepayment } from './recurringRepaymentActions';
import { getRecurringRepaymentMutationInput, type RepaymentDraft } from './repaymentOrder';

const bank = withLocalBank();

const t = (key: string) => key;

const draftOf = (whenCondition: RepaymentDraft['whenCondition'], type = 'A_SPECIFIC_AMOUNT') =>
  ({
    amountCondition: { type, count: 500, title: '' },
    whenCondition,
    fromAccount: { id: 'main' },
    toAccount: { id: 'credit' },
    frequency: RecurringRepaymentFrequency.Once,
  }) as RepaymentDraft;

/** What it is known as, then what an earlier go at it may have been known as. */
function identify(whenCondition: RepaymentDraft['whenCondition']) {
  const draft = draftOf(whenCondition);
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

test.each([
  ['now, the bank can tell whether it was repaid meanwhile', whenNow(t), AmountType.StatementBalance],
  ['later, it is a fixed amount', whenOn('2030-03-20T04:00:00Z', t), AmountType.CustomAmount],
])('of what is left of a statement, repaid %s', (_, whenCondition, amountType) => {
  const order = getRecurringRepaymentMutationInput(draftOf(whenCondition, 'CURRENT_AMOUNT_DUE'));
  expect(order).toMatchObject({ amountType, amount: 500 });
});

test('a rule that was deleted is no longer listed, before the rules are read again', async () => {
  await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: RecurringRepaymentsDocument });
  const [first, ...others] = data?.recurringRepayments ?? [];
  await deleteRecurringRepayment(first?.id ?? '');
  expect(apolloClient.readQuery({ query: RecurringRepaymentsDocument })?.recurringRepayments).toEqual(others);
});
