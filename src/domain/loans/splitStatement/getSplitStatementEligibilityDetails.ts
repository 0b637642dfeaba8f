import type { CheckSplitStatementEligibilityQuery } from './splitStatement.generated';

export function getSplitStatementEligibilityDetails(data: CheckSplitStatementEligibilityQuery | undefined) {
  const statement = data?.checkSplitStatementEligibility.statement ?? undefined;
  return { isEligibleForSplitStatement: statement !== undefined, statement };
}
