import { useQueryState } from '#/core/graphql/useQueryState';
import { ASSET_BASKET_DEFAULT_SOURCE } from '#/domain/investments/baskets/constants';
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
  for (const { productCode, basketName } of data ?? []) {
    if (!productCode || !basketName) continue;
    basketNameByProductCode[productCode] =
      getBasketDisplayName({ name: basketName, source: ASSET_BASKET_DEFAULT_SOURCE }) || basketName;
  }
  return { basketNameByProductCode, isLoading, refetch };
}
