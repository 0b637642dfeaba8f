import { apolloClient } from '#/core/graphql/apolloClient';
import { UnavailableLoanNamesDocument, useUnavailableLoanNamesQuery } from '#/domain/loans/application/steps.generated';
import type { LoanType } from '#/domain/loans/loanTypes';

export const useUnavailableLoanNames = (loanType: LoanType) =>
  useUnavailableLoanNamesQuery({
    variables: { input: { loanType } },
    // A loan of another kind takes its name from all.
    fetchPolicy: 'cache-and-network',
  }).data?.unavailableLoanNames.names;

export function addNewUnavailableName(name: string | undefined, loanType: LoanType): void {
  const request = { query: UnavailableLoanNamesDocument, variables: { input: { loanType } } };
  const cached = apolloClient.readQuery(request);
  if (!name || !cached?.unavailableLoanNames) return;
  const unavailableLoanNames = { ...cached.unavailableLoanNames, names: [...cached.unavailableLoanNames.names, name] };
  apolloClient.writeQuery({ ...request, data: { ...cached, unavailableLoanNames } });
}
