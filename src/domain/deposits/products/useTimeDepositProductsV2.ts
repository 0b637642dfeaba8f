import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQueryState } from '#/core/graphql/useQueryState';
import { ACTIVE_PRODUCTS, compareTenors, isExchangeOffer } from './catalogue';
import { useTimeDepositProductsV5Query } from './products.generated';

/** The products that the opening flow offers, shortest term first. */
export function useTimeDepositProductsV2(options: { skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy } = {}) {
  const { data: products = [], ...status } = useQueryState(
    useTimeDepositProductsV5Query({ ...options, variables: ACTIVE_PRODUCTS }),
    (data) => data.timeDepositProductsV5.products,
  );

  return {
    products: products.filter((product) => !isExchangeOffer(product)).sort(compareTenors),
    ...status,
  };
}
