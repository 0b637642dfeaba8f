import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';

/** Without cents where there are none, as limits and rewards are written. */
export const inWholeHkd = (amount: number) =>
  amountWithCurrency(amount, CurrencyCode.HKD, Number.isInteger(amount) ? 0 : undefined);
