import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { Logger } from '#/core/log/Logger';
import { FX_LOG_TAGS } from '../fxLogTags';
import { useCustomerSupportedCurrenciesQuery } from './currencies.generated';

/** What the customer may exchange. It takes two currencies to do so. */
export function useForeignExchangeSupportedCurrenciesInfo() {
  const supported = useCustomerSupportedCurrenciesQuery().data?.customer.supportedCurrenciesInfo ?? [];
  if (supported.length !== 1) return supported;
  Logger.warn(`Single item returned as supported FX currency: ${supported[0]?.currency}`, {}, FX_LOG_TAGS);
  return [];
}

/** Tells a list that has not been read from one that is empty. */
export const useSupportedCurrenciesStatus = () =>
  useQueryState(useCustomerSupportedCurrenciesQuery(), ({ customer }) => customer);

export const useForeignExchangeSupportedCurrencies = (): CurrencyCode[] =>
  useForeignExchangeSupportedCurrenciesInfo().map(({ currency }) => currency);

export function useExchangeLimit(currency: string) {
  const info = useForeignExchangeSupportedCurrenciesInfo().find((each) => each.currency === currency);
  return { minExchangeLimit: info?.minExchangeLimit, maxExchangeLimit: info?.maxExchangeLimit };
}
