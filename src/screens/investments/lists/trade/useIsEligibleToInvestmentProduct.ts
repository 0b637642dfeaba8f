import { InvestmentProductEligibilityState, type InvestmentProductType } from '#/core/graphql/schema.generated';
import { useInvestmentProductEligibilityListQuery } from '../../common/eligibility/useInvestmentProductEligibilityList';

/** Neither holds until the bank has said which. */
export function useIsEligibleToInvestmentProduct(product: InvestmentProductType) {
  const { data, error, loading } = useInvestmentProductEligibilityListQuery();
  const isKnown = Boolean(data) && !error && !loading;
  const isEligible = Boolean(
    data?.investmentAccountProductEligilibityList.some(
      (entry) => entry.product === product && entry.state === InvestmentProductEligibilityState.Eligible,
    ),
  );
  return { isLoading: loading, isEligible: isKnown && isEligible, isIneligible: isKnown && !isEligible };
}
