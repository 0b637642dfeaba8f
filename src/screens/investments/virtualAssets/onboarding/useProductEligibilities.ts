import { InvestmentProductEligibilityState } from '#/core/graphql/schema.generated';
import { useInvestmentProductEligibilityListQuery } from '../../common/eligibility/useInvestmentProductEligibilityList';
import { useSupportedProductEligibilityFilter } from '../../profile/eligibility/productEligibility';

/** The products that the customer may invest in, among those that the app offers. */
export function useProductEligibilities() {
  const { data, loading, error, refetch } = useInvestmentProductEligibilityListQuery();
  const list = useSupportedProductEligibilityFilter()(data?.investmentAccountProductEligilibityList);
  const { Eligible, UpgradeNeeded } = InvestmentProductEligibilityState;
  const eligible = list.filter(({ state }) => state === Eligible);

  return {
    isLoading: loading,
    hasError: error !== undefined,
    refetch,
    /** What waits for further answers is neither open nor closed yet. */
    products: list.filter(({ state }) => state !== UpgradeNeeded).map(({ product }) => product),
    eligibility: new Set(eligible.map(({ product }) => product)),
  };
}
