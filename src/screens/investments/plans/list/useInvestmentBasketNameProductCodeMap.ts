import { useEffect } from 'react';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useBasketDisplayName } from '#/domain/investments/baskets/useBasketDisplayName';
import { useInvestmentBasketNamesQuery } from '../../baskets/common/baskets.generated';

/** What the customer's baskets are called. Empty while the names are not known. */
export function useInvestmentBasketNameProductCodeMap(shownCodes: readonly string[] = []) {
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

  // A basket that was changed on another phone has a new code.
  const newCodes = data ? shownCodes.filter((code) => !(code in basketNameByProductCode)).join() : '';
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each new code, whatever the answer
  useEffect(() => {
    if (newCodes) void refetch();
  }, [newCodes]);

  return { basketNameByProductCode, isLoading, refetch };
}
