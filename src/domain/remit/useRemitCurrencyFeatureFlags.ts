import type { CurrencyCode } from '#/core/graphql/schema.generated';

export type CurrencyFlags = Partial<Record<CurrencyCode, boolean>>;

const From: CurrencyFlags = { HKD: true, USD: true, CNY: true, AUD: true, CAD: true, EUR: true, GBP: true, SGD: true };
const To: CurrencyFlags = { ...From, HKD: false, JPY: true, CHF: true, NZD: true, THB: true };

/** `From`: the balances that a remittance may be paid from. `To`: the currencies that can be sent. */
export const useRemitCurrencyFeatureFlags = () => ({ From, To });
