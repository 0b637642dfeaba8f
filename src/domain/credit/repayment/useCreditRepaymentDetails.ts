import { useQueryState } from '#/core/graphql/useQueryState';
import type { RepaidCreditAccountFragment } from './repayment.generated';
import { useCreditRepaymentDetailsQuery } from './repayment.generated';

export const getRepaymentsMade = ({ balances }: RepaidCreditAccountFragment) => balances.repaidSinceStatement.amount;

/** The statement is missing before the account's first cut-off. */
export function useCreditRepaymentDetails(options?: Parameters<typeof useCreditRepaymentDetailsQuery>[0]) {
  const { data, ...status } = useQueryState(useCreditRepaymentDetailsQuery(options), (details) => details);
  return { creditAccount: data?.creditAccount, creditAccountStatement: data?.creditAccountStatement, ...status };
}
