import { apolloClient } from '#/core/graphql/apolloClient';
import { PersonalLoanApplicationTerminationReason } from '#/core/graphql/schema.generated';
import { invalidatePersonalLoanApplicationsCache } from '#/domain/loans/cacheInvalidation';
import {
  PersonalLoanApplicationDetailsDocument,
  useCancelPersonalLoanApplicationMutation,
} from './application.generated';

/** The answer may have been lost after the application was cancelled. */
async function isCancelled(applicationId: string) {
  const { data } = await apolloClient.query({
    query: PersonalLoanApplicationDetailsDocument,
    variables: { applicationId },
    fetchPolicy: 'no-cache',
  });
  const { terminationReason } = data?.personalLoanApplicationDetails.terms ?? {};
  return terminationReason === PersonalLoanApplicationTerminationReason.CancelledByCustomer;
}

export function useCancelPersonalLoanApplicationUseCase({ applicationId }: { applicationId: string }) {
  const [cancel, { loading, error }] = useCancelPersonalLoanApplicationMutation();

  async function cancelPersonalLoanApplication() {
    try {
      const answer = await cancel({ variables: { applicationId } });
      if (answer.error || !answer.data) throw answer.error ?? new Error('The cancellation has no answer.');
    } catch (failure) {
      if (!(await isCancelled(applicationId).catch(() => false))) throw failure;
    }
    invalidatePersonalLoanApplicationsCache();
  }

  return { cancelPersonalLoanApplication, isLoading: loading, hasError: error !== undefined };
}
