/*
 * Writes an amount in Hong Kong dollars with that currency's two places.
 */
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';

export const inHkd = (amount: number) => amountWithCurrency(amount, CurrencyCode.HKD);
