import { Decimal } from 'decimal.js';
import { accountsOf } from '../accounts/accounts.ts';
import { BankAccounts, balanceOf, heldOn, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, startOfDay } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';

const NEW_FOR_DAYS = 30;

/**
 * New funds are what a customer's money has grown by in the last thirty days, interest aside. Money
 * earns a new-funds bonus once, so what was placed with one in that time is taken off.
 */
export function newFundsOf(bank: Bank, customerId: string, denomination: Currency) {
  const since = startOfDay(addDays(bank.clock.today(), -NEW_FOR_DAYS));
  const accountIds = accountsOf(bank, customerId).map(({ id }) => id);

  const growth = sum(
    bank.state.ledger.postings
      .filter(({ at }) => at >= since)
      .filter(({ entries }) => !entries.some(({ accountId }) => accountId === BankAccounts.interest))
      .flatMap(({ entries }) => entries)
      .filter(({ accountId, unit }) => unit === denomination && accountIds.includes(accountId))
      .map(({ amount }) => amount),
  );
  const held = sum(accountIds.map((id) => heldOn(bank, id, denomination)));
  const placed = sum(
    bank.state.newFundsPlacements
      .filter(
        ({ accountId, currency, at }) => accountIds.includes(accountId) && currency === denomination && at >= since,
      )
      .map(({ amount }) => amount),
  );
  const total = sum(accountIds.map((id) => balanceOf(bank, id, denomination)));
  const surplus = growth.minus(held).minus(placed);

  return {
    denomination,
    newFundsAmount: Decimal.max(0, surplus),
    referenceBalanceAmount: total.minus(surplus),
  };
}

interface Placement {
  accountId: string;
  currency: Currency;
  amount: string;
  at: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    newFundsPlacements: Placement[];
  }
}

export function spendNewFunds(bank: Bank, placement: Omit<Placement, 'at'>): void {
  bank.state.newFundsPlacements.push({ ...placement, at: bank.clock.now().toISOString() });
}

/** For money that never earned its bonus. */
export function restoreNewFunds({ state }: Bank, accountId: string): void {
  state.newFundsPlacements = state.newFundsPlacements.filter((placement) => placement.accountId !== accountId);
}
