import { getInterestRateTiers } from './getInterestRateTiers';
import { useInterestRateTiersQuery } from './interestRates.generated';

/** The yearly rate of the currency's first tier, as a fraction. */
export function useEffectiveInterestRate(currency: string): number | undefined {
  const { data } = useInterestRateTiersQuery();
  return getInterestRateTiers(currency, data?.customer.interestRateTiers)?.tiers[0]?.effectiveRate;
}
