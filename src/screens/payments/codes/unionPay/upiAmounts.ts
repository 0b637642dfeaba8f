import { Decimal } from 'decimal.js';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import type { UpiPaymentData } from '#/domain/payments/transfers/PaymentData';

export const TIP_PERCENTAGES = [0, 5, 10, 15];

type Terms = Pick<UpiPaymentData, 'currency' | 'asksForTip' | 'tipAmount' | 'tipPercentage'>;

const toCents = (figure: Decimal) => figure.toDecimalPlaces(2, Decimal.ROUND_UP).toNumber();

/** The merchant's, unless the code leaves it to the customer. */
export function getTip({ asksForTip, tipAmount, tipPercentage }: Terms, orderAmount: number, chosenPercentage: number) {
  return tipAmount ?? toCents(Decimal.mul(orderAmount, asksForTip ? chosenPercentage : (tipPercentage ?? 0)).div(100));
}

/** Order and tip together, in both currencies. `rate` is in renminbi for one Hong Kong dollar. */
export function getUpiTotals({ currency }: Pick<Terms, 'currency'>, orderAmount: number, tip: number, rate: number) {
  const total = Decimal.add(orderAmount, tip);
  return currency === PaymentCurrency.Cny
    ? { hkd: toCents(total.div(rate)), cny: total.toNumber() }
    : { hkd: total.toNumber(), cny: toCents(total.times(rate)) };
}
