/*
 * Gives components a function that turns a currency into its short code or its name. The shared
 * hook joins a prefix to the currency and looks the text up at run time; the others supply the
 * prefix and a name for the log.
 */
import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';

export function useCurrencyText(keyPrefix: string, logNamespace: string) {
  const translate = useDynamicTranslation();
  // For 'USD' the prefix 'payment.fx.currency.' gives the key 'payment.fx.currency.USD'; the
  // currency itself is the fallback.
  return (currency: string) =>
    translate(keyPrefix + currency, {
      fallback: currency,
      logNamespace,
      squad: Squad.FX_AND_DEPOSITS,
      journey: Journey.CURRENCY_EXCHANGE,
    });
}

/** The short code that stands beside an amount. */
export function useGetCurrencyCode() {
  return useCurrencyText('accounts.fx.currency.short.', 'useGetCurrencyCode');
}

export function useCurrencyCode(currency: string): string {
  const getCurrencyCode = useGetCurrencyCode();
  return getCurrencyCode(currency);
}

/** The currency's name, such as "US dollar". */
export function useGetCurrencyLabel() {
  return useCurrencyText('payment.fx.currency.', 'useGetCurrencyLabel');
}
