import { useQueryState } from '#/core/graphql/useQueryState';
import { useOpenPersonalLoanApplicationsQuery } from './openApplications.generated';

/** Drafts and applications in progress, newest first. */
export function useOpenPersonalLoanApplications() {
  const { data = [], ...status } = useQueryState(
    useOpenPersonalLoanApplicationsQuery(),
    (answer) => answer.personalLoanApplications,
  );
  return { applications: data, ...status };
}
