import { Decimal } from 'decimal.js';
import type { CreditRepaymentPlanType } from '../frame/schema.generated.ts';
import { INTEREST_RATE, minimumOf } from './billing.ts';

const MONTHLY_RATE = Decimal.div(INTEREST_RATE, 12);

function payOff(
  type: CreditRepaymentPlanType,
  debt: Decimal,
  paymentOf: (balance: Decimal, interest: Decimal) => Decimal,
) {
  const payments: Decimal[] = [];
  for (let left = debt; left.gt(0); ) {
    const interest = left.times(MONTHLY_RATE).toDecimalPlaces(2, Decimal.ROUND_DOWN);
    const balance = left.plus(interest);
    const payment = Decimal.min(balance, paymentOf(balance, interest));
    payments.push(payment);
    left = balance.minus(payment);
  }
  const totalAmount = Decimal.sum(...payments);
  return {
    type,
    firstPayment: payments[0] ?? debt,
    months: payments.length,
    totalAmount,
    totalInterest: totalAmount.minus(debt),
  };
}

function inEqualPayments(type: CreditRepaymentPlanType, debt: Decimal, months: number) {
  const annuity = debt.times(MONTHLY_RATE).div(Decimal.sub(1, MONTHLY_RATE.plus(1).pow(-months)));
  return payOff(type, debt, () => annuity.toDecimalPlaces(2, Decimal.ROUND_UP));
}

/** What it takes to pay a debt off, if nothing more is spent. A plan that pays less than the minimum is none. */
export function repaymentPlansOf(debt: Decimal) {
  if (debt.lte(0)) return [];
  const minimum = payOff('MINIMUM_PAYMENT', debt, minimumOf);
  const equal = [inEqualPayments('THREE_YEARS', debt, 36), inEqualPayments('ONE_YEAR', debt, 12)];
  return [
    minimum,
    ...equal.filter(({ firstPayment }) => firstPayment.gt(minimum.firstPayment)),
    { type: 'IN_FULL' as const, firstPayment: debt, months: 1, totalAmount: debt, totalInterest: new Decimal(0) },
  ];
}
