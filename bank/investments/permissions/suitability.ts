import type { Bank } from '../../frame/bank.ts';
import type { InvestmentProductEligibilityState } from '../../frame/schema.generated.ts';
import { activeInvestmentAccountOf } from '../signUp/investmentAccounts.ts';

/** What the customer's own answers allow. */
export interface Suitability {
  educationBackground?: string;
  /** The customer wants to preserve their capital without any loss, which no product can promise. */
  refusesAnyLoss: boolean;
  singleFunds: InvestmentProductEligibilityState;
}

/** Nothing without an active investment account. */
export function suitabilityOf(bank: Bank, customerId: string): Suitability | undefined {
  if (!activeInvestmentAccountOf(bank, customerId)) return undefined;
  return { refusesAnyLoss: false, singleFunds: 'ELIGIBLE' };
}
