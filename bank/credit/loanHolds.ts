import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import { dated } from './billing.ts';
import type { CreditAccount } from './creditAccounts.ts';

/** Sets what a loan still takes of the limit. Zero frees it. */
export function holdLimit(account: CreditAccount, loanId: string, amount: Decimal.Value): void {
  const held = new Decimal(amount);
  if (held.gt(0)) account.loanHolds[loanId] = held.toFixed();
  else delete account.loanHolds[loanId];
}

/** For an instalment that was just booked to the line: the next minimum payment asks for all of it. */
export function countInstalment(bank: Bank, account: CreditAccount, amount: Decimal.Value): void {
  account.dueInFull.push(dated(bank, amount));
}

/** For debt that was just booked off the line into a loan, which a statement shows apart from repayments. */
export function countSplit(
  bank: Bank,
  account: CreditAccount,
  amount: Decimal.Value,
  { unbilled, paymentIds }: { unbilled: Decimal; paymentIds: readonly string[] },
): void {
  account.splits.push({ ...dated(bank, amount), unbilled: unbilled.toFixed(), paymentIds });
}
