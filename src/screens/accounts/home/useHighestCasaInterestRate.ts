import { useQueryState } from '#/core/graphql/useQueryState';
import { useInterestRateTiersQuery } from '../interest/interestRates.generated';

type RatedCurrency = { denomination: string; tiers: readonly { effectiveRate: number }[] };

/** Null when no tier pays anything. Without `denominations` every currency counts. */
export function getHighestRate(currencies: readonly RatedCurrency[] = [], denominations?: readonly string[]) {
  const rates = currencies
    .filter(({ denomination }) => denominations?.includes(denomination) ?? true)
    .flatMap(({ tiers }) => tiers.map(({ effectiveRate }) => effectiveRate));
  return Math.max(0, ...rates) || null;
}

export function useHighestCasaInterestRate(denominations?: readonly string[]) {
  const { data: tiers, ...status } = useQueryState(
    useInterestRateTiersQuery(),
    ({ customer }) => customer.interestRateTiers,
  );
  // A refresh that fails doesn't take away a known rate.
  return { ...status, value: getHighestRate(tiers, denominations), hasError: status.hasError && !tiers };
}
