import { invalidatePersonalLoanApplicationsCache } from '../common/cacheInvalidation';
import { useCancelPersonalLoanApplicationMutation } from './application.generated';

export function useCancelPersonalLoanApplicationUseCase({ applicationId }: { applicationId: string }) {
  const [cancel, { loading, error }] = useCancelPersonalLoanApplicationMutation();

  async function cancelPersonalLoanApplication() {
    const answer = await cancel({ variables: { applicationId } });
    if (answer.error || !answer.data) throw answer.error ?? new Error('The cancellation has no answer.');
    invalidatePersonalLoanApplicationsCache();
  }

  return { cancelPersonalLoanApplication, isLoading: loading, hasError: error !== undefined };
}
