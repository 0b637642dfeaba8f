import { Decimal } from 'decimal.js';
import type { Loan, LoanOrder } from '../accounts/loans.ts';
import { priceLoan } from './priceLoan.ts';

/** The loan without what has been repaid meanwhile of the debt that it takes over, at the agreed rate. */
export function refinanceLess(
  { kind, principal: reducedFrom, refinanced = '0', pricing }: Loan,
  left: Decimal,
): Partial<LoanOrder> {
  if (left.eq(refinanced)) return {};
  const principal = Decimal.sub(reducedFrom, refinanced).plus(left).toFixed();
  return {
    principal,
    refinanced: left.toFixed(),
    reducedFrom,
    pricing: { ...pricing, ...priceLoan(kind, principal, pricing.tenor, pricing.interestRate) },
  };
}
