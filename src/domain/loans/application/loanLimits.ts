/*
 * Picks the product type and the borrowing range that belong to a loan type, and tests ranges and
 * earlier offers against the current limits.
 */
import { LocProductType } from '#/core/graphql/schema.generated';
import { LoanType } from '../loanTypes';
import type { LoanLimitsQuery, LoanRangeFragment } from './application.generated';
import type { TenorLimit } from './minTenor';

export const productTypeOf = (loanType: LoanType) =>
  loanType === LoanType.TOP_UP ? LocProductType.TopUp : LocProductType.Cash;

export const rangeOf = (limits: LoanLimitsQuery | undefined, loanType: LoanType) =>
  loanType === LoanType.TOP_UP ? limits?.topupStaticRange?.range : limits?.cashLoanAmount;

/**
 * Equal bounds still leave one amount to borrow; a missing range leaves none.
 */
export const canBorrow = (range: Pick<LoanRangeFragment, 'min' | 'max'> | null | undefined) =>
  Boolean(range && range.max >= range.min);

type Limits = { range: Pick<LoanRangeFragment, 'min'>; loanAmounts: readonly TenorLimit[] };

/** An offer was priced some time ago. One that the customer's limits no longer carry starts in the calculator. */
export function asFarAsItFits<Offer extends { amount: number; pricing: { tenor: number }; isTaken: boolean }>(
  offer: Offer | undefined,
  { range, loanAmounts }: Limits,
): Offer | undefined {
  if (!offer?.isTaken) return offer;
  // A tenor that the list lacks counts as 0, so a positive amount no longer fits. With a minimum
  // of 5,000 and 80,000 for 24 months, an offer of 80,000 stays taken and one of 80,001 does not.
  const most = loanAmounts.find(({ tenor }) => tenor === offer.pricing.tenor)?.maxLoanAmountCanBorrow ?? 0;
  return { ...offer, isTaken: range.min <= offer.amount && offer.amount <= most };
}
