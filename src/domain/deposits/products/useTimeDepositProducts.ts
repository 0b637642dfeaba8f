import { useQueryState } from '#/core/graphql/useQueryState';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { ACTIVE_PRODUCTS, getUpToTiers, isExchangeOffer, sortProducts } from './catalogue';
import { useTimeDepositProductsQuery } from './products.generated';

export function useTimeDepositProducts({ skip = false } = {}) {
  const isLoadingDashboard = useIsLoadingDashboardData();
  const { data: catalogue, ...status } = useQueryState(
    useTimeDepositProductsQuery({
      variables: ACTIVE_PRODUCTS,
      skip: skip || isLoadingDashboard,
    }),
    (data) => data.timeDepositProducts,
  );
  const sorted = catalogue && sortProducts(catalogue.products);

  return {
    products: sorted?.filter((product) => !isExchangeOffer(product)),
    fxTimeDepositProducts: sorted?.filter(isExchangeOffer),
    newFundBonusRateTier: sorted && getUpToTiers(sorted),
    referenceBalance: catalogue?.referenceBalance ?? 0,
    newFundBalance: catalogue?.newFundBalance ?? 0,
    ...status,
    isLoading: (isLoadingDashboard || status.isLoading) && !catalogue,
  };
}
