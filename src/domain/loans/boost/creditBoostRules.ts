/*
 * Decides from the bank's figures whether a loan draws on the credit boost, and whether taking it
 * must also activate credit. The functions are pure and take their figures as arguments.
 */
import { LoanAboveLineDetailsResponseStatusEnum as BoostStatus } from '#/core/graphql/schema.generated';
import type { CreditBoostAmountsFragment } from './boost.generated';

export type CreditBoostFigures = Omit<CreditBoostAmountsFragment, '__typename'> & {
  eligible: boolean;
  status: BoostStatus | null;
  maxTenorForBoost: number;
};

/** Whether more can be borrowed with the boost. Where the income is the limit, it adds nothing. */
export const addsToLimit = (
  figures: Pick<CreditBoostFigures, 'eligible' | `maxAmountToBorrow${'With' | 'Without'}Boost`>,
) => figures.eligible && figures.maxAmountToBorrowWithBoost > figures.maxAmountToBorrowWithoutBoost;

export function takesBoost(figures: CreditBoostFigures | undefined, totalRepayment: number): boolean {
  if (!figures?.eligible) return false;
  // The lower bound is exclusive and the upper inclusive: with 20,000 and 60,000, a repayment of
  // 20,000 needs no boost, 20,000.01 and 60,000 take it, and 60,000.01 is beyond it.
  return figures.maxTotalRepaymentWithoutBoost < totalRepayment && totalRepayment <= figures.maxTotalRepaymentWithBoost;
}

type Activation = {
  eligibilityForCreditBoost: boolean;
  loanWithBoostTaken: boolean;
  creditBoostStatusApiV2: BoostStatus | null | undefined;
  additionalCreditNeeded: boolean;
};

/**
 * Calls no hooks despite its prefix. A null or undefined status gives false.
 */
export function useActivateAdditionalCredit({ creditBoostStatusApiV2: status, ...loan }: Activation): boolean {
  if (!loan.eligibilityForCreditBoost || !loan.loanWithBoostTaken) return false;
  return status === BoostStatus.NotActivatedYet || (loan.additionalCreditNeeded && status === BoostStatus.Activated);
}
