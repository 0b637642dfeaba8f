/*
 * Works out how much can be spent on orders in a currency, both as a number and as text for the
 * screen. The currency is first mapped to an investment currency, which then selects the balances,
 * the buying power and the exchange country. Loading, error and refetch are passed through from
 * the balances query.
 */
import '#/domain/investments/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode, InvestmentCashAccountBalanceProfile } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  getInvestmentBuyingPower,
  mapCurrencyToInvestmentCurrency,
  mapTradingCurrencyToCountry,
} from '#/domain/investments/instruments/markets';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';

/** What new orders in a currency can cost. Read afresh by each screen that opens. */
export function useBuyingPower(
  currencyCode: CurrencyCode | null | undefined,
  profile?: InvestmentCashAccountBalanceProfile,
) {
  const t = useTranslation();
  const currency = mapCurrencyToInvestmentCurrency(currencyCode);
  const { data, isLoading, hasError, refetch } = useInvestmentBalances({
    includeHkdEquivalent: true,
    currency,
    profile,
    fetchPolicy: 'network-only',
  });
  // Without a supported currency there is nothing to work out, and the empty value is passed on.
  const buyingPower = currency && getInvestmentBuyingPower(data, currency);

  // The check is for a number and not for truthiness, so a buying power of 0 is shown as an
  // amount, while a missing one reads as unknown.
  return {
    investmentBalanceLoading: isLoading,
    hasInvestmentBalanceError: hasError,
    refetchInvestmentBalance: refetch,
    tmAccountId: data?.investmentBalance?.tmAccountId,
    buyingPower,
    buyingPowerDisplayed:
      typeof buyingPower === 'number' ? amountWithCurrency(buyingPower, currencyCode) : t('investments.unknown'),
    exchangeCountryCode: mapTradingCurrencyToCountry(currency),
  };
}
