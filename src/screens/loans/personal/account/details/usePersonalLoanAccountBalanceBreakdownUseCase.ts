import { useQueryState } from '#/core/graphql/useQueryState';
import { usePersonalLoanAccountBalanceQuery } from '../account.generated';

type Options = { loanId: string; isEnabled?: boolean };

export function usePersonalLoanAccountBalanceBreakdownUseCase({ loanId, isEnabled = true }: Options) {
  const query = usePersonalLoanAccountBalanceQuery({ variables: { loanId }, skip: !isEnabled });
  const { data, ...status } = useQueryState(query, (answer) => answer.personalLoanAccountBalance);
  return { personalLoanAccountBalance: data, ...status };
}
