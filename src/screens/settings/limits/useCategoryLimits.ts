import { useRefetchAtMidnight } from '#/components/dates/useRefetchAtMidnight';
import type { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { CategoryLimitFragment } from './limitSettings.generated';
import { useGetTransactionLimitsV3Query } from './limitSettings.generated';
import { readLimitsAgain } from './useUpdateTransactionLimit';

export type CategoryLimits = Partial<Record<TransactionLimitCategory, CategoryLimitFragment>>;

export function useCategoryLimits() {
  useRefetchAtMidnight(readLimitsAgain);
  return useQueryState(
    useGetTransactionLimitsV3Query({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' }),
    ({ transactionLimitsV3 }) => {
      const limits: CategoryLimits = Object.fromEntries(
        transactionLimitsV3.limits.map((limit) => [limit.category, limit]),
      );
      return { limits, tags: transactionLimitsV3.tags };
    },
  );
}
