import type { CurrencyCode } from '#/core/graphql/schema.generated';

type CurrencyFlags = Partial<Record<CurrencyCode, boolean>>;

const From: CurrencyFlags = { HKD: true, USD: true, CNY: true, AUD: true, CAD: true, EUR: true, GBP: true, SGD: true };

/** `From`: the balances that a remittance may be paid from. */
export const useRemitCurrencyFeatureFlags = () => ({ From });
