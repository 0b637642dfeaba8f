import { CurrencyCode } from '#/core/graphql/schema.generated';

/** Besides Hong Kong dollars. */
export const FUNDS_PULL_FX_CURRENCIES: readonly CurrencyCode[] = [CurrencyCode.CNY];
