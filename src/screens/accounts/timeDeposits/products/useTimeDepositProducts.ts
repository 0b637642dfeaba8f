/*
 * Loads the active products once the dashboard is no longer loading, and splits them into exchange
 * offers and the rest, both in sorted order.
 */
import { useIsLoadingDashboardData } from '#/screens/dashboard/home/useIsLoadingDashboardData';
import { ACTIVE_PRODUCTS, getUpToTiers, isExchangeOffer, sortProducts } from './catalogue';
import { useTimeDepositProductsQuery } from './products.generated';

export function useTimeDepositProducts({ skip = false } = {}) {
  // A skipped query does not report loading, so the dashboard's wait is added to isLoading below.
  // Once data is there, a refetch no longer counts as loading.
  const isLoadingDashboard = useIsLoadingDashboardData();
  const { data, loading, error, refetch } = useTimeDepositProductsQuery({
    variables: ACTIVE_PRODUCTS,
    skip: skip || isLoadingDashboard,
  });
  const catalogue = data?.timeDepositProducts;
  const sorted = catalogue && sortProducts(catalogue.products);

  return {
    products: sorted?.filter((product) => !isExchangeOffer(product)),
    fxTimeDepositProducts: sorted?.filter(isExchangeOffer),
    newFundBonusRateTier: sorted && getUpToTiers(sorted),
    referenceBalance: catalogue?.referenceBalance ?? 0,
    newFundBalance: catalogue?.newFundBalance ?? 0,
    isLoading: (isLoadingDashboard || loading) && !data,
    hasError: Boolean(error),
    refetch,
  };
}
