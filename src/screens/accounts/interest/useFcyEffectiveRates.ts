/*
 * Reduces the tiers of the foreign currencies to one highest rate apiece and splits them by
 * whether the customer's main account has the currency enabled. The hook feeds the query result
 * into splitFcyRates, which also copes with data that hasn't arrived.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { getHighestRate } from '../home/useHighestCasaInterestRate';
import { useInterestRateFcyDrawerQuery } from './interestRates.generated';
import type { InterestTier } from './useInterestTiers';

export type EffectiveRate = { denomination: CurrencyCode; effectiveRate: number };

export function splitFcyRates(
  currencies: readonly { denomination: CurrencyCode; tiers: readonly InterestTier[] }[] = [],
  enabled: readonly string[] = [],
) {
  // HKD is left out, as is a currency without tiers, which has no rate to show.
  const rates = currencies
    .filter(({ denomination, tiers }) => denomination !== CurrencyCode.HKD && tiers.length > 0)
    .map(
      (currency): EffectiveRate => ({
        denomination: currency.denomination,
        effectiveRate: getHighestRate([currency]) ?? 0,
      }),
    );
  // Both lists keep the order of the input. With nothing enabled, all rates land in `inactive`.
  return {
    active: rates.filter(({ denomination }) => enabled.includes(denomination)),
    inactive: rates.filter(({ denomination }) => !enabled.includes(denomination)),
  };
}

export function useFcyEffectiveRates() {
  const { data, isLoading, hasError, refetch } = useQueryState(
    useInterestRateFcyDrawerQuery(),
    ({ customer }) => customer,
  );
  // A null main account counts as an error, while undefined just means that there is no data yet.
  return {
    effectiveRates: splitFcyRates(data?.interestRateTiers, data?.mainAccount?.enabledDenominations),
    hasError: hasError || data?.mainAccount === null,
    isLoading,
    refetch,
  };
}
