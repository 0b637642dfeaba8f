import { apolloClient } from '#/core/graphql/apolloClient';
import { AccountStatus } from '#/core/graphql/schema.generated';
import { isOver } from '#/core/submission/Submission';
import { identify } from '#/core/submission/tellApart';
import { testGoal } from '#/domain/accounts/testAccounts';
import { milesTerms, openingProduct } from '#/screens/accounts/timeDeposits/testProducts';
import { getEarlyWithdrawalFee } from '../products/getEarlyWithdrawalFee';
import { chooseOffer, findAmountProblem, getFundingAccounts } from './depositOrder';
import { openTimeDeposit } from './openTimeDeposit';

const cashOnly = openingProduct({}, { tenor: 1 });
const both = [3, 6].map((tenor) => openingProduct({}, { tenor, zephyrReward: milesTerms(1) }));

test.each([
  ['the term asked for', [cashOnly, ...both], 6, [6, 'ZEPHYR']],
  ['the shortest term that pays miles', [cashOnly, ...both], 1, [3, 'ZEPHYR']],
  ['cash where nothing pays miles', [cashOnly], 6, [1, 'CASH']],
])('asking for miles chooses %s', (_, products, tenor, expected) => {
  const offer = chooseOffer(products, 'ZEPHYR', { tenor });
  expect([offer?.product.tenor, offer?.rewardType]).toEqual(expected);
});

test.each([
  [{ rewardType: 'ZEPHYR', fromAccountId: 'goal' }, true],
  [{ amount: 2000 }, false],
  [{ productId: 'longer' }, false],
] as const)('after a lost answer, an order with %j is the same one: %s', (change, isSame) => {
  const order = {
    productId: 'product',
    fromAccountId: 'main',
    amount: 1000,
    rewardType: 'CASH',
    renewalStrategy: 'NO_RENEWAL',
    reviewedTerms: { interestRate: 0.03, interestAmount: 7.4, maturityDate: '2027-03-01' },
  } as const;
  const [before, again] = [order, { ...order, ...change }].map((each) =>
    JSON.stringify(identify(openTimeDeposit.tellsApart, each)),
  );
  expect(again === before).toBe(isSame);
});

test.each([
  ['OPENED', false],
  ['CLOSED', true],
])('after a lost answer, a deposit that is %s by now makes way for another like it: %s', async (status, makesWay) => {
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { timeDepositOfRequest: { status } } });
  const verdict = await openTimeDeposit.find?.({ order: {} as never, requestId: 'lost', sentAt: 0 });
  expect(isOver(verdict ?? undefined)).toBe(makesWay);
});

test('the minimum and the whole balance can be deposited, a cent beyond either cannot', () => {
  const problems = [999.99, 1000, 2500.5, 2500.51].map((amount) => findAmountProblem(amount, 1000, 2500.5));
  expect(problems).toEqual(['belowMinimum', undefined, undefined, 'aboveBalance']);
});

test.each([
  [1000, 500],
  [400_000, 975.34],
])('an early withdrawal of %s costs up to %s, for all 89 days of the term', (amount, fee) => {
  expect(getEarlyWithdrawalFee(openingProduct({}), amount)).toBe(fee);
});

test('a goal that is closing pays for no deposit, and neither does one without the currency', () => {
  const open = testGoal('Trip', 500);
  const subAccounts = [open, testGoal('Old', 500, AccountStatus.AccountStatusPendingClosure)];
  const customer = { id: 'ada', aggregatedBalanceInHKD: 1000, mainAccount: {} as never, subAccounts };
  expect(getFundingAccounts(customer, 'HKD').slice(1)).toEqual([open]);
  expect(getFundingAccounts(customer, 'USD').slice(1)).toEqual([]);
});
