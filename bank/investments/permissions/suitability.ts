import { accountsOf } from '../../accounts/accounts.ts';
import type { Bank } from '../../frame/bank.ts';

/** What the customer's own answers allow. */
export interface Suitability {
  educationBackground?: string;
  /** The customer wants to preserve their capital without any loss, which no product can promise. */
  refusesAnyLoss: boolean;
}

/** Nothing without an active investment account. */
export function suitabilityOf(bank: Bank, customerId: string): Suitability | undefined {
  if (!accountsOf(bank, customerId, 'investmentCash').length) return undefined;
  return { refusesAnyLoss: false };
}
