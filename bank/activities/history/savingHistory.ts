import { accountsOf, milesAccountId } from '../../accounts/accounts.ts';
import { moveBetweenOwn, ownTransfer } from '../../accounts/transfers.ts';
import { DAY, later } from '../../frame/time.ts';
import { ADAS_REWARDS } from '../../rewards/referral/pastReferrals.ts';
import { book, group } from '../activities.ts';
import { bookExchange } from '../bookExchange.ts';
import { BankAccounts } from '../ledger.ts';
import type { Diary } from './Diary.ts';

/** Whatever goes into a goal comes out again, so the goals' balances stay as they were seeded. */
export function writeSavings({ bank, main, on, into }: Diary) {
  const { customerId } = main;
  const goal = (name: string) =>
    accountsOf(bank, customerId).find((account) => account.kind === 'goal' && account.name === name);
  const [trip, bicycle] = [goal('Japan trip'), goal('Bicycle')];
  const rule = bank.state.savingRules.find(
    ({ fromAccountId, toAccountId }) => fromAccountId === main.id && toAccountId === trip?.id,
  );
  if (trip && rule) {
    on(51, () =>
      book(
        bank,
        { from: main.id, to: trip.id, unit: 'HKD', amount: rule.amount },
        ownTransfer(customerId, [], rule.id),
      ),
    );
    on(49, () => moveBetweenOwn(bank, trip, main, 'HKD', rule.amount));
  }
  if (bicycle) {
    on(210, () => moveBetweenOwn(bank, main, bicycle, 'HKD', '4200'));
    on(132, () => moveBetweenOwn(bank, bicycle, main, 'HKD', '4200'));
  }

  const dollars = { customerId, from: main.id, to: main.id, buyCurrency: 'USD', sellCurrency: 'HKD' } as const;
  on(93, () =>
    bookExchange(bank, {
      ...dollars,
      buyAmount: '1000',
      sellAmount: '7791.50',
      fxRate: '7.7915',
      conversionTransactionType: 'MARKET_ORDER',
    }),
  );
  on(63, () =>
    bookExchange(bank, {
      ...dollars,
      buyAmount: '200',
      sellAmount: '1557.60',
      fxRate: '7.788',
      conversionTransactionType: 'RECURRING_ORDER',
      orderId: 'monthly-usd',
    }),
  );

  const paidByBank = { other: BankAccounts.interest };
  const [locked] = accountsOf(bank, customerId, 'locked');
  if (locked) {
    const interest = (amount: string, accountId: string) =>
      into(
        55,
        amount,
        'Interest',
        { __typename: 'ActivityInterestTransaction' },
        { ...paidByBank, unit: 'USD', accountId },
      );
    const parts = [interest('20.48', main.id), interest('3.33', locked.id)];
    on(55, () => group(bank, parts, { __typename: 'ActivityCustomerInterestAggregation' }));
    on(54, () => moveBetweenOwn(bank, locked, main, 'USD', '3.33'));
  }

  const matured = {
    __typename: 'ActivityTimeDepositTransaction',
    timeDepositTransactionType: 'MATURITY_ACCOUNT_INTEREST',
    tenorUnit: 'MONTH',
  } as const;
  const deposits = [
    into(172, '412.50', 'Interest', { ...matured, tenor: 3 }, paidByBank),
    into(172, '618', 'Interest', { ...matured, tenor: 6 }, paidByBank),
  ];
  on(172, () =>
    group(bank, deposits, { __typename: matured.__typename, timeDepositTransactionType: 'MATURITY_CUSTOMER_INTEREST' }),
  );
}

export function writeRewards({ bank, main, on, out, into }: Diary) {
  const reward = { other: BankAccounts.rewards };
  for (const [index, amount] of ['48.20', '131.45', '39.60', '52.10', '44.85', '61.30'].entries()) {
    const monthly = into(
      34 + 30 * index,
      amount,
      'Cashback',
      { __typename: 'ActivityCashback', cashbackType: 'STANDARD_CASHBACK' },
      reward,
    );
    on(34 + 30 * index, () => group(bank, [monthly], { __typename: 'ActivityCashbackAggregation' }));
  }
  for (const [daysAgo, prize] of [
    [52, '8'],
    [43, '18'],
    [41, '5'],
    [37, '28'],
  ] as const) {
    into(daysAgo, prize, 'Promotions', { __typename: 'ActivityCashback', cashbackType: 'SCRATCH_CARD_PRIZE' }, reward);
  }
  out(39, '6.28', 'Cashback', { __typename: 'ActivityCashback', cashbackType: 'CASHBACK_CLAWBACK' }, reward);
  into(
    77,
    '200',
    'Promotions',
    { __typename: 'ActivityCampaignReward', stageEndDate: later(bank.clock.now(), -80 * DAY) },
    reward,
  );
  into(
    44,
    '95',
    'Promotions',
    { __typename: 'ActivityUnifiedTransaction', transactionType: 'MASTER_CARD_TRAVEL_REWARDS' },
    reward,
  );
  for (const { daysAgo, amount } of ADAS_REWARDS) {
    const earned = { __typename: 'ActivityUnifiedTransaction', transactionType: 'LOYALTY_REWARD' } as const;
    into(daysAgo, amount, 'Promotions', earned, reward);
  }
  // A kind and a category that the app has no row for.
  into(101, '25', 'GreenRewards', { __typename: 'ActivityOtherTransaction' }, reward);

  const miles = { ...reward, unit: 'ZEPHYR', accountId: milesAccountId(main.customerId) } as const;
  const earned = { __typename: 'ActivityUnifiedTransaction', transactionType: 'LOYALTY_REWARD' } as const;
  const fromScratchCard = { ...earned, customFields: [{ keyString: 'ZEPHYR_REMARK', fieldValue: 'SCRATCH_CARD' }] };
  into(61, '200', 'Zephyr', fromScratchCard, miles);
  into(54, '500', 'Zephyr', fromScratchCard, miles);
  const credits = [
    into(42, '836', 'Zephyr', earned, miles),
    into(42, '157', 'Zephyr', earned, { ...miles, status: 'FAILED' }),
  ];
  on(42, () => group(bank, credits, { __typename: 'ActivityZephyrAggregation' }));
}
