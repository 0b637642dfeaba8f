import { Decimal } from 'decimal.js';
import { accountsOf } from '../accounts/accounts.ts';
import { newMoneyOf } from '../accounts/newMoney.ts';
import { balanceOf, decimalPlacesOf, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { Currency } from '../fx/rates.ts';

export const NEW_FOR_DAYS = 30;

/** Money is new for thirty days, and earns a bonus for new funds once. */
export function newFundsOf(bank: Bank, customerId: string, denomination: Currency) {
  const accounts = accountsOf(bank, customerId);
  const placements = bank.state.newFundsPlacements.filter(({ accountId }) =>
    accounts.some(({ id }) => id === accountId),
  );
  const { newMoney, toMakeUp } = newMoneyOf(bank, customerId, { days: NEW_FOR_DAYS, uses: placements })(denomination);

  const balanceOn = (held: typeof accounts) => sum(held.map(({ id }) => balanceOf(bank, id, denomination)));
  // What is invested meanwhile can be placed again once it is sold.
  const free = balanceOn(accounts.filter(({ id }) => !placements.some(({ accountId }) => accountId === id)));
  const newFundsAmount = Decimal.min(newMoney, free).toDecimalPlaces(decimalPlacesOf(denomination));
  return {
    denomination,
    newFundsAmount,
    referenceBalanceAmount: balanceOn(accounts).minus(newFundsAmount).plus(toMakeUp),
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

/** What is taken out before it has earned its bonus is new again. */
export function keepPlaced({ state }: Bank, accountId: string, amount: string): void {
  for (const placement of state.newFundsPlacements) if (placement.accountId === accountId) placement.amount = amount;
}

/** For money that never earned its bonus. */
export function restoreNewFunds({ state }: Bank, accountId: string): void {
  state.newFundsPlacements = state.newFundsPlacements.filter((placement) => placement.accountId !== accountId);
}
