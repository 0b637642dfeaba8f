import { apolloClient } from '#/core/graphql/apolloClient';
import { PersonalLoanAccountDetailsDocument } from './accounts.generated';

/** Past the cache. Nothing for an application that has no account. */
export async function fetchPersonalLoanStatus(loanId: string) {
  const { data } = await apolloClient.query({
    query: PersonalLoanAccountDetailsDocument,
    variables: { loanId },
    fetchPolicy: 'network-only',
  });
  return data?.personalLoanAccountDetails?.terms.status;
}
