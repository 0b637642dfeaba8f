import { apolloClient } from '#/core/graphql/apolloClient';
import { AmountType, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { identify as identifyOrder } from '#/core/submission/tellApart';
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
  return [0, 1].map((daysAgo) => identifyOrder(addRecurringRepayment.tellsApart, draft, daysAgo));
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
  ['now', whenNow(t)],
  ['later', whenOn('2030-03-20T04:00:00Z', t)],
])('the rest of a statement that is repaid %s takes nothing that was repaid meanwhile', (_, whenCondition) => {
  const order = getRecurringRepaymentMutationInput(draftOf(whenCondition, 'CURRENT_AMOUNT_DUE'));
  expect(order).toMatchObject({ amountType: AmountType.StatementBalance, amount: 500 });
});

test('a rule that was deleted is no longer listed, before the rules are read again', async () => {
  await bindAs(bank, 'ada');
  const { data } = await apolloClient.query({ query: RecurringRepaymentsDocument });
  const [first, ...others] = data?.recurringRepayments ?? [];
  await deleteRecurringRepayment(first?.id ?? '');
  expect(apolloClient.readQuery({ query: RecurringRepaymentsDocument })?.recurringRepayments).toEqual(others);
});
