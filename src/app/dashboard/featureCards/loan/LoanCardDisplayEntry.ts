export const LoanCardDisplayEntry = {
  Topup: 'Topup',
  CashLoan: 'CashLoan',
  MonthlyInstalment: 'MonthlyInstalment',
  Error: 'Error',
  Ineligible: 'Ineligible',
  LoanApplication: 'LoanApplication',
  LoanOffer: 'LoanOffer',
} as const;
export type LoanCardDisplayEntry = (typeof LoanCardDisplayEntry)[keyof typeof LoanCardDisplayEntry];

type Facts = {
  hasError: boolean;
  hasApplication: boolean;
  hasOffer: boolean;
  canTopUp: boolean;
  /** Of all running loans. */
  monthlyRepayment: number;
  canBorrow: boolean;
};

/** What waits for the customer comes first, then what they have, then what they could have. */
export function getLoanCardDisplayEntry(facts: Facts): LoanCardDisplayEntry {
  if (facts.hasError) return LoanCardDisplayEntry.Error;
  if (facts.hasApplication) return LoanCardDisplayEntry.LoanApplication;
  if (facts.hasOffer) return LoanCardDisplayEntry.LoanOffer;
  // Only a running loan can be topped up, so the card names its instalment beside the offer.
  if (facts.canTopUp) return LoanCardDisplayEntry.Topup;
  if (facts.monthlyRepayment > 0) return LoanCardDisplayEntry.MonthlyInstalment;
  return facts.canBorrow ? LoanCardDisplayEntry.CashLoan : LoanCardDisplayEntry.Ineligible;
}
