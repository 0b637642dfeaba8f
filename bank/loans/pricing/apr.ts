import { Decimal } from 'decimal.js';

/** The yearly rate, compounded monthly, at which the payments discount to what was paid out. To four places. */
export function aprOf(paidOut: Decimal.Value, payments: readonly { month: number; amount: Decimal.Value }[]): string {
  const byMonth = new Map(payments.map(({ month, amount }) => [month, amount]));
  const lastMonth = Math.max(...byMonth.keys());

  // Newton's method on the monthly discount factor, in which the present value is a polynomial.
  let factor = new Decimal(1);
  for (let round = 0; round < 50; round++) {
    let value = new Decimal(0);
    let slope = new Decimal(0);
    for (let month = lastMonth; month >= 0; month--) {
      slope = slope.times(factor).plus(value);
      value = value.times(factor).plus(byMonth.get(month) ?? 0);
    }
    const step = value.minus(paidOut).div(slope);
    factor = factor.minus(step);
    if (step.abs().lt('1e-7')) break;
  }
  return factor.pow(-12).minus(1).toDecimalPlaces(4).toFixed();
}
