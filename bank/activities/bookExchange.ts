import type { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import type { ActivityStatus } from '../frame/schema.generated.ts';
import { type Activity, record } from './activities.ts';
import type { ActivityKinds } from './kinds.ts';
import { BankAccounts, post } from './ledger.ts';

type Exchange = ActivityKinds['ActivityFxConversionTransaction'] & {
  customerId: string;
  from: string;
  to: string;
  buyAmount: Decimal.Value;
  originalId?: string;
};

/** Two postings against the bank's own currency position. */
export function postExchange(bank: Bank, { from, to, ...exchange }: Exchange): void {
  post(bank, { from, to: BankAccounts.exchange, unit: exchange.sellCurrency, amount: exchange.sellAmount });
  post(bank, { from: BankAccounts.exchange, to, unit: exchange.buyCurrency, amount: exchange.buyAmount });
}

export function recordExchange(bank: Bank, { from, to, buyAmount, ...exchange }: Exchange, status: ActivityStatus) {
  return record(
    bank,
    { from, to, unit: exchange.buyCurrency, amount: buyAmount },
    {
      ...exchange,
      __typename: 'ActivityFxConversionTransaction',
      category: 'CurrencyConversion',
      movement: 'OWN_ACCOUNT_TRANSFER',
    },
    status,
  );
}

export function bookExchange(bank: Bank, exchange: Exchange): Activity {
  postExchange(bank, exchange);
  return recordExchange(bank, exchange, 'COMPLETED');
}
