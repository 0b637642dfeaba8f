import { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { usePersonalLoanAccountsRepository } from '#/screens/loans/personal/common/accounts/usePersonalLoanAccountsRepository';
import { useCreditAccountApplicationsQuery, useGetCreditAccountMetadataQuery } from '#/store/credit/credit.generated';
import { useCreditAccount } from '../account/useCreditAccount';

export function useGetCreditAccountUseCase({ enabled = true } = {}) {
  const { creditAccount, ...status } = useCreditAccount({ skip: !enabled });
  return { data: { creditAccount, hasCreditAccount: creditAccount !== null }, ...status };
}

export function usePersonalLoanAccountsUseCase({ enabled = true } = {}) {
  const { personalLoanAccountsData, ...status } = usePersonalLoanAccountsRepository({ skip: !enabled });
  return { ...status, data: { personalLoanAccounts: personalLoanAccountsData?.personalLoanAccounts ?? [] } };
}

/** Of two at the same time, the earlier in the list. */
export const findNewestApplication = <Application extends { applicationTimestamp: string }>(
  applications: readonly Application[],
): Application | undefined =>
  applications
    .filter(({ applicationTimestamp }) => !Number.isNaN(Date.parse(applicationTimestamp)))
    .sort((a, b) => Date.parse(b.applicationTimestamp) - Date.parse(a.applicationTimestamp))[0];

export function useGetCreditAccountApplicationsUseCase({ isEnabled = true } = {}) {
  const skip = !isEnabled;
  const newest = useQueryState(useCreditAccountApplicationsQuery({ skip }), ({ customer }) =>
    findNewestApplication(customer.creditAccountApplications),
  );
  const waitlist = useQueryState(
    useGetCreditAccountMetadataQuery({ skip }),
    (answer) => answer.creditAccountMetadata.isOnReapplyWaitlist,
  );
  const isRejected = newest.data?.status === AccountApplicationStatus.Rejected;
  return {
    ...combineQueries(newest, waitlist),
    data: { hasRejectedApplicationAndCannotReapply: isRejected && waitlist.data === true },
  };
}
