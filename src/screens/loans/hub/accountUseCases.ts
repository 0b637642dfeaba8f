/*
 * Wraps the credit account, personal loan and application queries for the hub, each returning its
 * `data` beside the query status. Callers can switch a query off with a flag, which is passed on
 * as `skip`.
 */
import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { useCreditAccountApplicationsQuery, useGetCreditAccountMetadataQuery } from '#/domain/credit/credit.generated';
import { parseLatestCreditApplication } from '#/domain/credit/creditApplications';
import { usePersonalLoanAccountsRepository } from '../personal/common/accounts/usePersonalLoanAccountsRepository';

export function useGetCreditAccountUseCase({ enabled = true } = {}) {
  const { creditAccount, ...status } = useCreditAccount({ skip: !enabled });
  return { data: { creditAccount, hasCreditAccount: creditAccount !== null }, ...status };
}

export function usePersonalLoanAccountsUseCase({ enabled = true } = {}) {
  const { personalLoanAccountsData, ...status } = usePersonalLoanAccountsRepository({ skip: !enabled });
  // No data reads as an empty list, so a caller has to look at the status to tell "none" from "not
  // known".
  return { ...status, data: { personalLoanAccounts: personalLoanAccountsData?.personalLoanAccounts ?? [] } };
}

export function useGetCreditAccountApplicationsUseCase({ isEnabled = true } = {}) {
  const skip = !isEnabled;
  const newest = useQueryState(useCreditAccountApplicationsQuery({ skip }), ({ customer }) =>
    parseLatestCreditApplication(customer.creditAccountApplications),
  );
  // Asked alongside the applications and not after them, so neither request waits for the other.
  const waitlist = useQueryState(
    useGetCreditAccountMetadataQuery({ skip }),
    (answer) => answer.creditAccountMetadata.isOnReapplyWaitlist,
  );
  // Only the latest application counts; an older rejection does not matter once a newer one
  // exists.
  const isRejected = newest.data?.status === AccountApplicationStatus.Rejected;
  // `=== true` makes a missing waitlist answer count as false, so the flag is set only when both
  // answers are in.
  return {
    ...combineQueries(newest, waitlist),
    data: { hasRejectedApplicationAndCannotReapply: isRejected && waitlist.data === true },
  };
}
