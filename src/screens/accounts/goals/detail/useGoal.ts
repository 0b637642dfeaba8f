/*
 * Loads one account and passes it on only when its `__typename` is `SubAccount`; an account of
 * another type comes out as `undefined`.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import type { SubAccountSummaryFragment } from '../goals.generated';
import { useSubAccountDetailQuery } from '../goals.generated';

export type Goal = SubAccountSummaryFragment;

export function useGoal(accountId: string, fetchPolicy?: 'network-only') {
  return useQueryState(useSubAccountDetailQuery({ variables: { accountId }, fetchPolicy }), ({ subAccount }) =>
    subAccount.__typename === 'SubAccount' ? subAccount : undefined,
  );
}
