import { Decimal } from 'decimal.js';
import type { CreditRepaymentPlanType } from '../frame/schema.generated.ts';
import { INTEREST_RATE, minimumOf } from './billing.ts';

const MONTHLY_RATE = Decimal.div(INTEREST_RATE, 12);

function payOff(
  type: CreditRepaymentPlanType,
  debt: Decimal,
  paymentOf: (balance: Decimal, interest: Decimal) => Decimal,
  first?: Decimal,
) {
  const payments: Decimal[] = first ? [first] : [];
  for (let left = debt.minus(first ?? 0); left.gt(0); ) {
    const interest = left.times(MONTHLY_RATE).toDecimalPlaces(2, Decimal.ROUND_DOWN);
    const balance = left.plus(interest);
    const payment = Decimal.min(balance, paymentOf(balance, interest));
    payments.push(payment);
    left = balance.minus(payment);
  }
  return {
    type,
    firstPayment: payments[0] ?? debt,
    months: payments.length,
    totalAmount: Decimal.sum(...payments),
  };
}

function inEqualPayments(type: CreditRepaymentPlanType, debt: Decimal, months: number) {
  const annuity = debt.times(MONTHLY_RATE).div(Decimal.sub(1, MONTHLY_RATE.plus(1).pow(-months)));
  return payOff(type, debt, () => annuity.toDecimalPlaces(2, Decimal.ROUND_UP));
}

/**
 * What it takes to pay off what is owed, if nothing more is spent. The latest statement may ask for a minimum already,
 * and the next one for interest that no repayment saves any more. A plan that pays less than the minimum, now, on the
 * next statement or once interest runs, is none: each month would cost a late fee.
 */
export function repaymentPlansOf(
  owed: Decimal,
  minimumDue = new Decimal(0),
  interestSoFar = new Decimal(0),
  minimumOfNextStatement = minimumDue,
) {
  if (owed.lte(0)) return [];
  const debt = owed.plus(interestSoFar);
  const inFull = {
    type: 'IN_FULL' as const,
    firstPayment: owed,
    months: interestSoFar.gt(0) ? 2 : 1,
    totalAmount: debt,
    totalInterest: interestSoFar,
  };
  // The minimum of a small debt is all of it.
  if ((minimumDue.gt(0) ? minimumDue : minimumOf(debt, new Decimal(0))).gte(owed)) return [inFull];

  const usual = payOff('MINIMUM_PAYMENT', debt, minimumOf);
  const minimum = minimumDue.gt(0) ? payOff('MINIMUM_PAYMENT', debt, minimumOf, minimumDue) : usual;
  const equal = [inEqualPayments('THREE_YEARS', debt, 36), inEqualPayments('ONE_YEAR', debt, 12)];
  const isEnough = ({ firstPayment }: { firstPayment: Decimal }) =>
    firstPayment.gt(usual.firstPayment) && firstPayment.gte(Decimal.max(minimumDue, minimumOfNextStatement));
  const slower = [minimum, ...equal.filter(isEnough)];
  return [...slower.map((plan) => ({ ...plan, totalInterest: plan.totalAmount.minus(owed) })), inFull];
}
