import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { payToOtherBank, receiveFromOtherBank } from '../../accounts/transfers.ts';
import { bookExchange } from '../../activities/bookExchange.ts';
import { sum } from '../../activities/ledger.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { RecurringFxFrequency } from '../../frame/schema.generated.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { exchangeOf, type Obstacle } from '../deal.ts';
import type { Currency } from '../rates.ts';
import { draftExecution, draftRecurringOrder, nextMomentOf, type RecurringOrder } from './recurringOrders.ts';

type Row = readonly [age: number, currency: Currency, amount: number, frequency: RecurringFxFrequency];

const CARMEN: readonly Row[] = [
  [82, 'USD', 100, 'WEEKLY'],
  [40, 'JPY', 20_000, 'MONTHLY'],
  [20, 'EUR', 150, 'FORTNIGHTLY'],
  [12, 'GBP', 80, 'MONTHLY'],
  [6, 'AUD', 120, 'MONTHLY'],
  [3, 'CNY', 500, 'MONTHLY'],
];

/** By the number of the execution. */
const FAILURES: Partial<Record<number, Obstacle>> = { 4: 'MAINTENANCE', 9: 'INSUFFICIENT_BALANCE' };

function draft(bank: Bank, name: CastName, [age, buyCurrency, amount, executionFrequency]: Row) {
  const accountId = mainAccountOf(bank, CAST[name].id).id;
  return daysAgo(bank, age, () =>
    draftRecurringOrder(bank, CAST[name].id, {
      buyCurrency,
      sellCurrency: 'HKD',
      fromAccountId: accountId,
      toAccountId: accountId,
      tradeType: 'BUY',
      tradeAmount: new Decimal(amount),
      executionFrequency,
      expiration: {},
    }),
  );
}

const LONG_AGO = 230;

/** What the exchanges sell and buy is made up for long before them, so the balances stay as they were seeded. */
function bookPastExecutions(bank: Bank, orders: readonly RecurringOrder[]) {
  const main = mainAccountOf(bank, CAST.carmen.id);
  const deals = orders.flatMap((order) =>
    order.executions
      .filter(({ executionStatus }) => executionStatus === 'SUCCESSFUL')
      .map((execution) => ({ ...order, ...execution, rate: execution.fxRate })),
  );
  daysAgo(bank, LONG_AGO, () => {
    receiveFromOtherBank(bank, main, { amount: sum(deals.map(({ sellAmount }) => sellAmount)) });
    for (const [currency, bought] of Map.groupBy(deals, ({ buyCurrency }) => buyCurrency)) {
      payToOtherBank(bank, main, { currency, amount: sum(bought.map(({ buyAmount }) => buyAmount)) });
    }
  });
  for (const deal of deals) {
    const origin = { conversionTransactionType: 'RECURRING_ORDER', orderId: deal.fxOrderId } as const;
    bank.clock.at(deal.createdAt, () => bookExchange(bank, exchangeOf(deal, origin)));
  }
}

export function seed(bank: Bank): void {
  const now = bank.clock.now().toISOString();
  const open = CARMEN.map((row) => draft(bank, 'carmen', row));
  for (const order of open) {
    while (nextMomentOf(order) <= now)
      order.executions.push(draftExecution(bank, order, FAILURES[order.executions.length]));
  }
  bookPastExecutions(bank, open);

  // The order behind the recurring exchange in Ada's activity.
  const ended = { ...draft(bank, 'ada', [64, 'USD', 200, 'MONTHLY']), id: 'monthly-usd' };
  const booked = { sellAmount: '1557.60', fxRate: '7.788', feeAmount: '0', feePercentage: '0' };
  const executions = [{ ...draftExecution(bank, ended), ...booked }];
  bank.state.fxRecurringOrders = [...open, { ...ended, status: 'CANCELLED', executions }];
}
