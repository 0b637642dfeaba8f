import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import {
  useInvestmentStaticConfigurationQuery,
  useInvestmentTierRequirementsQuery,
  useTierPricingConfigurationQuery,
} from './feeTiers.generated';

/** What each tier asks for, and what it gives. */
export function useInvestmentTierRequirementBenefits() {
  const requirements = useQueryState(
    useInvestmentTierRequirementsQuery(),
    (data) => data.getInvestmentTierRequirements,
  );
  const benefits = useQueryState(
    useInvestmentStaticConfigurationQuery(),
    (data) => data.getInvestmentStaticConfiguration.tierConfigs,
  );
  const fundBenefits = useQueryState(
    useTierPricingConfigurationQuery(),
    (data) => data.getMutualFundsTierPricingConfiguration,
  );
  const { isLoading, hasError } = combineQueries(requirements, benefits, fundBenefits);

  return {
    tierPricingRequirementsData: requirements.data,
    tierPricingBenefitsData: benefits.data,
    mutualFundsTierPricingBenefitsData: fundBenefits.data,
    isLoading,
    hasError,
    refetchAll: () => Promise.allSettled([requirements, benefits, fundBenefits].map(({ refetch }) => refetch())),
  };
}
