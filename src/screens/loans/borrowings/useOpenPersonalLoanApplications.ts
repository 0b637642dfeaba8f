/*
 * Fetches the customer's open personal loan applications and returns them with the state of the
 * query.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useOpenPersonalLoanApplicationsQuery } from './openApplications.generated';

/** Drafts and applications in progress, newest first. */
export function useOpenPersonalLoanApplications({ skip = false } = {}) {
  // The list is empty while there is no data, including when skipped.
  const { data = [], ...status } = useQueryState(
    useOpenPersonalLoanApplicationsQuery({ skip }),
    (answer) => answer.personalLoanApplications,
  );
  return { applications: data, ...status };
}
