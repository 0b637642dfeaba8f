import { CurrencyCode } from '#/core/graphql/schema.generated';
import { amountWithCurrency } from '#/components/numbers/money';

export const inHkd = (amount: number) => amountWithCurrency(amount, CurrencyCode.HKD);
