import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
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

/** Two postings against the bank's own currency position, and one record. */
export function bookExchange(bank: Bank, { from, to, buyAmount, ...exchange }: Exchange): Activity {
  const bought = { to, unit: exchange.buyCurrency, amount: new Decimal(buyAmount) };
  post(bank, { from, to: BankAccounts.exchange, unit: exchange.sellCurrency, amount: exchange.sellAmount });
  post(bank, { ...bought, from: BankAccounts.exchange });
  return record(
    bank,
    { ...bought, from },
    {
      ...exchange,
      __typename: 'ActivityFxConversionTransaction',
      category: 'CurrencyConversion',
      movement: 'OWN_ACCOUNT_TRANSFER',
    },
    'COMPLETED',
  );
}
