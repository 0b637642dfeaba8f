import { getSplitStatementEligibilityDetails } from '#/domain/loans/splitStatement/getSplitStatementEligibilityDetails';
import { useCheckSplitStatementEligibilityQuery } from '#/domain/loans/splitStatement/splitStatement.generated';

export const useCanSplitStatement = (): boolean =>
  getSplitStatementEligibilityDetails(useCheckSplitStatementEligibilityQuery().data).isEligibleForSplitStatement;
