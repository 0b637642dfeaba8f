/*
 * Counts the available offerings behind a feature flag and offers a refetch that respects the same
 * flag.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { useInvestmentIposQuery } from '#/domain/investments/ipos/ipos.generated';

/**
 * Adds the flag's name to the shared interface by declaration merging; it has no effect at run
 * time.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_ipo: true;
  }
}

/** How many offerings are open for applications. */
export function useIpoAvailableCount() {
  const isOn = useIsCustomerFeatureFlagEnabled('invest_ipo');
  const { data, refetch } = useInvestmentIposQuery({
    variables: { input: { statuses: [InvestmentIpoStatus.Available] } },
    fetchPolicy: 'cache-and-network',
    skip: !isOn,
  });
  return {
    availableCount: isOn ? (data?.investmentIpos.items.length ?? 0) : 0,
    // Apollo's refetch sends the request even for a skipped query, so the flag is checked again.
    refetch: async () => void (isOn && (await refetch())),
  };
}
