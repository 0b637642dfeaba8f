/*
 * Looks up one currency's tiers in the query result and tells whether it earns interest. `tiers`
 * stays undefined until there is data, which keeps "not known yet" apart from an empty list.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { getInterestRateTiers } from './getInterestRateTiers';
import type { CurrencyTiersFragment } from './interestRates.generated';
import { useInterestRateTiersQuery } from './interestRates.generated';

export type InterestTier = Omit<CurrencyTiersFragment['tiers'][number], '__typename'>;

export function useInterestTiers(currency: string) {
  const { data, ...status } = useQueryState(useInterestRateTiersQuery(), ({ customer }) => customer.interestRateTiers);
  // A currency that the bank doesn't list has none.
  const tiers = data && (getInterestRateTiers(currency, data)?.tiers ?? []);
  // One tier above zero is enough. This is also false before the data arrives, so read it together
  // with the status.
  return { ...status, tiers, earnsInterest: tiers?.some(({ effectiveRate }) => effectiveRate > 0) ?? false };
}
