/*
 * Reads what the customer can spend and what they can sell of one asset. Both hooks go to the
 * network rather than accept a cached figure, and both return a number with its formatted text.
 * When nothing has been read the number is 0 but the text is a dash, so callers must check the
 * status before treating 0 as an empty balance.
 */
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { type CurrencyCode, InvestmentCashAccountBalanceProfile } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { mapCurrencyToInvestmentCurrency } from '#/domain/investments/instruments/markets';
import { useGetInvestmentStockSellingPowerQuery } from '#/domain/investments/orders/orders.generated';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { DEFAULT_DENOMINATION } from './constants';

/** Stands for a balance that has not been read. */
const UNKNOWN = '–';

/** What can be spent on virtual assets. Missing data counts as no money. */
export function useBuyingPower(currency: CurrencyCode = DEFAULT_DENOMINATION, skip = false) {
  const { data, isLoading, hasError, refetch } = useInvestmentBalances({
    currency: mapCurrencyToInvestmentCurrency(currency),
    fetchPolicy: 'network-only',
    profile: InvestmentCashAccountBalanceProfile.DigitalAsset,
    skip,
  });
  const dollars = data?.investmentBalance?.balances.find(
    ({ primaryCurrency }) => primaryCurrency === DEFAULT_DENOMINATION,
  );
  // A response without a dollar entry also gives 0 and is formatted as an amount; only a missing
  // response shows the dash.
  const buyingPower = dollars?.buyingPower ?? 0;
  return {
    buyingPower,
    buyingPowerFormatted: data ? amountWithCurrency(buyingPower, DEFAULT_DENOMINATION) : UNKNOWN,
    isLoading,
    hasError,
    refetch,
  };
}

/** What open orders leave to sell. */
export function useSellingPower({
  ric,
  skip = false,
  decimalPlaces,
}: {
  ric: string;
  skip?: boolean;
  /**
   * Affects only the formatted text; the number is returned unrounded.
   */
  decimalPlaces: number;
}) {
  // Reduces the response to the bare figure. The check against undefined below keeps a real 0 from
  // being shown as unread.
  const { data, ...status } = useQueryState(
    useGetInvestmentStockSellingPowerQuery({ variables: { input: { ric } }, fetchPolicy: 'network-only', skip }),
    ({ investmentStockSellingPowerV2 }) => investmentStockSellingPowerV2.sellingPower,
  );
  return {
    ...status,
    sellingPower: data ?? 0,
    sellingPowerFormatted: data === undefined ? UNKNOWN : formatDecimal(data, decimalPlaces),
  };
}
