import { useQueryState } from '#/core/graphql/useQueryState';
import { getInterestRateTiers } from './getInterestRateTiers';
import type { CurrencyTiersFragment } from './interestRates.generated';
import { useInterestRateTiersQuery } from './interestRates.generated';

export type InterestTier = Omit<CurrencyTiersFragment['tiers'][number], '__typename'>;

export function useInterestTiers(currency: string) {
  const { data, ...status } = useQueryState(useInterestRateTiersQuery(), ({ customer }) => customer.interestRateTiers);
  return { ...status, tiers: getInterestRateTiers(currency, data)?.tiers };
}
