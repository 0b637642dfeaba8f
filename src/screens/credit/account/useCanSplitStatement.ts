import { getSplitStatementEligibilityDetails } from '#/screens/loans/splitStatement/getSplitStatementEligibilityDetails';
import { useCheckSplitStatementEligibilityQuery } from '#/screens/loans/splitStatement/splitStatement.generated';

export const useCanSplitStatement = (): boolean =>
  getSplitStatementEligibilityDetails(useCheckSplitStatementEligibilityQuery().data).isEligibleForSplitStatement;
