/*
 * Fetches the active products, with exchange offers left out; until data arrives the list is
 * empty, not undefined.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { ACTIVE_PRODUCTS, compareTenors, isExchangeOffer } from './catalogue';
import { useTimeDepositProductsV5Query } from './products.generated';

/** The products that the opening flow offers, shortest term first. */
export function useTimeDepositProductsV2(options: { skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy } = {}) {
  const { data, loading, error, refetch } = useTimeDepositProductsV5Query({ ...options, variables: ACTIVE_PRODUCTS });
  // The filter below makes a new array, so sorting in place leaves the query's own result
  // untouched.
  const products = data?.timeDepositProductsV5.products ?? [];

  return {
    products: products.filter((product) => !isExchangeOffer(product)).sort(compareTenors),
    isLoading: loading,
    hasError: Boolean(error),
    refetch,
  };
}
