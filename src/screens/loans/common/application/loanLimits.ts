/*
 * Picks the product type and borrowing range for a loan type, where whatever isn't a top-up is
 * treated as cash.
 */
import { LocProductType } from '#/core/graphql/schema.generated';
import { LoanType } from '#/store/cashLoan/loanTypes';
import type { LoanLimitsQuery, LoanRangeFragment } from './application.generated';

export const productTypeOf = (loanType: LoanType) =>
  loanType === LoanType.TOP_UP ? LocProductType.TopUp : LocProductType.Cash;

export const rangeOf = (limits: LoanLimitsQuery | undefined, loanType: LoanType) =>
  loanType === LoanType.TOP_UP ? limits?.topupStaticRange?.range : limits?.cashLoanAmount;

/**
 * A range of 5,000 to 5,000 still allows one amount; a maximum of 3,000 under a minimum of 5,000
 * allows none, nor does a missing range.
 */
export const canBorrow = (range: LoanRangeFragment | null | undefined) => Boolean(range && range.max >= range.min);
