import { useQueryState } from '#/core/graphql/useQueryState';
import { useBasketDisplayName } from '#/domain/investments/baskets/useBasketDisplayName';
import { useInvestmentBasketNamesQuery } from '../../baskets/common/baskets.generated';

/** What the customer's baskets are called. Empty while the names are not known. */
export function useInvestmentBasketNameProductCodeMap() {
  const { getBasketDisplayName } = useBasketDisplayName();
  const { data, isLoading, refetch } = useQueryState(
    useInvestmentBasketNamesQuery(),
    ({ investmentBasketOrders }) => investmentBasketOrders,
  );

  const basketNameByProductCode: Record<string, string> = {};
  for (const { productCode, basketName, templateSource } of data ?? []) {
    if (!productCode || !basketName) continue;
    basketNameByProductCode[productCode] =
      getBasketDisplayName({ name: basketName, source: templateSource }) || basketName;
  }
  return { basketNameByProductCode, isLoading, refetch };
}
