import { Decimal } from 'decimal.js';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { CAST, type CastName } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { FxLimitOrderStatus } from '../../frame/schema.generated.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { addDays } from '../../frame/time.ts';
import { type Currency, HKD_PER_UNIT } from '../rates.ts';
import { draftLimitOrder } from './limitOrders.ts';

type Row = readonly [status: FxLimitOrderStatus, age: number, currency: Currency, amount: number, target: string];

const LIFE_IN_DAYS = 30;

const ADA: readonly Row[] = [
  ['SUCCESSFUL', 96, 'USD', 1000, '7.7915'],
  ['EXPIRED', 75, 'GBP', 800, '9.95'],
  ['ON_ERROR', 41, 'EUR', 30_000, '8.9'],
  ['CANCELLED', 19, 'AUD', 2000, '5.05'],
  ['ACTIVE', 2, 'JPY', 200_000, '0.049'],
];

const CARMEN = (['USD', 'CNY', 'JPY', 'AUD', 'EUR', 'GBP', 'CAD', 'CHF', 'NZD', 'SGD'] as const).map(
  (currency, index): Row => [
    'ACTIVE',
    10 - index,
    currency,
    currency === 'JPY' ? 900_000 : 8000,
    Decimal.mul(HKD_PER_UNIT[currency], '0.93').toPrecision(3),
  ],
);

function seedOrders(bank: Bank, name: CastName, rows: readonly Row[]) {
  const customerId = CAST[name].id;
  const accountId = mainAccountOf(bank, customerId).id;
  for (const [status, age, buyCurrency, amount, target] of rows) {
    const order = daysAgo(bank, age, () =>
      draftLimitOrder(bank, customerId, {
        buyCurrency,
        sellCurrency: 'HKD',
        fromAccountId: accountId,
        toAccountId: accountId,
        inputType: 'BUY',
        amount: new Decimal(amount),
        targetRate: new Decimal(target),
        expiry: addDays(bank.clock.today(), LIFE_IN_DAYS),
      }),
    );
    const failureReason = status === 'ON_ERROR' ? 'INSUFFICIENT_BALANCE' : undefined;
    bank.state.fxLimitOrders.push({ ...order, status, failureReason });
  }
}

export function seed(bank: Bank): void {
  bank.state.fxLimitOrders = [];
  seedOrders(bank, 'ada', ADA);
  seedOrders(bank, 'carmen', CARMEN);
}
