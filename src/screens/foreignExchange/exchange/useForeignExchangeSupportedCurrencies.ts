import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useCustomerSupportedCurrenciesQuery } from './currencies.generated';

/** What the customer may exchange. It takes two currencies to do so. */
export function useForeignExchangeSupportedCurrencies(): CurrencyCode[] {
  const supported = useCustomerSupportedCurrenciesQuery().data?.customer.supportedCurrenciesInfo ?? [];
  return supported.length > 1 ? supported.map(({ currency }) => currency) : [];
}
