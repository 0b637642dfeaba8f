import type { Decimal } from 'decimal.js';
import { customerFlags } from '../../base/flags.ts';
import type { Bank } from '../../frame/bank.ts';
import type { SecuredDebtStatus } from '../../frame/schema.generated.ts';
import { DAY, later, SECOND } from '../../frame/time.ts';

/** What the bank knows of a customer as a borrower on the credit line. */
export interface Borrower {
  /** `validFrom` is null for a declaration that is never confirmed. */
  debts?: { secured: string; unsecured: string; validFrom: string | null };
  isEmploymentOutdated?: boolean;
  /** None for a customer who is offered no credit boost. */
  boost?: 'NOT_ACTIVATED_YET' | 'ACTIVATED';
  hasRebate?: boolean;
  isDeclined?: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    borrowers: Record<string, Borrower>;
  }
}

const CHECK_TIME = 7 * SECOND;
const DECLARATION_LIFE = 180 * DAY;
const NEVER_CONFIRMED = 8_888;

export function borrowerOf(bank: Bank, customerId: string): Borrower {
  bank.state.borrowers[customerId] ??= {};
  return bank.state.borrowers[customerId];
}

export const boostStatusOf = (bank: Bank, customerId: string) =>
  customerFlags(bank, customerId).lending_kiv_credit_boost_v2 ? borrowerOf(bank, customerId).boost : undefined;

export function declareDebts(bank: Bank, customerId: string, secured: Decimal, unsecured: Decimal): void {
  const validFrom = secured.plus(unsecured).eq(NEVER_CONFIRMED) ? null : later(bank.clock.now(), CHECK_TIME);
  borrowerOf(bank, customerId).debts = { secured: secured.toFixed(), unsecured: unsecured.toFixed(), validFrom };
}

/** For debts that are no longer what was declared. The customer is asked again before their next loan. */
export function forgetDebts(bank: Bank, customerId: string): void {
  borrowerOf(bank, customerId).debts = undefined;
}

export function debtStatusOf(bank: Bank, customerId: string): SecuredDebtStatus {
  const { debts } = borrowerOf(bank, customerId);
  if (!debts) return 'NOT_DECLARED';
  const now = bank.clock.now().toISOString();
  if (!debts.validFrom || now < debts.validFrom) return 'PENDING';
  return now < later(debts.validFrom, DECLARATION_LIFE) ? 'VALID' : 'EXPIRED';
}
