/*
 * Tells a caller whether the statement can be split, by passing the eligibility query's answer,
 * still undefined while loading, to the shared rule.
 */
import { getSplitStatementEligibilityDetails } from '#/domain/loans/splitStatement/getSplitStatementEligibilityDetails';
import { useCheckSplitStatementEligibilityQuery } from '#/domain/loans/splitStatement/splitStatement.generated';

export function useCanSplitStatement() {
  const { data, loading } = useCheckSplitStatementEligibilityQuery();
  return { canSplit: getSplitStatementEligibilityDetails(data).isEligibleForSplitStatement, isLoading: loading };
}
