import type { LoanPricingFragment } from '../pricing/pricing.generated';

export type PricedLoan = { amount: number; pricing: LoanPricingFragment };
