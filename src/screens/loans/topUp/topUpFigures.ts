import { Decimal } from 'decimal.js';
import type { LoanSetup } from '../common/application/useLoanSetup';
import type { TopUpClosuresQuery } from './topUp.generated';

/** The loans that a top-up replaces, and what closing them costs. */
export type TopUpFigures = NonNullable<LoanSetup['topUp']>;

export const additionalFundsOf = ({ remainingPrincipal }: Pick<TopUpFigures, 'remainingPrincipal'>, amount: number) =>
  Decimal.max(0, Decimal.sub(amount, remainingPrincipal)).toNumber();

/** What a granted top-up paid into the main account, and what closing the old loans cost. */
export function settlementOf(amount: number, { loanDetails, listCustomerLoans }: TopUpClosuresQuery) {
  const closures = loanDetails.replacedLoans.flatMap(
    ({ id }) => listCustomerLoans.items.find((loan) => loan.id === id)?.earlyRepayment ?? [],
  );
  if (closures.length < loanDetails.replacedLoans.length) return undefined;
  const paidOff = Decimal.sum(0, ...closures.map(({ outstandingPrincipal }) => outstandingPrincipal));
  const costs = closures.flatMap(({ accruedInterest, earlyRepaymentFee }) => [accruedInterest, earlyRepaymentFee]);
  return { paidOut: Decimal.sub(amount, paidOff).toNumber(), closureCost: Decimal.sum(0, ...costs).toNumber() };
}
