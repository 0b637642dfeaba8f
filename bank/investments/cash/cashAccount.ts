import { Decimal } from 'decimal.js';
import { type Account, accountsOf } from '../../accounts/accounts.ts';
import { balanceOf, canAfford, heldOn, sum } from '../../activities/ledger.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { fundProceedsOf } from '../../funds/orderBook.ts';
import { worthInHkd } from '../../fx/market.ts';
import type { Currency } from '../../fx/rates.ts';

/** What a sale has brought and the exchange has not paid yet: it buys, but cannot leave the account. */
interface Unsettled {
  accountId: string;
  currency: Currency;
  amount: string;
  settlesAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    unsettledCash: Unsettled[];
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    InvestmentAccountUpdatedEvent: object;
    InvestmentHoldingsUpdatedEvent: object;
  }
}

const unsettledCashOf = ({ state, clock }: Bank) =>
  state.unsettledCash.filter(({ settlesAt }) => settlesAt > clock.now().toISOString());

export const findCashAccount = (bank: Bank, customerId: string): Account | undefined =>
  accountsOf(bank, customerId, 'investmentCash').find(({ status }) => status === 'ACCOUNT_STATUS_OPEN');

export function cashAccountOf(bank: Bank, customerId: string): Account {
  const account = findCashAccount(bank, customerId);
  if (!account) throw forbidden('investment account');
  return account;
}

export function settleLater(bank: Bank, unsettled: Unsettled): void {
  bank.state.unsettledCash = [...unsettledCashOf(bank), unsettled];
}

/** Whether this much may leave an account for another, or for another currency. */
export function mayLeave(bank: Bank, account: Account, currency: Currency, amount: Decimal.Value): boolean {
  const { transferableOut } = cashBalanceOf(bank, account, currency);
  return account.kind === 'investmentCash'
    ? transferableOut.gte(amount)
    : canAfford(bank, account.id, currency, amount);
}

export function cashBalanceOf(bank: Bank, account: Account, currency: Currency) {
  const buyingPower = balanceOf(bank, account.id, currency);
  const held = heldOn(bank, account.id, currency);
  const booked = buyingPower.plus(held);
  const unsettled = sum(
    unsettledCashOf(bank)
      .filter((one) => one.accountId === account.id && one.currency === currency)
      .map(({ amount }) => amount),
  );
  // Orders hold settled cash first.
  const incomingBlocked = Decimal.max(held.minus(booked.minus(unsettled)), 0);
  // A fund house pays later, and until then it buys nothing.
  const proceeds = fundProceedsOf(bank, account.id, currency);
  const total = booked.plus(proceeds);
  return {
    primaryCurrency: currency,
    balanceCurrency: currency,
    buyingPower,
    transferableOut: Decimal.max(buyingPower.minus(unsettled), 0),
    incoming: unsettled.plus(proceeds),
    incomingBlocked,
    defaultBlocked: held.minus(incomingBlocked),
    total,
    hkdEquivalent: worthInHkd(bank, total, currency),
  };
}
