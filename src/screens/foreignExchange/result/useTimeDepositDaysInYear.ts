import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { ACTIVE_PRODUCTS } from '#/domain/deposits/products/catalogue';
import { useTimeDepositProductsV5Query } from '#/domain/deposits/products/products.generated';

export function useTimeDepositDaysInYear() {
  const skip = useIsLoadingDashboardData();
  const { data: products = [], ...status } = useQueryState(
    useTimeDepositProductsV5Query({ variables: ACTIVE_PRODUCTS, skip }),
    (data) => data.timeDepositProductsV5.products,
  );

  const denominationYearMap: Partial<Record<CurrencyCode, number>> = {};
  for (const { denomination, interestCalculationDaysInAYear } of products) {
    if (!(denomination in denominationYearMap))
      denominationYearMap[denomination] = interestCalculationDaysInAYear ?? undefined;
  }
  return { ...status, denominationYearMap };
}
