import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accountsOf, mainAccountOf } from '../accounts/accounts.ts';
import { moveBetweenOwn, payToOtherBank, receiveFromOtherBank } from '../accounts/transfers.ts';
import { findCreditAccount } from '../credit/creditAccounts.ts';
import { CAST } from '../customer/cast.ts';
import { addMonths, later, startOfDay } from '../frame/time.ts';
import { beginAt } from '../testing/beginAt.ts';
import { startTestBank } from '../testing/startTestBank.ts';
import {
  activitiesOf,
  authorise,
  book,
  bookPart,
  fulfil,
  group,
  holdForOrder,
  isKind,
  note,
  recordFailure,
  settle,
  withdraw,
} from './activities.ts';
import { bookExchange } from './bookExchange.ts';
import { BankAccounts, balanceOf, sum } from './ledger.ts';

const LIST = `query ($filter: ActivityFilter, $after: String) { customer { activities(filter: $filter, first: 200, after: $after) {
  items { __typename id timestamp amount currencyCode status category movement }
  pageInfo { endCursor hasNextPage }
} } }`;

type Item = { __typename: string; id: string; timestamp: string | null; amount: number; currencyCode: string };

test('the list starts with what is undated, and shows a group or its members, never both', async (t) => {
  const { as, bank } = await startTestBank(t);
  const list = async (filter: object): Promise<Item[]> =>
    (await as('ada').read(LIST, { filter })).customer.activities.items;
  const dollars = (items: Item[]) =>
    items.filter(({ currencyCode }) => currencyCode === 'USD').map(({ __typename, amount }) => [__typename, amount]);

  assert.equal((await list({}))[0]?.timestamp, null);
  assert.deepEqual(dollars(await list({ categories: ['Interest'] })), [['ActivityCustomerInterestAggregation', 23.81]]);
  assert.deepEqual(
    dollars(await list({ categories: ['Interest'], accountIds: [mainAccountOf(bank, CAST.ada.id).id] })),
    [['ActivityInterestTransaction', 20.48]],
  );
});

test('a month’s dollar interest on two accounts is one row with their total', async (t) => {
  const { as, bank, practice } = await startTestBank(t);
  const before = bank.state.activities.length;
  await practice.advanceClock({ days: 62 });
  const paid = bank.state.activities.slice(before).filter(isKind('ActivityInterestTransaction'));
  const last = paid
    .filter(({ customerId, currencyCode }) => customerId === CAST.ada.id && currencyCode === 'USD')
    .slice(-2);
  const { items } = (await as('ada').read(LIST, { filter: { categories: ['Interest'] } })).customer.activities;
  const { __typename, amount } = items.find(({ currencyCode }: Item) => currencyCode === 'USD');
  assert.deepEqual(
    [__typename, amount],
    ['ActivityCustomerInterestAggregation', sum(last.map((each) => each.amount)).toNumber()],
  );
});

test('a filter finds exactly its records', async (t) => {
  const { as } = await startTestBank(t);
  const cases: [filter: object, amounts: number[]][] = [
    [{ text: '  ramen KAMO ' }, [198.74]],
    [{ text: '稅務' }, [18640]],
    [{ text: '3,347.2' }, [3347.2]],
    [{ text: '-3,347.20' }, [3347.2]],
    [{ text: 'bicycle' }, [4200, 4200]],
    [{ text: 'grace' }, [1800]],
    [{ text: 'grace', movement: 'CREDIT' }, []],
    [{ text: '+852 5550 0202' }, [320, 200, 1000]],
    [{ text: '55500202' }, [320, 200, 1000]],
    [{ text: '5550' }, []],
    [{ text: '.*' }, []],
    [{ minAmount: 627.6, maxAmount: 627.6, movement: 'CREDIT' }, [627.6]],
    [{ currency: 'HKD', categories: ['CurrencyConversion'], minAmount: 7000 }, [1000]],
    [{ activityTypes: ['RTGS_PAYMENT_TRANSACTION'], statuses: ['FAILED'] }, [1500]],
  ];
  for (const [filter, amounts] of cases) {
    const { items } = (await as('ada').read(LIST, { filter })).customer.activities;
    assert.deepEqual(
      items.map(({ amount }: Item) => amount),
      amounts,
      JSON.stringify(filter),
    );
  }
});

test('a search finds the titles that the app writes, in either language', async (t) => {
  const { as } = await startTestBank(t);
  const list = async (text: string): Promise<(Item & { category: string })[]> =>
    (await as('ada').read(LIST, { filter: { text } })).customer.activities.items;
  for (const [texts, category] of [
    [['withdrawal', '提款'], 'ATM'],
    [['interest', '利息'], 'Interest'],
    [['time deposit', '定期'], 'TimeDeposit'],
    [['exchange', '兌換'], 'CurrencyConversion'],
  ] as const) {
    for (const text of texts) {
      const found = await list(text);
      assert.ok(
        found.some((item) => item.category === category),
        text,
      );
      assert.ok(!found.some((item) => item.category === 'Groceries'), text);
    }
  }
  const [planned, bought] = [await list('monthly'), await list('buy')];
  assert.ok(planned.length > 0 && planned.length < bought.length, 'a single purchase is no monthly one');
});

test('own money has come into one account and gone out of the other', async (t) => {
  const { as, bank } = await startTestBank(t);
  const main = mainAccountOf(bank, CAST.ada.id);
  const [goal] = accountsOf(bank, CAST.ada.id, 'goal');
  assert.ok(goal);
  moveBetweenOwn(bank, main, goal, 'HKD', '61.5');
  const id = bank.state.activities.at(-1)?.id;
  const isFound = async (movement: string, ...accounts: { id: string }[]) => {
    const filter = { movement, accountIds: accounts.map((account) => account.id) };
    const { items } = (await as('ada').read(LIST, { filter })).customer.activities;
    return items.some((item: Item) => item.id === id);
  };
  assert.deepEqual(
    await Promise.all([
      isFound('CREDIT', goal),
      isFound('DEBIT', goal),
      isFound('DEBIT', main),
      isFound('CREDIT'),
      isFound('OWN_ACCOUNT_TRANSFER', goal),
    ]),
    [true, false, true, false, true],
  );
});

test('a short list has all open investment orders, and is filled with other records', async (t) => {
  const { as, bank } = await startTestBank(t);
  const description = { customerId: CAST.ada.id, category: 'InvestStockTrading', movement: 'DEBIT' } as const;
  const transfer = {
    from: mainAccountOf(bank, CAST.ada.id).id,
    to: BankAccounts.markets,
    unit: 'HKD',
    amount: 9,
  } as const;
  for (let count = 0; count < 6; count++) {
    note(bank, transfer, { __typename: 'ActivityOtherTransaction', ...description }, 'OPEN_ORDER');
  }
  const { items } = (
    await as('ada').read(`{ customer { activities(first: 5, openOrdersAsOne: true) { items { status category } } } }`)
  ).customer.activities;
  const isOpen = (item: { status: string; category: string }) =>
    ['OPEN_ORDER', 'PARTIALLY_EXECUTED'].includes(item.status) && item.category.startsWith('Invest');
  const open = activitiesOf(bank, CAST.ada.id).filter(isOpen);
  assert.deepEqual([items.filter(isOpen).length, items.length], [open.length, open.length + 4]);
});

test('an account lists what touched it: the credit account too, and its own side of an exchange', async (t) => {
  const { as, bank } = await startTestBank(t);
  const customerId = CAST.ada.id;
  const main = mainAccountOf(bank, customerId).id;
  const goal = accountsOf(bank, customerId, 'goal').find(({ id }) => balanceOf(bank, id, 'HKD').gt(100))?.id ?? '';
  const deal = {
    sellCurrency: 'HKD',
    sellAmount: '77.77',
    buyCurrency: 'USD',
    buyAmount: '10',
    fxRate: '7.777',
  } as const;
  const { id } = bookExchange(bank, { ...deal, customerId, from: goal, to: main });
  const list = async (accountId: string, currency: string): Promise<Item[]> =>
    (await as('ada').read(LIST, { filter: { accountIds: [accountId], currency } })).customer.activities.items;
  const lists = await Promise.all([list(goal, 'HKD'), list(main, 'USD'), list(main, 'HKD')]);
  assert.deepEqual(
    lists.map((items) => items.some((item) => item.id === id)),
    [true, true, false],
  );

  const credit = findCreditAccount(bank, customerId)?.id ?? '';
  const spent = sum((await list(credit, 'HKD')).map(({ amount }) => amount));
  assert.equal(spent.negated().toFixed(), balanceOf(bank, credit, 'HKD').toFixed());
  await assert.rejects(as('carmen').read(LIST, { filter: { accountIds: [credit] } }));
});

test('a payment within the bank shows each side its own account only', async (t) => {
  const { as, bank } = await startTestBank(t);
  for (const name of ['ada', 'carmen'] as const) {
    for (const { id } of activitiesOf(bank, CAST[name].id).filter(isKind('ActivityInternalPaymentTransaction'))) {
      const { customer } = await as(name).read(
        `{ customer { activity(activityId: "${id}") { account { ... on MainAccount { id } } } } }`,
      );
      assert.equal(customer.activity.account.id, mainAccountOf(bank, CAST[name].id).id);
    }
  }
});

test('the other bank is named in the customer’s language', async (t) => {
  const { as } = await startTestBank(t);
  const query = `{ customer { activities(filter: { currency: "USD" }, first: 200) {
    items { ... on ActivityRtgsPaymentTransaction { counterPartyBankName } }
  } } }`;
  const names = async () => {
    const { items } = (await as('ada').read(query)).customer.activities;
    return new Set(items.flatMap((item: { counterPartyBankName?: string }) => item.counterPartyBankName ?? []));
  };
  assert.deepEqual([...(await names())], ['Lion Peak Bank']);
  await as('ada').read(
    'mutation { updateCustomerMetadataPreferences(input: { preferences: { locale: "zh-Hant" } }) { id } }',
  );
  assert.deepEqual([...(await names())], ['獅峰銀行']);
});

test('summaries count what really came in or went out, by Hong Kong months', async (t) => {
  beginAt(t, '2027-04-02T08:00:00Z');
  const { as, bank } = await startTestBank(t);
  const customerId = CAST.frankie.id;
  const [main, investments] = [mainAccountOf(bank, customerId), ...accountsOf(bank, customerId, 'investmentCash')];
  const transfer = { from: main.id, to: BankAccounts.merchants, unit: 'HKD', amount: '70' } as const;
  const purchase = {
    __typename: 'ActivityMerchantCardTransaction',
    merchant: 'Shop',
    customerId,
    category: 'Shopping',
    movement: 'DEBIT',
  } as const;

  bank.clock.at('2027-03-31T15:59:00Z', () =>
    receiveFromOtherBank(bank, main, { amount: '1000', category: 'Interest' }),
  );
  bank.clock.at('2027-03-31T16:00:00Z', () => payToOtherBank(bank, main, { amount: '300.10', category: 'Rent' }));
  receiveFromOtherBank(bank, main, { amount: '10', currency: 'USD', category: 'Interest' });
  payToOtherBank(bank, main, { amount: '0.50', category: 'Interest' });
  const back = { ...transfer, from: transfer.to, to: transfer.from };
  const bought = book(bank, { ...transfer, amount: '100' }, purchase);
  book(
    bank,
    { ...back, amount: '30' },
    { ...purchase, __typename: 'ActivityRefundCardTransaction', movement: 'CREDIT', relatedActivityId: bought.id },
  );
  const insurance = { __typename: 'ActivityInsurance' as const, customerId, category: 'Insurance', customFields: [] };
  const premium = book(bank, transfer, { ...insurance, movement: 'DEBIT' });
  book(bank, back, { ...insurance, movement: 'CREDIT', relatedActivityId: premium.id });
  // Another bank pays the instalments of a loan.
  note(
    bank,
    { ...transfer, from: BankAccounts.otherBanks },
    { __typename: 'ActivityOtherTransaction', customerId, category: 'LoanRepayment', movement: 'DEBIT' },
    'COMPLETED',
  );
  book(bank, transfer, purchase, 'PENDING');
  recordFailure(bank, transfer, purchase);
  assert.ok(investments);
  moveBetweenOwn(bank, main, investments, 'HKD', '5');

  const summaries = await as('frankie').read(`{
    spendingByCategory(from: "2027-04-01", to: "2027-04-30") { category transactionCount totalAmount percentage }
    cashFlow(from: "2027-03-01", to: "2027-05-31") { moneyIn moneyOut }
    monthlySummaries(categories: ["Interest"], includeCurrenciesAggregation: true) { amount past12MonthsAmount currencies { amount currency } }
  }`);
  assert.deepEqual(summaries.spendingByCategory, [
    { category: 'Rent', transactionCount: 1, totalAmount: 300.1, percentage: 80.976794 },
    { category: 'Shopping', transactionCount: 1, totalAmount: 70, percentage: 18.888289 },
    { category: 'Interest', transactionCount: 1, totalAmount: 0.5, percentage: 0.134916 },
  ]);
  assert.deepEqual(summaries.cashFlow, [
    { moneyIn: 1000, moneyOut: 0 },
    { moneyIn: 77.83, moneyOut: 370.6 },
    { moneyIn: 0, moneyOut: 0 },
  ]);
  assert.deepEqual(summaries.monthlySummaries[0], {
    amount: 77.83,
    past12MonthsAmount: 1077.83,
    currencies: [{ amount: 10, currency: 'USD' }],
  });
});

test('an order counts in the months in which its money moved, not in that in which it was placed', async (t) => {
  beginAt(t);
  const { as, bank } = await startTestBank(t);
  const { id: customerId } = CAST.ben;
  const order = {
    from: mainAccountOf(bank, customerId).id,
    to: BankAccounts.markets,
    unit: 'HKD',
    amount: '90',
  } as const;
  const about = { __typename: 'ActivityOtherTransaction', customerId, category: 'Trip', movement: 'DEBIT' } as const;
  const place = () => bank.clock.at('2027-02-20T04:00:00Z', () => holdForOrder(bank, order, about, 'OPEN_ORDER'));
  const [whole, inParts] = [place(), place()];
  bank.clock.at('2027-03-02T04:00:00Z', () => fulfil(bank, whole, 'COMPLETED'));
  // As for new shares, whose money is held until the allotment.
  const settlesAt = '2027-03-03T04:00:00Z';
  const held = bank.clock.at('2027-02-21T04:00:00Z', () => authorise(bank, order, about, settlesAt));
  bank.clock.at(settlesAt, () => settle(bank, held, 'COMPLETED'));
  withdraw(bank, inParts, 'OPEN_ORDER');
  for (const day of ['2027-03-30', '2027-04-01']) {
    bank.clock.at(`${day}T04:00:00Z`, () => bookPart(bank, inParts, '5'));
  }
  bank.clock.at('2027-03-31T04:00:00Z', () => bookPart(bank, inParts, '2'));
  const { cashFlow } = await as('ben').read(
    '{ cashFlow(from: "2027-02-01", to: "2027-04-30", categories: ["Trip"]) { moneyOut categoriesOut { transactionCount } } }',
  );
  assert.deepEqual(cashFlow, [
    { moneyOut: 0, categoriesOut: [] },
    { moneyOut: 187, categoriesOut: [{ transactionCount: 3 }] },
    { moneyOut: 5, categoriesOut: [{ transactionCount: 1 }] },
  ]);

  const listed = async (month: string, isDatedByBooking: boolean) => {
    const period = { fromTimestamp: startOfDay(month), toTimestamp: later(startOfDay(addMonths(month, 1)), -1) };
    const filter = { ...period, categories: ['Trip'], isDatedByBooking };
    const { items } = (await as('ben').read(LIST, { filter })).customer.activities;
    return items.map(({ id }: Item) => id);
  };
  const all = [held.id, inParts.id, whole.id];
  for (const [month, booked, placed] of [
    ['2027-02-01', [], all],
    ['2027-03-01', all, []],
    ['2027-04-01', [inParts.id], []],
  ] as const) {
    assert.deepEqual([await listed(month, true), await listed(month, false)], [booked, placed], month);
  }

  const cancelled = place();
  withdraw(bank, cancelled, 'CANCELLED');
  const asOne = bank.clock.at('2027-02-20T05:00:00Z', () => group(bank, [inParts, cancelled], about));
  assert.deepEqual(await listed('2027-02-01', true), []);
  assert.deepEqual(await listed('2027-04-01', true), [asOne?.id]);
});
